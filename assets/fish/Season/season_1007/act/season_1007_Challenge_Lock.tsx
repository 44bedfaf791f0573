/*
 * Builds the small dialog for unlocking tasks. WeekLockOffer supplies the contents, and
 * WEEK_LOCK_NODES from the same module is spread onto the handler, so the two belong together;
 * closing goes through clickCloseCb.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { panelSizes } from '@game/assets/theme';
import { Season1007ChallengeLock } from '@game/client/handle/Season/season_1007/Season1007ChallengeLock';
import { call } from '@game/engine';
import { WEEK_LOCK_NODES, WeekLockOffer } from '../../public/parts/WeekLockOffer';
import { look } from '../parts/look';

export default (
  <node name="season_1007_Challenge_Lock">
    <Season1007ChallengeLock {...WEEK_LOCK_NODES} />
    <EventPanel
      look={look}
      title="解锁任务"
      size={panelSizes.small}
      onClose={call(Season1007ChallengeLock, 'clickCloseCb')}
    />
    <WeekLockOffer />
  </node>
);
