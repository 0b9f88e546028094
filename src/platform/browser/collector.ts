/** Well below what a browser still sends for a page that was closed. */
const MOST_AT_ONCE = 20;

/** Gives what sends events to a collector: in their order, and together what comes up during a request. */
export const createCollector = (address: string, pack: (events: unknown[]) => unknown) => {
  const waiting: unknown[] = [];
  let isSending = false;
  const send = async () => {
    isSending = true;
    while (waiting.length) {
      const events = waiting.slice(0, MOST_AT_ONCE);
      try {
        await fetch(address, {method: 'POST', body: JSON.stringify(pack(events)), keepalive: true});
      } catch {
        // The next event tries again.
        break;
      }
      waiting.splice(0, events.length);
    }
    isSending = false;
  };
  return (event: unknown) => {
    waiting.push(event);
    if (!isSending) send();
  };
};
