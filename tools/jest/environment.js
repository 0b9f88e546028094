const JsdomEnvironment = require('jest-environment-jsdom').default;

/** A page that also has what browsers have had for years and this library lacks. */
module.exports = class extends JsdomEnvironment {
  async setup() {
    await super.setup();
    Object.assign(this.global, {
      AbortController,
      AbortSignal,
      fetch,
      Request,
      Response,
      Headers,
      TextEncoder,
      TextDecoder,
      ReadableStream,
      structuredClone,
    });
    this.global.Element.prototype.animate ??= () => ({cancel: () => {}});
    this.global.matchMedia ??= () => ({matches: false});
    // Nothing here has a size that could change.
    this.global.ResizeObserver ??= class {
      observe() {}
      unobserve() {}
      disconnect() {}
    };
    Object.assign(this.global.HTMLDialogElement.prototype, {
      showModal() {
        this.open = true;
      },
      close() {
        this.open = false;
      },
    });
    // Requests then go through `fetch`, which a test can answer.
    delete this.global.XMLHttpRequest;
  }
};
