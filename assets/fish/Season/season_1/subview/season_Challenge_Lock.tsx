/*
 * Asks whether to unlock a challenge: a small panel closed by ChallengeLock, which gets the node
 * names of the offer drawn over it.
 */
import { Panel, panelSizes } from '@game/assets/theme';
import { ChallengeLock } from '@game/client/handle/Season/season_1/ChallengeLock';
import { call } from '@game/engine';
import { WEEK_LOCK_NODES, WeekLockOffer } from '../../public/parts/WeekLockOffer';

export default (
  <node name="season_Challenge_Lock">
    <ChallengeLock {...WEEK_LOCK_NODES} />
    <Panel title="解锁挑战" size={panelSizes.small} onClose={call(ChallengeLock, 'clickCloseCb')} />
    <WeekLockOffer />
  </node>
);
