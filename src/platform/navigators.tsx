import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import type {CreateStackNavigator, CreateTabNavigator} from './navigators.types';

export const createStackNavigator: CreateStackNavigator = createNativeStackNavigator;
export const createTabNavigator: CreateTabNavigator = createBottomTabNavigator;
