import { Glow, Icon } from '@game/assets/theme';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { Animation, type Children, type Clip, ease, type Pair } from '@game/engine';
import { look } from './look';

/** Beside whoever lends a hand. */
const SHOWN_AT: Pair = [-130, 40];

interface ShowProps {
  seconds: number;
  nodes: Clip['nodes'];
  sound: string;
  children: Children;
}

/** What is played over the scene when something has been made. */
const show = ({ seconds, nodes, sound, children }: ShowProps) => (
  <>
    <Animation clips={[{ name: 'show', seconds, nodes, events: [[0, 'playEffect', `${look}/${sound}`]] }]} />
    <ClipSound />
    <Glow color="#fff0b0" size={[380, 340]} opacity={190} />
    {children}
  </>
);

const ROUNDS = 3;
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

/** A tool goes to and fro, and leaves a shine. */
const cleaning = (picture: string) =>
  show({
    seconds: 1.4,
    sound: 'sweep',
    nodes: {
      tool: { x: [-130, 110, -90, 120, 0], angle: [30, -30, 30, -30, 0] },
      shine: { opacity: [0, 0, 0, 255, 0], scale: [0.4, 0.4, 0.4, 1.3, 1.6] },
    },
    children: (
      <>
        <Icon name="tool" picture={picture} side={170} />
        <Icon name="shine" picture="theme/sparkle" side={190} at={[0, -40]} />
      </>
    ),
  });

/** The handle goes round and round, until the tofu is done. */
const milling = show({
  seconds: 2,
  sound: 'mill',
  nodes: {
    crank: {
      x: [...times(ROUNDS, [66, 0, -66, 0]), 66],
      y: [...times(ROUNDS, [-4, 20, -4, -24]), -4],
    },
    tofu: {
      y: [
        [1.3, -20],
        [1.7, 130, ease.backOut],
      ],
      scale: [
        [1.3, 0],
        [1.7, 1, ease.backOut],
      ],
    },
  },
  children: (
    <>
      <sprite name="stone" spriteFrame={`${look}/millstone`} at={[0, -30]} />
      <sprite name="crank" spriteFrame={`${look}/crank`} at={[66, -4]} />
      <Icon name="tofu" picture={`${look}/texture/doufu`} side={130} />
    </>
  ),
});

const chase = show({
  seconds: 2,
  sound: 'cluck',
  nodes: {
    hen: { x: [-240, -120, 0, 110, 20], y: [-40, 40, -40, 40, -40], angle: [0, 12, -8, 12, 0] },
    basket: {
      y: [
        [1.4, 200],
        [1.8, 0, ease.backOut],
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
  [`${look}/broom`, 'fish/bag/icon/133905', 'fish/bag/icon/133906'].map(cleaning),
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
