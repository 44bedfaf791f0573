/*
 * Lays out five pages of the festival: treats to open, daily tasks, recharge steps, a stall of
 * gift packs and a ranking. A page calls its `script` prop with a map from the script's property
 * names to the names of nodes, and puts the result at the top of its root. The caller thus picks
 * the component while the page keeps the names, so a node renamed in the markup must be renamed in
 * its map too. Pages with a list give it one `row` as the template and leave the filling to the
 * layer's `renderEvent`. Clicks go to the scripts through `call`.
 */
import {
  Bar,
  buttonSizes,
  colors,
  Glow,
  Icon,
  LEFT,
  Outlined,
  Rich,
  RIGHT,
  Row,
  Text,
  TextButton,
} from '@game/assets/theme';
import { AwardCell, awardNames, AwardRow } from '@game/assets/widgets/parts/awards';
import { TicketButton } from '@game/assets/widgets/parts/buy';
import { RankRow } from '@game/assets/widgets/parts/rankRow';
import { DailyTaskItem } from '@game/client/handle/layerScript/Activity/314/DailyTaskItem';
import { DailyTaskLayer } from '@game/client/handle/layerScript/Activity/314/DailyTaskLayer';
import { DWRankItem } from '@game/client/handle/layerScript/Activity/314/DWRankItem';
import { DWRankLayer } from '@game/client/handle/layerScript/Activity/314/DWRankLayer';
import { GiftBagLayer } from '@game/client/handle/layerScript/Activity/314/GiftBagLayer';
import { PeelPage } from '@game/client/handle/layerScript/Activity/314/PeelPage';
import { RechargeGiftItem } from '@game/client/handle/layerScript/Activity/314/RechargeGiftItem';
import { RechargeGiftLayer } from '@game/client/handle/layerScript/Activity/314/RechargeGiftLayer';
import { call, type Children, type HandlerCall, type Pair } from '@game/engine';
import { BELOW_HEAD, type Looks, PageHead } from '../../kit/parts/frames';

/** Each page takes its script as a function of the nodes that this binds. */
interface Scripted<Nodes> extends Looks {
  /**
   * What it returns becomes a child of the page's root, a sibling of the nodes that it is told
   * about.
   */
  script(nodes: Nodes): Children;
}

/**
 * Rows are 6 narrower than the list that holds them, which leaves 3 free on either side of a
 * centred row.
 */
const WIDTH = BELOW_HEAD.size[0] - 6;
/**
 * Both the layouts and `slotWidth` use this gap; if they differed, the slots would overrun the
 * page or fall short of it.
 */
const SLOT_GAP = 8;
/**
 * Shares the width among `count` slots with a gap between neighbours but none at the ends, hence
 * one gap added before the division. With a width of 752, four slots get (752 + 8) / 4 - 8 = 182,
 * and 4 × 182 + 3 × 8 is 752 again.
 */
const slotWidth = (count: number) => (BELOW_HEAD.size[0] + SLOT_GAP) / count - SLOT_GAP;

/**
 * The order matters: entry 0 to 2 of either array belongs to the slot of that number, while the
 * fourth count, `points`, is the label in the page's head. The map is fixed at three slots, so
 * `names` needs three entries to match it.
 */
const TREAT_NODES = {
  cntArr: ['held0', 'held1', 'held2', 'points'],
  progressLabArr: ['opened0', 'opened1', 'opened2'],
};

interface TreatsProps extends Scripted<typeof TREAT_NODES> {
  /**
   * The line of text in the page's head.
   */
  hint: string;
  /**
   * The label on the open button of each slot.
   */
  verb: string;
  /**
   * One slot is made per name, and the index becomes part of the node names, picks the picture
   * `treat0`, `treat1` and so on, and is passed to `onClickOpen` as a string. Reordering the names
   * therefore means reordering the pictures and the script's data too.
   */
  names: readonly string[];
}

/** A `PeelPage`. */
export const TreatsPage = ({ look, script, hint, verb, names }: TreatsProps) => (
  <node name="treatsPage">
    {script(TREAT_NODES)}
    <PageHead look={look} text={hint}>
      <Outlined text="我的积分" fontSize={20} anchor={RIGHT} at={[284, 2]} />
      <Outlined name="points" fontSize={26} color={colors.gold} anchor={LEFT} at={[294, 2]} size={[66, 34]} />
    </PageHead>
    <layout gap={SLOT_GAP} at={BELOW_HEAD.at}>
      {names.map((name, slot) => (
        <Row name={`treat${slot}`} size={[slotWidth(names.length), 398]}>
          <sprite spriteFrame={`${look}/look/band`} size={[slotWidth(names.length) - 12, 44]} at={[0, 171]} />
          <Outlined text={name} fontSize={26} at={[0, 173]} />
          <Glow color="#ffe680" size={[250, 220]} at={[0, 46]} />
          <Icon picture={`${look}/treat${slot}`} side={178} at={[0, 46]} />
          <sprite spriteFrame="theme/pill" size={[96, 38]} at={[62, -34]}>
            <Outlined text="×" fontSize={22} at={[-26, 1]} />
            <Outlined name={`held${slot}`} fontSize={26} at={[10, 1]} size={[52, 32]} />
          </sprite>
          <Text text="今日" fontSize={20} color={colors.faded} anchor={RIGHT} at={[-4, -86]} />
          <Text name={`opened${slot}`} fontSize={22} color={colors.good} anchor={LEFT} at={[4, -86]} />
          <TextButton
            name={`open${slot}`}
            text={verb}
            at={[0, -146]}
            onClick={call(PeelPage<unknown>, 'onClickOpen', `${slot}`)}
          />
        </Row>
      ))}
    </layout>
  </node>
);

/**
 * Names the children of `States` in the order in which the row scripts get them as `btnStatusArr`.
 * The three nodes start inactive and lie on the same spot, so a row shows no state until its
 * script turns one on, and two at once would overlap.
 */
const STATES = ['gone', 'get', 'none'];

/** By `DWAwardState`: the mark of what is claimed, the claim button, and the mark of what isn't reached. */
const States = ({ at, onClaim }: { at: Pair; onClaim: HandlerCall }) => (
  <node name="states" at={at}>
    <sprite name="gone" spriteFrame="widgets/claimed" active={false} />
    <TextButton name="get" text="领取" size={buttonSizes.small} active={false} onClick={onClaim} />
    <Text name="none" text="未达成" fontSize={24} color={colors.faded} active={false} />
  </node>
);

/**
 * Used both for the names given to the scripts and for the cells drawn, so that the two can't
 * drift apart.
 */
const AWARDS = 3;
/**
 * The right end of a row's awards, which are anchored there and grow leftwards. `States` is
 * centred at `WIDTH / 2 - 78`, so 80 lies between its centre and the last award.
 */
const AWARDS_END = WIDTH / 2 - 158;
/**
 * Positions count from the middle of the row, so this is 20 in from its left edge. The progress
 * bar is 260 wide and placed by its centre, hence the 130 added to it there to line up with the
 * title.
 */
const TEXT_START = 20 - WIDTH / 2;

/**
 * Paths start at the row, not at the page. `Bar` gets no name in the row, so the two `progressBar`
 * paths rest on the names that it gives its own nodes.
 */
const TASK_NODES = {
  titleLab: 'title',
  taskProgress: 'progressBar',
  progressLab: 'progressBar/label',
  awardNodeArr: awardNames(AWARDS),
  btnStatusArr: STATES,
};

/**
 * The key must be spelled just as the script's property is, `itemScorll`; the steps page has
 * `itemScroll` for its own.
 */
interface TasksProps extends Scripted<{ itemScorll: string }> {
  hint: string;
  /**
   * Makes the script of a single row. It is called inside the list's template, so the component
   * belongs to the row and not to the page.
   */
  row(nodes: typeof TASK_NODES): Children;
}

/** A `DailyTaskLayer`. */
export const TasksPage = ({ look, script, hint, row }: TasksProps) => (
  <node name="tasksPage">
    {script({ itemScorll: 'list' })}
    <PageHead look={look} text={hint}>
      <TextButton
        name="claimAll"
        tone="gold"
        text="一键领取"
        size={[136, 46]}
        at={[292, 1]}
        onClick={call(DailyTaskLayer, 'onClickOneKeyGet')}
      />
    </PageHead>
    <list
      name="list"
      {...BELOW_HEAD}
      gap={6}
      row={
        <Row name="task" size={[WIDTH, 92]}>
          {row(TASK_NODES)}
          <Text name="title" fontSize={24} anchor={LEFT} at={[TEXT_START, 16]} size={[300, 32]} />
          <Bar text="" size={[260, 22]} at={[TEXT_START + 130, -22]} />
          <AwardRow count={AWARDS} side={70} anchor={RIGHT} at={[AWARDS_END, 0]} />
          <States at={[WIDTH / 2 - 78, 0]} onClaim={call(DailyTaskItem, 'onClickGetAward')} />
        </Row>
      }
      render={call(DailyTaskLayer, 'renderEvent')}
    />
  </node>
);

/**
 * Differs from the tasks' map in that progress is rich text instead of a bar with a label.
 */
const STEP_NODES = {
  titleRich: 'title',
  progressRich: 'progress',
  awardNodeArr: awardNames(AWARDS),
  btnStatusArr: STATES,
};

interface StepsProps extends Scripted<{ itemScroll: string }> {
  hint: string;
  row(nodes: typeof STEP_NODES): Children;
}

/**
 * The title and progress get no size, so `wrap: false` keeps them on one line that runs right from
 * `TEXT_START`. A long text is not stopped from reaching the awards.
 */
const STEP_TEXT = { outline: '#003f80', outlineWidth: 1, wrap: false } as const;

/** A `RechargeGiftLayer`. */
export const StepsPage = ({ look, script, hint, row }: StepsProps) => (
  <node name="stepsPage">
    {script({ itemScroll: 'list' })}
    <PageHead look={look} text={hint} />
    <list
      name="list"
      {...BELOW_HEAD}
      gap={6}
      row={
        <node name="step" size={[WIDTH, 92]}>
          {row(STEP_NODES)}
          <sprite spriteFrame={`${look}/step`} size={[WIDTH, 92]} />
          <Rich name="title" {...STEP_TEXT} fontSize={25} anchor={LEFT} at={[TEXT_START, 16]} />
          <Rich name="progress" {...STEP_TEXT} fontSize={22} anchor={LEFT} at={[TEXT_START, -20]} />
          <AwardRow count={AWARDS} side={70} anchor={RIGHT} at={[AWARDS_END, 0]} />
          <States at={[WIDTH / 2 - 78, 0]} onClaim={call(RechargeGiftItem, 'onClickGetAward')} />
        </node>
      }
      render={call(RechargeGiftLayer, 'renderEvent')}
    />
  </node>
);

/**
 * Slot numbers of the stall. They name the nodes, go to `onClickRechargeGiftBag` as strings and
 * set the size of the one shared picture: 80 + 10 × slot gives 80, 90, 100 and 110.
 */
const SLOTS = [0, 1, 2, 3];
/**
 * Cells in each pack's grid. At 70 a cell and a gap of 8, two take 148 of the grid's 160, so four
 * make two rows of two.
 */
const PACK_AWARDS = 4;
/**
 * Gives one node name per slot, in slot order: `slotNodes('left')` is `left0` to `left3`.
 */
const slotNodes = (name: string) => SLOTS.map(slot => `${name}${slot}`);

/**
 * Only the grid of awards is bound per slot, not its cells: the cells have the same names in every
 * pack, so they can be told apart only from within their own grid.
 */
const STALL_NODES = {
  cutDownTimeLab: 'timeLeft',
  nameLabArr: slotNodes('name'),
  leftCntLabArr: slotNodes('left'),
  awardNodeArr: slotNodes('awards'),
  priceLabArr: slotNodes('price'),
};

/** A `GiftBagLayer`. */
export const StallPage = ({ look, script, picture }: Scripted<typeof STALL_NODES> & { picture: string }) => (
  <node name="stallPage">
    {script(STALL_NODES)}
    <PageHead look={look} text="每日特惠，售完即止">
      <Outlined text="刷新倒计时" fontSize={20} anchor={RIGHT} at={[216, 2]} />
      <Outlined name="timeLeft" fontSize={22} color={colors.gold} anchor={LEFT} at={[226, 2]} />
    </PageHead>
    <layout gap={SLOT_GAP} at={BELOW_HEAD.at}>
      {SLOTS.map(slot => (
        <Row name={`pack${slot}`} size={[slotWidth(SLOTS.length), 398]}>
          <sprite spriteFrame={`${look}/look/band`} size={[slotWidth(SLOTS.length) - 12, 44]} at={[0, 171]} />
          <Outlined name={`name${slot}`} fontSize={24} at={[0, 173]} />
          <Glow color="#ffe680" size={[170, 130]} at={[0, 96]} />
          <Icon picture={picture} side={80 + 10 * slot} at={[0, 96]} />
          <layout name={`awards${slot}`} type="grid" justify="center" gap={8} size={[160, 0]} at={[0, -28]}>
            {awardNames(PACK_AWARDS).map(name => (
              <AwardCell name={name} side={70} />
            ))}
          </layout>
          <Text text="剩余" fontSize={20} color={colors.faded} anchor={RIGHT} at={[4, -116]} />
          <Text name={`left${slot}`} fontSize={22} color={colors.good} anchor={LEFT} at={[12, -116]} />
          <TicketButton
            name={`price${slot}`}
            autoGrey
            size={[150, 54]}
            at={[0, -160]}
            onClick={call(GiftBagLayer, 'onClickRechargeGiftBag', `${slot}`)}
          />
        </Row>
      ))}
    </layout>
  </node>
);

/**
 * The list's rows are not bound here, as `RankRow` takes `DWRankItem` itself and not a function of
 * nodes.
 */
const RANK_NODES = { itemScorllNode: 'list', myScore: 'myScore', myRank: 'myRank' };

/** A `DWRankLayer`. */
export const RankingPage = ({ look, script }: Scripted<typeof RANK_NODES>) => (
  <node name="rankingPage">
    {script(RANK_NODES)}
    <PageHead look={look} text="活动结束后，邮件发奖">
      <Outlined text="我的积分" fontSize={20} anchor={RIGHT} at={[100, 2]} />
      <Outlined name="myScore" fontSize={24} color={colors.gold} anchor={LEFT} at={[108, 2]} size={[90, 32]} />
      <Outlined text="我的排名" fontSize={20} anchor={RIGHT} at={[280, 2]} />
      <Outlined name="myRank" fontSize={22} color={colors.gold} anchor={LEFT} at={[288, 2]} size={[76, 32]} />
    </PageHead>
    <list
      name="list"
      {...BELOW_HEAD}
      gap={4}
      row={<RankRow script={DWRankItem} width={WIDTH} awards={3} />}
      render={call(DWRankLayer, 'renderEvent')}
    />
  </node>
);
