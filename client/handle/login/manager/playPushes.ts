import { ask, closeViews, isInScene } from '@game/client/util/shorthands';
import { CallLasts, TOO_LATE } from '@game/common/data/calls';
import { Role } from '@game/common/data/activity334';
import { BATTLE_MS } from '@game/common/data/northSea';
import { appState, clock, events, scenes } from '@game/engine';
import { buildProto, CmdCode } from '@game/common/proto';
import type {
  BossBeginAlertResp,
  LoginServerMatchBeginResp,
  MessageType,
  MissedCall,
  NobleNoticeRes,
} from '@game/common/proto';
import { BingXueViewConstantVals } from '@game/client/handle/layerScript/Activity/334/BingXueConstanVals';
import { conversionView } from '@game/client/handle/layerScript/ShanHaiChuMo/conversionView';
import { NobleNotifyManager } from '@game/client/handle/layerScript/HonourNoble/NobleNotifyManager';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals, PaoMaDengConfig } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { isSeatInPlay } from '@game/client/util/lostAnswers';
import { services } from '@game/client/util/services';
import { sessionState } from '@game/client/util/sessionState';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { briefTip } from '@game/client/util/tips/briefTip';
import { explainOnArrival } from '@game/client/util/tips/lineLost';
import { isPlayUp, openViews } from '@game/client/util/views/viewStack';
import { type ViewDescriptor, ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import type { LoginManger } from '../LoginManger';
import { isLuckyBagRoundOn, luckyBagPaid, settleLuckyBagRound } from './luckyBagRound';
import { push, type Push, signal } from './push';
import { setOffSuperFirework } from './setOffSuperFirework';

const LOOK_MS = 500;
const PrivateRoomPrompt = { invitation: 1, application: 2 } as const;

/** The visitors to his private room about whom the player is being asked. */
const door = sessionState(() => ({ visitors: new Set<number>() }));

/** On the way to another scene. A view that opens now would go with this one. */
const isOnTheWay = () =>
  !scenes.canvas || [ConstantVals.LONGINSCENENAME, ConstantVals.LOADINGSCENENAME].some(isInScene);

/** Waits until nothing is in the way, unless the session ends before. The action is told how long that took. */
function onceFree(isInTheWay: () => boolean, action: (waitedMs: number) => unknown): void {
  const [since, session] = [clock.elapsed(), GameUtil.globalDataInfo];
  const look = (): void => {
    if (session !== GameUtil.globalDataInfo) return;
    if (isInTheWay()) clock.setTimeout(look, LOOK_MS);
    else action(clock.elapsed() - since);
  };
  look();
}

/**
 * Runs the action as soon as a scene stands, even during a play: for a match that the player has paid for, for a short
 * tip, and for whatever ends his play.
 */
export const onceThere = (action: (waitedMs: number) => unknown): void => onceFree(isOnTheWay, action);

type Open<T> = (message: T, manager: LoginManger, waitedMs: number) => unknown;

/** The lucky-bag game and a match: each second counts in them, and both are over in a few minutes. */
const isInShortGame = () => isInScene(ConstantVals.QMFDSCENE) || GameUtil.isInMatch();

/** News of other players may cover none of these contests. */
const isContesting = () => isInShortGame() || GameUtil.isInContest();

const isInPlay = () => isInShortGame() || isPlayUp() || isSeatInPlay();

const isOutOfSight = () =>
  appState.hidden || isOnTheWay() || isInPlay() || GameUtil.globalDataInfo.bShowModuleGuideLayer;

/**
 * Runs the action as soon as the player can see what it opens, since his time to answer begins then. It covers neither
 * a play that he is in the middle of nor a guide's words.
 */
const onceInSight = (action: (waitedMs: number) => unknown): void => onceFree(isOutOfSight, action);

const BOSS_CALLS: readonly ViewDescriptor[] = [Views.BOSSWARSTARTTIPS, Views.WORLDBOSSSTARTTIPS];

/**
 * The views that call the player to a play, the shortest play first. He answers one at a time: a call waits while one
 * from further up this list is open, and covers one from further down. So he plays a lucky bag of a minute and a half
 * before he fights the boss, who stays longer.
 */
const CALLS: readonly ViewDescriptor[] = [
  Views.MATCHSTARTTIPSVIEW,
  Views.PRIVATEHOUSEPOPAPPLAY,
  BingXueViewConstantVals.PKLayer,
  Views.QMFDSTARTTIPS,
  ...BOSS_CALLS,
];

/** Whether a shorter play comes first. A boss stays long enough to wait for the end of another fight, too. */
function isOtherPlayFirst(view: ViewDescriptor): boolean {
  const shorter = CALLS.slice(0, CALLS.indexOf(view));
  const isCalled = [...openViews].some(
    ({ descriptor, state }) => state !== 'abandoned' && shorter.includes(descriptor),
  );
  return isCalled || (BOSS_CALLS.includes(view) && GameUtil.isInContest());
}

/** A push that calls the player to something, or tells him what comes only once. It waits until he can see it. */
const call = <T>(cmd: number, type: MessageType<T>, open: Open<T>): Push =>
  push(cmd, type, (message, manager) => onceInSight(waitedMs => open(message, manager, waitedMs)));

/**
 * Calls the player to a play. The call closes when it is too late to come, as for a player who has left the page open.
 * If it goes because he has followed another call to another scene, it comes again there: only his answer ends it, or a
 * caller that closes the view.
 */
function callFor<T>(
  play: keyof typeof CallLasts,
  { secondsLeft }: MissedCall,
  view: ViewDescriptor<T>,
  data: T,
  isStillOn = () => true,
): void {
  const endsAt = clock.elapsed() + (secondsLeft * 1000 || CallLasts[play]);
  const session = GameUtil.globalDataInfo;
  const open = async (): Promise<void> => {
    const msLeft = endsAt - clock.elapsed();
    if (msLeft <= 0 || session !== GameUtil.globalDataInfo || !isStillOn()) return;
    const scene = scenes.current;
    const end = clock.setTimeout(() => closeViews(view), msLeft);
    const gone = PopLayerManger.popView(view, data);
    const shown = [...openViews].findLast(({ descriptor }) => descriptor === view);
    await gone;
    end.cancel();
    if (shown && shown.state !== 'closing' && scene !== scenes.current) openInOrder();
  };
  const openInOrder = () => onceFree(() => isOutOfSight() || isOtherPlayFirst(view), open);
  openInOrder();
}

interface BossCall extends MissedCall {
  serverId: number;
}

/**
 * The newest message about each boss, by the number of his room. If he falls before the time is up, this withdraws a
 * call that still waits.
 */
const bosses = sessionState(() => ({ heard: new Map<number, BossCall>() }));

/** Notes the message, and gives a function that tells whether its call still holds. */
function hear(boss: BossCall): () => boolean {
  bosses.heard.set(boss.serverId, boss);
  return () => boss.secondsLeft !== TOO_LATE && bosses.heard.get(boss.serverId) === boss;
}

function callToBoss(cmd: number, play: keyof typeof CallLasts, view: ViewDescriptor<BossBeginAlertResp>): Push {
  return push(cmd, buildProto.BossBeginAlertResp, boss => {
    const isStillOn = hear(boss);
    ask(CmdCode.LABOUR_UNION_WELFARE_PAGE);
    if (isStillOn()) callFor(play, boss, view, boss, isStillOn);
    else closeViews(view);
  });
}

events.on(ConstantVals.SMALLGAMELOST, () => {
  explainOnArrival();
  // The round goes on without the player, whose call to it is over. So he is called again.
  const { leftTime: secondsLeft } = GameUtil.globalDataInfo._qmfdInfo;
  if (isLuckyBagRoundOn()) callFor('luckyBag', { secondsLeft }, Views.QMFDSTARTTIPS, undefined, isLuckyBagRoundOn);
});

/** Matches, invitations and events that must reach the player wherever he is. */
export const playPushes: Push[] = [
  push(CmdCode.LOGINSERVER_MATCH_BEGIN, buildProto.LoginServerMatchBeginResp, beginMatch),
  // A match that began while the player was away.
  push(CmdCode.LOGINSERVER_MATCH_BEGIN_PULL, buildProto.LoginServerUserLoginMatchPullResp, ({ lst: [match] }) => {
    if (match) beginMatch(match);
  }),

  call(CmdCode.SEND_APPLY_INFO, buildProto.PrivApplyInfo, async (resp, _manager, waitedMs) => {
    const { inviteduid } = resp;
    // A visitor may have knocked twice while the owner looked away.
    if (waitedMs > CallLasts.privateRoom || door.visitors.has(inviteduid)) return;
    door.visitors.add(inviteduid);
    await PopLayerManger.popView(Views.PRIVATEHOUSEPOPAPPLAY, { resp, flag: PrivateRoomPrompt.application });
    door.visitors.delete(inviteduid);
  }),
  call(CmdCode.INVITE_PLAYER_JOIN_TEAM_RESP, buildProto.PrivInviteJoinInfoResp, (resp, _manager, waitedMs) => {
    if (waitedMs > CallLasts.privateRoom || PopLayerManger.getPopView(Views.PRIVATEHOUSEPOPAPPLAY)) return;
    void PopLayerManger.popView(Views.PRIVATEHOUSEPOPAPPLAY, { resp, flag: PrivateRoomPrompt.invitation });
  }),

  callToBoss(CmdCode.LABOUR_UNION_BOSS_BEGIN, 'clubBoss', Views.BOSSWARSTARTTIPS),
  callToBoss(CmdCode.LABOUR_UNION_WBOSS_BEGIN, 'worldBoss', Views.WORLDBOSSSTARTTIPS),
  // This view leads to no play, so it can wait for the end of any fight.
  signal(CmdCode.LABOUR_UNION_RECEIVE_DONATION_PUSH, () =>
    onceFree(
      () => isOutOfSight() || GameUtil.isInContest(),
      () => PopLayerManger.popView(Views.CLUBJKREQUEST),
    ),
  ),

  luckyBagPaid,
  push(CmdCode.FU_DAI_BEGIN, buildProto.MissedCall, message => {
    // The server repeats a call that the player answered just before the line broke.
    if (message.secondsLeft > 0 && isLuckyBagRoundOn()) return;
    settleLuckyBagRound();
    closeViews(Views.WENJUANCHECKVIEW, Views.QMFDSTARTTIPS);
    callFor('luckyBag', message, Views.QMFDSTARTTIPS, undefined);
  }),
  push(CmdCode.SIMPLE_PAO_MA_DENG, buildProto.PaoMaDengResp, message => {
    if (scenes.canvas && message.type in PaoMaDengConfig) services.SimplePaoMaDengBase?.pushMsg(message);
  }),
  push(CmdCode.BING_XUE_PK_REQ, buildProto.BingXueBattlePkResp, resp => {
    if (resp.abUser === 0) return;
    const challenger = resp.abUser === Role.CHALLENGER;
    callFor('duel', resp, BingXueViewConstantVals.PKLayer, { challenger, resp });
  }),
  // The challenger may have left the event by now.
  signal(CmdCode.BING_XUE_PK_SURRENDER, () => onceThere(() => briefTip('对方已拒绝，系统判定您获胜!'))),
  // A player who was offline at his last bullet hears the result in the hall.
  call(CmdCode.LOGIN_ARENA_REPORT, buildProto.LoginServerArenaReport, resp =>
    PopLayerManger.popView(Views.ARENAGAMEENDVIEW, { resp }),
  ),
  push(CmdCode.SHAN_HAI_QI_FU_CONVERT, buildProto.ShanHaiQiFuConvertResp, ({ exp: [surplus] }) => {
    if (!surplus) return;
    const { id, count } = surplus;
    const name = BackpackManager.getPropNameForId(id);
    onceThere(() => PopLayerManger.popView(conversionView.ConverExpTips, { name, count }));
  }),
  call(CmdCode.JQCZ_OPEN_QUQU_PUSH, buildProto.JqczOpenQuQuResult, ({ data }) =>
    PopLayerManger.popView(Views.ACTIVITY_431GETTIPS, { datas: data, unLockPopViewList: true }),
  ),
  push(CmdCode.NOBLE_NOTICE, buildProto.NobleNoticeRes, announceNoble),
  push(CmdCode.QING_XIN_CHUN_ALL_SHOW, buildProto.QingXinChunNotice, ({ nickname }) => {
    if (!isContesting()) void setOffSuperFirework(nickname);
  }),

  push(CmdCode.POWER_BOSS_OPEN_NOTICE, buildProto.PowerBossInfo, (boss, manager) => {
    const isStillOn = hear(boss);
    const staysMs = 1000 * boss.secondsLeft || BATTLE_MS;
    onceInSight(waitedMs => {
      const msLeft = staysMs - waitedMs;
      if (isStillOn() && msLeft > 0)
        void GameUtil.addPrefabToScene(manager, 'fish/northSea/startTips', { boss, msLeft });
    });
  }),
  call(
    CmdCode.POWER_ADD_QIANG_GOU,
    buildProto.PowerQGBeforeNotice,
    (buy, _manager, waitedMs) =>
      waitedMs < 1000 * Math.abs(buy.beforeSeconds) && PopLayerManger.popView(Views.NORTHSEAMONSTER_POWERTIPS, { buy }),
  ),
];

function beginMatch(match: LoginServerMatchBeginResp): void {
  GameUtil.globalDataInfo.enrollServerId = match.serverId;
  onceThere(waitedMs => callToMatch(match, waitedMs));
}

function callToMatch(match: LoginServerMatchBeginResp, waitedMs: number): void {
  const millionSencondsToEnd = match.millionSencondsToEnd - waitedMs;
  if (GameUtil.isInMatch() || waitedMs > match.millionSencondsToEnd) return;
  void PopLayerManger.popView(Views.MATCHSTARTTIPSVIEW, { ...match, millionSencondsToEnd });
}

/** Only the first notice is shown from here: each notice shows the next when it ends. */
function announceNoble(notify: NobleNoticeRes, manager: LoginManger): void {
  if (isContesting()) return;
  NobleNotifyManager.addMessage({ notify, com: manager });
  if (NobleNotifyManager.ShowNotifyState) return;
  void GameUtil.showNobleOnLineNotify(NobleNotifyManager.getMessage()?.notify, manager);
}
