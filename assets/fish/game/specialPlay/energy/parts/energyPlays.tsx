/*
 * Builds the energy events' parts for a given type: the widget that fills up, the blast with its
 * eater, and the peel, snowman or stars that follow. One table ties each type to its scripts and
 * to its clip's name, while pictures are found by a path made from the type. The meal's clip
 * drives the eater's nodes by path, so the names in the clip and in the tree must agree.
 */
import { EventRule } from '@game/assets/fish/activity/kit/parts/rule';
import { Bar, Glow, Outlined, Rays, SignButton } from '@game/assets/theme';
import * as booms from '@game/client/handle/Game/energyPlay/booms';
import * as entrances from '@game/client/handle/layerScript/Activity/bazaar/entrances';
import { boomFolderOf, EAT_SECONDS, type EnergyType } from '@game/common/data/energyPlays';
import { range } from '@game/common/range';
import { Animation, call, type Clip, DESIGN, ease, Skeleton } from '@game/engine';

/**
 * `clip` is the name under which the meal is registered, so it must be the one that the type's
 * script plays.
 */
const PLAYS = {
  401: { Entrance: entrances.Activity_401_entrance, Boom: booms.WartermelonSkillControl, clip: 'cangshu' },
  406: { Entrance: entrances.Activity_406_entrance, Boom: booms.BannanPlaySkillControl, clip: 'monkey' },
  411: { Entrance: entrances.Activity_411_entrance, Boom: booms.SnowMonsterSkillControl, clip: 'fish140skill' },
  413: { Entrance: entrances.Activity_413_entrance, Boom: booms.PeachSkillControl, clip: 'animation' },
};
/**
 * Equals the size at which `art.ts` draws the segment, so mask and picture cover the same square.
 */
const SEGMENT = 38;
const CRUMBS = range(0, 7);

const lookOf = (type: EnergyType) => `fish/activity/${type}`;
/**
 * Must lead to the folder that `playArt` fills, or the sprites find no picture.
 */
const picture = (type: EnergyType, name: string) => `${boomFolderOf(type)}/res/${name}`;

export const rule = (type: EnergyType) => <EventRule look={lookOf(type)} />;

/**
 * Each segment is a dark copy under a bright one in a mask of width 0. The mask is anchored on its
 * left, so widening it to 19 shows the left half without stretching the picture. The panel begins
 * at x = 1, under the icon's centre, and the icon is painted later to cover that end. Both buttons
 * address `EnergyEntrance`, not the type's own class, so the entrance must be found under that
 * class too.
 */
export function widget(type: EnergyType) {
  const { Entrance } = PLAYS[type];
  const segment = picture(type, 'segment');
  return (
    <node name="energyWidget" at={[44, 181]} scale={0.82}>
      <Entrance itemNode="segments" bgNode="panel" />
      <sprite name="panel" spriteFrame={picture(type, 'panel')} size={[290, 56]} at={[146, 6]}>
        <node name="segments" at={[-100, 2]}>
          {range(0, 4).map(index => (
            <node size={[SEGMENT, SEGMENT]} anchor={[0, 0.5]} at={[index * (SEGMENT + 1), 0]}>
              <sprite spriteFrame={segment} color="#1c2c44" opacity={170} at={[SEGMENT / 2, 0]} />
              <mask name="mask" size={[0, SEGMENT]} anchor={[0, 0.5]}>
                <sprite spriteFrame={segment} at={[SEGMENT / 2, 0]} />
              </mask>
            </node>
          ))}
        </node>
        <SignButton
          name="help"
          sign="help"
          side={38}
          at={[119, 2]}
          onClick={call(entrances.EnergyEntrance, 'clickHelpCb')}
        />
      </sprite>
      <button
        name="icon"
        spriteFrame={picture(type, 'badge')}
        at={[0, 6]}
        onClick={call(entrances.EnergyEntrance, 'clickIconCb')}
      />
      <Bar name="progressBar" tone="gold" dark size={[78, 22]} at={[0, -32]}>
        <Outlined name="progress" text="0%" fontSize={22} zIndex={1} />
      </Bar>
    </node>
  );
}

/**
 * The node holds only the type's script and sits at the middle of the design area, so what the
 * script adds at the origin appears in the centre.
 */
export function boom(type: EnergyType) {
  const { Boom } = PLAYS[type];
  return (
    <node name="energyBoom" at={[DESIGN.width / 2, DESIGN.height / 2]}>
      <Boom />
    </node>
  );
}

/** The figure springs up, finishes its meal in three bites, and bursts. */
function meal(name: string): Clip {
  // The closing keys count back from the end, but the bites have fixed times. The sated head stops
  // rocking at 2.45 and the stage starts to shrink at `end - 0.6`, so an end before 3.05 would
  // make them overlap.
  const end = EAT_SECONDS;
  const bites = [0.7, 1.2, 1.7];
  // Gives three keys for each bite: the first runs from rest at 0.5 to the peak at 0.7 and back by
  // 0.85. The next starts at 1.0, so the keys stay in order as long as bites are more than 0.35
  // apart.
  const perBite = (rest: number, peak: number) =>
    bites.flatMap((time): [number, number][] => [
      [time - 0.2, rest],
      [time, peak],
      [time + 0.15, rest],
    ]);
  // Crumbs are dealt to the bites in turn and fan out from the middle. Index 5 belongs to the bite
  // at 1.7 with `way` 1.5: it rises to 140, then falls to -110 while it drifts 135 to the right
  // and turns 180 degrees.
  const crumb = (index: number): NonNullable<Clip['nodes']>[string] => {
    const [from, way] = [bites[index % bites.length], index - 3.5];
    return {
      opacity: [
        [from - 0.01, 0],
        [from, 255],
        [from + 0.6, 255],
        [from + 0.8, 0],
      ],
      x: [
        [from, 0],
        [from + 0.8, way * 90],
      ],
      y: [
        [from, 0],
        [from + 0.3, 170 - Math.abs(way) * 20, ease.rateOut(2)],
        [from + 0.8, -110],
      ],
      angle: [
        [from, 0],
        [from + 0.8, way * 120],
      ],
    };
  };
  // Head, food and paws share the bite times, so the head dips by 20 as the food rises by 30. The
  // food's repeated scale values hold its size between bites, down to 0 after the third. The sated
  // head is opaque at 1.95, before the other starts to fade, so the figure is never headless.
  return {
    name,
    seconds: end,
    nodes: {
      stage: {
        scale: [
          [0, 0],
          [0.35, 1, ease.backOut],
          [end - 0.6, 1],
          [end - 0.35, 0.9],
          [end, 1.7],
        ],
        opacity: [
          [end - 0.25, 255],
          [end, 0],
        ],
      },
      'stage/rays': { angle: [0, -120] },
      'stage/body': {
        scaleX: [
          [0.6, 1],
          [2, 1.2],
        ],
      },
      'stage/head': {
        y: perBite(0, -20),
        scaleX: perBite(1, 1.12),
        opacity: [
          [1.95, 255],
          [2, 0],
        ],
      },
      'stage/sated': {
        opacity: [
          [1.9, 0],
          [1.95, 255],
        ],
        angle: [
          [2, 0],
          [2.15, 7],
          [2.3, -7],
          [2.45, 0],
        ],
      },
      'stage/food': {
        y: perBite(-56, -26),
        scale: [
          [0.7, 1],
          [0.75, 0.75],
          [1.2, 0.75],
          [1.25, 0.5],
          [1.7, 0.5],
          [1.75, 0],
        ],
      },
      'stage/paws': { y: perBite(0, 26) },
      ...Object.fromEntries(CRUMBS.map(index => [`stage/crumb${index}`, crumb(index)])),
    },
  };
}

/**
 * The stage starts at scale 0, so nothing shows until the clip runs. Later nodes cover earlier
 * ones: the food lies over the head and the paws over the food, as if held. The clip belongs to
 * `eff`, which is why its paths begin with `stage`.
 */
export const eater = (type: EnergyType) => (
  <node name="eater">
    <node name="eff" scale={1.15} at={[0, -15]}>
      <Skeleton clips={[meal(PLAYS[type].clip)]} />
      <node name="stage" scale={0}>
        <Glow color="#04204a" opacity={190} size={[900, 700]} />
        <Rays name="rays" size={[560, 560]} />
        <sprite name="body" spriteFrame={picture(type, 'body')} />
        <sprite name="head" spriteFrame={picture(type, 'head')} />
        <sprite name="sated" spriteFrame={picture(type, 'sated')} opacity={0} />
        <sprite name="food" spriteFrame={picture(type, 'food')} at={[0, -56]} />
        <sprite name="paws" spriteFrame={picture(type, 'paws')} />
        {CRUMBS.map(index => (
          <sprite name={`crumb${index}`} spriteFrame={picture(type, 'segment')} opacity={0} />
        ))}
        <sprite spriteFrame={`${lookOf(type)}/look/title`} at={[0, 216]} scale={0.85} />
      </node>
    </node>
  </node>
);

/**
 * Grows past full size and settles at 1. It touches only the scale, so it can run while the sway
 * turns the same node.
 */
const LANDING: Clip = {
  name: 'land',
  seconds: 0.35,
  nodes: {
    '.': {
      scale: [
        [0, 0],
        [0.35, 1, ease.backOut],
      ],
    },
  },
};

/**
 * Needs a type whose look supplies `piece`, as 401, 406 and 411 do. The sway begins and ends at
 * angle 0, so the loop has no jump.
 */
function Swaying({ type, name, clip }: { type: EnergyType; name: string; clip: string }) {
  const sway: Clip = { name: clip, seconds: 1.2, loop: true, nodes: { piece: { angle: [0, 9, 0, -9, 0] } } };
  return (
    <node name={name}>
      <Skeleton clips={[sway]} defaultAnimation={clip} />
      <sprite name="piece" spriteFrame={picture(type, 'piece')}>
        <Animation clips={[LANDING]} playOnLoad />
      </sprite>
    </node>
  );
}

export const peel = (type: EnergyType) => <Swaying type={type} name="peel" clip="die2" />;

/**
 * Halved because the picture is 200 by 210; that brings it to about the size of the peels.
 */
export const snowman = (type: EnergyType) => (
  <node name="snowman" scale={0.5}>
    <Swaying type={type} name="spine" clip="xiaoxuweren" />
  </node>
);

const WHIRL: Clip = { name: 'whirl', seconds: 1, loop: true, nodes: { 'orbit/stars': { angle: [0, -360] } } };

/**
 * The stars turn inside a parent that is flattened to 0.55, so they run along a fixed ellipse,
 * like a ring seen at a slant. Flattening the turning sprite itself would make the ellipse turn as
 * well. The type's look must supply `stars`, as 401 does.
 */
export const dizziness = (type: EnergyType) => (
  <node name="dizziness">
    <Animation clips={[WHIRL]} playOnLoad />
    <node name="orbit" scale={[1, 0.55]} at={[0, 36]}>
      <sprite name="stars" spriteFrame={picture(type, 'stars')} />
    </node>
  </node>
);
