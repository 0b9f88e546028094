import type {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import type {createNativeStackNavigator} from '@react-navigation/native-stack';

export type CreateStackNavigator = typeof createNativeStackNavigator;
export type CreateTabNavigator = typeof createBottomTabNavigator;
