// Published as source, which would be checked by this project's rules.
declare module 'expo/src/Expo.fx';
