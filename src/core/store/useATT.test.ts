import {getPlayedDevice} from '../../platform/browser/playedDevice';
import {useATT} from './useATT';

test.each([
  ['granted', 'authorized', 'authorized'],
  ['blocked', 'denied', 'denied'],
  ['denied', 'not_determined', 'authorized'],
  ['limited', 'unavailable', 'unavailable'],
] as const)(
  'a phone that says "%s" about tracking means %s, and %s once asked',
  async (word, before, after) => {
    getPlayedDevice().trackingPermission = word;
    const {getATTStatus, requestATTPermission} = useATT();
    expect(await getATTStatus()).toBe(before);
    expect(await requestATTPermission()).toBe(after);
  },
);
