/*
 * Builds the penalty shoot-out: the ground, the target zones, the animated keeper, ball and
 * kicker, and the controls. For each zone and each outcome kickTo writes a separate clip, so a
 * shot is shown by playing the clip whose name joins the zone's action name and the outcome's
 * suffix. COURSES decides where ball and keeper go, and the shared times STRIKE, ARRIVAL and FALL
 * keep the figures in step. Clicks go to clickBtnsCb of Activity410Penalty with a PenaltyButton
 * value.
 */
import { BACKDROP_SIZE, Icon, LEFT, Outlined, Row, SignButton, Text, TextButton } from '@game/assets/theme';
import {
  _PenaltyActName,
  Activity410Penalty,
  KICK_OUTCOMES,
  KICK_SPEED,
  PenaltyButton,
} from '@game/client/handle/layerScript/Activity/410/Activity410Penalty';
import { FigureRole } from '@game/client/util/Components/awards/FigureRole';
import { call, type Clip, ease, type Point, Skeleton } from '@game/engine';
import { PAGE_SIZE, PageHead, PageScene } from '../../kit/parts/frames';
import { bulgeAt } from '../../kit/parts/netPocket';
import { look } from './look';

/** The goal's mouth on the ground's picture. */
const GOAL = { x: -40, y: 82, width: 450, height: 165 };
/**
 * The resting places of ball, keeper and kicker serve both the sprites and the first keyframes of
 * each kick, so a kick begins without a jump.
 */
const SPOT: Point = { x: -40, y: -134 };
const KEEPER: Point = { x: -40, y: 52 };
const KICKER: Point = { x: -134, y: -128 };
/**
 * Seconds into the clip at which the foot meets the ball. Ball and keeper stand still until then.
 */
const STRIKE = 0.5;
/**
 * The ball reaches its place 0.65 seconds after the strike, and at the same moment the keeper ends
 * his dive and the net begins to bulge.
 */
const ARRIVAL = 1.15;
/** The net or the keeper holds the ball until then. */
const FALL = 1.35;

/**
 * Two rows of three, measured from the middle of the goal. Index 2, right_up, gets side 1, x 150
 * and y 41.25; index 3, left_mid, gets side -1, x -150 and y -41.25. The order must agree with
 * _PenaltyActName, because CLIPS pairs the two by index.
 */
const ZONES = ['left_up', 'mid_up', 'right_up', 'left_mid', 'mid_mid', 'right_mid'].map((name, index) => ({
  name,
  side: (index % 3) - 1,
  x: ((index % 3) - 1) * (GOAL.width / 3),
  y: (index < 3 ? 1 : -1) * (GOAL.height / 4),
}));

/** Where ball and keeper go, by the outcome's tip. The ball comes to rest at the second place. */
const COURSES: Record<string, (target: Point, side: number) => { ball: Point; rest: Point; keeper: Point }> = {
  // The ball goes in and drops to the foot of the net while the keeper dives the other way. For a
  // shot down the middle side is 0, so the fallback of 1 sends him left, to x -160, instead of
  // leaving him in the ball's path.
  szl: ({ x, y }, side) => ({
    ball: { x, y },
    rest: { x, y: 14 },
    keeper: { x: KEEPER.x - (side || 1) * 120, y: 40 },
  }),
  // The keeper meets the ball, which stops 26 below the target. He never goes lower than he
  // stands: for the lower zones the target's y is 40.75, so 52 is used.
  jzl: ({ x, y }) => ({ ball: { x, y: y - 26 }, rest: { x, y: 26 }, keeper: { x, y: Math.max(KEEPER.y, y) } }),
  // The ball misses. A middle shot flies to y 216, over the goal's top edge at 164.5; a shot to
  // the right ends at x 260, past the post at 185. It has no second place to fall to, since it
  // fades out after arriving.
  dpl: ({ y }, side) => {
    const ball = side === 0 ? { x: -20, y: 216 } : { x: GOAL.x + side * 300, y: y + 20 };
    return { ball, rest: ball, keeper: { x: KEEPER.x + side * 70, y: 60 } };
  },
};

/**
 * Throws if the tip has no entry in COURSES, so a new outcome in KICK_OUTCOMES needs one there
 * too, or the module fails while CLIPS is built.
 */
function kickTo({ x, y, side }: (typeof ZONES)[number], name: string, tip: string): Clip {
  // Zones are relative to the goal, clips to the page, hence the sum: right_up becomes 110,
  // 123.25.
  const { ball, rest, keeper } = COURSES[tip]({ x: GOAL.x + x, y: GOAL.y + y }, side);
  // The keeper leans the way he dives, so the sign flips for szl, where he goes away from the
  // ball. For the middle zones he stays upright.
  const lean = -side * (tip === 'szl' ? -50 : 50);
  return {
    name,
    seconds: 2.4,
    nodes: {
      kicker: {
        x: [
          [0, KICKER.x],
          [0.28, KICKER.x - 26],
          [STRIKE, KICKER.x + 46, ease.sineIn],
          [1.4, KICKER.x, ease.sineInOut],
        ],
        angle: [
          [0, 0],
          [0.28, 12],
          [STRIKE, -20],
          [1.2, 0],
        ],
      },
      ball: {
        x: [
          [0, SPOT.x],
          [STRIKE, SPOT.x],
          [ARRIVAL, ball.x],
          [FALL, ball.x],
          [1.9, rest.x],
          // A keeper who has caught it takes it back with him.
          [2.4, tip === 'jzl' ? KEEPER.x : rest.x],
        ],
        y: [
          [0, SPOT.y],
          [STRIKE, SPOT.y],
          [ARRIVAL, ball.y, ease.sineOut],
          [FALL, ball.y],
          [1.9, rest.y, ease.sineIn],
        ],
        scale: [
          [0, 1],
          [STRIKE, 1],
          [ARRIVAL, 0.62],
        ],
        angle: [
          [0, 0],
          [STRIKE, 0],
          [ARRIVAL, 720],
          [1.7, 860],
        ],
        opacity: [
          [0, 255],
          [ARRIVAL, 255],
          [1.7, tip === 'dpl' ? 0 : 255],
        ],
      },
      keeper: {
        x: [
          [0, KEEPER.x],
          [STRIKE, KEEPER.x],
          [ARRIVAL, keeper.x, ease.sineOut],
          [1.9, keeper.x],
          [2.4, KEEPER.x],
        ],
        y: [
          [0, KEEPER.y],
          [STRIKE, KEEPER.y],
          [ARRIVAL, keeper.y, ease.sineOut],
          [1.9, 46],
          [2.4, KEEPER.y],
        ],
        angle: [
          [0, 0],
          [STRIKE, 0],
          [ARRIVAL, lean],
          [1.9, lean / 2],
          [2.4, 0],
        ],
      },
      netPocket: {
        x: [ball.x, ball.x],
        y: [ball.y, ball.y],
        ...(tip === 'szl' && bulgeAt(ARRIVAL, KICK_SPEED)),
      },
    },
  };
}

/**
 * The idle clip, then one kick for each pairing of the six zones with an outcome.
 */
const CLIPS: Clip[] = [
  {
    name: 'foot_idle',
    seconds: 2,
    loop: true,
    easing: ease.sineInOut,
    nodes: {
      keeper: { x: [KEEPER.x - 34, KEEPER.x + 34, KEEPER.x - 34] },
      kicker: { scaleY: [1, 1.03, 1] },
    },
  },
  ...ZONES.flatMap((zone, index) =>
    KICK_OUTCOMES.map(({ suffix, tip }) => kickTo(zone, _PenaltyActName[index] + suffix, tip)),
  ),
];

/**
 * Binds a button to the shared handler, with the PenaltyButton value as its argument.
 */
const press = (button: string) => call(Activity410Penalty, 'clickBtnsCb', button);

/**
 * The names under spine must match the node keys in the clips, and 'spine/ball' is the path to the
 * ball from here. The net pocket has scale 0, so it shows only when a szl clip makes it bulge. The
 * arrow's anchor lies a fifth of its height below the picture, so it turns about the ball without
 * touching its centre.
 */
export const penaltyPage = (
  <node name="penalty" size={PAGE_SIZE}>
    <Activity410Penalty ball="spine/ball" />
    <PageScene picture={`${look}/ground`} isLate />
    <node name="area" size={[GOAL.width, GOAL.height]} at={[GOAL.x, GOAL.y]}>
      {ZONES.map(({ name, x, y }) => (
        <node name={name} size={[GOAL.width / 3, GOAL.height / 2]} at={[x, y]} />
      ))}
    </node>
    <node name="spine">
      <Skeleton clips={CLIPS} defaultAnimation="foot_idle" />
      <sprite name="netPocket" spriteFrame={`${look}/netPocket`} scale={0} />
      <sprite name="keeper" spriteFrame={`${look}/keeper`} at={[KEEPER.x, KEEPER.y]} />
      <sprite name="ball" spriteFrame={`${look}/ball`} at={[SPOT.x, SPOT.y]} />
      <sprite name="kicker" spriteFrame={`${look}/kicker`} at={[KICKER.x, KICKER.y]}>
        <FigureRole />
      </sprite>
    </node>
    <sprite name="arrow" spriteFrame={`${look}/arrow`} anchor={[0.5, -0.2]} at={[SPOT.x, SPOT.y]} active={false} />
    <PageHead look={look} text="滑动手指选择您要射门的方向">
      <Outlined text="金球" fontSize={22} at={[232, 2]} />
      <Outlined name="ticketCount1" text="0" fontSize={24} color="#ffe680" anchor={LEFT} at={[262, 2]} />
      <SignButton sign="plus" side={50} at={[340, 1]} onClick={press(PenaltyButton.MORE)} />
    </PageHead>
    <Row size={[168, 196]} at={[286, -132]}>
      <button name="ballInfo" size={[92, 92]} at={[0, 42]} onClick={press(PenaltyButton.BALL)}>
        <Icon name="prop" side={88} />
      </button>
      <layout gap={4} at={[0, -20]}>
        <Text text="剩余" fontSize={20} />
        <Text name="ticketCount2" text="0" fontSize={22} color="#d2521b" />
      </layout>
      <TextButton name="kick" text="射门" size={[146, 58]} at={[0, -60]} onClick={press(PenaltyButton.KICK)} />
    </Row>
    <node name="tips" at={[GOAL.x, -20]}>
      {KICK_OUTCOMES.map(({ tip }) => (
        <sprite name={tip} spriteFrame={`${look}/${tip}`} active={false} />
      ))}
    </node>
    <blocker name="mask" size={BACKDROP_SIZE} active={false} />
  </node>
);
