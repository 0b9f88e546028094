import {readdirSync, readFileSync, rmSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {digest} from './setup.mjs';

/** The parts of the app that a first start can lead to. What they share must be small; the rest may follow. */
const FIRST_PARTS = [
  'AuthRoutes',
  'MainAuthPage',
  'OfflinePage',
  'OnboardingPages',
  'UpdateInfoPage',
  'MaintenancePage',
  // Brings their texts.
  'deliveryClient',
];

/** Where all others lead. */
const HOME_PARTS = ['BottomTabNavigator', 'HomePage'];

const SCRIPTS = '_expo/static/js/web';

/** Lets a browser compile a whole script beside the page's own work, not each function when it is called. */
const COMPILE_AHEAD = '//# allFunctionsCalledOnLoad\n';

/** Gives what the bundler writes there, or says what is missing. */
const find = (text, pattern, what) => {
  const found = text.match(pattern);
  if (!found) throw new Error(`there is no ${what}`);
  return found;
};

/** A module stands on lines of its own, with its number and those of the modules that it uses at the end. */
const modulesOf = code =>
  find(code, /^__d\([\s\S]*/m, 'module')[0]
    .split(/^(?=__d\()/m)
    .map(part => {
      const end = /,(\d+),(\[[^\]]*\]|\{.*\})\);\s*(\/\/.*\s*)*$/;
      const [, id, uses] = find(part, end, 'number at the end of a module');
      const {paths, ...numbers} = JSON.parse(uses);
      return {id: Number(id), uses: Object.values(numbers), code: part.replace(/^\/\/.*$/gm, '')};
    });

/** Gives the files that are to be written, and the one that they replace. */
const plan = folder => {
  const read = path => readFileSync(join(folder, path), 'utf8');
  const page = read('index.html');
  const findScript = name =>
    find(page, new RegExp(`<script src="/([^"]*/${name}-[^"]*)" defer></script>`), `${name} in the page`);
  const [sharedTag, shared] = findScript('__common');
  const [appTag, app] = findScript('index');
  const [start] = find(read(app), /(^__r\(\d+\);\s*)+$/m, 'line that starts the app');
  find(read(app), /__loadBundleAsync/, 'loader of lazy parts');

  const names = readdirSync(join(folder, SCRIPTS)).join('\n');
  const findParts = parts =>
    parts.map(part => `${SCRIPTS}/${find(names, new RegExp(`^${part}-.*\\.js$`, 'm'), `script ${part}`)[0]}`);
  const [firstParts, homeParts] = [FIRST_PARTS, HOME_PARTS].map(findParts);

  const modules = new Map(modulesOf(read(shared)).map(module => [module.id, module]));
  const findShared = parts => {
    const found = new Set();
    const follow = uses => {
      for (const id of uses) {
        if (found.has(id) || !modules.has(id)) continue;
        found.add(id);
        follow(modules.get(id).uses);
      }
    };
    for (const part of parts) for (const {uses} of modulesOf(read(part))) follow(uses);
    return found;
  };
  const first = findShared(firstParts);
  const home = findShared(homeParts);

  const written = {[app]: COMPILE_AHEAD + read(app).replace(start, '')};
  for (const part of [...firstParts, ...homeParts]) written[part] = COMPILE_AHEAD + read(part);
  const write = (name, belongs) => {
    const found = [...modules.values()].filter(({id}) => belongs(id));
    const code = COMPILE_AHEAD + found.map(module => module.code).join('');
    const path = `${SCRIPTS}/${name}-${digest([code]).slice(0, 32)}.js`;
    written[path] = code;
    return `/${path}`;
  };
  const sharedFirst = write('__first', id => first.has(id));
  const sharedHome = write('__home', id => home.has(id) && !first.has(id));
  const sharedLater = write('__later', id => !home.has(id) && !first.has(id));

  const loader = `<script>{
    const once = {};
    // The scripts that a part stands on.
    const below = path =>
      /\\/(${FIRST_PARTS.join('|')})-/.test(path) ? [] :
      /\\/(${HOME_PARTS.join('|')})-/.test(path) ? ['${sharedHome}'] : ['${sharedHome}', '${sharedLater}'];
    let load;
    // A screen whose script stayed away would take the whole app with it, so it is asked for until it comes.
    const untilItComes = path =>
      load(path).catch(() => new Promise(resolve => setTimeout(resolve, 1000)).then(() => untilItComes(path)));
    const get = path => (once[path] ??= untilItComes(path));
    Object.defineProperty(window, '__loadBundleAsync', {
      set: given => { load = given; },
      get: () => load && (async path => {
        await Promise.all(below(path).map(get));
        return get(path);
      }),
    });
  }</script><script src="${sharedFirst}" defer></script>`;
  // The toolkit tries what not every browser knows. For such an error a browser reads all of the script again that
  // the app was started from, so the lines that start it move to a script of their own.
  written['index.html'] = page
    .replace(sharedTag, () => loader)
    .replace(appTag, `${appTag}<script type="module">${start.trim()}</script>`);
  return {written, shared};
};

/**
 * The bundler puts all that two lazy parts share into one script, which the first of them has to wait for.
 * Here it becomes three: what the first screens need, what home needs besides, and what can come with the others.
 * Once a bundler writes something else, the app starts without this, and later than it could.
 */
export const splitShared = folder => {
  let planned;
  try {
    planned = plan(folder);
  } catch ({message}) {
    console.warn(`The app starts slower than it could: ${message}. See tools/splitShared.mjs`);
    return;
  }
  for (const [path, text] of Object.entries(planned.written)) writeFileSync(join(folder, path), text);
  rmSync(join(folder, planned.shared));
};
