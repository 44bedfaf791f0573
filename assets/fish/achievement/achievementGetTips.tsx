/*
 * A toast for a reached achievement, which pops up, stays for a while and shrinks away within
 * three seconds.
 */
import { colors, Icon, LEFT, Outlined, Well } from '@game/assets/theme';
import { ChengJiuConstanVals } from '@game/client/handle/layerScript/achievement/ChengJiuConstantVals';
import { Animation, type Clip, ease } from '@game/engine';

/**
 * The toast reaches full size at 0.3 seconds, holds until 2.8 and is back at zero at 3. The clip
 * targets `bg`, so renaming that button stops the effect. Nothing here asks for it to play on
 * load.
 */
const SHOW: Clip = {
  name: 'show',
  seconds: 3,
  nodes: {
    bg: {
      scale: [
        [0, 0],
        [0.3, 1, ease.backOut],
        [2.8, 1],
        [3, 0],
      ],
    },
  },
};

export default (
  <node name="achievementGetTips">
    <Animation clips={[SHOW]} />
    <button name="bg" spriteFrame="theme/card-purple" size={[440, 88]}>
      <Well size={[70, 70]} at={[-172, 2]} />
      <Icon name="sp" picture="fish/achievement/res/honour" side={58} at={[-172, 2]} />
      <Outlined text="成就达成" fontSize={20} color={colors.gold} anchor={LEFT} at={[-126, 20]} />
      <Outlined name="lb" fontSize={24} anchor={LEFT} size={[236, 32]} at={[-126, -12]} />
      <Icon picture={ChengJiuConstanVals.zhanliIcon} side={46} at={[162, 16]} />
      <Outlined name="point" fontSize={20} at={[162, -18]} />
    </button>
  </node>
);
