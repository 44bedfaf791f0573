/*
 * Lays out the collection page around a check-box list of room tabs, a rendered task list, a box
 * with states and a rules sheet. Tabs and red dots are generated from ROOM_TYPE, so their number
 * and order follow that one list. The page script is given its nodes by name and receives the
 * taps, while the tabs go through CheckBoxItem and the list asks renderEvent to fill its rows.
 * Tips, rules and highlights start inactive or wait in their own nodes until a script brings them
 * up.
 */
import { Bar, colors, Icon, LEFT, Outlined, RedDot, Rich, SignButton, Text, tones, Well } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { ClaimButton } from '@game/assets/widgets/parts/taskRows';
import { NewActivity116 as Page } from '@game/client/handle/layerScript/Activity/116/NewActivity116';
import { NewActivity116Item as Item } from '@game/client/handle/layerScript/Activity/116/NewActivity116Item';
import { NewActivityDefine116 } from '@game/client/handle/layerScript/Activity/116/NewActivityDefine116';
import { CheckBoxItem } from '@game/client/util/Components/choice/CheckBoxItem';
import { CheckBoxList } from '@game/client/util/Components/choice/CheckBoxList';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { call } from '@game/engine';
import { BOTTOM_BAR, BOX_PICTURES, FishRow, TAB_SIZE, tabAt, TASK_AREA } from '../116/parts/collection';
import { PAGE_SIZE } from '../centre/measures';
import { Board, Sheet } from '../centre/parts/pages';

/**
 * Its order fixes the index that ties a tab, its red dot and its text together.
 */
const { ROOM_TYPE } = NewActivityDefine116;
/**
 * Builds the numbered names in one place, so the strings given to scripts equal the node names:
 * named('tab') starts with "tab0", "tab1".
 */
const named = (prefix: string) => ROOM_TYPE.map((_, index) => prefix + index);

/**
 * The award cell is passed as a template and the "awards" layout starts empty, so a row can show a
 * varying number of prizes.
 */
const row = (
  <FishRow onTap={call(Item, 'onClickBG')}>
    <Item
      spr_fish_icon="fish"
      progress_jindu="progressBar"
      lb_jindu="label"
      lay_reward="awards"
      btn_get_status="claimBtn"
      pre_prop={<AwardCell side={58} />}
    />
    <Bar size={[170, 26]} text="" at={[-100, 0]} />
    <layout name="awards" gap={4} at={[62, 0]} />
    <ClaimButton plated at={[204, 0]} onClick={call(Item, 'onClickGet')} />
  </FishRow>
);

/**
 * The frames and the labels are listed in the same order, plain first and chosen second, so one
 * index selects a matching pair. A tab starts in the plain state: the dark plate is set and the
 * "chosen" label is inactive. The script sits on a child of the button, but the names it is given
 * belong to its siblings.
 */
const RoomTab = ({ text, index }: { text: string; index: number }) => (
  <button name={`tab${index}`} size={TAB_SIZE} at={tabAt(index)} onClick={call(CheckBoxItem, 'clickEvent')}>
    <CheckBoxItem
      spr_item="plate"
      spr_frame_arr={['widgets/chip-dark', 'widgets/chip-chosen']}
      lb_arr={['plain', 'chosen']}
    />
    <sprite name="plate" spriteFrame="widgets/chip-dark" size={TAB_SIZE} />
    <Text name="plain" text={text} fontSize={26} color={colors.foam} />
    <Text name="chosen" text={text} fontSize={26} color={tones.gold.ink} active={false} />
  </button>
);

/**
 * The "bg" button spans the page and comes before the other controls, so it lies behind them and
 * takes the taps they leave, passing them to onClickOther. Red dots sit beside the tabs rather
 * than inside them, hence the added offset: for index 1, [-280 + 60, 28 + 18] = [-220, 46]. The
 * tip bubble is anchored at its bottom edge, so a taller bubble grows upwards, away from the box;
 * its text hangs from a top anchor and is 200 wide, leaving 10 on either side.
 */
export default (
  <Board type={116} tips="捕到指定的鱼，集齐再开宝箱">
    <Page
      cboxlist="tabs"
      redlist={named('dot')}
      tasklist="list"
      progress_reward="finished"
      lb_reward="finished/label"
      rewardbox="box"
      btn_reward_status="boxBtn"
      spr_duihao="tick"
      lbtime="time"
      richlb_box_tips="boxTips"
      spr_box_tips_bg="bubble"
      richlb_rule="ruleText"
      node_rule="rules"
    />
    <button name="bg" size={PAGE_SIZE} dips={false} silent onClick={call(Page, 'onClickOther')} />
    <node name="tabs">
      <CheckBoxList item_list={named('tab')} click_event={call(Page, 'clickCheckBoxEvent')} />
      {ROOM_TYPE.map((text, index) => (
        <RoomTab text={text} index={index} />
      ))}
    </node>
    {named('dot').map((name, index) => (
      <RedDot name={name} at={[tabAt(index)[0] + 60, tabAt(index)[1] + 18]} active={false} />
    ))}
    <list name="list" {...TASK_AREA} gap={4} row={row} render={call(Page, 'renderEvent')} />
    <Well {...BOTTOM_BAR}>
      <Outlined text="收集进度" fontSize={26} anchor={LEFT} at={[-330, 0]} />
      <Bar name="finished" dark tone="gold" size={[310, 26]} text="" at={[-50, 0]} />
      <button name="box" size={[76, 76]} at={[160, 0]} onClick={call(Page, 'onClickGreyBox')}>
        <TaskStateButton stateSpriteFrames={BOX_PICTURES} p_kljNode="light" />
        <sprite name="picture" spriteFrame={BOX_PICTURES[0]} />
        <sprite name="light" spriteFrame="widgets/highlight" size={[96, 96]} active={false} />
      </button>
      <Icon name="tick" picture="theme/tick" at={[176, -12]} active={false} />
      <ClaimButton plated name="boxBtn" at={[278, 0]} onClick={call(Page, 'onClickGetBoxAward')} />
      <sprite
        name="bubble"
        spriteFrame="widgets/chip-dark"
        size={[220, 61]}
        anchor={[0.5, 0]}
        at={[160, 44]}
        active={false}
      >
        <Rich name="boxTips" fontSize={22} lineHeight={34} align="center" size={[200, 0]} anchor={[0.5, 1]} />
      </sprite>
    </Well>
    <SignButton sign="help" side={48} at={[-50, 200]} onClick={call(Page, 'onClickRule')} />
    <Sheet name="rules" title="活动规则" onBack={call(Page, 'onClickCloseRule')}>
      <Rich
        name="ruleText"
        align="left"
        fontSize={24}
        lineHeight={46}
        size={[620, 0]}
        anchor={[0.5, 1]}
        at={[0, 140]}
      />
      <sprite spriteFrame="fish/activity/116/poster/figure" at={[0, -130]} />
    </Sheet>
  </Board>
);
