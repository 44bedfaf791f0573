/*
 * Tests the hunt through the messages a client would send, looking at replies, wallet and mails.
 * Scenario cues stand in for waiting: they let a monster's time run out or the day end. An escape
 * is only settled when the hunt is next read, so the tests request the page after such a cue.
 */
import { PropId } from '@game/common/data/props';
import { props } from '@game/common/props/mecha';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { merged } from '../../../families/awards';
import { beansOf } from '../../../families/goods';
import { TestServer } from '../../../testing/TestServer';
import { Operation } from './goods';

const FUEL = 60;
const { MECHA_MONSTER_INFO_PAGE: PAGE } = CmdCode;

/** Spends the fuel one by one or all at once, and returns what it brings. */
function spend(type: number) {
  // A new server for each call gives both ways of spending the same starting state; their results
  // can only match if the dice fall alike too.
  const peer = new TestServer({ scenario: 'mecha' }).guest();
  const { wallet } = peer.player;
  // Clears whatever fuel the scenario gave, so that exactly 60 throws are paid for.
  wallet.take({ id: props.FUEL.id, count: wallet.count(props.FUEL.id) });
  wallet.give({ id: props.FUEL.id, count: FUEL });
  const awards = [];
  while (wallet.count(props.FUEL.id) > 0) {
    // Repeated before each run, because after a fall the next monster waits on the map and a run
    // would be refused until the player goes there.
    peer.send(CmdCode.MECHA_OPT, buildProto.MechaOptReq, { opt: Operation.GO_TO_MONSTER });
    peer.send(CmdCode.MECHA_RUN, buildProto.MechaRunReq, { type });
    awards.push(...peer.take(CmdCode.MECHA_RUN, buildProto.MechaRunRes).awards);
  }
  // Merging and sorting leave only the totals, so the number of replies does not affect the
  // comparison.
  return merged(awards).sort((a, b) => a.id - b.id);
}

it('pays for every monster that falls, also when all fuel is spent at once', () => {
  const singly = spend(buildProto.MechaRun.ONE_THROW);
  // One monster brings at most 15 parts, so more than 15 proves that at least two have fallen.
  expect(singly.find(({ id }) => id === props.PART.id)?.count).toBeGreaterThan(15);
  expect(spend(buildProto.MechaRun.ALL_FUEL)).toEqual(singly);
});

it('leaves the mecha on its way when a monster escapes, and pays back the way’s fuel when one is killed at once', () => {
  const server = new TestServer({ scenario: 'mecha' });
  const peer = server.guest();
  const placeNow = () => peer.send(PAGE).take(PAGE, buildProto.MechaMonsterInfoPageRes).currentPos;
  const operate = (opt: number) => peer.send(CmdCode.MECHA_OPT, buildProto.MechaOptReq, { opt });
  const fuel = () => peer.player.wallet.count(props.FUEL.id);
  const before = fuel();
  operate(Operation.GO_TO_MONSTER);
  // Makes the next throw a 1, which leaves the mecha at place 1, short of a strike.
  server.roll = 0;
  peer.send(CmdCode.MECHA_RUN, buildProto.MechaRunReq, { type: buildProto.MechaRun.ONE_THROW });
  expect(placeNow()).toBe(1);
  server.game.world.scenarios.cue('let the mechas’ monster escape', peer.player);
  expect([placeNow(), fuel()]).toEqual([1, before - 1]);
  // The new monster waits on the map, so the player has to go there before the kill is allowed.
  operate(Operation.GO_TO_MONSTER);
  operate(Operation.KILL);
  // The kill costs a core, sends the mecha back to the start and returns the one fuel burnt on the
  // way.
  expect([placeNow(), fuel()]).toEqual([0, before]);
});

it('pays the part of the bounty for which a monster has been wounded before it escaped', () => {
  const server = new TestServer({ scenario: 'mecha' });
  const peer = server.guest();
  const look = () => peer.send(PAGE).take(PAGE, buildProto.MechaMonsterInfoPageRes);
  const bounties = () => beansOf(peer.player.record.mails.flatMap(({ awards }) => awards));
  const letEscape = () => server.game.world.scenarios.cue('let the mechas’ monster escape', peer.player);
  letEscape();
  // The cue only resets the end time; asking for the page is what replaces the monster and mails
  // any bounty.
  look();
  expect(bounties()).toBe(0);
  peer.send(CmdCode.MECHA_OPT, buildProto.MechaOptReq, { opt: Operation.GO_TO_MONSTER });
  // Throws until a strike lands, which takes at most six throws, as each moves at least one place
  // and the strike comes at place 6.
  while (look().currentHp === look().totalHp)
    peer.send(CmdCode.MECHA_RUN, buildProto.MechaRunReq, { type: buildProto.MechaRun.ONE_THROW });
  letEscape();
  look();
  // A blow of 300, for example, is a fifth of an easy monster's 1500 life, worth about 2000 of its
  // 10,000 score, or a twentieth of a hard one's 6000, worth about 1500 of 30,000.
  expect(bounties()).toBeGreaterThan(1000);
});

it('lets the week’s finished tasks raise the month’s pass when that ends first', () => {
  // This day is a Thursday, so the month ends in the middle of a week.
  const server = new TestServer({ scenario: { date: '2026-12-31' } });
  const { world } = server.game;
  const { player } = server.guest();
  world.tally.add(player, 'mecha.points', 5000);
  world.tally.add(player, 'mecha.runs', 10);
  world.scenarios.cue('end the day', player);
  world.today();
  // Awards from all letters are joined, so the total counts however it is split among them.
  const awards = world.post.boxOf(player).flatMap(letter => letter.awards);
  // 30 diamonds are for the points, and 5 for the pass's third level.
  expect(merged(awards)).toContainEqual({ id: PropId.DIAMOND, count: 35 });
});
