/** What the toolkit for browsers does with touches. It comes without types. */
declare module 'react-native-web/dist/modules/useResponderEvents/ResponderSystem' {
  export const attachListeners: () => void;
  export const addNode: (id: object, element: Element | null, config: object) => void;
  export const removeNode: (id: object) => void;
}
