import {createApp} from '../../sandbox/server';
import {createWorld} from '../../sandbox/world';
import {createStore} from '../../src/app/store/store';
import {connectStore} from '../../src/core/store/connectedStore';

/** A fresh store whose requests all go to a fresh sandbox, in this process. `sent` holds each of them. */
export const playSandbox = () => {
  const world = createWorld();
  const {fetch} = createApp(world);
  const sent: Request[] = [];
  globalThis.fetch = async (input, init) => {
    const request = new Request(input instanceof Request ? input : new URL(input, 'http://sandbox'), init);
    sent.push(request.clone());
    return fetch(request);
  };
  const store = createStore();
  connectStore(store);
  return {world, store, sent};
};
