/*
 * Lays out the three pages of the VIP view: level privileges, daily gifts and growth plan. Each
 * page carries a client script that receives node names as props and takes the clicks and list
 * callbacks wired with call(), so a renamed node needs the matching prop changed too. The two
 * lists build their entries from a row element that has a script of its own, while the info page
 * hands its script a whole element to use for the level pages.
 */
import { tones } from '@game/assets/art';
import {
  Bar,
  Caption,
  Card,
  colors,
  Divider,
  Icon,
  LEFT,
  Outlined,
  Rays,
  Rich,
  RIGHT,
  Row,
  SignButton,
  Text,
  Title,
  type ToneName,
} from '@game/assets/theme';
import { awardNames, AwardRow } from '@game/assets/widgets/parts/awards';
import { TaskButton } from '@game/assets/widgets/parts/taskRows';
import { VipDailyGiftGift } from '@game/client/handle/layerScript/vipDailyGift/pages/VipDailyGiftGift';
import { VipDailyGiftGiftItem } from '@game/client/handle/layerScript/vipDailyGift/pages/VipDailyGiftGiftItem';
import { VipDailyGiftInfo } from '@game/client/handle/layerScript/vipDailyGift/pages/VipDailyGiftInfo';
import { VipDailyGiftPlan } from '@game/client/handle/layerScript/vipDailyGift/pages/VipDailyGiftPlan';
import { VipDailyGiftPlanItem } from '@game/client/handle/layerScript/vipDailyGift/pages/VipDailyGiftPlanItem';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import type { Pair } from '@game/engine';
import { call } from '@game/engine';

const ART = 'fish/vipDailyGift/res/';
/**
 * Shared by both lists. Their height of 464 shows four whole rows, since 4 × 108 plus three gaps
 * of 8 makes 456.
 */
const ROW_SIZE: Pair = [690, 108];
/**
 * Used for the page element and for the pageView that shows it, so that one page fills the view
 * exactly. The card and the text row reach 292 to either side of the centre, and the arrows, 56
 * wide at 322, begin at 294, so wider content would run under them.
 */
const LEVEL_PAGE: Pair = [690, 340];
const BUTTON_X = 266;

const levelPage = (
  <node size={LEVEL_PAGE}>
    <Card tone="purple" size={[236, 310]} at={[-174, 0]}>
      <Rays size={[230, 230]} at={[0, 44]} />
      <Icon picture={`${ART}crest`} side={216} at={[0, 44]} />
      <Title name="level" fontSize={52} at={[0, -62]} />
      <Outlined text="尊享特权" outline={tones.purple.edge} at={[0, -112]} />
    </Card>
    <Row size={[340, 304]} at={[122, 0]} />
    <scrollView name="text" size={[320, 292]} at={[126, 0]}>
      <layout name="content" type="column" padding={8}>
        <Rich name="rich" font="font/display" fontSize={24} lineHeight={30} align="left" size={[296, 0]} />
      </layout>
    </scrollView>
  </node>
);

/**
 * The name goes to the number, not to the disc, because the info script binds "current" and "next"
 * as labels. The "VIP" above it is fixed text.
 */
const Level = ({ name, x, tone }: { name: string; x: number; tone: ToneName }) => (
  <sprite spriteFrame={`theme/disc-${tone}`} size={[84, 84]} at={[x, 176]}>
    <Caption tone={tone} text="VIP" fontSize={18} at={[0, 20]} />
    <Caption name={name} tone={tone} fontSize={38} at={[0, -6]} />
  </sprite>
);

/**
 * The levels view starts without pages; the script gets levelPage to make them from. Turning a
 * page by hand calls showArrows, so the arrows can follow a swipe as well as their own clicks. The
 * bar is 460 wide and ends 12 short of the level discs on both sides.
 */
export const infoPage = (
  <node name="info">
    <VipDailyGiftInfo
      p_currentVipLb="current"
      p_nextVipLb="next"
      p_moneyRich="money"
      p_progress="progressBar"
      p_pageView="levels"
      p_pagePre={levelPage}
      p_leftBtn="left"
      p_rightBtn="right"
    />
    <Level name="current" x={-284} tone="purple" />
    <Level name="next" x={284} tone="gold" />
    <Rich name="money" font="font/display" fontSize={26} at={[0, 196]} />
    <Bar tone="gold" size={[460, 26]} at={[0, 158]} />
    <pageView name="levels" size={LEVEL_PAGE} at={[0, -56]} onTurn={call(VipDailyGiftInfo, 'showArrows')} />
    <SignButton sign="left" side={56} at={[-322, -56]} onClick={call(VipDailyGiftInfo, 'leftClick')} />
    <SignButton sign="right" side={56} at={[322, -56]} onClick={call(VipDailyGiftInfo, 'rightClick')} />
  </node>
);

/**
 * The divider lies at the same spot as the old cost and strikes it through, so the two must move
 * together. The button has a lettering sprite and a price layout in one place: the first state
 * uses the blank picture, which leaves the price readable. awardNames(3) and the AwardRow count
 * have to agree, or the script would bind award nodes that don't exist.
 */
const giftRow = (
  <Row size={ROW_SIZE}>
    <VipDailyGiftGiftItem p_awardAry={awardNames(3)} p_VipLv="badge" p_costLb="cost" p_priceLb="price" p_btn="buy" />
    <sprite name="badge" scale={1.4} at={[-268, 16]} />
    <Text text="每日特惠" at={[-264, -26]} />
    <AwardRow count={3} side={80} gap={12} at={[-20, 0]} />
    <Text name="cost" fontSize={20} color={colors.faded} at={[BUTTON_X, 34]} />
    <Divider width={116} at={[BUTTON_X, 34]} color={colors.bad} opacity={150} />
    <button
      name="buy"
      spriteFrame="theme/button-gold"
      size={[142, 60]}
      at={[BUTTON_X - 2, -12]}
      onClick={call(VipDailyGiftGiftItem, 'onClick')}
    >
      <TaskStateButton
        stateSpriteFrames={[`${ART}blank`, `${ART}tooLow`, 'widgets/claimed']}
        stateParentSpriteFrames={['theme/button-gold', 'theme/button-grey']}
      />
      <sprite name="caption" at={[0, 3]} />
      <layout name="ly" gap={5} at={[0, 3]}>
        <Icon picture="theme/ticket" side={32} />
        <Caption name="price" tone="gold" fontSize={26} />
      </layout>
    </button>
  </Row>
);

/**
 * The title, the description and the bar share a left edge at -250: the bar is centred, so 210
 * wide at -145 starts there too. The mark shows plan0 until the script picks another of the five
 * pictures. The progress label is reached by path as a child of the bar.
 */
const planRow = (
  <Row size={ROW_SIZE}>
    <VipDailyGiftPlanItem
      p_awardAry={awardNames(3)}
      p_titleSpriteFrame={[0, 1, 2, 3, 4].map(mark => `${ART}plan${mark}`)}
      p_titleIcon="mark"
      p_title="title"
      p_descLb="desc"
      p_btn="taskBtn"
      taskProgress="progressBar"
      progressLabel="progressBar/label"
    />
    <Icon name="mark" picture={`${ART}plan0`} side={76} at={[-296, 0]} />
    <Text name="title" fontSize={24} anchor={LEFT} at={[-250, 30]} />
    <Text name="desc" fontSize={20} color={colors.faded} anchor={LEFT} size={[216, 26]} at={[-250, 1]} />
    <Bar text="" size={[210, 22]} at={[-145, -28]} />
    <AwardRow count={3} anchor={RIGHT} at={[196, 0]} />
    <TaskButton at={[BUTTON_X + 4, 0]} onClick={call(VipDailyGiftPlanItem, 'onClick')} />
  </Row>
);

/**
 * The script sits on the list itself, which is what the path "." binds.
 */
export const giftPage = (
  <list name="gifts" size={[690, 464]} gap={8} row={giftRow} render={call(VipDailyGiftGift, 'onList')}>
    <VipDailyGiftGift p_list="." />
  </list>
);

export const planPage = (
  <list name="plan" size={[690, 464]} gap={8} row={planRow} render={call(VipDailyGiftPlan, 'onList')}>
    <VipDailyGiftPlan p_list="." />
  </list>
);
