/** @jest-environment node */
import {spawnSync} from 'node:child_process';
import {copyFileSync, mkdirSync, mkdtempSync, rmSync, writeFileSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {dirname, join} from 'node:path';

const refused = {
  'src/core/net/up.ts': `export * from '../../app/App';`,
  'src/platform/up.ts': `export * from '../common/general';`,
  'src/ui/controls/up.ts': `export * from '../components/AppBar';`,
  'src/ui/components/lazy.ts': `export const load = () => import('../../trips/BookingDetail');`,
  'src/trips/neighbour.ts': `export * from '../payment/PaymentResult';`,
  'src/trips/up.ts': `export * from '../app/store/store';`,
  'src/trips/control.ts': `import {Text} from 'react-native';\nexport const control = Text;`,
  'src/app/whole.ts': `import {format} from 'date-fns';\nexport const write = format;`,
};
const allowed = {
  'src/trips/slice.ts': `export * from '../payment/paymentSlice';`,
  'src/app/down.ts': `export * from '../trips/BookingDetail';`,
  'src/ui/controls/control.ts': `import {Text} from 'react-native';\nexport const control = Text;`,
};

test('imports go down only, and past no wrapper', () => {
  const root = mkdtempSync(join(tmpdir(), 'rules-'));
  copyFileSync('biome.json', join(root, 'biome.json'));
  for (const [file, code] of Object.entries({...refused, ...allowed})) {
    mkdirSync(dirname(join(root, file)), {recursive: true});
    writeFileSync(join(root, file), code);
  }
  const biome = join(process.cwd(), 'node_modules/.bin/biome');
  const options = ['lint', '--only=style/noRestrictedImports', '--vcs-enabled=false', '--reporter=json'];
  const {stdout} = spawnSync(biome, options, {cwd: root, encoding: 'utf8'});
  rmSync(root, {recursive: true});
  const found = Object.keys({...refused, ...allowed}).filter(file => stdout.includes(file));
  expect(found).toEqual(Object.keys(refused));
});
