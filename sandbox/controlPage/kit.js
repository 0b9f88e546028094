/* What the sections of the page are made with. */

export const make = (tag, props = {}, ...children) => {
  const element = Object.assign(document.createElement(tag), props);
  element.append(...children);
  return element;
};

export const table = rows =>
  make('table', {}, ...rows.map(cells => make('tr', {}, ...cells.map(cell => make('td', {}, cell)))));

export const note = (...texts) => make('p', {className: 'note'}, ...texts);

const call = (method, path, body) =>
  fetch(path, {method, headers: {'content-type': 'application/json'}, body: body && JSON.stringify(body)});

/** The whole state of the airline, as sandbox/world.ts describes it. */
export const readWorld = async () => (await fetch('/sandbox/world')).json();

/** Puts parts of the world in place of what is there. */
export const changeWorld = parts => call('PATCH', '/sandbox/world', parts);

export const setNextAnswer = answer => call('POST', '/sandbox/next-answers', answer);

export const resetWorld = () => call('POST', '/sandbox/reset');

/** The open app listens here. */
export const phone = new BroadcastChannel('sandbox');

/** Does something, and then shows everything as it is now. */
export const button = (name, act) =>
  make(
    'button',
    {
      type: 'button',
      onclick: async () => {
        await act();
        dispatchEvent(new Event('changed'));
      },
    },
    name,
  );

const change = async (path, value) => {
  const keys = path.split('.');
  const world = await readWorld();
  const holder = keys.slice(0, -1).reduce((part, key) => part[key], world);
  holder[keys.at(-1)] = value;
  await changeWorld({[keys[0]]: world[keys[0]]});
  if (keys[0] === 'device') phone.postMessage({device: world.device});
};

/** A switch is the place of a value in the world, with the choices that it has; without any it is on or off. */
export const control =
  world =>
  ([name, path, choices]) => {
    const value = path.split('.').reduce((part, key) => part?.[key], world);
    if (!choices) {
      const onchange = ({target}) => change(path, target.checked);
      return make('label', {}, name, make('input', {type: 'checkbox', checked: value, onchange}));
    }
    const names = Object.keys(choices);
    const options = names.map((text, index) => make('option', {value: index}, text));
    const select = make(
      'select',
      {onchange: ({target}) => change(path, choices[names[target.value]])},
      ...options,
    );
    select.value = names.findIndex(text => JSON.stringify(choices[text]) === JSON.stringify(value));
    return make('label', {}, name, select);
  };
