/*
 * Builds the node tree of a rare fish from its kind number. `RareFigure` opens a node named and
 * sized for the kind, then fills it from `RIGS`, or with a bare `Body` when the kind has no entry
 * there. A typical rig sets a script beside a `Body`, whose clips mostly carry the kind in their
 * names, and adds what that fish needs besides, such as a badge, a shield or a banner. Several
 * scripts are told by prop which nodes to use, so a node name and the prop that quotes it must
 * change together.
 */
import { Digits, Outlined, Text } from '@game/assets/theme';
import { Upright } from '@game/client/handle/Game/fish/looks/Upright';
import { CrystalFish } from '@game/client/handle/Game/fishKinds/addOns/CrystalFish';
import { Fish94, Fish95, Fish97 } from '@game/client/handle/Game/fishKinds/addOns/deaths';
import { fish112 as CupidBadge } from '@game/client/handle/Game/fishKinds/addOns/fish112';
import { Fish104, Fish110 } from '@game/client/handle/Game/fishKinds/bosses/emperors';
import { EmperorsVoice } from '@game/client/handle/Game/fishKinds/bosses/EmperorsVoice';
import { Fish106, Fish107 } from '@game/client/handle/Game/fishKinds/bosses/eventBosses';
import { Fish201 } from '@game/client/handle/Game/fishKinds/bosses/Fish201';
import { Fish202 } from '@game/client/handle/Game/fishKinds/bosses/Fish202';
import { FishBoss } from '@game/client/handle/Game/fishKinds/bosses/FishBoss';
import { fish181, fish182, fish183, MECHA_STRIDE } from '@game/client/handle/Game/fishKinds/bosses/mechas';
import { fish195, fish227, fish228 } from '@game/client/handle/Game/fishKinds/bosses/northSea';
import { ShipBoss } from '@game/client/handle/Game/fishKinds/bosses/ShipBoss';
import { WorldBossFishScript } from '@game/client/handle/Game/worldboss/WorldBossFishScript';
import { AwardPool } from '@game/client/util/Components/awards/AwardPool';
import { AwardScore } from '@game/client/util/Components/awards/AwardScore';
import { speciesOf } from '@game/common/fish/species';
import { range } from '@game/common/range';
import {
  Animation,
  type Children,
  type Clip,
  type ComponentClass,
  ease,
  type Element,
  registerComponents,
  Skeleton,
  SwimMesh,
} from '@game/engine';
import { adrift, descent, show, steps } from '../../species/parts/dances';
import { Puppet } from '../../species/parts/Puppet';
import { FIGURE_PICTURES, FIGURE_SIDE, pictureOf } from '../../species/puppet';
import { RARE_ART } from '../places';
import { Banner, nameOf } from './Banner';
import { adding, blast, collapse, exit, gesture, seaGodStates, SINKING } from './bossClips';

// The factory adds these by name, once their prefab is there.
registerComponents(Fish94, Fish95, Fish97, FishBoss, ShipBoss);

/**
 * The longer side of the species decides the scale: a size of [300, 200] gives 300 / FIGURE_SIDE,
 * so the proportions of the figure are kept.
 */
const scaleOf = (kind: number) => Math.max(...speciesOf(kind).size) / FIGURE_SIDE;
/**
 * `Body` calls this without a name for its fallback, while kind 201 passes `fish201die2` to get a
 * second death beside the plain one.
 */
const death = (kind: number, name?: string) => show(kind, { name, isGrand: false });

/** The figure with its idle and these clips, and its plain death unless they bring another. */
function Body({ kind, clips = [], idle = adrift(`fish${kind}run`) }: { kind: number; clips?: Clip[]; idle?: Clip }) {
  // Only the exact name counts. `fish106die2` does not match `fish106die`, so kind 106 still gets
  // the plain death at the end of its list.
  const dies = clips.some(({ name }) => name === `fish${kind}die`);
  return (
    <Puppet kind={kind} clips={[idle, ...clips, ...(dies ? [] : [death(kind)])]} scale={scaleOf(kind)} hasShadow />
  );
}

/** What is to be read on a fish. */
const Badge = ({ children }: { children: Children }) => (
  <node name="badge" zIndex={1}>
    <Upright />
    {children}
  </node>
);

/**
 * `tipsLabel` and `entrance` are quoted elsewhere: the voice script gets the first, and the
 * scripts of kinds 104 and 110 get the second as `appearAnimation`. The entrance starts inactive,
 * and the talk label starts empty.
 */
const Emperor = ({ kind, line }: { kind: number; line: string }) => (
  <>
    <EmperorsVoice p_talkLb="tipsLabel" />
    <Badge>
      <sprite name="talkNode" spriteFrame={`${RARE_ART}bubble`} size={[300, 54]} at={[-230, 130]}>
        <Text name="tipsLabel" text="" fontSize={22} size={[270, 44]} />
      </sprite>
    </Badge>
    <node name="entrance" active={false}>
      <Banner
        colour="#8a5a08"
        seconds={2.2}
        figure={<sprite name="face" spriteFrame={pictureOf(kind, 'head')} at={[0, -50]} />}
      >
        <sprite name="name" spriteFrame={nameOf(kind)} at={[0, 16]} />
        <Outlined name="line" text={line} fontSize={26} at={[0, -38]} />
      </Banner>
    </node>
  </>
);

/**
 * Returns a builder, so a row of `RIGS` needs only the script and a suffix. The suffix is a
 * parameter because kind 182 uses `apper` where 181 and 183 use `appear`.
 */
function mecha(Script: ComponentClass, appear: string) {
  // Two hops make each walk two seconds long, since `gesture` gives a second to each move. In that
  // time the added curve carries `stance` from 0 to MECHA_STRIDE. The two walks differ in name
  // only.
  return (kind: number) => {
    // Its node is put at the end of the walk when the clip is over.
    const walk = (name: string) =>
      adding(gesture(kind, `fish${kind}${name}`, 'hop', 'hop'), { stance: { x: [0, MECHA_STRIDE] } });
    const clips = [
      descent(kind, `fish${kind}${appear}`),
      walk('move_y'),
      walk('move_z'),
      exit(kind, `fish${kind}departure`),
    ];
    // The idle is named here because these kinds use `idle`, as in `fish181idle`, and not the
    // `run` that `Body` takes by default.
    return [<Script />, <Body kind={kind} idle={adrift(`fish${kind}idle`)} clips={clips} />];
  };
}

/**
 * Like `mecha`, it yields a builder for `RIGS`. The attack lasts two seconds, one for the roar and
 * one for the slash, and `collapse` leaves the body on the ground, half faded at opacity 130.
 */
const monster = (Script: ComponentClass, attack: string) => (kind: number) => [
  <Script />,
  <Body kind={kind} clips={[gesture(kind, `fish${kind}${attack}`, 'roar', 'slash'), collapse(kind)]} />,
];

/**
 * Opacity and scale end on the values they start with, so the pulse can repeat without a jump.
 */
const SHIELDED = { shield: { opacity: [255, 150, 255], scale: [1, 1.03, 1] } };
/**
 * With `from` 0 and `to` 900 the x curve is [0, 0, 900], so the dragon stays in the middle at
 * first and then leaves. Opacity is 0 at both ends, which matches the hidden sprite the clip
 * drives.
 */
const flight = (name: string, from: number, to: number): Clip => ({
  name,
  seconds: 2,
  nodes: { dragon: { x: [from, 0, to], y: [-160, 60, 0, 260], opacity: [0, 255, 255, 255, 0], angle: [20, -20] } },
});

/** The default clip comes last, and twice: its two stages take their length from their own places. */
const FINCH_PASS: Clip = {
  name: 'pass',
  seconds: 7,
  nodes: { side: { active: [1], x: [-900, 900], y: [-90, 70, -60, 90], angle: [12, -8, 12] }, front: { active: [0] } },
};
/**
 * The three numbered clips move `front` and leave the switch between `front` and `side` alone;
 * only `pass` sets which of them is active. `loadFire` goes off at 1.3 of 1.5 seconds, just before
 * the entrance ends. The idle returns to x 0 and y 0, so its loop has no seam.
 */
const FINCH: Clip[] = [
  {
    name: '1appear',
    seconds: 1.5,
    easing: ease.quadOut,
    nodes: { front: { y: [560, 0], scale: [0.4, 1] } },
    events: [[1.3, 'loadFire']],
  },
  {
    name: '2idle',
    seconds: 9,
    loop: true,
    easing: ease.sineInOut,
    nodes: { front: { x: [0, 60, -60, 0], y: [0, 20, 0, 20, 0] } },
  },
  { name: '3disappear', seconds: 1.2, easing: ease.backIn, nodes: { front: { y: [0, 640] } } },
  FINCH_PASS,
  FINCH_PASS,
];

/** What stands on the node of each kind that is more than a body. */
const RIGS: Readonly<Record<number, ((kind: number) => Element) | undefined>> = {
  // `adding` merges by node path, so the drift and the steps keep their other curves. In the
  // second clip the body sinks 240 and fades to nothing while `stance/fish_0s` is switched off.
  71: kind => (
    <Body
      kind={kind}
      idle={adding(adrift('fish71run'), { 'stance/swell/figure': { angle: [-2, 2, -2] } })}
      clips={[adding(steps(kind), { 'stance/swell': SINKING, 'stance/fish_0s': { active: [0] } })]}
    />
  ),
  // Two sways give a clip of two seconds, and `gesture` empties its events.
  86: kind => <Body kind={kind} clips={[gesture(kind, 'fish86weak', 'sway', 'sway')]} />,
  // `count` is the label in the badge below. It starts empty, and the name has to match `p_label`.
  90: kind => [
    <CrystalFish p_label="count" />,
    <Body kind={kind} />,
    <Badge>
      <Outlined name="count" text="" fontSize={26} color="#ffe680" at={[0, 92]} />
    </Badge>,
  ],
  // The descent takes the idle slot, so it stands first in the clip list and the drift comes after
  // it. The script sits on an inner `fish91`, under the outer node of the same name.
  91: kind => (
    <node name="fish91">
      <WorldBossFishScript />
      <Body kind={kind} idle={descent(kind, 'fish91appear')} clips={[adrift('fish91run'), ...seaGodStates(kind)]} />
    </node>
  ),
  // The circle turns once in 8 seconds, then twice in 3 when the fish dies. The death clip starts
  // at scale 1.2, the scale of the sprite itself, so the circle does not jump when the clips
  // change.
  94: kind => [
    <node name="fazhen2">
      <Skeleton
        defaultAnimation="turn"
        clips={[
          { name: 'turn', seconds: 8, nodes: { circle: { angle: [0, 360] } } },
          {
            name: 'fazhen_fish94die',
            seconds: 3,
            nodes: { circle: { angle: [0, 720], scale: [1.2, 2.6], opacity: [255, 255, 0] } },
          },
        ]}
      />
      <sprite name="circle" spriteFrame={`${FIGURE_PICTURES}sigil`} color="#ffd23c" blend="add" scale={1.2} />
    </node>,
    <node name="jinli">
      <Body kind={kind} />
    </node>,
  ],
  // The body hangs one level deeper than in a plain kind, under a second `fish95` inside the outer
  // one.
  95: kind => (
    <node name="fish95">
      <Body kind={kind} />
    </node>
  ),
  // `walk` has no length and no curves, so it moves nothing. `burrow` lifts the inner `fish97` by
  // 20 and then drops it to -60. It acts on a node around the puppet, so the puppet's own clips
  // are left alone.
  97: kind => (
    <node name="tudi1">
      <Animation
        clips={[
          { name: 'walk', seconds: 0 },
          { name: 'burrow', seconds: 3, nodes: { fish97: { y: [0, 20, 20, -60] } } },
        ]}
      />
      <node name="fish97">
        <Body kind={kind} />
      </node>
    </node>
  ),
  // `entrance` is the node that `Emperor` makes, so the two names go together.
  104: kind => [
    <Fish104 appearAnimation="entrance" />,
    <Body kind={kind} />,
    <Emperor kind={kind} line="唯有后羿弓能伤他" />,
  ],
  // Three clips join the idle: the descent, the exit called `fish106die2`, and the plain death
  // that `Body` adds.
  106: kind => [<Fish106 />, <Body kind={kind} clips={[descent(kind, 'fish106run2'), exit(kind, 'fish106die2')]} />],
  // The shield sprite starts unseen. `hudun` brings it to opacity 255 and scale 1, `hudunrun`
  // pulses from those values, and `hundunpo` starts from them again to fade it while it doubles in
  // size. A change to one of these ends has to be made in the neighbouring clip too. The digits
  // stand 27 apart: place 0 at x -80, place 1 at -53.
  107: kind => [
    <Fish107 />,
    <Body
      kind={kind}
      clips={[
        descent(kind, 'fish107ruchang'),
        adding(gesture(kind, 'fish107hudun', 'roar'), { shield: { opacity: [0, 255], scale: [0, 1.1, 1] } }),
        adding(adrift('fish107hudunrun'), SHIELDED),
        adding(gesture(kind, 'fish107hundunpo', 'roar'), { shield: { opacity: [255, 0], scale: [1, 2] } }),
        exit(kind, 'fish107chuchang'),
      ]}
    />,
    <sprite name="shield" spriteFrame={`${RARE_ART}shield`} size={[420, 420]} blend="add" opacity={0} />,
    <sprite name="curPool" spriteFrame="fish/texiao/band" size={[420, 54]} at={[0, 196]} active={false}>
      <Outlined name="caption" text="奖池" fontSize={26} at={[-132, 0]} />
      <node name="awardPool">
        <AwardPool />
        {range(0, 8).map(place => (
          <node name={`digit${place}`} size={[26, 40]} at={[place * 27 - 80, 0]}>
            <AwardScore />
            <Digits name="score" text="0" tone="gold" fontSize={38} />
          </node>
        ))}
      </node>
    </sprite>,
  ],
  // The length of a blast follows its moves, so `baoza3`, `baoza4` and `baoza5` last one, two and
  // three seconds.
  110: kind => [
    <Fish110 appearAnimation="entrance" />,
    <Body
      kind={kind}
      clips={[
        descent(kind, 'fish110ruchang'),
        gesture(kind, 'fish110huidao', 'sweep'),
        blast(kind, 'fish110baoza3', 'roar'),
        blast(kind, 'fish110baoza4', 'roar', 'stomp'),
        blast(kind, 'fish110baoza5', 'roar', 'stomp', 'stomp'),
      ]}
    />,
    <Emperor kind={kind} line="御驾亲征" />,
  ],
  // The box has no picture of its own here; the script is given the two discs. `count` and `max`
  // are children of the box and move with it.
  112: kind => [
    <CupidBadge box_spAry={['theme/disc-pink', 'theme/disc-gold']} />,
    <Body kind={kind} />,
    <Badge>
      <sprite name="box" size={[72, 72]} at={[-80, -70]}>
        <Outlined name="count" text="" fontSize={26} size={[60, 34]} />
        <Outlined name="max" text="MAX" fontSize={18} at={[0, 38]} />
      </sprite>
    </Badge>,
  ],
  181: mecha(fish181, 'appear'),
  182: mecha(fish182, 'apper'),
  183: mecha(fish183, 'appear'),
  195: monster(fish195, 'attack1'),
  // The fish and the dragon are separate nodes with separate clips, so either can play without the
  // other. The dragon is unseen until a flight raises its opacity.
  201: kind => [
    <Fish201 />,
    <node name="longWang">
      <Body kind={kind} clips={[descent(kind, 'fish201run2'), death(kind, 'fish201die2')]} />
    </node>,
    <node name="qingLong">
      <Skeleton clips={[flight('ru', -760, 760), flight('chu', 0, 900)]} />
      <sprite name="dragon" spriteFrame={`${RARE_ART}azureDragon`} scale={1.5} opacity={0} />
    </node>,
  ],
  // `views`, `front` and `side` are quoted by the script's props. `side` starts inactive, and the
  // default clip `pass` turns it on and `front` off.
  202: kind => [
    <Fish202 p_fishAnimation="views" p_frontNode="front" p_sideNode="side" />,
    <node name="views">
      <Animation clips={FINCH} defaultClip="pass" />
      <node name="front">
        <Body kind={kind} />
      </node>
      <node name="side" active={false}>
        <SwimMesh spriteFrame={`${RARE_ART}finchInFlight`} rate={1.2} sway={0.06} />
      </node>
    </node>,
  ],
  227: monster(fish227, 'attack'),
  228: monster(fish228, 'attack'),
};

/** The prefab of a rare kind. */
export const RareFigure = ({ kind }: { kind: number }) => (
  <node name={`fish${kind}`} size={speciesOf(kind).size}>
    {RIGS[kind]?.(kind) ?? <Body kind={kind} />}
  </node>
);
