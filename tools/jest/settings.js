const {settingsFor} = require('../../sandbox/settings');

// The settings that the sandbox writes into the page.
globalThis.settings = settingsFor('http://sandbox');
