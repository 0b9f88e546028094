import {spawn} from 'node:child_process';
import type {Server} from 'node:http';
import {type AddressInfo, connect, createServer} from 'node:net';
import type {Front} from './front';

const findFreePort = () =>
  new Promise<number>(resolve => {
    const server = createServer();
    server.listen(0, '127.0.0.1', () => {
      const {port} = server.address() as AddressInfo;
      server.close(() => resolve(port));
    });
  });

const untilItAnswers = async (url: string): Promise<void> => {
  try {
    await fetch(`${url}/status`);
  } catch {
    await new Promise(resolve => setTimeout(resolve, 300));
    return untilItAnswers(url);
  }
};

/** The app as its development server builds it, each change at once. */
export const developedApp = async (): Promise<Front & {attach: (server: Server) => void}> => {
  const port = await findFreePort();
  const url = `http://127.0.0.1:${port}`;
  const builder = spawn(
    process.execPath,
    ['node_modules/expo/bin/cli', 'start', '--web', '--port', String(port)],
    {
      env: {
        ...process.env,
        EXPO_OFFLINE: '1',
        BROWSER: 'none',
        EXPO_NO_TELEMETRY: '1',
        EXPO_NO_TYPESCRIPT_SETUP: '1',
      },
      stdio: ['ignore', 'inherit', 'inherit'],
    },
  );
  process.on('exit', () => builder.kill());
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => process.exit());
  const isUp = untilItAnswers(url);
  return {
    page: async () => {
      await isUp;
      return (await fetch(url)).text();
    },
    files: async (c, next) => {
      if (c.req.header('sec-fetch-dest') === 'document') return next();
      await isUp;
      const {pathname, search} = new URL(c.req.url);
      const answer = await fetch(url + pathname + search, {method: c.req.method, headers: {accept: '*/*'}});
      if (answer.status === 404) return next();
      const headers = new Headers(answer.headers);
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
