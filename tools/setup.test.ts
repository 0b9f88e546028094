/** @jest-environment node */
import {spawn} from 'node:child_process';
import {once} from 'node:events';
import {existsSync, mkdtempSync, readFileSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';

const pass = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));

test('after Ctrl+C no program that was begun goes on with its work', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'setup-'));
  const work = join(folder, 'work');
  // It ignores SIGINT, so only the kill in `run` can end it early. Should that fail, it leaves by
  // itself after ten seconds.
  const program = `
    process.on('SIGINT', () => {});
    setInterval(() => require('node:fs').appendFileSync('${work}', '.'), 10);
    setTimeout(process.exit, 10_000);`;
  const begin = `import {run} from './tools/setup.mjs';
    run(process.execPath, ['-e', ${JSON.stringify(program)}]);`;
  const starter = spawn(process.execPath, ['--input-type=module', '-e', begin]);
  // Once the file exists, the program is at work and `run` has set its signal handlers.
  while (!existsSync(work)) await pass(10);
  starter.kill('SIGINT');
  await once(starter, 'close');
  const done = readFileSync(work, 'utf8');
  // A program still alive would add about 30 dots in this time.
  await pass(300);
  expect(readFileSync(work, 'utf8')).toBe(done);
  rmSync(folder, {recursive: true});
});
