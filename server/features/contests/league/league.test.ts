/*
 * Plays the league through a test server, mostly with the messages a client would send, and checks
 * the replies, tallies and mails. Each test starts its own server, so no state passes between
 * them. Merit is either earned by catching a fish or put straight into the tally where the amount
 * matters. Days pass by leaping the world's clock, and the tests of the league's end then call
 * today() before they read the mails.
 */
import { Assistant, ChallengeClaim, TrialClaim } from '@game/common/data/league';
import { type Award, PropId, score } from '@game/common/data/props';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { props } from '@game/common/props/league';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it, vi } from 'vitest';
import { DAY_MS } from '@game/common/days';
import { TestServer } from '../../../testing/TestServer';
import { MECHA_ROOM } from '../../campaigns/mecha/goods';
import { MERIT, supplyExp, writs } from './goods';

/**
 * The worth is what the expected merit is worked out from; the kind is what the spawner is asked
 * to release.
 */
const SHARK = { kind: 16, worth: 30 };

/**
 * Level 10 is the lowest that the league admits, and 427 is its event type.
 */
function start() {
  const server = new TestServer({ scenario: { activities: [427], level: 10 } });
  return { server, world: server.game.world, peer: server.guest() };
}

it('counts a catch as merit of its room, with the bonus and the fund of a hired assistant', () => {
  const { server, peer } = start();
  peer.player.wallet.give(writs(3));
  peer.send(CmdCode.XXLS_ASSISTANT_HIRE, buildProto.LeagueHireReq, { assistantId: 2 }).enterRoom();
  const [shark] = peer.seat.room.spawner.release(SHARK.kind, [0]);
  // A fixed roll takes chance out of the shot; the checks below need this hit to catch the shark.
  server.roll = 0;
  peer.fire(1).hit(1, shark.id);

  const rankIn = (roomType: number) =>
    peer
      .send(CmdCode.XXLS_FIGHT_RANK, buildProto.LeagueFightRankPageReq, { roomType })
      .take(CmdCode.XXLS_FIGHT_RANK, buildProto.LeagueFightRankPageResp);
  // The worth of 30 and a tenth of it from a level 1 assistant make 33, of which 3 are the bonus.
  expect(rankIn(1)).toMatchObject({ myScore: SHARK.worth + 3, additionalPower: 3 });
  // The second room's board must not see merit earned in the first. Without a score the player has
  // rank 0.
  expect(rankIn(2)).toMatchObject({ myScore: 0, myRank: 0 });
  const page = peer.send(CmdCode.XXLS_ASSISTANT_PAGE).take(CmdCode.XXLS_ASSISTANT_PAGE, buildProto.LeagueAssistantPage);
  // Entry 1 is the merit assistant. The page rounds the fund down, so at a share of 0.005 the
  // catch has to be valued at 200 or more to show up here.
  expect(page.assistantList[1].jijin).toBeGreaterThan(0);
});

it('counts what is caught in a rented room as merit of the hall’s room with its multiples', () => {
  const { server, world, peer } = start();
  // Takes the second room kind, whose hall room is the one that the rented room's catch should
  // count for.
  const [, { serverId }] = ROOM_KINDS;
  peer.player.wallet.give(score(1_000_000));
  const roomRuleItem = { cannon: '100,1000', timeLength: 10, itemid: PropId.SCORE };
  peer.send(CmdCode.PRIVATE_ROOM_CREATEORUPDATE, buildProto.PrivCreateTeamReq, { roomRuleItem });
  const { roomNumber } = peer.take(CmdCode.PRIVATE_ROOM_CREATEORUPDATE, buildProto.PrivCreateTeamResp);
  const [shark] = peer.enterRoom(roomNumber).seat.room.spawner.release(SHARK.kind, [0]);
  server.roll = 0;
  peer.fire(1).hit(1, shark.id);
  // The filter names the hall's room, so merit booked under any other place would read as 0.
  expect(world.tally.count(peer.player, 'day', MERIT, { rooms: [serverId] })).toBeGreaterThan(0);
});

it('leads a player who wants merit out of a room that gives none', () => {
  const { peer } = start();
  peer.player.wallet.give(score(1_000_000));
  // This room is not among the cannon rooms, so catches in it earn no merit.
  peer.enterRoom(MECHA_ROOM.serverId);
  const { roomId } = peer
    .send(CmdCode.XXLS_ZHANJIE_OWN_RANK)
    .take(CmdCode.XXLS_ZHANJIE_OWN_RANK, buildProto.LeagueBattleRankPage);
  const trials = peer.send(CmdCode.XXLS_SHILIAN_PAGE).take(CmdCode.XXLS_SHILIAN_PAGE, buildProto.LeagueShiLianPage);
  expect(ROOM_KINDS.map(({ typeId }) => typeId)).toContain(roomId);
  // The first two tasks lead to the same room as the stage page does, while the last two keep
  // their fixed rooms 2 and 3.
  expect(trials.zgTaskList.map(({ task }) => task?.roomId)).toEqual([roomId, roomId, 2, 3]);
});

it('lists a trial and a challenge with what the assistants add to them', () => {
  const { server, peer } = start();
  const { player } = peer;
  // Two hires at 3 writs each.
  player.wallet.give(writs(6));
  for (const assistantId of [Assistant.SUPPLY, Assistant.TRIALS])
    peer.send(CmdCode.XXLS_ASSISTANT_HIRE, buildProto.LeagueHireReq, { assistantId });
  server.clock.advance(10_000);

  const trials = peer.send(CmdCode.XXLS_SHILIAN_PAGE).take(CmdCode.XXLS_SHILIAN_PAGE, buildProto.LeagueShiLianPage);
  const login = trials.nqTaskList[0];
  const targetId = login.task!.taskId;
  const paid = peer
    .send(CmdCode.XXLS_SHILIAN_AWARD, buildProto.LeagueShiLianRcvAwardReq, { type: TrialClaim.TASK, targetId })
    .take(CmdCode.XXLS_SHILIAN_AWARD, buildProto.LeagueShiLianRcvAwardResp);
  // The page and the payment must name the same score, so the bonus is neither missing from one
  // nor added twice in the other.
  expect([login.score, paid.score]).toEqual([11, 11]);

  const page = peer.send(CmdCode.XXLS_CHALLENGE_PAGE).take(CmdCode.XXLS_CHALLENGE_PAGE, buildProto.LeagueChallengePage);
  const { taskId, awards } = page.taskList[0].taskInfo!;
  const { exp } = peer
    .send(CmdCode.XXLS_CHALLENGE_RCV_AWARD, buildProto.LeagueChallengeRcvAwardReq, {
      type: ChallengeClaim.TASK,
      targetId: taskId,
    })
    .take(CmdCode.XXLS_CHALLENGE_RCV_AWARD, buildProto.LeagueChallengeRcvAwardResp);
  // The first challenge pays 100, and the level 1 supply assistant raises it to 110. As the awards
  // are all experience, the reply carries them in exp.
  expect([awards, exp]).toEqual([[supplyExp(110)], [supplyExp(110)]]);
});

it('tells of no bonus when nobody is hired, and sells no level on its last day', () => {
  const { server, world, peer } = start();
  // Covers both upgrades tried below, 2 writs from level 1 and 4 from level 2. The second can
  // therefore fail only because of the day, not for lack of writs.
  peer.player.wallet.give(writs(6));
  server.clock.advance(10_000);
  const claim = { type: ChallengeClaim.TASK, targetId: 1 };
  const paid = peer
    .send(CmdCode.XXLS_CHALLENGE_RCV_AWARD, buildProto.LeagueChallengeRcvAwardReq, claim)
    .take(CmdCode.XXLS_CHALLENGE_RCV_AWARD, buildProto.LeagueChallengeRcvAwardResp);
  // With a factor of 1 the same 100 arrives in awards and exp stays empty.
  expect([paid.awards, paid.exp]).toEqual([[supplyExp(100)], []]);

  const raise = () =>
    peer.send(CmdCode.XXLS_ASSISTANT_UPGRADE, buildProto.LeagueAssistantLevelUpReq, { assistantId: 1 }).heard();
  // From the first day this leads to day 27, when levels are still sold. One more day makes it the
  // 28th and last, when the upgrade gets no reply of its own.
  world.clock.leap(26 * DAY_MS);
  expect(raise()).toContain('XXLS_ASSISTANT_UPGRADE');
  world.clock.leap(DAY_MS);
  expect(raise()).not.toContain('XXLS_ASSISTANT_UPGRADE');
});

it('hands out at its end what an assistant has saved since the last claim', () => {
  const { server, world, peer } = start();
  const { player } = peer;
  world.tally.add(player, MERIT, 100_000);
  player.wallet.give(writs(3));
  peer.send(CmdCode.XXLS_ASSISTANT_HIRE, buildProto.LeagueHireReq, { assistantId: 2 });
  // Claims the day's pay before the shark is caught, so that the score left unclaimed at the end
  // can come only from the fund.
  peer.send(CmdCode.XXLS_ZHANJIE_AWARD).enterRoom();
  const [shark] = peer.seat.room.spawner.release(SHARK.kind, [0]);
  server.roll = 0;
  peer.fire(1).hit(1, shark.id);
  const page = peer.send(CmdCode.XXLS_ASSISTANT_PAGE).take(CmdCode.XXLS_ASSISTANT_PAGE, buildProto.LeagueAssistantPage);
  const unclaimed: Award[] = [];
  // Emits the hook directly, with an empty list for the listeners to fill, instead of waiting for
  // the day to end.
  world.hooks.emit('unclaimed', unclaimed, player, ['day', ...world.calendar.activitiesOf(player)], []);
  // Exactly one award of score is expected, equal to the rounded fund that the page has shown.
  expect(unclaimed.filter(({ id }) => id === PropId.SCORE)).toEqual([score(page.assistantList[1].jijin)]);
});

it('lifts a leader one stage a day up to the fifth, which alone he can lose by resting', () => {
  const { world, peer } = start();
  // Each entry is a day: merit of 100,000 or none, then a leap to the next day, where the new
  // stage is read.
  const stages = [1, 1, 1, 1, 1, 0, 0].map(plays => {
    world.tally.add(peer.player, MERIT, plays * 100_000);
    world.clock.leap(DAY_MS);
    const own = peer.send(CmdCode.XXLS_ZHANJIE_OWN_RANK);
    return own.take(CmdCode.XXLS_ZHANJIE_OWN_RANK, buildProto.LeagueBattleRankPage).curStage;
  });
  // Four good days lead from stage 1 to 5 and a fifth good day keeps it. The first idle day costs
  // a stage, the second doesn't, as stage 4 can't be lost.
  expect(stages).toEqual([2, 3, 4, 5, 5, 4, 4]);
});

it('mails the battle prize of each room that was fought in when the league ends', () => {
  const { world, peer } = start();
  const post = vi.spyOn(world.post, 'send');
  world.tally.add(peer.player, MERIT, 2_000_000, { room: 102 });
  world.clock.leap(28 * DAY_MS);
  // Called for its effect and not its result: no message follows the leap, so this is what makes
  // the world take up the new day.
  world.today();
  const letters = post.mock.calls.flatMap(([, { title, content }]) => (title.includes('争霸') ? content : []));
  // Only the room with merit gets a letter. The other three boards have no prize for a player who
  // never fought there.
  expect(letters).toEqual(['恭喜您在百炮房争霸中获得第1名！']);
});

it('counts unclaimed supply experience at its end, and none of it in the next league', () => {
  const { world, peer } = start();
  world.clock.leap(28 * DAY_MS);
  world.today();
  // Gathers the ids from all mails, so the check covers every letter. Score has to be among them,
  // while the experience itself must not be mailed.
  const mailed = peer.player.record.mails.flatMap(({ awards }) => awards.map(({ id }) => id));
  expect([mailed.includes(PropId.SCORE), mailed.includes(props.SUPPLY_EXP.id)]).toEqual([true, false]);
});

it('pays back the days of an assistant that it no longer has', () => {
  const { server, world, peer } = start();
  // Hires nobody but otherwise lives through the same league, so the difference between the two
  // mailboxes is the refund alone.
  const other = server.guest('other');
  // Leads to the last day, where a hire is still allowed although nearly all of its days lie
  // beyond the league.
  world.clock.leap(27 * DAY_MS);
  peer.player.wallet.give(writs(3));
  peer.send(CmdCode.XXLS_ASSISTANT_HIRE, buildProto.LeagueHireReq, { assistantId: 1 });
  world.clock.leap(DAY_MS);
  world.today();
  const [hirer, idler] = [peer, other].map(({ player }) =>
    player.record.mails
      .flatMap(({ awards }) => awards)
      .reduce((sum, it) => sum + (it.id === props.WRIT.id ? it.count : 0), 0),
  );
  // Rounding up returns the full price here. If a hire were 7 days, 6 would be unused, and 3 * 6 /
  // 7 = 2.57 becomes 3.
  expect(hirer - idler).toBe(3);
});

it('mails the pay that nobody has claimed, by the stage of its own day', () => {
  const { server, world, peer } = start();
  // Has the same merit as the peer, so the two differ only in whether the pay was claimed.
  const claimer = server.guest('claimer');
  for (const { player } of [peer, claimer]) world.tally.add(player, MERIT, 100_000);
  const { awards } = claimer
    .send(CmdCode.XXLS_ZHANJIE_AWARD)
    .take(CmdCode.XXLS_ZHANJIE_AWARD, buildProto.LeagueBattleRankAwardResp);
  world.clock.leap(DAY_MS);
  world.today();
  // Looks only at the letter of unclaimed awards and adds up its score, leaving other mails out.
  const beansMailedTo = ({ player }: typeof peer) =>
    player.record.mails
      .filter(({ title }) => title === '未领取的奖励')
      .flatMap(mail => mail.awards)
      .reduce((sum, { id, count }) => sum + (id === PropId.SCORE ? count : 0), 0);
  expect(awards).toContainEqual({ id: PropId.SCORE, count: 5000 });
  // The day change may also move the stage, yet the mail must bring the 5,000 that a claim paid on
  // the day before.
  expect(beansMailedTo(peer) - beansMailedTo(claimer)).toBe(5000);
});
