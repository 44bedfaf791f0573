import { Glow, Icon } from '@game/assets/theme';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { Animation, type Children, type Clip, ease, type Pair } from '@game/engine';
import { look } from './look';

/** The place beside the figure that lends a hand. */
export const SHOWN_AT: Pair = [-130, 40];

interface ShowProps {
  seconds: number;
  nodes: Clip['nodes'];
  sound: string;
  /** It moves what stands in the scene, and so is not set off from it by a light. */
  isOnScene?: boolean;
  children: Children;
}

/** What is played over the scene when something has been made. */
const show = ({ seconds, nodes, sound, isOnScene, children }: ShowProps) => (
  <>
    <Animation clips={[{ name: 'show', seconds, nodes, events: [[0, 'playEffect', `${look}/${sound}`]] }]} />
    <ClipSound />
    {!isOnScene && <Glow color="#fff0b0" size={[380, 340]} opacity={190} />}
    {children}
  </>
);

const times = (count: number, course: number[]) => Array.from({ length: count }, () => course).flat();

const SWEETS = ['matang', 'tangbing', 'niangao'];

/** The sweets rise to the kitchen god's portrait. */
const offering = show({
  seconds: 1.6,
  sound: 'offer',
  nodes: Object.fromEntries(
    SWEETS.map((sweet, i) => [
      sweet,
      { y: [-90, -90 + i * 12, 110], scale: [0.4, 1.2, 0.5], opacity: [0, 255, 255, 0] },
    ]),
  ),
  children: SWEETS.map((sweet, i) => (
    <Icon name={sweet} picture={`${look}/texture/${sweet}`} side={110} at={[i * 120 - 120, 0]} />
  )),
});

/** Pleased, he rides his cloud to heaven. */
const ascent = show({
  seconds: 2.2,
  sound: 'ascend',
  nodes: {
    god: {
      y: [
        [0, -60],
        [0.7, 0, ease.sineOut],
        [2.2, 420, ease.sineIn],
      ],
      scale: [0.6, 1.1, 1, 0.8],
      angle: [0, -4, 4, 0],
    },
  },
  children: <sprite name="god" spriteFrame={`${look}/kitchenGod`} />,
});

const HEAPS = [-80, 0, 80];
const STROKE_SECONDS = 0.5;

/** Each stroke of the broom sends a heap of leaves away. */
const sweeping = show({
  seconds: 1.8,
  sound: 'sweep',
  nodes: {
    broom: { x: HEAPS.flatMap(x => [x - 80, x]), angle: HEAPS.flatMap(() => [150, 212]) },
    ...Object.fromEntries(
      HEAPS.map((x, i) => {
        const [hit, gone] = [(i + 0.5) * STROKE_SECONDS, (i + 1.5) * STROKE_SECONDS];
        return [
          `heap${i}`,
          {
            x: [
              [hit, x],
              [gone, x + 200, ease.sineOut],
            ],
            angle: [
              [hit, 0],
              [gone, -160],
            ],
            opacity: [
              [hit, 255],
              [gone, 0],
            ],
          },
        ];
      }),
    ),
  },
  children: (
    <>
      {HEAPS.map((x, i) => (
        <sprite name={`heap${i}`} spriteFrame={`${look}/leaves`} at={[x, -84]} />
      ))}
      <sprite name="broom" spriteFrame={`${look}/broom`} anchor={[0.5, 0.17]} at={[-160, 84]} scale={1.15} />
    </>
  ),
});

/** The cloth goes over the pane from top to bottom, and the grime comes off. */
const wiping = show({
  seconds: 1.8,
  sound: 'wipe',
  nodes: {
    cloth: { x: [-70, 70, -70, 70, -70, 70, 130], y: [56, 44, 14, 0, -36, -50, -60] },
    grime: { opacity: [255, 200, 130, 60, 0, 0] },
    shine: { opacity: [0, 0, 0, 0, 255, 0], scale: [0.3, 0.3, 0.3, 0.3, 1.2, 1.5] },
  },
  children: (
    <>
      <sprite spriteFrame={`${look}/pane`} />
      <sprite name="grime" spriteFrame={`${look}/grime`} />
      <Icon name="shine" picture="theme/sparkle" side={150} at={[-30, 20]} />
      <Icon name="cloth" picture="fish/bag/icon/133905" side={110} />
    </>
  ),
});

const PUFFS = [-60, -16, 30, 70];

/** Beaten out of a lantern, the dust falls, and the light comes through. */
const dusting = show({
  seconds: 1.8,
  sound: 'dust',
  nodes: {
    duster: { angle: times(4, [16, 58]) },
    lit: { opacity: [0, 0, 90, 180, 255, 255] },
    ...Object.fromEntries(
      PUFFS.map((x, i) => [
        `puff${i}`,
        { x: [x * 0.4, x, x * 1.5], y: [20, -30 - (i % 2) * 40, -110], scale: [0.3, 1, 1.5], opacity: [0, 255, 0] },
      ]),
    ),
  },
  children: (
    <>
      <sprite spriteFrame={`${look}/dark`} />
      <sprite name="lit" spriteFrame={`${look}/lit`} />
      {PUFFS.map((x, i) => (
        <sprite name={`puff${i}`} spriteFrame={`${look}/puff`} at={[x, -50]} />
      ))}
      <sprite name="duster" spriteFrame={`${look}/duster`} anchor={[0.5, 0.12]} at={[130, -70]} />
    </>
  ),
});

const ROUNDS = 3;

/** The handle of the scene's mill goes round and round, until the tofu is done. */
const milling = show({
  seconds: 2,
  sound: 'mill',
  isOnScene: true,
  nodes: {
    '../mill/crank': {
      x: [...times(ROUNDS, [66, 0, -66, 0]), 66],
      y: [...times(ROUNDS, [-4, 20, -4, -24]), -4],
    },
    tofu: {
      y: [
        [1.3, -20],
        [1.7, 90, ease.backOut],
      ],
      scale: [
        [1.3, 0],
        [1.7, 1, ease.backOut],
      ],
    },
  },
  children: <Icon name="tofu" picture={`${look}/texture/doufu`} side={130} />,
});

const chase = show({
  seconds: 2,
  sound: 'cluck',
  nodes: {
    hen: { x: [-240, -120, 0, 110, 20], y: [-80, -20, -80, -20, -80], angle: [0, 12, -8, 12, 0] },
    basket: {
      y: [
        [1.4, 200],
        [1.8, -62, ease.backOut],
      ],
      opacity: [
        [1.3, 0],
        [1.4, 255],
      ],
      angle: [180, 180],
    },
  },
  children: (
    <>
      <Icon name="hen" picture={`${look}/texture/ji`} side={150} />
      <Icon name="basket" picture={`${look}/basket`} side={210} at={[20, 0]} />
    </>
  ),
});

/** The folded paper turns open. */
const unfolding = show({
  seconds: 1.7,
  sound: 'offer',
  nodes: {
    flower: {
      scaleX: [0.1, 0.5, 1, 1.35],
      scaleY: [0.5, 1, 1, 1.35],
      angle: [-90, -45, 0, 0],
    },
  },
  children: <sprite name="flower" spriteFrame={`${look}/paperCut`} />,
});

/** By page, in the order in which the page plays them. */
export const SHOWS: readonly Children[][] = [
  [offering, ascent],
  [sweeping, wiping, dusting],
  [milling],
  [],
  [chase],
  [unfolding],
];

export const showNames = (page: number) => SHOWS[page].map((_, index) => `show${index}`);

export const Shows = ({ page }: { page: number }) => (
  <>
    {SHOWS[page].map((children, index) => (
      <node name={`show${index}`} at={SHOWN_AT} active={false}>
        {children}
      </node>
    ))}
  </>
);
