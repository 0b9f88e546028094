import {readFileSync} from 'node:fs';
import {join} from 'node:path';
import config from '../../app.config';
import {createWorld} from '../../sandbox/world';
import {connectTo} from './airline';
import {findRefusal} from './compile';
import {createDevice} from './device';
import type {System} from './nativeModules';
import {startPhone} from './phone';
import {walkEverywhere} from './road';
import {getAllScreens} from './screens';
import {createTraveller} from './traveller';

// Plays a phone with the app's own bundle, and goes everywhere on it: `tsx tools/phone/walk.ts android dist/phones`.

const [system, exported = ''] = process.argv.slice(2) as [System, string];
const {fileMetadata} = JSON.parse(readFileSync(join(exported, 'metadata.json'), 'utf8'));
const file = join(exported, fileMetadata[system].bundle);
const bundle = readFileSync(file, 'utf8');

const faults = new Set<string>();
const opened = new Set<string>();
const onFault = (screen: string, fault: string) => faults.add(`On ${screen}: ${fault}`);

const walk = async () => {
  const refusal = findRefusal(file);
  const world = createWorld();
  const device = createDevice(system, connectTo(world));
  const start = () =>
    startPhone({device, bundle, manifest: config, remoteConfig: world.remoteConfig, onFault, opened});
  const traveller = createTraveller(start, device);
  try {
    await walkEverywhere({...traveller, world, device});
    for (const screen of getAllScreens()) if (!opened.has(screen)) faults.add(`No road opens ${screen}`);
  } catch (error) {
    // After another fault the road can end anywhere.
    if (!faults.size) onFault(traveller.getScreen(), String(error));
  }
  const refused = await refusal;
  if (refused) faults.add(refused);
  console.log([...faults].join('\n\n'));
  process.exit(faults.size ? 1 : 0);
};

walk();
