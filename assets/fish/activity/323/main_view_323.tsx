/*
 * Builds the hub of the celebration: a backdrop with six tabs down the left, red dots on them, a
 * head, a time line and the pages. A touch on a tab goes to its CheckBoxItem, while the
 * CheckBoxList is wired to the hub's clickCheckBoxEvent. Hub is given its nodes by name, so those
 * names must agree with the ones in the tree.
 */
import { BACKDROP_SIZE, Outlined, RedDot, Text } from '@game/assets/theme';
import { GuoQingView323 } from '@game/client/handle/layerScript/Activity/323/GuoQingDefine323';
import { GuoQingMainView323 as Hub } from '@game/client/handle/layerScript/Activity/323/GuoQingMainView323';
import { ZhuFuTipScript323 } from '@game/client/handle/layerScript/Activity/323/ZhuFuTipScript323';
import { CheckBoxItem } from '@game/client/util/Components/choice/CheckBoxItem';
import { CheckBoxList } from '@game/client/util/Components/choice/CheckBoxList';
import { RedPointScript } from '@game/client/util/redpoint/RedPointScript';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { call, type Pair } from '@game/engine';
import { HubHead, HubPages, HubTime } from '../kit/parts/frames';
import { look } from './parts/look';

/**
 * An entry serves as a node name and, by its index, as a position: entry 2 puts its dot on tab 2,
 * so the order has to follow TABS.
 */
const { RedType } = GuoQingView323;
const TABS = ['举国欢庆', '共庆华诞', '国庆任务', '国庆快递', '勋章夺宝', '国庆排行'];
const TAB_SIZE: Pair = [158, 66];
/**
 * Steps of 74 leave 8 between tabs that are 66 high: tab 0 sits at y 160, tab 5 at 160 - 370 =
 * -210. The red dots use the same function and so move along with the tabs.
 */
const tabAt = (index: number): Pair => [-482, 160 - index * 74];

/**
 * Both captions take the same place. The plain one starts shown and the chosen one hidden, in step
 * with the unchosen ribbon.
 */
const Tab = ({ text, index }: { text: string; index: number }) => (
  <button name={`tab${index}`} size={TAB_SIZE} at={tabAt(index)} onClick={call(CheckBoxItem, 'clickEvent')}>
    <CheckBoxItem
      spr_item="ribbon"
      spr_frame_arr={[`${look}/ribbon`, `${look}/ribbonChosen`]}
      lb_arr={['plain', 'chosen']}
    />
    <sprite name="ribbon" spriteFrame={`${look}/ribbon`} size={TAB_SIZE} />
    <Outlined name="plain" text={text} fontSize={25} at={[8, 0]} />
    <Text name="chosen" text={text} fontSize={26} color="#a3141c" at={[8, 0]} active={false} />
  </button>
);

/**
 * Not placed in the tree below, but handed to the hub as pre_zhufu.
 */
const blessing = (
  <node name="blessing" at={[0, 20]}>
    <ZhuFuTipScript323 spr_zhufu="words" />
    <sprite name="words" spriteFrame={`${look}/zhufu`} />
  </node>
);

/** The pages come last, so that the medal wheel can cover the tabs while it runs. */
export default (
  <node name="main_view_323">
    <Hub cboxlist="tabs" lb_time="actTime" content="pages" node_red_list={RedType} pre_zhufu={blessing} />
    <DestroyUnLockPopViewList />
    <blocker name="hub" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
      <node name="tabs">
        <CheckBoxList item_list={TABS.map((_, index) => `tab${index}`)} click_event={call(Hub, 'clickCheckBoxEvent')} />
        {TABS.map((text, index) => (
          <Tab text={text} index={index} />
        ))}
      </node>
      {RedType.map((key, index) => (
        <RedDot name={key} at={[tabAt(index)[0] - 54, tabAt(index)[1] + 26]}>
          <RedPointScript />
        </RedDot>
      ))}
      <HubHead look={look} onRule={call(Hub, 'clickBtnRule')} onClose={call(Hub, 'clickBtnClose')} />
      <HubTime />
      <HubPages look={look} />
    </blocker>
  </node>
);
