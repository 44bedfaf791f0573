/*
 * Builds the page of a claw game: a claw carries a cake from a shelf, swings over a table, and the
 * cake is dropped onto a stack of layers, with a list of awards by floor at the left.
 * Activity446CatchCake receives the node names, the cake pictures and the clicks, while the clips
 * here only describe the motion. The claw and the table hang from separate parents with the same
 * x, so a local x means the same place in both. Of the players here, only the crowd's has
 * playOnLoad.
 */
import { Icon, Outlined, Row, SignButton, Text, TextButton } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { Activity446CatchCake, CakeButton } from '@game/client/handle/layerScript/Activity/446/Activity446CatchCake';
import { Animation, call, type Clip, ease, type Pair, Skeleton } from '@game/engine';
import { PAGE_SIZE, PageScene, Purse } from '../../kit/parts/frames';
import { look } from './look';

/** The claw, the falling cake and the stack share this x, from which the table reaches 270 to the right. */
const CENTRE = 60;
/**
 * Heights of the two parents. A cake in the claw hangs 72 below it, so during the swing its foot
 * is at 50 + 108 - 72 = 86, which is 236 above the table at -150.
 */
const [CLAW_Y, TABLE_Y] = [50, -150];
/**
 * The layers stand 38 apart, so the feet of tiers 0 to 5 are at 0, 38, 76, 114, 152 and 190 above
 * the table. SLOTS also sets how many cake pictures are expected.
 */
const [SLOTS, TIER] = [6, 38];
const SHELF_X = -170;
const SWING_Y = 108;
const BUTTONS: Pair = [262, -208];
const CRUMBS = [-46, -28, -10, 10, 28, 46];

/**
 * The first clip ends at x 0 and SWING_Y, exactly where the second begins, so the claw does not
 * jump between them. The loop returns to x 0 for the same reason. Change the end of one together
 * with the start of the other.
 */
const CLAW_CLIPS: Clip[] = [
  {
    name: 'clawMove',
    seconds: 0.9,
    nodes: {
      '.': {
        x: [
          [0, SHELF_X],
          [0.9, 0, ease.sineInOut],
        ],
        y: [
          [0, 85],
          [0.9, SWING_Y, ease.sineInOut],
        ],
      },
    },
  },
  {
    name: 'clawMove2',
    seconds: 3.4,
    loop: true,
    nodes: {
      '.': {
        x: [
          [0, 0],
          [1.7, 270, ease.sineInOut],
          [3.4, 0, ease.sineInOut],
        ],
        y: [SWING_Y, SWING_Y],
      },
    },
  },
];

/** How far the fingers are spread, over time. */
const grip = (name: string, seconds: number, angles: number[], loop = false): Clip => ({
  name,
  seconds,
  loop,
  nodes: { left: { angle: angles.map(angle => -angle) }, right: { angle: angles } },
});

/**
 * The poses are chained by their end angles: 1 ends at 14 where 2 starts, 2 closes to 0 where 3
 * starts, and 4 opens from 0 to 20. The grip negates the angles for the left finger, so the two
 * mirror each other.
 */
const HAND_CLIPS = [
  grip('animation1', 1.6, [14, 10, 14], true),
  grip('animation2', 0.8, [14, 24, 0]),
  grip('animation3', 1.2, [0, 2, 0], true),
  grip('animation4', 0.2, [0, 20]),
];

/**
 * Each crumb flies to its own side, and those nearer the middle rise higher. For x = 46 the path
 * ends at 46 * 1.7 = 78.2 and peaks at 52 - 46 / 3, about 36.7; for x = 10 the peak is about 48.7.
 * The keys must match the names of the crumb sprites under "ny".
 */
const SPLASH: Clip = {
  name: 'animation',
  seconds: 0.7,
  nodes: Object.fromEntries(
    CRUMBS.map((x, index) => [
      `crumb${index}`,
      { x: [0, x, x * 1.7], y: [8, 52 - Math.abs(x) / 3, 2], angle: [0, x * 6], opacity: [255, 255, 0] },
    ]),
  ),
};

const CROWD_Y = -136;
/**
 * The two halves move in opposite phase: half 0 starts at -124 and dips to -136, half 1 starts at
 * -136 and rises to -124.
 */
const dance = (half: number): Clip => ({
  name: 'dance',
  seconds: 0.9,
  loop: true,
  easing: ease.sineInOut,
  nodes: { '.': { y: half ? [CROWD_Y, CROWD_Y + 12, CROWD_Y] : [CROWD_Y + 12, CROWD_Y, CROWD_Y + 12] } },
});

/** The tower gives way a little under a new layer. */
const SETTLE: Clip = { name: 'settle', seconds: 0.4, nodes: { '.': { scaleY: [1, 0.9, 1.05, 1] } } };

/**
 * With the anchor at the bottom edge, a cake's y is the height of its foot, so a layer can be
 * placed at a multiple of TIER whatever the height of its picture.
 */
const FROM_BELOW: Pair = [0.5, 0];

const CAKES = Array.from({ length: SLOTS }, (_, tier) => `${look}/cake${tier}`);

/**
 * The tier is taken out of the props and only picks the picture; the rest goes on to the sprite.
 * Without a tier the cake shows picture 0.
 */
const Cake = ({ tier = 0, ...props }: { name: string; tier?: number; at?: Pair; active?: boolean }) => (
  <sprite spriteFrame={CAKES[tier]} anchor={FROM_BELOW} {...props} />
);

const claw = (
  <node at={[CENTRE, CLAW_Y]}>
    <node name="claw" at={[SHELF_X, 85]}>
      <Animation clips={CLAW_CLIPS} />
      <sprite spriteFrame={`${look}/trolley`} at={[0, 156]} />
      <Cake name="clawCake" at={[0, -72]} active={false} />
      <node name="hand">
        <Skeleton clips={HAND_CLIPS} />
        <node name="left" at={[-24, 0]}>
          <sprite spriteFrame={`${look}/finger`} at={[-20, -33]} scale={0.92} />
        </node>
        <node name="right" at={[24, 0]}>
          <sprite spriteFrame={`${look}/finger`} at={[20, -33]} scale={[-0.92, 0.92]} />
        </node>
      </node>
    </node>
  </node>
);

/**
 * The stack's origin is at table level, so the settling squash scales the tower towards the table
 * and its foot stays put. The layers exist from the start, inactive, and differ in picture and
 * height.
 */
const table = (
  <node at={[CENTRE, TABLE_Y]}>
    <Cake name="packageCake" at={[SHELF_X, 0]} />
    <node name="stack">
      <Animation clips={[SETTLE]} />
      {CAKES.map((_, tier) => (
        <Cake name={`tier${tier}`} tier={tier} at={[0, tier * TIER]} active={false} />
      ))}
    </node>
    <Cake name="fallingCake" active={false} />
    <node name="ny" active={false}>
      <Skeleton clips={[SPLASH]} />
      {CRUMBS.map((_, index) => (
        <sprite name={`crumb${index}`} spriteFrame={`${look}/crumb`} />
      ))}
    </node>
  </node>
);

const Floor = () => (
  <Row size={[196, 92]}>
    <sprite name="select" spriteFrame="theme/chosen" size={[206, 102]} active={false} />
    <Text name="floor" fontSize={20} at={[0, 32]} />
    <AwardRow count={2} side={56} at={[0, -10]} />
    <Icon name="already" picture="theme/tick" side={50} at={[66, -12]} active={false} />
  </Row>
);

/**
 * The string props of Activity446CatchCake repeat the names of nodes in this tree, for example
 * catchBtn and the button "catch", so a node must be renamed in both places. The catch and release
 * buttons share one position; release starts hidden and comes after the shield in the tree, while
 * catch comes before it.
 */
export const cakePage = (
  <node name="cakes">
    <Activity446CatchCake
      awardList="floors"
      catchCost="price"
      haveAssets="tickets"
      clawNode="claw"
      clawHand="hand"
      interimCake="fallingCake"
      cakes={CAKES}
      cakeLayout="stack"
      catchBtn="catch"
      freeBtn="release"
      maskNode="shield"
    />
    <PageScene picture={`${look}/hall`} />
    <mask size={[PAGE_SIZE[0] - 6, PAGE_SIZE[1] - 6]} radius={20}>
      {[0, 1].map(half => (
        <sprite spriteFrame={`${look}/crowd${half}`} at={[0, CROWD_Y]}>
          <Animation clips={[dance(half)]} playOnLoad />
        </sprite>
      ))}
      <sprite spriteFrame={`${look}/counters`} at={[0, 50 - PAGE_SIZE[1] / 2]} />
      {claw}
      {table}
    </mask>
    <sprite spriteFrame={`${look}/look/band`} size={[204, 44]} at={[-270, 212]}>
      <Outlined text="层层有奖" fontSize={24} at={[0, 2]} />
    </sprite>
    <list
      name="floors"
      size={[208, 376]}
      at={[-270, -2]}
      gap={4}
      padding={6}
      row={<Floor />}
      render={call(Activity446CatchCake, 'listCall')}
    />
    <Purse name="tickets" at={[-292, -214]} />
    <SignButton
      name="more"
      sign="plus"
      side={44}
      at={[-194, -214]}
      onClick={call(Activity446CatchCake, 'clickBtnCb', CakeButton.GIFT)}
    />
    <Purse name="price" width={100} at={[116, -210]} />
    <TextButton
      name="catch"
      text="抓蛋糕"
      at={BUTTONS}
      onClick={call(Activity446CatchCake, 'clickBtnCb', CakeButton.CATCH)}
    />
    <blocker name="shield" size={PAGE_SIZE} active={false} />
    <TextButton
      name="release"
      tone="gold"
      text="放下"
      at={BUTTONS}
      active={false}
      onClick={call(Activity446CatchCake, 'clickBtnCb', CakeButton.RELEASE)}
    />
  </node>
);
