/*
 * Plays the verdict at the end of a fight: success pops up among rays and coins, failure drops in
 * and tilts. Both start inactive, and the view is given their names; `playOnLoad` lets the
 * entrance run by itself once a verdict is switched on.
 */
import { Bubbles, CoinFountain, Glints } from '@game/assets/fish/texiao/parts/sprays';
import { Rays } from '@game/assets/theme';
import { BossWarEndAnimationView } from '@game/client/handle/Game/bossWar/BossWarEndAnimationView';
import { Animation, type Clip, type Curves, ease, type NodeProps } from '@game/engine';
import { RES } from './parts/places';

/** It fades as the end list opens over it. */
const entrance = (word: Curves): Clip => ({
  name: 'entrance',
  seconds: 2.3,
  nodes: {
    word,
    '.': {
      opacity: [
        [0, 255],
        [2, 255],
        [2.3, 0],
      ],
    },
  },
});

/**
 * `name` is both the node's name and the picture's in `RES`. The sprite must stay `word`, as the
 * curves in `entrance` are addressed to it.
 */
const Verdict = ({ name, comes, children }: NodeProps & { comes: Curves }) => (
  <node name={name} active={false}>
    <Animation clips={[entrance(comes)]} playOnLoad />
    {children}
    <sprite name="word" spriteFrame={RES + name} />
  </node>
);

/**
 * Both entrances are over well before the fade at 2 seconds: the failure lands at 0.5, hangs level
 * until 0.6 and has tipped to -5 at 0.9.
 */
export default (
  <node name="bossWarEndAnimation">
    <BossWarEndAnimationView p_sucess="success" p_fail="fail" />
    <Verdict
      name="success"
      comes={{
        scale: [
          [0, 0],
          [0.4, 1, ease.backOut],
        ],
      }}
    >
      <Rays size={[680, 680]} blend="add" at={[0, 50]} />
      <CoinFountain burst={24} />
      <Glints rate={20} duration={1.6} />
    </Verdict>
    <Verdict
      name="fail"
      comes={{
        y: [
          [0, 420],
          [0.5, 0, ease.backOut],
        ],
        angle: [
          [0.6, 0],
          [0.9, -5, ease.backOut],
        ],
      }}
    >
      <Bubbles burst={14} node={{ size: [480, 80] }} />
    </Verdict>
  </node>
);
