import { XSHDRedType, XSHDView } from '@game/client/handle/layerScript/Activity/247/XSHDDefine';
import { listRequest } from '@game/client/handle/layerScript/Activity/centre/listRequest';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { MySdk } from '@game/client/sdk/MySdk';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals, POPVIEW_MESSAGE_LIST_ENUM as Place } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { tellLoginServer } from '@game/client/util/gameutil/send';
import type { MonthCardUse, PopViewEntry } from '@game/client/util/records/sessionShapes';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals as Views, type ViewDescriptor } from '@game/client/util/views/ViewConstantVals';
import { parseJson } from '@game/common/parseJson';
import { type BirthdayBenefitResp, buildProto, CmdCode, type LoginAwardResp } from '@game/common/proto';
import { host, log, scenes } from '@game/engine';
import { ask, closeViews, isOn, open } from '@game/client/util/shorthands';
import type { Adverts } from './Adverts';
import { ACTIVITY_ADVERTS, AdPopQueryInfo, GREETING_VIEWS } from './HallPrefabConstanVals';
import { type PopUp, QueuedQuestion } from './QueuedQuestion';

const UNLOCKING = { unLockPopViewAdList: true };
const BIND_PHONE_TEXT =
  '<color=#FFFFFF>        为了您的账号安全，请尽快绑定手机。绑定后可获得<color=#00ff00>超值幸运豆</color>奖励</c>';

const CARD_PLACES: Partial<Record<number, Place>> = {
  [BackpackManager.propNameList.EXPERIENCEMONTHCARD]: Place.EXPERIENCEMONTHCARD,
  [BackpackManager.propNameList.WeekCard]: Place.WEEKMONTHCARD,
};
const ADVERT_PLACES = new Map([
  [Views.REDPACKCOMINGAD, Place.REDPACKCOMINGAD],
  [Views.RICHMANAD, Place.RICHMANAD],
]);

const FOR_THE_LOGIN = [Place.AD, Place.BIGAD, ...ADVERT_PLACES.values(), Place.PROMOTIONAL_ACTIVITIES];

const showing =
  (view: ViewDescriptor, data?: object): PopUp =>
  () =>
    open(view, { ...data, ...UNLOCKING });

/** The condition is tested when the entry's turn has come. */
function queueIf(place: Place, isDue: () => unknown, popUp: PopUp): void {
  GameUtil.pushAdViewToList(place, () => (isDue() ? popUp() : GameUtil.setPopViewAdListUnLock()));
}

/** A step that opens nothing itself. */
function queueStep(place: Place, step: () => void): void {
  GameUtil.pushAdViewToList(place, () => {
    step();
    GameUtil.setPopViewAdListUnLock();
  });
}

export function queueAfterLogin(adverts: Adverts): void {
  const state = GameUtil.globalDataInfo;
  state.backLoginShowAdList.NEWUSERGIFT = false;
  // A newcomer's gift may have led him to a room before the queue could run. All of it is added anew here.
  state.popViewAdList = [];
  GameUtil.setPopViewAdListLock();
  addBindPhonToPopView();
  queryClientNeed();
  queueIf(Place.SIGN, () => GameUtil.userInfo.isFirstLogin === 1, showing(Views.SIGN));
  queueFirstCharge();
  if (MySdk.ins.getIsQzone()) queueQzoneOffers();
  queueIf(
    Place.AD,
    () => adverts.hasPages,
    () => adverts.showPages({ isQueued: true }),
  );
  queueStep(Place.BIGAD, queueActivityAdverts);
  if (isOn('feature_room_huodong')) queueCentre();
  queueServerNotices();
}

export function queueAfterRoom(): void {
  dropAdverts();
  const waiting = GameUtil.globalDataInfo.popViewAdList.splice(0);
  const {
    bNewPlayerGuide,
    isPopLuckyGoldFrog,
    backLoginShowAdList: shown,
    leftActShowInGame,
  } = GameUtil.globalDataInfo;
  if (host.storage.getItem(ConstantVals.NEWUSERFIRSTLOGIN) !== null && !bNewPlayerGuide) {
    host.storage.removeItem(ConstantVals.NEWUSERFIRSTLOGIN);
    addBindPhonToPopView();
  }
  queueFirstCharge();
  if (isPopLuckyGoldFrog) GameUtil.pushAdViewToList(Place.NOTHING, showing(Views.ACTIVITY_348));
  if (!shown.XINSHOUTOMORROW) queueTomorrowTreasure();
  if (leftActShowInGame.some(({ type }) => type === XSHDRedType.ACT_TYPE)) queueNoviceEvent();
  keepWaiting(waiting);
}

/** The adverts and the centre are for the login alone. A newcomer whose guide has just ended has enough else to see. */
export function dropAdverts(): void {
  const state = GameUtil.globalDataInfo;
  state.popViewAdList = state.popViewAdList.filter(({ type }) => !FOR_THE_LOGIN.includes(type));
}

/**
 * Puts back what still waits from the login: the guide may have led a newcomer to a room before that queue could run.
 * What has been added anew doesn't come twice.
 */
function keepWaiting(waiting: readonly PopViewEntry[]): void {
  const { popViewAdList: queue } = GameUtil.globalDataInfo;
  const settled = new Set(queue.map(({ type }) => type));
  settled.delete(Place.NOTHING);
  queue.push(...waiting.filter(({ type }) => !settled.has(type)));
}

function addBindPhonToPopView(): void {
  GameUtil.pushAdViewToList(Place.BINDPHONE, () => {
    const closeCall = GameUtil.setPopViewAdListDelayUnLock;
    if (GameUtil.userInfo.mobilePhone || !GameUtil.getKlBindPhone()) return closeCall();
    const okCall = () => open(Views.BINDINGPHONE, { isAdComing: true });
    return ResourceLoadUtil.openMessageBlueBox({ str: BIND_PHONE_TEXT, okCall, closeCall });
  });
}

/** The reply names the cards that are in use. */
function queryClientNeed(): void {
  ask(CmdCode.QUERY_CLIENT_NEED);
}

/** Queues the daily award of each card that is in use. */
export function monthCardPares(config: ReadonlyMap<string, string>): void {
  const text = config.get('month_card_props');
  if (!text) return;
  const cards = parseJson<MonthCardUse[]>(text);
  if (!Array.isArray(cards)) return log.warn('monthCardPares error:', text);
  const state = GameUtil.globalDataInfo;
  state.monthUseData = cards;
  cards.forEach((card, index) => {
    if (card?.isUse !== 1 || card.daysRemaining < 0) return;
    // After a lost line the server names the card again, though its first entry may still wait here.
    const isDue = () => state.monthUseData?.[index]?.isUse === 1;
    queueIf(CARD_PLACES[card.itemId] ?? Place.MONTHCARD, isDue, () => open(Views.MONTHCARDUSE, index));
  });
}

export function queueLoginAwards({ itemList }: LoginAwardResp): void {
  for (const resp of itemList) {
    const view = AdPopQueryInfo.find(({ type }) => type === resp.awardType)?.viewName;
    if (view && resp.awards.length > 0) GameUtil.pushAdViewToList(Place.NOTHING, showing(view, { ad: true, resp }));
  }
}

/** Offers the first charge, but not in the session of a newcomer's guide, which makes the offer itself at its end. */
function queueFirstCharge(): void {
  const isDue = () => {
    const { bNewPlayerGuide, backLoginShowAdList: shown } = GameUtil.globalDataInfo;
    return !GameUtil.userInfo.firstChargeDone && !bNewPlayerGuide && !shown.FIRSTCHARGE;
  };
  queueIf(Place.FIRSTPAY, isDue, () => GameUtil.popFirstChargeGiftView(UNLOCKING));
}

/** Players of the QQ-zone host have a first charge of their own, and another gift on each day that they come. */
function queueQzoneOffers(): void {
  const str = '分享给好友，今日奖励<color=#d9342b>翻倍</c>！';
  if (GameUtil.userInfo.isFirstLogin === 1)
    GameUtil.pushAdViewToList(Place.NOTHING, showing(Views.QQZONESIGNTIPSVIEW, { str }));
  QueuedQuestion.queue(
    Place.NOTHING,
    CmdCode.LOGIN_SERVER_SUPER_CHARGE,
    buildProto.LoginServerSuperChargeInfoResp,
    ({ awards }) => awards.length > 0 && showing(Views.QQZONEFIRSTRECHARGE),
  );
}

function queueActivityAdverts(): void {
  for (const { data: activityInfo, viewName: view } of GameUtil.getActInfo(ACTIVITY_ADVERTS)) {
    const isRunning = () => GameUtil.getActIsOpen(activityInfo.type);
    queueIf(ADVERT_PLACES.get(view) ?? Place.BIGAD, isRunning, showing(view, { ad: true, activityInfo }));
  }
}

/** Nobody is invited to an activity that is over. */
export function closeAdvertsOf(activity: number): void {
  const posters = ACTIVITY_ADVERTS.filter(({ viewName }) => !GREETING_VIEWS.includes(viewName));
  closeViews(...posters.filter(({ type }) => type === activity).map(({ viewName }) => viewName));
}

/** Asks first, since an empty centre would only flash by and take a touch with it. */
function queueCentre(): void {
  QueuedQuestion.queue(
    Place.PROMOTIONAL_ACTIVITIES,
    CmdCode.LOGIN_SERVER_ACTIVITY_LIST,
    buildProto.LoginServerActivityListResp,
    ({ data }) => Boolean(parseJson<unknown[]>(data)?.length) && (() => open(Views.ACTIVITY, { ad: true })),
    buildProto.LoginServerActivityListReq,
    listRequest(),
  );
}

function queueServerNotices(): void {
  const typeList = AdPopQueryInfo.map(({ type }) => type);
  QueuedQuestion.queue(
    Place.HAPPYBIRTHDAY,
    CmdCode.BIRTHDAY_BENEFITS,
    buildProto.BirthdayBenefitResp,
    resp => resp.hasBirthAward > 0 && (() => showBirthday(resp)),
  );
  queueStep(Place.NOTHING, () => tellLoginServer(CmdCode.LOGIN_AWARD, buildProto.LoginAwardReq, { typeList }));
  QueuedQuestion.queue(
    Place.NOTHING,
    CmdCode.SAN_CHONG_LI_MAIN_PAGE,
    buildProto.SanChongLiHomePageResp,
    ({ leftMinutes }) => leftMinutes > 0 && showing(Views.ACTIVITY_329),
  );
  QueuedQuestion.queue(
    Place.NOTHING,
    CmdCode.SHEN_QI_SUPPLY,
    buildProto.ShenQiSupplyPage,
    supply => supply.sqId > 0 && showing(Views.SHENQILOGINVIEW, supply),
  );
}

function showBirthday(resp: BirthdayBenefitResp): void {
  const data = { resp, call: GameUtil.setPopViewAdListDelayUnLock, ...UNLOCKING };
  void PopLayerManger.popView(Views.HAPPYBIRTHDAYVIEW, data, scenes.current);
}

function queueTomorrowTreasure(): void {
  const { NEW_USER_TOMORROW_TREASURE } = CmdCode;
  QueuedQuestion.queue(
    Place.XINSHOUTOMORROWAWARD,
    NEW_USER_TOMORROW_TREASURE,
    buildProto.NewUserTomorrowTreasure,
    resp => {
      GameUtil.globalDataInfo.backLoginShowAdList.XINSHOUTOMORROW = true;
      return resp.isFirst !== 0 && showing(Views.TOMORROWLOGINAWARD);
    },
  );
}

function queueNoviceEvent(): void {
  const shown = GameUtil.globalDataInfo.backLoginShowAdList;
  const show = () => {
    shown.XINSHOUFULI = true;
    open(XSHDView.MainView, UNLOCKING);
  };
  queueIf(Place.XINSHOUFULI, () => !shown.XINSHOUFULI, show);
}
