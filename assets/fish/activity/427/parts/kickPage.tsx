/*
 * Builds the penalty kick page: a ring of prize cells around a pitch on which a ball, a keeper and
 * a net are animated. Kick receives the paths of the labels and the row prefab for the pool
 * shares, and the two kick buttons pass it the number of shots. The positions and the arrival time
 * below are shared by the clips and the nodes, so that each movement starts and ends where its
 * node rests.
 */
import { Caption, Digits, Icon, Outlined, SignButton, TextButton, type ToneName } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { leaguePenaltyKick as Kick } from '@game/client/handle/layerScript/league/supply/leaguePenaltyKick';
import { Animation, call, type Clip, ease, type Pair } from '@game/engine';
import { bulgeAt } from '../../kit/parts/netPocket';
import { look } from './look';
import { Night } from './pieces';

/**
 * Counts along the edges of the ring. The corners belong to both a row and a column, so there are
 * 2 * (8 + 6 - 2) = 24 cells.
 */
const [COLUMNS, ROWS] = [8, 6];
/**
 * Distance between cell centres, which leaves an opening of 582 by 319 for the pitch of 570 by
 * 296.
 */
const STEP: Pair = [94, 79];
/**
 * Smaller than both steps, leaving gaps of 18 across and 3 down.
 */
const SIDE = 76;

/** Clockwise from the top left corner. */
function placeOf(index: number): Pair {
  // Cells in half a lap, from one corner up to, but not including, the opposite one: 12.
  const half = COLUMNS + ROWS - 2;
  // The second half is the first one mirrored through the centre, so turn only flips both signs.
  const [steps, turn] = [index % half, index < half ? 1 : -1];
  // Steps first use up the columns; what exceeds the last column then goes down the side.
  const column = Math.min(steps, COLUMNS - 1);
  // Index 0 gives (-329, 197.5), and index 8 has column 7 with one step left, so (329, 118.5).
  // Index 12 repeats index 0 with both signs flipped: (329, -197.5).
  return [turn * (column - (COLUMNS - 1) / 2) * STEP[0], turn * ((ROWS - 1) / 2 - (steps - column)) * STEP[1]];
}

/** From the middle of the pitch. */
const SPOT = { x: -50, y: -36 };
/**
 * Both the node's resting place and the first and last keys of its dive; if they differed, the
 * keeper would jump.
 */
const KEEPER = { x: -50, y: 26 };
/**
 * Where the ball meets the net, 72 right of the goal's middle and below the bar. The net pocket is
 * placed here too.
 */
const CORNER = { x: 22, y: 50 };
/**
 * Seconds until the ball hits the net, shared by ball, keeper and net. It has to stay between 0.2
 * and 0.9, or the keys around it would fall out of order.
 */
const ARRIVAL = 0.6;

/**
 * Moves the body inside the keeper node, while the shot moves the node itself, so both can run at
 * once without writing the same values. It ends as it begins, which hides the seam of the loop.
 */
const SWAY: Clip = {
  name: 'sway',
  seconds: 1.6,
  loop: true,
  easing: ease.sineInOut,
  nodes: { body: { x: [-16, 16, -16], scaleY: [1, 0.94, 1, 0.94, 1] } },
};

/** Every ball goes in, so the keeper dives to the other side. */
const SHOT: Clip = {
  name: 'shot',
  seconds: 1.9,
  nodes: {
    ball: {
      x: [
        [0, SPOT.x],
        [ARRIVAL, CORNER.x, ease.sineIn],
        [1.5, CORNER.x - 8],
        [1.51, SPOT.x],
      ],
      y: [
        [0, SPOT.y],
        [ARRIVAL, CORNER.y, ease.sineOut],
        [ARRIVAL + 0.15, CORNER.y],
        [1.05, 4, ease.sineIn],
        [1.5, 4],
        [1.51, SPOT.y],
      ],
      scale: [
        [0, 0.7],
        [ARRIVAL, 0.38],
        [1.5, 0.38],
        [1.51, 0],
        [1.7, 0.7, ease.backOut],
      ],
      angle: [
        [0, 0],
        [1.05, -720],
      ],
    },
    keeper: {
      x: [
        [0.2, KEEPER.x],
        [ARRIVAL, KEEPER.x - 62, ease.sineOut],
        [1.5, KEEPER.x - 62],
        [1.9, KEEPER.x, ease.sineInOut],
      ],
      y: [
        [0.2, KEEPER.y],
        [0.45, KEEPER.y + 16, ease.sineOut],
        [0.75, KEEPER.y - 8, ease.sineIn],
        [1.5, KEEPER.y - 8],
        [1.9, KEEPER.y],
      ],
      angle: [
        [0.2, 0],
        [0.5, 78, ease.sineOut],
        [1.5, 78],
        [1.9, 0, ease.backOut],
      ],
    },
    netPocket: bulgeAt(ARRIVAL),
  },
};

/**
 * Both chips start active with the same size and place, and each has its own count, so a row needs
 * one of them hidden.
 */
const rateRow = (
  <node name="rateRow" size={[92, 40]}>
    <sprite name="blue" spriteFrame="widgets/chip-dark" size={[92, 40]}>
      <Outlined name="count" />
    </sprite>
    <sprite name="yellow" spriteFrame="widgets/chip-chosen" size={[92, 40]}>
      <Caption name="count" tone="gold" fontSize={26} />
    </sprite>
  </node>
);

/**
 * The name is built from times, and Kick's cost paths times1/count and times10/count depend on it.
 * The handler gets the number as a string.
 */
const KickButton = ({ times, text, tone, x }: { times: number; text: string; tone: ToneName; x: number }) => (
  <TextButton
    name={`times${times}`}
    tone={tone}
    size={[190, 62]}
    at={[x, -106]}
    onClick={call(Kick, 'onBtnProceed', `${times}`)}
  >
    <Caption tone={tone} text={text} fontSize={24} at={[0, 15]} />
    <Icon picture={`${look}/ball`} side={22} at={[-38, -11]} />
    <Caption name="count" tone={tone} fontSize={18} size={[80, 22]} at={[14, -11]} />
  </TextButton>
);

/**
 * The cells are named prize0 to prize23 in ring order. The highlight is 24 larger than its cell
 * and so spills over the gaps; it and the pool picture start hidden.
 */
export const kickPage = (
  <node name="penaltyKick" active={false}>
    <Kick pool="number" onceCost="times1/count" tenCost="times10/count" ratePrefab={rateRow} />
    <sprite name="pitch" spriteFrame={`${look}/pitch`}>
      <Animation clips={[SHOT]} />
      <sprite name="netPocket" spriteFrame={`${look}/netPocket`} at={[CORNER.x, CORNER.y]} scale={0} />
      <node name="keeper" at={[KEEPER.x, KEEPER.y]}>
        <Animation clips={[SWAY]} playOnLoad />
        <sprite name="body" spriteFrame={`${look}/keeper`} />
      </node>
      <sprite name="ball" spriteFrame={`${look}/ball`} scale={0.7} at={[SPOT.x, SPOT.y]} />
    </sprite>
    <Night size={[280, 48]} at={[-50, 118]}>
      <Outlined text="奖池" at={[-100, 0]} />
      <Digits name="number" tone="gold" fontSize={32} size={[190, 40]} at={[28, 0]} />
    </Night>
    <SignButton sign="help" side={50} at={[-250, 116]} onClick={call(Kick, 'onBtnHelp')} />
    <Outlined text="奖池分成" fontSize={20} at={[226, 122]} />
    <layout name="rate" type="column" gap={6} anchor={[0.5, 1]} at={[226, 100]} />
    <KickButton times={1} text="射门一次" tone="go" x={-154} />
    <KickButton times={10} text="射门十次" tone="gold" x={54} />
    <node name="content">
      {Array.from({ length: 2 * (COLUMNS + ROWS - 2) }, (_, index) => (
        <AwardCell name={`prize${index}`} side={SIDE} at={placeOf(index)}>
          <sprite name="xy" spriteFrame={`${look}/poolCell`} size={[SIDE, SIDE]} active={false} />
          <sprite
            name="fg"
            spriteFrame="widgets/highlight"
            color="#ff7030"
            size={[SIDE + 24, SIDE + 24]}
            active={false}
          />
        </AwardCell>
      ))}
    </node>
  </node>
);
