/*
 * Lays out the bead game in two stages. In the first, beads ring a monk above a countdown and a
 * row of lamps; in the second, hidden at first, balls open to show their multiples under a running
 * total. The MainView component gets its nodes as names and paths, and the clips made by stage
 * address the same names, so renaming a node means changing all of these.
 */
import { Digits, Dim, Glow, Outlined, Rays } from '@game/assets/theme';
import { lzsPlayMainView as MainView } from '@game/client/handle/Season/lzsPlay/lzsPlayMainView';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { Animation, type Clip, ease, type Pair } from '@game/engine';
import { res } from '../parts/look';

/**
 * The rows of lamps and balls are centred by subtracting a literal 2, the middle index of five, so
 * another count needs that number changed as well.
 */
const COUNT = 5;
/**
 * The beads lie on an ellipse: beadAt widens the radius by 1.3 sideways only.
 */
const RING = { radius: 184, y: -28 };
/**
 * The indices 0 to 4 number the nodes and time their entrance. In stage, piece 4 starts at 0.4 and
 * settles at 0.9, exactly the length of the clip.
 */
const numbers = Array.from({ length: COUNT }, (_, index) => index);

/**
 * Bead 0 sits at the top, and the others follow clockwise.
 */
const beadAt = (index: number): Pair => {
  // Each step turns back by 72 degrees, so bead 1 lies at 90 - 72 = 18 degrees.
  const angle = Math.PI / 2 - (2 * Math.PI * index) / COUNT;
  // Bead 0 comes to [0, 156] and bead 1 to about [227, 29].
  return [RING.radius * 1.3 * Math.cos(angle), RING.y + RING.radius * Math.sin(angle)];
};
/**
 * The balls stand 196 apart, from -392 through 0 to 392.
 */
const ballAt = (index: number): Pair => [(index - 2) * 196, -20];

/** Its pieces spring up one after another, or all shrink away together. */
const stage = (part: string, pieces: string): readonly Clip[] => [
  {
    name: `${part}_appear`,
    seconds: 0.9,
    nodes: Object.fromEntries(
      numbers.map(index => [
        `${pieces}${index}`,
        {
          scale: [
            [0.1 * index, 0],
            [0.1 * index + 0.5, 1, ease.backOut],
          ],
        },
      ]),
    ),
  },
  { name: `${part}_disappear`, seconds: 0.4, nodes: { '.': { opacity: [255, 0], scale: [1, 1.25] } } },
];

/**
 * It ends at the scale it began with, so the loop shows no jump. The "." stands for the node that
 * carries the animation.
 */
const PULSE: Clip = { name: 'pulse', seconds: 0.9, loop: true, nodes: { '.': { scale: [1, 1.08, 1] } } };
/**
 * Shrinks into place from 1.6 while fading in; the lamps use it as it is.
 */
const FLASH: Clip = {
  name: 'flash',
  seconds: 0.35,
  nodes: {
    '.': {
      scale: [
        [0, 1.6],
        [0.35, 1, ease.backOut],
      ],
      opacity: [0, 255],
    },
  },
};
/**
 * The flash under another name, with a sound at its very start. ClipSound sits beside the
 * animation on the same node to take the playEffect event.
 */
const PICK: Clip = { ...FLASH, name: 'pick', events: [[0, 'playEffect', 'fish/Season/lzsPlay/pick']] };
/**
 * Opens a ball from half size with a slight overshoot. Its sound too needs the ClipSound beside
 * it.
 */
const SPRING: Clip = {
  name: 'spring',
  seconds: 0.45,
  events: [[0, 'playEffect', 'fish/Season/lzsPlay/open']],
  nodes: {
    '.': {
      scale: [
        [0, 0.5],
        [0.45, 1, ease.backOut],
      ],
    },
  },
};
/**
 * Returns to scale 1, so the total can be nudged again for the next ball.
 */
const NUDGE: Clip = { name: 'nudge', seconds: 0.4, nodes: { '.': { scale: [1, 1.25, 1] } } };

/**
 * A lamp is two sprites on one spot: a greyed one that stays visible and a bright one, hidden
 * until lit, which alone has a name. The line is anchored at its lower end, so it grows and turns
 * from there, as a line from bead to bead must.
 */
export default (
  <node name="beadPlay">
    <MainView
      p_mainAnim="part1"
      p_titleNode="title"
      p_bigZzNode={numbers.map(index => `bead${index}`)}
      p_smalZzNode={numbers.map(index => `lamps/lamp${index}`)}
      p_linePre={<sprite name="line" spriteFrame={`${res}/line`} anchor={[0.5, 0]} blend="add" />}
      p_cutdownLb="countdown"
      p_twoViewAnim="part2"
      p_allMultipleLb="total/sum"
      p_allMultiplAnim="total"
      p_endFiveBallAry={numbers.map(index => `ball${index}`)}
    />
    <Dim opacity={150} />
    <Rays size={[760, 760]} opacity={70} />
    <node name="part1">
      <Animation clips={stage('part1', 'bead')} />
      <sprite name="monk" spriteFrame={`${res}/monk`} scale={0.72} at={[0, -10]} />
      {numbers.map(index => (
        <sprite name={`bead${index}`} spriteFrame={`${res}/bead`} at={beadAt(index)}>
          <sprite name="choose" spriteFrame={`${res}/ring`} opacity={120}>
            <Animation clips={[PULSE]} playOnLoad />
          </sprite>
          <sprite name="select" spriteFrame={`${res}/ring`} active={false}>
            <Animation clips={[PICK]} />
            <ClipSound />
          </sprite>
        </sprite>
      ))}
      <sprite name="title" spriteFrame={`${res}/title`} at={[0, 288]} active={false} />
      <Digits name="countdown" text="" tone="gold" fontSize={52} at={[0, -146]} />
      <node name="lamps" at={[0, -290]}>
        {numbers.map(index => (
          <>
            <sprite spriteFrame={`${res}/lamp`} color="#6a6a7a" at={[(index - 2) * 62, 0]} />
            <sprite name={`lamp${index}`} spriteFrame={`${res}/lamp`} at={[(index - 2) * 62, 0]} active={false}>
              <Animation clips={[FLASH]} />
              <Glow size={[84, 84]} blend="add" />
            </sprite>
          </>
        ))}
      </node>
    </node>
    <node name="part2" active={false}>
      <Animation clips={stage('part2', 'ball')} />
      <node name="total" at={[0, 214]}>
        <Animation clips={[NUDGE]} />
        <sprite spriteFrame={`${res}/total`} at={[-96, 0]} />
        <Digits name="sum" text="0" tone="gold" fontSize={72} at={[74, 2]} />
      </node>
      {numbers.map(index => (
        <node name={`ball${index}`} at={ballAt(index)}>
          <Glow name="ball_gx_r" color="#ff4a3c" size={[300, 300]} blend="add" active={false} />
          <Glow name="ball_gx_y" color="#ffd23c" size={[280, 280]} blend="add" active={false} />
          <sprite spriteFrame={`${res}/ball`} />
          <sprite name="open" spriteFrame={`${res}/openBall`} active={false}>
            <Animation clips={[SPRING]} />
            <ClipSound />
            <Outlined name="times" fontSize={44} color="#fff6b0" outline="#6a1c10" at={[0, 6]} />
          </sprite>
        </node>
      ))}
    </node>
  </node>
);
