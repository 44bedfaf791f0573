import { serveSources } from '../site/serve';
import { addressToServe, started } from './address';
import { announce } from './announce';

const site = serveSources({ address: addressToServe(8080), standIn: { dataFolder: '.data' }, watch: true });
announce(await started(site));
