// Whatever the one before has made of the time.
beforeEach(() => jest.useRealTimers());

// A busy machine needs longer for the same: what a test waits for may come late, as long as it comes.
if (globalThis.document) {
  const {configure, getConfig} = require('@testing-library/dom');
  const {getElementError} = getConfig();
  configure({
    asyncUtilTimeout: 5000,
    // Each look in vain would print the whole page. Only the last one is shown.
    getElementError: (message, container) =>
      getConfig()._disableExpensiveErrorDiagnostics
        ? new Error(message)
        : getElementError(message, container),
  });
}
