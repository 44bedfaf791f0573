import { experienceAt } from '@game/common/data/levels';
import { score } from '@game/common/data/props';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { type Species, SPECIES } from '@game/common/fish/species';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { beansOf } from '../families/goods';
import { POOL_YIELD } from '../features/room/prizePool';
import { feature } from '../feature';
import { TestServer } from '../testing/TestServer';
import { costOf, RETURN_RATE } from './catches';

/** A black hole pays by the fish that swim through it, which only clients claim. */
const PAYS_BY_OTHERS = [FISHNAMETYPE.BLACKHOLE];
/**
 * The least payback of any fish. A player who doesn't play a fish's game himself may win less, but not much less. What
 * his shots save for a treasure hunt and the like isn't counted.
 */
const LEAST_PAYBACK = 0.7;
/** Fire at one kind of fish must be no gain. */
const MOST_PAYBACK = 1;
/** This fish pays more: its crystals are the same at any multiple, and it comes too rarely to live on. */
const PAYS_MORE = FISHNAMETYPE.JINGSHIFISH;

it('whatever fish a player fires at, he gets back about the price of his shots', { timeout: 60_000 }, () => {
  let luck = 0;
  const sureCatch = feature('sureCatch', ({ when }) =>
    when('hitting', (_seat, hit) => {
      luck = hit.luck;
      hit.luck = Infinity;
    }),
  );
  const server = new TestServer({ extraFeatures: [sureCatch] });
  const peer = server.guest();
  const { record, wallet } = peer.player;
  // At this level no catch brings a new one, which would pay, too.
  record.experience = experienceAt(60);
  wallet.give(score(100_000_000));
  const { seat } = peer.enterRoom(ROOM_KINDS[2].serverId);
  const { sea, spawner } = seat.room;
  let bulletId = 0;
  const pool = () => peer.send(CmdCode.JU_BAO_PEN_INFO).take(CmdCode.JU_BAO_PEN_INFO, buildProto.JuBaoPenUserInfo);
  const wealth = () => wallet.score + beansOf(wallet.props) + pool().value * POOL_YIELD;

  function drawForNothing(): void {
    for (const { level, freeCount } of peer.takeAll(CmdCode.DUO_BAO_OCTOPUS_DEAD, buildProto.DuoBaoPushOctopusDeadResp))
      for (let i = 0; i < freeCount; i++)
        peer.send(CmdCode.DUO_BAO_DRAW, buildProto.DuoBaoDrawReq, { level, drawCount: -1 });
  }

  /** What fire at a kind pays back, by the chance of a catch and what a catch pays on average. */
  function paybackOf({ kind }: Species, catches: number): number {
    const before = wealth();
    let cost = 0;
    for (let i = 0; i < catches; i++) {
      for (const fish of [...sea.fish]) sea.remove(fish);
      const [fish] = spawner.release(kind, [0]);
      cost = costOf(seat, [fish], seat.multiple);
      peer.fire(++bulletId).hit(bulletId, fish.id);
      do server.clock.advance(2000);
      while (seat.holds.isBusy);
      drawForNothing();
      peer.heard();
    }
    const shotsPaid = (wealth() - before) / seat.multiple / catches + 1;
    return (shotsPaid * luck * RETURN_RATE) / cost;
  }

  // Where chance plays a part, a few catches prove nothing.
  const kindsThat = (isOff: (payback: number) => boolean) =>
    [...SPECIES.values()].flatMap(species =>
      isOff(paybackOf(species, 20)) && isOff(paybackOf(species, 300)) ? species.kind : [],
    );
  expect(kindsThat(payback => payback < LEAST_PAYBACK)).toEqual(PAYS_BY_OTHERS);
  expect(kindsThat(payback => payback > MOST_PAYBACK).filter(kind => kind !== PAYS_MORE)).toEqual([]);
});
