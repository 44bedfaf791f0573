/*
 * Puts together the room's buttons and, in a separate layer, the way out. GameButtonLayer receives
 * its nodes by name, and most of those nodes come from the imported corners, so a rename there
 * must be repeated here. Each layer has its own auto-fire toggle with its own handler: one calls
 * GameButtonLayer, the other GameExitRoom. BossInstanceLayer reaches both layers by path, so their
 * names "gameBtnLayer" and "exitRoom" must stay as well.
 */
import { AutoFireToggle } from '@game/assets/fish/gameButton/parts/AutoFireToggle';
import { LeftEdge, plainActivityIcon } from '@game/assets/fish/gameButton/parts/LeftEdge';
import { poolGain, PrizePoolCorner } from '@game/assets/fish/gameButton/parts/PrizePoolCorner';
import { TaskCorner } from '@game/assets/fish/gameButton/parts/TaskCorner';
import pingView from '@game/assets/fish/gameButton/res/ping/pingView';
import { GameExitRoom } from '@game/client/handle/Game/btn/exit/GameExitRoom';
import { GameButtonLayer } from '@game/client/handle/Game/btn/GameButtonLayer';
import { call } from '@game/engine';
import { Layer } from './Layer';

/**
 * Several gift nodes are named twice, once in their own prop and once in hideLeftUiButton, and
 * both places must agree. "godwarActEntrance" starts empty and is anchored at its top, so entries
 * added to it run downwards from y 470 without moving the first one.
 */
export const ButtonLayer = () => (
  <Layer name="gameBtnLayer">
    <GameButtonLayer
      autoFishToggle="autoDoFish"
      payDoubleNode="payDouble"
      payThreeNode="payThree"
      newYearRDNode="newYearRD"
      giftBtnNode="discountGfitNode"
      hideLeftUiButton={['payBtn', 'vipDailyGiftNode', 'discountGfitNode', '347GiftNode', 'activityNode']}
      _vipDailyGiftNode="vipDailyGiftNode"
      _347GiftNode="347GiftNode"
      _act403Node="ACT403Node"
      _godwarActLayout="godwarActEntrance"
      activiytBtnRedPointNode="activityRedPoint"
      activityScrollView="activityList"
      activityItemLay="content"
      activityItemPre={plainActivityIcon}
      prizePoolAwardBG="stageMark"
      prizePoolAwardLab="stageText"
      prizePoolAddScore={poolGain}
      switchNode="switchToRoomPlay"
      gameTaskAwardAniNode="taskClaim"
      gametTaskAwardAniLightNode="taskLight"
      gameTaskNormalIconBGNode="normalIconBg"
      gameTaskAwardIconBGNode="awardIconBg"
      taskTitleLab="taskTitle"
      taskScoreLab="taskScore"
      taskStartPosNode="taskStartPos"
      taskFixStartPosNode="taskFixStartPos"
      taskEndPosNode="taskEndPos"
      taskStatusAni="taskStatus"
      taskHandNode="taskHand"
      frameBgSp="frameBg"
    />
    <node name="clock" at={[1062, 620]}>
      {pingView}
    </node>
    <TaskCorner />
    <LeftEdge />
    <PrizePoolCorner />
    <layout name="godwarActEntrance" type="column" anchor={[0.5, 1]} at={[930, 470]} />
    <AutoFireToggle onClick={call(GameButtonLayer, 'autFish', 'click')} />
  </Layer>
);

/** Apart from the button layer, so that a play which hides that layer still has a way out. */
export const SetCorner = () => (
  <Layer name="exitRoom">
    <GameExitRoom autoFishToggle="ownAutoFire" />
    <node name="setNode" />
    <AutoFireToggle name="ownAutoFire" active={false} onClick={call(GameExitRoom, 'autoFish')} />
  </Layer>
);
