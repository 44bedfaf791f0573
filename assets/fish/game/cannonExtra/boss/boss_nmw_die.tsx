/*
 * Shows the bull king's defeat as one three-second clip in two halves that meet at BURST. First
 * the figure shakes and swells, then it collapses while rays, coins and the victory title take its
 * place. The clip finds its targets by node name, so "figure", "body" and "triumph" must match the
 * tree.
 */
import { CoinFountain, Glints } from '@game/assets/fish/texiao/parts/sprays';
import { Rays } from '@game/assets/theme';
import { CannonExtraBossNmw } from '@game/client/handle/Game/cannonExtra/CannonExtraBossNmw';
import { type Clip, ease, Skeleton } from '@game/engine';
import { Figure, RES } from '../parts/bosses';

const BURST = 1.2;
const SECONDS = 3;

/**
 * The figure grows to 1.4 at 1.2 s and is gone by 1.45 s. The triumph switches on at 1.2 s,
 * reaches full size at 1.55 s and fades from 2.75 s to the end.
 */
const DEATH: Clip = {
  name: 'animation',
  seconds: SECONDS,
  nodes: {
    figure: {
      scale: [
        [0, 0.92],
        [BURST, 1.4, ease.quadIn],
        [BURST + 0.25, 0],
      ],
    },
    'figure/body': { angle: Array.from({ length: 30 }, (_, i) => (i % 2 ? 7 : -7)) },
    triumph: {
      active: [
        [0, 0],
        [BURST, 1],
      ],
      scale: [
        [BURST, 0.2],
        [BURST + 0.35, 1, ease.backOut],
      ],
      opacity: [
        [SECONDS - 0.25, 255],
        [SECONDS, 0],
      ],
    },
  },
};

export default (
  <node name="boss_nmw_die">
    <Skeleton clips={[DEATH]} />
    <CannonExtraBossNmw />
    <Figure bossId={2} />
    <node name="triumph" active={false}>
      <Rays size={[760, 760]} />
      <CoinFountain burst={50} rate={30} duration={1} />
      <Glints burst={30} />
      <sprite name="title" spriteFrame={`${RES}victory`} />
    </node>
  </node>
);
