/*
 * Shows the forge, where draws win parts for five machines. The left side lists the machines'
 * rows, the right side holds the bear at its anvil with the draw buttons below, and a hidden layer
 * on top is for the results. Activity428Lottery receives node names and picture paths as props, so
 * names and array order here are its contract with the view.
 */
import { Dim, Glow, grown, Icon, LEFT, Outlined, Rays, Row, SignButton, Text } from '@game/assets/theme';
import { Activity428Lottery } from '@game/client/handle/layerScript/Activity/428/Activity428Lottery';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { PropId } from '@game/common/data/props';
import { call, type Clip, ease, type Key, type Pair, Skeleton } from '@game/engine';
import { DrawButton } from '../kit/parts/draw';
import { EventPanel, Purse } from '../kit/parts/frames';
import { look } from './parts/look';

const SIZE: Pair = [940, 560];
/**
 * The same size as the workshop picture in art.ts. The scene's mask is slightly smaller, so the
 * picture fills it to the edge.
 */
const PAPER: Pair = [900, 484];

/** Each machine's row, with as many slots as it has parts. */
const MACHINES = [
  { y: 170, parts: 5 },
  { y: 106, parts: 5 },
  { y: 27, parts: 4 },
  { y: -40, parts: 4 },
  { y: -111, parts: 3 },
];
/**
 * Row names count from 0 but pictures from 1, so row0 goes with part1 and lost1.
 */
const rowNames = MACHINES.map((_, index) => `row${index}`);

/**
 * Arm, head, body, sparks and strike sound all take their timing from these moments. Blows need
 * more than 0.21 seconds between them, or the keys of flash would no longer be in rising order.
 */
const BLOWS = [0.45, 0.9, 1.35];
/**
 * Must stay beyond the last flash key at 1.35 + 0.2 = 1.55, since the swing's closing key is set
 * here.
 */
const FORGING_SECONDS = 1.7;

/** The hammer's arm swings back before each blow. */
const swing = (rest: number, raised: number, struck: number): Key[] => [
  [0, rest],
  ...BLOWS.flatMap((blow): [number, number, typeof ease.sineOut][] => [
    [blow - 0.14, raised, ease.sineOut],
    [blow, struck, ease.quadIn],
  ]),
  [FORGING_SECONDS, rest, ease.sineInOut],
];

/**
 * Jumps up within 0.01 seconds of a blow and fades over the next 0.2. For the first blow the value
 * is still from at 0.44, reaches to at 0.45 and is back at 0.65.
 */
const flash = (from: number, to: number): Key[] => [
  [0, from],
  ...BLOWS.flatMap((blow): [number, number][] => [
    [blow - 0.01, from],
    [blow, to],
    [blow + 0.2, from],
  ]),
];

/**
 * The keys under nodes are the names of the smith's children, so renaming a child breaks its
 * motion. In the forge clip the arm rests at 0, is raised to 46 at 0.31 seconds, strikes at -62 at
 * 0.45, and repeats this for the other blows until it rests again at 1.7.
 */
const CLIPS: Clip[] = [
  {
    name: 'idle',
    seconds: 2.4,
    easing: ease.sineInOut,
    nodes: { arm: { angle: [0, 8, 0] }, head: { angle: [0, -2, 0] }, body: { scaleY: [1, 1.015, 1] } },
  },
  {
    name: 'forge',
    seconds: FORGING_SECONDS,
    events: BLOWS.map(blow => [blow, 'playEffect', `${look}/strike`]),
    nodes: {
      arm: { angle: swing(0, 46, -62) },
      head: { angle: swing(0, 5, -7) },
      body: { angle: swing(0, 3, -4) },
      sparks: { opacity: flash(0, 255), scale: flash(0.5, 1.25) },
    },
  },
];

/**
 * One name serves as node name, as key in the clips and as ending of the picture's path, so it has
 * to match a key of smithLayers.
 */
const layer = (name: string) => <sprite name={name} spriteFrame={`${look}/smith-${name}`} />;

/**
 * Child order is drawing order: the arm follows the anvil so that the hammer falls in front of it,
 * and the sparks cover both. They start at opacity 0, and the forge clip alone raises it.
 */
const smith = (
  <node name="smith" at={[96, 6]}>
    <ClipSound />
    <Skeleton clips={CLIPS} defaultAnimation="idle" loop />
    {layer('back')}
    {layer('body')}
    {layer('head')}
    <sprite name="anvil" spriteFrame={`${look}/anvil`} at={[176, -66]} scale={0.9} />
    {layer('arm')}
    <node name="sparks" at={[174, -6]} opacity={0}>
      <Glow color="#ffd23c" size={[300, 300]} blend="add" />
      <Rays size={[260, 260]} degreesPerSecond={0} />
      <Icon picture="theme/sparkle" side={120} />
    </node>
  </node>
);

/**
 * Five slots of 48 with gaps of 2 are 248 wide; centred at -44 they run from -168 to 80, just
 * inside the row's left edge at -176 and clear of the coin, which starts at 82. A sixth slot would
 * run into it.
 */
const machine = ({ y, parts }: (typeof MACHINES)[number], index: number) => (
  <Row name={rowNames[index]} size={[352, 62]} at={[-262, y]}>
    <layout name="ly" gap={2} at={[-44, 0]}>
      {Array.from({ length: parts }, (_, slot) => (
        <sprite name={`slot${slot}`} size={[48, 48]}>
          <Icon name="suo" picture="theme/lock" side={20} at={[14, -14]} />
        </sprite>
      ))}
    </layout>
    <Icon picture="theme/coin" side={28} at={[96, 0]} />
    <Text name="count" fontSize={24} anchor={LEFT} size={[58, 30]} at={[113, 1]} />
  </Row>
);

/**
 * The icon takes 0.76 of the cell, about 82 in a cell of 108, which leaves a margin at both sizes
 * used.
 */
const Result = ({ name, side }: { name: string; side: number }) => (
  <sprite name={name} spriteFrame="theme/cell-dark" size={[side, side]}>
    <AwardIconComponent AwardBreak />
    <Icon side={side * 0.76} />
  </sprite>
);

/**
 * Holds a grid of ten cells and a single large one. Five cells of 108 with gaps of 16 take 604 of
 * the grid's 640, so ten fall into two rows of five.
 */
const results = (
  <node name="results" active={false}>
    <Dim size={grown(PAPER, -4)} at={[0, -18]} />
    <Rays size={[460, 460]} />
    <Outlined text="锻造所得" fontSize={36} color="#ffe680" at={[0, 160]} />
    <layout name="ly" type="grid" justify="center" gap={16} size={[640, 0]}>
      {Array.from({ length: 10 }, (_, index) => (
        <Result name={`result${index}`} side={108} />
      ))}
    </layout>
    <node name="ly1">
      <Result name="result" side={160} />
    </node>
  </node>
);

/**
 * The order of p_spfAry matters: entries 0 to 4 are the parts in the order of the machines, and 5
 * to 7 are the bag icons for score, diamond and lock. Another machine needs another part drawing
 * too, or its paths lead to no picture. The results come last in the tree to cover the buttons and
 * rows.
 */
export default (
  <node name="428Lottery">
    <Activity428Lottery
      p_myUse="purse"
      p_oneCost="oneCost"
      p_tenCost="tenCost"
      p_oneCostSp="oneIcon"
      p_tenCostSp="tenIcon"
      p_leftAwarShow={rowNames}
      p_spfAry={[
        ...MACHINES.map((_, index) => `${look}/part${index + 1}`),
        ...[PropId.SCORE, PropId.DIAMOND, PropId.LOCK].map(id => `fish/bag/icon/${id}`),
      ]}
      p_spfGrayAry={MACHINES.map((_, index) => `${look}/lost${index + 1}`)}
      p_showAwardNode="results"
      p_anim="smith"
      p_currentGetLb="won"
      point={
        <node name="point">
          <Glow color="#ffe680" size={[110, 110]} />
          <Icon picture={`${look}/look/token`} side={52} />
        </node>
      }
    />
    <EventPanel look={look} title="冰河锻造" size={SIZE} onClose={call(Activity428Lottery, 'onClose')}>
      <mask name="scene" size={grown(PAPER, -3)} radius={20}>
        <sprite spriteFrame={`${look}/workshop`} />
      </mask>
    </EventPanel>
    {smith}
    {MACHINES.map(machine)}
    <sprite spriteFrame={`${look}/look/band`} size={[352, 56]} at={[-262, -182]}>
      <Outlined text="本次累计获得" fontSize={20} anchor={LEFT} at={[-160, 2]} />
      <Outlined name="won" fontSize={26} color="#ffe680" anchor={LEFT} at={[-28, 2]} />
    </sprite>
    <Outlined text="集齐一行零件，立得整行幸运豆" fontSize={20} at={[-262, -230]} />
    <Purse at={[300, 196]} />
    <SignButton sign="plus" side={52} at={[404, 196]} onClick={call(Activity428Lottery, 'onClickMore')} />
    <DrawButton name="one" text="锻造1次" tone="go" at={[96, -214]} onClick={call(Activity428Lottery, 'onGetOne')} />
    <DrawButton
      name="ten"
      text="锻造10次"
      tone="gold"
      at={[306, -214]}
      onClick={call(Activity428Lottery, 'onGetTen')}
    />
    {results}
  </node>
);
