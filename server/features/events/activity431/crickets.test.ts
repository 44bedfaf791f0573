/*
 * Tests the cricket event, mostly through a test server: a guest sends the client's commands, and
 * the replies, mails and wallet are compared. Duels and odds are also tested directly, without a
 * server. enter starts from a ready line-up, catchFifty from a player with nets and no crickets.
 * Matches follow the server's clock, so the tests move on with scenario cues or by advancing time,
 * and loop until the page reports the stage they need.
 */
import { blessingsFor, CRICKETS } from '@game/common/data/crickets';
import { PropId, score } from '@game/common/data/props';
import { Times } from '@game/common/data/times';
import { props } from '@game/common/props/activity431';
import { buildProto, CmdCode, type JqczDuel } from '@game/common/proto';
import { expect, it } from 'vitest';
import { Dice } from '../../../core/Dice';
import { VETERAN } from '../../../scenarios/Scenario';
import { TestServer } from '../../../testing/TestServer';
import { battle } from './battle';
import { trained } from './breeds';
import { oddsFor } from './knockout';

/** A player with a line-up and ten cleared floors. */
function enter() {
  // The event registers this scenario itself. The 50 blessings, the fifteen crickets and the
  // line-up that it brings are figures the tests below count on.
  const server = new TestServer({ scenario: 'crickets' });
  const peer = server.guest();
  const { player } = peer;
  const { world } = server.game;
  return {
    peer,
    player,
    post: world.post,
    held: ({ id }: { id: number }) => player.wallet.count(id),
    wait: (ms: number) => server.clock.advance(ms),
    nextDay: () => world.scenarios.cue('go on a day', player),
    nextRound: () => world.scenarios.cue('begin the next cricket round', player),
    end() {
      world.scenarios.cue('end the event', player);
      world.today();
    },
    page: () =>
      peer.send(CmdCode.JQCZ_CUZHI_FIGHT_PAGE).take(CmdCode.JQCZ_CUZHI_FIGHT_PAGE, buildProto.Jqcz16FightPage),
    fight: (param: number) =>
      peer
        .send(CmdCode.JQCZ_CUZHI_FIGHT_STATE, buildProto.CmOneIntParamReq, { param })
        .take(CmdCode.JQCZ_CUZHI_FIGHT_STATE, buildProto.JqczFightStateResp),
    roster: () =>
      peer
        .send(CmdCode.JQCZ_CUZHI_PAGE, buildProto.JqczCuZhiPageReq, { index: -1 })
        .take(CmdCode.JQCZ_CUZHI_PAGE, buildProto.JqczCuZhiPage),
  };
}

it('ends each duel with the strike that leaves one of the two without stamina', () => {
  for (let seed = 0; seed < 200; seed++) {
    // The left team stays the same while the right one takes its first kind from 1 to 22 and asks
    // for levels from 1 to 9, so the pairings vary widely: seed 21 gives kind 22 at level 4.
    const teams = [trained([1, 8, 22], 5), trained([(seed % 22) + 1, 9, 3], 1 + (seed % 9))];
    const { c1, c2, c3, r1, r2, r3, win } = battle(Dice.seeded(`${seed}`), [], teams[0], teams[1]);
    ([c1, c2, c3] as JqczDuel[]).forEach(({ me, he, rounds }, slot) => {
      const blood = [me?.blood ?? 0, he?.blood ?? 0];
      const strikes = rounds.flatMap(({ fights }) => fights);
      strikes.forEach((strike, index) => {
        // gid tells who strikes, 1 for me and 0 for him, and the other one loses the blood: 1
        // lowers index 1, which is his.
        blood[strike.gid > 0 ? 1 : 0] -= strike.hurt;
        // Fails in both directions, if a duel goes on after a knockout or stops before one.
        expect(Math.min(...blood) < 1).toBe(index === strikes.length - 1);
      });
      expect(blood[0] > 0).toBe([r1, r2, r3][slot] > 0);
    });
    expect(win).toBe(Number(r1 + r2 + r3 >= 2));
  }
});

it('plays a match to its winner, and pays by mail what was staked on winners', () => {
  const { peer, player, held, nextRound, page, fight } = enter();
  const bless = (recordId: number, lr: number, count: number) =>
    peer.send(CmdCode.JQCZ_CUZHI_FIGHT_BLESS, buildProto.JqczBlessReq, { recordId, lr, count }).heard();

  // The match may be at some other point on entry, so this goes on to a first stage that hasn't
  // begun, where stakes are still taken.
  while (page().fightState !== 0 || page().rounds[0].records[0].roundState !== 0) nextRound();
  const odds = fight(1).fighters.map(({ rate }) => rate[0]);
  for (const [lr, count] of [
    [0, 0],
    [2, 1],
    [0, 999],
  ])
    expect(bless(1, lr, count)).toContain('SERVER_ERROR');
  expect(bless(9, 0, 1), 'a fight of a later stage').toContain('SERVER_ERROR');
  // Three on side 0 of each of the eight fights makes 24. Side 0 has won where win is 1, so the
  // mails below must equal the number of such fights.
  for (const recordId of [1, 2, 3, 4, 5, 6, 7, 8]) expect(bless(recordId, 0, 3)).toEqual(['JQCZ_CUZHI_FIGHT_BLESS']);
  expect(bless(1, 1, 3), 'the other side').toContain('SERVER_ERROR');
  expect(held(props.BLESSING)).toBe(50 - 24);

  const mails = () => player.record.mails.filter(({ title }) => title === '祝福奖励');
  nextRound();
  expect(bless(1, 0, 1), 'during the fight').toContain('SERVER_ERROR');
  expect(mails()).toHaveLength(0);
  nextRound();
  const wins = page().rounds[0].records.map(({ id }) => fight(id).record?.win);
  expect(mails()).toHaveLength(wins.filter(win => win === 1).length);
  if (wins[0] === 1) expect(mails()[0].awards).toEqual([{ id: props.BLESSING.id, count: blessingsFor(3, odds[0]) }]);

  while (page().fightState < 3 || page().rounds[3].records[0].roundState !== 2) nextRound();
  const wonStages = page().fighters.map(({ userState }) => userState.filter(state => state === 1).length);
  // Fifteen fights have fifteen winners: eight players drop out without a win, four after one, two
  // after two, the other finalist after three, and the champion has four.
  expect(wonStages.sort((a, b) => b - a)).toEqual([4, 3, 2, 2, 1, 1, 1, 1, 0, 0, 0, 0, 0, 0, 0, 0]);
  nextRound();
  page();
  expect(player.record.mails.filter(({ title }) => title === '促织大赛奖励')).toHaveLength(1);
});

it('pays for no side more than it wins, however clear a favourite it is', () => {
  // A stake of 1 must not return more than 1 on average: at 50 percent the odds may be 2 at most,
  // at 80 percent 1.25.
  for (let percent = 1; percent < 100; percent++)
    expect((percent / 100) * oddsFor(percent / 100)).toBeLessThanOrEqual(1);
});

/** A player who looked at the match before he had any crickets, and has fifty now. */
function catchFifty() {
  const server = new TestServer({
    scenario: { ...VETERAN, activities: [431], props: [{ id: props.NET.id, count: 50 }] },
  });
  const peer = server.guest();
  const isIn = () =>
    peer
      .send(CmdCode.JQCZ_CUZHI_FIGHT_PAGE)
      .take(CmdCode.JQCZ_CUZHI_FIGHT_PAGE, buildProto.Jqcz16FightPage)
      .fighters.some(({ nick }) => nick === peer.player.record.nickname);
  expect(isIn()).toBe(false);
  const { datas } = peer
    .send(CmdCode.JQCZ_CUZHI_CATCH, buildProto.JqczCatchQuQuReq, { type: Times.ALL })
    .take(CmdCode.JQCZ_CUZHI_CATCH, buildProto.JqczCatchQuQuResp);
  return { server, peer, isIn, datas };
}

it('lets a player who has crickets but no line-up take part in the match', () => {
  expect(catchFifty().isIn()).toBe(true);
});

it('matches a line-up against crickets of their own kind', () => {
  const { server, peer, isIn, datas } = catchFifty();
  const byPower = datas.toSorted((a, b) => a.power - b.power);
  // The weakest beside the two strongest makes an uneven team, so the check per slot below would
  // notice opponents matched to an average.
  const team = [byPower[0], byPower.at(-1)!, byPower.at(-2)!];
  peer.send(CmdCode.JQCZ_CUZHI_UPDATE_TEAM, buildProto.JqczUpdateTeamReq, { id: team.map(({ id }) => id) });
  expect(isIn()).toBe(true);

  server.game.world.scenarios.cue('begin the next cricket round', peer.player);
  const { fighters } = peer
    .send(CmdCode.JQCZ_CUZHI_FIGHT_STATE, buildProto.CmOneIntParamReq, { param: 1 })
    .take(CmdCode.JQCZ_CUZHI_FIGHT_STATE, buildProto.JqczFightStateResp);
  const qualities = (crickets: readonly { cid: number }[]) => crickets.map(({ cid }) => CRICKETS[cid].quality);
  for (const { myTeam } of fighters)
    qualities(myTeam).forEach((quality, slot) =>
      expect(Math.abs(quality - qualities(team)[slot])).toBeLessThanOrEqual(2),
    );
});

it('mails the reward when the match ends, though nobody looks', () => {
  const { player, page, wait } = enter();
  page();
  // Two seconds more than the fifteen minutes of a match. No page is asked for afterwards, as that
  // could settle the match itself.
  wait(902_000);
  expect(player.record.mails.map(({ title }) => title)).toEqual(['促织大赛奖励']);
});

it('pays each day for the day’s best match', () => {
  const { player, page, nextRound } = enter();
  const wins: number[] = [];
  for (let match = 0; match < 8; match++) {
    while (page().fightState < 3 || page().rounds[3].records[0].roundState !== 2) nextRound();
    const own = page().fighters.find(({ nick }) => nick === player.record.nickname);
    wins.push(own!.userState.filter(state => state === 1).length);
    nextRound();
  }
  page();
  const beans = player.record.mails
    .filter(({ title }) => title === '促织大赛奖励')
    .flatMap(({ awards }) => awards)
    .reduce((sum, { id, count }) => sum + (id === PropId.SCORE ? count : 0), 0);
  // Without a later match better than the first, the sum below would prove nothing about the
  // raise. The mails have to add up to the best prize alone: one win and then three make 20,000,
  // not 25,000.
  expect(Math.max(...wins)).toBeGreaterThan(wins[0]);
  expect(beans).toBe([2000, 5000, 10_000, 20_000, 30_000][Math.max(...wins)]);
});

it('rewards the first match of each day, though the last one of yesterday is settled today', () => {
  const { player, page, nextDay, nextRound } = enter();
  const rewards = () => player.record.mails.filter(({ title }) => title === '促织大赛奖励').length;
  page();
  nextDay();
  page();
  // Yesterday's match has paid by now, on the new day. It must not use up today's reward, so a
  // match finished today has to bring a second mail.
  expect(rewards()).toBe(1);
  while (page().fightState < 3 || page().rounds[3].records[0].roundState !== 2) nextRound();
  nextRound();
  page();
  expect(rewards()).toBe(2);
});

it.each([50, 3000])(
  'pays more for %i blessings that are left at the end than the backpack, also for those in letters',
  count => {
    const { player, post, held, end } = enter();
    // Splits the blessings into 30 and 20, or 2980 and 20, so that the payout has to find both the
    // backpack's and the letter's.
    player.record.props[props.BLESSING.id] = count - 20;
    post.send(player, { title: '', content: [], awards: [score(1), { id: props.BLESSING.id, count: 20 }] });
    end();
    expect(held(props.BLESSING)).toBe(0);
    expect(player.record.mails[0].awards).toEqual([score(1)]);
    const [share] = player.record.mails.filter(({ title }) => title === '祝福奖池');
    expect(share.awards).toEqual([score(expect.any(Number))]);
    expect(share.awards[0].count).toBeGreaterThan(count * props.BLESSING.sellprice);
  },
);

it('keeps the line-up from retiring, and takes no stranger into it', () => {
  const { peer, held, roster } = enter();
  const team = roster().datas.slice(0, 3);
  const refuses = (ids: number[]) =>
    peer
      .send(CmdCode.JQCZ_CUZHI_UPDATE_TEAM, buildProto.JqczUpdateTeamReq, { id: ids })
      .heard()
      .includes('SERVER_ERROR');
  const [a, b, c] = team.map(({ id }) => id);
  // Too few, a repeated one and an unknown one are refused. The last row just reorders the team,
  // and the roster at the end shows that order.
  expect(
    [
      [a, b],
      [a, b, b],
      [a, b, 999],
      [c, b, a],
    ].map(refuses),
  ).toEqual([true, true, true, false]);

  peer.send(CmdCode.JQCZ_CUZHI_RETIRE, buildProto.CmOneIntParamReq, { param: a });
  expect(peer.refusal().msg).toBe('出战中的蟋蟀不能退役');
  const souls = held(props.SOUL);
  const { hun, ids } = peer
    .send(CmdCode.JQCZ_CUZHI_RETIRE_ALL, buildProto.JqczRetireAllReq, { cid: 2 })
    .take(CmdCode.JQCZ_CUZHI_RETIRE_ALL, buildProto.JqczRetireAllResp);
  // Fifteen crickets less the three in the line-up.
  expect(ids).toHaveLength(12);
  expect(held(props.SOUL)).toBe(souls + (hun?.count ?? 0));
  expect(roster().datas.map(({ id }) => id)).toEqual([c, b, a]);
});
