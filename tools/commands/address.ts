/** Where to listen, from the environment's `HOST` and `PORT`. By default only this machine can connect. */
export function addressToServe(defaultPort: number): { host: string; port: number } {
  const { HOST, PORT } = process.env;
  const port = Number(PORT || defaultPort);
  if (Number.isInteger(port) && port >= 0 && port <= 0xffff) return { host: HOST || '127.0.0.1', port };
  console.error(`PORT must be a whole number from 0 to 65535, not "${PORT}".`);
  process.exit(2);
}

/** Waits for a server's start. Whatever stands in its way outside the program is said in a sentence, without a stack. */
export async function started<Server>(start: Promise<Server>): Promise<Server> {
  try {
    return await start;
  } catch (error) {
    const { name, message } = error as Error;
    if (/already in use/.test(message)) {
      console.error(`${message}. Stop what runs there, or name another port in the environment's PORT.`);
    } else {
      // What the system refuses, such as an address or a folder, has a `syscall`.
      console.error(name === 'DataFolderError' || 'syscall' in (error as Error) ? message : error);
    }
    process.exit(1);
  }
}
