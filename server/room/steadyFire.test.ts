/*
 * Fires steadily in each of the rooms and reckons what share of the stake comes back, with most of
 * the luck taken out. `paybackIn` fires the shots and keeps in `owed` the gap between what chance
 * paid and what it pays on average, for catches, for plays and for boss instances. The average of
 * an instance comes from `gainOfFight`, which must therefore run first. Both play their instances
 * through `fight`.
 */
import { FireType } from '@game/common/data/caveBosses';
import { score } from '@game/common/data/props';
import { SHOTS_PER_SECOND } from '@game/common/data/rooms';
import { buildProto, CannonBossOption, CmdCode } from '@game/common/proto';
import { range } from '@game/common/range';
import { expect, it } from 'vitest';
import { beansOf } from '../families/goods';
import { setStar } from '../families/wardrobe';
import { feature } from '../feature';
import { VETERAN } from '../scenarios/Scenario';
import type { ScriptedPeer } from '../testing/ScriptedPeer';
import { TestServer } from '../testing/TestServer';
import { RETURN_RATE } from './catches';
import { scoreOfHaul } from './Haul';

/** Enough for two treasure hunts, four full bars and six boss instances. */
const SHOTS = 12_600;
const FIGHTS = 60;
const CRAB = 10;
const [ORDINARY, GOD_OF_WEALTH] = ['PT01', 'PT10'];

/** What steady fire fills: the push that tells of it, the cue that fills it, and how it is played. */
const PLAYS: [push: string, cue: string, play: (peer: ScriptedPeer) => void][] = [
  [
    'JU_WU_TAN_BAO_INFO',
    'grant a treasure hunt',
    peer => range(0, 11).forEach(pos => peer.send(CmdCode.JU_WU_TAN_BAO_CLICK, buildProto.JuWuTanBaoClickReq, { pos })),
  ],
  ['KUANG_HUAN_PROCESS', 'fill the carnival’s bar', peer => peer.send(CmdCode.KUANG_HUAN_AWARD)],
  [
    'CAI_SHEN_XXL_SCORE',
    'fill the god of wealth’s bar',
    peer =>
      range(1, 3)
        .reduce(it => it.send(CmdCode.CAI_SHEN_XXL_PLAY), peer)
        .send(CmdCode.CAI_SHEN_XXL_AWARD),
  ],
];
/** How often each is played, since a single time says little of its average. */
const TIMES = 50;

/** The rooms by `serverId`, each with the multiple and the cannon. */
const ROOMS: [serverId: number, multiple: number, skin: string][] = [
  [102, 1000, ORDINARY],
  [103, 10_000, ORDINARY],
  [103, 10_000, GOD_OF_WEALTH],
  [104, 100_000, ORDINARY],
  [1001, 1000, ORDINARY],
];

function paybackIn(serverId: number, multiple: number, skin: string, fightGain: number): number {
  /** How much luck has taken from the player or, below 0, given him. */
  let owed = 0;
  // Each hit adds what it is due on average, and each catch takes off what it really brought. If a
  // hit is due 900 beans and catches nothing, `owed` rises by 900; a haul of 5000 lowers it by
  // 5000.
  const books = feature('books', ({ when }) => {
    when('hitting', (_seat, { luck, bullet }) => void (owed += luck * RETURN_RATE * bullet.multiple));
    when('caught', (_seat, haul) => void (owed -= scoreOfHaul(haul)));
  });
  const server = new TestServer({ scenario: { ...VETERAN, skin }, extraFeatures: [books] });
  const peer = server.guest();
  const { player } = peer;
  const { wallet } = player;
  setStar(player, GOD_OF_WEALTH, 2);
  // The dearest room takes 12,600 shots of 100,000, or 1.26 billion, so the player can't run
  // short. It is given before `before` is read, or it would count as a win.
  wallet.give(score(100_000_000_000));
  const wealth = () => wallet.score + beansOf(wallet.props);
  const before = wealth();
  const { seat } = peer.enterRoom(serverId);
  const { sea, spawner } = seat.room;
  seat.changeMultiple(multiple);

  function play([, cue, playOnce]: (typeof PLAYS)[number]): void {
    const held = wealth();
    playOnce(peer);
    const won = wealth() - held;
    // The push alone doesn't prove that there was something to win. Without this exit, the cued
    // plays below would leave an average win in the books that no shot had earned.
    if (won === 0) return;
    for (const _time of range(2, TIMES)) {
      server.game.world.scenarios.cue(cue, player);
      playOnce(peer);
    }
    const wonInAll = wealth() - held;
    // Puts the average in place of the sum. If 50 plays win 5,000,000 in all, one is worth
    // 100,000, and `owed` falls by the other 4,900,000.
    owed += wonInAll / TIMES - wonInAll;
  }

  for (let shot = 1; shot <= SHOTS; shot++) {
    server.clock.advance(1000 / SHOTS_PER_SECOND);
    const crab = sea.fish.find(({ species }) => species.kind === CRAB) ?? spawner.release(CRAB, [0])[0];
    const heard = peer.fire(shot).hit(shot, crab.id).heard();
    PLAYS.filter(([push]) => heard.includes(push)).forEach(play);
    if (!heard.includes('CANNON_BOSS_TRIGGER')) continue;
    const held = wallet.score;
    fight(server, peer);
    // Swaps what this instance did to the score for the average, which is counted in shots and so
    // has to be multiplied.
    owed += fightGain * multiple - (wallet.score - held);
  }
  peer.send(CmdCode.YAO_KU_DUO_BAO_FIRE, buildProto.YaoKuUserFireReq, { fireCount: FireType.all });
  // At a multiple of 1000 the stake is 12,600,000. If the change in wealth and `owed` come to
  // -378,000 together, the result is 1 - 0.03 = 0.97.
  return 1 + (wealth() - before + owed) / (SHOTS * multiple);
}

/** Takes the offer of a boss instance, and wins it. */
function fight(server: TestServer, peer: ScriptedPeer): void {
  const { seat } = peer;
  const answer = (opt: number) => peer.send(CmdCode.CANNON_BOSS_OPT, buildProto.CannonBossOptReq, { opt });
  answer(CannonBossOption.ENTER);
  while (seat.instance && !seat.instance.isWon) {
    peer.send(CmdCode.CANNON_BOSS_SCENE_INFO);
    // The target is asked for again before each shot, so the hit names the fish that the server
    // has just reported.
    const { uniqueId } = peer.take(CmdCode.CANNON_BOSS_SCENE_INFO, buildProto.CannonDungeonInfoResp);
    server.clock.advance(1000 / SHOTS_PER_SECOND);
    peer.fire(1).hit(1, uniqueId);
  }
  answer(CannonBossOption.FINISH);
}

/** What a boss instance pays beyond its shots, in shots. */
function gainOfFight(): number {
  const server = new TestServer({ scenario: VETERAN });
  const peer = server.guest().enterRoom();
  const { player, seat } = peer;
  const before = player.wallet.score;
  for (const _fight of range(1, FIGHTS)) {
    server.game.world.scenarios.cue('offer the boss instance', player);
    fight(server, peer);
    peer.heard();
  }
  return (player.wallet.score - before) / seat.multiple / FIGHTS;
}

it('steady fire pays back less than its shots, with all that it fills', () => {
  const fightGain = gainOfFight();
  const paybacks = ROOMS.map(room => [room, paybackIn(...room, fightGain)] as const);
  // The rooms stay beside their paybacks, so a failure shows which of them is out of bounds. 0.95
  // itself passes, and 1 does not.
  expect(paybacks.filter(([, payback]) => payback < 0.95 || payback >= 1)).toEqual([]);
}, 60_000);
