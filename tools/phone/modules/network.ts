/*
 * Passes the app's requests to the device and reports back through events, as well as telling the
 * state of the connection. Android and iPhone differ in who numbers a request and in how the state
 * is learned, while the sending itself is shared.
 */
import type {Asked, Device} from '../device';
import type {Functions} from './nativeModules';

type Emit = (event: string, data?: unknown, delay?: number) => void;
type Query = Asked & {data?: {string?: string}};

export const describeNetwork = ({system, isConnected}: Device) => ({
  type: isConnected ? 'wifi' : 'none',
  isConnected,
  // An iPhone does not know, and libraries ask the internet instead.
  ...(system === 'android' && {isInternetReachable: isConnected}),
  details: {},
});

/** What Android tells whoever asks before it has looked itself. */
const UNKNOWN = {type: 'unknown', isConnected: false, isInternetReachable: false, details: {}};

/** The requests of the app, which each system takes in its own way. */
export const network = (device: Device, emit: Emit): Record<string, Functions> => {
  // Read once at creation, unlike isConnected, which describeNetwork reads from the device each
  // time.
  const {latency} = device;
  let count = 0;
  const send = async (id: number, {data, ...asked}: Query) => {
    // A failure becomes undefined. Then just the completing event is sent, with an error text in
    // place of null, and no response or data comes before it.
    const answer = await device.request({...asked, body: data?.string}).catch(() => undefined);
    if (answer) {
      emit('didReceiveNetworkResponse', [id, answer.status, answer.headers, asked.url], latency);
      emit('didReceiveNetworkData', [id, answer.body], latency);
    }
    emit('didCompleteNetworkResponse', [id, answer ? null : 'Network error', false], latency);
  };
  const onAndroid = (
    method: string,
    url: string,
    id: number,
    headers: [string, string][],
    data: Query['data'],
  ) => void send(id, {method, url, headers: Object.fromEntries(headers), data});
  const onIphone = (query: Query, tellId: (id: number) => void) => {
    // Here the phone chooses the number, and the app needs it to match the later events to its
    // request. On Android the app brings its own.
    tellId(++count);
    void send(count, query);
  };
  const look = async () => {
    if (device.system === 'ios') return describeNetwork(device);
    // On Android the true state comes by event, so whoever reads just the returned answer believes
    // the phone is offline.
    emit('netInfo.networkStatusDidChange', describeNetwork(device));
    return UNKNOWN;
  };
  return {
    Networking: {sendRequest: device.system === 'android' ? onAndroid : onIphone},
    RNCNetInfo: {getCurrentState: look},
  };
};
