/*
 * Builds the node tree of a fish from its kind number and picks the clips, the mesh stroke and the
 * extra parts that go with it. Importing the module also registers the kind components as a side
 * effect. The clips find their nodes by path, so the names and the nesting given here must agree
 * with the clip builders: a composite's body sits under `parent`, other bodies directly under the
 * root. Galloping kinds get a rigid core with limb sprites in place of a bending body.
 */
import { AllScreenBomFish } from '@game/client/handle/Game/fishKinds/addOns/AllScreenBomFish';
import { Fish89 } from '@game/client/handle/Game/fishKinds/addOns/Fish89';
import { FishBoss } from '@game/client/handle/Game/fishKinds/bosses/FishBoss';
import { Depth } from '@game/client/handle/Game/fish/looks/Depth';
import { HitGlow } from '@game/client/handle/Game/fish/looks/HitGlow';
import { Rim } from '@game/client/handle/Game/fish/looks/Rim';
import { Swimmer } from '@game/client/handle/Game/fish/looks/Swimmer';
import { BlueAndGreenFish } from '@game/client/handle/Game/fishKinds/BlueAndGreenFish';
import { OneAllFish } from '@game/client/handle/Game/fishKinds/OneAllFish';
import { RedFish } from '@game/client/handle/Game/fishKinds/RedFish';
import { BLUE_AND_GREEN_FISH, BOSS_FISH, FISHNAMETYPE, ONE_ALL_FISH } from '@game/common/fish/kinds';
import { bodyNameOf, FISH_PICTURES, glowNameOf, SHADOW_OPACITY, shadowNameOf } from '@game/common/fish/prefabs';
import { sinkOf, speciesOf } from '@game/common/fish/species';
import { Animation, type Clip, registerComponents, SwimMesh } from '@game/engine';
import { beastPictureOf } from '../living';
import { shadowBoxOf } from '../shadowBox';
import { bombClips, bossClips, bubbleClips, swimmerClips, wheelClips } from './clips';
import { gallop, Galloper, LIMBS } from './Galloper';
import { LivingParts } from './LivingParts';
import { PRIZE_BEAT, PrizeTag } from './PrizeTag';
import { STARLIGHT } from './starlight';

// The factory adds these by name, once their prefab is there.
registerComponents(AllScreenBomFish, BlueAndGreenFish, Fish89, FishBoss, OneAllFish, RedFish);

/**
 * Spread onto `SwimMesh` as it is, so a field left out of a stroke keeps the mesh's own default.
 */
type Stroke = Partial<Pick<SwimMesh, 'rate' | 'sway' | 'pulse' | 'waves'>>;

const JET: Stroke = { rate: 1.1, sway: 0.05, pulse: 0.13 };
const SCUTTLE: Stroke = { rate: 3, sway: 0.045, pulse: 0.035, waves: 1 };
const PADDLE: Stroke = { rate: 0.9, sway: 0.045, pulse: 0.05 };
const SERPENT: Stroke = { rate: 0.7, sway: 0.13, pulse: 0.01, waves: 1.1 };
const DRIFT: Stroke = { rate: 0.6, sway: 0.03, pulse: 0.015 };
const WOBBLE: Stroke = { rate: 1, sway: 0.02, pulse: 0.04 };
/**
 * The running beasts take this too: their limbs hang at fixed points, which a bending core would
 * slide away from.
 */
const RIGID: Stroke = { sway: 0, pulse: 0 };

/** Every other kind beats its tail, the faster the smaller it is. */
const STROKES: Readonly<Record<number, Stroke>> = {
  4: { rate: 2.2, sway: 0.07, pulse: 0.09 },
  8: JET,
  9: JET,
  10: SCUTTLE,
  11: SCUTTLE,
  12: PADDLE,
  23: SERPENT,
  24: SERPENT,
  27: PADDLE,
  28: DRIFT,
  29: RIGID,
  42: WOBBLE,
  52: WOBBLE,
  68: DRIFT,
  69: WOBBLE,
  70: WOBBLE,
  73: WOBBLE,
  74: SERPENT,
  77: DRIFT,
  102: SERPENT,
};

/** The beasts of the elements run. */
const GALLOPERS: ReadonlySet<number> = new Set([203, 204, 205, 206]);

/**
 * The rate falls with the square root of the length: 17 / 10 = 1.7 at a length of 100, and 17 / 17
 * = 1 at 289. The length must be above zero.
 */
const tailBeat = (length: number): Stroke => ({ rate: 17 / Math.sqrt(length), sway: 0.11, pulse: 0.04 });

/**
 * The first match wins, so a kind that also stands in a later set still gets the clips of the
 * earlier test. The order within each list matters as well, since clips are taken by position.
 */
function clipsOf(kind: number, length: number): Clip[] {
  if (kind === FISHNAMETYPE.ALLSCREENBOMFISH) return bombClips(kind);
  // The beat goes last so that swimming, death and struggle keep their places.
  if (kind === FISHNAMETYPE.BONUS) return [...swimmerClips(kind, length), PRIZE_BEAT];
  if (BOSS_FISH.has(kind)) return bossClips(kind);
  if (ONE_ALL_FISH.has(kind)) return wheelClips(kind);
  if (BLUE_AND_GREEN_FISH.has(kind)) return bubbleClips(kind);
  // `slice(1)` drops the empty swim clip and the gallop takes its place, which leaves death second
  // and struggle third. `LIMBS` goes along so that the death gilds each limb picture as well as
  // the core.
  return GALLOPERS.has(kind)
    ? [gallop(kind), ...swimmerClips(kind, length, LIMBS).slice(1)]
    : swimmerClips(kind, length);
}

/** The prefab of a kind: a shadow, a body that bends, and for a composite the place of the small fish inside. */
export function FishFigure({ kind }: { kind: number }) {
  const species = speciesOf(kind);
  const { size } = species;
  const [length] = size;
  const [bodyName, shadowName] = [bodyNameOf(kind), shadowNameOf(kind)];
  const runs = GALLOPERS.has(kind);
  const stroke = runs ? RIGID : (STROKES[kind] ?? tailBeat(length));
  // Made once here and placed below in one of two spots, depending on whether the kind is a
  // composite.
  const body = (
    <node name={bodyName}>
      <SwimMesh spriteFrame={FISH_PICTURES + (runs ? beastPictureOf(kind, 'core') : bodyName)} {...stroke} />
      <HitGlow picture={FISH_PICTURES + glowNameOf(kind)} />
      {runs ? <Galloper kind={kind} length={length} /> : <LivingParts kind={kind} length={length} />}
    </node>
  );
  const isComposite = ONE_ALL_FISH.has(kind) || BLUE_AND_GREEN_FISH.has(kind);
  // The rim looks for the body as its sibling, at `../` and the body's name. That path holds only
  // where the body is not wrapped in `parent`, so composites must stay excluded.
  const isGiant = !isComposite && sinkOf(species) > 0;
  return (
    <node name={`fish${kind}`} size={size}>
      <Animation clips={clipsOf(kind, length)} playOnLoad />
      <Swimmer body={bodyName} shadow={shadowName} depth={34 + length / 8} />
      <sprite
        name={shadowName}
        spriteFrame={FISH_PICTURES + shadowName}
        size={shadowBoxOf(kind)}
        opacity={SHADOW_OPACITY}
      />
      {isGiant && [
        <Depth parts={[shadowName, bodyName]} rim="rim" />,
        <node name="rim" color={STARLIGHT} active={false}>
          <Rim body={`../${bodyName}`} picture={FISH_PICTURES + glowNameOf(kind)} />
        </node>,
      ]}
      {isComposite ? <node name="parent">{body}</node> : body}
      {isComposite && <node name="childrenNode" />}
      {kind === FISHNAMETYPE.BONUS && <PrizeTag />}
    </node>
  );
}
