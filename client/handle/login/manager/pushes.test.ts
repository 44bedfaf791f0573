/*
 * Drives the login manager's handlers from the outside: a test starts a game, logs in, lets the
 * server push a message, steps the clock and looks at what followed. The evidence is the views
 * opened, the commands sent, the texts on screen or the client's own state. Time matters
 * throughout, since handlers queue their pop-ups, wait for a scene or look again every half
 * second, so a check made without a step may come too early.
 */
import { describe, expect, it, onTestFinished, vi } from 'vitest';
import { scenes } from '@game/engine';
import { PropId } from '@game/common/data/props';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { buildProto, CmdCode, ErrorCode, type CmdCodeName, type MessageType } from '@game/common/proto';
import { WingDataMap } from '@game/client/handle/Game/wing/WingConstanVals';
import { SimplePaoMaDengBase } from '@game/client/handle/hall/marquee/SimplePaoMaDengBase';
import { NobleNotifyManager } from '@game/client/handle/layerScript/HonourNoble/NobleNotifyManager';
import { SQDATA } from '@game/client/handle/layerScript/shenQi/ShenQiConstanvals';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { openViews, topView } from '@game/client/util/views/viewStack';
import { PopViewMessageList } from '@game/client/util/views/PopViewMessageList';
import { type Game, startGame } from '@game/tests/harness';
import { watchViews } from '@game/tests/harness/watchViews';
import { LoginManger } from '../LoginManger';

async function inHall() {
  // Brings a logged-in player to a scene that also has the pop-up queue's component. The watch on
  // views starts after the login, and the tests count on opened() being empty until a push opens
  // something.
  const game = await startGame();
  await game.login();
  scenes.current!.addComponent(PopViewMessageList);
  return { game, opened: watchViews() };
}

/**
 * A prop without an entry counts as 0, so a check for 0 holds both for an emptied entry and for
 * one that is gone.
 */
const owned = (id: number) => BackpackManager.getUserItemInfo(id)?.nCnt ?? 0;
const { ErrorMsg } = buildProto;

// Each row gives the command, its message type, the body, the view expected and part of that
// view's data; a row without a view expects none. In the duel rows abUser 0 is ignored, while 2
// opens the view for the side that was challenged. In the level-up row the 500 gold comes first as
// item -1, then '7,1;8,2;' gives two items, and the semicolon at its end adds no third.
it.each<[CmdCodeName, MessageType<unknown>, object, string?, object?]>([
  ['FROZEN_ALERT', buildProto.HallLoginFrozenResp, { frozenReason: 'r' }, 'ACCOUNTFREEZE', { frozenReason: 'r' }],
  ['SERVER_ERROR', ErrorMsg, { errorcode: 230, msg: 'm' }, 'BINDINGPHONE'],
  ['SERVER_ERROR', ErrorMsg, { errorcode: ErrorCode.ANTI_ADDICTION_FORBID_LOGIN }, 'ANTIADDICTIONTIP', { code: -2 }],
  [
    'SERVER_ERROR',
    ErrorMsg,
    { errorcode: ErrorCode.USER_DEF_ERROR, cmd: CmdCode.CANNON_WING_EXCHANGE },
    'MALL',
    { type: 4 },
  ],
  ['SERVER_ERROR', ErrorMsg, { errorcode: 99, msg: 'm', cmd: 2962 }],
  ['LOGINSERVER_PUBLIC_SYSMESG', buildProto.SystemMessageResp, { type: 3, message: 'm' }],
  ['LOGIN_ARENA_UNLOCK_CHECK', buildProto.ArenaUnlockCheckResp, { flag: 0 }, 'ARENAUNLOCKTIPSVIEW', { type: 2 }],
  [
    'LOGINSERVER_MATCH_BEGIN',
    buildProto.LoginServerMatchBeginResp,
    { serverId: 7 },
    'MATCHSTARTTIPSVIEW',
    { serverId: 7 },
  ],
  ['LOGINSERVER_MATCH_BEGIN_PULL', buildProto.LoginServerUserLoginMatchPullResp, {}],
  ['SEND_APPLY_INFO', buildProto.PrivApplyInfo, {}, 'PRIVATEHOUSEPOPAPPLAY', { flag: 2 }],
  ['BING_XUE_PK_REQ', buildProto.BingXueBattlePkResp, { abUser: 2 }, 'BingXue_PK_LAYER', { challenger: false }],
  ['BING_XUE_PK_REQ', buildProto.BingXueBattlePkResp, { abUser: 0 }],
  ['MODULE_UNLOCK_INFO_PUSH', buildProto.ModuleUnlockResp, { moduleIdList: [1001] }],
  [
    'PUSH_LEVEL_UP',
    buildProto.PushLevelUpMsg,
    { newLevel: 2, gold: 500, awards: '7,1;8,2;' },
    'LEVELUPVIEW',
    {
      lv: 2,
      awards: [
        { itemId: -1, count: 500 },
        { itemId: 7, count: 1 },
        { itemId: 8, count: 2 },
      ],
    },
  ],
])('%s (case %#) opens its view or none, and no message box', async (command, type, body, view, data) => {
  const { game, opened } = await inHall();
  await game.push(CmdCode[command], type, body);
  await game.step(500);
  // The data is matched in part, so a row names just the fields it cares about, but the number of
  // views must be exact.
  expect(opened()).toMatchObject(view ? [[view, data]] : []);
  // The message rows carry 'm' as their text, so finding it on screen would mean that a box had
  // shown it.
  expect(game.texts()).not.toContain('m');
});

describe('account and configuration', () => {
  it('stops sending when the account logs in elsewhere', async () => {
    const { game } = await inHall();
    await game.push(CmdCode.SERVER_ERROR, ErrorMsg, { errorcode: ErrorCode.USER_LOGIN_OTHER, msg: '别处登录' });
    await game.until('别处登录');
    GameUtil.queryUserScore();
    // Five seconds leave room for a reconnect, which would raise the number of sockets to 2.
    await game.step(5000);
    expect([game.sent(CmdCode.QUERY_USER_SCORE).length, game.network.sockets.length]).toEqual([0, 1]);
  });

  it('tells again that the session is over when a change of scene took the tip away', async () => {
    const { game } = await inHall();
    await game.push(CmdCode.SERVER_ERROR, ErrorMsg, { errorcode: ErrorCode.USER_LOGIN_OTHER, msg: '别处登录' });
    await game.until('别处登录');
    // The new scene no longer holds the first tip, so the second wait needs one that is shown
    // afresh. Its button has to work there as well and lead to the login scene.
    game.emptyScene(ConstantVals.GAMESCENENAME);
    await game.step();
    await game.until('别处登录');
    await game.tap('确定');
    await game.until(() => game.scene === ConstantVals.LONGINSCENENAME);
  });

  it("adds a month card's props in the hall but not in a room", async () => {
    const { game } = await inHall();
    // The value is JSON inside a string, and maps a prop's id to its count. The same push comes
    // twice, first in the hall and then in a room: 3 lamps at the end mean that the second added
    // nothing, where 6 would mean it had.
    const config = [{ key: 'user_buy_month_card', value: `{"${PropId.LAMP}":3}` }];
    await game.push(CmdCode.LOGIN_SERVER_CLIENT_NEED, buildProto.LoginServerClientNeedResp, { config });
    game.emptyScene(ConstantVals.GAMESCENENAME);
    await game.push(CmdCode.LOGIN_SERVER_CLIENT_NEED, buildProto.LoginServerClientNeedResp, { config });
    expect(owned(PropId.LAMP)).toBe(3);
  });

  it('fills the tables of the system configurations', async () => {
    const { game } = await inHall();
    await game.push(CmdCode.GET_SYSTEM_CONFIG, buildProto.SystemConfigResp, {
      itemList: [
        { configName: 'cannon_wing_mall_config', configJson: '{"itemList":[{"id":7,"tagType":3}]}' },
        { configName: 'shen_qi_config', configJson: '{"upgradeList":[{"sqId":2,"stars":3,"level":4}]}' },
      ],
    });
    // The keys are put together from the fields: id 7 and tagType 3 give '73', with the plain 7
    // kept as originalId. In 2304, sqId 2 stands in the thousands, stars 3 in the hundreds and
    // level 4 in the units.
    expect(WingDataMap.cannonWingMall['73']).toMatchObject({ id: '73', originalId: 7 });
    expect(SQDATA.upgradeList[2304]).toBeDefined();
  });

  it('asks for score and backpack after a settlement, and forgets what is gone', async () => {
    const { game } = await inHall();
    // These nine lamps exist on the client alone. They vanish only if the backpack's answer
    // replaces the old entries; merging it into them would leave the 9.
    BackpackManager.setUserItemInfo(PropId.LAMP, 9);
    game.player.wallet.deposit(500);
    await game.push(CmdCode.GAME_SETTLEMENT_DONE);
    await game.step(700);
    expect(GameUtil.userInfo).toMatchObject({
      lUserInsure: 500,
      lUserScore: game.player.wallet.score,
      greenDiamond: 50,
    });
    expect(owned(PropId.LAMP)).toBe(0);
  });

  it('announces one unlocked module and keeps the next for later', async () => {
    const { game, opened } = await inHall();
    GameUtil.setValForKey(ConstantVals.room_privateroom_btn, '1');
    await game.push(CmdCode.MODULE_UNLOCK_INFO_PUSH, buildProto.ModuleUnlockResp, { moduleIdList: [1006, 1009, 1002] });
    await game.step(500);
    // Of the three modules, 1006 and 1002 go to a single view in their order, while 1009 is left
    // in the pool.
    expect(opened()).toEqual([['UNLOCKMODULEVIEW', [1006, 1002]]]);
    expect(GameUtil.globalDataInfo.unlockPool).toEqual([1009]);
  });

  it("keeps an activity's red point under its number", async () => {
    const { game } = await inHall();
    const redpoints = [{ type: 'ACT_4080', red: true }];
    await game.push(CmdCode.RED_POINT_QUERY, buildProto.RedPointResp, { redpoints });
    expect(GameUtil.getActRedPoint(4080)).toBe(true);
  });
});

describe('pay results', () => {
  it('shows one result for two pushes of a payment, and acknowledges both', async () => {
    const { game, opened } = await inHall();
    // The first push claims the result and is acknowledged 0.2 s after its show begins. The second
    // finds the flag at 'payOk' and no order under way, so it is acknowledged at once without a
    // show. That makes one view and two acknowledgements; the member level 3 is written when the
    // queued show runs.
    for (const _ of [1, 2]) await game.push(CmdCode.GAMEPAYOK, buildProto.PayOkResp, { score: 5, newMember: 3 });
    await game.step(1500);
    expect(opened().map(([name]) => name)).toEqual(['PAYSUCCESS']);
    expect([game.sent(CmdCode.CLIENT_POPED_PAY_OK_WIN).length, GameUtil.userInfo.newUserMemberOrder]).toEqual([2, 3]);
  });

  // A score of 0 still takes a turn in the queue and must unlock it again by a timer, or later
  // pop-ups would be stuck behind it. A chargeType of 1 returns before anything is queued.
  it.each<[CmdCodeName, MessageType<unknown>, object]>([
    ['GAMEPAYOK', buildProto.PayOkResp, { score: 0 }],
    ['CHARGE_EXT_ITEMS', buildProto.ChargeExtItemsResp, { chargeType: 1 }],
  ])('frees the pop-up queue when %s has nothing to show', async (command, type, body) => {
    const { game, opened } = await inHall();
    await game.push(CmdCode[command], type, body);
    await game.step(2000);
    expect([opened(), GameUtil.globalDataInfo.popViewList, GameUtil.getPopViewListUnlock()]).toEqual([[], [], true]);
  });

  it('does not count a replayed pack twice', async () => {
    await inHall();
    const before = owned(PropId.LAMP);
    // The second delivery is marked as a replay, so the lamps rise by 2 and not by 4. Both still
    // queue their award show, and as no time is stepped, two entries wait in the list. DJ_114 is
    // among the packs that end the first charge, which sets the flag.
    for (const source of [null, { offLineMsg: true } as const]) {
      LoginManger.giftPageOperation('DJ_114', [{ id: PropId.LAMP, count: 2 }], source);
    }
    expect([
      owned(PropId.LAMP) - before,
      GameUtil.userInfo.firstChargeDone,
      GameUtil.globalDataInfo.popViewList.length,
    ]).toEqual([2, 1, 2]);
  });

  it("credits a share's prop to that prop", async () => {
    const { game } = await inHall();
    const [score, lamps] = [GameUtil.userInfo.lUserScore, owned(PropId.LAMP)];
    await game.push(CmdCode.SHARING_GIFTS_AWARD, buildProto.SharingGiftAwardResp, {
      success: 1,
      itemId: PropId.LAMP,
      itemCount: 4,
    });
    // The score is compared too, because the four must land on the lamp and not be added as beans.
    expect([GameUtil.userInfo.lUserScore, owned(PropId.LAMP)]).toEqual([score, lamps + 4]);
  });
});

// The match needs its 60,000 ms: callToMatch drops a match whose remaining time is shorter than
// the wait, and this wait lasts over three seconds.
it.each<[CmdCodeName, MessageType<unknown>?, object?]>([
  ['LOGINSERVER_MATCH_BEGIN', buildProto.LoginServerMatchBeginResp, { millionSencondsToEnd: 60_000 }],
  ['INVITE_PLAYER_JOIN_TEAM_RESP', buildProto.PrivInviteJoinInfoResp],
  ['BING_XUE_PK_REQ', buildProto.BingXueBattlePkResp, { abUser: 2 }],
  ['FU_DAI_BEGIN'],
])('holds %s while a scene loads', async (command, type, body) => {
  const { game, opened } = await inHall();
  game.emptyScene(ConstantVals.LOADINGSCENENAME);
  await game.push(CmdCode[command], type, body);
  await game.step(3100);
  expect(opened()).toEqual([]);
  game.emptyScene(ConstantVals.HALLSCENENAME);
  // A waiting action looks every 500 ms whether the way is free, so one second is enough for the
  // next look.
  await game.step(1000);
  expect(opened()).toHaveLength(1);
});

const callToLuckyBag = (game: Game) => game.push(CmdCode.FU_DAI_BEGIN);
/**
 * The boss is noted under his serverId, and without secondsLeft his call lasts as long as
 * CallLasts says.
 */
const callToWorldBoss = (game: Game) =>
  game.push(CmdCode.LABOUR_UNION_WBOSS_BEGIN, buildProto.BossBeginAlertResp, { serverId: 1 });

// Coming first, the bag is open and the boss has to wait for it; coming last, it covers the boss's
// view, which stands further down in CALLS. So the bag is on top either way.
it.each([
  ['first', [callToLuckyBag, callToWorldBoss]],
  ['last', [callToWorldBoss, callToLuckyBag]],
])('calls to the short lucky bag before the boss when it comes %s, and to him after it', async (_, calls) => {
  const { game } = await inHall();
  for (const call of calls) await call(game);
  await game.step(1000);
  expect(topView()?.descriptor).toBe(Views.QMFDSTARTTIPS);
  // Joining is the player's answer, so the bag's call does not come back in the hall. The boss's
  // does: he was still waiting, or his view went with the old scene without being answered.
  await game.push(CmdCode.FU_DAI_JOIN, buildProto.FuDaiUserJoinResp, { leftTimeSeconds: 90 });
  game.emptyScene(ConstantVals.LOADINGSCENENAME);
  await game.step(1000);
  game.emptyScene(ConstantVals.HALLSCENENAME);
  await game.step(1000);
  expect([...openViews].map(({ descriptor }) => descriptor)).toEqual([Views.WORLDBOSSSTARTTIPS]);
});

it('repeats a call that has gone with its scene, and calls to a boss only after another fight', async () => {
  const { game, opened } = await inHall();
  await callToLuckyBag(game);
  await game.step(1000);
  // Set along with the game scene, this makes the player count as being in a contest, which holds
  // back a boss but not a lucky bag.
  GameUtil.gameType = ConstantVals.GAME_TYPE_BOSS_WAR;
  game.emptyScene(ConstantVals.GAMESCENENAME);
  await game.step(1000);
  // Closing by a caller ends the bag's call for good, so no third one follows. From here on the
  // fight alone keeps the boss waiting.
  closeViews(Views.QMFDSTARTTIPS);
  await callToWorldBoss(game);
  await game.step(1000);
  expect(opened().map(([name]) => name)).toEqual(['QMFDSTARTTIPS', 'QMFDSTARTTIPS']);
  game.emptyScene(ConstantVals.HALLSCENENAME);
  await game.step(1000);
  expect(opened().at(-1)?.[0]).toBe('WORLDBOSSSTARTTIPS');
});

describe('moves between rooms', () => {
  // Neither refusal may send a room login. The owner's name contains a tag on purpose: it has to
  // appear escaped, as text, in the tip.
  it.each<[CmdCodeName, MessageType<unknown>, object, string]>([
    ['FU_DAI_JOIN', buildProto.FuDaiUserJoinResp, { leftTimeSeconds: 0 }, '活动未开启,请耐心等待!'],
    [
      'SEND_APPLY_INFO_RESP',
      buildProto.PrivApplyInfoResp,
      { ownerName: '<br/>船长' },
      '玩家&lt;br/&gt;船长拒绝您申请进入，您无法再次申请进入此房间',
    ],
  ])('stays where it is when %s says no', async (command, type, body, text) => {
    const { game } = await inHall();
    await game.push(CmdCode[command], type, body);
    await game.until(text);
    expect([game.scene, game.sent(CmdCode.GAMESERVER_LOGIN_BYPHONE)]).toEqual([ConstantVals.HALLSCENENAME, []]);
  });

  it('logs in to a private room once when its owner agrees', async () => {
    const { game } = await inHall();
    const { serverId } = ROOM_KINDS[0];
    await game.push(CmdCode.SEND_APPLY_INFO_RESP, buildProto.PrivApplyInfoResp, { isAgree: true, serverId });
    // The array must match in length as well, so a second login would fail here.
    expect(game.sent(CmdCode.GAMESERVER_LOGIN_BYPHONE, buildProto.LoginServerLoginReq)).toMatchObject([
      { gameServerId: serverId },
    ]);
    expect(GameUtil.gameType).toBe(ConstantVals.GAME_TYPE_PRIVATE_HOUSE);
  });

  it('gives up the seat after a kick, even when the box is only closed', async () => {
    const { game } = await inHall();
    await game.enterEmptyRoom();
    await game.push(CmdCode.KICK_OFFLINE, buildProto.CodeAndMessageResp, { message: '房间已关闭' });
    // The box is dismissed by its close button instead of being confirmed, and the player must
    // still reach the hall. The seat is checked in the server's rooms, since leaving the scene
    // alone would not free it.
    await game.tap('close');
    await game.until(() => game.scene === ConstantVals.HALLSCENENAME);
    expect(game.world.rooms.seatOf(game.player)).toBeFalsy();
  });
});

describe('notices', () => {
  it('queues only the marquee kinds that have a banner', async () => {
    const { game } = await inHall();
    // The replacement records the calls without running a banner. It is undone afterwards because
    // the class is shared with other tests.
    const queued = vi.spyOn(SimplePaoMaDengBase, 'pushMsg').mockImplementation(() => {});
    onTestFinished(() => queued.mockRestore());
    // Type 324 has no entry in PaoMaDengConfig and is dropped; 322 has one and gets through.
    for (const type of [324, 322]) await game.push(CmdCode.SIMPLE_PAO_MA_DENG, buildProto.PaoMaDengResp, { type });
    expect(queued.mock.calls).toMatchObject([[{ type: 322 }]]);
  });

  it.each([
    [ConstantVals.GAME_TYPE_NORMAL, [2, 3, 4, 5, 6]],
    [ConstantVals.GAME_TYPE_NORTHSEAMONSTER, []],
  ])('in a room of game type %i keeps the nobles %j of six that wait', async (gameType, kept) => {
    const { game } = await inHall();
    game.emptyScene(ConstantVals.GAMESCENENAME);
    GameUtil.gameType = gameType;
    // With a notice supposedly on show, announceNoble adds each new one to the queue and opens
    // nothing. The flag is static and would outlast the test, hence the reset.
    NobleNotifyManager.ShowNotifyState = true;
    onTestFinished(() => void (NobleNotifyManager.ShowNotifyState = false));
    for (let type = 1; type <= 6; type++) await game.push(CmdCode.NOBLE_NOTICE, buildProto.NobleNoticeRes, { type });
    // Six reads empty the queue, and those that find nothing add nothing to the list. In a normal
    // room the oldest of the six has been pushed out, which leaves 2 to 6; in the other kind the
    // player is contesting, so no notice was queued at all.
    expect(Array.from({ length: 6 }).flatMap(() => NobleNotifyManager.getMessage()?.notify.type ?? [])).toEqual(kept);
  });
});
