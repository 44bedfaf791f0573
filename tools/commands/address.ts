import { once } from 'node:events';
import { createServer } from 'node:net';
import { DATA_FOLDER, DataFolder } from '@game/server/node/DataFolder';

const LAST_PORT = 0xffff;
/** The system keeps those below for itself. */
const FIRST_OPEN_PORT = 1024;

interface Address {
  host: string;
  port: number;
}

/**
 * Where to listen, from the environment's `HOST` and `PORT`. By default only this machine can connect. What would keep
 * the server from its start is told now, and not after a long build.
 */
export async function addressToServe(defaultPort: number): Promise<Address> {
  const { HOST, PORT } = process.env;
  const address = { host: HOST || '127.0.0.1', port: Number(PORT || defaultPort) };
  const { port } = address;
  if (!Number.isInteger(port) || port < 0 || port > LAST_PORT) {
    console.error(`PORT must be a whole number from 0 to ${LAST_PORT}, not "${PORT}".`);
    process.exit(2);
  }
  await rehearse(address);
  return address;
}

async function rehearse({ host, port }: Address): Promise<void> {
  new DataFolder(DATA_FOLDER).release();
  if (await isFree({ host, port })) return;
  let next = port;
  do next = next < LAST_PORT ? next + 1 : FIRST_OPEN_PORT;
  while (!(await isFree({ host, port: next })));
  throw new Error(`Port ${port} is already in use. Stop what runs there, or set PORT=${next}, which is free.`);
}

async function isFree({ host, port }: Address): Promise<boolean> {
  const trial = createServer();
  try {
    await once(trial.listen(port, host), 'listening');
    await once(trial.close(), 'close');
    return true;
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'EADDRINUSE') return false;
    throw error;
  }
}
