/** @jest-environment node */
import {existsSync, readdirSync} from 'node:fs';
import {join} from 'node:path';

test('each browser twin has a phone twin with the same ending', () => {
  // The bundler tries all file names with one ending before the next: "x.ts" would win over "x.web.tsx".
  const twins = readdirSync('src', {recursive: true, encoding: 'utf8'}).filter(file =>
    /\.web\.tsx?$/.test(file),
  );
  expect(twins).not.toEqual([]);
  expect(twins.filter(file => !existsSync(join('src', file.replace('.web.', '.'))))).toEqual([]);
});
