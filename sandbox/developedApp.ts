import type {Server} from 'node:http';
import {connect} from 'node:net';
import type {Front} from './front';

const untilItAnswers = async (url: string): Promise<void> => {
  try {
    await fetch(`${url}/status`);
  } catch {
    await new Promise(resolve => setTimeout(resolve, 300));
    return untilItAnswers(url);
  }
};

const AIRLINE = '/airline-is-up';

/** The airline begins anew when one of its files changes, texts included: then the page does, too. */
const reload = `<script>
  let wasOpen = false;
  new EventSource('${AIRLINE}').onopen = () => (wasOpen ? location.reload() : (wasOpen = true));
</script>`;

/** An answer without an end: it breaks off with this process. */
const stayOpen = () =>
  new Response(new ReadableStream({start: stream => stream.enqueue('retry: 300\n\n')}), {
    headers: {'content-type': 'text/event-stream'},
  });

/** The app as its development server builds it, each change at once. */
export const developedApp = (port: number): Front & {attach: (server: Server) => void} => {
  const url = `http://127.0.0.1:${port}`;
  const isUp = untilItAnswers(url);
  return {
    page: async () => {
      await isUp;
      return (await (await fetch(url)).text()).replace('<head>', start => start + reload);
    },
    files: async (c, next) => {
      const {pathname, search} = new URL(c.req.url);
      if (pathname === AIRLINE) return stayOpen();
      await isUp;
      const answer = await fetch(url + pathname + search, {method: c.req.method, headers: {accept: '*/*'}});
      const headers = new Headers(answer.headers);
      // Its page is all that it has for a name that it does not know.
      if (answer.status === 404 || headers.get('content-type')?.startsWith('text/html')) return next();
      for (const name of ['content-encoding', 'content-length', 'transfer-encoding']) headers.delete(name);
      return new Response(answer.body, {status: answer.status, headers});
    },
    // Changes reach the page through a socket.
    attach: server => {
      server.on('upgrade', (request, socket, head) => {
        const upstream = connect(port, '127.0.0.1', () => {
          const headers = {...request.headers, host: `127.0.0.1:${port}`, origin: url};
          const lines = Object.entries(headers).map(([name, value]) => `${name}: ${value}`);
          upstream.write(`${request.method} ${request.url} HTTP/1.1\r\n${lines.join('\r\n')}\r\n\r\n`);
          upstream.write(head);
          upstream.pipe(socket).pipe(upstream);
        });
        upstream.on('error', () => socket.destroy());
        socket.on('error', () => upstream.destroy());
      });
    },
  };
};
