import { runnerImport } from 'vite';
import type * as Listen from '../listen';

// Vite loads the server, since it is Vite that finds the features.
const { module } = await runnerImport<typeof Listen>('./server/listen.ts', { resolve: { tsconfigPaths: true } });
const host = process.env.HOST ?? '127.0.0.1';
const server = await module.listen(Number(process.env.PORT ?? 8700), { host });
console.info(`The stand-in server listens on ws://${host}:${server.port}${module.SOCKET_PATH}`);
for (const signal of ['SIGINT', 'SIGTERM']) process.once(signal, () => void server.close());
