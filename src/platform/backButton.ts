import {BackHandler} from 'react-native';
import type {ConnectBackButton, OnBackButton} from './backButton.types';

export const onBackButton: OnBackButton = onPress => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', onPress);
  return () => subscription.remove();
};

export const connectBackButton: ConnectBackButton = () => {};
