import { developersPages, forDevelopers, forPlayers } from '../site/builds';
import { buildAndServe } from '../site/serve';
import { addressToServe, started } from './address';
import { announce } from './announce';

const address = addressToServe(8080);
console.log('Getting the game ready…');
const builds = [forPlayers, ...developersPages().map(forDevelopers)];
const site = buildAndServe(builds, { address, standIn: { dataFolder: '.data' }, keptIn: '.cache/site' });
announce(await started(site));
