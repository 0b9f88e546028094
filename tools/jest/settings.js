const {settingsFor} = require('../../sandbox/settings');

// The settings that the sandbox writes into the page.
globalThis.settings = settingsFor('http://sandbox');

// Screens answer each other through callbacks in the parameters of their routes.
const {warn} = console;
console.warn = (message, ...details) => {
  if (!String(message).startsWith('Non-serializable values were found in the navigation state'))
    warn.call(console, message, ...details);
};
