import { createServer } from 'vite';
import { bakeArt } from '../art/bakeArt';

export async function serveSources(): Promise<{ url: string }> {
  const { problems } = await bakeArt();
  for (const problem of problems) console.warn(`Broken recipe: ${problem}`);
  const vite = await createServer({
    logLevel: 'warn',
    server: { host: '127.0.0.1', port: 0, hmr: false, watch: null },
  });
  await vite.listen();
  return { url: vite.resolvedUrls!.local[0] };
}
