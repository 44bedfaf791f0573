/*
 * Lays out the main window: backdrop, rank with its progress, holdings, tabs and an empty node for
 * the pages. The controller `Main` receives the four page prefabs and the names of the nodes it
 * works with, and the buttons call its handlers. Those names are plain strings, so renaming a node
 * here means changing the matching prop too.
 */
import {
  BACKDROP_SIZE,
  Bar,
  CloseButton,
  colors,
  Glow,
  grown,
  Icon,
  LEFT,
  Outlined,
  RedDot,
  SignButton,
} from '@game/assets/theme';
import { TabList } from '@game/assets/widgets/parts/tabs';
import { HonourNobleMain as Main } from '@game/client/handle/layerScript/HonourNoble/HonourNobleMain';
import { PropId } from '@game/common/data/props';
import { call } from '@game/engine';
import { ART, Holding, PAGE, Velvet } from './parts/pieces';
import { giftPage, medalPage, scorePage } from './parts/shopPages';
import { welfarePage } from './parts/welfarePage';

/**
 * Captions in the same order as `subContentPrefabs`, so a new tab needs its page at the same
 * index. The indexes also build the red dot paths, from "tab0/redDot" to "tab3/redDot".
 */
const TABS = ['贵族福利', '贵族礼包', '勋章兑换', '积分兑换'];
/**
 * Shared by the velvet panel and the "pages" node, which keeps the panel centred behind the page
 * when either is moved.
 */
const PAGE_AT = [96, -62] as const;

/**
 * Both add buttons of "myInfo" use one handler and differ by the prop id, passed as text. "score"
 * gets no `onAdd`, so `Holding` draws no plus sign for it.
 */
export default (
  <node name="honourNobleMain">
    <Main
      subContentContainer="pages"
      subContentPrefabs={[welfarePage, giftPage, medalPage, scorePage]}
      myLv="rank"
      rps={TABS.map((_, index) => `tab${index}/redDot`)}
      tips="nextRank"
    />
    <blocker name="hall" spriteFrame={`${ART}hall`} size={BACKDROP_SIZE} />
    <sprite name="title" spriteFrame={`${ART}title`} at={[-452, 256]} />
    <node name="rank" at={[-300, 238]}>
      <Glow size={[150, 150]} />
      <Icon name="myLv" side={88} />
      <Bar name="ProgressBar" tone="gold" dark size={[230, 26]} at={[168, -24]} />
      <Outlined name="value" fontSize={18} at={[168, -24]} />
      <SignButton name="addNoble" sign="plus" side={48} at={[304, -24]} onClick={call(Main, 'clickAddNobleCb')} />
      <Outlined name="nextRank" color={colors.gold} anchor={LEFT} size={[290, 30]} at={[54, 14]} />
    </node>
    <node name="myInfo">
      <Holding
        name="bean"
        icon="theme/coin"
        width={330}
        at={[236, 266]}
        onAdd={call(Main, 'clickAddAssetsCb', `${PropId.SCORE}`)}
      />
      <Holding name="medal" width={168} at={[155, 214]} onAdd={call(Main, 'clickAddAssetsCb', `${PropId.TICKET}`)} />
      <Holding name="score" width={146} at={[334, 214]} />
    </node>
    <SignButton sign="help" side={54} at={[456, 262]} onClick={call(Main, 'clickHelpCb')} />
    <CloseButton at={[526, 262]} onClick={call(Main, 'onClickClose')} />
    <Velvet size={grown(PAGE, 16)} at={PAGE_AT} />
    <sprite name="king" spriteFrame={`${ART}king`} at={[-456, -208]} />
    <TabList texts={TABS} tabSize={[170, 62]} at={[-452, 146]} extra={() => <RedDot at={[74, 22]} active={false} />} />
    <node name="pages" at={PAGE_AT} />
  </node>
);
