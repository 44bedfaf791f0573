/*
 * Lays out the exchange page as a list of groups, each with its level on a crest and a sideways
 * row of offers. The templates nest: the page's list takes the group as its row, and the group
 * hands the offer to its script as an element. Groups are rendered through listCall1, and a click
 * on an offer's cost button goes to that offer's own script.
 */
import { colors, Icon, LEFT, Outlined, Title } from '@game/assets/theme';
import { CostButton } from '@game/assets/widgets/parts/buy';
import { NobleExchangeView } from '@game/client/handle/Game/wing/noble/NobleExchangeView';
import { VipExItem } from '@game/client/handle/Game/wing/noble/VipExItem';
import { VipExItemSc } from '@game/client/handle/Game/wing/noble/VipExItemSc';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { call, type Pair } from '@game/engine';
import { PAGE, SHOP, Vault } from './pieces';

/**
 * Also the size of both backgrounds, so the row and its plates stay equal.
 */
const GROUP: Pair = [940, 176];

/**
 * The award node carries its own component, and the offer's script refers to that node by name.
 */
const offer = (
  <sprite name="offer" spriteFrame={`${SHOP}card`} size={[256, 156]}>
    <VipExItem awards="award" />
    <node name="award">
      <AwardIconComponent AwardBreak />
      <sprite spriteFrame="theme/cell-dark" size={[92, 92]} at={[-72, -18]} />
      <Icon side={84} at={[-72, -18]} />
      <Outlined name="cnt" color={colors.gold} size={[232, 30]} at={[0, 52]} />
    </node>
    <Outlined name="leftCount" color={colors.foam} fontSize={18} anchor={LEFT} at={[-10, 12]} />
    <CostButton size={[132, 50]} at={[50, -36]} onClick={call(VipExItem, 'clickExchangeCb')} />
  </sprite>
);

/**
 * Two plates of equal size, one tinted, lie on top of each other under vipBg. The scroll view is
 * 790 wide, enough for three offers of 256 with gaps of 8, which take 784. Its left edge is at 66
 * - 395 = -329, to the right of the crest's centre.
 */
const group = (
  <node name="group" size={GROUP}>
    <VipExItemSc exList="content" vipItem={offer} />
    <node name="vipBg">
      <Vault name="bg1" size={GROUP} color="#b8d8ff" />
      <Vault name="bg2" size={GROUP} />
    </node>
    <sprite spriteFrame={`${SHOP}crest`} at={[-398, 0]} />
    <Title name="vipLv" size={[80, 40]} at={[-398, 0]} />
    <scrollView direction="horizontal" size={[790, 160]} at={[66, 0]}>
      <layout name="content" gap={8} />
    </scrollView>
  </node>
);

/**
 * Spreading PAGE gives the list the shared size and position of the pages.
 */
export const NoblePage = () => (
  <node name="noblePage">
    <NobleExchangeView />
    <list name="vipList" {...PAGE} gap={8} row={group} render={call(NobleExchangeView, 'listCall1')} />
  </node>
);
