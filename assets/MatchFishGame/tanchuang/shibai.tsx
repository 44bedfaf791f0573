/*
 * Consoles the player after a lost jackpot race with a navy card, kept at scale 0 until VERDICT
 * opens it at one second.
 */
import { Card, Outlined } from '@game/assets/theme';
import { Animation } from '@game/engine';
import { RES } from '../parts/racers';
import { VERDICT } from '../parts/verdict';

export default (
  <node name="shibai" scale={0}>
    <Animation clips={[VERDICT]} />
    <Card tone="navy" size={[500, 170]}>
      <sprite spriteFrame={`${RES}/UI/failure`} at={[0, 26]} />
      <Outlined text="别灰心，下个奖池局再来" fontSize={26} at={[0, -38]} />
    </Card>
  </node>
);
