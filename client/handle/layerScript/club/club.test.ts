/*
 * Plays the club's views through a simulated game, from founding and joining to donations, the
 * mall, chat, the boss and the fishery. A test starts in the hall from a named scenario, touches
 * targets by their text or node name, and compares what is displayed with the server's own records
 * under game.world. The same records are also changed directly, which stands for other people
 * acting while the client isn't told. Order matters throughout: a fault, a latency or a new time
 * has to be set before the tap it is meant to affect.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { noteServerTime, today } from '@game/client/util/math/serverTime';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { HOUR_MS, hourAt, startOfDay } from '@game/common/days';
import { buildProto, CmdCode } from '@game/common/proto';
import { appState, clock, EditBox, events, List, type Node } from '@game/engine';
import { drag, turnWheel } from '@game/engine/testing';
import { ScriptedPeer } from '@game/server/testing/ScriptedPeer';
import type { Game } from '@game/tests/harness';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { hallIsReady, startInHall } from '@game/tests/harness/startInHall';
import { expect, it, onTestFinished } from 'vitest';
import { swipeSteps } from './home/ClubWelfareBossTipScript';
import { waitingText, WelfareItemScript } from './home/WelfareItemScript';

/** Touches each in turn, and lets the server answer and the views settle in between. */
async function press(game: Game, ...targets: (string | Node)[]): Promise<void> {
  // One after the other, since a later target often exists only once the earlier touch has opened
  // its view.
  for (const target of targets) {
    await game.tap(target);
    await game.quiet();
    await game.step(600);
  }
}

/**
 * The options are spread last and so can add a config. Which view the tap leads to depends on the
 * scenario: a player without a club gets clubApply, a member gets clubInfo.
 */
async function openClub(scenario: string, options: Parameters<typeof startInHall>[0] = {}): Promise<Game> {
  const game = await startInHall({ scenario, ...options });
  await press(game, '俱乐部');
  return game;
}

/**
 * Destroyed and hidden rows are left out, so a length counts what the list really displays. For a
 * paged list that is the pages loaded so far, not the total.
 */
const rowsOf = (game: Game, list = 'rows') => game.get(list).children.filter(row => row.isValid && row.active);
/**
 * The exclamation mark only quiets the type checker: an offer that isn't listed comes back as
 * undefined, and the test of a channel without a fishery relies on that.
 */
const welfare = (game: Game, kind: string) =>
  rowsOf(game, 'offers').find(row => row.component(WelfareItemScript).itemType === kind)!;
const follow = (game: Game, kind: string) => press(game, welfare(game, kind).get('go'));
/**
 * Removes the tags of rich text, so that a sentence split by colours can be matched in one piece.
 * Escaped brackets such as &lt; survive, and a bar marks where one text ends and the next begins.
 */
const shown = (game: Game, within?: string | Node) =>
  game
    .texts(within)
    .join('|')
    .replace(/<[^>]*>/g, '');
/**
 * Looked up afresh at each call, because the player's club changes within a test.
 */
const clubOf = (game: Game) => game.world.clubs.require(game.player);

/**
 * The wait after the drag gives the list time to come to rest and the next page time to arrive.
 * Row counts taken earlier would still be those of the first page.
 */
async function scrollDown(game: Game): Promise<void> {
  await drag(game.get('table'), { x: 0, y: 600 });
  await game.step(1500);
}

// Parts of a unit are dropped: 1439 minutes are 23 hours and 59 minutes and read as 23 hours. From
// 1440 on, the flag decides between one day and 24 hours.
it.each([
  [59, true, '59分钟后开放'],
  [1439, true, '23小时后开放'],
  [1440, true, '1天后开放'],
  [1440, false, '24小时后开放'],
])('words a wait of %i minutes', (minutes, countsDays, text) => expect(waitingText(minutes, countsDays)).toBe(text));

// The cases fit steps of 40 with the remainder dropped: 29 gives 0, 100 gives 2 and not 3, and a
// swipe the other way counts below zero.
it('moves the hour by the length of a swipe', () =>
  expect([29, 40, 80, 100, -40].map(swipeSteps)).toEqual([0, 1, 2, 2, -1]));

it('founds a club, takes in its applicants, and donates its way to the mall', async () => {
  const game = await openClub('club');
  await press(game, '创建俱乐部', '确认创建');
  expect(game.texts()).toContain('俱乐部名字不能为空');
  await game.type('nameEdit', '黄金舰队');
  await press(game, '确认创建');
  expect(game.texts()).toContain('该名称已被使用');
  await press(game, '确定');
  // Nine characters are typed and the record keeps the first eight, so a long name is cut and not
  // refused.
  await game.type('nameEdit', '一二三四五六七八九');
  await press(game, '确认创建', '确定');
  expect(clubOf(game).record.name).toBe('一二三四五六七八');
  expect(game.texts(welfare(game, 'mall'))).toEqual(['无折扣', '俱乐部2级开启']);

  // The dot tells the founder of an applicant. The further wait lets more of them come, as the
  // accept-all below needs some that are left.
  await game.until('infoDot');
  await game.step(5000);
  await press(game, '信息', '申请', '同意');
  expect(rowsOf(game)).toHaveLength(2);
  await press(game, '申请', 'byRequest', '全部同意');
  // Four rows are the founder and three accepted applicants. The second value shows that touching
  // byRequest has switched the club to admitting at once.
  expect([rowsOf(game).length, clubOf(game).record.admitsAtOnce]).toEqual([4, true]);

  await press(game, '捐款');
  // 1500 is turned down as an amount, whereas the preset of 200000 passes and earns 200 points,
  // one for each 1000 beans.
  await game.type('amount', '1500');
  await press(game, '确认捐款');
  expect(game.texts()).toContain('*请输入正确的金额');
  await press(game, '20万', '确认捐款');
  expect(shown(game)).toContain('成功捐款200000幸运豆共获得200点贡献度');
  await press(game, '确定', 'upgradeTab');
  expect(game.find('levelDesc')).toBeUndefined();
  // The first project is the club's own level. Raising it to 2 is what opens the mall, whose offer
  // changes from a locked text to its discount below.
  await press(game, rowsOf(game, 'projects')[0].get('upgrade'));
  expect(shown(game)).toContain('恭喜您,俱乐部成功升至2级(贡献度商城已开启)');
  await press(game, '确定', '发起捐款', '确定');
  expect(game.texts()).toContain('发起捐款成功!');
  await press(game, '确定', '福利');
  expect(game.texts(welfare(game, 'mall'))).toEqual(['(全场9折)']);
  await expectSettled(game);
});

// The VIP level is checked before the beans, so the first founder hears of his level only. Beans
// can be bought, a level can't be bought there, hence the recharge button in the second case
// alone.
it.each([
  [{ vip: 0 }, '您的VIP特权等级不足,无法创建!', false],
  [{ vip: 1, score: 5 }, '您的幸运豆不足,无法创建!', true],
])('tells a founder with %o what is lacking', async (scenario, text, offersRecharge) => {
  const game = await startInHall({ scenario });
  await press(game, '俱乐部', '创建俱乐部');
  expect(game.texts()).toContain(text);
  expect(Boolean(game.find('recharge'))).toBe(offersRecharge);
});

it('pages through the clubs, is refused by one, joins another at once, and quits', async () => {
  const game = await openClub('club');
  await press(game, '加入俱乐部');
  await press(game, rowsOf(game)[0]);
  expect(game.texts('rows')).toContain('深海远征军');
  await press(game, 'join');
  expect(game.texts()).toContain('深海远征军俱乐部');
  await press(game, '确定');
  // The refusal isn't the answer to the request: that one was confirmed before, and the club's
  // decision follows later by itself.
  await game.until('您的申请被深海远征军拒绝');
  await press(game, '确定');
  await scrollDown(game);
  expect(rowsOf(game)).toHaveLength(13);
  await press(game, '快速加入');
  expect(shown(game)).toContain('您已加入龙宫茶话会俱乐部');
  await press(game, '确定');
  expect(game.texts(welfare(game, 'boss'))).toContain('需会长召唤');
  await press(game, '信息');
  // These three belong to the chairman. An ordinary member must find none of them on the page.
  expect(['manage', 'requests', 'edit'].filter(name => game.find(name))).toEqual([]);
  await scrollDown(game);
  expect(rowsOf(game)).toHaveLength(14);
  expect(game.texts('rows')).toEqual(expect.arrayContaining(['在线', '离线', '7天前在线']));
  await press(game, '退出', '确定');
  expect(shown(game)).toContain('您已退出龙宫茶话会俱乐部');
  // Going in again proves that the client has forgotten the club: it leads to clubApply and not to
  // the club's own page.
  await press(game, '确定', '俱乐部');
  expect(game.find('clubApply')).toBeDefined();
});

it('tells a player who has closed the list too early that a club has taken him in', async () => {
  const game = await openClub('club');
  await press(game, '加入俱乐部');
  // Raised only now that the list is open, so that the answer to the quick join is still under way
  // when the list closes.
  game.network.latencyMs = 300;
  await game.tap('快速加入');
  PopLayerManger.closeView(ViewConstantVals.CLUBJOIN);
  // The closed list can't report the result any more, so a view of its own has to.
  await game.until('clubJoinFastTip');
});

it('leads from the list into the club whose chairman has just accepted the player', async () => {
  const game = await openClub('club');
  await press(game, '加入俱乐部');
  // Decided on the server's side, without a touch by the player. The news alone has to close both
  // entry views and open the club.
  game.world.clubs.all[0].decide(game.player.id, true);
  await game.until('clubInfo');
  expect(['clubApply', 'clubJoin'].filter(name => game.find(name))).toEqual([]);
});

it('finds out where the player is when the reply to joining, quitting, founding or a removal is lost', async () => {
  const game = await openClub('club');
  // A muted command is carried out by the server, but its answer never arrives. The long step
  // outlasts the client's patience, after which it must ask where the player stands instead of
  // assuming failure.
  async function unanswered(cmd: number, target: string): Promise<void> {
    game.world.faults.add({ kind: 'mute', command: cmd });
    await game.tap(target);
    await game.step(12_000);
  }
  const openViews = () => ['clubApply', 'clubJoin', 'clubCreate', 'clubInfo'].filter(name => game.find(name));

  await press(game, '加入俱乐部');
  await unanswered(CmdCode.JOIN_LABOUR_UNION, '快速加入');
  expect(openViews()).toEqual(['clubInfo']);
  await press(game, '信息', '退出');
  await unanswered(CmdCode.LABOUR_UNION_USER_QUIT, '确定');
  expect(openViews()).toEqual([]);
  await press(game, '俱乐部', '创建俱乐部');
  await game.type('nameEdit', '无声号');
  await unanswered(CmdCode.CREATE_LABOUR_UNION, '确认创建');
  expect(openViews()).toEqual(['clubInfo']);

  await press(game, '信息', '申请');
  // Accepting goes out under this command too, despite the name, so this is the one to mute for
  // the accept-all button.
  await unanswered(CmdCode.LABOUR_UNION_APPLY_REFUSE, '全部同意');
  expect(rowsOf(game)).toHaveLength(4);
  await press(game, '管理', 'unticked', 'remove');
  await unanswered(CmdCode.LABOUR_UNION_KICK_MEMBER, '确定');
  // The plain list had four rows and one member was ticked. Two are left, as the list in
  // management has one row less than the plain one.
  expect(rowsOf(game)).toHaveLength(2);
  await expectSettled(game);
});

it('stays closed though answers to its own questions are still on their way', async () => {
  const game = await openClub('clubMember');
  // Slow enough that answers to the page's questions can still be travelling when it is closed.
  game.network.latencyMs = 700;
  await press(game, '信息');
  PopLayerManger.closeView(ViewConstantVals.CLUBINFO);
  await game.step(4000);
  // A late answer must not bring the view back. Only the player's own touch may, as the last two
  // steps check.
  expect(game.find('clubInfo')).toBeUndefined();
  await game.tap('俱乐部');
  await game.until('clubInfo');
});

// The channel's value wins only if it is truthy. A numeric 0 therefore gives way to the default of
// 9 and hides the button, while the string '0' counts and opens founding to everyone. With neither
// value the level is NaN, and no comparison with that holds.
it.each([
  [{ channel: { [ConstantVals.channelId]: 9 }, default: 0 }, false],
  [{ channel: { [ConstantVals.channelId]: 0 }, default: 9 }, false],
  [{ channel: { [ConstantVals.channelId]: '0' }, default: 9 }, true],
  [{ channel: {} }, false],
])('offers founding by the channel’s setting %j', async (labopen, isOffered) => {
  const game = await openClub('club', { config: { labopen } });
  expect(game.texts().includes('创建俱乐部')).toBe(isOffered);
});

it('signs in once a day, whether the request is refused, lost or answered twice', async () => {
  const game = await openClub('clubMember');
  const before = game.player.wallet.score;
  await follow(game, 'sign');
  // The first touch is refused, the message is closed, and the second touch has to work: a refusal
  // must not use up the day.
  game.world.faults.add({ kind: 'refuse', command: CmdCode.LABOUR_UNION_SIGN_IN, times: 1 });
  await press(game, 'signBtn', '确定', 'signBtn');
  expect(shown(game)).toContain('签到奖励:幸运豆x2000 贡献度x10 活跃度x20');
  await press(game, '确定');
  expect(game.texts(welfare(game, 'sign'))).toEqual(['今日已签到']);

  await game.cue('go on a day');
  // Leaving the tab and coming back has the offers drawn for the new day.
  await press(game, '信息', '福利');
  await follow(game, 'sign');
  // Swallowed means that the server never gets the request, unlike a muted one, so the player
  // hasn't signed in yet and may try again.
  game.world.faults.add({ kind: 'swallow', command: CmdCode.LABOUR_UNION_SIGN_IN, times: 1 });
  await game.tap('signBtn');
  await game.step(12_000);
  game.world.faults.add({ kind: 'duplicate', command: CmdCode.LABOUR_UNION_SIGN_IN });
  await press(game, 'signBtn', '确定');
  // One touch on the button has closed the reward. The doubled answer must not open a second one.
  expect(game.find('clubSignSuccess')).toBeUndefined();
  expect(game.texts(welfare(game, 'sign'))).toEqual(['今日已签到']);
  // Two days at 2000 beans each. A larger sum would mean that a repeated request had paid twice.
  expect(game.player.wallet.score).toBe(before + 4000);
  await expectSettled(game);
});

it('lets the chairman edit the notice and remove a real member, whose name stays text', async () => {
  const game = await openClub('clubChairman');
  const mate = new ScriptedPeer(game.server).register('mate').logIn('mate');
  // A name with a tag in it. Put into rich text unescaped, it would turn into markup and vanish
  // from the sentence.
  mate.player.record.nickname = '<b>鱼';
  clubOf(game).admit(mate.player.id);
  await press(game, '信息', 'edit');
  await game.type('noticeEdit', '今晚开战');
  // The club's news doesn't touch what the chairman is writing.
  clubOf(game).record.activity++;
  game.cut();
  await game.step(3000);
  // The same button that began the editing now sends the notice, after the line has broken and
  // come back.
  await game.tap('edit');
  await game.until('修改公告成功');
  await press(game, '确定');
  // By then the page has asked about the club again.
  await game.step(20_000);
  expect([game.texts('noticeText'), clubOf(game).record.notice]).toEqual([['今晚开战'], '今晚开战']);
  // A page that is opened anew greets as ever, but the next notice begins with this one.
  await press(game, '福利', '信息', 'edit');
  expect(game.get('noticeEdit').component(EditBox).string).toBe('今晚开战');

  await press(game, '管理');
  expect(rowsOf(game)).toHaveLength(13);
  // A reconnection asks for the members again.
  game.cut();
  await game.step(3000);
  // Still 13: the members that are fetched again replace the old rows and aren't added to them.
  expect(rowsOf(game)).toHaveLength(13);
  await scrollDown(game);
  // Two rows are ticked in turn, yet only the second member goes and 13 rows become 12. A new tick
  // takes the place of the last one.
  await press(game, rowsOf(game)[11].get('unticked'), rowsOf(game)[12].get('unticked'), 'remove', '确定');
  // The name arrives escaped, which is why it outlasts the removal of tags in the helper.
  expect(shown(game)).toContain('您已将&lt;b&gt;鱼从俱乐部中踢出');
  expect(mate.heard()).toContain('LABOUR_UNION_KICK_PUSH');
  await press(game, '确定');
  expect([rowsOf(game).length, Boolean(game.find('remove'))]).toEqual([12, false]);
  await press(game, 'close', '日志');
  expect(game.texts(rowsOf(game)[0])).toContain('被请出了俱乐部');
  // The log has one row for each entry on the server, the removal included.
  expect(rowsOf(game)).toHaveLength(clubOf(game).record.log.length);
});

it('keeps the list of members whole after one has been removed from beyond its first page', async () => {
  const game = await openClub('clubChairman');
  await press(game, '信息');
  // Remembered before anything moves, to be compared after the list has been rebuilt.
  const first = game.texts(rowsOf(game)[0]);
  await scrollDown(game);
  expect(rowsOf(game)).toHaveLength(13);
  await press(game, '管理');
  await press(game, rowsOf(game)[0].get('unticked'), 'remove', '确定', '确定', 'close');
  // Somebody further down the list moves it on.
  clubOf(game).admit(new ScriptedPeer(game.server).register('mate').logIn('mate').player.id);
  await game.step(16_000);
  // The list is back at its first page of ten and begins with the same member, with no gap or
  // repetition left by the removal.
  expect([rowsOf(game).length, game.texts(rowsOf(game)[0])]).toEqual([10, first]);
});

it('lists an applicant once, also after a look away and a refusal', async () => {
  const game = await openClub('clubChairman');
  await press(game, '信息', '申请');
  expect(rowsOf(game)).toHaveLength(3);
  await game.cue('somebody applies to the club');
  // Coming back from the background makes the client ask for the applicants again. The new one is
  // then known from the news and from the answer, and must still have one row: three and one make
  // four.
  appState.hidden = true;
  appState.hidden = false;
  await game.step(2000);
  expect(rowsOf(game)).toHaveLength(4);
  // Each admission raises the count, so the invented ids never repeat and the loop ends at a full
  // club.
  while (!clubOf(game).isFull) clubOf(game).admit(1_000_000 + clubOf(game).record.members.length);
  await press(game, '全部同意', '确定');
  // A full club can take nobody, so the applicants have to stay in the list.
  expect(rowsOf(game)).toHaveLength(4);
});

it('shows what other members do while their chairman looks on', async () => {
  const game = await openClub('clubChairman');
  const club = clubOf(game);
  const mate = new ScriptedPeer(game.server).register('mate').logIn('mate').player;
  club.admit(mate.id);
  await press(game, '信息', '管理');
  await scrollDown(game);
  await press(game, rowsOf(game)[12].get('unticked'), 'remove');
  // He leaves between the tick and the confirmation, so the server has nobody to remove and
  // refuses.
  club.leave(mate.id);
  await press(game, '确定');
  expect(game.texts()).toContain('无法踢出该成员');
  await press(game, '确定');
  await game.step(1000);
  // The failure must also clear the stale row and the choice. Otherwise the button would still
  // offer to remove somebody who is gone.
  expect([rowsOf(game).length, game.find('remove')]).toEqual([12, undefined]);

  await press(game, 'close');
  club.addActivity(game.player.id, 4321);
  // Nothing is touched here. The page asks again by itself, and this step is long enough for that.
  await game.step(16_000);
  expect(game.texts(rowsOf(game)[0])).toContain('4321');

  await press(game, 'upgradeTab');
  const funds = () => game.texts('fundsNeed');
  const before = funds();
  club.receiveDonation(game.player.id, 20_000);
  await game.step(16_000);
  expect(funds()).not.toEqual(before);
});

it('answers a call for donations, and leaves the view when removed', async () => {
  const game = await openClub('clubMember');
  await game.cue('the chairman calls for donations');
  await press(game, '去捐款', '50万', '确认捐款', '确定', '信息', '捐款', '自定义');
  await game.type('amount', '600000');
  await press(game, '确认捐款');
  // 500000 were given through the call for donations, and as much is left for the day, so 600000
  // is too much.
  expect(game.texts()).toContain('今日还可捐款50万幸运豆');
  await press(game, '确定', 'close', '福利');
  await follow(game, 'chat');
  await press(game, 'minimise');
  await follow(game, 'mall');
  await game.cue('the chairman removes me');
  await game.until(() => shown(game).includes('从俱乐部中踢出'));
  expect(['clubInfo', 'clubMall', 'clubChatTips'].filter(name => game.find(name))).toEqual([]);
  // Closing the views isn't enough: the chat's state has to be cleared too, or the bubble could
  // return for a club he no longer belongs to.
  expect(GameUtil.showClubChatView()).toBe(false);
  await press(game, '确定');
  await expectSettled(game);
});

it('donates in shown units at a display rate of ten', async () => {
  const game = await openClub('clubMember');
  const before = game.player.wallet.score;
  PropmultManager.MultRate = 10;
  // The rate is static and shared by the tests, so it is put back even when an expectation fails.
  onTestFinished(() => void (PropmultManager.MultRate = 1));
  // Written after the rate has changed, because the stored score takes the rate on: it reads as
  // ten times the wallet from here.
  GameUtil.userInfo.lUserScore = before;
  await press(game, '信息', '捐款');
  await game.type('amount', '5000');
  await press(game, '确认捐款');
  expect(shown(game)).toContain('成功捐款5000幸运豆共获得0.5点贡献度');
  // 5000 shown beans are 500 real ones. The wallet loses 500, the displayed score 5000, and at one
  // point per 1000 real beans the reward is 0.5.
  expect([game.player.wallet.score, GameUtil.userInfo.lUserScore]).toEqual([before - 500, before * 10 - 5000]);
});

it('summons the boss at a swiped hour, counts down, and then offers its room', async () => {
  const game = await openClub('clubChairman');
  await press(game, welfare(game, 'boss').get('icon'));
  expect(game.texts('leftTip')[0]).toBe('圣兽之战');
  await press(game, welfare(game, 'boss').get('icon'));
  expect(game.find('leftTip')).toBeUndefined();
  await follow(game, 'boss');
  await press(game, 'payment', '10俱乐部召唤石', 'time');
  // The picker begins at the next full hour, and 85 is two whole steps further, which makes three
  // hours from now. At ten that sends 1300; at 21 it stops at the day's last hour and sends 2300.
  await drag(game.get('swipe'), { x: 0, y: 85 });
  await press(game, '召唤');
  expect(game.sent(CmdCode.LABOUR_UNION_SUMMON_BOSS, buildProto.LabourUnionSummonBossReq)).toEqual([
    { bossSummonCostType: 100168, beginHour: Math.min(23, hourAt(clock.now()) + 3) * 100 },
  ]);
  expect(shown(game)).toMatch(/召唤圣兽成功！北京时间\d\d:\d0开战/);
  await press(game, '确定');
  expect([shown(game, welfare(game, 'boss')), clubOf(game).record.stones]).toEqual([
    expect.stringMatching(/后开放/),
    2,
  ]);
  await game.cue('begin the club’s boss war');
  await game.until(() => welfare(game, 'boss').get('go').active);
  expect(game.received(CmdCode.LABOUR_UNION_BOSS_BEGIN)).toHaveLength(1);
});

it('summons nothing for an hour that has passed, nor once the day’s last has begun, until the next day', async () => {
  const game = await openClub('clubChairman');
  // Hours count from the start of the current server day, so 24 is the next midnight.
  const begin = (hour: number) => noteServerTime(startOfDay(today()) + hour * HOUR_MS);
  begin(12);
  await follow(game, 'boss');
  // The time passes while the view is open, so the 13:00 it offered at noon is stale and has to be
  // caught on the touch.
  begin(13);
  await press(game, '召唤');
  expect(game.texts()).toEqual(expect.arrayContaining(['13:00已过，请重新选择时间', '14:00']));
  begin(23);
  await press(game, '确定', '召唤');
  expect(game.texts()).toEqual(expect.arrayContaining(['今天已结束', '今天已结束，请明天再来召唤!']));
  expect(game.sent(CmdCode.LABOUR_UNION_SUMMON_BOSS)).toEqual([]);
  begin(24);
  // The end of the day is announced by an event, on which the view offers the new day's hours. The
  // first after midnight is 01:00, sent as 100.
  events.emit(ConstantVals.TODAYEND);
  await press(game, '确定', '召唤');
  expect(game.sent(CmdCode.LABOUR_UNION_SUMMON_BOSS, buildProto.LabourUnionSummonBossReq)).toMatchObject([
    { beginHour: 100 },
  ]);
});

it('offers the new day’s hours to a chairman who has chosen one before midnight', async () => {
  const game = await openClub('clubChairman');
  const begin = (hour: number) => noteServerTime(startOfDay(today()) + hour * HOUR_MS);
  begin(12);
  await follow(game, 'boss');
  expect(game.texts()).not.toContain('01:00');
  begin(24);
  events.emit(ConstantVals.TODAYEND);
  expect(game.texts()).toContain('01:00');
});

it('fishes in the fishery until it closes, though its first answer is lost, with the chat’s bubble at hand', async () => {
  const game = await openClub('clubMember');
  await game.cue('open the fishery');
  await follow(game, 'chat');
  await press(game, 'minimise', '信息', '福利');
  // Only the first answer is lost. The seat count below can therefore appear only if the client
  // asks again.
  game.world.faults.add({ kind: 'mute', command: CmdCode.LABOUR_UNION_GET_FISHING_INFO, times: 1 });
  await follow(game, 'fishing');
  await game.until('1/10', 20_000);
  await game.step(3000);
  await press(game, 'clubChatTips');
  // Once when the chat was opened, once when it came back from its bubble.
  expect(game.sent(CmdCode.LABOUR_UNION_GET_CHAT_LIST)).toHaveLength(2);
  await press(game, 'clubChatView/panel/close', '确定');
  for (const minutes of [3, 1]) {
    // The cue takes seconds: 160 and 40, which lie just inside the third and the last minute that
    // the notices name.
    await game.cue('close the fishery soon', minutes * 60 - 20);
    await game.until(() => shown(game).includes(`《专属渔场》|将在${minutes}分钟后关闭`));
    await press(game, 'board/close');
  }
  await game.cut();
  await game.until(() => game.scene === ConstantVals.HALLSCENENAME, 60_000);
  await hallIsReady(game);
  // Losing the line as the fishery closes must not leave the player seated on the server while he
  // stands in the hall.
  expect(game.world.rooms.seated).toEqual([]);
  await expectSettled(game);
});

it('hides the fishery from a channel that has none', async () => {
  const game = await openClub('clubMember', { config: { clubFishing: { channel: { [ConstantVals.channelId]: 1 } } } });
  expect(welfare(game, 'fishing')).toBeUndefined();
  await press(game, 'upgradeTab');
  expect([rowsOf(game, 'projects').length, game.texts('condition/band')]).toEqual([4, ['5级']]);
});

it('chats, counts what is said while minimised, and never stays invisible', async () => {
  const game = await openClub('clubMember');
  // The chat can't be filled, so it has to close instead of staying open unseen.
  game.world.faults.add({ kind: 'refuse', command: CmdCode.LABOUR_UNION_GET_CHAT_LIST, times: 1 });
  await follow(game, 'chat');
  await press(game, '确定');
  expect(game.find('clubChatView')).toBeUndefined();

  await game.cue('club members chat', 20);
  game.world.faults.add({ kind: 'delay', command: CmdCode.LABOUR_UNION_GET_CHAT_LIST, ms: 300, times: 1 });
  await game.tap(welfare(game, 'chat').get('go'));
  await game.until('clubChatView');
  // Said while the list is delayed, so it can come as news and again within the list. It must be
  // displayed once.
  clubOf(game).say(game.player.id, '抢先一步');
  await game.step(1500);
  expect(game.texts('messages').filter(text => text === '抢先一步')).toHaveLength(1);
  await game.type('field', '你好');
  await press(game, 'emoji', 'face12', '发送');
  expect(clubOf(game).record.chat.map(({ message }) => message)).toContain('{"msg":"你好#12"}');
  // The face travels as #12 within the message but is drawn apart, which leaves the words as a
  // text of their own.
  expect(game.texts('messages')).toContain('你好');

  await game.step(5000);
  await press(game, 'minimise');
  clubOf(game).say(game.player.id, '自己的不算');
  await game.cue('club members chat', 6);
  // Seven things were said, but the player's own doesn't count as unread.
  await game.until(() => game.texts('clubChatTips').includes('6'));
  await press(game, 'clubChatTips', '6条未读消息');
  expect([game.find('unread'), game.find('clubChatTips')]).toEqual([undefined, undefined]);
  expect(game.texts('messages')).toContain('你好');
  await press(game, 'clubChatView/panel/close', '确定');
  expect([game.find('clubChatView'), GameUtil.globalDataInfo.bClubChatIsRuning]).toEqual([undefined, false]);
});

it('keeps the words of a chat that loses its line, and shows what was said while the player was away', async () => {
  const game = await openClub('clubMember');
  await follow(game, 'chat');
  game.cut({ stayDown: true });
  clubOf(game).say(clubOf(game).record.chairmanId, '掉线时说的');
  await game.type('field', '有人吗');
  await game.tap('发送');
  game.network.isDown = false;
  await game.until('掉线时说的', 60_000);
  await press(game, '发送');
  expect(game.texts('messages')).toContain('有人吗');

  // The line breaks just after that: before the server has the words, or before they are back.
  for (const [words, isHeard] of [
    ['没听到', false],
    ['听到了', true],
  ] as const) {
    await game.type('field', words);
    if (!isHeard) game.world.faults.add({ kind: 'swallow', command: CmdCode.LABOUR_UNION_CHAT_SEND_MSG });
    game.network.latencyMs = 300;
    await game.tap('发送');
    // The words take 300 to reach the server and as long to come back, so a break at 400 falls
    // between the two.
    await game.step(400);
    game.cut();
    game.network.latencyMs = 0;
    await game.step(5000);
    // Unheard words stay in the field to be sent again. Heard ones leave it and appear among the
    // messages, though their echo was lost with the line.
    expect([game.get('field').component(EditBox).string, game.texts('messages').includes(words)]).toEqual(
      isHeard ? ['', true] : [words, false],
    );
  }

  appState.hidden = true;
  await game.step(15_000);
  clubOf(game).say(clubOf(game).record.chairmanId, '走开时说的');
  await game.step(1000);
  appState.hidden = false;
  await game.until('走开时说的');

  await press(game, 'minimise');
  const asked = () => game.sent(CmdCode.LABOUR_UNION_GET_CHAT_LIST).length;
  const before = asked();
  game.cut();
  clubOf(game).say(clubOf(game).record.chairmanId, '缩小时说的');
  await game.step(5000);
  // A minimised chat doesn't fetch on reconnecting. What it missed is loaded once the bubble is
  // touched.
  expect(asked()).toBe(before);
  await press(game, 'clubChatTips');
  await game.until('缩小时说的');
});

it('buys the mall’s last chest, fails at what it can’t afford, and lists the purchase', async () => {
  const game = await openClub('clubMember');
  await follow(game, 'mall');
  await press(game, rowsOf(game, 'goods')[6], 'exchange', '确定');
  expect(game.texts()).toContain('(剩余贡献度:230)');
  await press(game, '确定', 'exchange');
  // With none left in stock, the second try doesn't even reach the confirmation.
  expect([game.texts(rowsOf(game, 'goods')[6]).at(-1), game.find('confirm')]).toEqual(['剩:0', undefined]);
  // Lowered on the server alone to bring about a purchase that can't be paid.
  game.world.clubs.purseOf(game.player.id).contribution = 50;
  await press(game, rowsOf(game, 'goods')[7], 'exchange', '确定');
  expect(game.texts('failure')).toContain('(当前贡献度:50) ');
  await press(game, '确定', '兑换记录');
  expect(game.texts('rows')).toContain('消耗了270贡献度 ');
  expect(game.player.wallet.count(PropId.LUCKY_CHEST)).toBe(1);
  await expectSettled(game);
});

it('tells what the mall has sold to a player who closes it before the answer', async () => {
  const game = await openClub('clubMember');
  await follow(game, 'mall');
  await press(game, rowsOf(game, 'goods')[0], 'exchange');
  game.network.latencyMs = 500;
  await game.tap('确定');
  // Closed while the sale is being answered. The goods are paid for, so the award must appear
  // without the mall.
  PopLayerManger.closeView(ViewConstantVals.CLUBMALL);
  expect((await closeAwards(game)).join()).toContain('锁定');
  await expectSettled(game);
});

it('sells the next thing that is confirmed before a slow line has brought the mall’s new page', async () => {
  const game = await openClub('clubMember');
  await follow(game, 'mall');
  await press(game, rowsOf(game, 'goods')[0]);
  game.network.latencyMs = 900;
  await game.tap('exchange');
  await game.tap('确定');
  await game.until('CLUBMALLEXCHANGESUCCTIP');
  // Three touches 300 apart are quicker than a page that needs 900 each way, so the second sale is
  // confirmed on the old page and must still go out.
  for (const target of ['确定', 'exchange', '确定']) {
    await game.step(300);
    await game.tap(target);
  }
  await game.until(() => game.sent(CmdCode.LABOUR_UNION_EXCHANGE).length === 2);
});

it('leaves open how contribution is earned while the mall is drawn anew', async () => {
  const game = await openClub('clubMember');
  await follow(game, 'mall');
  await press(game, rowsOf(game, 'goods')[0], 'help');
  // A changed balance makes the mall redraw at its next question, and the open explanation has to
  // outlast that.
  game.world.clubs.purseOf(game.player.id).contribution = 12_345;
  await game.until('12345', 20_000);
  expect(game.find('earning')).toBeDefined();
});

it.each([true, false])(
  'tells a member that he has donated though the answer was lost (with the line: %s)',
  async isCut => {
    const game = await openClub('clubMember');
    await press(game, '信息', '捐款', '20万');
    const { score } = game.player.wallet;
    game.world.faults.add({ kind: 'mute', command: CmdCode.LABOUR_UNION_DONATE });
    await game.tap('确认捐款');
    if (isCut) game.cut();
    await game.until(() => shown(game).includes('成功捐款200000幸运豆共获得200点贡献度'), 15_000);
    // Charged exactly once: the client has to find out about the donation and not repeat it.
    expect(game.player.wallet.score).toBe(score - 200_000);
    expect(game.find('确认捐款')).toBeUndefined();
    await expectSettled(game);
  },
);

it('brings all members to the chairman who turns the wheel, also faster than they come', async () => {
  const game = await openClub('clubChairman');
  const { record } = clubOf(game);
  while (!clubOf(game).isFull) clubOf(game).admit(1_000_000 + record.members.length);
  await press(game, '信息', '收益', '更多成员');
  const list = game.get('members').component(List);
  game.network.latencyMs = 600;
  for (let turns = 0; turns < 20; turns++) {
    // Far down and a little back in turn, every 400, while an answer takes longer than that.
    // Requests overlap, yet no member may be missing or doubled at the end.
    turnWheel(list.node, turns % 2 ? -300 : 3000);
    await game.step(400);
  }
  expect(list.numItems).toBe(record.members.length);
});

it('exchanges tickets for gifts, and gives some to a member', async () => {
  const game = await openClub('clubChairman');
  await press(game, '信息', '收益', 'exchangeBtn');
  // One more than the most is too many, and stepping back by one makes the exchange possible.
  await press(game, '最多', 'plus', '确认兑换');
  expect(game.texts()).toContain('剩余可用贡献券不足~');
  await press(game, '确定', 'minus', '确认兑换');
  await closeAwards(game);
  expect(Number(game.texts('balance')[0])).toBe(game.world.clubs.purseOf(game.player.id).tickets);
  expect(game.world.clubs.purseOf(game.player.id).tickets).toBeLessThan(250);

  await press(game, 'exchangePanel/panel/close', '更多成员');
  await press(game, game.get('members').get('view/content').children[0].get('btn'), '确认打赏');
  // Without an amount nothing may be sent.
  expect(game.sent(CmdCode.LABOUR_UNION_INCOME_GIVE)).toEqual([]);
  await game.step(1000);
  await game.type('field', '100');
  await press(game, '确认打赏', '确定');
  expect(game.texts()).toContain(' 该玩家本周还可打赏100贡献券');
  game.world.faults.add({ kind: 'mute', command: CmdCode.LABOUR_UNION_INCOME_GIVE });
  await press(game, 'plus');
  await game.tap('确认打赏');
  await game.until('发奖成功', 15_000);
  await press(game, '确定');
  // One ticket less than before, so the lost answer has not led to a second gift.
  expect(game.texts()).toContain(' 该玩家本周还可打赏99贡献券');
  expect(clubOf(game).record.log[0].msg).toBe('获会长打赏1张贡献券');
  await press(game, 'givePanel/panel/close', 'close');
  expect(game.texts('quotaPill')).toEqual(['1099']);
  await expectSettled(game);
});
