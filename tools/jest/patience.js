// A busy machine needs longer for the same: what a test waits for may come late, as long as it comes.
if (globalThis.document) require('@testing-library/dom').configure({asyncUtilTimeout: 5000});
