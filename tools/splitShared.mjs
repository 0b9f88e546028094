import {readdirSync, readFileSync, rmSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {digest, stop} from './setup.mjs';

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

/**
 * The toolkit tries what not every browser knows. For such an error a browser reads all of the script again
 * that the app was started from, so the lines that start it move to a script of their own.
 */
const splitStart = (folder, html) => {
  const [tag, name] = html.match(/<script src="\/([^"]*\/index-[^"]*)" defer><\/script>/) ?? [];
  const code = tag && readFileSync(join(folder, name), 'utf8');
  const [start] = code?.match(/(^__r\(\d+\);\s*)+$/m) ?? [];
  if (!start) stop('The bundler starts the app in another way than before: see tools/splitShared.mjs');
  writeFileSync(join(folder, name), code.replace(start, ''));
  return html.replace(tag, `${tag}<script type="module">${start.trim()}</script>`);
};

/** A module stands on lines of its own, with its number and those of the modules that it uses at the end. */
const modulesOf = code =>
  code
    .split(/^(?=__d\()/m)
    .filter(part => part.startsWith('__d('))
    .map(part => {
      const [, id, uses] = part.match(/,(\d+),(\[[^\]]*\]|\{.*\})\);\s*(\/\/.*\s*)*$/) ?? [];
      if (!id) stop('The bundler writes its modules in another way than before: see tools/splitShared.mjs');
      const {paths, ...numbers} = JSON.parse(uses);
      return {id: Number(id), uses: Object.values(numbers), code: part.replace(/^\/\/.*$/gm, '')};
    });

/**
 * The bundler puts all that two lazy parts share into one script, which the first of them has to wait for.
 * Here it becomes three: what the first screens need, what home needs besides, and what can come with the others.
 */
export const splitShared = folder => {
  const scripts = join(folder, SCRIPTS);
  const files = readdirSync(scripts).filter(name => name.endsWith('.js'));
  const shared = files.find(name => name.startsWith('__common-'));
  if (!shared) return;
  const read = name => modulesOf(readFileSync(join(scripts, name), 'utf8'));
  const modules = new Map(read(shared).map(module => [module.id, module]));

  const isOneOf = parts => name => parts.some(part => name.startsWith(`${part}-`));
  const findShared = parts => {
    const found = new Set();
    const follow = uses => {
      for (const id of uses) {
        if (found.has(id) || !modules.has(id)) continue;
        found.add(id);
        follow(modules.get(id).uses);
      }
    };
    for (const name of files.filter(isOneOf(parts))) for (const {uses} of read(name)) follow(uses);
    return found;
  };
  const first = findShared(FIRST_PARTS);
  const home = findShared(HOME_PARTS);

  const write = (name, belongs) => {
    const code =
      COMPILE_AHEAD +
      [...modules.values()]
        .filter(({id}) => belongs(id))
        .map(module => module.code)
        .join('');
    const file = `${name}-${digest([code]).slice(0, 32)}.js`;
    writeFileSync(join(scripts, file), code);
    return `/${SCRIPTS}/${file}`;
  };
  const sharedFirst = write('__first', id => first.has(id));
  const sharedHome = write('__home', id => home.has(id) && !first.has(id));
  const sharedLater = write('__later', id => !home.has(id) && !first.has(id));
  rmSync(join(scripts, shared));
  for (const name of files.filter(isOneOf([...FIRST_PARTS, ...HOME_PARTS, 'index']))) {
    const file = join(scripts, name);
    writeFileSync(file, COMPILE_AHEAD + readFileSync(file, 'utf8'));
  }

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
  const page = join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  const tag = html.match(/<script src="[^"]*__common-[^"]*" defer><\/script>/)?.[0];
  if (!tag) stop('The page no longer names the shared script: see tools/splitShared.mjs');
  const whole = html.replace(tag, () => loader);
  writeFileSync(page, splitStart(folder, whole));
};
