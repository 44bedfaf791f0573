/*
 * Plays the activity through its views against the test harness, from the hub into the game and
 * back. A shared set-up grants the seals and enters the dungeon; each test then taps or holds the
 * attack button, steps the clock, and compares the attacks that were sent with what is shown,
 * received or owned. Besides plain turns, the tests cover holding the button, faults on the line,
 * leaving halfway and running out of seals.
 */
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { amountOf } from '@game/common/data/props';
import { props } from '@game/common/props/activity421';
import { buildProto, CmdCode } from '@game/common/proto';
import { touch } from '@game/engine';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startEvent } from '@game/tests/harness/startEvent';
import { expect, it } from 'vitest';
import { Act421Game } from './Act421Game';

const seals = amountOf(props.SEAL.id);
/**
 * A step after which a turn has to be over, so that the next tap counts as a new attack.
 */
const TURN_MS = 9000;
const ATTACK = CmdCode.HOU_TU_ATTACK;

/**
 * Returns when the game is on and quiet. `cues` go on to the event unchanged.
 */
async function inDungeon(count = 200, cues: Record<string, number> = {}) {
  const event = await startEvent(421, [seals(count)], cues);
  const { game } = event;
  await game.open(ViewConstantVals.ACTIVITY_421);
  await game.quiet();
  await game.tap('进入地宫');
  await game.until('421Game');
  await game.quiet();
  /** The kinds on the conveyor, from its far end. */
  const beads = () =>
    game
      .get('blocks')
      .children.filter(({ name }) => name !== '-1')
      .sort((a, b) => b.x - a.x)
      .map(({ name }) => Number(name) + 1);
  // Both are functions, so each call reads the present state. A bead is named by its kind less 1,
  // and '-1' is one still face down; slot 0 lies furthest right, hence the order by falling x.
  // `attacks` counts requests, answered or not.
  return { ...event, beads, attacks: () => game.sent(ATTACK).length };
}

it('attacks once for each tap, and keeps the conveyor that the server holds', async () => {
  const { game, beads, attacks, count } = await inDungeon();
  const damages = new Set<number>();
  for (let turn = 1; turn <= 8; turn++) {
    await game.tap('攻击');
    // Comes while the first tap's turn is running and must send nothing: after turn 3 the count is
    // 3, not 6.
    await game.tap('攻击');
    await game.step(TURN_MS);
    expect(attacks()).toBe(turn);
    damages.add(game.received(ATTACK, buildProto.HouTuAttackRes).at(-1)!.damage);
    if (game.received(ATTACK, buildProto.HouTuAttackRes).at(-1)!.currentHp < 1) break;
  }
  // Fails if the damage were the same in each reply.
  expect(damages.size).toBeGreaterThan(1);
  const shown = beads();
  // An attack costs one seal: after 8 of them, both the label and the player's stock must say 192.
  expect([game.texts('purse'), count(props.SEAL)]).toEqual([[`${200 - attacks()}`], 200 - attacks()]);
  // The first close leaves the game but not the hub, so the dungeon can be entered again and its
  // conveyor laid out anew.
  await game.tap('421Main/close');
  await game.tap('进入地宫');
  await game.until('421Game');
  await game.quiet();
  expect(beads()).toEqual(shown);
  await expectSettled(game);
});

it('goes on by itself while it can, until the guard falls and the next door opens on the same conveyor', async () => {
  const { game, attacks, beads } = await inDungeon(200, { 'weaken the guard': 0 });
  const button = game.get('攻击').worldPosition;
  // This hold of 1.1 seconds is the single touch on the button; the attacks up to the award have
  // to follow from it.
  touch.start(button);
  await game.step(1100);
  touch.end(button);
  await game.until(() => PopLayerManger.getPopView(ViewConstantVals.OPENAWARDLAYER), 120_000);
  // Taken while the award is open, to show below that no attack came after the guard's fall.
  const needed = attacks();
  const left = beads();
  expect(left).not.toEqual([]);
  expect(game.received(ATTACK, buildProto.HouTuAttackRes).at(-1)!.currentHp).toBe(0);
  PopLayerManger.closeView(ViewConstantVals.OPENAWARDLAYER);
  await game.until(() => !game.find('421Game'));
  await game.step(TURN_MS);
  expect([attacks(), Boolean(game.find('door1/xz')), Boolean(game.find('door1/suo'))]).toEqual([needed, true, false]);
  await game.tap('进入地宫');
  await game.until('421Game');
  await game.quiet();
  expect(beads()).toEqual(left);
  await expectSettled(game);
});

it.each(['refuse', 'mute', 'swallow'] as const)('can be played on after a fault: %s', async kind => {
  const { game, attacks } = await inDungeon();
  // With `times: 1` the fault hits the first attack, and the second one goes through.
  game.world.faults.add({ kind, command: ATTACK, times: 1 });
  await game.tap('攻击');
  await game.step(12_000);
  // What the fault left on the screen has to be closed before the button can be tapped again.
  if (kind === 'refuse') await game.tap('确定');
  if (kind === 'mute') await closeAwards(game);
  await game.tap('攻击');
  await game.step(TURN_MS);
  // The faulted attack was sent too, so 2 means that the second tap was not held back.
  expect(attacks()).toBe(2);
  await expectSettled(game);
});

it.each(['the hall', 'a room'])('pays for an attack that is left halfway, in %s', async place => {
  const { game, attacks } = await inDungeon();
  if (place === 'a room') {
    await game.enterRoom();
    await game.tap('活动');
    await game.tap('act_421');
    await game.quiet();
    await game.tap('进入地宫');
    await game.until('421Game');
    await game.quiet();
  }
  const { score } = game.player.wallet;
  await game.tap('攻击');
  // Well short of a whole turn, so the close falls in the middle of it.
  await game.step(1500);
  await game.tap('421Main/close');
  await game.step(TURN_MS);
  // The score must have grown although the game that played the turn is gone.
  expect([attacks(), game.player.wallet.score > score, Boolean(game.find('421Game'))]).toEqual([1, true, false]);
  await expectSettled(game);
});

it('releases the next attack after an empty drop', async () => {
  const { game, attacks } = await inDungeon();
  game.world.faults.add({ kind: 'swallow', command: ATTACK, times: 1 });
  await game.tap('攻击');
  // Takes the place of the swallowed reply and names no beads, so nothing drops.
  await game.push(ATTACK, buildProto.HouTuAttackRes, { remainItem: 199, currentHp: 300 });
  await game.step(TURN_MS);
  await game.tap('攻击');
  await game.step(TURN_MS);
  expect(attacks()).toBe(2);
});

it('stops by itself after the last seal, also on a slow line', async () => {
  const { game, attacks } = await inDungeon(2);
  game.network.latencyMs = 1000;
  const button = game.get('攻击').worldPosition;
  touch.start(button);
  await game.step(1100);
  touch.end(button);
  await game.until('厚土令数量不足', 60_000);
  // Two seals allow two attacks; a third must not slip out while a reply is still on its way.
  expect(attacks()).toBe(2);
});

it('asks for more seals in the place of an attack', async () => {
  const { game, attacks } = await inDungeon(0);
  await game.tap('攻击');
  await game.until('厚土令数量不足');
  expect([attacks(), game.get(Act421Game).getBankClick()]).toEqual([0, false]);
});
