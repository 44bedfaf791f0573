import { TwoWayBindingData } from '@game/client/util/Components/data/TwoWayBindingData';

/** The rob that is being played, or the last one. Amounts are in the server's units. */
export const RabbitRobSceneData = new TwoWayBindingData({
  bulletCount: 0,
  score: 0,
  totalWinScore: 0,
  cannonMulti: 0,
  totalTicket: 0,
  robbedName: '',
});
