/**
 * Runs in the pages of the bank. The proof that the card is the traveller's may come with the page or be put
 * into it later.
 */
export const PA_RES_SCRIPT = `(() => {
  const send = () => {
    const value = document.getElementsByName('PaRes')[0]?.value;
    if (value) window.ReactNativeWebView.postMessage(JSON.stringify(value));
    return Boolean(value);
  };
  const watch = () => {
    if (document.readyState !== 'complete' || window.isPaResWatched) return;
    window.isPaResWatched = true;
    if (send()) return;
    const observer = new MutationObserver(() => send() && observer.disconnect());
    observer.observe(document.body, {childList: true, subtree: true});
  };
  watch();
  document.addEventListener('readystatechange', watch);
})();
true;`;
