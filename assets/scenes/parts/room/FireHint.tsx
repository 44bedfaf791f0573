/*
 * Shows a tapping finger and a line of advice until FirstShotHint puts them away. The script sits
 * on the outer node, which stays active while "hint" is switched.
 */
import { colors, Title, Toast } from '@game/assets/theme';
import { FirstShotHint } from '@game/client/handle/Game/scene/FirstShotHint';
import { Animation, type Clip, ease } from '@game/engine';

/**
 * The ripple is invisible at both ends, so its jump from 1.1 back to 0 on each loop goes unseen.
 * The finger starts and ends at 1.5 for the same smooth join.
 */
const TAP: Clip = {
  name: 'tap',
  seconds: 1.2,
  loop: true,
  easing: ease.sineInOut,
  nodes: {
    finger: { scale: [1.5, 1.2, 1.2, 1.5, 1.5] },
    ripple: { scale: [0, 0.2, 0.7, 1, 1.1], opacity: [0, 255, 220, 90, 0] },
  },
};

/** A finger that taps the sea in front of the own cannon. */
export const FireHint = () => (
  <node name="fireHint" at={[568, 330]}>
    <FirstShotHint hint="hint" />
    <node name="hint" active={false}>
      <Animation clips={[TAP]} playOnLoad />
      <sprite name="ripple" spriteFrame="theme/bubble" size={[130, 130]} color={colors.white} />
      <sprite name="finger" spriteFrame="fish/gameButton/gameTask/res/hand" anchor={[0.35, 0.95]} />
      <Toast size={[400, 56]} at={[0, -122]}>
        <Title text="点击海面开炮，按住连发" fontSize={28} />
      </Toast>
    </node>
  </node>
);
