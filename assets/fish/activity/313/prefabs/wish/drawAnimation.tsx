/*
 * Plays a two-second draw: the tube shakes, a lot rises out of it, and verses fade in above and
 * below. The clip finds its targets by node name and the script is given `top` and `bottom`, so
 * these names tie clip, script and layout together.
 */
import { BACKDROP_SIZE, Outlined, Rays } from '@game/assets/theme';
import { ShanHaiWishDrawAnimation } from '@game/client/handle/layerScript/ShanHaiChuMo/SubContents/wish/ShanHaiWishDrawAnimation';
import { Animation, call, type Clip, ease } from '@game/engine';
import { res } from '../../parts/look';
import { Golden } from '../../parts/pieces';
import { Sparks, TurningSigil } from '../../parts/popUps';

/**
 * The first half of a row goes above and the second below. Both nodes keep this order, so children
 * with the same index belong together.
 */
const COUPLETS = [
  ['紫气东来三万里', '一剑光寒定山海'],
  ['云开月朗仙缘至', '福满乾坤道自成'],
  ['心诚可动九天客', '好运常随除魔人'],
];

/**
 * Nine keys, 0.12 s apart: 14 at 0.12, -14 at 0.24, and so on. The last, at 1.08, is 0, so the
 * tube stands upright before the lot starts at 1.1.
 */
const SHAKES = Array.from({ length: 9 }, (_, i) => [0.12 * (i + 1), i === 8 ? 0 : 14 * (-1) ** i] as const);

/**
 * The repeated first values hold a node still until its turn. Without the key at 1.1 the lot would
 * creep upwards from the very start.
 */
const DRAW: Clip = {
  name: 'draw',
  seconds: 2,
  nodes: {
    tube: { angle: [[0, 0], ...SHAKES] },
    lot: {
      y: [
        [0, -70],
        [1.1, -70],
        [1.5, 138, ease.backOut],
      ],
      opacity: [
        [0, 0],
        [1.1, 0],
        [1.2, 255],
      ],
    },
    rays: {
      scale: [
        [0, 0],
        [1.1, 0],
        [1.6, 1, ease.backOut],
      ],
    },
    top: {
      opacity: [
        [0, 0],
        [1.3, 0],
        [1.7, 255],
      ],
    },
    bottom: {
      opacity: [
        [0, 0],
        [1.6, 0],
        [2, 255],
      ],
    },
  },
};

/**
 * The halves are stacked on one spot, so they are readable only while a single one is visible.
 */
const Verses = ({ name, half, y }: { name: string; half: number; y: number }) => (
  <node name={name} at={[0, y]}>
    {COUPLETS.map(couplet => (
      <Golden text={couplet[half]} fontSize={44} letterSpacing={8} />
    ))}
  </node>
);

/**
 * The lot comes before the tube, so the tube covers its lower end while it rises.
 */
export default (
  <button
    name="drawAnimation"
    size={BACKDROP_SIZE}
    dips={false}
    onClick={call(ShanHaiWishDrawAnimation, 'onClickClose')}
  >
    <ShanHaiWishDrawAnimation topWzNode="top" bottomWzNode="bottom" />
    <Animation clips={[DRAW]} playOnLoad />
    <sprite spriteFrame="theme/white" color="#12103a" opacity={215} size={BACKDROP_SIZE} />
    <Rays size={[640, 640]} at={[0, 30]} />
    <TurningSigil scale={1.25} at={[0, 14]} opacity={150} />
    <Sparks at={[0, -160]} />
    <sprite name="lot" spriteFrame={res('lot')} />
    <sprite name="tube" spriteFrame={res('lotTube')} at={[0, -58]} />
    <Verses name="top" half={0} y={262} />
    <Verses name="bottom" half={1} y={-230} />
    <Outlined text="点击任意位置，领取福缘" at={[0, -288]} />
  </button>
);
