/*
 * Builds the welfare page: rank and holdings on top, the privilege list on the left and the
 * claimable rewards in a column on the right. The column consists of a weekly row, a daily row and
 * two small cards, all placed from the same constants. The controller switches nothing in this
 * layout by props except the price text; the claim buttons call its handlers directly.
 */
import {
  Bar,
  ButtonFace,
  buttonSizes,
  colors,
  Icon,
  LEFT,
  Paper,
  RIGHT,
  Row,
  Text,
  TextButton,
  type TextProps,
} from '@game/assets/theme';
import { AwardCell, awardNames } from '@game/assets/widgets/parts/awards';
import { DoneMark } from '@game/assets/widgets/parts/buy';
import { NobleWelfare } from '@game/client/handle/layerScript/HonourNoble/NobleWelfare';
import type { NodeProps } from '@game/engine';
import type { Pair } from '@game/engine';
import { call } from '@game/engine';
import { ART, Holding, PAGE, PageText, PrivilegeLine, RankMark } from './pieces';

/**
 * Centre of the right column. With the width of 548 it spans from -122 to 426, leaving 8 between
 * it and the left panel, which ends at -130.
 */
const COLUMN_X = 152;
const COLUMN_WIDTH = 548;
/**
 * Measured from a row's centre, not the page's. The 130 wide button at 198 covers 133 to 263,
 * inside the row's half width of 274, and the prizes end at 124, just left of it.
 */
const BUTTON_X = 196;

/**
 * The frame "ui_k" is 82 wide against the cell's 68, so it shows 7 beyond each edge.
 */
const PrizeCell = (props: NodeProps) => (
  <AwardCell side={68} {...props}>
    <sprite name="ui_k" spriteFrame="theme/chosen" size={[82, 82]} />
  </AwardCell>
);

/**
 * Anchored on the right, so further cells extend to the left and the distance to the button stays.
 * Four cells with gaps of 10 take 302, reaching from 124 back to -178.
 */
const Prizes = ({ count, at }: { count: number; at: Pair }) => (
  <layout name="awards" gap={10} anchor={RIGHT} at={at}>
    {awardNames(count).map(name => (
      <PrizeCell name={name} />
    ))}
  </layout>
);

const Heading = (props: TextProps) => <Text fontSize={26} anchor={LEFT} {...props} />;

/**
 * The three faces lie on one spot inside a nested "state" node. The click area "getBtn" is a
 * separate button beside that node and has no face of its own, so hiding a face does not affect
 * clicking.
 */
const Week = () => (
  <Row name="week" size={[COLUMN_WIDTH, 116]} at={[COLUMN_X, 104]}>
    <Heading text="每周福利" at={[-256, 16]} />
    <PageText text="每周一刷新" anchor={LEFT} at={[-256, -18]} />
    <Prizes count={4} at={[BUTTON_X - 72, 0]} />
    <node name="state" at={[BUTTON_X + 2, 0]}>
      <node name="state">
        <ButtonFace name="get" tone="go" text="领取" />
        <ButtonFace name="unget" tone="grey" text="领取" />
        <DoneMark name="already" text="已领取" />
      </node>
      <button name="getBtn" size={[130, 72]} onClick={call(NobleWelfare, 'clickEveryWeekTaskCb')} />
    </node>
  </Row>
);

/**
 * "civilian" and "noble" are two versions of the row's content in the same space, so they should
 * not be visible together. Unlike in the weekly row, the button "state" itself contains the faces,
 * so hiding that button hides them too.
 */
const Day = () => (
  <Row name="day" size={[COLUMN_WIDTH, 128]} at={[COLUMN_X, -26]}>
    <Heading text="每日任务" at={[-256, 34]} />
    <node name="civilian">
      <Icon picture="theme/lock" side={40} at={[-150, -14]} />
      <PageText text="升至骑士后开启，每天赢贵族积分" anchor={LEFT} at={[-120, -14]} />
    </node>
    <node name="noble">
      <PageText name="progressData" anchor={LEFT} at={[-144, 33]} />
      <Text name="desc" anchor={LEFT} size={[210, 30]} at={[-256, -2]} />
      <Bar name="ProgressBar" size={[210, 20]} at={[-151, -34]} />
      <Prizes count={2} at={[BUTTON_X - 72, 0]} />
      <button name="state" size={[130, 72]} at={[BUTTON_X + 2, 0]} onClick={call(NobleWelfare, 'clickEveryDayTaskCb')}>
        <ButtonFace name="get" tone="go" text="领取" />
        <ButtonFace name="unget" tone="gold" text="前往" />
        <DoneMark name="finish" text="已完成" />
      </button>
    </node>
  </Row>
);

/**
 * The x is the column's left edge, -122, since the layout is anchored on the left. Two cards of
 * 270 and a gap of 8 make exactly the column's 548, so a third would not fit.
 */
const Extras = () => (
  <layout gap={8} anchor={LEFT} at={[COLUMN_X - COLUMN_WIDTH / 2, -160]}>
    <Row name="superGift" size={[270, 124]}>
      <Icon picture={`${ART}superGift`} side={92} at={[-78, 0]} />
      <Text text="晋爵大礼" fontSize={24} at={[50, 32]} />
      <TextButton
        name="superBtn"
        text="领取"
        tone="gold"
        size={buttonSizes.small}
        at={[50, -18]}
        onClick={call(NobleWelfare, 'clickGetSupirGift')}
      />
    </Row>
    <Row name="doubleCard" size={[270, 124]}>
      <PrizeCell name="award" at={[-78, 0]} />
      <Text text="每月多倍券" fontSize={24} at={[50, 32]} />
      <node name="state" at={[50, -18]}>
        <TextButton text="领取" size={buttonSizes.small} onClick={call(NobleWelfare, 'clickGetDoubleCard')} />
        <DoneMark name="already" text="已领取" />
      </node>
    </Row>
  </layout>
);

/**
 * "curLv" is a child of the list but sits at 158, above the list's top edge at 134, as a heading
 * over the rows. The unnamed row before the list is just its background. The price line is a
 * layout, so its neighbours make room when the number gets longer.
 */
export const welfarePage = (
  <Paper name="welfare" size={PAGE}>
    <NobleWelfare tips="price" />
    <node name="myInfoNode" at={[-420, 198]}>
      <node name="noble">
        <RankMark at={[26, 0]} />
        <Holding name="myMedal" width={116} at={[192, 0]} />
        <Holding name="myScore" width={116} at={[314, 0]} />
      </node>
    </node>
    <layout gap={3} anchor={RIGHT} at={[420, 198]}>
      <PageText text="1荣耀勋章可兑换" />
      <Text name="price" color={colors.bad} />
      <PageText text="幸运豆" />
    </layout>
    <Row look="chosen" size={[296, 384]} at={[-278, -30]} />
    <list
      name="nobleList"
      size={[280, 268]}
      at={[-276, -24]}
      row={<PrivilegeLine width={280} />}
      render={call(NobleWelfare, 'listCall')}
    >
      <node name="curLv" at={[0, 158]}>
        <sprite name="icon" />
      </node>
    </list>
    <TextButton
      name="more"
      text="查看更多"
      tone="blue"
      size={[170, 46]}
      at={[-278, -188]}
      onClick={call(NobleWelfare, 'clickCheckMoreCb')}
    />
    <Week />
    <Day />
    <Extras />
  </Paper>
);
