/*
 * Lays out the trial page: tasks under three sub-tabs on the left, and a shop paid with points on
 * the right. `ShanHaiTrialTaskLayer` on the root handles the tabs and is given the task list, the
 * shop and the points label by name. The list and the shop each carry a script of their own. Rows,
 * shelves and goods are templates, passed along as elements and filled by those scripts.
 */
import { colors, Icon, LEFT, Outlined, Pill, Rich, RIGHT, Row, Text, tones } from '@game/assets/theme';
import { ClaimButton } from '@game/assets/widgets/parts/taskRows';
import { ShanHaiTrialShop } from '@game/client/handle/layerScript/ShanHaiChuMo/SubContents/trial/ShanHaiTrialShop';
import { ShanHaiTrialShopItem } from '@game/client/handle/layerScript/ShanHaiChuMo/SubContents/trial/ShanHaiTrialShopItem';
import { ShanHaiTrialTask } from '@game/client/handle/layerScript/ShanHaiChuMo/SubContents/trial/ShanHaiTrialTask';
import {
  _redPointName,
  ShanHaiTrialTaskLayer,
  type SubTab,
} from '@game/client/handle/layerScript/ShanHaiChuMo/SubContents/trial/ShanHaiTrialTaskLayer';
import { props } from '@game/common/props/demonHunt';
import { call } from '@game/engine';
import { look, res } from './look';
import { Board, Dot, propIcon, RuleButton, Slots } from './pieces';

/**
 * The key does three jobs: it names the button's node, is the argument of `switchClick`, and looks
 * up the red point in `_redPointName`. The order here sets both the tabs from left to right and
 * the order of `p_btnAry`.
 */
const SUB_TABS: [SubTab, string][] = [
  ['qiandao', '签到任务'],
  ['huoyue', '活跃任务'],
  ['tiaozhan', '挑战任务'],
];

/**
 * Tabs stand at -226, -46 and 134, which leaves 10 between buttons 170 wide. The normal and the
 * chosen look are stacked and both start active, so switching has to hide one pair.
 */
const subTabs = SUB_TABS.map(([name, text], index) => (
  <button
    name={name}
    size={[170, 46]}
    at={[index * 180 - 226, 203]}
    onClick={call(ShanHaiTrialTaskLayer, 'switchClick', name)}
  >
    <sprite name="spnormal" spriteFrame={`${look}/look/band`} size={[170, 44]} />
    <sprite name="spselect" spriteFrame={res('tabChosen')} size={[170, 46]} />
    <Outlined name="lbnormal" text={text} fontSize={24} at={[0, 2]} />
    <Text name="lbselect" text={text} fontSize={24} color={tones.gold.ink} at={[0, 2]} />
    <Dot name={_redPointName[name]} at={[76, 16]} />
  </button>
));

/**
 * Four rewards take 4 * 60 + 3 * 5 = 255 and hang from x 164, so they reach left to -91. The
 * title's box ends at -96, so a wider one or a fifth reward would make them collide.
 */
const task = (
  <Row name="task" size={[620, 88]}>
    <Text name="title" anchor={LEFT} size={[196, 30]} at={[-292, 17]} />
    <Rich name="progressLb" font="font/display" fontSize={22} wrap={false} anchor={LEFT} at={[-297, -17]} />
    <Slots name="l" count={4} side={60} gap={5} anchor={RIGHT} at={[164, 0]} />
    <ClaimButton name="taskStateButton" at={[238, 0]} />
  </Row>
);

/**
 * Goods go into "a". Three of them take 3 * 112 + 2 * 6 = 348, exactly the span from -174 to 174.
 * The plank comes before the layout so that goods stand in front of it.
 */
const shelf = (
  <node name="shelf" size={[364, 130]}>
    <sprite spriteFrame={res('shelf')} size={[356, 16]} at={[0, -18]} />
    <layout name="a" gap={6} anchor={LEFT} at={[-174, 0]} />
  </node>
);

/**
 * "buy" and "already" lie almost on the same spot and both start active, so the script, which gets
 * both names, has to hide one. The icon is inside the button, hence the path "info/icon".
 */
const item = (
  <node name="item" size={[112, 130]}>
    <ShanHaiTrialShopItem p_icon="info/icon" p_score="price" p_already="already" p_buyBtn="buy" p_costIcon="costIcon" />
    <button name="info" size={[92, 84]} at={[0, 25]} onClick={call(ShanHaiTrialShopItem, 'onInfoClick')}>
      <Icon side={82} />
    </button>
    <button
      name="buy"
      spriteFrame="theme/button-gold"
      size={[114, 50]}
      at={[0, -39]}
      onClick={call(ShanHaiTrialShopItem, 'onClick')}
    >
      <Icon name="costIcon" side={34} at={[-34, 3]} />
      <Text name="price" fontSize={21} color={tones.gold.ink} size={[62, 28]} at={[16, 3]} />
    </button>
    <Text name="already" text="已拥有" color={colors.faded} fontSize={21} at={[0, -36]} />
  </node>
);

/**
 * `ShanHaiTrialShop` sits on the scroll view itself, so its `p_scroll` is "." and not a child's
 * name. It gets shelf and item as separate templates, because the goods are children of a shelf
 * and not of "content".
 */
export const trialPage = (
  <node name="trial">
    <ShanHaiTrialTaskLayer
      p_btnAry={SUB_TABS.map(([name]) => name)}
      p_task="tasks"
      p_shop="shop"
      p_screoLb="points/value"
    />
    <Board size={[660, 464]} at={[-212, 0]}>
      {subTabs}
      <list
        name="tasks"
        size={[630, 390]}
        at={[0, -22]}
        gap={4}
        padding={4}
        row={task}
        render={call(ShanHaiTrialTask, 'renderEvent')}
      >
        <ShanHaiTrialTask />
      </list>
    </Board>
    <Board title="试炼宝库" size={[410, 464]} at={[337, 0]}>
      <Pill name="points" icon={propIcon(props.POINT)} width={160} at={[104, 204]} />
      <scrollView name="shop" size={[380, 390]} at={[0, -22]}>
        <ShanHaiTrialShop p_rowPre={shelf} p_itemPre={item} p_content="content" p_scroll="." />
        <layout name="content" type="column" padding={[0, 35]} />
      </scrollView>
    </Board>
    <RuleButton onClick={call(ShanHaiTrialTaskLayer, 'ruleClick')} />
  </node>
);
