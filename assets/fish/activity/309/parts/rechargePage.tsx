/*
 * Builds the recharge page: a special offer at the left and a list of recharge steps at the right.
 * `Recharge` is told the names of the list, the offer and the offer's awards, and gets `awardCell`
 * as a prefab; its `renderEvent` serves the list, whose rows are made from `stepRow`. Each row
 * carries its own `ChargeStepRow`. The measures are derived from one another, so a change to the
 * offer's width also moves and resizes the list.
 */
import { colors, Icon, Outlined, Rays, Row, Text, TextButton } from '@game/assets/theme';
import { ChargeStepRow } from '@game/client/handle/layerScript/Activity/309/SubContents/ChargeStepRow';
import { Recharge } from '@game/client/handle/layerScript/Activity/309/SubContents/Recharge';
import { call } from '@game/engine';
import { PageHead } from '../../kit/parts/frames';
import { PAGE_SIZE, PropCell } from './pieces';

/**
 * Comes to 296 by 420, which leaves 10 free above and below within the page.
 */
const OFFER = [296, PAGE_SIZE[1] - 20] as const;
/**
 * What the offer leaves over: 880 - 296 - 30 = 554 wide, and 440 - 90 = 350 high to make room for
 * the head.
 */
const STEPS = [PAGE_SIZE[0] - OFFER[0] - 30, PAGE_SIZE[1] - 90] as const;
/**
 * Comes to 151, so the list reaches from -126 to 428. The offer ends at -134, which leaves 8
 * between them.
 */
const STEPS_X = (OFFER[0] + 6) / 2;
/**
 * Slightly narrower than the list, 548 against 554, so a row keeps 3 free at each side when
 * centred.
 */
const ROW = [STEPS[0] - 6, 92] as const;
/**
 * Comes to x = 206. The button, 120 wide, then ends at 266, inside the row's edge at 274, and
 * begins at 146, just past the award scroll that ends at 143.
 */
const STATE_AT = [ROW[0] / 2 - 68, 0] as const;

/**
 * The button repeats the cell's side of 68 so that the whole cell can be pressed; change both
 * numbers together.
 */
const awardCell = (
  <PropCell side={68}>
    <button name="detailsBtn" size={[68, 68]} dips={false} />
  </PropCell>
);

/**
 * The two state texts and the collect button lie on the same spot, `STATE_AT`, so a row reads
 * properly only with one of the three showing. The awards sit in a sideways scroll, so a step may
 * have more of them than fit its width of 230.
 */
const stepRow = (
  <Row name="step" size={ROW}>
    <ChargeStepRow />
    <layout name="infoLayout" gap={3} at={[92 - ROW[0] / 2, 17]}>
      <Text text="累计充值" fontSize={20} />
      <Text name="infoLabel" fontSize={24} color={colors.bad} />
      <Text name="moneyName" fontSize={20} />
    </layout>
    <Text name="progressLabel" fontSize={20} color={colors.faded} at={[92 - ROW[0] / 2, -18]} />
    <scrollView name="itemScroll" direction="horizontal" size={[230, 76]} at={[28, 0]}>
      <layout name="content" gap={8} padding={[2, 4]} />
    </scrollView>
    <Text name="unfinished" text="未达成" fontSize={24} color={colors.faded} at={STATE_AT} />
    <Text name="collected" text="已领取" fontSize={24} color={colors.good} at={STATE_AT} />
    <TextButton name="collectButton" text="领取" size={[120, 54]} at={STATE_AT} />
  </Row>
);

/**
 * Unlike `awardCell`, this is placed straight into the tree, three times under the same name, so
 * the instances can be told apart only by their order in `offerAwards`.
 */
const OfferAward = () => (
  <node name="award" size={[84, 118]}>
    <sprite name="bg" spriteFrame="theme/cell" size={[80, 80]} at={[0, 14]} />
    <Icon side={60} at={[0, 18]} />
    <Outlined name="countLabel" fontSize={20} outline="#5a2b00" size={[76, 24]} at={[0, -14]} />
    <Text name="nameLabel" fontSize={20} size={[84, 24]} at={[0, -42]} />
    <Outlined name="maybeTip" text="概率" fontSize={18} color={colors.gold} at={[22, 48]} />
  </node>
);

/**
 * The buy button holds two texts at the same place, `bought` and `buyNow`, to be shown one at a
 * time. The offer's own icon and `nameLabel` are direct children of the `offer` row, apart from
 * those inside each award.
 */
export const rechargePage = (look: string) => (
  <node name="recharge">
    <Recharge itemList="steps" teHuiNode="offer" teHuiAwardsContainerNode="offerAwards" awardItemPrefab={awardCell} />
    <Row name="offer" look="chosen" size={OFFER} at={[(OFFER[0] - PAGE_SIZE[0]) / 2 + 10, 0]}>
      <sprite spriteFrame={`${look}/look/band`} size={[OFFER[0] - 14, 50]} at={[0, 180]} />
      <Outlined text="VIP特惠" fontSize={26} color={colors.gold} at={[0, 183]} />
      <Rays size={[230, 230]} color="#ffc21a" at={[0, 74]} />
      <Icon side={124} at={[0, 80]} />
      <Text name="nameLabel" fontSize={28} at={[0, -4]} />
      <layout name="offerAwards" gap={4} at={[0, -82]}>
        <OfferAward />
        <OfferAward />
        <OfferAward />
      </layout>
      <TextButton name="buyTeHuiBtn" tone="gold" size={[190, 58]} at={[0, -174]} onClick={call(Recharge, 'onClickBuy')}>
        <Text name="bought" text="已购买" fontSize={26} at={[0, 3]} />
        <Text name="buyNow" text="立即购买" fontSize={26} at={[0, 3]} />
      </TextButton>
    </Row>
    <PageHead look={look} text="活动期间累计充值，好礼领不停" width={STEPS[0]} at={[STEPS_X, PAGE_SIZE[1] / 2 - 40]} />
    <list name="steps" size={STEPS} at={[STEPS_X, -34]} gap={6} row={stepRow} render={call(Recharge, 'renderEvent')} />
  </node>
);
