/*
 * Checks the fish race and the fruit slot at two levels. Plain functions such as slowed,
 * drawPlans, withstands and judge are called directly with seeded dice, so their draws repeat from
 * run to run. The rules about stakes, payouts, mails and tables go through a TestServer, where
 * guests send commands, take the replies, and time moves when a test advances the clock. A fixed
 * server.roll decides whether a race is a jackpot race, and it is set before the players reach the
 * track.
 */
import { BetKind, RACE_LENGTH, RaceResult, RaceSkill, slowed } from '@game/common/data/fishRace';
import { FruitKind, PAY_LINES } from '@game/common/data/fruitSlot';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { range } from '@game/common/range';
import { describe, expect, it, vi } from 'vitest';
import { Dice } from '../../../core/Dice';
import { beansOf, diamonds } from '../../../families/goods';
import { VETERAN } from '../../../scenarios/Scenario';
import { TestServer } from '../../../testing/TestServer';
import { FISH, Race } from './Race';
import { arrivalOf, drawPlans, withstands } from './racePlans';
import { drawMap, judge } from './reels';

/**
 * Hands back the peer, because each send returns it, so a test can go on chaining commands from
 * the chair. In these tests 201 leads to the race and 301 to the slot.
 */
const sitDown = (server: TestServer, gameServerId: number, account?: string) =>
  server
    .guest(account)
    .send(CmdCode.LITTLE_GAME_LOGIN, buildProto.LoginServerLoginReq, { gameServerId })
    .send(CmdCode.LITTLE_GAME_SITDOWN);

describe('the race', () => {
  // The roll has to be fixed before the player reaches the track and is released right after, so
  // the later draws of a test don't all come out as 0.9.
  function atTheTrack() {
    const server = new TestServer({ scenario: VETERAN });
    // With this roll there is no jackpot race.
    server.roll = 0.9;
    const peer = sitDown(server, 201).send(CmdCode.SAI_YU_SITDOWN_REQ);
    server.roll = undefined;
    // Returns just the result code, so several bets can be compared in one array. The defaults
    // stake 1000 with useType 0.
    const bet = (id: number, useCount = 1000, useType = 0) =>
      peer
        .send(CmdCode.SAI_YU_BET_REQ, buildProto.SaiYuBetReq, { id, useCount, useType })
        .take(CmdCode.SAI_YU_BET_REQ, buildProto.SaiYuBetResp).result;
    return { server, peer, bet };
  }

  it('a hit takes three segments’ speed and gives more back later', () => {
    const plan = slowed(Array<number>(40).fill(800), 10, 200);
    // The hit in segment 10 leaves that segment alone and takes 200 from each of 11, 12 and 13,
    // which is 600 in all. Segment 14 is back at 800, and segment 15 is the first to run faster,
    // at about 830.8.
    expect(plan.slice(10, 16)).toEqual([800, 600, 600, 600, 800, 800 + 800 / 26]);
  });

  it('every race is won by the first plan, and no hail of hits is let overturn that', () => {
    const dice = Dice.seeded('plans');
    for (const plans of range(1, 200).map(() => drawPlans(dice))) {
      const arrivals = plans.map(arrivalOf);
      // The arrival windows of the four places don't overlap, so the arrivals must already be in
      // rising order. toSorted makes a copy; sorting in place would compare the array with itself
      // and pass for any order.
      expect(arrivals).toEqual(arrivals.toSorted((a, b) => a - b));
      // A speed holds for half a second, so this sum is the whole distance of the winner's plan.
      // It must exceed the race length, or the fish would run out of plan before the finish.
      expect(plans[0].reduce((run, speed) => run + speed / 2, 0)).toBeGreaterThan(RACE_LENGTH);
      // All three hits go to the second plan. A hit gives back more speed than it takes, so enough
      // of them can bring a losing fish in too early for the winner's lead to hold.
      const freezes = [2, 8, 14].map(segment => ({ place: 1, segment, amount: 400 }));
      expect([withstands(plans, []), withstands(plans, freezes)]).toEqual([true, false]);
    }
  });

  it('takes only its own stakes, and none once the outcome can be known', () => {
    const { server, peer, bet } = atTheTrack();
    const prev = () =>
      peer.send(CmdCode.SAI_YU_SITDOWN_REQ).take(CmdCode.SAI_YU_SITDOWN_REQ, buildProto.SaiYuSitDownResp).prev;
    const { DONE, INVALID, TOO_POOR, CLOSED } = RaceResult;
    // Fish 5, a stake of 999 and a useType of 2 are invalid in themselves. The last bet is well
    // formed, but the player doesn't own 500 of that currency.
    expect([bet(5), bet(1, 999), bet(1, 5, 2), bet(1, 500, 1)]).toEqual([INVALID, INVALID, INVALID, TOO_POOR]);
    server.clock.advance(16_000);
    // At 16 seconds a bet is still taken and the race's order is still withheld. One second later
    // both change together, which is the point of the test: nobody may bet once the order can be
    // read.
    expect([bet(1), prev()]).toEqual([DONE, null]);
    server.clock.advance(1000);
    // The ids are sorted because this checks which fish are named, not their order.
    expect([bet(1), prev()?.ids.toSorted()]).toEqual([CLOSED, FISH]);
    // Of the six bets tried, one was accepted, so exactly one stake of 1000 is gone.
    expect(peer.player.wallet.score).toBe(VETERAN.score - 1000);
  });

  it('charges only for a freeze that slows its fish', () => {
    const { server, peer } = atTheTrack();
    const { wallet } = peer.player;
    // Twelve freezes at 5 diamonds cost 60 at most, so the player can't run out midway and no
    // result is caused by an empty wallet.
    wallet.give({ id: PropId.DIAMOND, count: 100 });
    const before = wallet.count(PropId.DIAMOND);
    server.clock.advance(24_000);
    const results = range(1, 12).map(
      () =>
        peer
          .send(CmdCode.SAI_YU_USE_SKILL, buildProto.SaiYuUseSkillReq, { skillType: RaceSkill.FREEZE, fish: 1 })
          .take(CmdCode.SAI_YU_USE_SKILL, buildProto.SaiYuUseSkillResp).result,
    );
    const { SLOWED, DONE } = RaceResult;
    // Both results must occur. If every freeze had slowed the fish, the check of the price below
    // would say nothing about the free ones.
    expect(new Set(results)).toEqual(new Set([SLOWED, DONE]));
    expect(wallet.count(PropId.DIAMOND)).toBe(before - 5 * results.filter(result => result === SLOWED).length);
  });

  it('shows two players each other’s bets, and shares a jackpot between them by their stakes', () => {
    const server = new TestServer({ scenario: VETERAN });
    // With this roll there is a jackpot race.
    server.roll = 0;
    const peers = ['ann', 'bob'].map(account => sitDown(server, 201, account).send(CmdCode.SAI_YU_SITDOWN_REQ));
    server.roll = undefined;
    // Repeats the shuffle that the server made with a roll of 0. The first fish of the shuffled
    // order wins, so the test knows the winner before it bets.
    const [winner] = new Dice({ next: () => 0 }).shuffled(FISH);
    const stakes = [1000, 10_000];
    // Clears what the peers heard while sitting down, so the pushes taken below come from the bet.
    for (const peer of peers) peer.heard();
    peers[0].send(CmdCode.SAI_YU_BET_REQ, buildProto.SaiYuBetReq, { id: winner, useCount: stakes[0] });
    const seen = peers.map(peer => peer.take(CmdCode.SAI_YU_PUSH_OTHER_BET, buildProto.SaiYuPushOtherBet));
    // For each receiver betScore leaves out his own stake and totalBetScore includes it. The
    // bettor therefore sees 0 and 1000, the other player 1000 and 1000. Fish count from 1 and the
    // list from 0.
    expect(seen.map(({ list }) => list[winner - 1])).toMatchObject([
      { betScore: 0, totalBetScore: 1000 },
      { betScore: 1000, totalBetScore: 1000 },
    ]);
    peers[1].send(CmdCode.SAI_YU_BET_REQ, buildProto.SaiYuBetReq, { id: winner, useCount: stakes[1] });

    server.clock.advance(48_000);
    const ends = peers.map(peer => peer.take(CmdCode.SAI_YU_PUSH_RACE_END, buildProto.SaiYuSendAwardResp));
    expect(ends.map(end => end.winScore)).toEqual([3800, 38_000]);
    expect(ends[0].winAwardPoolScore).toBeGreaterThan(0);
    // The stakes are 1 to 10, so the shares are too, except for rounding. With 1000 to share, 90
    // and 909 would fit, since 909 / 10 rounds down to 90.
    expect(Math.floor(ends[1].winAwardPoolScore / 10)).toBe(ends[0].winAwardPoolScore);
    expect(peers.map(peer => peer.player.wallet.score)).toEqual(
      ends.map((end, index) => VETERAN.score - stakes[index] + end.winScore + end.winAwardPoolScore),
    );
  });

  it('counts a stake in diamonds for the jackpot as the beans that it is worth', () => {
    const server = new TestServer();
    const pool = { isAwardPoolRace: true, awardRate: 1, awardScore: 1000, awardPoolLeft: 0 };
    const race = new Race(Dice.seeded('stakes'), pool);
    const [ann, bob] = ['ann', 'bob'].map(name => server.guest(name).player);
    const [fish] = race.ids;
    // Bets pushed straight into the race pass by the server's checks and the wallets, so neither
    // player needs to own the stake.
    race.bets.push({ player: ann, fish, kind: BetKind.DIAMOND, amount: 50 });
    race.bets.push({ player: bob, fish, kind: BetKind.SCORE, amount: beansOf([diamonds(50)]) });
    // Both stakes are worth the same in beans, so the 1000 is halved. Counting the 50 diamonds as
    // 50 beans would give them too small a share.
    expect([ann, bob].map(player => race.winningsOf(player).winAwardPoolScore)).toEqual([500, 500]);
  });

  it('gives the stakes back when the server ends before the race', () => {
    const { server, peer, bet } = atTheTrack();
    for (const fish of [1, 2]) bet(fish);
    const { record } = peer.player;
    const { sharedStates } = server.game.world;
    // Stands for a restart: the new server gets the player's record and the shared states, while
    // the race of the old one never reaches its end.
    const next = new TestServer({ scenario: VETERAN, records: [record], sharedStates });
    // The second login shows that the refund is mailed once. The expected array has one mail, and
    // a second would fail the match.
    for (let logins = 0; logins < 2; logins++) next.connect().logIn('guest');
    expect(next.game.world.accounts.find('guest')?.record.mails).toMatchObject([{ awards: [{ id: -1, count: 2000 }] }]);
  });

  it('mails the winnings of a player who has gone', () => {
    const { server, peer, bet } = atTheTrack();
    const send = vi.spyOn(server.game.world.post, 'send');
    // With 1000 on every fish one stake is sure to win, whatever the order, so the payout is 3800
    // for 4000 staked.
    for (const fish of FISH) bet(fish);
    peer.connection.closed();
    server.clock.advance(200_000);
    expect(send.mock.calls.map(([, mail]) => mail.awards)).toEqual([[{ id: -1, count: 3800 }]]);
    // The winnings went out by mail, so the wallet shows just the four stakes taken.
    expect(peer.player.wallet.score).toBe(VETERAN.score - 4000);
  });
});

describe('the slot', () => {
  const dice = Dice.seeded('reels');

  it('pays a row wherever it begins, less one percent', () => {
    // The middle row reads 7, 1, 1, 1, 8, so the run starts on the second reel. Three of kind 1
    // pay 5 times the bet of 100, and 500 less one percent is 495.
    const map = [2, 3, 4, 5, 6, 7, 1, 1, 1, 8, 9, 10, 2, 3, 4];
    const { shown, paid } = judge(map, 100, { jackpot: 0 }, dice);
    expect([shown.oneLines, paid]).toEqual([[{ index: 0, awardItemIndexs: [1, 2, 3] }], 495]);
  });

  it('takes a share of the jackpot out of the pool', () => {
    const pool = { jackpot: 1_000_000 };
    const map = [2, 3, 4, 5, 6, 7, ...Array<number>(3).fill(FruitKind.JACKPOT), 8, 9, 10, 2, 3, 4];
    // A bet of 200 is the second in BOTTOMS and doubles the share for three in a row from 0.01 to
    // 0.02. The pool loses the full 20,000, while the player gets 19,800 after the one percent.
    expect([judge(map, 200, pool, dice).paid, pool.jackpot]).toEqual([19_800, 980_000]);
  });

  it('pays back a little less than it takes', () => {
    const spins = range(1, 150_000).map(() => judge(drawMap(dice), 100, { jackpot: 0 }, dice));
    // Free spins that were won count as part of the 150,000, so they are subtracted and only the
    // remaining spins have cost a stake. The pool is empty, so jackpots add nothing to the
    // payback.
    const paidSpins = spins.reduce((count, { freeSpins }) => count - freeSpins, spins.length);
    const payback = spins.reduce((sum, { paid }) => sum + paid, 0) / (paidSpins * 100 * PAY_LINES.length);
    expect(payback).toBeGreaterThan(0.85);
    expect(payback).toBeLessThan(0.97);
  }, 30_000);

  it('tells how many free spins are left, on a new visit and now and then', () => {
    const server = new TestServer({ scenario: VETERAN });
    const peer = sitDown(server, 301);
    const spin = () =>
      peer
        .send(CmdCode.FRUIT_START, buildProto.GameSeverFruitStartReq, { bottom: 100, lineNumber: PAY_LINES.length })
        .take(CmdCode.FRUIT_START, buildProto.GameServerFruitResultResp);
    const tips = () =>
      peer.takeAll(CmdCode.LOGINSERVER_PUBLIC_SYSMESG, buildProto.SystemMessageResp).map(({ message }) => message);
    server.game.world.scenarios.cue('make the next spin win', peer.player, FruitKind.FREE);
    // Several lines can win free spins in the same spin, so the awards are added up.
    const won = spin().fruitAwardItemds.reduce((sum, { freeCount }) => sum + freeCount, 0);
    peer.send(CmdCode.LITTLE_GAME_SITDOWN);
    expect(tips()).toEqual([`剩余${won}次免费机会`]);
    // Five counts in a row contain exactly one multiple of five, so five spins bring one tip. From
    // 12 left, the counts 11, 10, 9, 8 and 7 give a tip at 10.
    range(1, 5).forEach(spin);
    expect(tips()).toEqual([expect.stringMatching(/余\d*[05]次/)]);
  });

  it('gives the chairs of made-up players to real ones, and opens another table for the ninth', () => {
    const server = new TestServer({ scenario: VETERAN });
    const peers = range(1, 10).map(number => sitDown(server, 301, `player${number}`));
    const chairs = peers.map(
      peer => peer.take(CmdCode.LITTLE_GAME_SITDOWN, buildProto.GameServerSitdownCommonResp).userInfo!.wChairID,
    );
    // The first eight players must hold chairs 0 to 7 with none given twice, in whatever order
    // they got them.
    expect(chairs.slice(0, 8).toSorted()).toEqual(range(0, 7));
    for (const peer of peers) peer.heard();

    const spin = { bottom: 100, lineNumber: PAY_LINES.length };
    peers[8].send(CmdCode.FRUIT_START, buildProto.GameSeverFruitStartReq, spin);
    const hearers = peers.filter(peer => peer.heard().includes('FRUIT_OTHER_AWARD_INFO'));
    // The ninth and tenth players share the second table. The spinner isn't told of his own win,
    // and the first table hears nothing of it.
    expect(hearers).toEqual([peers[9]]);
  });
});
