/*
 * Shows module steps and prop introductions on one layer. `onDealGuide` stores the guide, hides
 * the hall's side lists if they are showing and speaks, then either fills the prop panel or picks
 * a row by id: the lobby's rows come before the room's, and an id in neither gets a step that
 * closes on a touch. Touches reach the step by way of a global event. The panel's buttons end in
 * `onClickGo`, which relies on what `onDealGuide` has stored.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals, UNLOCK_NEW_MODEL_ENUM } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { inHall } from '@game/client/util/gameutil/jump';
import { isInHall, isInRoom, open } from '@game/client/util/shorthands';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { UNLOCK_CARDS } from '@game/common/data/arena';
import { CONTRIBUTION, PanelKind } from '@game/common/data/guides';
import { PropId } from '@game/common/data/props';
import type { Newbie2PropGuide } from '@game/common/proto';
import { act, bind, events, Label, log, Node, type Point, Sprite, type TouchEvent } from '@game/engine';
import { GuideGlobalData } from './GuideGlobalData';
import { GuideLayer } from './GuideLayer';
import { reportPropGuide } from './reports';
import { LOBBY_STEPS } from './steps/lobbyGuides';
import { close, type ModuleLayer, type ModuleStep } from './steps/ModuleStep';
import { ROOM_STEPS } from './steps/roomGuides';
import { speak } from './voice';

const FIRST_BOSS_STEP = 11701;
/** By the number of lines. */
const BOSS_TIP_HEIGHTS = [60, 75, 90];
const PROP_PANEL: ModuleStep = { says: 'frame', dims: true, hintless: true };
/**
 * Overshoots to 1.2 before it settles at 1, so the panel seems to spring open.
 */
const POP = act.sequence(act.scaleTo(0.15, 1.2), act.scaleTo(0.05, 1));

/** The arena takes a higher level and more match cards than a match does. */
const unlocksArena = () =>
  GameUtil.getModuleUnlocked(UNLOCK_NEW_MODEL_ENUM.ROOM_MATCH) && GameUtil.userInfo.matchCardPrimary >= UNLOCK_CARDS;

/** Where in the hall a prop is used. */
const HALL_PLACES: Partial<Record<number, () => void>> = {
  [PropId.CRYSTAL]: () => open(ViewConstantVals.DRAGONTREASURE),
  // The choice is made when the button is pressed, not when the panel is filled. A player with the
  // match room unlocked but fewer than `UNLOCK_CARDS` cards goes to the matches.
  [PropId.MATCH_CARD]: () =>
    events.emit(ConstantVals.HALLROOMITEMCLICK, { type: unlocksArena() ? 'arena' : 'matches' }),
  [PropId.HOUSE_CARD]: () => events.emit(ConstantVals.HALLROOMITEMCLICK, { type: 'personal' }),
};
/** No player is led out of a room for these. */
const OFFERED_IN_HALL: number[] = [PropId.CRYSTAL, PropId.MATCH_CARD];

/** Introduces a feature the first time the player reaches it, and a prop the first time he gets it. */
export class ModuleGuideLayerScript extends GuideLayer implements ModuleLayer {
  propGuideNode = bind(Node);

  _guideID = 0;
  /**
   * Null for a plain module step; `onClickGo` tells the two cases apart by it.
   */
  private _propGuideInfo: Newbie2PropGuide | null = null;
  /** The layer has hidden the hall's side lists. */
  private _bSetHallAct = false;

  override onLoad(): void {
    super.onLoad();
    const { MODULEGUIDELAYERTOUCHSTART } = ConstantVals;
    // A touch whose target is a child of the layer isn't passed on, so pressing a panel button
    // doesn't also count as touching the step.
    this.node.on(
      'touchStart',
      ({ target, point }: TouchEvent) => target === this.node && events.emit(MODULEGUIDELAYERTOUCHSTART, point),
      this,
    );
    events.on(MODULEGUIDELAYERTOUCHSTART, this.layerTouchStart, this);
  }

  onDealGuide(guideID: number, text = '', propGuide?: Newbie2PropGuide): void {
    log.info('module guide', guideID, text);
    if (GameUtil.globalDataInfo.bShowHallAct) {
      // Never cleared again: if a second guide comes to this layer when the lists are already
      // hidden, closing it still brings them back.
      this._bSetHallAct = true;
      events.emit(ConstantVals.HIDEHALLPREFABSOMEBTN, { bVisible: false });
    }
    this._guideID = guideID;
    this._propGuideInfo = propGuide ?? null;
    speak(guideID);
    if (propGuide) return this.introduce(propGuide);
    // Only ids from 11701 up get a height by their lines: two lines give index 1 and so 75, and
    // five are capped at three and give 90.
    const height = guideID >= FIRST_BOSS_STEP ? BOSS_TIP_HEIGHTS[Math.min(text.split('\n').length, 3) - 1] : undefined;
    // The lobby's views can be opened in a room, too.
    const ofView = LOBBY_STEPS[guideID] && { ...LOBBY_STEPS[guideID], overView: true };
    this.show(ofView ?? ROOM_STEPS[guideID] ?? { touched: close }, text, height);
  }

  layerTouchStart(point: Point): void {
    this.touch(point);
  }

  onShowPropGuide({ propId, button }: Pick<Newbie2PropGuide, 'propId' | 'button'>): void {
    const panel = this.propGuideNode;
    const icon = panel.get('iconSp', Sprite);
    const isContribution = propId === CONTRIBUTION;
    // Crystal and match card lead on only while the player is in the hall. For other props the
    // panel's kind decides, and each kind but `acknowledge` leads on. Just one of the two buttons
    // is then shown.
    const leadsOn = OFFERED_IN_HALL.includes(propId) ? isInHall() : button !== PanelKind.acknowledge;
    if (isContribution) void this.loadSpriteFrame(`fish/bag/icon/${CONTRIBUTION}`, icon);
    else void BackpackManager.setSpriteFrameForItemId(this, propId, icon);
    panel.get('iconName', Label).string = isContribution ? '贡献度' : BackpackManager.getItemInfoForID(propId).sName;
    panel.get('goBtn').active = leadsOn;
    panel.get('sureBtn').active = !leadsOn;
    panel.active = true;
    panel.scale = 0.1;
    panel.run(POP);
  }

  /** The prop panel's buttons: "go", "sure" or "close". */
  onClickGo(_event: unknown, choice: string): void {
    const guide = this._propGuideInfo;
    // Without a prop the press belongs to a plain step, and the next id follows, such as 11303
    // after 11302.
    if (!guide) return this.goTo(this._guideID + 1);
    if (choice === 'go') return this.leadOn(guide);
    this.onCloseView();
    GameUtil.onDealNextPropGuide();
  }

  override onCloseView(): void {
    if (this._bSetHallAct) events.emit(ConstantVals.HIDEHALLPREFABSOMEBTN, { bVisible: true });
    super.onCloseView();
  }

  protected dispatch(id: number): void {
    LoginManger.onDealModuleGuide(id);
  }

  private introduce(guide: Newbie2PropGuide): void {
    this.show(PROP_PANEL, guide.text);
    this.onShowPropGuide(guide);
    reportPropGuide(guide.guideId);
  }

  private leadOn({ guideId, propId, button, moduleGuideId }: Newbie2PropGuide): void {
    PopLayerManger.closeAllPopView();
    // Choosing to go empties the list of prop guides, while "sure" and "close" ask for the next
    // one.
    GuideGlobalData.ins._propGuideList = [];
    const place = HALL_PLACES[propId];
    // A place in the hall wins over the panel's kind, so a prop listed in `HALL_PLACES` goes there
    // even if its kind is `toRoom`.
    if (!place && button === PanelKind.toRoom) return this.leadToRoomGuide(guideId, moduleGuideId);
    reportPropGuide(guideId);
    this.onCloseView();
    // Without a place, only a `toHall` panel makes the player leave, and only if he isn't in the
    // hall yet; any kind left over just closes.
    if (place) inHall(place);
    else if (button === PanelKind.toHall && !isInHall()) GameUtil.leaveFor(GameUtil.gameBackHall);
  }

  private leadToRoomGuide(guideId: number, moduleGuideId: number): void {
    // Inside a room the module guide can start at once. Elsewhere its id is stored first, and only
    // then is a room asked for.
    if (isInRoom()) {
      this.onCloseView();
      return this.dispatch(moduleGuideId);
    }
    // The room's skill bar starts the remembered guide.
    GameUtil.globalDataInfo.nModuleGuideID = moduleGuideId;
    reportPropGuide(guideId);
    GameUtil.queryGameRoomReCommend(true);
  }
}
