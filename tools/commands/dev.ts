import { DATA_FOLDER } from '@game/server/node/DataFolder';
import { serveSources } from '../site/serve';
import { addressToServe } from './address';
import { announce } from './announce';

const address = await addressToServe(8080);
announce(await serveSources({ address, standIn: { dataFolder: DATA_FOLDER }, watch: true }));
