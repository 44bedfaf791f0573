/*
 * Lays out a drum lottery: eleven award cells around a beating drum, the cost, and two buttons for
 * one beat or for all. Activity447AttackLottery receives the clicks and the names of the nodes it
 * works on. The drum's clip plays on load, while the dragon's sits in a node that starts hidden.
 */
import { Outlined, Rays, TextButton } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { Activity447AttackLottery } from '@game/client/handle/layerScript/Activity/447/Activity447AttackLottery';
import { Animation, call, type Clip, ease, type Pair, Skeleton } from '@game/engine';
import { Purse } from '../kit/parts/frames';
import { look } from './parts/look';
import { Dragon, PlayScene } from './parts/PlayScene';

/** The special awards over the drum, the others at its sides. */
const CELLS: Pair[] = [
  ...[-116, 0, 116].map((x): Pair => [x, 172]),
  ...[-420, -310, 310, 420].flatMap((x): Pair[] => [
    [x, 96],
    [x, -18],
  ]),
];

/**
 * The drum widens as it flattens, 1.03 against 0.96, then again at half the strength. First and
 * last values are equal, so the loop has no jump.
 */
const BEAT: Clip = {
  name: 'beat',
  seconds: 1.6,
  loop: true,
  nodes: { '.': { scaleX: [1, 1.03, 1, 1.015, 1], scaleY: [1, 0.96, 1, 0.98, 1] } },
};

/** The dragon comes out of the sky, turns once over the square, and leaves in a shower of coins. */
const COME: Clip = {
  name: 'animation',
  seconds: 2.6,
  nodes: {
    rays: { opacity: [0, 0, 230, 255, 255, 0], angle: [0, 120] },
    dragon: {
      x: [
        [0, -820],
        [0.9, 0, ease.quadOut],
        [2, 0],
        [2.6, 860, ease.quadIn],
      ],
      y: [
        [0, 320],
        [0.9, 20, ease.quadOut],
        [2, 40],
        [2.6, 340, ease.quadIn],
      ],
      scale: [
        [0, 0.6],
        [0.9, 1.7, ease.backOut],
        [2, 1.8],
        [2.6, 0.9],
      ],
      angle: [
        [0, -24],
        [0.9, 0],
        [1.2, 8],
        [1.6, -8],
        [2, 0],
        [2.6, 20],
      ],
    },
  },
};

/**
 * The cells are named by their index in CELLS: prize0 to prize2 are the special ones on top, then
 * each column at the sides goes from upper to lower, so prize3 is at (-420, 96) and prize4 at
 * (-420, -18). Reordering CELLS would move awards to other places. The dragon's clip moves the
 * wrapping node "dragon", so that name and "rays" must match the clip's keys.
 */
export default (
  <node name="447AttackLottery">
    <Activity447AttackLottery
      p_node="pool"
      p_spf={[`${look}/party/plain`, `${look}/party/special`]}
      p_useNode="stock"
      p_costNodes="price"
      p_dragonSk="caller"
    />
    <PlayScene scene="square">
      <sprite name="drum" spriteFrame={`${look}/party/drum`} at={[0, -62]}>
        <Animation clips={[BEAT]} playOnLoad />
      </sprite>
      <node name="pool">
        {CELLS.map((place, index) => (
          <AwardCell name={`prize${index}`} side={92} at={place} />
        ))}
      </node>
      <Outlined text="每次消耗" fontSize={22} at={[-330, -262]} />
      <Purse name="price" width={120} at={[-212, -262]} />
      <TextButton text="击鼓一次" at={[-30, -262]} onClick={call(Activity447AttackLottery, 'onOne')} />
      <TextButton tone="gold" text="全部击鼓" at={[170, -262]} onClick={call(Activity447AttackLottery, 'onAll')} />
      <node name="caller" active={false}>
        <Skeleton clips={[COME]} />
        <Rays name="rays" />
        <node name="dragon">
          <Dragon breed="huanglong" />
        </node>
      </node>
    </PlayScene>
  </node>
);
