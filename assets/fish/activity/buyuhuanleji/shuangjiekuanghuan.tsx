/*
 * Wraps the entrance component of activity 309 in the shared event entrance, giving it that
 * activity's look and side.
 */
import { DF2020EntranceNew } from '@game/client/handle/layerScript/Activity/309/DF2020EntranceNew';
import { ENTRANCE_SIDE, joyful } from '../309/parts/look';
import { EventEntrance } from '../kit/parts/entrance';

export default (
  <EventEntrance look={joyful} type={309} side={ENTRANCE_SIDE}>
    <DF2020EntranceNew />
  </EventEntrance>
);
