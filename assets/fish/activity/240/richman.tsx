/*
 * Puts together the whole event screen: a background that stops taps, the board and the atlas.
 * RichManLayer gets all three by name. The board starts inactive and the atlas is drawn after it,
 * so the event opens on the atlas.
 */
import { BACKDROP_SIZE } from '@game/assets/theme';
import { RichManBackGounrdLayer } from '@game/client/handle/Game/miniGames/richMan/RichManBackGounrdLayer';
import { RichManLayer } from '@game/client/handle/Game/miniGames/richMan/RichManLayer';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { Board } from './parts/Board';
import { look } from './parts/look';
import { Overview } from './parts/Overview';

export default (
  <node name="richman">
    <RichManLayer p_gameNode="GameLayer" p_mainNode="MainLayer" p_backGroundNode="background" />
    <DestroyUnLockPopViewList />
    <blocker name="background" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
      <RichManBackGounrdLayer p_background="." />
    </blocker>
    <Board />
    <Overview />
  </node>
);
