import { serveSources } from '../site/serve';
import { addressToServe } from './address';
import { announce } from './announce';

announce(await serveSources({ address: addressToServe(8080), standIn: { dataFolder: '.data' }, watch: true }));
