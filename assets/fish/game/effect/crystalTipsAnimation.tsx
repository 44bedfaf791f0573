/*
 * Congratulates the player on a first crystal and explains what crystals are for. The opening clip
 * plays on load, and the button calls close on the view script.
 */
import { Icon, Outlined, TextButton } from '@game/assets/theme';
import { popAt, SHOW_ART, Spotlight, STAMPED } from '@game/assets/UI1/parts/show';
import { CrystalFirstAnimationView } from '@game/client/handle/Game/effect/crystal/CrystalFirstAnimationView';
import { PropId } from '@game/common/data/props';
import { Animation, call, type Clip } from '@game/engine';

/**
 * The icon pops at once and the button only from 0.4 s. The keys are the names of nodes below, so
 * they change together.
 */
const OPEN: Clip = {
  name: 'open',
  seconds: 0.8,
  nodes: { icon: { scale: popAt(0) }, heading: STAMPED, close: { scale: popAt(0.4) } },
};

export default (
  <node name="crystalTipsAnimation">
    <Animation clips={[OPEN]} playOnLoad />
    <CrystalFirstAnimationView />
    <Spotlight color="#ffb3ec" seconds={4} />
    <Icon picture={`fish/bag/icon/${PropId.CRYSTAL}`} side={170} at={[0, 135]} />
    <sprite name="heading" spriteFrame={`${SHOW_ART}title-crystal`} at={[0, -10]} />
    <Outlined text="集齐水晶礼券，即可开启礼品商城兑换好礼" fontSize={26} at={[0, -88]} />
    <TextButton name="close" text="太好了" at={[0, -160]} onClick={call(CrystalFirstAnimationView, 'close')} />
  </node>
);
