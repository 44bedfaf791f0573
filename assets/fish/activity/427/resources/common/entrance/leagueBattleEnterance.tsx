/*
 * Shows the battle icon at the room's icon size. The script sits inside the icon it serves, and a
 * click calls its `onBattleButton`.
 */
import { look } from '@game/assets/fish/activity/427/parts/look';
import { IconFace, ROOM_SIDE } from '@game/assets/fish/room/parts/ActivityIcon';
import { Activity427MatchBattelEntrance } from '@game/client/handle/layerScript/league/Activity427MatchBattelEntrance';
import { call } from '@game/engine';

export default (
  <IconFace
    name="leagueBattleEnterance"
    picture={`${look}/battleIcon`}
    side={ROOM_SIDE}
    onClick={call(Activity427MatchBattelEntrance, 'onBattleButton')}
  >
    <Activity427MatchBattelEntrance />
  </IconFace>
);
