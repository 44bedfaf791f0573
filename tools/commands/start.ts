import { serveSources } from '../site/serve';
import { addressToServe } from './address';

const address = addressToServe(8080);
console.log('Getting the game ready (the first time, its pictures are drawn)…');
const site = await serveSources(address, { dataFolder: '.data' });
console.log(
  `\n  Play:      ${site.url}\n  Scenarios: ${site.url}scenarios.html\n  Workbench: ${site.url}dev.html\n\nCtrl+C stops.`,
);

// Closing saves the accounts.
process.once('SIGINT', () => void site.close().then(() => process.exit()));
