import {developedApp} from './developedApp';
import {exportedApp} from './exportedApp';
import {startSandbox} from './server';

const DEFAULT_PORT = 8686;

const port = Number(process.env.PORT ?? DEFAULT_PORT);
const [folder] = process.argv.slice(2);

const start = async () => {
  const {url} = await startSandbox({
    port,
    front: folder ? exportedApp(folder) : await developedApp(),
  });
  console.log(`
  Korbelund runs at ${url}

  ${url}           the app: open it at phone size, or in a narrow window
  ${url}/sandbox   people and bookings to try it with, and the switches of the airline

  Ctrl+C stops it.`);
};

start().catch((error: NodeJS.ErrnoException) => {
  const isTaken = error.code === 'EADDRINUSE';
  const again = `PORT=${port + 1000} npm ${folder ? 'start' : 'run dev'}`;
  console.error(isTaken ? `Port ${port} is taken. Choose another: ${again}` : error);
  process.exit(1);
});
