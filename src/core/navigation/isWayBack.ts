import type {NavigationAction} from '@react-navigation/native';

/** Whether the traveller goes back, and is not called away by a message, a link or the app itself. */
export const isWayBack = ({type}: NavigationAction) => ['GO_BACK', 'POP', 'POP_TO'].includes(type);
