import {spawn} from 'node:child_process';
import {installPackages, root} from './setup.mjs';

installPackages();
const isDevelopment = process.argv.includes('--dev');
const {buildForBrowser, exported} = await import('./build.mjs');
if (!isDevelopment) buildForBrowser();

const sandbox = spawn(
  process.execPath,
  ['--import', 'tsx', 'sandbox/start.ts', ...(isDevelopment ? [] : [exported])],
  {cwd: root, stdio: 'inherit'},
);
sandbox.on('exit', status => process.exit(status ?? 0));
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => sandbox.kill(signal));
