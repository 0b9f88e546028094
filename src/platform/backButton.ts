import {BackHandler} from 'react-native';
import type {OnBackButton} from './backButton.types';

export const onBackButton: OnBackButton = onPress => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    onPress();
    return true;
  });
  return () => subscription.remove();
};
