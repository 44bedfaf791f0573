/*
 * Shows the event's poster with two lines on how it works and a time label. Joining calls
 * clickEvent on Act311DtScript, which also gets the label by its name; the rooms in the first line
 * come from ROOMS_IN_WORDS.
 */
import { Outlined, Toast } from '@game/assets/theme';
import { Act311DtScript } from '@game/client/handle/layerScript/Activity/activity_331/Act311DtScript';
import { ROOMS_IN_WORDS } from '@game/common/data/rooms';
import { call } from '@game/engine';
import { PAGE_SIZE } from '../centre/measures';
import { AdvertPoster } from '../kit/parts/advert';
import { look } from './parts/look';

export default (
  <node name="actdtNode">
    <Act311DtScript p_timeLb="time" />
    <AdvertPoster
      look={look}
      size={PAGE_SIZE}
      lines={[`${ROOMS_IN_WORDS}开炮得积分`, '每个阶段任选一份奖品']}
      onJoin={call(Act311DtScript, 'clickEvent')}
    >
      <Toast size={[340, 36]} at={[0, -196]}>
        <Outlined name="time" fontSize={20} size={[316, 30]} />
      </Toast>
    </AdvertPoster>
  </node>
);
