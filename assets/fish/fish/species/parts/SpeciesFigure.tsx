/*
 * Assembles the prefab of a figure from its script, its clips and a `Puppet`. The dragon goes to
 * `WindingDragon` instead. For the other kinds two tables hold the exceptions: `CLIPS` replaces
 * the single plain death, and `EQUIPPED` gives a script together with the nodes that it binds by
 * name.
 */
import { CoinFountain, Glints } from '@game/assets/fish/texiao/parts/sprays';
import { Outlined, Rays, tones } from '@game/assets/theme';
import * as scripts from '@game/client/handle/Game/fishKinds/species/scripts';
import { range } from '@game/common/range';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { speciesOf } from '@game/common/fish/species';
import { Animation, type Clip, type ComponentClass, type Element, type Pair } from '@game/engine';
import { FIGURE_SIDE } from '../puppet';
import { adrift, descent, show } from './dances';
import { Strike } from './deaths';
import { Puppet } from './Puppet';
import { WindingDragon } from './WindingDragon';

const ROUND = { opens: false, closes: false, isGrand: true };
const STAYING = { closes: false };

/** The clips that a script asks for, where that is more than one plain death. */
const CLIPS: Readonly<Record<number, (kind: number) => Clip[]>> = {
  113: kind => [
    show(kind, { ...STAYING, isGrand: true }),
    show(kind, { ...ROUND, name: 'fish113roar', seconds: 1.1, moves: ['roar'] }),
  ],
  114: kind => [show(kind), show(kind, { name: 'fish114tao', seconds: 4, moves: ['cast', 'soar', 'cast', 'twirl'] })],
  117: kind => [show(kind, { name: 'ult' })],
  // The order counts: `isGrand` has to follow the spread, or the true in `ROUND` would win.
  134: kind => [show(kind, { ...ROUND, isGrand: false })],
  153: kind => [descent(kind, 'fish153appear'), show(kind, { isGrand: false })],
  154: kind => [descent(kind, 'fish154appear'), show(kind, { isGrand: false })],
  155: kind => [show(kind, ROUND)],
  173: kind => [
    show(kind, { ...STAYING, name: 'fish173appear', moves: ['cast'], isGrand: true }),
    show(kind, { ...ROUND, events: [[0.7, 'zha']] }),
  ],
  174: kind => [show(kind, STAYING)],
  175: kind => [show(kind, STAYING)],
  // An empty list is still a value, so `??` does not fall back to a plain death and the figure
  // keeps just its swimming clip. The same goes for 209 and 214 to 222 below.
  187: () => [],
  191: kind => [show(kind, STAYING)],
  213: kind => [
    show(kind, {
      events: [
        [1.3, 'x1'],
        [3.3, 'x2'],
        [5.3, 'x3'],
      ],
    }),
  ],
  ...Object.fromEntries([209, ...range(214, 222)].map(kind => [kind, () => []])),
};

/**
 * Starts and ends at opacity 0, so the light neither pops in nor is cut off.
 */
const FLARE: Clip = {
  name: 'flare',
  seconds: 1.1,
  nodes: { '.': { scale: [0.3, 1.3, 1.8], opacity: [0, 255, 0], angle: [0, 60] } },
};
/**
 * One place for each of `part0` to `part3`. A fifth would also need its name in the list given to
 * `fish191`.
 */
const PART_PLACES: Pair[] = [
  [-300, 20],
  [300, 20],
  [-250, -130],
  [250, -130],
];

const Multiple = (props: { name: string; at: Pair; fontSize: number }) => (
  <Outlined color={tones.gold.top} outline={tones.gold.ink} zIndex={1} active={false} {...props} />
);

/** The scripts that bind more than the figure, with what they bind. */
const EQUIPPED: Readonly<Record<number, () => Element>> = {
  // The names in `p_particleAry` are those of the two emitters below, which do not play on load
  // and wait to be set off.
  113: () => (
    <>
      <scripts.fish113 p_particleAry={['pearls', 'sparks']} />
      <node name="light" active={false} zIndex={1}>
        <Animation clips={[FLARE]} />
        <Rays size={[700, 700]} blend="add" opacity={110} />
      </node>
      <CoinFountain
        node={{ name: 'pearls', zIndex: 1 }}
        spriteFrame="theme/coin"
        burst={36}
        direction={[0, 360]}
        gravity={0}
        speed={[400, 800]}
        playOnLoad={false}
      />
      <Glints node={{ name: 'sparks', zIndex: 1 }} burst={24} speed={[400, 900]} playOnLoad={false} />
    </>
  ),
  174: () => <scripts.Fish174 dieEff={<Strike kind={174} seconds={0.45} />} />,
  175: () => <scripts.Fish175 dieEff={<Strike kind={175} seconds={0.25} />} />,
  191: () => (
    <>
      <scripts.fish191 p_lbAry={['part0', 'part1', 'part2', 'part3', 'sum']} />
      {PART_PLACES.map((at, i) => (
        <Multiple name={`part${i}`} at={at} fontSize={72} />
      ))}
      {/* Above the figure the other seat's cannon would hide it. */}
      <Multiple name="sum" at={[0, -118]} fontSize={96} />
    </>
  ),
};

function Script({ kind }: { kind: number }): Element {
  const byName: Record<string, ComponentClass> = { ...scripts };
  // Scripts are exported under either spelling, such as `Fish174` and `fish113`, so both are
  // tried. A kind outside `EQUIPPED` must have one of them, or there is no component to render.
  const Species = byName[`Fish${kind}`] ?? byName[`fish${kind}`];
  return EQUIPPED[kind]?.() ?? <Species />;
}

/** The prefab of a kind that is a figure. */
export function SpeciesFigure({ kind }: { kind: number }) {
  if (kind === FISHNAMETYPE.DRAGON) return <WindingDragon />;
  // The longer side sets one scale for both directions, so a size of 300 by 200 gives 300 /
  // `FIGURE_SIDE` and the figure is not distorted.
  const { size } = speciesOf(kind);
  // The swimming clip must come first, because `Puppet` plays the first one by default; with a
  // death in front the figure would start by dying.
  const clips = [adrift(`fish${kind}run`), ...(CLIPS[kind]?.(kind) ?? [show(kind)])];
  return (
    <node name={`fish${kind}`} size={size}>
      <Script kind={kind} />
      <Puppet kind={kind} clips={clips} scale={Math.max(...size) / FIGURE_SIDE} hasShadow />
    </node>
  );
}
