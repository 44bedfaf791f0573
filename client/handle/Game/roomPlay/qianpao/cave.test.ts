/*
 * Plays the cave in a simulated room and checks the texts on screen, the messages and what remains
 * after a view is closed early. `caveRoom` gives the tests one starting state, with the dice held
 * at their lowest, so that blood, swords and scores can be compared exactly. Time moves on by
 * steps, and their length decides which moment of a show is looked at. Tests that close a view or
 * lose a reply also check that the game settles afterwards.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { closeViews } from '@game/client/util/shorthands';
import { noteGain } from '@game/client/util/views/turns';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { buildProto, CmdCode } from '@game/common/proto';
import { props } from '@game/common/props/roomPlays';
import { Button, events, type Point } from '@game/engine';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startRoom } from '@game/tests/harness/room';
import { expect, it, vi } from 'vitest';
import { QianPaoViewConstantVals } from './QianPaoConfig';
import { QianpaoEntrance } from './QianpaoEntrance';
import { QianPaoNewRank } from './QianPaoNewRank';

const GOLDEN_DRAGON = 24;
/**
 * A point outside the awards' pop-up; a tap there closes it.
 */
const BESIDE_AWARDS = { x: 100, y: 80 };
const AHEAD = { x: 568, y: 300 };

/** Every sword does the least damage, 80, and every award is its least. */
async function caveRoom() {
  const room = await startRoom({ scenario: 'caveTreasure', kind: ROOM_KINDS[2] });
  const { game } = room;
  await game.until('entrance/plaint');
  room.setLuck(false);
  // The stub returns the lower bound it is given. With real dice the exact numbers below would
  // differ from run to run.
  vi.spyOn(game.world.dice, 'integer').mockImplementation(least => least);
  // The default of 700 ms is longer than the 300 or 500 ms that `fire` waits, so an attack's
  // request is out when the tap returns.
  const tap = async (target: string | Point, ms = 700) => {
    await game.tap(target);
    await game.step(ms);
  };
  const openCave = async (tab?: string) => {
    // The entrance may be folded up; then the small one has to be opened.
    await game.tap(game.find('entrance/big') ?? 'entrance/small/open');
    await game.until('btn_blue');
    await game.step(500);
    if (tab) await tap(tab);
  };
  return { ...room, tap, openCave };
}

it('drops a sword from a catch, which the cave then holds', async () => {
  const { game, place, setLuck, openCave } = await caveRoom();
  vi.spyOn(game.world.drops, 'roll').mockReturnValue([]);
  await place(GOLDEN_DRAGON, AHEAD);
  setLuck(true);
  await game.tap(AHEAD);
  await game.until('诛邪剑x1');
  await expectSettled(game);
  await openCave();
  // The room begins with 12 swords, and the catch adds one.
  expect(game.texts('swordCount')).toEqual(['13']);
});

it('plays an attack with all swords boss by boss, also at midnight, and waits for each award', async () => {
  const { game, tap, openCave } = await caveRoom();
  await openCave();
  // The time covers 0.5 s before the request, up to 0.1 s for the timer and 1.3 s until the hit,
  // so the first damage number is on screen.
  await tap('btn_yellow', 2100);
  // The first boss has 300 blood. Three swords of 80 make 240 and four make 320, and the number
  // shows the whole 320.
  expect([game.texts('damage'), game.texts('swordCount')]).toEqual([['-320'], ['2']]);
  const boss = game.texts('bossName');
  // The day's end comes in mid-show, and the boss on screen must not change by it.
  events.emit(ConstantVals.TODAYEND);
  await game.step(300);
  expect(game.texts('bossName')).toEqual(boss);
  await game.step(5700);
  // The first pop-up is still open here, yet the second boss already stands behind it with full
  // blood.
  expect([game.texts('bossName'), game.texts('blood')]).toEqual([['蛤蟆精'], ['500/500']]);
  await tap(BESIDE_AWARDS, 6000);
  await tap(BESIDE_AWARDS, 4000);
  // With both pop-ups closed the third boss is hit by one sword: 700 - 80 = 620.
  expect([game.texts('bossName'), game.texts('blood')]).toEqual([['蝙蝠精'], ['620/700']]);
  // A single child shows that the bosses before it were removed from the holder.
  expect(game.get('arena/boss').children.map(({ name }) => name)).toEqual(['3']);
  expect([game.texts('ownRow/value'), game.texts('tokenSpoil')]).toEqual([['96'], ['1-2']]);

  await tap('btn_yellow', 4000);
  await game.tap('btn_blue');
  await game.until('诛邪剑数量不足');
  // The second attack used up the last two swords, so the press on `btn_blue` was stopped before
  // any request.
  expect(game.sent(CmdCode.YAO_KU_DUO_BAO_FIRE)).toHaveLength(2);
  await expectSettled(game);
});

it('tells what an attack has brought when the cave is closed in mid-show', async () => {
  const { game, tap, openCave } = await caveRoom();
  await openCave();
  await tap('btn_yellow');
  // At 700 ms the request is out but no strike has landed, so none of the awards has been shown
  // yet.
  await tap('mainLayer/close');
  await game.until('4000');
  await expectSettled(game);
});

it('begins the panel’s score anew at midnight, though the cave is closed in the middle of its show', async () => {
  const { game, tap, openCave } = await caveRoom();
  const score = () => game.get(QianpaoEntrance).p_score.string;
  const attack = async (beforeClosing = () => {}) => {
    // Ten more swords for each round, so that the second attack does not run short.
    game.player.wallet.give({ id: props.DEMON_SWORD.id, count: 10 });
    await openCave();
    await tap('btn_yellow');
    // Runs while the show is still going, which lets the second round change the day before the
    // cave is closed.
    beforeClosing();
    await tap('mainLayer/close');
    await closeAwards(game);
    await game.step(5000);
  };
  await attack();
  expect(score()).not.toBe('0');
  await attack(() => void game.cue('go on a day'));
  // What the second attack brought belongs to the day before, so telling it late must not add to
  // the new score.
  expect(score()).toBe('0');
});

it('shows what is left after an attack whose reply was lost', async () => {
  const { game, openCave } = await caveRoom();
  await openCave();
  game.network.latencyMs = 200;
  await game.tap('btn_yellow');
  await game.until(() => game.sent(CmdCode.YAO_KU_DUO_BAO_FIRE).length > 0);
  // With 200 ms of latency, the request has arrived after 250 ms while the reply is still under
  // way when the line is cut.
  await game.step(250);
  await game.cut();
  await game.step(8000);
  // No reply came, yet the swords and the blood below are those after the attack, so they were
  // brought by a page.
  expect(game.received(CmdCode.YAO_KU_DUO_BAO_FIRE)).toEqual([]);
  expect([game.texts('swordCount'), game.texts('blood')]).toEqual([['2'], ['620/700']]);
  await expectSettled(game);
});

it('begins anew the next day, and mails the day’s prize', async () => {
  const { game, tap, openCave } = await caveRoom();
  game.player.wallet.give({ id: props.DEMON_SWORD.id, count: 400 });
  await openCave();
  await tap('btn_yellow');
  await tap('mainLayer/close');
  await expectSettled(game);
  // Watched only from here on, so that just the mails sent after the first attack's show are
  // recorded.
  const send = vi.spyOn(game.world.post, 'send');
  await openCave();
  await game.cue('go on a day');
  // The client asks for the time once a minute.
  await game.step(62_000);
  // 300/300 is the first boss again, untouched.
  expect([game.texts('blood'), game.texts('ownRow/value')]).toEqual([['300/300'], ['0']]);
  expect(send.mock.calls.map(([, { title }]) => title)).toContain('妖窟夺宝每日排行奖励');
});

it('shows the week’s winner also when the tower’s ranks asked for it first', async () => {
  const { game, tap, openCave } = await caveRoom();
  await openCave('tab4');
  await tap('rankTypes/tab1');
  expect(game.find('rightNode')).toBeUndefined();
  await tap('mainLayer/tagList/tab1');
  const replies = game.received(CmdCode.YAO_KU_DAO_BAO_DAMAGE_RANK, buildProto.YaoKuWeekPageResp);
  // One reply has to serve both the tower's ranks and the week's page.
  expect(replies).toHaveLength(1);
  expect([game.texts('champion'), game.texts('prize2')]).toEqual([[replies[0].rankList[0].nickname], ['2']]);
  expect(game.texts('rightNode/ownRow')).toContain('未上榜');
});

it('keeps to the chosen one of the tower’s two ranks after a gain', async () => {
  const { game, tap, openCave } = await caveRoom();
  await openCave('tab4');
  // Texts that begin with a digit are left out, so that a changed number does not count as a
  // changed list.
  const names = () => game.texts(game.get(QianPaoNewRank).rankList.node).filter(text => !/^\d/.test(text));
  const day = names();
  await tap('rankTypes/tab1');
  expect(names()).not.toEqual(day);
  await tap('rankTypes/tab0');
  noteGain();
  await game.step(3000);
  expect(names()).toEqual(day);
});

it('draws ten from the bag once, and keeps a winner’s name out of the markup', async () => {
  const { game, tap, openCave } = await caveRoom();
  await openCave('妖窟福袋');
  // The second tap follows after 300 ms, while the first draw is still going on, and must not send
  // another.
  await tap('btn_ten', 300);
  await tap('btn_ten', 2000);
  expect([game.sent(CmdCode.YAO_KU_DUO_BAO_LOTTERY).length, game.texts('tokens')]).toEqual([1, ['2']]);
  // Two tokens are too few for ten draws but enough for one.
  expect(['btn_ten', 'btn_once'].map(name => game.get(name).component(Button).interactable)).toEqual([false, true]);

  // The tag in the nickname must come out escaped, as plain text, and 50,000 is shortened to 5万.
  const news = [{ nickname: '<br/>甲', award: { id: -1, count: 50_000 } }];
  await game.push(CmdCode.YAO_KU_DUO_BAO_BROADCAST, buildProto.BroadCastNewsResp, { news });
  expect(game.texts('winners')).toEqual(['恭喜玩家 &lt;br/&gt;甲 开启妖窟福袋获得5万幸运豆']);
  await expectSettled(game);
});

it('spends the same swords in the tower and on the cave’s bosses', async () => {
  const { game, tap, openCave } = await caveRoom();
  await openCave('镇妖塔');
  await tap('立即挑战');
  await tap('攻击1次', 1500);
  // One of the 12 swords is spent in the tower, and the cave's page must then show the same 11.
  expect(game.texts('swordsHeld/cnt')).toEqual(['11']);
  await tap('mainLayer/tagList/tab0', 1500);
  expect(game.texts('swordCount')).toEqual(['11']);
  await tap('btn_blue', 4000);
  await tap('镇妖塔', 1500);
  expect(game.texts('swordsHeld/cnt')).toEqual(['10']);
  await expectSettled(game);
});

it('climbs the tower until the swords run short, and sells more', async () => {
  const { game, tap, openCave } = await caveRoom();
  // Leaves 4 of the 12 swords, so that one attack brings the count to 3.
  game.player.wallet.take({ id: props.DEMON_SWORD.id, count: 8 });
  await openCave('镇妖塔');
  await tap('立即挑战');
  await tap('攻击1次', 1200);
  expect([game.texts('swordsHeld/cnt'), game.texts('staminaHeld/cnt')]).toEqual([['3'], ['15']]);
  await tap('攻击全部', 5000);
  await tap(BESIDE_AWARDS, 3000);
  expect(game.texts('floor1/state/pass')).toEqual(['第2关']);

  await tap('立即挑战');
  await tap('攻击1次');
  await game.until('诛邪剑不足');
  await tap('确定');
  expect(game.texts('gift0')).toContain('到手6万幸运豆');
  await tap('gift0/buyBtnPlus');
  await tap('pay');
  await closeAwards(game);
  closeViews(QianPaoViewConstantVals.GIFT_JIAN);
  await game.until(() => game.texts('swordsHeld/cnt').includes('6'));
  await expectSettled(game);
});
