import type {ConnectBackButton, OnBackButton} from './backButton.types';
import {followNavigation, takeScreenBack} from './browser/history';

export const onBackButton: OnBackButton = takeScreenBack;
export const connectBackButton: ConnectBackButton = followNavigation;
