import {readFileSync} from 'node:fs';
import {join} from 'node:path';
import {createWorld} from '../../sandbox/world';
import {findRefusal} from './compile';
import {createDevice, type System} from './device';
import {startPhone} from './phone';
import {goEverywhere} from './roads/everywhere';
import {getAllScreens} from './screens';
import {createTraveller} from './traveller';

// Plays a phone with the app's own bundle, and goes everywhere on it: `tsx tools/phone/walk.ts android dist/phones`.

// Where the phone is, and most bookings of the sandbox begin.
process.env.TZ = 'Europe/Amsterdam';

const [system, exported = ''] = process.argv.slice(2) as [System, string];
const {fileMetadata} = JSON.parse(readFileSync(join(exported, 'metadata.json'), 'utf8'));
const file = join(exported, fileMetadata[system].bundle);
const bundle = {file, code: readFileSync(file, 'utf8')};

const walk = async () => {
  const refusal = findRefusal(file);
  const world = createWorld();
  const device = createDevice(system, world);
  const {faults} = device;
  const onFault = (fault: string, screen: string) => {
    if (!faults.has(fault)) faults.set(fault, screen);
  };
  const traveller = createTraveller(world, device, onRestart =>
    startPhone({device, bundle, onFault, onRestart}),
  );
  process.on('unhandledRejection', error => traveller.report(`Nobody hears of: ${error}`));
  try {
    await goEverywhere(traveller);
    for (const screen of getAllScreens())
      if (!traveller.seenScreens.has(screen)) onFault('No road leads there', screen);
  } catch (error) {
    // After another fault the road can end anywhere.
    if (!faults.size) traveller.report(String(error));
  }
  const refused = await refusal;
  if (refused) onFault(refused, 'every screen');
  for (const [fault, screen] of faults) console.log(`On ${screen}: ${fault}\n`);
  process.exit(faults.size ? 1 : 0);
};

walk();
