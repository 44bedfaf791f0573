/*
 * Turns clicks and the back key on the lobby screen into views, changes of mode and the way to the
 * login. Many handlers merely open a view; others pick one by page, by the server's answer or by a
 * feature switch. One method folds the menu, the free panel and the icon groups when a click lands
 * elsewhere. Leaving runs from the back key through a question, and perhaps a last offer, to the
 * logout, with a global flag set on the way.
 */
import { VipDailyGiftViewConstantVals } from '@game/client/handle/layerScript/vipDailyGift/VipDailyGiftViewConstantVals';
import { SeasonConstanVals } from '@game/client/handle/Season/SeasonConstanVals';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { AnimationUtil } from '@game/client/util/Components/animation/AnimationUtil';
import { getMovePanelIsOpen } from '@game/client/util/Components/animation/panelSlides';
import { ConstantVals, MALLVIEWNAME } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { type Button, type ClickEvent, events } from '@game/engine';
import { arrangeScreen, chooseMode } from '../hallEvents';
import { HallActIconGroup } from '../icons/HallActIconGroup';
import { HallActIconListScript } from '../icons/HallActIconListScript';
import { isOn, open } from '@game/client/util/shorthands';
import { HallPrefabNodes } from './HallPrefabNodes';
import { publicId } from './playerCard';

const MENU_SECONDS = 0.2;
const MENU_OPEN_Y = 3;
const LAST_GIFT_DAY = 7;

/** What each button of the lobby screen does. */
export class HallPrefabButtons extends HallPrefabNodes {
  /**
   * The arrows in these fields take no parameter, so a click event handed to them can't slip into
   * `open` as an argument.
   */
  readonly onClickHead = () => open(Views.USERCENTER);
  readonly onClickMail = () => open(Views.MAIL);
  readonly onClickService = () => open(Views.CUSTOMSERVICEVIEW);
  readonly onClickSet = () => open(Views.SETTINGVIEW);
  readonly onClickGift = () => open(Views.GIFTLAYER);
  readonly onClickActivity = () => open(Views.ACTIVITY);
  readonly onClickFreeGold = () => open(Views.INVITEGIFT);
  readonly onClickRealName = () => open(Views.REALNAME);
  readonly onClickGiftCode = () => open(Views.GIFTCODE);
  readonly onClickRedPackYard = () => open(Views.REDPACKYARD);
  readonly onClickBackpack = () => open(Views.BAG);
  readonly onClickBank = () => open(Views.BANK);
  readonly onClickFishTest = () => open(Views.FISH_TEST_VIEW);
  readonly onClickTask = () => open(Views.TASK);
  readonly onClickChengJiu = () => open(Views.CHENGJIUMAINVIEW);
  readonly onClickShenQi = () => open(Views.SHENQILISTVIEW);
  readonly onClickSeason = () => open(Views.SEASON_1_ENTRANCE);
  readonly onClickSignIn = () => open(Views.SIGN);
  readonly onClickNotice = () => open(Views.NOTICEVIEW, { notice: true });
  readonly onClickCystal = () => open(Views.GIFTLAYER, { type: 'lq' });
  readonly onClickClub = () => chooseMode('club');

  get _leftActIconGroup(): HallActIconGroup {
    return this.node.component(HallActIconGroup);
  }

  onClickMall({ target }: ClickEvent, data: string): void {
    const page: MALLVIEWNAME = Number(data);
    if (page === MALLVIEWNAME.Recommon) return GameUtil.openMall();
    if (page === MALLVIEWNAME.Score) return GameUtil.openMallFor(PropId.SCORE);
    // Where coupons are offered, the bar shows those in the place of the diamonds.
    if (page === MALLVIEWNAME.Prop)
      return GameUtil.openMallFor(GameUtil.getTicketIsOpen() ? PropId.TICKET : PropId.DIAMOND);
    // Reached by any page other than the three above, also by a `data` that is no number, since
    // NaN equals none of them.
    if (!isOn('feature_vipEnterance')) return;
    GameUtil.unMadClick(target);
    open(VipDailyGiftViewConstantVals.MAIN);
  }

  async onClickRank(): Promise<void> {
    const ranks = await this.askLoginData(CmdCode.HALL_RANK_V2_VERSION, buildProto.HallRankV2TypeResp);
    // Without an answer nothing opens. Version 1 leads to the old list, and any other value, 0
    // included, to the new one.
    if (ranks) open(ranks.version === 1 ? Views.RANKLIST : Views.NEW_RANKLIST);
  }

  clickHonourNobleCb({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    open(Views.HONOUR_NOBLE);
  }

  onClickTopRightPanelBtnClick(): void {
    const menu = this.p_rightTopLyNode;
    const at = (y: number) => ({ x: menu.x, y });
    // The same call opens and closes the menu by moving it between two heights: for a menu 200
    // high these are 3 and 203. That is why `foldMenus` asks whether it is open before calling
    // this.
    AnimationUtil.instance.runMovePosition(menu, MENU_SECONDS, [at(MENU_OPEN_Y), at(MENU_OPEN_Y + menu.height)]);
  }

  onClickFreeIcon(): void {
    this.p_freePanelNode.active = !this.p_freePanelNode.active;
  }

  /** A click folds what other buttons have unfolded. An icon sees to the groups of icons itself. */
  foldMenus({ node }: Button): void {
    // The free icon is left out because its own handler flips the panel. Folding it here as well
    // would undo that click or make it open the panel again.
    if (node !== this.p_freeIconNode) this.p_freePanelNode.active = false;
    // Buttons directly in `rightTopBtnLayout` don't fold the menu, as a second toggle would
    // reverse one that such a button has started.
    if (getMovePanelIsOpen(this.p_rightTopLyNode) && node.parent !== this.rightTopBtnLayout.node)
      this.onClickTopRightPanelBtnClick();
    if (!node.getComponentInParents(HallActIconListScript)) this._leftActIconGroup.hideActGroup();
  }

  onClickCopyEvent(): void {
    void GameUtil.copyStr(publicId());
  }

  onClickBackMain(): void {
    events.emit(ConstantVals.HALLBACKMAIN);
    arrangeScreen({ bVisible: true });
    events.emit(SeasonConstanVals.Event.SeasonRoomSelectLoading, false);
    const { czlb, freeIcon } = GameUtil.globalDataInfo.groupActId;
    for (const groupId of [czlb, freeIcon]) this._leftActIconGroup.checkActGroupRedPointByGrupType(groupId);
    // `arrangeScreen` with only `bVisible` leaves the season button as it was, since
    // `ButtonRows.arrange` sets it just for a special view. It has to be hidden here.
    this.p_season.active = false;
  }

  /**
   * The back key leads from a page of rooms to the main area, and from there to the login. A player who has just closed
   * a view with it may have meant no more, so he is asked first.
   */
  onBackKey(wasBare: boolean): void {
    // The back button is active outside the main area, so its state tells where the player is. In
    // the main area, or right after a view was closed, the question comes instead.
    if (wasBare && this.backMainBtn.node.active) return this.onClickBackMain();
    void ResourceLoadUtil.openTipsTwo({ str: '要离开大厅，返回登录吗？', okCall: () => this.onBackLoginScene() });
  }

  /** A last offer may come first; its view emits `BACKLOGIN` when the player goes on. */
  onBackLoginScene(): void {
    const { nSevenDayGiftIndex, bShowTomorrowSevenDayGift } = GameUtil.globalDataInfo;
    // Set before the way is chosen, so it stays true while an offer is open and is cleared in
    // `backLogin`.
    GameUtil._bClickBackLogin = true;
    // An index of 6 can still bring the gift, 7 can't. The gift goes before the phone reminder, so
    // at most one of the two opens.
    if (nSevenDayGiftIndex < LAST_GIFT_DAY && bShowTomorrowSevenDayGift)
      open(Views.NEWUSERSEVENDAYGIFT, { bBack: true });
    else if (isOn('room_bindPhone') && !GameUtil.userInfo.mobilePhone) open(Views.BACKLOGINBINDPHONETIPS);
    else this.backLogin();
  }

  backLogin(): void {
    // The flag is cleared after this call, so `loginOut` still runs with it set.
    GameUtil.loginOut();
    GameUtil._bClickBackLogin = false;
  }
}
