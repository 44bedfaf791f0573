/** Where to listen, from the environment's `HOST` and `PORT`. By default only this machine can connect. */
export function addressToServe(defaultPort: number): { host: string; port: number } {
  const { HOST, PORT } = process.env;
  const port = Number(PORT || defaultPort);
  if (Number.isInteger(port) && port >= 0 && port <= 0xffff) return { host: HOST || '127.0.0.1', port };
  console.error(`PORT must be a whole number from 0 to 65535, not "${PORT}".`);
  process.exit(2);
}
