import { DATA_FOLDER } from '@game/server/node/DataFolder';
import { serveSources } from '../site/serve';
import { addressToServe, started } from './address';
import { announce } from './announce';

const address = await addressToServe(8080);
const site = serveSources({ address, standIn: { dataFolder: DATA_FOLDER }, watch: true });
announce(await started(site));
