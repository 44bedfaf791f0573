/*
 * The plate pops up over 0.4 seconds as soon as it loads. The clip's path '.' is the plate itself,
 * so the digits inside grow with it.
 */
import { Digits } from '@game/assets/theme';
import { popAt, SHOW_ART } from '@game/assets/UI1/parts/show';
import { BossDieSkillScore } from '@game/client/handle/Game/fishKinds/BossDieSkillScore';
import { Animation } from '@game/engine';

export default (
  <node name="bossDieSkillScore">
    <BossDieSkillScore />
    <sprite name="background" spriteFrame={`${SHOW_ART}scorePlate`} size={[360, 96]}>
      <Animation clips={[{ name: 'pop', seconds: 0.4, nodes: { '.': { scale: popAt(0) } } }]} playOnLoad />
      <Digits name="score" tone="gold" fontSize={56} size={[290, 66]} at={[0, 5]} />
    </sprite>
  </node>
);
