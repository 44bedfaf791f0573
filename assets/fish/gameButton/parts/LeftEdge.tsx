/*
 * Lays out the icons down the left edge of the screen: the shop, the activities, the gift and the
 * offers, with room for special icons. Most presses go to GameButtonLayer, while the gift and the
 * offers answer to scripts of their own. Activities and offers unfold to the right inside masks,
 * which cut off whatever lies outside their window. Many nodes start inactive and wait for a
 * script to show them, so a missing icon is often just a hidden one.
 */
import { colors, Digits, Icon, RedDot, SignButton, Toast } from '@game/assets/theme';
import { Spin } from '@game/assets/theme/Spin';
import { LIST_WIDTH } from '@game/client/handle/Game/btn/activity/ActivityList';
import { GameButtonLayer } from '@game/client/handle/Game/btn/GameButtonLayer';
import { LEFT_COLUMN, OFFERS_X } from '@game/client/handle/Game/btn/layer/LeftColumn';
import { TeHuilLiBaoBtn } from '@game/client/handle/Game/btn/TeHuilLiBaoBtn';
import { ActivityIconItemScript } from '@game/client/handle/layerScript/Activity/ActivityIconItemScript';
import { RedPointScript } from '@game/client/util/redpoint/RedPointScript';
import { Animation, Button, call, Sprite, Widget } from '@game/engine';
import { sway, throb } from './clips';
import { DiscountGift } from './DiscountGift';
import { RingName, SideButton } from './SideButton';

const ART = 'fish/gameButton/res/';
/**
 * Centre of the column; the offers' button and the row of special icons are reckoned from it too.
 */
const X = 44;
/**
 * Shared by the window, the list and its background, so that the mask cuts nothing off above or
 * below.
 */
const LIST_HEIGHT = 96;
/** Evenly between missiles and lamps. The gift is often hidden, so it starts below the activities and leaves no gap. */
const START_Y = { pay: 428, activity: 350, gift: 261 };
/** The activities unfold a little lower than their button, to cover less of the special icons. */
const LIST_Y = -20;
/** Keeps the special icons clear of the scrolling notices. */
const BELOW_NEWS = -40;
/** From the offers' node to their button, which so comes to stand in the column after the first charge. */
const OFFERS_BUTTON_X = X - OFFERS_X;
/** It is larger than the gift, whose place its node takes, and so stands midway between its neighbours. */
const OFFERS_BUTTON_Y = 10;

/**
 * Upper right of the button's middle, the same for the plain dots and the noble one.
 */
const DOT = [24, 28] as const;
/**
 * Starts hidden. The noble dot doesn't use this: it starts active and carries its own
 * RedPointScript.
 */
const Dot = ({ name }: { name: string }) => <RedDot name={name} at={DOT} active={false} />;

/**
 * The `.` binds the button's own node, which serves both as the thing to press and as the picture.
 * `contain` fits pictures of other proportions into the 80 square, the size that the empty places
 * in the special row also have.
 */
export const plainActivityIcon = (
  <button name="activityItem" size={[80, 80]} sizeMode="contain" onClick={call(ActivityIconItemScript, 'onClickIcon')}>
    <ActivityIconItemScript iconBtn="." iconSp="." redPointNode="red_point" />
    <Dot name="red_point" />
  </button>
);

/**
 * The list waits one full LIST_WIDTH to the left of its window, inactive and outside the mask, and
 * is in view at x 0. With the parent at 44, the window begins at 44 + 38 = 82, beside the button
 * rather than under it. The background is pinned to all four sides at zIndex -2, behind the icons.
 * The online button's clips don't play on load: `waiting` and `ready` must be started by name.
 */
const ActivityList = () => (
  <mask name="activityWindow" anchor={[0, 0.5]} at={[38, LIST_Y]} size={[LIST_WIDTH, LIST_HEIGHT]}>
    <scrollView
      name="activityList"
      direction="horizontal"
      anchor={[0, 0.5]}
      at={[-LIST_WIDTH, 0]}
      size={[LIST_WIDTH, LIST_HEIGHT]}
      active={false}
    >
      <Toast size={[LIST_WIDTH, LIST_HEIGHT]} zIndex={-2}>
        <Widget left={0} right={0} top={0} bottom={0} />
      </Toast>
      <layout name="content" type="row" gap={8} padding={10}>
        <SideButton
          name="onlineBtn"
          icon={`${ART}online`}
          text="在线奖励"
          onClick={call(GameButtonLayer, 'onlineEvent')}
        >
          <Animation clips={[sway('waiting', 'icon', 4), throb('ready', 'icon')]} />
          <sprite
            name="timeFrame"
            spriteFrame="theme/round"
            color={colors.night}
            size={[104, 36]}
            scale={0.76}
            at={[0, -22]}
            active={false}
          >
            <Digits name="onlineTimeLab" fontSize={26} />
          </sprite>
          <Dot name="red_point" />
        </SideButton>
        <SideButton
          name="everyDayTask"
          icon={`${ART}dailyTask`}
          text="任务"
          onClick={call(GameButtonLayer, 'everyDayTaskClick')}
        />
        <button name="honurNoble" size={[76, 76]} active={false} onClick={call(GameButtonLayer, 'clickNobleIconCb')}>
          <sprite name="ring" spriteFrame={`${ART}emptyRing`} />
          <Icon side={46} at={[0, 8]} />
          <RingName text="贵族" />
          <RedDot name="nobleRp" at={DOT}>
            <RedPointScript />
          </RedDot>
        </button>
      </layout>
    </scrollView>
  </mask>
);

/**
 * The node starts hidden as a whole. Its button ends up at (OFFERS_X + 84) + (44 - OFFERS_X) =
 * 128, whatever OFFERS_X is, and at a height of 261 + 10 = 271. The mask begins 38 further right,
 * so the panel comes out from beside the button. `offerIcons` is empty here and is handed to the
 * script as its content node. The sprite and button directly inside `offerPanel` belong to the
 * panel itself, so a press on its background calls `bgBlick`.
 */
const SpecialOffers = () => (
  <node name="347GiftNode" at={[OFFERS_X + 84, START_Y.gift]} active={false}>
    <TeHuilLiBaoBtn p_panelNode="offerPanel" p_contentNode="offerIcons" />
    <mask anchor={[0, 0.5]} at={[OFFERS_BUTTON_X + 38, OFFERS_BUTTON_Y]} size={[LIST_WIDTH, LIST_HEIGHT]}>
      <layout name="offerPanel" anchor={[0, 0.5]}>
        <Sprite spriteFrame="theme/toast" sizeMode="custom" />
        <Button dips={false} onClick={call(TeHuilLiBaoBtn, 'bgBlick')} />
        <layout name="offerIcons" gap={8} padding={8} />
      </layout>
    </mask>
    <SideButton
      name="offersBtn"
      icon={`${ART}offers`}
      text="特惠"
      at={[OFFERS_BUTTON_X, OFFERS_BUTTON_Y]}
      onClick={call(TeHuilLiBaoBtn, 'movePanel')}
    />
  </node>
);

/** The column of icons down the left edge, and the places that activities and offers fill. */
export const LeftEdge = () => (
  <node name="leftEdge">
    <SideButton
      name="payBtn"
      icon={`${ART}mall`}
      text="商城"
      at={[X, START_Y.pay]}
      onClick={call(GameButtonLayer, 'payBtnEvent')}
    >
      <Animation clips={[sway('idle', 'icon', 5)]} playOnLoad />
      <sprite name="light1" spriteFrame="theme/rays" color={colors.gold} size={[120, 120]} zIndex={-1}>
        <Spin degreesPerSecond={360 / 7} />
      </sprite>
      <sprite name="light2" spriteFrame="theme/rays" size={[100, 100]} zIndex={-1}>
        <Spin degreesPerSecond={-360 / 7} />
      </sprite>
      <sprite name="payDouble" spriteFrame={`${ART}payDouble`} at={[22, 32]}>
        <RedPointScript />
      </sprite>
      <sprite name="payThree" spriteFrame={`${ART}payThree`} at={[22, 32]}>
        <RedPointScript />
      </sprite>
      <sprite name="newYearRD" spriteFrame={`${ART}redPacket`} at={[24, 28]} active={false} />
    </SideButton>
    <node name="vipDailyGiftNode" at={[X + 84, START_Y.pay]} />
    <DiscountGift at={[X, START_Y.gift]} />
    <SpecialOffers />
    <node name="specialIcons" at={[0, BELOW_NEWS]}>
      <layout name="ACT403Node" type="row" gap={4} anchor={[0, 1]} at={[X + 44, LEFT_COLUMN.specialRow]}>
        <node name="empty1" size={[80, 80]} active={false} />
        <node name="empty2" size={[80, 80]} active={false} />
      </layout>
    </node>
    <node name="activityNode" at={[X, START_Y.activity]}>
      <ActivityList />
      <SideButton
        name="activityBtn"
        icon={`${ART}activity`}
        text="活动"
        onClick={call(GameButtonLayer, 'onClickActivity')}
      >
        <Animation clips={[sway('idle', 'icon', 7)]} playOnLoad />
        <Dot name="activityRedPoint" />
      </SideButton>
    </node>
    <SignButton sign="left" name="hideUiButton" side={44} at={[X, 180]} active={false} />
  </node>
);
