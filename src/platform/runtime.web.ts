// Lets the app load its lazy parts.
import 'expo/src/Expo.fx';
