/*
 * Builds one card and the table with eight empty slots that cards are put into. A card's clips
 * turn it over and show the outcome, while the table's clips move whole slots, so the two can run
 * without touching the same node. The slot names tie the table, its curves and the view's script
 * together.
 */
import { Glints } from '@game/assets/fish/texiao/parts/sprays';
import { Digits, Glow } from '@game/assets/theme';
import { LandFishCardOutAnim } from '@game/client/handle/Game/miniGames/landGod/LandFishCardOutAnim';
import { LandFishCardScirpt } from '@game/client/handle/Game/miniGames/landGod/LandFishCardScirpt';
import { range } from '@game/common/range';
import { Animation, call, type Clip, type Curves, ease, type Key, type NodeProps, type Pair } from '@game/engine';
import { selfClip } from '../../parts/pieces';

export const ART = 'fish/game/specialPlay/landGod/res/';

/**
 * Two rows of four around the table's middle: slot 5 gets (1 - 1.5) * 132 = -66 and -84. Cards of
 * 118 by 160 are left gaps of 14 and 8.
 */
const PLACES = range(0, 7).map((i): Pair => [((i % 4) - 1.5) * 132, i < 4 ? 84 : -84]);
export const SLOTS = PLACES.map((_, i) => `slot${i}`);

/**
 * The back vanishes at 0.15, just when the card is edge-on with scaleX 0, so the swap can't be
 * seen.
 */
const flip = (name: string, seconds: number, then: Curves): Clip => ({
  name,
  seconds,
  nodes: {
    flip: {
      scaleX: [
        [0, 1],
        [0.15, 0],
        [0.3, 1],
      ],
      ...then,
    },
    'flip/back': {
      active: [
        [0, 1],
        [0.15, 0],
      ],
    },
  },
});

/**
 * The zeros that open the lose curve hold off the shaking while the card turns.
 */
const CARD_CLIPS: Clip[] = [
  flip('win', 0.8, { y: [0, 16, 0, 0] }),
  flip('lose', 0.8, { angle: [0, 0, 0, 9, -9, 6, -4, 0] }),
  {
    name: 'appear',
    seconds: 1.8,
    nodes: {
      flip: {
        scale: [
          [0, 0.8],
          [0.35, 1, ease.backOut],
        ],
      },
    },
  },
  flip('showLose', 0.8, {}),
];

/**
 * Win and lose share their names with the card's own clips. Both end at the opacity they start
 * from, so the loop has no jump.
 */
const light = (name: string, color: number) => selfClip(name, 0.6, { opacity: [255, 170, 255], color: [color] }, true);

/**
 * The back is drawn last and hides the face, blank and multiple. Light and glints stay outside the
 * flip node, so the turn doesn't squeeze them.
 */
export const card = (
  <button name="card" size={[118, 160]} onClick={call(LandFishCardScirpt, 'onClickCard')}>
    <LandFishCardScirpt
      p_cardAnim="."
      p_cardBtn="."
      p_cardMultipleLb={['multiple']}
      p_cardBgNode="back"
      p_cardParticleAry={['glints']}
      p_lightAnim="light"
      blankFace="blank"
    />
    <Animation clips={CARD_CLIPS} />
    <Glow name="light" size={[270, 320]} opacity={0} blend="add">
      <Animation clips={[light('win', 0xffe680), light('lose', 0xff3a3a)]} />
    </Glow>
    <node name="flip">
      <sprite name="face" spriteFrame={`${ART}cardFace`} />
      <sprite name="blank" spriteFrame={`${ART}cardBlank`} active={false} />
      <Digits name="multiple" tone="gold" text="" fontSize={38} size={[102, 46]} at={[0, -40]} />
      <sprite name="back" spriteFrame={`${ART}cardBack`} />
    </node>
    <Glints node={{ active: false }} burst={16} speed={[120, 320]} />
  </button>
);

const ofSlots = (curves: (place: Pair, i: number) => Curves) =>
  Object.fromEntries(PLACES.map((place, i) => [SLOTS[i], curves(place, i)]));

/** The cards are gathered in a pile, turned over, riffled, and dealt out again one by one. */
function refresh(name: string, riffles: number): Clip {
  const [gathered, turned] = [0.35, 0.6];
  // The last riffle key falls exactly here: 1.2 for two riffles, 0.9 for one. The extra 0.01 in
  // the course keeps the first card's next key after it.
  const dealt = turned + 0.3 * riffles;
  const course = (home: number, i: number, swing: number): Key[] => [
    [0, home],
    [gathered, 0],
    [turned, 0],
    ...range(1, 2 * riffles).map((n): Key => [turned + 0.15 * n, (n % 2) * swing]),
    [dealt + 0.04 * i + 0.01, 0],
    [dealt + 0.04 * i + 0.25, home],
  ];
  // The event fires at 0.475, when the cards are edge-on, so a change made then is out of sight.
  const turn = (gathered + turned) / 2;
  // The last card is home at dealt + 0.28 + 0.25, just inside the clip's length.
  return {
    name,
    seconds: dealt + 0.55,
    easing: ease.quadOut,
    events: [[turn, 'cardOutCallBack']],
    nodes: ofSlots(([x, y], i) => ({
      x: course(x, i, i % 2 ? 70 : -70),
      y: course(y, i, 3 * i),
      angle: course(0, i, i % 2 ? -10 : 10),
      scaleX: [
        [gathered, 1],
        [turn, 0],
        [turned, 1],
      ],
    })),
  };
}

const GAME_OVER: Clip = {
  name: 'gameOver',
  seconds: 0.6,
  easing: ease.backIn,
  nodes: ofSlots(([x, y]) => ({ x: [x, 0], y: [y, 0], scale: [1, 0], angle: [0, 180] })),
};

export const CardTable = (props: NodeProps) => (
  <node name="table" {...props}>
    <LandFishCardOutAnim />
    <Animation clips={[refresh('firstRefresh', 2), refresh('refresh', 1), GAME_OVER]} />
    {PLACES.map((place, i) => (
      <node name={SLOTS[i]} at={place} />
    ))}
  </node>
);
