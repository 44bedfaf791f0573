/*
 * Builds what surrounds the race: the top bar with its small map, the results, the history of
 * winners and the help. Each view is tied to its nodes by strings, where a p_ property holds a
 * node's name, so renaming a node means changing that string as well. Buttons reach the views'
 * methods through call. The explanation, the history and the help start hidden, and for each of
 * them the back key calls the same method as closing by touch.
 */
import {
  colors,
  Digits,
  Icon,
  IconButton,
  LEFT,
  Outlined,
  Panel,
  Paragraph,
  RoundButton,
  Row,
  Text,
} from '@game/assets/theme';
import { MatchFishAwardPoolNodeView } from '@game/client/handle/fishRace/results/MatchFishAwardPoolNodeView';
import { HISTORY_ROWS, MatchFishHistoryView } from '@game/client/handle/fishRace/results/MatchFishHistoryView';
import { MatchFishReadMeView } from '@game/client/handle/fishRace/results/MatchFishReadMeView';
import { MatchFishUiTopView as Top } from '@game/client/handle/fishRace/results/MatchFishUiTopView';
import { MatchFishSmallMap } from '@game/client/handle/fishRace/track/MatchFishSmallMap';
import { ClosedByBackKey } from '@game/client/util/views/ClosedByBackKey';
import { RACE_ODDS } from '@game/common/data/fishRace';
import { call } from '@game/engine';
import { racerPicture, RACERS, RES } from './racers';

const BAR = `${RES}/nearUI/bar`;
/**
 * The ordinary race comes first and the jackpot race second. The top view gets them as this list,
 * so swapping them would change which badge it finds at each index.
 */
const BADGES = ['putongju', 'jiangchiju'].map(kind => `${RES}/UI/jackpot/jackpot-${kind}`);
/**
 * Shared by the items of the top row, so that they move together. The small map and the
 * explanation have heights of their own.
 */
const Y = 274;

const JACKPOT_RULE = '每局助威豆的一部分汇入奖池。奖池局中每人只能支持一位选手，猜中冠军即可按助威多少瓜分奖池。';
/**
 * Each entry holds a picture path below RES, a title and a text. Help sets the rows 88 apart from
 * 158 down, so the fifth is at -194; a sixth would be centred at -282, past the panel's lower edge
 * at -270.
 */
const RULES = [
  ['betUI/stake3', '助威', `在左下角选幸运豆或绿钻，选好数量，再点选手。猜中冠军返还${RACE_ODDS}倍。`],
  ['game/hammer', '锤子', '比赛中先点锤子，再点选手。可能落空；打得它减速，就会掉落道具。'],
  ['game/flake', '定屏', '不会落空，减速时掉落更多。技能消耗绿钻，不改变名次，冲刺后不能使用。'],
  ['UI/purse', '奖池局', '只能支持一位选手，猜中还能按助威多少瓜分奖池。'],
  ['betUI/trophy', '发奖', '比赛结束立即发奖。中途离开，助威依然有效，奖励由邮件送达。'],
];

/**
 * The view gets the marker names in the order of RACERS. The four lane lines lie at 30, 49, 68 and
 * 87, around the middle of the bar at 58, and the finish stands just beyond their right ends. The
 * markers come last so that they are drawn over the bar, the lanes and the finish. All measures
 * are before the scale of 0.74, which makes the bar about 377 wide.
 */
const SmallMap = () => (
  <node name="smallMap" at={[-86, 230]} scale={0.74}>
    <MatchFishSmallMap p_pointAry={RACERS.map((_, index) => `marker${index}`)} p_chongci="sprint" />
    <sprite spriteFrame={BAR} size={[510, 112]} at={[252, 58]} />
    {RACERS.map((_, lane) => (
      <sprite spriteFrame="theme/white" opacity={60} size={[421, 3]} at={[250, 30 + 19 * lane]} />
    ))}
    <sprite name="sprint" spriteFrame="theme/white" color={colors.gold} size={[4, 80]} at={[0, 58]} />
    <sprite spriteFrame={`${RES}/game/finish`} size={[12, 80]} at={[478, 58]} />
    {RACERS.map((_, index) => (
      <Icon name={`marker${index}`} picture={racerPicture(index)} side={44} />
    ))}
  </node>
);

/**
 * Names such as total and payout belong to nodes deeper down, yet the view is given them without a
 * path, so they should stay unique in the bar. The payout's plate starts hidden at the same x as
 * the badge and comes after it, so once shown it lies on top. The explanation is closed by a
 * second press on the jackpot button, by a touch on itself or by the back key, all through one
 * toggle.
 */
export const TopBar = () => (
  <node name="top">
    <Top
      p_awardPool_Num="total"
      p_awardPool_lb="payout"
      p_awardPool_sp="badge"
      p_awardMatchNode="explanation"
      badges={BADGES}
    />
    <RoundButton name="back" icon={`${RES}/UI/back`} at={[-524, Y]} onClick={call(Top, 'goBack')} />
    <button name="jackpot" spriteFrame={BAR} size={[226, 68]} at={[-356, Y]} onClick={call(Top, 'toggleExplanation')}>
      <sprite spriteFrame={`${RES}/UI/purse`} at={[-84, 2]} />
      <Outlined text="奖池" fontSize={18} color={colors.foam} at={[8, 18]} />
      <Digits name="total" text="" tone="gold" fontSize={32} size={[116, 36]} at={[8, -10]} />
      <Icon picture="theme/help" side={34} at={[88, 0]} />
    </button>
    <sprite name="badge" at={[-164, Y]} />
    <sprite spriteFrame="theme/button-red" size={[144, 74]} at={[-164, Y - 2]} active={false}>
      <Outlined text="本局奖励" fontSize={18} at={[0, 18]} />
      <Digits name="payout" tone="gold" fontSize={28} size={[116, 32]} at={[0, -7]} />
    </sprite>
    <SmallMap />
    <sprite spriteFrame={BAR} size={[246, 83]} at={[426, Y - 1]} />
    <IconButton
      name="history"
      text="记录"
      icon={`${RES}/UI/history`}
      side={48}
      at={[348, Y - 2]}
      onClick={call(Top, 'openHistory')}
    />
    <IconButton
      name="help"
      text="帮助"
      icon={`${RES}/UI/help`}
      side={48}
      at={[426, Y - 2]}
      onClick={call(Top, 'openHelp')}
    />
    <IconButton
      name="shop"
      text="商城"
      icon={`${RES}/UI/shop`}
      side={48}
      at={[504, Y - 2]}
      onClick={call(Top, 'openShop')}
    />
    <button
      name="explanation"
      spriteFrame="theme/paper"
      size={[380, 128]}
      at={[-340, 170]}
      active={false}
      onClick={call(Top, 'toggleExplanation')}
    >
      <ClosedByBackKey onBack={call(Top, 'toggleExplanation')} />
      <Paragraph text={JACKPOT_RULE} size={[340, 0]} align="left" />
    </button>
  </node>
);

/**
 * The two named nodes are empty here: the view is given them together with the paths of what it
 * may show. The payment comes second, so it lies in front of the introduction.
 */
export const Results = () => (
  <node name="results">
    <MatchFishAwardPoolNodeView
      p_animNode="introduction"
      p_scoreAnimNode="payment"
      introduction="MatchFishGame/tanchuang/jiangchiju"
      success="MatchFishGame/tanchuang/chenggong"
      failure="MatchFishGame/tanchuang/shibai"
      coin="MatchFishGame/propIconNode"
    />
    <node name="introduction" />
    <node name="payment" />
  </node>
);

/**
 * The view sits on the outer node, which stays active while the panel is hidden. The row heights
 * come from the view's own HISTORY_ROWS, so layout and view can't drift apart. A row's index is
 * also its racer's, so there must not be more rows than RACERS has entries. The high zIndex keeps
 * the newest ribbon in front of lower siblings in the grid.
 */
export const History = () => (
  <node>
    <MatchFishHistoryView
      p_historyNode="historyPanel"
      p_historyIconNode="grid"
      p_newSpNode="newest"
      win={`${RES}/history/win`}
      lose={`${RES}/history/lose`}
    />
    <Panel
      name="historyPanel"
      title="近期冠军"
      size={[820, 470]}
      paper={false}
      active={false}
      onClose={call(MatchFishHistoryView, 'close')}
    >
      <ClosedByBackKey onBack={call(MatchFishHistoryView, 'close')} />
      {HISTORY_ROWS.map((y, index) => (
        <Row look="dark" size={[770, 88]} at={[0, y]}>
          <Icon picture={racerPicture(index)} side={100} at={[-328, 0]} />
          <Outlined text={RACERS[index].name} at={[-240, 0]} />
        </Row>
      ))}
      <node name="grid">
        <sprite name="newest" spriteFrame={`${RES}/history/newest`} zIndex={99} />
      </node>
    </Panel>
  </node>
);

/**
 * As in History, the view is outside the panel that it opens and closes. The rows come from RULES,
 * and their paragraphs have a fixed width of 540 and start at the same left edge.
 */
export const Help = () => (
  <node>
    <MatchFishReadMeView p_readMeNode="helpPanel" />
    <Panel
      name="helpPanel"
      title="赛鱼规则"
      size={[820, 540]}
      active={false}
      onClose={call(MatchFishReadMeView, 'close')}
    >
      <ClosedByBackKey onBack={call(MatchFishReadMeView, 'close')} />
      {RULES.map(([picture, title, text], index) => (
        <Row size={[750, 82]} at={[0, 158 - index * 88]}>
          <Icon picture={`${RES}/${picture}`} side={58} at={[-330, 0]} />
          <Text text={title} fontSize={28} at={[-240, 0]} />
          <Paragraph text={text} anchor={LEFT} size={[540, 0]} at={[-180, 0]} />
        </Row>
      ))}
    </Panel>
  </node>
);
