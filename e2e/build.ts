import {execFileSync} from 'node:child_process';

/** The roads are walked in the exported app; this builds it when a source has changed. */
export default () => {
  execFileSync(process.execPath, ['tools/build.mjs', 'browser'], {stdio: 'inherit'});
};
