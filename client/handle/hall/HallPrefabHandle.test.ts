/*
 * Tests the lobby screen in a started game: its buttons, marks, rows of icons, notices and the
 * back key. Server messages are pushed by hand or caused by changes in the simulated world, and
 * the results are read from the nodes, the texts and the set of open views. That set is shared by
 * the whole client, so a test that opens one view after another closes them in between. Host
 * functions such as copying, fetching and opening pages are replaced where a test needs to see or
 * feed them.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { RedPointScript } from '@game/client/util/redpoint/RedPointScript';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { openViews } from '@game/client/util/views/viewStack';
import { buildProto, CmdCode } from '@game/common/proto';
import { markSigned } from '@game/client/handle/layerScript/sign/SignBase';
import { DAY_MS } from '@game/common/days';
import { PropId } from '@game/common/data/props';
import { appState, Button, events, host, type Node, scenes } from '@game/engine';
import { expect, it } from 'vitest';
import { showBottomButtons } from './hallEvents';
import { HallPrefabHandle } from './HallPrefabHandle';
import type { Game } from '@game/tests/harness';
import { startInHall } from '@game/tests/harness/startInHall';

/**
 * Features that the server can switch; all are turned on below, as in feature_lq_shop: 1, so that
 * their buttons show.
 */
const SWITCHES = ['vipEnterance', 'lq_shop', 'shenqi', 'chengjiu', 'isShow_user_aut_card'];
const EVERYTHING = Object.fromEntries(SWITCHES.map(name => [`feature_${name}`, 1]));

/** Each button with the view that it asks for, under the button that brings it into sight. */
const BUTTONS: Record<string, Record<string, keyof typeof ViewConstantVals | 'VIPDAILYGIFTLAYER'>> = {
  '': {
    photoBtn: 'USERCENTER',
    vipLevel: 'VIPDAILYGIFTLAYER',
    'score/plus': 'MALL',
    'diamonds/plus': 'MALL',
    'crystal/plus': 'GIFTLAYER',
    mail: 'MAIL',
    service: 'CUSTOMSERVICEVIEW',
    notice: 'NOTICEVIEW',
    set: 'SETTINGVIEW',
    noble: 'HONOUR_NOBLE',
    giftCode: 'GIFTCODE',
    realName: 'REALNAME',
    bag: 'BAG',
    task: 'TASK',
    sign: 'SIGN',
    rank: 'NEW_RANKLIST',
    mall: 'MALL',
    activity: 'ACTIVITY',
    gift: 'GIFTLAYER',
    club: 'CLUBAPPLY',
    smallGame: 'SMLGAMELISTNODE',
    '501/btnNode': 'NEWUSERSEVENDAYGIFT',
    '113/btnNode': 'DAYGIFT',
    '237/btnNode': 'INVESTMENTPLANVIEW',
    '235/btnNode': 'GOODLUCKGIFTLAYERSCRIPT',
    '242/btnNode': 'ADDICONTODESK',
    '246/btnNode': 'EGGTWISTERLAYER',
  },
  free: { invite: 'INVITEGIFT', redPack: 'REDPACKYARD' },
  more: {
    bank: 'BANK',
    fishTest: 'FISH_TEST_VIEW',
    chengjiu: 'CHENGJIUMAINVIEW',
    shenqi: 'SHENQILISTVIEW',
    giftShop: 'GIFTLAYER',
  },
};
/** Tested on their own. */
const OTHER_BUTTONS = ['zhanlitiao/strip', 'copyId', 'logOut', 'free', 'more', '-100/btnNode'];

/** The name of the view that the tap opened. */
async function viewBehind(game: Game, button: Node): Promise<string> {
  // Waits until a view is fully shown, notes its name, and then closes whatever is open, so that
  // the next button starts from a bare hall.
  await game.tap(button);
  const name = await game.until(() => [...openViews].find(({ state }) => state === 'shown')?.descriptor.name);
  await game.step(200);
  // Looped over a copy, since closing takes views out of the set.
  for (const { descriptor } of [...openViews]) PopLayerManger.closeView(descriptor);
  await game.step(200);
  // No sign of waiting may stay behind once the view is closed.
  expect(game.find('commonwait')).toBeFalsy();
  return name;
}

it('answers every button with its view', async () => {
  const game = await startInHall({ scenario: 'sideIcons', config: EVERYTHING });
  await game.push(CmdCode.NOBLE_QUERY_INFO, buildProto.NobleInfoRes, { show: true, lv: -1 });
  await game.step(1000);
  // These count as tapped from the start, so the check at the end does not ask for them.
  const tapped = new Set(OTHER_BUTTONS.map(name => game.get(name)));
  for (const [opener, buttons] of Object.entries(BUTTONS)) {
    for (const [name, key] of Object.entries(buttons)) {
      // The menus fold again with each click.
      if (opener) await game.tap(opener);
      // Gives a menu that was just opened time to unfold before its button is tapped.
      await game.step(300);
      tapped.add(game.get(name));
      // This one key has no entry among the view constants, so the key itself is the expected
      // name.
      const expected = key === 'VIPDAILYGIFTLAYER' ? key : ViewConstantVals[key].name;
      // The button's name stands on both sides, so that a failure tells which button it was.
      expect([name, await viewBehind(game, game.get(name))]).toEqual([name, expected]);
    }
  }
  const shown = game
    .get('Node_5')
    .getComponentsInChildren(Button)
    .filter(({ node }) => node.activeInHierarchy);
  // Finds buttons that nobody listed: one that is visible here but missing from both tables fails
  // the test with its path.
  expect(shown.filter(({ node }) => !tapped.has(node)).map(({ node }) => node.path)).toEqual([]);
});

it('greets a newcomer with his data and no pop-up', async () => {
  const game = await startInHall();
  await game.step(2000);
  const id = `A.${GameUtil.userInfo.dwGameID}`;
  // Other texts may stand in the bar too; these must be among them.
  expect(game.texts('top_bg')).toEqual(
    expect.arrayContaining([game.player.record.nickname, 'LV1', id, '2,0000', '100']),
  );
  expect(openViews.size).toBe(0);

  const copied: string[] = [];
  // A push returns the new length, so the answer is true and the client takes the copy as done.
  host.copyText = async text => copied.push(text) > 0;
  await game.tap('copyId');
  expect(copied).toEqual([id]);
});

it('shows what the new day brings when midnight passes', async () => {
  const game = await startInHall({ scenario: 'doubleRecharge' });
  const marks = () => ['payDouble', 'RD_ROOM_DailyRegister', 'free/freeRp'].map(name => Boolean(game.find(name)));
  // With today's sign-in done, its mark is off at first and can come back only with the new day.
  markSigned();
  expect(marks()).toEqual([true, false, false]);
  game.world.tally.add(game.player, 'sharing.invitations');
  // The offer's last evening.
  game.world.clock.leap(2.5 * DAY_MS - 120_000);
  // The leap ends two minutes before midnight, so these three minutes reach one minute past it.
  // The mark of the double recharge goes, and those for signing in and for free gifts come.
  await game.step(180_000);
  expect(marks()).toEqual([false, true, true]);
});

it('has a place for each red point of its own that the server tells of', async () => {
  const game = await startInHall();
  const told: Record<string, boolean> = {};
  // The hook fills the record with the keys of the red points that the server knows.
  game.world.hooks.emit('redPoints', told, game.player, -1);
  const places = game.get('Node_5').getComponentsInChildren(RedPointScript);
  // A mark belongs to a key by the name of its node, so renaming such a node in the hall breaks
  // the link.
  const shown = new Set(places.map(({ node }) => node.name));
  // Activities have icons, which come and go.
  expect(Object.keys(told).filter(key => !key.startsWith('ACT_') && !shown.has(key))).toEqual([]);
});

it('packs the rows anew when a switch changes, and keeps hidden buttons out of them', async () => {
  const game = await startInHall({ config: { room_isShow_club: 0 } });
  const places = () => ['smallGame', 'rightBar'].map(name => game.get(name).x);
  // The places without the club button, to measure against later.
  const short = places();
  showBottomButtons(false);
  // Showing the whole row again must not bring back a button that its switch hides.
  showBottomButtons(true);
  events.emit(ConstantVals.HALLSHOWBOTTOMBTN);
  expect(places()).toEqual(short);
  expect(game.find('club')).toBeFalsy();

  GameUtil.setValForKey('room_isShow_club', '1');
  events.emit(ConstantVals.HALLSHOWBOTTOMBTN);
  // The club button pushes both by one place, 115 units, and takes the spot where the small games
  // stood.
  expect(places()).toEqual(short.map(x => x + 115));
  expect(game.get('club').x).toBe(short[0]);
});

it('marks unread mail and a triple recharge', async () => {
  const game = await startInHall();
  // Without this check, a mark that was there from the start would pass for the new mail's.
  expect(game.find('RD_ROOM_Mail')).toBeFalsy();
  game.cue('send a mail');
  await game.push(CmdCode.LOGIN_SERVER_DOUBLE_RECHARGE_STATUS, buildProto.LoginServerDoubleRechargeStatusResp, {
    inProcess: 3,
  });
  // A state of 3 has to show as the triple recharge, and the mail's mark must come without any
  // tap.
  await game.until(() => game.find('RD_ROOM_Mail') && game.find('payThree'));
  expect(game.get(HallPrefabHandle).firstRechargeFlag.node.y).toBe(-1);
});

it('marks the mail that came while the line was down', async () => {
  const game = await startInHall();
  // The line stays down until the test restores it, so news of the mail cannot arrive at the
  // moment of sending.
  game.cut({ stayDown: true });
  await game.step(1000);
  game.cue('send a mail');
  // No second mail is sent: the mark has to come from what the client learns once it is connected
  // again.
  game.network.isDown = false;
  await game.until('RD_ROOM_Mail');
});

it('passes on what a club decides', async () => {
  const game = await startInHall();
  // A result of 1 means that the club has accepted the player.
  const verdict = { result: 1, labourUnionName: '深海' };
  await game.push(CmdCode.LABOUR_UNION_CHECK_RESULT, buildProto.LabourUnionApplyRefuseJoinResp, verdict);
  await game.until('您申请加入深海已通过');
  await game.push(CmdCode.LABOUR_UNION_KICK_PUSH, buildProto.LabourUnionKickResp, { chairmanName: '老船长' });
  expect(game.texts(await game.until('clubJoinFastTip')).join()).toMatch(/您已被.*老船长从俱乐部中踢出/);
});

it('falls back on the built-in head when the own picture does not load', async () => {
  const game = await startInHall({
    // The address gives no picture, so face number 7 has to step in, which is checked by the end
    // of the sprite's path.
    before: () => Object.assign(GameUtil.userInfo, { faceIcon: 'https://example.com/gone.png', wFaceID: 7 }),
  });
  await game.step(2000);
  expect(game.get(HallPrefabHandle).userFace.spriteFrame?.path).toMatch(/touxiang_7$/);
});

it('goes back to the login, and forgets the session', async () => {
  const game = await startInHall();
  await game.tap('more');
  await game.step(300);
  await game.tap('切换账号');
  await game.until(() => game.scene !== ConstantVals.HALLSCENENAME);
  // What belongs to the old session must be empty, or the next player would start with its rooms
  // and icons.
  expect(GameUtil.roomInfoMap.size).toBe(0);
  expect(GameUtil._activityIconList).toEqual([]);
});

it('asks by the back key, which also takes the question back, before anything else on the way to the login', async () => {
  // Turns on the advice to bind a phone, which stands between the question and the login.
  const game = await startInHall({ config: { room_bindPhone: 1 } });
  await game.tap('mall');
  await game.until(() => openViews.size > 0);
  // The first press leaves no view open and one question on the screen; the second takes the
  // question away and leaves nothing.
  for (const questions of [1, 0]) {
    appState.emit('keydown', { key: 'Back' });
    await game.step(1000);
    expect([openViews.size, game.texts().filter(text => text.includes('返回登录')).length]).toEqual([0, questions]);
  }
  // Two presses have led nowhere: the hall is still there, and no question is left.
  expect([game.scene, game.find('tipsTwo')]).toEqual([ConstantVals.HALLSCENENAME, undefined]);
  appState.emit('keydown', { key: 'Back' });
  await game.until('确定');
  await game.tap('确定');
  // Agreeing is not enough yet: the advice to bind a phone comes first, and its own button leads
  // on to the login.
  await game.until('立即绑定');
  await game.tap('返回登录');
  await game.until(() => game.scene === ConstantVals.LONGINSCENENAME);
});

it('leads from the room list to the main area by the back key, which otherwise closes what lies above', async () => {
  const game = await startInHall();
  await game.tap('classic');
  const listIsUp = () => Boolean(game.find('roomNode'));
  await game.until(listIsUp);
  // Now the mail lies above the room list, which lies above the main area.
  await game.open(ViewConstantVals.MAIL);
  const steps = [];
  for (let i = 0; i < 3; i++) {
    appState.emit('keydown', { key: 'Back' });
    await game.step(500);
    steps.push([openViews.size, listIsUp(), Boolean(game.find('tipsTwo'))]);
  }
  // The first press closes the mail and shows a question, the second removes the question, and
  // only the third leaves the list.
  expect(steps).toEqual([
    [0, true, true],
    [0, true, false],
    [0, false, false],
  ]);
});

it('takes the description of a prop away by the back key, and nothing beneath it', async () => {
  const game = await startInHall();
  await game.open(ViewConstantVals.MALL);
  // The description lies above the open mall, so one press must take just the topmost thing.
  await GameUtil.addPropInfoPanel(game.get(HallPrefabHandle), scenes.current!, PropId.LAMP);
  appState.emit('keydown', { key: 'Back' });
  await game.step(1000);
  // The description is gone, the mall is still open, and no question about leaving has come up.
  expect([game.find('ItemInfo'), openViews.size, game.find('tipsTwo')]).toEqual([undefined, 1, undefined]);
});

it('keeps a refusal of play on the screen until it has led to the login', async () => {
  const game = await startInHall();
  // The refusal counts down from 5 before it leads away.
  await game.open(ViewConstantVals.ANTIADDICTIONTIP, { code: 4, msg: '今日游戏时长已满', countDown: 5 });
  appState.emit('keydown', { key: 'Back' });
  await game.step(1000);
  // The press must not have closed the notice, or the player could go on playing.
  expect(game.texts()).toContain('今日游戏时长已满');
  await game.until(() => game.scene === ConstantVals.LONGINSCENENAME);
  // The lock that holds views open must be released again, since it lives in shared data and would
  // outlast the hall.
  expect(GameUtil.globalDataInfo.bNotClosePopView).toBe(false);
});

it('shows the beans of a gift whose view the back key has closed', async () => {
  const game = await startInHall({ scenario: 'anniversary' });
  // Lets the queue of pop-ups go on, until it reaches the birthday gift.
  GameUtil.setPopViewAdListUnLock();
  await game.until('happyBirthdayView');
  appState.emit('keydown', { key: 'Back' });
  await game.step(1000);
  // Closing the view early must not leave the client with the score from before the gift.
  expect(GameUtil.userInfo.serverScore).toBe(game.player.wallet.score);
});

it('lists the notices that are whole, and shows the chosen one', async () => {
  const game = await startInHall();
  // Two of the four entries are whole. The others, one with a number for its theme and no content,
  // and a null, must be skipped with a warning apiece.
  const data = [{ theme: '甲', content: '第一条' }, { theme: 7 }, null, { theme: '乙', content: '第二条' }];
  host.fetch = async () => Response.json({ status: 'success', data });
  await game.tap('notice');
  await game.until('第一条');
  expect(game.texts('titles')).toEqual(['甲', '乙']);
  expect(game.log.warnings.filter(line => line.includes('Skipped'))).toHaveLength(2);
  // Entries count from 0, so this is the second whole notice.
  await game.tap('1/btn');
  expect(game.texts('page')).toEqual(['乙', '第二条']);
});

it.each([
  ['https://example.com/app', ['https://example.com/app']],
  ['javascript:alert(1)', []],
])('offers the download %s to a player with a phone', async (url, opened) => {
  const game = await startInHall({
    player: ({ record }) => (record.phone = '13800000000'),
    // The request for the page is lost, so the address arrives only with the push further down.
    before: ({ world }) => world.faults.add({ kind: 'swallow', command: CmdCode.NEW_VERSION_DOWNLOAD_INFO }),
  });
  const pages: string[] = [];
  host.openUrl = page => pages.push(page);
  await game.open(ViewConstantVals.NEWDOWNLOAD);
  // Tapped before any address is known; this must open nothing, which the final list of pages also
  // proves.
  await game.tap('立即下载');
  await game.push(CmdCode.NEW_VERSION_DOWNLOAD_INFO, buildProto.ActivityInfoResp, {
    url,
    awards: [{ id: -1, count: 500 }],
  });
  await game.tap('立即下载');
  // A web address is opened once, by the second tap. The script address must not reach the host at
  // all.
  expect(pages).toEqual(opened);
  // The award is listed in both cases, even when the address is turned down.
  expect(game.texts('awards').join()).toContain('500');
});
