/*
 * Builds the level pass page, with a reward view and a task view below a common head, and the
 * pop-up that sells its two packs. The reward view is a grid: levels run sideways as columns of a
 * list, and three reward lines run across them. The line names stand outside the list and so do
 * not scroll, which is why both they and the cells take their height from `yOf`. List rows are
 * templates that PartyPassPage or UnlockPanel fills through the `render` calls, finding its nodes
 * by the names given here.
 */
import { Bar, Caption, colors, Icon, Outlined, RedDot, Row, Text, TextButton, type ToneName } from '@game/assets/theme';
import { Chest } from '@game/assets/widgets/parts/Chest';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { BuyButton } from '@game/assets/widgets/parts/buy';
import { TabList } from '@game/assets/widgets/parts/tabs';
import { PartyCell, PartySlot } from '@game/client/handle/layerScript/Activity/dragonBoats/PartyCell';
import { PartyPacks } from '@game/client/handle/layerScript/Activity/dragonBoats/PartyPacks';
import { PartyPassPage } from '@game/client/handle/layerScript/Activity/dragonBoats/PartyPassPage';
import { StageTaskRow } from '@game/client/handle/layerScript/Activity/kit/rows/StageTaskRow';
import { UnlockPanel } from '@game/client/handle/layerScript/Activity/kit/rows/UnlockPanel';
import { call, type Children, type NodeProps } from '@game/engine';
import { EventPanel, type Looks, PageHead } from '../../kit/parts/frames';
import { CaptionedTaskButton } from './buttons';

/**
 * `dot0` and `dot1` follow the order of the tab texts, since TabList's `extra` names each dot by
 * its tab index. The Bar and the TabList get no name in PartyHall, so `progressBar`, its `label`
 * and `tagList` rest on the names those components set themselves. The spark starts at x -280, the
 * left end of the bar: -65 less half of 430.
 */
export const PARTY_NODES = {
  p_levelLb: 'level',
  p_taskList: 'tasks',
  p_txzList: 'levels',
  p_progressBar: 'progressBar',
  p_progressLb: 'progressBar/label',
  p_prtical: 'spark',
  p_tagLig: 'tagList',
  p_viewTxz: 'viewTxz',
  p_viewTask: 'viewTask',
  p_myCount: 'myCount',
  p_rpAry: ['dot0', 'dot1'],
};

/**
 * Height of a level column and of both lists, so the two views fill the same area.
 */
const HEIGHT = 356;
const COLUMN = 132;
/**
 * The name plates are 4 wider than this and centred at -348, so they end at x -323, just left of
 * the list, which begins at -319 or, with a preview, at -321.
 */
const NAMES = 46;
/**
 * Strip kept free at the top of each column for the level's title plate, which is 38 high.
 */
const CAPTION = 42;
/**
 * The three lines share what the caption leaves: (356 - 42) / 3 is about 104.7.
 */
const BAND = (HEIGHT - CAPTION) / 3;
/**
 * Ordered from top to bottom. The first entry is the node name of the cell in each level column;
 * the other two are the caption and colour of the plate beside the list. Lines after the first get
 * the `chosen` look.
 */
const LINES: [cell: string, name: string, tone: ToneName][] = [
  ['one', '免费', 'blue'],
  ['two', '盛会', 'gold'],
  ['three', '豪华', 'purple'],
];
const yOf = (line: number) => HEIGHT / 2 - CAPTION - (line + 0.5) * BAND;

/**
 * The order is the stacking: the dark veil with its tick covers the award, and the lock lies on
 * top of both. Two slots and their gap take 120 of the cell's 126.
 */
const Slot = ({ name }: { name: string }) => (
  <node name={name} size={[58, 58]}>
    <PartySlot />
    <sprite name="selectEffect" spriteFrame="widgets/highlight" size={[80, 80]} />
    <AwardCell side={56} />
    <node name="collectMark">
      <sprite spriteFrame="theme/round" color="#6b3d14" opacity={105} size={[56, 56]} />
      <Icon picture="theme/tick" side={34} />
    </node>
    <Icon name="suo" picture="theme/lock" side={26} at={[-22, 24]} />
  </node>
);

/**
 * `props` are spread after the default name, so the fixed column can call itself `preview` while
 * list rows stay `levelColumn`. `children` come last and are painted over the cells, as the
 * preview's frame is.
 */
const LevelColumn = ({ look, children, ...props }: NodeProps & Looks) => (
  <node name="levelColumn" size={[COLUMN, HEIGHT]} {...props}>
    <sprite name="title" spriteFrame={`${look}/look/band`} size={[COLUMN - 8, 38]} at={[0, HEIGHT / 2 - 20]}>
      <Outlined name="lb" at={[0, 2]} />
    </sprite>
    <node name="ly">
      {LINES.map(([cell], line) => (
        <Row look={line > 0 ? 'chosen' : undefined} name={cell} size={[COLUMN - 6, BAND - 4]} at={[0, yOf(line)]}>
          <PartyCell slots={['slot0', 'slot1']} />
          <layout gap={4}>
            <Slot name="slot0" />
            <Slot name="slot1" />
          </layout>
        </Row>
      ))}
    </node>
    {children}
  </node>
);

/**
 * The button sits in a node of its own because CaptionedTaskButton takes only `onClick` and cannot
 * be given a position.
 */
const taskRow = (
  <Row name="task" size={[738, 78]}>
    <StageTaskRow button="btn" />
    <Text name="title" fontSize={24} anchor={[0, 0.5]} size={[330, 34]} at={[-346, 0]} />
    <Text name="progress" fontSize={20} color={colors.faded} size={[140, 30]} at={[60, 0]} />
    <AwardCell side={64} at={[190, 0]} />
    <node at={[300, 0]}>
      <CaptionedTaskButton onClick={call(PartyPassPage, 'onItemClick')} />
    </node>
  </Row>
);

/**
 * `offers` is placed outside `viewTxz` and `viewTask`, so hiding either view leaves it visible.
 */
interface PartyHallProps extends Looks {
  /** The icon of what raises the level. */
  item: string;
  /** Buttons at the right end of the head, beside "claim all". */
  inHead?: Children;
  /** What sells the pass, at the right end of the second line. */
  offers: Children;
  /**
   * Adds a fixed level column at the right end and shrinks the list from 690 to 546 to make room.
   * The list then ends at x 225, and the preview's 150 wide frame begins at 227.
   */
  preview?: boolean;
}

/** The page of a `PartyPassPage`. Its bar lies where the script moves the spark. */
export const PartyHall = ({ look, item, inHead, offers, preview }: PartyHallProps) => (
  <>
    <PageHead look={look}>
      <sprite spriteFrame="theme/disc-gold" size={[62, 62]} at={[-336, 0]} />
      <Text name="level" fontSize={27} at={[-336, 3]} />
      <Bar dark tone="gold" text="" size={[430, 26]} at={[-65, 2]} />
      <Icon name="spark" picture="theme/sparkle" side={44} at={[-280, 2]} />
      {inHead}
      <TextButton
        name="claimAll"
        text="一键领取"
        size={[112, 46]}
        fontSize={21}
        at={[308, 1]}
        onClick={call(PartyPassPage, 'onGetAll')}
      />
    </PageHead>
    <TabList
      texts={['奖励', '任务']}
      kind="top"
      tabSize={[112, 44]}
      at={[-314, 144]}
      extra={index => <RedDot name={`dot${index}`} at={[48, 16]} active={false} />}
    />
    <layout gap={4} anchor={[0, 0.5]} at={[-128, 144]}>
      <Icon picture={item} side={42} />
      <Text name="myCount" fontSize={24} />
    </layout>
    {offers}
    <node name="viewTxz" at={[0, -60]}>
      {LINES.map(([, name, tone], line) => (
        <sprite spriteFrame={`theme/card-${tone}`} size={[NAMES + 4, BAND + 2]} at={[-348, yOf(line)]}>
          <Caption tone={tone} text={[...name].join('\n')} lineHeight={27} align="center" at={[0, 3]} />
        </sprite>
      ))}
      <list
        name="levels"
        direction="horizontal"
        size={[preview ? 546 : 690, HEIGHT]}
        at={[preview ? -48 : 26, 0]}
        row={<LevelColumn look={look} />}
        render={call(PartyPassPage, 'listCall')}
      />
      {preview && (
        <LevelColumn name="preview" look={look} at={[302, 0]}>
          <sprite spriteFrame="theme/chosen" size={[COLUMN + 18, HEIGHT + 16]} />
        </LevelColumn>
      )}
    </node>
    <node name="viewTask" at={[0, -60]}>
      <list name="tasks" size={[744, HEIGHT]} gap={6} row={taskRow} render={call(PartyPassPage, 'onTaskList')} />
    </node>
  </>
);

const PACKS = [0, 1];
/**
 * Both arrays follow the same order, so a panel and its button share an index. PartyPackPanel
 * gives its BuyButton no name, so `buyBtn` must be that component's default.
 */
export const PARTY_PACK_NODES = {
  panels: PACKS.map(line => `pack${line}`),
  buyButtons: PACKS.map(line => `pack${line}/buyBtn`),
};

/**
 * Shared by both award lists of a pack. Four cells of 70 with gaps of 4 take 292 of the 310; a
 * fifth would overflow. `as const` keeps `direction` a literal type, which would otherwise widen
 * to string when spread into the list.
 */
const cells = {
  direction: 'horizontal',
  size: [310, 76],
  gap: 4,
  lackCenter: true,
  row: <AwardCell side={70} />,
} as const;

/** The panel of a `PartyPacks`. */
export const PartyPackPanel = ({ look }: Looks) => (
  <EventPanel look={look} title="解锁盛会奖励" size={[760, 520]} onClose={call(PartyPacks, 'onClose')}>
    <layout gap={12}>
      {PACKS.map(line => (
        <Row name={`pack${line}`} look={line > 0 ? 'chosen' : undefined} size={[338, 410]} active={false}>
          <UnlockPanel topAward="top" bottomAward="bottom" />
          <sprite spriteFrame={`${look}/look/band`} size={[322, 48]} at={[0, 174]} />
          <Outlined name="title" fontSize={26} at={[0, 176]} />
          <Chest picture={`${look}/look/chest${line + 1}`} side={104} at={[0, 100]} />
          <Text text="购买立得" fontSize={20} color={colors.faded} at={[0, 44]} />
          <list name="top" {...cells} at={[0, -2]} render={call(UnlockPanel, 'topListCall')} />
          <Text text="升级累计可得" fontSize={20} color={colors.faded} at={[0, -56]} />
          <list name="bottom" {...cells} at={[0, -102]} render={call(UnlockPanel, 'bottomListCall')} />
          <BuyButton icon="theme/ticket" at={[0, -170]} />
        </Row>
      ))}
    </layout>
  </EventPanel>
);
