/*
 * Tells the player that the carp has swum away: a sad carp, the lettering and a close button that
 * calls the script's closeClick.
 */
import { CloseButton, Outlined } from '@game/assets/theme';
import { luckyCarpLoseScript as Lose } from '@game/client/handle/Game/miniGames/luckyCarp/luckyCarpLoseScript';
import { call } from '@game/engine';
import { Bobbing } from '../parts/pieces';
import { ART } from './parts/places';

/**
 * Bobbing needs the sprite's own 80, as it overwrites y.
 */
export default (
  <node name="luckCarpLoseView">
    <Lose />
    <sprite spriteFrame={`${ART}sadCarp`} at={[0, 80]}>
      <Bobbing y={80} />
    </sprite>
    <sprite spriteFrame={`${ART}lost`} at={[0, -60]} />
    <Outlined text="锦鲤游走了，好运下次再来" fontSize={28} at={[0, -128]} />
    <CloseButton at={[230, 170]} onClick={call(Lose, 'closeClick')} />
  </node>
);
