/*
 * Supplies the moving parts of the whacking game: live animals, dizzy ones, and the field of holes
 * they appear in. Ids run through the names of nodes and sprites, so an animal, its pictures and
 * the argument of its tap handler go together. Both kinds of animal stand on the same STANCE,
 * which keeps them in place when one gives way to the other.
 */
import { Glints } from '@game/assets/fish/texiao/parts/sprays';
import { Bar } from '@game/assets/theme';
import { Target } from '@game/assets/widgets/parts/blow';
import { QQLAnimalScript } from '@game/client/handle/layerScript/Activity/224/QQLAnimalScript';
import { ANIMAL_IDS, HOLE_COUNT } from '@game/common/data/whackAMole';
import { range } from '@game/common/range';
import { Animation, call, type Clip, ease, type Pair } from '@game/engine';

export const ART = 'fish/activity/224/ress/';
export const KINDS = range(ANIMAL_IDS.first, ANIMAL_IDS.last);
/**
 * Ids count from 1, while places on the field count from 0.
 */
export const HOLES = range(1, HOLE_COUNT);

const COLUMNS = 3;
/** How far a hole's mouth lies below the middle of the space that its animal rises into. */
const MOUTH = 52;
/**
 * The anchor puts the lower edge 74 below the hole's origin. The rim's middle covers about 68 to
 * 90 below it, so the cut through the animal stays hidden.
 */
const SHAFT = { size: [180, 190] as Pair, anchor: [0.5, 74 / 190] as Pair };

const STANCE = { width: 190, ground: 80 };

/**
 * Tracks should end on the value they start with, as -3, 3, -3 does, or the loop would jump.
 */
const looping = (seconds: number, nodes: Clip['nodes']): Clip[] => [
  { name: 'idle', seconds, loop: true, easing: ease.sineInOut, nodes },
];

/**
 * The caught picture is a child of the figure, so it sways along with it once shown.
 */
export const liveAnimal = (id: number) => (
  <node name={`animal${id}`}>
    <QQLAnimalScript btnNode="target" />
    <Target {...STANCE}>
      <Animation clips={looping(1.1, { figure: { angle: [-3, 3, -3], scaleY: [1, 1.04, 1] } })} playOnLoad />
      <sprite name="figure" spriteFrame={`${ART}alive_${id}`}>
        <sprite name="caught" spriteFrame={`${ART}dead_${id}`} active={false} />
      </sprite>
    </Target>
    <button name="target" size={[190, 150]} silent onClick={call(QQLAnimalScript, 'onClickAnimal', String(id))} />
  </node>
);

const STARS = [0, 1, 2];
const circling = (i: number) => {
  // Nine steps from 0 to 8 close the circle, the last equal to the first. The second star starts a
  // third of a turn ahead, at x -30 and y about 86.
  const angles = range(0, 8).map(step => 2 * Math.PI * (step / 8 + i / STARS.length));
  return [`star${i}`, { x: angles.map(it => 60 * Math.cos(it)), y: angles.map(it => 74 + 14 * Math.sin(it)) }] as const;
};

/**
 * The stars are siblings of the figure, so its tilting does not carry them along.
 */
export const deadAnimal = (id: number) => (
  <node name={`dizzy${id}`}>
    <Target {...STANCE}>
      <Animation
        clips={looping(0.9, { figure: { angle: [-7, 7, -7] }, ...Object.fromEntries(STARS.map(circling)) })}
        playOnLoad
      />
      <sprite name="figure" spriteFrame={`${ART}dead_${id}`} />
      {STARS.map(i => (
        <sprite name={`star${i}`} spriteFrame={`${ART}star`} />
      ))}
    </Target>
  </node>
);

export const sparkle = <Glints rate={9} speed={[60, 200]} additive={false} />;

/**
 * The pit lies behind the masked shaft and the rim in front, so an animal seems to rise out of the
 * ground. Index 0 lands at -204, 146 and index 5 at 204, 0. The rows are centred for three of
 * them; a tenth hole would fall to y -292.
 */
export const Field = () => (
  <node name="field" at={[0, -38]}>
    {HOLES.map((id, i) => (
      <node name={`mound${id}`} at={[((i % COLUMNS) - 1) * 204, (1 - Math.floor(i / COLUMNS)) * 146]}>
        <sprite spriteFrame={`${ART}pit`} at={[0, -MOUTH]} />
        <mask name={`hole${id}`} {...SHAFT} />
        <sprite spriteFrame={`${ART}rim`} at={[0, -MOUTH]} />
        <node name="bloodBar" at={[0, -MOUTH - 26]} active={false}>
          <Bar name={`blood${id}`} tone="red" dark size={[104, 18]} />
        </node>
      </node>
    ))}
  </node>
);
