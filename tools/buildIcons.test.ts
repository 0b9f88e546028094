/** @jest-environment node */
import {execFileSync} from 'node:child_process';
import {mkdtempSync, readFileSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';

test('the icon font holds a drawing for each name, in the order of the catalogue', () => {
  const folder = mkdtempSync(join(tmpdir(), 'icons-'));
  execFileSync('node_modules/.bin/tsx', ['tools/buildIcons.ts', folder]);
  const font = 'assets/fonts/KorbelundIcons.ttf';
  const isUpToDate = readFileSync(join(folder, font)).equals(readFileSync(font));
  rmSync(folder, {recursive: true});
  // If it is not, `npm run drawings` brings it up to date.
  expect(isUpToDate).toBe(true);
}, 30_000);
