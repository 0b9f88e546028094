import {developedApp} from './developedApp';
import {exportedApp} from './exportedApp';
import {startSandbox} from './server';

/** The app comes from a folder, or from the port of its development server. */
const [source = ''] = process.argv.slice(2);
const port = Number(process.env.PORT);

const start = async () => {
  const {url} = await startSandbox({
    port,
    front: /^\d+$/.test(source) ? developedApp(Number(source)) : exportedApp(source),
  });
  console.log(`
  Korbelund runs at ${url}

  ${url}           the app, on a phone
  ${url}/sandbox   people and bookings to try it with, and the switches of the airline

  Ctrl+C stops it.`);
};

start();
