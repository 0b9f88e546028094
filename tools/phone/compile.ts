import {execFile} from 'node:child_process';
import {join} from 'node:path';
import {promisify} from 'node:util';

const FOLDERS: Partial<Record<NodeJS.Platform, string>> = {darwin: 'osx-bin', win32: 'win64-bin'};
const compiler = join(
  ...[__dirname, '..', '..', 'node_modules', 'hermes-compiler', 'hermesc'],
  ...[FOLDERS[process.platform] ?? 'linux64-bin', 'hermesc'],
);

/** What the phones' engine has against a bundle. Its language is a little smaller than Node's. */
export const findRefusal = async (bundle: string): Promise<string | undefined> => {
  try {
    await promisify(execFile)(compiler, ['-emit-binary', '-O0', '-w', '-out', `${bundle}.hbc`, bundle]);
    return undefined;
  } catch (error) {
    return (error as {stderr?: string}).stderr || String(error);
  }
};
