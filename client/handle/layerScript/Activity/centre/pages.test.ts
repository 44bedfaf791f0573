/*
 * Opens activity pages one by one against the simulated server and checks that a claim is paid
 * once, that faults leave client and server in agreement, and that pages follow the calendar.
 * pageOf starts a scenario named after the type and opens the centre at it. The helper tap waits
 * after every touch, and claim adds the checks for a payment and closes the award views.
 * expectSettled usually ends a test by comparing both sides. Where a press must meet a pending
 * request, game.tap is used directly, as it does not add that wait.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask } from '@game/client/util/shorthands';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { noteGain } from '@game/client/util/views/turns';
import { ViewConstantVals as Views, type ViewDescriptor } from '@game/client/util/views/ViewConstantVals';
import { samples } from '@game/assets/fish/activity/116/samples';
import { Allow } from '@game/common/data/centre';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { Button, events, Label, type Node, scenes, ScrollView } from '@game/engine';
import { VETERAN } from '@game/server/scenarios/Scenario';
import { type Game, startGame } from '@game/tests/harness';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startRoom } from '@game/tests/harness/room';
import { startInHall } from '@game/tests/harness/startInHall';
import { describe, expect, it } from 'vitest';
import { Activity224 } from '../224/Activity224';

const { LOGIN_SERVER_ACTIVITY_EXECUTE: EXECUTE, LOGIN_SERVER_ACTIVITY_QUERY: QUERY } = CmdCode;
const isOpen = (view: ViewDescriptor) => PopLayerManger.getPopView(view) !== null;
const canPress = (game: Game, target: string) => game.get(target).component(Button).interactable;
/**
 * One string for score and props together, so a change in either shows up in a plain comparison.
 */
const holdings = ({ player: { wallet } }: Game) => JSON.stringify([wallet.score, wallet.props]);
/**
 * Sorts the visible rows by height, top first, because a row can move on the screen without
 * changing its place among the children.
 */
const stages = (game: Game) =>
  game
    .get('list/view/content')
    .children.filter(row => row.active)
    .sort((a, b) => b.y - a.y)
    .map(row => row.name);

async function pageOf(type: number): Promise<Game> {
  const game = await startInHall({ scenario: `${type}` });
  await game.open(Views.ACTIVITY, { type });
  // Gives the page time to load and to receive its first answer.
  await game.step(600);
  return game;
}

async function tap(game: Game, ...targets: (string | Node)[]): Promise<void> {
  for (const target of targets) {
    await game.tap(target);
    // 1200 milliseconds outlast an ordinary reply and the opening of a view, so the next target
    // can be found.
    await game.step(1200);
  }
}

/** Claims by a touch, sees the awards and puts them away. */
async function claim(game: Game, target: string | Node): Promise<void> {
  // Taken before the touch. The award view alone would not prove that anything was paid.
  const before = holdings(game);
  await tap(game, target);
  expect(holdings(game)).not.toBe(before);
  expect(isOpen(Views.OPENAWARDLAYER)).toBe(true);
  // One claim may bring several award views in turn. The limit of four keeps a view that cannot be
  // closed from running the loop for ever.
  for (let page = 0; page < 4 && isOpen(Views.OPENAWARDLAYER); page++) {
    PopLayerManger.closeView(Views.OPENAWARDLAYER);
    await game.step(600);
  }
}

function pay(game: Game, money: number): void {
  // Raises the server's payment hook directly, so what waits for a payment is counted without
  // going through the mall.
  game.world.hooks.emit('paid', game.player, money, { cid: 'none', name: '', price: money, awards: [] });
}

/**
 * The first eight claim by the common execute command, the last three by commands of their own.
 * The text must be on the page before anything is pressed, which shows that the scenario's
 * progress has arrived.
 */
const CLAIMS: [type: number, button: string, command: number, text: string][] = [
  [7, 'stage6/getBtn', EXECUTE, '(36/100)'],
  [8, 'stage30/getBtn', EXECUTE, '(30/98)'],
  [16, 'stage3/getBtn', EXECUTE, '[VIP 3 玩家可以领取]'],
  [17, 'stage500000/getBtn', EXECUTE, '每日累计获得 50万 鱼分'],
  [227, 'stage300000/getBtn', EXECUTE, '(340万/3000万)'],
  [207, 'stage1/getBtn', EXECUTE, '第1天'],
  [208, 'getBtn', EXECUTE, '1000/1000'],
  [212, 'stage6/status/getBtn', EXECUTE, '充值满7天'],
  [105, 'getBtn', CmdCode.LOGIN_FESTIVAL_PRIZE_GET, '2030年10月1日'],
  [117, 'getBtn', CmdCode.ACT_NQJYZ_AWARD, '首日'],
  [116, 'boxBtn', CmdCode.LOGIN_SERVER_NQZDY_AWARD, '4/4'],
];

describe.each(CLAIMS)('the page of %i', (type, button, command, text) => {
  it('pays once after a refusal, however often it is pressed', async () => {
    const game = await pageOf(type);
    expect(game.texts()).toContain(text);
    game.world.faults.add({ kind: 'refuse', command, times: 1 });
    // The second touch puts away the message about the refusal. The button must then be ready for
    // another try.
    await tap(game, button, '确定');

    // The reply takes 400 milliseconds, so the press made by claim falls while the first is still
    // waiting.
    game.world.faults.add({ kind: 'delay', command, ms: 400, times: 1 });
    await game.tap(button);
    await claim(game, button);
    // The refused request and the delayed one make two. The press during the delay must not have
    // sent a third.
    expect(game.sent(command)).toHaveLength(2);
    await expectSettled(game);
  });

  it('agrees with the server after a lost reply', async () => {
    const game = await pageOf(type);
    game.world.faults.add({ kind: 'drop', command, times: 1 });
    await game.tap(button);
    // Eleven seconds go by without the reply before both sides are compared, which leaves the
    // client time to recover from it.
    await game.step(11_000);
    await expectSettled(game);
  });
});

it('moves a claimed stage to the end, and puts out the red point with the last', async () => {
  const game = await pageOf(17);
  await claim(game, 'stage50000/getBtn');
  // The list runs from top to bottom. Only the claimed stage has moved, and the others keep their
  // order.
  expect(stages(game)).toEqual(['stage500000', 'stage5000000', 'stage50000000', 'stage50000']);
  expect(canPress(game, 'stage50000/getBtn')).toBe(false);
  // Stage 500000 is still to be claimed, so the red point stays until that is done too.
  expect(GameUtil.getActRedPoint(17)).toBe(true);
  await claim(game, 'stage500000/getBtn');
  expect(game.find('row17/redDot')).toBeFalsy();
});

it('sends no second VIP claim on the day of a rise', async () => {
  const game = await pageOf(16);
  // Stage 2 already claimed and stage 3 claimable on the same day is what a player sees who has
  // risen from VIP 2 to 3 after claiming.
  const award = [
    { stage: 2, allow: Allow.CLAIMED },
    { stage: 3, allow: Allow.CLAIMABLE },
  ];
  await game.push(QUERY, buildProto.LoginServerQueryDaliyActivityResp, { activitiId: 16, award });
  await game.step(600);
  await tap(game, 'stage3/getBtn');
  // The press is answered on the client with a message, and no request leaves it.
  expect(game.texts()).toContain('今日已领取Vip福利,请明日再来领取!');
  expect(game.sent(EXECUTE)).toEqual([]);
});

it('makes up a missed day after a large payment, and then pays the grand row', async () => {
  const game = await pageOf(212);
  expect(stages(game).slice(0, 4)).toEqual(['stage0', 'stage6', 'stage7', 'stage3']);
  await tap(game, 'supplementSignBtn');
  expect(game.texts().join()).toContain('以上即可获得一次补签机会');
  // The payment is still lacking, so confirming the hint replaces it by the mall.
  await tap(game, 'sure');
  expect({ tip: isOpen(Views.SUPPLEMENTTIP), mall: isOpen(Views.MALL) }).toEqual({ tip: false, mall: true });

  pay(game, 30);
  // Clears away the mall, and the centre is then opened anew so that the page asks for its state
  // after the payment.
  PopLayerManger.closeAllPopView();
  await game.open(Views.ACTIVITY, { type: 212 });
  await game.step(600);
  // The same button as before. After the payment it makes up the day instead of explaining the
  // condition.
  await tap(game, 'supplementSignBtn');
  expect(game.texts()).toContain('恭喜您！补签成功，前去领取奖励吧！');
  await tap(game, '确定');
  await claim(game, 'stage3/status/getBtn');
  // stage0 is the grand row. It can be paid only now that the missed day has been made up and
  // claimed.
  await claim(game, 'stage0/status/getBtn');
  await expectSettled(game);
});

it('redeems a gift code and lists it', async () => {
  const game = await pageOf(111);
  // The first try is made with the field empty and must end in a message, not in a claim.
  await tap(game, 'main/exchange');
  expect(game.texts()).toContain('礼包码不能为空!');
  await tap(game, '确定');
  await game.type('codeEdit', 'FISH888');
  await claim(game, 'main/exchange');
  await tap(game, 'main/record');
  expect(game.texts(game.get('records'))).toEqual(expect.arrayContaining(['FISH888', '兑换成功']));
  await expectSettled(game);
});

it.each([
  [217, ['217Node/go'], '百'],
  [224, ['showTasks', 'tasks/go'], '新'],
])('leads from the page of %i to its room, where it only closes the centre', async (type, way, kind) => {
  const game = await pageOf(type);
  // The way may be several touches: in 224 the tasks have to be shown before the button that leads
  // on can be reached.
  await tap(game, ...way);
  await game.until(() => game.world.rooms.seatOf(game.player) !== undefined);
  await game.step(5000);
  expect(GameUtil._gameRoomName).toBe(kind);

  const seat = game.world.rooms.seatOf(game.player);
  // Opens the centre again from within the room that the page leads to.
  events.emit(ConstantVals.OPENACTIVITYBYTYPE, type);
  await game.step(1500);
  await tap(game, ...way);
  expect(isOpen(Views.ACTIVITY)).toBe(false);
  // It has to be the very same seat object, not merely a seat in a room of that kind.
  expect(game.world.rooms.seatOf(game.player) === seat).toBe(true);
});

it('gives hammers for a finished task, once, and counts those that the game uses', async () => {
  const game = await pageOf(224);
  // The tally grows by 30 and then once more by 1. The five hammers must be given for the first
  // crossing only, and one task reads as finished.
  for (const count of [30, 1]) game.world.tally.add(game.player, 'catches', count, { room: 101 });
  await tap(game, 'showTasks');
  expect(game.player.wallet.count(PropId.HAMMER)).toBe(5);
  expect(game.texts().filter(text => text === '已完成')).toHaveLength(1);
  // The hammers are news for the page, which leaves the tasks before the player's eyes.
  noteGain();
  await game.step(2000);

  await tap(game, 'tasks/back', 'play');
  const holes = () => game.get('field').getComponentsInChildren(Button);
  // Some holes may not be ready yet, so it waits for the first one that can be pressed and still
  // exists.
  await tap(game, (await game.until(() => holes().find(it => it.interactable && it.node.isValid))).node);
  // Five hammers were given and one blow used one, which leaves four on the page's own counter.
  expect(game.texts(game.get('224Node').component(Activity224).cntLab.node)).toEqual(['4']);
  await expectSettled(game);
});

it('pays a share once', async () => {
  const game = await pageOf(209);
  await tap(game, '209Node/share');
  await claim(game, 'getBtn');
  expect(canPress(game, 'getBtn')).toBe(false);
  await expectSettled(game);
});

it('leads to the dragon’s treasure every day, and lists its rank', async () => {
  const game = await pageOf(106);
  // A month later the page must still offer the way in, so it does not hang on the day on which
  // the scenario starts.
  await game.cue('go on a month');
  await game.open(Views.ACTIVITY, { type: 106 });
  await game.until('main/join');
  await tap(game, 'showRank');
  expect(game.get('selfRank').component(Label).string).toBe('未上榜');
  expect(game.get('rows').get('view/content').children).toHaveLength(20);
});

it('ranks a treasure hunt on the centre’s page as in the game’s own list', async () => {
  const game = await pageOf(106);
  game.player.wallet.give({ id: PropId.TREASURE_CARD, count: 1 });
  // The card was put straight into the server's wallet, so the client has to be told before it can
  // spend it.
  game.player.pushBelongings();
  await tap(game, 'main/join', '1张抽一次');
  // The single hunt has brought one point. With these 2999 the score reads 3000.
  game.world.tally.add(game.player, 'dragonTreasure.points', 2999);
  await expectSettled(game);

  await game.open(Views.ACTIVITY, { type: 106 });
  await tap(game, 'showRank');
  // Fetches the game's own ranking, against which the centre's rows are then compared.
  ask(CmdCode.DUO_BAO_RANK);
  await game.quiet();
  const [{ myTodayRank, todayRankList }] = game.received(CmdCode.DUO_BAO_RANK, buildProto.DuoBaoRankResp);
  expect([...game.texts('selfRank'), ...game.texts('selfScore')]).toEqual([`${myTodayRank?.rank}`, '3000']);
  // The others go on playing meanwhile.
  const places = game.texts('rows').filter((_, index) => index % 3 < 2);
  // Each row has three texts. The first two, rank and nickname, are compared, and the third is
  // left out.
  expect(places).toEqual(todayRankList.flatMap(it => [`${it.rank}`, it.nickname]));
});

it('announces the next festival once this one is over', async () => {
  // The date lies between two festivals: the page names the one of 1 January 2031, and nothing is
  // checked with the server, as there is no gift to claim yet.
  const game = await startInHall({ scenario: { activities: [105], date: '2030-12-20' } });
  await game.open(Views.ACTIVITY, { type: 105 });
  await game.until('2031年1月1日');
  expect([game.texts().includes('迎新节'), game.sent(CmdCode.LOGIN_FESTIVAL_PRIZE_CHECK)]).toEqual([true, []]);
});

it('lists the waves of the rain', async () => {
  const game = await pageOf(210);
  expect(game.texts()).toEqual(expect.arrayContaining(['第1波', '幸运豆x1万或绿钻x2', '神秘压轴大红包']));
  await tap(game, '210Node/help');
  expect(isOpen(Views.REDPACKETRULETIP)).toBe(true);
});

describe('the fish collection', () => {
  it('describes its box until a row is touched, and follows the tabs', async () => {
    const game = await pageOf(116);
    await tap(game, 'box');
    expect(game.texts().join()).toContain('绿钻*5');
    await claim(game, game.get('list/view/content').children[0].get('claimBtn'));
    // Touching a row puts away the bubble that the box had opened.
    expect(game.find('bubble')).toBeFalsy();
    await tap(game, 'cboxitem_1');
    expect(game.texts()).toEqual(expect.arrayContaining([' 7/20 ', '1/4']));
    await expectSettled(game);
  });

  it('marks the claimed target on the older page', async () => {
    const game = await startGame({ scenario: '116' });
    await game.login();
    // Shows the older page straight on the scene's canvas, since it is reached through its sample
    // here and not through the centre.
    void samples.centreOlderCollection.show?.(scenes.canvas!);
    await game.until('7/20');
    // The fourth row lies below the visible part, where a touch would not reach it.
    game.get('rows').component(ScrollView).scrollToBottom();
    await claim(game, game.get('rows').get('view/content').children[3].get('getBtn'));
    expect(game.texts()).toContain('已领取');
  });
});

it('submits a task of the giveaway, stays on its tag, and leads to the mall', async () => {
  const game = await pageOf(229);
  await tap(game, '229Node/go', 'tag1');
  await claim(game, 'commit');
  // Both texts belong to the tag on which the task was submitted, so the page has not jumped back
  // to the first tag after the claim.
  expect(game.texts()).toEqual(expect.arrayContaining(['已完成', '0/20万']));
  await tap(game, 'tag2');
  await game.tap(game.get('tasks/view/content').children[0].get('go'));
  await game.step(1500);
  expect({ tasks: isOpen(Views.NQDPSVIEW), mall: isOpen(Views.MALL) }).toEqual({ tasks: false, mall: true });
  await expectSettled(game);
});

it('pays the threefold gift for experience, and for the day that was in front at the press', async () => {
  const game = await startInHall({ scenario: '218' });
  await game.tap(game.get('leftColumn/view/content').get('218'));
  await game.until('达成2000经验积累');
  await claim(game, '领取');
  expect(game.texts()).toContain('已领取');

  await tap(game, 'tab1', 'left');
  // The day to the left has gone by unclaimed.
  expect(game.texts()).toContain('已过期');
  await tap(game, 'right');
  // Holds the reply back for 600 milliseconds, so the player can turn to another day before it
  // arrives.
  game.world.faults.add({ kind: 'delay', command: CmdCode.THREEFOLD_LOGIN_AWARD, ms: 600 });
  await game.tap('getBtn');
  events.emit(ConstantVals.ACTIVITY218LOGINJIAOBTNCLICK, { type: 'right' });
  await game.step(1500);
  // The reply was for the day in front at the press. The day now shown must not be marked as
  // claimed by it.
  expect(game.texts(game.get('loginAwardNode'))).not.toContain('已领取');
  await game.cue('go on a day');
  // The open page has to notice the change of day by itself, for which it gets up to 90 seconds.
  await game.until(() => game.texts(game.get('loginAwardNode'))[0] === '第3天' && canPress(game, 'getBtn'), 90_000);
  await expectSettled(game);
});

it('tells the beans of the day alone while the cannon fires on', async () => {
  const { game } = await startRoom({ scenario: '117' });
  await game.open(Views.ACTIVITY, { type: 117 });
  // With a delay on the line, shots and the claim overlap, so the score changes for both reasons
  // at once.
  game.network.latencyMs = 90;
  events.emit(ConstantVals.CONTINUOUSFIRE, { isAutoFire: true });
  await game.step(1000);
  await game.tap('getBtn');
  await game.step(1500);
  // The amount told is the day's gift of 5000 and not the difference in score, which the firing
  // would have altered.
  expect(game.texts().at(-2)).toBe('5000');
});

it('turns to the festival that begins under its open page', async () => {
  // The eve of the festival that begins on 1 October, so the page first tells the player to come
  // back.
  const game = await startInHall({ scenario: { ...VETERAN, date: '2030-09-30', activities: [105] } });
  await game.open(Views.ACTIVITY, { type: 105 });
  await game.until('到时再来领礼包');
  await game.cue('go on a day');
  // The page stays open over midnight and must offer the gift without being opened again.
  await game.until('领取礼包', 90_000);
});

it('closes the threefold gift’s login tab after its three days, and mails each day the gift that was promised', async () => {
  const game = await startInHall({ scenario: '218' });
  const gifts = () => game.player.record.mails.filter(({ title }) => title === '起航礼包').length;
  // The third and the fourth day are walked through in turn. The number goes into the comparison
  // below only so that a failure names its day.
  for (const day of [3, 4]) {
    const before = gifts();
    await game.open(Views.NEWPLAYERTHREEGIFT);
    await tap(game, 'tab2');
    expect(game.texts().join()).toContain('免费拿全部');
    PopLayerManger.closeAllPopView();
    await game.cue('go on a day');
    // The connection is cut after the change of day, and 15 seconds are allowed for coming back,
    // before the mails are counted.
    game.cut();
    await game.step(15_000);
    // Exactly one gift mail per day: none would break the promise on tab2, and two would pay it
    // twice.
    expect([day, gifts() - before]).toEqual([day, 1]);
    PopLayerManger.closeAllPopView();
  }
  await game.open(Views.NEWPLAYERTHREEGIFT);
  await game.until('已结束');
  // Once the login days are over, that tab must no longer accept a press.
  expect(canPress(game, 'tab1')).toBe(false);
});
