/*
 * Lays out the activity's main window and hands its parts to `DF2020ActivityLayer`, which gets
 * nodes by name and pages as prefabs. One table, `TABS`, feeds both the tab buttons and the page
 * prefabs, so an index means the same page in the layer, the tabs, their pictures and their red
 * dots. The look is passed down to each page builder, and `content` starts empty as the place for
 * a page. The names given to the layer must stay equal to those in the tree below it. The rule
 * layer comes last, so it opens above the hub and the touch mask.
 */
import { BACKDROP_SIZE, Dim, grown, Icon, Outlined, panelSizes, RedDot, Tab, Toast } from '@game/assets/theme';
import { RuleText } from '@game/assets/widgets/parts/rules';
import { DF2020ActivityLayer } from '@game/client/handle/layerScript/Activity/309/DF2020ActivityLayer';
import { DF2020RedPoint, DF2020SubContent } from '@game/client/handle/layerScript/Activity/309/DF2020ConstantVals';
import { RedPointScript } from '@game/client/util/redpoint/RedPointScript';
import { call } from '@game/engine';
import { EventPanel, Figure, HubHead, type Looks } from '../../kit/parts/frames';
import { creditPage } from './creditPage';
import { drawPage } from './drawPage';
import { festivalPage } from './festivalPage';
import { res } from './look';
import { PAGE_AT, PAGE_SIZE } from './pieces';
import { rechargePage } from './rechargePage';
import { taskPage } from './taskPage';

/** In the order of `DF2020SubContent`. */
const TABS = [
  ['积分奖励', creditPage],
  ['每日任务', taskPage],
  ['充值有礼', rechargePage],
  ['幸运抽奖', drawPage],
  ['双节同庆', festivalPage],
] as const;
/** While a page loads, the player can still leave. */
const BELOW_HEAD = [BACKDROP_SIZE[0], 556] as const;
/**
 * Distance between the centres of neighbouring tabs. A tab is 8 narrower, which leaves the gap.
 */
const TAB_PITCH = 174;
/**
 * Works out at -78 + 220 + 42 = 184, so the tabs follow the page's top edge when its size or place
 * changes.
 */
const TAB_Y = PAGE_AT[1] + PAGE_SIZE[1] / 2 + 42;

/**
 * Used both for the tab nodes and for the `switchButtons` list, which keeps the two in step.
 */
const nameOf = (page: number) => `tab${page}`;

/**
 * Page 2 stands right above the middle of the page and the others spread from it: page 0 at 112 -
 * 348 = -236, page 4 at 460. The 2 is the middle of five tabs and has to change with their number.
 * The click passes the index as a string.
 */
const PageTab = ({ look, page }: Looks & { page: DF2020SubContent }) => (
  <Tab
    name={nameOf(page)}
    kind="top"
    text={TABS[page][0]}
    indent={34}
    spriteFrame={`${look}/look/band`}
    size={[TAB_PITCH - 8, 58]}
    at={[PAGE_AT[0] + (page - 2) * TAB_PITCH, TAB_Y]}
    onClick={call(DF2020ActivityLayer, 'onClickSwitchButtons', String(page))}
  >
    <Icon picture={res(`tab${page}`)} side={38} at={[-56, 3]} />
    <RedDot name={DF2020RedPoint[page]} at={[70, 22]}>
      <RedPointScript />
    </RedDot>
  </Tab>
);

/** The hub in either of its looks: a row of tabs above the page, and the figure at the left. */
export const FestivalHub = ({ look }: Looks) => (
  <node name="doubleFestival">
    <DF2020ActivityLayer
      countdownLabel="timeLeft"
      ruleLayerNode="ruleLayer"
      contentNode="content"
      switchButtons={TABS.map((_, page) => nameOf(page))}
      subContentPrefabs={TABS.map(([, page]) => page(look))}
      ruleLabel="ruleLayer/ruleScroll/view/content/text"
    />
    <blocker name="hub" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
      <HubHead
        look={look}
        onRule={call(DF2020ActivityLayer, 'onClickRule')}
        onClose={call(DF2020ActivityLayer, 'onClickClose')}
      />
      <Toast size={[300, 40]} at={[220, 272]}>
        <Outlined text="剩余时间" fontSize={20} at={[-92, 0]} />
        <Outlined name="timeLeft" fontSize={20} size={[180, 32]} at={[44, 0]} />
      </Toast>
      <Figure look={look} at={[-450, -120]} scale={0.86} />
      <sprite name="frame" spriteFrame={`${look}/look/frame`} size={grown(PAGE_SIZE, 32)} at={PAGE_AT} />
      <sprite name="paper" spriteFrame={`${look}/look/paper`} size={PAGE_SIZE} at={PAGE_AT} />
      {TABS.map((_, page) => (
        <PageTab look={look} page={page} />
      ))}
      <node name="content" at={PAGE_AT} />
    </blocker>
    <blocker name="touchMask" size={BELOW_HEAD} at={[0, -42]} />
    <node name="ruleLayer" active={false}>
      <Dim />
      <EventPanel
        look={look}
        title="活动规则"
        size={panelSizes.medium}
        onClose={call(DF2020ActivityLayer, 'onClickCloseRule')}
      />
      <RuleText name="ruleScroll" panelSize={panelSizes.medium} />
    </node>
  </node>
);
