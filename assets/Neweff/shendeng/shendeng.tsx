/*
 * Lays out the scene in which a lamp shakes and sends up a bubble with one creature in it. The
 * figures of all the kinds on the reel lie in the bubble from the start, at scale 0, so none is
 * seen until its own clip plays. The scene's clip calls back to the view at the moment when the
 * bubble is fully grown.
 */
import { Bubbles, Glints } from '@game/assets/fish/texiao/parts/sprays';
import { Rays, Title } from '@game/assets/theme';
import { popAt } from '@game/assets/UI1/parts/show';
import { SkillLowHightsView } from '@game/client/handle/Game/lamp/SkillLowHightsView';
import { REEL_KINDS } from '@game/client/handle/Game/lamp/SlotMachineView';
import { speciesOf } from '@game/common/fish/species';
import { Animation, type Clip, ease } from '@game/engine';

const ART = 'Neweff/shendeng/res/';
const SECONDS = 3;

/**
 * The lamp pops up and wobbles from 0.25 to 0.7 seconds; the fourth angle, 10, falls at 0.25 + 3 *
 * 0.09 = 0.52. The bubble leaves the lamp at 0.6 and is in place at 1.1, together with the
 * callback. Everything fades during the last 0.3 seconds, while the bubble swells to 1.4 as if it
 * burst.
 */
const WISH: Clip = {
  name: 'wish',
  seconds: SECONDS,
  events: [[1.1, 'callBack']],
  nodes: {
    '.': {
      opacity: [
        [SECONDS - 0.3, 255],
        [SECONDS, 0],
      ],
    },
    lamp: {
      scale: popAt(0),
      angle: [0, 12, -12, 10, -8, 0].map((angle, step) => [0.25 + step * 0.09, angle] as const),
    },
    PAOPAO: {
      scale: [
        [0.6, 0],
        [1.1, 1, ease.backOut],
        [SECONDS - 0.3, 1.04],
        [SECONDS, 1.4],
      ],
      y: [
        [0.6, -90],
        [1.1, 70, ease.quadOut],
      ],
    },
  },
};

/**
 * Started at the callback, 1.1, it ends at 2.7, just as the whole scene begins to fade.
 */
const APPEAR: Clip = {
  name: 'appear',
  seconds: 1.6,
  nodes: { '.': { scale: popAt(0) }, figure: { angle: [0, -5, 5, -4, 0] } },
};

export default (
  <node name="shendeng">
    <SkillLowHightsView />
    <Animation clips={[WISH]} />
    <node name="PAOPAO">
      <Rays size={[560, 560]} color="#d9b8ff" />
      <sprite name="paopao" spriteFrame={`${ART}bubble`}>
        {REEL_KINDS.map(kind => (
          <node name={String(kind)} scale={0}>
            <Animation clips={[APPEAR]} />
            <sprite name="figure" spriteFrame={`${ART}boss${kind}`} at={[0, 12]} />
            <Title text={speciesOf(kind).name} fontSize={36} at={[0, -108]} />
          </node>
        ))}
      </sprite>
    </node>
    <Bubbles rate={14} duration={2} direction={[50, 130]} node={{ at: [0, -110] }} />
    <sprite name="lamp" spriteFrame={`${ART}lamp`} at={[-50, -130]} />
    <Glints burst={16} rate={10} duration={2} node={{ at: [0, -110] }} />
  </node>
);
