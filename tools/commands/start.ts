/*
 * Finds an address with 8080 as its starting point, builds and serves the players' site together
 * with one build for each developers' page, and announces the result.
 */
import { DATA_FOLDER } from '@game/server/node/DataFolder';
import { developersPages, forDevelopers, forPlayers } from '../site/builds';
import { buildAndServe } from '../site/serve';
import { addressToServe } from './address';
import { announce } from './announce';

const address = await addressToServe(8080);
console.log('Getting the game ready…');
const builds = [forPlayers, ...developersPages().map(forDevelopers)];
announce(await buildAndServe(builds, { address, standIn: { dataFolder: DATA_FOLDER }, keptIn: '.cache/site' }));
