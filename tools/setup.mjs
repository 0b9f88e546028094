// Runs before anything is installed: it may use what Node brings and nothing else.
import {execFileSync, spawn, spawnSync} from 'node:child_process';
import {createHash} from 'node:crypto';
import {existsSync, readFileSync, rmSync, writeFileSync} from 'node:fs';
import {dirname, join} from 'node:path';
import {fileURLToPath} from 'node:url';

export const root = dirname(dirname(fileURLToPath(import.meta.url)));

/** Ends with one clear line in place of a stack trace. */
export const stop = reason => {
  console.error(`\n${reason}`);
  process.exit(1);
};

export const digest = texts => {
  const hash = createHash('sha256');
  for (const text of texts) hash.update(text);
  return hash.digest('hex');
};

const checkNode = () => {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19))
    stop(`This project needs Node 20.19 or newer; this is ${process.versions.node}.`);
};

const isWindows = process.platform === 'win32';

const SIGNALS = ['SIGINT', 'SIGTERM', 'SIGHUP'];

/**
 * Runs a program that ends with whoever began it, and at once: after Ctrl+C npm tidies up for a while, in the middle
 * of the next installation, and the builder calls half a build a good one.
 */
export const run = (command, args, options) =>
  new Promise(resolve => {
    const child = spawn(command, args, {
      cwd: root,
      stdio: ['ignore', 'pipe', 'pipe'],
      detached: !isWindows,
      ...options,
    });
    const output = {stdout: '', stderr: ''};
    for (const name of ['stdout', 'stderr']) child[name].on('data', text => (output[name] += text));
    const kill = () => (isWindows ? child.kill() : process.kill(-child.pid, 'SIGKILL'));
    const leave = () => process.exit(1);
    // Before others remove what it writes.
    process.prependListener('exit', kill);
    for (const signal of SIGNALS) process.on(signal, leave);
    const end = result => {
      process.off('exit', kill);
      for (const signal of SIGNALS) process.off(signal, leave);
      resolve({...output, ...result});
    };
    child.on('error', ({message}) => end({status: 1, stderr: message}));
    child.on('close', status => end({status}));
  });

const npm = (...args) => run('npm', [...args, '--loglevel=error'], {shell: isWindows});

/** Installs the packages when there are none, when the list has changed, or when the last time was interrupted. */
export const installPackages = async () => {
  checkNode();
  const marker = join(root, 'node_modules', '.installed');
  const wanted = digest([readFileSync(join(root, 'package-lock.json'))]);
  const isComplete = existsSync(marker);
  if (isComplete && readFileSync(marker, 'utf8') === wanted) return;
  console.log('Installing packages: about a minute, and 1 GB …');
  // Without a network it would try one package after the other, for minutes. What it has kept may be enough.
  const ping = await npm('ping', '--fetch-retries=0');
  const isOffline = /ENOTFOUND|EAI_AGAIN|ECONNREFUSED|ETIMEDOUT|ENETUNREACH/.test(ping.stderr);
  rmSync(marker, {force: true});
  // What an interrupted installation has left may lack files that nobody would miss before they are needed.
  const command = isComplete ? 'install' : 'ci';
  const {status, stderr} = await npm(command, '--no-audit', '--no-fund', ...(isOffline ? ['--offline'] : []));
  if (status !== 0) {
    const firstError = stderr.split('\n').find(line => line.trim()) ?? 'npm did not run';
    stop(
      isOffline
        ? 'The packages could not be installed: the package registry does not answer. Is there a network?'
        : `The packages could not be installed: ${firstError}`,
    );
  }
  writeFileSync(marker, wanted);
};

const onPath = name => {
  try {
    return execFileSync('which', [name], {encoding: 'utf8', stdio: ['ignore', 'pipe', 'ignore']}).trim();
  } catch {
    return undefined;
  }
};

/** The browser without its window takes half the processor time. */
const HEADLESS = 'chromium-headless-shell';

/** Without any, the test runner looks for one of its own. */
export const findChromium = () =>
  process.env.CHROMIUM ??
  [HEADLESS, 'chromium', 'chromium-browser', 'google-chrome'].map(onPath).find(Boolean);

/** The system's package needs nothing else, so it can come while the others do. */
export const installSystemChromium = async () => {
  if (process.env.CHROMIUM || onPath(HEADLESS) || process.getuid?.() !== 0 || !onPath('apt-get')) return;
  console.log('Installing Chromium …');
  const install = names => `apt-get install -y -qq --no-install-recommends fonts-liberation ${names}`;
  const wanted = findChromium() ? [HEADLESS] : [HEADLESS, 'chromium'];
  const command = `apt-get update -qq; ${wanted.map(install).join(' || ')}`;
  await new Promise(resolve => spawn('sh', ['-c', command], {stdio: 'ignore'}).on('close', resolve));
};

/** Where the system has none, the test runner brings its own. */
export const installChromium = () => {
  if (findChromium()) return;
  const {status} = spawnSync('npx', ['playwright', 'install', '--only-shell', 'chromium'], {
    cwd: root,
    stdio: 'ignore',
  });
  if (status !== 0) stop('The browser tests need Chromium: install it, or name it in CHROMIUM.');
};
