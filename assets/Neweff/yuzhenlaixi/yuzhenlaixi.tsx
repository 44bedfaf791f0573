/*
 * Holds two clips for the arrival of a shoal: a banner that crosses the screen, and a countdown
 * from three to one. Both belong to one `Animation` on the root and move different nodes. The
 * banner and the digits start out transparent, so what a clip does not touch stays unseen.
 */
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { Effect } from '@game/client/util/sound/Effect';
import { OnStage } from '@game/client/util/views/stage';
import { Animation, type Clip, type Curves, ease } from '@game/engine';

const RES = 'Neweff/yuzhenlaixi/res';
const COUNTS = [3, 2, 1];

/** Comes in from the right like the fish, rests at `x`, and leaves to the left. */
const passing = (x: number): Curves => ({
  x: [
    [0, x + 700],
    [0.45, x, ease.backOut],
    [2.2, x - 16],
    [2.6, x - 700, ease.quadIn],
  ],
});

/**
 * The three parts keep 225 between them at rest. The shoal ahead, for instance, goes from 475 to
 * -225, drifts on to -241 and leaves towards -925, while the banner fades from 2.25 on.
 */
const announcement: Clip = {
  name: 'yuzhenlaixi',
  seconds: 2.6,
  events: [[0.1, 'playEffect', Effect.YUJING]],
  nodes: {
    banner: {
      opacity: [
        [0, 0],
        [0.25, 255],
        [2.25, 255],
        [2.6, 0],
      ],
    },
    'banner/title': passing(0),
    'banner/ahead': passing(-225),
    'banner/behind': passing(225),
  },
};

/**
 * One digit's second: it shrinks from double size and is gone when the next begins.
 */
const beat = (second: number): Curves => ({
  opacity: [
    [second, 0],
    [second + 0.1, 255],
    [second + 0.7, 255],
    [second + 1, 0],
  ],
  scale: [
    [second, 2],
    [second + 0.3, 1, ease.backOut],
    [second + 1, 0.85],
  ],
});

/**
 * The place in `COUNTS` is the second at which a digit starts: 3 at 0, 2 at 1, 1 at 2. A longer
 * list also lengthens the clip.
 */
const countdown: Clip = {
  name: 'daojishi',
  seconds: COUNTS.length,
  nodes: Object.fromEntries(COUNTS.map((count, second) => [`count${count}`, beat(second)])),
};

export default (
  <node name="yuzhenlaixi" at={[568, 400]}>
    <OnStage />
    <ClipSound />
    <Animation clips={[announcement, countdown]} />
    <node name="banner" opacity={0}>
      <sprite name="band" spriteFrame={`${RES}/band`} />
      <sprite name="ahead" spriteFrame={`${RES}/shoal`} />
      <sprite name="behind" spriteFrame={`${RES}/shoal`} />
      <sprite name="title" spriteFrame={`${RES}/title`} />
    </node>
    {COUNTS.map(count => (
      <sprite name={`count${count}`} spriteFrame={`${RES}/${count}`} opacity={0} />
    ))}
  </node>
);
