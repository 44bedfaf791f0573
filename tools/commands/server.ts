import { generateMessages } from '../proto/generate';
import { exitOnSignals } from '../site/exitOnSignals';
import { loadStandIn } from '../site/loadModule';
import { addressToServe } from './address';

exitOnSignals();
const { host, port } = await addressToServe(8081);
generateMessages();
const { listen, SOCKET_PATH } = await loadStandIn();
const { SITES, TAKE_ORDERS } = process.env;
const server = await listen(port, { host, sites: SITES?.split(','), takesOrders: Boolean(TAKE_ORDERS) });
console.log(`Stand-in server: socket ws://${host}:${server.port}${SOCKET_PATH}, web API http://${host}:${server.port}`);
