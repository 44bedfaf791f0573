/*
 * Builds the touring page of activity 432 from two views that share one place and both start
 * hidden: a map with its stops and gifts, and a picker for the place of departure. The stop table
 * is flattened into one list, which feeds both the markers on the road and the name pictures below
 * them, so a stop has the same node name in both groups. The handler Activity432Tour is given node
 * names and picture paths, and clicks go back to it through call. A renamed node therefore needs
 * the same change in the props that refer to it.
 */
import { Bar, colors, Icon, LEFT, Outlined, RedDot, Row, Text, TextButton, TitlePlate } from '@game/assets/theme';
import { AwardCell, AwardRow } from '@game/assets/widgets/parts/awards';
import { CostButton, DoneMark } from '@game/assets/widgets/parts/buy';
import { Activity432Tour, TourButton } from '@game/client/handle/layerScript/Activity/432/Activity432Tour';
import { call, type Pair } from '@game/engine';
import { PAGE_SIZE, PageScene } from '../../kit/parts/frames';
import { look } from './look';

/** The stops from the top of the board: their height, and each with its distance from the left. */
const ROWS: readonly [y: number, stops: Record<string, number>][] = [
  [206, { nmg: 250, hlj: 494 }],
  [162, { xj: 24, gs: 140, bj: 350, ln: 426, jl: 500 }],
  [118, { qh: 90, nx: 196, sx2: 262, hb2: 326, tj: 392 }],
  [72, { xz: 20, sx1: 180, hn3: 260, sd: 372 }],
  [28, { sc: 120, cq: 196, hb1: 264, ah: 330, js: 398, sh: 466 }],
  [-18, { yn: 66, gz: 146, hn2: 236, jx: 306, zj: 384 }],
  [-64, { gx: 180, gd: 252, fj: 342, tw: 424 }],
  [-110, { hn1: 196, am: 272, xg: 344 }],
];
/**
 * Turns a distance from the table into a page x: bj at 350 lands on 8, and jl, the farthest right
 * at 500, on 158, short of the gift panels, whose left edge is 278 - 95 = 183.
 */
const LEFT_EDGE = -342;

/** The road is laid out small and shown large, so that a drive doesn't take long. */
const ROAD_SCALE = 1.6;

/**
 * One flat list of 34 stops in page units. The names become node names twice in the map, so they
 * have to stay unique across the rows.
 */
const STOPS = ROWS.flatMap(([y, stops]) => Object.entries(stops).map(([name, x]) => ({ name, x: LEFT_EDGE + x, y })));

/**
 * Whatever lies inside is magnified 1.6 times, so children that should appear in page units divide
 * both position and scale by ROAD_SCALE. The stop bj at (8, 162) is placed at (5, 101.25) and
 * shows at (8, 162) again.
 */
const Road = ({ children, ...props }: Parameters<typeof Row>[0]) => (
  <node scale={ROAD_SCALE} {...props}>
    {children}
  </node>
);

/**
 * Binds a button to the handler's shared click method, with the code that tells the buttons apart.
 */
const press = (code: string) => call(Activity432Tour, 'clickBtnCb', code);

/** An award cell with its mark "already". */
const GiftCell = ({ side }: { side: number }) => (
  <AwardCell side={side}>
    <Icon name="already" picture="theme/tick" side={side * 0.6} active={false} />
  </AwardCell>
);

/**
 * Contents are placed from the top and bottom edges, so the height can change freely: at 112 the
 * caption sits at 38 and the cells at -10, at 162 they sit at 63 and 15. Three cells of 56 with
 * gaps of 8 take 184 of the 190 width. The luxury form has two larger cells and a price button
 * whose mark "unlock" starts hidden.
 */
const GiftPanel = ({ name, y, height, isLuxury }: { name: string; y: number; height: number; isLuxury?: boolean }) => (
  <Row name={name} look={isLuxury ? 'chosen' : undefined} size={[190, height]} at={[278, y]}>
    <Text name="cur" fontSize={20} size={[176, 28]} at={[0, height / 2 - 18]} />
    <layout name="layout" gap={8} at={[0, height / 2 - 66]}>
      {(isLuxury ? [64, 64] : [56, 56, 56]).map(side => (
        <GiftCell side={side} />
      ))}
    </layout>
    {isLuxury && (
      <node name="superBuyBtn" at={[0, 32 - height / 2]}>
        <CostButton
          name="price"
          icon="theme/ticket"
          size={[164, 48]}
          onClick={call(Activity432Tour, 'clickBuySuperGift')}
        />
        <DoneMark name="unlock" text="已解锁" active={false} />
      </node>
    )}
  </Row>
);

/**
 * The car rides in a Road of its own, so its positions are in the same small units as the markers,
 * and it comes late enough to be drawn over line, stops and names. The panels on the right are
 * stacked 3 apart, so a change of height means moving its neighbours. The texts "nextPlace" and
 * "finalTips" start from the same point and are meant for different moments; the latter begins
 * hidden.
 */
const map = (
  <node name="view1" active={false}>
    <Road name="lineNode" />
    <Road name="place">
      {STOPS.map(({ name, x, y }) => (
        <sprite name={name} spriteFrame={`${look}/stop`} scale={1 / ROAD_SCALE} at={[x / ROAD_SCALE, y / ROAD_SCALE]} />
      ))}
    </Road>
    <node name="mapNames">
      {STOPS.map(({ name, x, y }) => (
        <sprite name={name} at={[x, y - 20]} />
      ))}
    </node>
    <Road>
      <node name="car" active={false}>
        <sprite name="icon" scale={1 / ROAD_SCALE} at={[0, 17]} />
      </node>
    </Road>
    <GiftPanel name="curCityAward" y={182} height={112} />
    <GiftPanel name="curCitySuperAward" y={42} height={162} isLuxury />
    <Row size={[190, 104]} at={[278, -94]}>
      <Text text="北京终点大礼" fontSize={20} at={[0, 34]} />
      <AwardRow name="finalAward" count={3} side={54} gap={4} at={[0, -14]} />
    </Row>
    <sprite spriteFrame={`${look}/look/band`} size={[744, 80]} at={[0, -196]}>
      <Outlined text="当前" fontSize={20} anchor={LEFT} at={[-358, 19]} />
      <Outlined name="curCity" fontSize={24} color={colors.gold} anchor={LEFT} at={[-314, 19]} />
      <node name="nextPlace">
        <Outlined text="下一站" fontSize={20} anchor={LEFT} at={[-226, 19]} />
        <Outlined name="nextCity" fontSize={24} color={colors.gold} anchor={LEFT} at={[-162, 19]} />
      </node>
      <Outlined name="finalTips" text="旅程圆满！" fontSize={22} anchor={LEFT} at={[-226, 19]} active={false} />
      <Bar name="expBar" dark tone="gold" text="" size={[270, 24]} at={[-222, -16]} />
      <TextButton
        name="tasks"
        text="旅行任务"
        tone="blue"
        size={[132, 54]}
        fontSize={24}
        at={[0, 0]}
        onClick={press(TourButton.TASKS)}
      >
        <RedDot name="taskRp" at={[58, 20]} active={false} />
      </TextButton>
      <TextButton
        name="passCard"
        text="沿途赠礼"
        tone="gold"
        size={[132, 54]}
        fontSize={24}
        at={[142, 0]}
        onClick={press(TourButton.PASS_CARD)}
      />
      <TextButton
        name="go"
        text="出发"
        autoGrey
        size={[136, 60]}
        at={[290, 0]}
        onClick={call(Activity432Tour, 'clickGetAward')}
      >
        <RedDot name="awardRp" at={[60, 22]} active={false} />
      </TextButton>
    </sprite>
  </node>
);

/**
 * Six of these with five gaps of 8 make 6 * 114 + 40 = 724, which fits the list's width of 736.
 */
const START_SIZE: Pair = [114, 54];

/**
 * The row is a template; showPlace is the callback that the list gets for rendering its places.
 */
const starts = (
  <node name="view2" active={false}>
    <TitlePlate text="选择出发地" width={300} at={[0, 196]} />
    <list
      name="placeList"
      size={[736, 366]}
      at={[0, -38]}
      columns={6}
      gap={8}
      row={
        <button name="place" spriteFrame="theme/button-gold" autoGrey size={START_SIZE}>
          <Text name="name" fontSize={24} at={[0, 3]} />
        </button>
      }
      render={call(Activity432Tour, 'showPlace')}
    />
  </node>
);

/**
 * The strings are node names or paths, such as "go" for the departure button. In carSp the bicycle
 * comes before the car. The mask stands last to lie over both views once it is switched on.
 */
export const tourPage = (
  <node name="tour">
    <Activity432Tour
      curExpData="expBar/label"
      curExpProgress="expBar"
      getAwardBtn="go"
      carSp={[`${look}/smallBike`, `${look}/smallCar`]}
      lineSp={`${look}/dash`}
    />
    <PageScene picture={`${look}/board`} />
    <node name="view">
      {map}
      {starts}
    </node>
    <blocker name="mask" size={PAGE_SIZE} active={false} />
  </node>
);
