/*
 * Serves `dist` to this machine only, on a fixed port, and prints its URL.
 */
import { serveBuild } from '@game/tools/site/serve';
const site = await serveBuild('dist', { address: { host: '127.0.0.1', port: 4488 } });
console.log(site.url);
