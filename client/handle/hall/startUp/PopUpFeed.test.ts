/*
 * Plays visits to the hall against a scripted server and checks which pop-ups open, in what order,
 * and which requests go out. Cases set up GameUtil's shared state in `before`, so that the feed
 * finds it when the hall starts, and then make replies fail, come late or arrive by hand.
 * watchViews is called ahead of startInHall, so that views opened during the start are recorded
 * too. A request for SHEN_QI_SUPPLY serves as the sign that the queue has got past the earlier
 * questions.
 */
import { MySdk } from '@game/client/sdk/MySdk';
import { ConstantVals, POPVIEW_MESSAGE_LIST_ENUM as Place } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { score } from '@game/common/data/props';
import { md5, md5Upper } from '@game/common/md5';
import { buildProto, CmdCode } from '@game/common/proto';
import { events, host } from '@game/engine';
import { closeViews, open, openInTurn } from '@game/client/util/shorthands';
import { ACTIVITY_ADVERTS, GREETING_VIEWS } from './HallPrefabConstanVals';
import type { Kit } from '@game/server/feature';
import { describe, expect, it } from 'vitest';
import type { Game } from '@game/tests/harness';
import { startInHall } from '@game/tests/harness/startInHall';
import { watchViews } from '@game/tests/harness/watchViews';

/**
 * Both conditions are needed: the request shows how far the queue has come, and the lock shows
 * that nothing holds it any more. The limit is generous because each unanswered question may hold
 * the queue for its 3 seconds of patience.
 */
const queueHasRun = (game: Game) =>
  game.until(() => game.sent(CmdCode.SHEN_QI_SUPPLY).length > 0 && GameUtil.getPopViewAdListUnlock(), 20_000);

/**
 * Answers the birthday question with a total that is outdated as soon as it is sent. A wallet of
 * 1000 gives a totalScore of 1500, and the later 70 brings the wallet to 1570. A client that
 * simply took over the total when the gift is collected would lose those 70.
 */
function withBirthday({ onPlayer }: Kit): void {
  const messages = { reply: buildProto.BirthdayBenefitResp, only: () => true };
  onPlayer(CmdCode.BIRTHDAY_BENEFITS, messages, ({ player: { wallet }, reply }) => {
    wallet.give(score(500));
    reply({ hasBirthAward: 1, days: 730, years: 2, awards: [score(500)], totalScore: wallet.score });
    // What comes before the greeting's turn.
    wallet.give(score(70));
  });
}

describe('the queue', () => {
  it('runs in its order, and waits for the birthday gift to be taken', async () => {
    const opened = watchViews();
    // Builds one configured month card; isUse decides whether its view is expected to open.
    const card = (itemId: number, isUse: number) => ({ itemId, isUse, daysRemaining: 0 });
    const game = await startInHall({
      config: { month_card_props: [card(100701, 1), card(100165, 0), card(100165, 1)] },
      before: () => Object.assign(GameUtil.userInfo, { isFirstLogin: 1, firstChargeDone: 0 }),
      server(kit) {
        withBirthday(kit);
        // The harness's own answer is dropped, because the test pushes a login award by hand
        // further down, at a moment it chooses.
        kit.world.faults.add({ kind: 'swallow', command: CmdCode.LOGIN_AWARD });
        kit.world.faults.add({ kind: 'swallow', command: CmdCode.LOGIN_PACK_ITEM_OPT, times: 2 });
        kit.onPlayer(CmdCode.SHEN_QI_SUPPLY, { reply: buildProto.ShenQiSupplyPage, only: () => true }, ({ reply }) =>
          reply({ sqId: 3 }),
        );
      },
    });
    // 730 is the number of days in the birthday reply, so this text means that the gift is on the
    // screen.
    await game.until('730');
    // The signal comes while the gift still holds the queue. The 9000 ms that follow also outlast
    // the 8 seconds after which the feed would start the queue itself, and neither may bring up
    // the sign-in view.
    events.emit(ConstantVals.POPSIGNORAD);
    await game.step(9000);
    expect(opened().map(([name]) => name)).not.toContain('SIGN');

    await game.tap('领取');
    await game.step(300);
    // Compares with the wallet and not with the reply's total, so the 70 that came after the reply
    // must be included.
    expect(GameUtil.userInfo.lUserScore).toBe(game.player.wallet.score);
    await game.until('sign/panel/close', 20_000);
    await game.tap('sign/panel/close');
    await game.tap('firstRecharge/panel/close');
    // Of the three entries only the first has both a type listed in AdPopQueryInfo and awards to
    // show. The second has the right type but no awards, the third an unlisted type.
    await game.push(CmdCode.LOGIN_AWARD, buildProto.LoginAwardResp, {
      itemList: [{ awardType: 1, awards: [score(1)] }, { awardType: 1 }, { awardType: 2, awards: [score(1)] }],
    });
    await game.until('收下', 30_000);
    await game.tap('收下');
    await game.until('首充每日奖励', 30_000);
    // The numbers are positions in month_card_props. Card 1 has isUse 0 and is left out; of the
    // other two, the later one opens first.
    expect(opened().flatMap(([name, index]) => (name === 'MONTHCARDUSE' ? [index] : []))).toEqual([2, 0]);
    const names = opened().map(([name]) => name);
    // Award layers are filtered out because they turn up between the offers, and the slice drops
    // what opened ahead of the sign-in view.
    expect(names.filter(name => name !== Views.OPENAWARDLAYER.name).slice(-4)).toEqual([
      'SIGN',
      'FIRSTRECHARGE',
      'SHENQILOGINVIEW',
      'FIRSTRECHARGELOGINAWARD',
    ]);
  });

  // Each run silences one question. The queue has to reach SHEN_QI_SUPPLY all the same, so no
  // single missing reply may block the pop-ups.
  it.each([
    'REALNAME_ALERT',
    'OLD_USER_RETURN_OPEN_PAGE',
    'NEW_USER_TREASURE',
    'LOGIN_SERVER_ACTIVITY_LIST',
    'BIRTHDAY_BENEFITS',
    'LOGIN_AWARD',
    'SAN_CHONG_LI_MAIN_PAGE',
  ] as const)('goes on without an answer to %s', async command => {
    const game = await startInHall({
      before: ({ world }) => world.faults.add({ kind: 'swallow', command: CmdCode[command] }),
    });
    await queueHasRun(game);
    // Makes sure that the fault took hold: with a reply received, the run would prove nothing
    // about silence.
    expect(game.received(CmdCode[command])).toEqual([]);
  });

  it('shows a gift whose answer came late', async () => {
    const game = await startInHall({
      server: withBirthday,
      // 6000 ms is twice the 3 seconds that QueuedQuestion holds the queue. The queue moves on
      // without the gift, and the late reply then puts the gift back into it.
      before: ({ world }) => world.faults.add({ kind: 'delay', command: CmdCode.BIRTHDAY_BENEFITS, ms: 6000 }),
    });
    await queueHasRun(game);
    expect(game.find('730')).toBeFalsy();
    await game.until('730');
  });

  it('keeps an offer for the return of a player who is on his way to a room', async () => {
    const game = await startInHall();
    const places: (string | undefined)[] = [];
    // Not awaited on purpose: the offer has to be queued, and the queue released, while the player
    // is still on his way.
    const arrival = game.enterRoom();
    GameUtil.pushAdViewToList(Place.NOTHING, () => {
      places.push(game.scene);
      // This entry opens no view whose closing would free the queue, so it has to do that itself.
      GameUtil.setPopViewAdListUnLock();
    });
    GameUtil.setPopViewAdListUnLock();
    await arrival;
    GameUtil.gameBackHall();
    await game.until(() => places.length > 0, 30_000);
    // The single hall entry shows that the offer ran once, and not in the room or on the way
    // there.
    expect(places).toEqual([ConstantVals.HALLSCENENAME]);
  });

  it('lets an offer wait for the news that has come from a room with the player', async () => {
    const game = await startInHall();
    await queueHasRun(game);
    const isUp = (view: typeof Views.MAIL) => Boolean(PopLayerManger.getPopView(view));
    openInTurn(Place.UNLOCK, Views.MAIL);
    // The option frees the queue when the view closes. Without it the sign-in view would keep the
    // queue locked.
    GameUtil.pushAdViewToList(Place.NOTHING, () => PopLayerManger.popView(Views.SIGN, { unLockPopViewAdList: true }));
    await game.step(2000);
    // Two seconds on, the mail view alone is up: the sign-in view must wait until the mail is
    // closed, although both are already queued.
    expect([isUp(Views.MAIL), isUp(Views.SIGN)]).toEqual([true, false]);
    closeViews(Views.MAIL);
    await game.until(() => isUp(Views.SIGN));
  });

  it('takes every advert away whose event ends', async () => {
    const game = await startInHall({ scenario: { activities: ACTIVITY_ADVERTS.map(({ type }) => type) } });
    // The greeting views are left out because they find out by themselves that their activity is
    // over.
    const posters = ACTIVITY_ADVERTS.filter(({ viewName }) => !GREETING_VIEWS.includes(viewName));
    const up = () => posters.filter(({ viewName }) => PopLayerManger.getPopView(viewName)).length;
    // Opened directly and not through the queue, which would show them one after another; here
    // they must all be up together.
    for (const { data, viewName } of GameUtil.getActInfo(posters)) open(viewName, { activityInfo: data });
    await game.until(() => up() === posters.length);
    await game.cue('go on a month');
    // The client asks for the server's time once in a minute.
    await game.step(65_000);
    expect(up()).toBe(0);
  });

  it('shows the advert pages in their turn, and passes them over once their hall is gone', async () => {
    const game = await startInHall({
      server: withBirthday,
      // The page list holds one proper entry and a bare number, so the client also has to cope
      // with an entry that has no image.
      before: () =>
        (host.fetch = async () => Response.json({ status: 'success', ispop: 1, url: [[{ img: 'theme/coin' }, 7]] })),
    });
    await game.until('730');
    // The hall is entered anew while the birthday gift still holds the queue. The advert entry of
    // the first hall stays queued, but its screen is gone, so hasPages is false for it and it must
    // be passed over.
    await game.goTo(ConstantVals.HALLSCENENAME);
    await game.tap('领取');
    await game.until(() => PopLayerManger.getPopView(Views.POPUP));
    // The advert view is up and this request hasn't gone out yet, so the pages come first and hold
    // the queue.
    expect(game.sent(CmdCode.SHEN_QI_SUPPLY)).toEqual([]);
    PopLayerManger.closeView(Views.POPUP);
    await queueHasRun(game);
  });

  it('asks for a phone on the channels that want one, before anything else', async () => {
    // Naming the client's own channel in the config is what makes the phone reminder appear.
    const game = await startInHall({ config: { bind_phone_channels: ConstantVals.channelId } });
    await game.step(1000);
    expect(game.texts().join()).toContain('请尽快绑定手机');
    expect(game.sent(CmdCode.BIRTHDAY_BENEFITS)).toEqual([]);
    await game.tap('确定');
    await game.until('绑定即送');
    // Confirming the reminder only leads to the binding view. The birthday question must keep
    // waiting until that is closed too.
    expect(game.sent(CmdCode.BIRTHDAY_BENEFITS)).toEqual([]);
    PopLayerManger.closeView(Views.BINDINGPHONE);
    await queueHasRun(game);
  });

  it('offers the novice event and tomorrow’s treasure on the first return from a room only', async () => {
    const opened = watchViews();
    const game = await startInHall({
      scenario: { activities: [247] },
      before({ world }) {
        // The answer is swallowed so that the test can push its own, marked as the first, once the
        // request is seen.
        world.faults.add({ kind: 'swallow', command: CmdCode.NEW_USER_TOMORROW_TREASURE });
        world.faults.add({ kind: 'swallow', command: CmdCode.ZHUAN_YUN_JIN_CHAN_ALERT });
        const leftActShowInGame = [buildProto.LoginServerSideIcon.create({ type: 247 })];
        // With hallBackLogin false the feed treats the visit as a return from a room and not as a
        // login.
        Object.assign(GameUtil.globalDataInfo, { hallBackLogin: false, isPopLuckyGoldFrog: true, leftActShowInGame });
      },
    });
    await game.tap('mainview/close');
    await game.tap('act348/stage/close');
    await game.until(() => game.sent(CmdCode.NEW_USER_TOMORROW_TREASURE).length > 0);
    await game.push(CmdCode.NEW_USER_TOMORROW_TREASURE, buildProto.NewUserTomorrowTreasure, { isFirst: 1 });
    await game.tap('tomorrowLoginAward/panel/close');
    await game.step(3000);
    expect(game.find('tomorrowLoginAward')).toBeUndefined();
    // The count is taken after the first return; the second visit must leave it unchanged, which
    // shows that the offers aren't repeated.
    const offers = opened().length;
    await game.goTo(ConstantVals.HALLSCENENAME);
    await game.step(2000);
    expect(opened()).toHaveLength(offers);
  });

  it('shows what waited during a newcomer’s first room one at a time, and leaves out adverts and the centre', async () => {
    const opened = watchViews();
    // These entries are queued before the hall exists, as if they had piled up in the room. The
    // advert and the activity centre are the two that must be missing from the final list.
    const waiting = [
      [Place.SIGN, Views.SIGN],
      [Place.RICHMANAD, Views.RICHMANAD],
      [Place.NOTHING, Views.MAIL],
      [Place.PROMOTIONAL_ACTIVITIES, Views.ACTIVITY],
    ] as const;
    const game = await startInHall({
      before() {
        GameUtil.globalDataInfo.hallBackLogin = false;
        for (const [place, view] of waiting)
          GameUtil.pushAdViewToList(place, () => PopLayerManger.popView(view, { unLockPopViewAdList: true }));
      },
    });
    await game.step(3000);
    // Three seconds pass and still only the first view is open, since it holds the queue until it
    // is closed.
    expect(opened().map(([name]) => name)).toEqual(['SIGN']);
    await game.tap('sign/panel/close');
    await game.step(3000);
    expect(opened().map(([name]) => name)).toEqual(['SIGN', 'MAIL']);
  });

  it.each([
    ['his gift', true],
    ['the guide', false],
  ])('makes a newcomer each offer once, though %s led him to a room before the first', async (_way, NEWUSERGIFT) => {
    const opened = watchViews();
    const game = await startInHall({
      before() {
        const { globalDataInfo: state, userInfo } = GameUtil;
        Object.assign(userInfo, { isFirstLogin: 0, firstChargeDone: 0 });
        state.hallBackLogin = false;
        // The flag picks the branch in PopUpFeed.fill: true goes through queueAfterLogin, false
        // through queueAfterRoom. Either way the first-recharge offer is already waiting from
        // before the hall, and it may open only once.
        state.backLoginShowAdList.NEWUSERGIFT = NEWUSERGIFT;
        GameUtil.pushAdViewToList(Place.FIRSTPAY, () => GameUtil.popFirstChargeGiftView({ unLockPopViewAdList: true }));
      },
    });
    await game.tap('firstRecharge/panel/close');
    await game.step(3000);
    expect(opened().map(([name]) => name)).toEqual([Views.FIRSTRECHARGE.name]);
  });

  it('reopens the view that a room left, and queues nothing then', async () => {
    const opened = watchViews();
    await startInHall({
      // A named view makes the feed open it and return before anything is queued.
      before: () => Object.assign(GameUtil.globalDataInfo, { hallBackLogin: false, _backHallOpenActStr: Views.MAIL }),
    }).then(game => game.step(1000));
    expect(opened().map(([name]) => name)).toEqual([Views.MAIL.name]);
    // The name is cleared after use, or the next return to the hall would open the same view
    // again.
    expect(GameUtil.globalDataInfo._backHallOpenActStr.name).toBe('');
  });
});

describe('the age check', () => {
  // Starts the hall with the age check switched on, a local route that answers with the given
  // verdict, and an SDK that reports the age 15.
  const startWith = (verdict: object) =>
    startInHall({
      config: { feature_third_realname: 1, REALAUTHURL: 'http://localhost/scripted' },
      server: ({ web }) => web('/scripted/realname', () => verdict),
      before: () => (MySdk.ins.getThirdRealNameStr = async () => '{"age":15}'),
    });

  // An alert is asked for only when game_req is 1. An empty verdict has no can_game at all and
  // still lets the player go on.
  it.each([
    [{ can_game: 1, game_req: 1 }, 1],
    [{ can_game: 1, game_req: 0 }, 0],
    [{}, 0],
  ])('goes on after %o with %i alerts of its own', async (verdict, alerts) => {
    const game = await startWith(verdict);
    expect(game.sent(CmdCode.REALNAME_ALERT)).toHaveLength(alerts);
    // This question comes after the check, so one request means that the chain went on, and did so
    // once.
    expect(game.sent(CmdCode.OLD_USER_RETURN_OPEN_PAGE)).toHaveLength(1);
    // If the client never called the service, the fallback is no valid URL and the constructor
    // throws, which fails the test.
    const query = new URL(game.network.webRequests.find(({ url }) => url.includes('/realname'))?.url ?? '')
      .searchParams;
    expect(query.get('age')).toBe('15');
    // getAll is used so that a sign sent twice would fail as well.
    expect(query.getAll('sign')).toEqual([md5(`nq1${GameUtil.userInfo.dwUserID}${md5Upper('nq10000000000000000')}`)]);
  });

  it('stops a player whom the service refuses', async () => {
    const game = await startWith({ can_game: 0, msg: '现在不能游戏' });
    // Neither this question nor the birthday one goes out, so a refusal ends the chain and the
    // pop-ups don't start.
    expect(game.sent(CmdCode.OLD_USER_RETURN_OPEN_PAGE)).toEqual([]);
    expect(game.sent(CmdCode.BIRTHDAY_BENEFITS)).toEqual([]);
  });
});

it('waits for both views of the QQ-zone wallet gift', async () => {
  const game = await startInHall({
    before: () => Object.assign(MySdk.ins, { getIsQzone: () => true, getQzoneGiftId: async () => 6601 }),
  });
  // Listening begins before the events below, so each signal they cause is counted.
  const signals = game.heard(ConstantVals.POPSIGNORAD);
  // The first finished animation gives no signal, the second gives one, and the third must not add
  // another: a second signal would free the queue while a pop-up holds it.
  events.emit(ConstantVals.AWARDANIMPLAYOVER);
  expect(signals).toHaveLength(0);
  events.emit(ConstantVals.AWARDANIMPLAYOVER);
  events.emit(ConstantVals.AWARDANIMPLAYOVER);
  expect(signals).toHaveLength(1);
  expect(game.sent(CmdCode.QZONE_USER_INFO, buildProto.QQzoneUserInfoReq)).toEqual([{ vipLevel: 1 }]);
});
