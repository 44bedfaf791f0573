/*
 * Lays out the seven-day sign-in page: a row of day cards, a progress bar with three chests for
 * accumulated days, a VIP reward and a claim-all button. Clicks go to SignView, while each card
 * and chest carries its own small script that works on the nodes inside it. Many marks and buttons
 * start inactive and share a position, so the scripts decide which one of them is seen.
 */
import { Bar, Card, colors, Glow, Icon, Outlined, Panel, Rays, Rich, Row, Text, TextButton } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { DoneMark } from '@game/assets/widgets/parts/buy';
import { PeekingHost } from '@game/assets/widgets/parts/host';
import { SignDayItem } from '@game/client/handle/layerScript/sign/SignDayItem';
import { SignRewardItem } from '@game/client/handle/layerScript/sign/SignRewardItem';
import { SignView, totalLenArray } from '@game/client/handle/layerScript/sign/SignView';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { Animation, call, type Clip, type MethodName } from '@game/engine';
import { RATTLE } from './parts/clips';

/**
 * Typing the argument as a method name of SignView turns a misspelt handler into a compile error.
 */
const on = (method: MethodName<SignView>) => call(SignView, method);
const DAY = [118, 226] as const;
/**
 * The array index picks the chest picture, so days 3, 5 and 7 use box0, box1 and box2.
 */
const STAGES = [3, 5, 7];
/**
 * The dot targets the node holding the Animation and not a named child. Opacity ends at 0, so the
 * glow is invisible again after it has grown.
 */
const FLARE: Clip = { name: 'flare', seconds: 0.7, nodes: { '.': { scale: [0.4, 1.6], opacity: [255, 255, 0] } } };
/**
 * Ends at scale 1, so the count returns to its normal size after the swell.
 */
const SWELL: Clip = { name: 'swell', seconds: 0.7, nodes: { '.': { scale: [1, 1.6, 1.2, 1] } } };

/**
 * The claim button, the tomorrow label and the double button sit on top of one another under the
 * icon, and all three start hidden. Showing two at once would make them overlap. The double button
 * also keeps its flicker text exactly over the normal face, so those two are meant to alternate.
 */
const Day = () => (
  <Row name="dayItem" size={DAY}>
    <SignDayItem />
    <Row name="canGetMark" look="chosen" size={DAY} active={false}>
      <Rays size={[150, 150]} at={[0, 20]} />
    </Row>
    <layout gap={2} at={[0, 88]}>
      <Text text="第" />
      <Text name="day" fontSize={26} />
      <Text text="天" />
    </layout>
    <Icon side={76} at={[0, 22]} />
    <Text name="count" at={[0, -32]}>
      <Animation clips={[SWELL]} />
    </Text>
    <sprite name="vipMark" spriteFrame="theme/button-purple" size={[96, 28]} at={[0, 116]}>
      <Outlined text="VIP双倍" fontSize={18} at={[0, 2]} />
    </sprite>
    <Icon name="collectedMark" picture="theme/tick" side={46} at={[30, 2]} active={false} />
    <node at={[0, -78]}>
      <TextButton name="collectBtnNode" text="领取" size={[100, 48]} active={false} onClick={on('clickCollect')} />
      <Text name="tomorrowMark" text="明日再来" color={colors.faded} active={false} />
      <button
        name="newPlayerDoubleBtnNode"
        spriteFrame="theme/button-red"
        size={[106, 52]}
        active={false}
        onClick={on('clickNewPlayerDouble')}
      >
        <Outlined name="doubleFace" text="翻倍" fontSize={24} at={[0, 3]} />
        <Glow name="gx" size={[200, 200]} active={false}>
          <Animation clips={[FLARE]} />
        </Glow>
        <Outlined name="flicker" fontSize={32} color={colors.gold} at={[0, 3]} active={false} />
      </button>
    </node>
  </Row>
);

/**
 * The x position comes from totalLenArray, indexed by the number of days and not by the chest. The
 * parent starts where the progress bar does: the bar is 416 wide and centred at 208, so its left
 * edge is at 0 and both use the same scale. The inner node name repeats in each stage, since
 * SignRewardItem is told to look for that name. RATTLE needs the chest sprite below the animated
 * node.
 */
const Stage = ({ days, box }: { days: number; box: number }) => (
  <button name={`stage${days}`} size={[80, 80]} at={[totalLenArray[days], 10]} onClick={on('clickCollectOrDetails')}>
    <SignRewardItem box="ljqd_bx1" rewardLayout="awards" />
    <Rays name="collectableMarkNode" size={[130, 130]} active={false} />
    <node name="ljqd_bx1" scale={0.52}>
      <Animation clips={[RATTLE]} />
      <sprite name="chest" spriteFrame={`fish/sign/res/box${box}`} />
    </node>
    <Icon name="collectedMarkNode" picture="theme/tick" side={44} active={false} />
    <Text name="day" at={[0, -48]} />
    <Row name="rewardTipsNode" look="dark" size={[170, 88]} at={[0, 84]} active={false}>
      <AwardRow count={2} side={68} />
    </Row>
  </button>
);

/**
 * Entry 0 of totalLenArray stands for no days, so slice(1) gives one card for each real day. The
 * claim-all button and the signed mark share a place and both start hidden. The VIP tip is a 1400
 * by 700 button placed last, so it lies over the page while open and a tap on it or around the
 * card closes it.
 */
export default (
  <node name="sevenDaySign">
    <SignView />
    <DestroyUnLockPopViewList />
    <Panel title="七日签到" onClose={on('clickClose')} />
    <PeekingHost layers="fish/host/otter" at={[-340, 224]} />
    <layout gap={6} at={[0, 190]}>
      <Text text="签到七天，最高可得" fontSize={26} />
      <Text name="maxGetMoney" fontSize={32} color={colors.bad} />
      <Text text="幸运豆" fontSize={26} />
    </layout>
    <layout name="daysContainerNode" gap={4} at={[0, 34]}>
      {totalLenArray.slice(1).map(() => (
        <Day />
      ))}
    </layout>
    <sprite spriteFrame="theme/disc-gold" size={[96, 96]} at={[-378, -164]}>
      <Outlined name="leijiCount" fontSize={34} at={[0, 14]} />
      <Text text="累计天" fontSize={20} at={[0, -16]} />
    </sprite>
    <node at={[-324, -164]}>
      <Bar name="leijiProgress" tone="gold" progress={0} size={[416, 22]} at={[208, 0]} />
      <node name="leijiContainerNode">
        {STAGES.map((days, box) => (
          <Stage days={days} box={box} />
        ))}
      </node>
    </node>
    <button name="vipReward" size={[84, 96]} at={[196, -164]} onClick={on('clickShowVipTips')}>
      <Rays name="vipAnimationNode" size={[120, 120]} at={[0, 10]} />
      <Icon picture="widgets/chest" side={70} at={[0, 10]} />
      <Icon name="vipTodayCollectedMark" picture="theme/tick" side={44} at={[0, 10]} active={false} />
      <Text text="VIP奖励" at={[0, -38]} />
    </button>
    <TextButton
      name="oneKeyGetNode"
      text="一键领取"
      size={[164, 60]}
      at={[340, -164]}
      active={false}
      onClick={on('clickOneKeySign')}
    />
    <DoneMark name="oneKeyGetSignedNode" text="今日已签到" at={[340, -164]} active={false} />
    <button name="vipTipsNode" size={[1400, 700]} dips={false} active={false} onClick={on('clickHideVipTips')}>
      <Card tone="purple" size={[520, 170]} at={[100, -10]}>
        <Rich name="vipTipsLabel" color={colors.white} fontSize={22} lineHeight={36} size={[460, 0]} />
      </Card>
    </button>
  </node>
);
