/*
 * Lays out the backpack: tabs on the left, a grid of props in the middle and the details of the
 * chosen prop at the side. Four grids lie on the same spot, one for each tab, and only the first
 * starts visible. BackpackLayerScript receives the tab clicks and the content node of each grid,
 * and BagDetails the nodes of the side. Both scripts are tied to the layout by node names alone,
 * so a name changes in two places or not at all.
 */
import {
  colors,
  Divider,
  firstTabOf,
  Icon,
  LEFT,
  Panel,
  Paper,
  Paragraph,
  Rays,
  RIGHT,
  RoundButton,
  SignButton,
  Tabs,
  Text,
  TextButton,
  Well,
} from '@game/assets/theme';
import { Host } from '@game/assets/widgets/parts/host';
import { BackpackLayerScript } from '@game/client/handle/layerScript/bag/backpack/BackpackLayerScript';
import { BagDetails } from '@game/client/handle/layerScript/bag/backpack/BagDetails';
import { call } from '@game/engine';
import { CountChooser } from './parts/CountChooser';
import { PropGrid } from './parts/PropGrid';

const SIZE = [1060, 560] as const;
const GRID_AT = [-76, -18] as const;
/**
 * Centred at x 357, the side spans 204 to 510. The well, 540 wide at x -76, ends at 194, which
 * leaves a gap of 10 between them.
 */
const SIDE = [306, 484] as const;
/**
 * Half the width of the side's text: 262 of the 306 are used, with 22 free at either edge.
 */
const TEXT_EDGE = 131;
const BUTTON = { size: [130, 56], y: -196 } as const;

/**
 * What a button says, its tone and its handler, kept apart from its place, so that one operation
 * can stand in several slots. Compose, for example, appears as "leftCompose", "rightCompose" and
 * "fixedCompose". The round "thank" button borrows just the handler of "give".
 */
const OPERATIONS = {
  use: { text: '使用', tone: 'go', onClick: call(BackpackLayerScript, 'onClickUseBtn') },
  compose: { text: '合成', tone: 'gold', onClick: call(BackpackLayerScript, 'onClickComposeBtn') },
  sell: { text: '丢弃', tone: 'red', onClick: call(BackpackLayerScript, 'onClickSellBtn') },
  give: { text: '赠送', tone: 'blue', onClick: call(BackpackLayerScript, 'onClickThankBtn') },
} as const;

/**
 * Two buttons 130 wide at -71 and 71 leave 12 between them. Several buttons of Details share a
 * slot, such as "leftUse", "leftCompose" and "leftSell", so no more than one of them may be
 * visible at a time, or they cover each other.
 */
const LEFT_SLOT = { size: BUTTON.size, at: [-71, BUTTON.y] } as const;
const RIGHT_SLOT = { size: BUTTON.size, at: [71, BUTTON.y] } as const;

/** It covers the side's hint and its two buttons. */
const Details = () => (
  <blocker name="details" spriteFrame="theme/paper" size={SIDE} active={false}>
    <Rays at={[0, 156]} size={[164, 164]} />
    <Icon name="picture" side={112} at={[0, 156]} />
    <RoundButton name="thank" icon="fish/bag/res/give" side={56} at={[112, 200]} onClick={OPERATIONS.give.onClick} />
    <Text name="itemName" fontSize={32} size={[2 * TEXT_EDGE, 42]} at={[0, 70]} />
    <layout name="traits" gap={14} at={[0, 32]}>
      <Text name="type" fontSize={20} color={colors.good} />
      <Text name="level" fontSize={20} color={colors.good} />
      <Text name="binding" fontSize={20} color={colors.faded} />
    </layout>
    <Divider width={2 * TEXT_EDGE} at={[0, 10]} />
    <Paragraph name="desc" anchor={[0, 1]} verticalAlign="top" size={[2 * TEXT_EDGE, 92]} at={[-TEXT_EDGE, 0]} />
    <Text name="endTime" fontSize={20} color={colors.bad} size={[2 * TEXT_EDGE + 16, 24]} at={[0, -106]} />
    <Text text="丢弃价格" fontSize={20} color={colors.faded} anchor={LEFT} at={[-TEXT_EDGE, -140]} />
    <Text name="price" fontSize={20} anchor={RIGHT} at={[TEXT_EDGE, -140]} />
    <TextButton name="leftUse" {...OPERATIONS.use} {...LEFT_SLOT} />
    <TextButton name="leftCompose" {...OPERATIONS.compose} {...LEFT_SLOT} />
    <TextButton name="leftSell" {...OPERATIONS.sell} {...LEFT_SLOT} />
    <TextButton name="rightCompose" {...OPERATIONS.compose} {...RIGHT_SLOT} />
    <TextButton name="rightSell" {...OPERATIONS.sell} {...RIGHT_SLOT} />
    <TextButton name="rightGive" {...OPERATIONS.give} {...RIGHT_SLOT} />
  </blocker>
);

/**
 * BagDetails sits on the paper itself and gets the nodes both of the paper and of Details.
 * "fixedUse" and "fixedCompose" occupy the same two slots as the buttons in Details, which comes
 * last and therefore hides them while it is active.
 */
const Side = () => (
  <Paper name="side" size={SIDE} at={[357, -18]}>
    <BagDetails
      detailsNode="details"
      iconSp="picture"
      itemNameLab="itemName"
      typeLab="type"
      levelLab="level"
      bindLab="binding"
      descLab="desc"
      priceLab="price"
      endTimeLab="endTime"
      useBtn="fixedUse"
      comBtn="fixedCompose"
      thankBtn="thank"
      leftUseBtn="leftUse"
      leftComBtn="leftCompose"
      leftSellBtn="leftSell"
      rightComBtn="rightCompose"
      rightSellBtn="rightSell"
      nodeThankBtn="rightGive"
    />
    <Host layers="fish/host/hamster" at={[0, 64]} scale={1.08} />
    <Text text="点一点道具，看看它的用处" color={colors.faded} at={[0, -122]} />
    <TextButton name="fixedUse" {...OPERATIONS.use} {...LEFT_SLOT} />
    <TextButton name="fixedCompose" {...OPERATIONS.compose} {...RIGHT_SLOT} />
    <Details />
  </Paper>
);

/**
 * The order of tabs, texts and grids has to agree, since a click passes on nothing but the tab's
 * index, as a string: the third tab sends "2" and stands for the materials. The grids are 472 high
 * in a well of 484, so 6 stay free above and below.
 */
export default (
  <node name="bag">
    <BackpackLayerScript
      mainBtnArray={['tab0', 'tab1', 'tab2', 'tab3']}
      allLay="allScro/view/content"
      propLay="propScro/view/content"
      materialLay="materialScro/view/content"
      otherLay="otherScro/view/content"
      details="side"
      useMaxPre={<CountChooser />}
    />
    <Panel title="背包" size={SIZE} paper={false} />
    <Tabs
      texts={['全部', '道具', '材料', '其他']}
      at={firstTabOf(SIZE)}
      onClick={tab => call(BackpackLayerScript, 'onClickMainBtn', `${tab}`)}
    />
    <Well size={[540, 484]} at={GRID_AT} />
    {['allScro', 'propScro', 'materialScro', 'otherScro'].map(name => (
      <PropGrid name={name} columns={5} height={472} at={GRID_AT} active={name === 'allScro'} />
    ))}
    <Side />
    <SignButton sign="close" at={[518, 266]} onClick={call(BackpackLayerScript, 'onClickClose')} />
  </node>
);
