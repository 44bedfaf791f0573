/*
 * Builds the treasure hunt's entrance, with a button laid over the picture so that a click reaches
 * the entrance handler.
 */
import { Rays } from '@game/assets/theme';
import { JuwuTanBaoEntrance } from '@game/client/handle/Game/roomPlay/jwtb/JuwuTanBaoEntrance';
import { call } from '@game/engine';
import { look } from './parts/look';

export default (
  <node name="jwtbRukou" size={[100, 100]}>
    <JuwuTanBaoEntrance entranceBtn="hunt" />
    <Rays size={[150, 150]} />
    <sprite spriteFrame={`${look}/entrance`} />
    <button name="hunt" size={[96, 96]} onClick={call(JuwuTanBaoEntrance, 'clickEntrance')} />
  </node>
);
