import { generateMessages } from '../proto/generate';
import { loadStandIn } from '../site/loadModule';
import { addressToServe, started } from './address';

const { host, port } = addressToServe(8081);
generateMessages();
const { listen, SOCKET_PATH } = await loadStandIn();
const { SITES, TAKE_ORDERS } = process.env;
const server = await started(listen(port, { host, sites: SITES?.split(','), takesOrders: Boolean(TAKE_ORDERS) }));
console.log(`Stand-in server: socket ws://${host}:${server.port}${SOCKET_PATH}, web API http://${host}:${server.port}`);

// Closing saves the accounts.
for (const signal of ['SIGINT', 'SIGTERM']) process.once(signal, () => void server.close().then(() => process.exit()));
