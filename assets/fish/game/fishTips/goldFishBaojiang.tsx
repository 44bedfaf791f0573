import { RARE_ART } from '@game/assets/fish/fish/rare/places';
import { soundOf } from '@game/assets/fish/fish/species/puppet';
import { Digits } from '@game/assets/theme';
import { celebrate, SHOW_ART, Spotlight } from '@game/assets/UI1/parts/show';
import { FishBaoJiangScript } from '@game/client/handle/Game/fishKinds/effects/FishBaoJiangScript';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { Animation } from '@game/engine';

const SECONDS = 4.2;
const SHOW = celebrate(
  SECONDS,
  [2.8],
  [
    [0, 'playEffect', soundOf('result')],
    [0.6, 'callback1'],
    [2.75, 'callback2'],
  ],
);

export default (
  <node name="goldFishBaojiang">
    <Animation clips={[SHOW]} />
    <FishBaoJiangScript lb_score="score" spr_fish="figure" p_anim="." />
    <ClipSound />
    <Spotlight coins={30} seconds={SECONDS} />
    <node name="body">
      <node name="figure" at={[0, 120]}>
        {[FISHNAMETYPE.BONUS, FISHNAMETYPE.LANDGOD].map(kind => (
          <node name={`fish${kind}`} size={[320, 260]} />
        ))}
      </node>
      <sprite name="heading" spriteFrame={`${RARE_ART}jackpot`} at={[0, -30]} />
      <sprite name="plate" spriteFrame={`${SHOW_ART}scorePlate`} size={[460, 106]} at={[0, -136]}>
        <Digits name="score" text="0" tone="gold" fontSize={66} size={[380, 76]} at={[0, 5]} />
      </sprite>
    </node>
  </node>
);
