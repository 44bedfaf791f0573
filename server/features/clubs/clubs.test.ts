/*
 * Plays the club feature end to end: guests of a TestServer send protocol commands, and the tests
 * check what their peers hear, what the club's record holds and which mails arrive. Many tests
 * start from crew(), which puts a chairman and a second real player into one club, and some then
 * write to the record directly to reach a state quickly. Time moves by world.clock.leap and
 * server.clock.advance, and made-up players act through scenario cues or stir. Reading heard()
 * uses up what a peer has heard, so the order of sends and reads matters within a test.
 */
import {
  JoinWay,
  Outcome,
  Presence,
  Project,
  SummonCost,
  SUMMONS_USED_UP,
  TOP_CLUB_LEVEL,
  Verdict,
} from '@game/common/data/clubs';
import { CLOSEGAMECODE } from '@game/common/frame';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { DAY_MS, HOUR_MS, MINUTE_MS, dateTimeText } from '@game/common/days';
import { markedBeans } from '@game/common/markedBeans';
import type { Player } from '../../accounts/Player';
import { isAwake } from './clubs/Club';
import { ClubRoom } from './clubs/Clubs';
import { fisheryHours } from './clubs/hours';
import { stir } from './clubs/life';
import { freeAgents } from './clubs/madeUp';
import { VETERAN } from '../../scenarios/Scenario';
import { TestServer } from '../../testing/TestServer';

/** Two real players in a club of level 4, by way of a request. */
function crew() {
  // The order counts: the club must exist before its id can be asked for, and the request must be
  // filed before the chairman's verdict finds anybody to accept.
  const server = new TestServer({ scenario: VETERAN });
  const { world } = server.game;
  const [chairman, mate] = [server.guest('chairman'), server.guest('mate')];
  chairman.send(CmdCode.CREATE_LABOUR_UNION, buildProto.CreateLabourUnionReq, { name: '同舟会' });
  const club = world.clubs.require(chairman.player);
  const labourUnionId = club.record.id;
  mate.send(CmdCode.JOIN_LABOUR_UNION, buildProto.LabourUnionJoinReq, { reqType: JoinWay.CHOSEN, labourUnionId });
  const verdict = { optrate: Verdict.ACCEPT, userId: mate.player.id };
  chairman.send(CmdCode.LABOUR_UNION_APPLY_REFUSE, buildProto.LabourUnionApplyRefuseJoinReq, verdict);
  // Written straight into the record, so no test has to earn them. The levels object is replaced
  // as a whole, so projects other than number 1 have no entry, and the 500,000 of funds pay for
  // the summons that tests make.
  Object.assign(club.record, { levels: { 1: 4 }, funds: 500_000 });
  return { server, world, chairman, mate, club };
}

it('tells each of two real players what the other does, and keeps their club over a restart', () => {
  const { world, chairman, mate, club } = crew();
  expect(chairman.heard()).toContain('LABOUR_UNION_PAGE_RED_POINT');
  chairman.send(CmdCode.LABOUR_UNION_INITIATE_DONATION);
  chairman.send(CmdCode.LABOUR_UNION_CHAT_SEND_MSG, buildProto.LUSendChatReq, { message: '{"msg":"欢迎"}' });
  // The first command mate heard is left out. The others must come in this order, which is that of
  // the chairman's deeds: his verdict, his call for donations, his line of chat.
  expect(mate.heard().slice(1)).toEqual([
    'LABOUR_UNION_CHECK_RESULT',
    'LABOUR_UNION_RECEIVE_DONATION_PUSH',
    'LABOUR_UNION_CHAT_BROADCAST',
  ]);
  const records = world.accounts.players.map(({ record }) => record);
  // The round trip through JSON leaves the second server only what plain data can carry, so
  // anything a club kept outside its record or in an unserialisable value would be missing in the
  // comparisons below.
  const restarted = new TestServer(JSON.parse(JSON.stringify({ records, sharedStates: world.sharedStates })));
  expect(restarted.game.world.clubs.of(mate.player.id)?.record).toEqual(club.record);
  expect(restarted.game.world.clubs.all).toHaveLength(world.clubs.all.length);
});

it('tells a member who sits in a room of his removal when he is back in the hall', () => {
  const { mate, club } = crew();
  // Reading here clears what came with entering the room, so that the exact list expected further
  // down starts with the removal.
  mate.enterRoom().heard();
  club.kick(mate.player.id);
  // A task that any room serves asks this in a room, and there it mustn't bring the news.
  mate.send(CmdCode.GAMEROOM_RECOMMEND);
  // The letter is for a player who is away for long before he comes back to the hall.
  expect(mate.heard()).toEqual(['LOGIN_SERVER_ADVISE_CLIENT_MAIL', 'GAMEROOM_RECOMMEND']);
  // Closing the room's connection first makes the same task run in the hall, which is where the
  // held-back push is delivered.
  mate.send(CLOSEGAMECODE).send(CmdCode.GAMEROOM_RECOMMEND);
  expect(mate.heard()).toContain('LABOUR_UNION_KICK_PUSH');
});

// With false the same server goes on and never saw the old line close, so at the time of the
// removal it still takes the member to be connected. With true the line is closed and a new server
// starts from the saved state, so the news must be part of what is saved.
it.each([
  ['whose line had died without a word', false],
  ['who comes back after a restart', true],
])('tells a member of his removal %s', (_who, restarts) => {
  const { server, world, mate, club } = crew();
  if (restarts) mate.connection.closed();
  club.kick(mate.player.id);
  const records = world.accounts.players.map(({ record }) => record);
  // The clone keeps the new server from sharing objects with the old one, whose later changes
  // would otherwise show up in it.
  const saved = structuredClone({ records, sharedStates: world.sharedStates });
  const back = (restarts ? new TestServer(saved) : server).connect().logIn('mate').send(CmdCode.GAMEROOM_RECOMMEND);
  expect(back.heard()).toContain('LABOUR_UNION_KICK_PUSH');
});

it('writes to a member who is away for longer than a push is kept', () => {
  const { world, mate, club } = crew();
  mate.connection.closed();
  world.clock.leap(8 * DAY_MS);
  club.kick(mate.player.id);
  // Calls decide directly, though mate has no request open by now, just to get the letter of
  // refusal. Only the last two mails are compared, since others may have come before them.
  club.decide(mate.player.id, false);
  const titles = mate.player.record.mails.map(({ title }) => title);
  expect(titles.slice(-2)).toEqual(['退出俱乐部', '俱乐部申请结果']);
});

// The const assertion keeps the two names as literal types, which lets club[end] be called as a
// method of the club.
it.each(['kick', 'leave'] as const)('pays a member for his week at once when his end is to %s', end => {
  const { mate, club } = crew();
  club.addActivity(mate.player.id, 300);
  club[end](mate.player.id);
  // The 300 points added above come to 15,000, which is 50 for each point at this club's level.
  // Other letters, such as one about the removal itself, don't disturb the check, because it only
  // asks that this pair be among them.
  expect(mate.player.record.mails.map(({ title, awards }) => [title, awards[0]?.count])).toContainEqual([
    '俱乐部红利',
    15_000,
  ]);
});

it('hears no more of the made-up players whom its chairman has refused or removed', () => {
  const { world, chairman, club } = crew();
  const applicant = () => {
    world.scenarios.cue('somebody applies to the club', chairman.player);
    return club.record.applicantIds[0];
  };
  // Even visits are accepted and then removed at once, odd visits are refused, so both ways of
  // parting are tried six times. An applicant who came a second time would make the set of ids
  // smaller than 12.
  const met = Array.from({ length: 12 }, (_, visit) => {
    const userId = applicant();
    club.decide(userId, visit % 2 === 0);
    // Only an accepted applicant has become a member, so after a refusal there is nobody to
    // remove.
    if (club.memberWith(userId)) club.kick(userId);
    return userId;
  });
  expect(new Set(met).size).toBe(12);
});

it('lights the way to the club’s view until the day’s sign-in, and while a boss is there', () => {
  const { server, world, mate, club } = crew();
  // Emits the hook itself with an empty object, which the listeners fill in, so the dot can be
  // read at any moment without waiting for a push.
  const dotOf = ({ player }: { player: Player }) => {
    const dots: Record<string, boolean> = {};
    world.hooks.emit('redPoints', dots, player, -1);
    return dots.CLUB;
  };
  // Taken before the sign-in is sent. A stranger has no dot although he hasn't signed in either,
  // because he has no club to sign in to.
  const before = [dotOf(mate), dotOf(server.guest('stranger'))];
  mate.send(CmdCode.LABOUR_UNION_SIGN_IN);
  expect([...before, dotOf(mate)]).toEqual([true, false, false]);

  club.summon(world.clock.now() + 1000);
  // The leaps add up: the dot is read before the start, at the start one second later, and 15
  // minutes after that, when the war must be over.
  const atWar = [0, 1000, 15 * MINUTE_MS].map(ms => {
    world.clock.leap(ms);
    return dotOf(mate);
  });
  expect(atWar).toEqual([false, true, false]);
  world.scenarios.cue('begin the world boss', mate.player);
  // Signing in again rules out an open sign-in as the cause of the dot, so that what lights it can
  // only be the boss, and ending the boss must put it out.
  mate.send(CmdCode.LABOUR_UNION_SIGN_IN);
  expect(dotOf(mate)).toBe(true);
  world.clubs.endWorldBoss(world.clubs.openWorldBossHours);
  expect(dotOf(mate)).toBe(false);
});

// A summon is paid for when it is made, and the price comes back if nobody strikes. Entering the
// boss's room doesn't count as a fight: the third row enters without hitting, and is treated like
// the rows where nobody comes.
it.each([
  ['nobody comes', SummonCost.FUNDS, false],
  ['nobody comes', SummonCost.STONE, false],
  ['a member only looks in', SummonCost.FUNDS, false],
  ['a member strikes', SummonCost.FUNDS, true],
])('pays for a summon only when there is a fight: %s', (what, bossSummonCostType, isFought) => {
  const { server, world, chairman, mate, club } = crew();
  // Stones are given so that the row paying by STONE can afford its summon. Funds come from
  // crew().
  club.record.stones = 10;
  // The count of the week's summons is compared along with the price, so a summon without a fight
  // must not use up one of the week's either.
  const stateOf = ({ funds, stones, summonsThisWeek }: typeof club.record) => [funds, stones, summonsThisWeek];
  const before = stateOf(club.record);
  const body = { bossSummonCostType, beginHour: 2100 };
  chairman.send(CmdCode.LABOUR_UNION_SUMMON_BOSS, buildProto.LabourUnionSummonBossReq, body);
  const paid = stateOf(club.record);
  expect(paid).not.toEqual(before);
  // Leaps exactly to the start, and the two seconds that follow give the server time to open the
  // war before anybody enters. The war is sure to be there, as the change of state above has shown
  // that the summon was accepted.
  world.clock.leap(club.war!.beginsAt - world.clock.now());
  server.clock.advance(2000);
  if (what !== 'nobody comes') mate.enterRoom(ClubRoom.BOSS_WAR);
  if (isFought) mate.fire(1).hit(1, mate.seat.room.spawner.release(1, [0])[0].id);
  server.clock.advance(15 * MINUTE_MS);
  // After 15 minutes the war has ended. If there was a fight the record still shows the price
  // paid, otherwise it is back at its first state and the chairman has a letter about it.
  expect(stateOf(club.record)).toEqual(isFought ? paid : before);
  expect(chairman.player.record.mails.some(({ title }) => title === '圣兽之战')).toBe(!isFought);
});

it('takes as many applicants at once as it has places for, and is offered last when it is full', () => {
  const { server, world, chairman, club } = crew();
  const strangers = freeAgents(world);
  // Leaves exactly two places free. The members are popped from the end of the list, so the three
  // taken from its front below are still without a club.
  while (club.record.members.length < club.valueOf(Project.CLUB) - 2) club.admit(strangers.pop()!);
  const [first, second, third] = (club.record.applicantIds = strangers.slice(0, 3));
  const acceptAll = () => {
    const verdict = { optrate: Verdict.ACCEPT_ALL };
    chairman.send(CmdCode.LABOUR_UNION_APPLY_REFUSE, buildProto.LabourUnionApplyRefuseJoinReq, verdict);
    return chairman.take(CmdCode.LABOUR_UNION_APPLY_REFUSE, buildProto.LabourUnionSuccessOrFailResp).result;
  };
  // Being first on offer depends on having places: the same club stands last once the two are
  // filled.
  expect(world.clubs.onOffer[0]).toBe(club);
  // Three requests meet two places: two are accepted, the third stays on the list, and the
  // chairman gets a tip besides the good result. The second call finds the club full and is
  // refused, leaving the list as it is.
  expect(acceptAll()).toBe(Outcome.DONE);
  const tip = chairman.take(CmdCode.LOGINSERVER_PUBLIC_SYSMESG, buildProto.SystemMessageResp);
  expect(tip.message).toBe('名额已满，其余申请仍在等待');
  expect(acceptAll()).toBe(Outcome.REFUSED);
  expect([first, second, third].map(id => world.clubs.of(id) === club)).toEqual([true, true, false]);
  expect(club.record.applicantIds).toEqual([third]);
  expect(world.clubs.onOffer.at(-1)).toBe(club);
  const seeker = server.guest('seeker');
  // The full club is the last on offer, so it is looked for on the second page, where it must be
  // the only one marked as full.
  seeker.send(CmdCode.GET_LABOUR_UNION_LIST, buildProto.LabourUnionListReq, { index: 2 });
  const { labourUnionList } = seeker.take(CmdCode.GET_LABOUR_UNION_LIST, buildProto.LabourUnionListResp);
  expect(labourUnionList.filter(({ tips }) => tips.endsWith('（已满）')).map(({ id }) => id)).toEqual([club.record.id]);
});

it.each([
  ['chairman', 'was away', true],
  ['chairman', 'was away and is then removed', false],
  ['made-up stand-in', 'was away', false],
  ['made-up stand-in', 'lost his line at once', false],
])('the %s’s call for donations finds a member who %s: %s', (caller, trouble, isTold) => {
  const { server, world, chairman, mate, club } = crew();
  if (trouble.startsWith('was away')) mate.connection.closed();
  if (caller !== 'chairman') {
    club.admit(freeAgents(world)[0]);
    chairman.connection.closed();
    // Moves the chairman's last visit back by 14 days, which is long enough for the made-up member
    // admitted above to take his place without leaping the clock.
    club.memberWith(chairman.player.id)!.seenDay -= 14;
  }
  server.clock.advance(HOUR_MS);
  club.callForDonations();
  // For a member who was away the line is closed already. In the last row this is the first close,
  // straight after the call and before he has read anything.
  mate.connection.closed();
  if (trouble.endsWith('removed')) club.kick(mate.player.id);
  const back = server.connect().logIn('mate').send(CmdCode.GAMEROOM_RECOMMEND);
  expect(back.heard().includes('LABOUR_UNION_RECEIVE_DONATION_PUSH')).toBe(isTold);
});

it('leaves the chairman’s commands to the chairman', () => {
  const { chairman, mate, club } = crew();
  // The record changes in place, so without a clone it would be compared with itself and the test
  // could not fail.
  const before = structuredClone(club.record);
  mate.send(CmdCode.LABOUR_UNION_KICK_MEMBER, buildProto.LabourUnionKickUserReq, { userIdList: [chairman.player.id] });
  mate.send(CmdCode.LABOUR_UNION_MODIFY_TIPS, buildProto.LabourUnionModiyTipReq, { newTips: '我说了算' });
  mate.send(CmdCode.CHANGE_LABOUR_UNION_JOIN_TYPE, buildProto.LabourUnionChangeJoinTypeReq, { fastJoin: 1 });
  mate.send(CmdCode.LABOUR_UNION_SUMMON_BOSS, buildProto.LabourUnionSummonBossReq, { beginHour: 2100 });
  const gift = { memUserId: chairman.player.id, giveCount: 10 };
  mate.send(CmdCode.LABOUR_UNION_INCOME_GIVE, buildProto.LabourUnionIncomeGiveReq, gift);
  mate.send(CmdCode.LABOUR_UNION_INITIATE_DONATION);
  // The one deed here that is denied to the chairman himself: he can't quit his own club.
  chairman.send(CmdCode.LABOUR_UNION_USER_QUIT);
  expect(club.record).toEqual(before);
});

it('caps the day’s donations and the week’s summons, and pays the dividend at the week’s turn', () => {
  const { world, chairman, mate } = crew();
  // The negative amount changes nothing. After 500 the refusal names 999,500 as what is left of
  // the day's 1,000,000, the next donation uses up just that, and the last 1000 no longer count.
  // The full million gives 1000 contribution and 100 tickets.
  const donate = (score: number) => mate.send(CmdCode.LABOUR_UNION_DONATE, buildProto.LabourUnionDonateReq, { score });
  donate(-1000);
  donate(500);
  expect(donate(1_000_000).refusal().msg).toContain(markedBeans(999_500));
  donate(999_500);
  donate(1000);
  expect(world.clubs.purseOf(mate.player.id)).toEqual({ contribution: 1000, tickets: 100 });

  function summon(): number {
    const body = { bossSummonCostType: SummonCost.FUNDS, beginHour: 2100 };
    chairman.send(CmdCode.LABOUR_UNION_SUMMON_BOSS, buildProto.LabourUnionSummonBossReq, body);
    // Ends the war at once, since an open one would stand in the way of the next summon. This
    // doesn't give the summon back, so the third in the same week is told that they are used up.
    world.clubs.require(chairman.player).endWar();
    return chairman.take(CmdCode.LABOUR_UNION_SUMMON_BOSS, buildProto.LabourUnionSummonBossResp).result;
  }
  expect([summon(), summon(), summon()]).toEqual([1, 1, SUMMONS_USED_UP]);

  world.clock.leap(14 * DAY_MS);
  expect(summon()).toBe(1);
  // Two weeks have passed but only one letter is expected, because mate was active only in the
  // first of them.
  expect(mate.player.record.mails.filter(({ title }) => title === '俱乐部红利')).toHaveLength(1);
  expect(world.clubs.purseOf(mate.player.id).contribution).toBe(1120);
});

it('is called to one boss at a time, and hears the hour as soon as it is chosen', () => {
  const { chairman, mate, club } = crew();
  const summon = (beginHour: number) => {
    const body = { bossSummonCostType: SummonCost.FUNDS, beginHour };
    chairman.send(CmdCode.LABOUR_UNION_SUMMON_BOSS, buildProto.LabourUnionSummonBossReq, body);
    return chairman.take(CmdCode.LABOUR_UNION_SUMMON_BOSS, buildProto.LabourUnionSummonBossResp).errMsg;
  };
  // The number sent isn't simply the time with its colon left out: 2000 is announced as 20:30,
  // while 2100 is announced as 21:00. An empty error text means the summon was accepted.
  for (const [hour, told] of [
    [2000, '20:30'],
    [2100, '21:00'],
  ] as const) {
    expect(summon(hour)).toBe('');
    expect(mate.take(CmdCode.LABOUR_UNION_CHAT_BROADCAST, buildProto.LUChatItem).message).toContain(told);
    club.endWar();
  }
});

it('fights on evenings of the whole week under a made-up chairman', () => {
  const server = new TestServer({ scenario: 'clubMember' });
  const { world } = server.game;
  const club = world.clubs.require(server.guest().player);
  // Goes through six days hour by hour. Twenty stirs an hour give the members, who don't act on
  // each stir, enough chances to call a boss when one is due.
  const begins = Array.from({ length: 6 * 24 }, () => {
    world.clock.leap(HOUR_MS);
    for (let deed = 0; deed < 20; deed++) stir(world, club);
    return club.war ? dateTimeText(club.war.beginsAt) : '';
  });
  // The same war is seen at many hours, so the set keeps it once, and the filter drops the empty
  // text of hours without a war. The slice cuts year and seconds from the text, which leaves
  // month, day, hour and minute.
  const evenings = [...new Set(begins)].filter(text => text);
  expect(evenings.map(text => text.slice(5, 16))).toEqual(['01-05 21:00', '01-08 21:00', '01-10 21:00']);
});

it('finds made-up applicants who are online, also when all have a club, and leaves those of active players alone', () => {
  const { server, world, chairman, mate, club } = crew();
  const [busy, ...others] = world.clubs.all.filter(each => each !== club);
  busy.admit(server.guest('third').player.id);
  const crewOf = busy.record.members.length;
  // Places the remaining free agents in the other clubs, so that applicants have to be drawn from
  // clubs they are already in. The club with the active third player is kept out of this, and its
  // size is compared afterwards.
  for (const userId of freeAgents(world)) others.find(each => !each.isFull)?.admit(userId);
  club.record.admitsAtOnce = true;
  for (let visit = 0; visit < 12; visit++) world.scenarios.cue('somebody applies to the club', chairman.player);
  // The two real members and twelve visits make 14, as each visit is admitted at once. The busy
  // club must not have lost anybody to them.
  expect([club.record.members.length, busy.record.members.length]).toEqual([14, crewOf]);
  const real = [chairman, mate].map(({ player }) => player.id);
  const crewmen = club.record.members.filter(({ userId }) => !real.includes(userId));
  expect(crewmen.filter(member => club.presenceOf(member) !== Presence.ONLINE)).toEqual([]);
  // A member who changes clubs must have left the old one: nobody may be on two lists of members.
  for (const { userId } of crewmen) expect(world.clubs.all.filter(each => each.memberWith(userId))).toEqual([club]);
});

it('comes first in the list, and is stood in for once its chairman has stayed away for weeks', () => {
  const { server, world, chairman, club } = crew();
  world.scenarios.cue('somebody applies to the club', chairman.player);
  // Takes in one made-up member, so that the club has somebody who can stand in for its chairman
  // later.
  club.decide(club.record.applicantIds[0], true);
  expect(world.clubs.onOffer[0]).toBe(club);
  const applicant = server.guest('applicant');
  const request = { reqType: JoinWay.CHOSEN, labourUnionId: club.record.id };
  applicant.send(CmdCode.JOIN_LABOUR_UNION, buildProto.LabourUnionJoinReq, request);
  chairman.connection.closed();
  const isTakenAfter = [7, 8].map(days => {
    world.clock.leap(days * DAY_MS);
    server.clock.advance(HOUR_MS / 60);
    return club.memberWith(applicant.player.id) !== undefined;
  });
  expect(isTakenAfter).toEqual([false, true]);
  expect(world.clubs.onOffer[0]).not.toBe(club);
  // Logging in under the same name brings back the same account, and with it the lead returns to
  // the chairman without any further step.
  server.guest('chairman');
  expect(club.leaderId).toBe(chairman.player.id);
});

it('keeps a crew while its real members are away, which grows again with the first who is back', () => {
  const { server, world, chairman, mate, club } = crew();
  for (const userId of freeAgents(world).filter(isAwake).slice(0, 8)) club.admit(userId);
  for (const { connection } of [chairman, mate]) connection.closed();
  world.clock.leap(60 * DAY_MS);

  const newcomer = server.guest('newcomer');
  const other = world.clubs.found(newcomer.player.id, '新月会');
  Object.assign(other.record, { admitsAtOnce: true, levels: { [Project.CLUB]: TOP_CLUB_LEVEL } });
  // Leaves no free agent, so applicants to the new club must come from others. The deserted club
  // may get some of them as well, being among the clubs that are searched.
  for (const userId of freeAgents(world)) world.clubs.all.find(each => each !== other && !each.isFull)?.admit(userId);
  const crewOf = () => club.record.members.filter(({ userId }) => world.company.isMadeUp(userId)).length;
  for (let visit = 0; visit < 50; visit++) world.scenarios.cue('somebody applies to the club', newcomer.player);
  // Fifty visits could empty the deserted club, but its crew may not be drawn below six.
  expect(crewOf()).toBe(6);

  server.guest('mate');
  for (let deed = 0; deed < 200; deed++) stir(world, club);
  expect([club.isLedByPlayer, crewOf() + 2]).toEqual([false, 15]);
});

it('gives a lone member company in the fishery', () => {
  const server = new TestServer({ scenario: 'clubMember', robots: true });
  const { world } = server.game;
  const ann = server.guest();
  world.scenarios.cue('open the fishery', ann.player);
  ann.enterRoom(ClubRoom.FISHERY);
  server.clock.advance(10_000);
  // Whoever sits down opposite must belong to the same club, and he counts as online too, which
  // makes two in the reply.
  const { opposite } = ann.seat;
  expect(world.clubs.require(ann.player).memberWith(opposite!.player.id)).toBeDefined();
  ann.send(CmdCode.LABOUR_UNION_GET_FISHING_INFO);
  const info = ann.take(CmdCode.LABOUR_UNION_GET_FISHING_INFO, buildProto.LabourUnionFishingInfoResp);
  expect(info.onlineMembers).toBe(2);
});

it('seats only members in the fishery, who hear each other on the club channel', () => {
  const { server, world, chairman, mate } = crew();
  // The maximum keeps the clock from going backwards when the fishery is open already.
  world.clock.leap(Math.max(0, fisheryHours(world.clock.now()).beginsAt - world.clock.now()));
  const stranger = server.guest('stranger');
  // A player without the club is refused although the hours have begun, so it is his membership
  // that fails. He then takes an ordinary room, to show that the club channel doesn't reach him
  // there.
  expect(stranger.logInToRoom(ClubRoom.FISHERY).refusal().msg).toBe('专属渔场未开放');
  stranger.enterRoom();
  for (const peer of [chairman, mate]) peer.enterRoom(ClubRoom.FISHERY);
  expect(mate.seat.room).toBe(chairman.seat.room);
  mate.send(CmdCode.GAME_SERVER_SEND_FACE, buildProto.ChatReq, { channel: 5, content: '{"msg":"来了"}' });
  expect([chairman, stranger].map(peer => peer.heard().includes('LOGIN_SERVER_CHAT_RECEIVE'))).toEqual([true, false]);
});

it('has one chat, whether its members write in the hall or in a room', () => {
  const { chairman, mate, club } = crew();
  mate.enterRoom();
  mate.send(CmdCode.GAME_SERVER_SEND_FACE, buildProto.ChatReq, { channel: 5, content: '{"msg":"在吗"}' });
  // The same message travels under different commands: the hall gets the club's broadcast, a room
  // gets the general chat command. Both lines end up in one record, in the order in which they
  // were written.
  expect(chairman.take(CmdCode.LABOUR_UNION_CHAT_BROADCAST, buildProto.LUChatItem).message).toBe('{"msg":"在吗"}');
  chairman.send(CmdCode.LABOUR_UNION_CHAT_SEND_MSG, buildProto.LUSendChatReq, { message: '{"msg":"在"}' });
  expect(mate.take(CmdCode.LOGIN_SERVER_CHAT_RECEIVE, buildProto.ChatResp).content).toBe('{"msg":"在"}');
  expect(club.record.chat.map(({ message }) => message)).toEqual(['{"msg":"在吗"}', '{"msg":"在"}']);
});

it('names every member once to whom contribution tickets can be given, though their activity changes meanwhile', () => {
  const server = new TestServer({ scenario: 'clubChairman' });
  const chairman = server.guest();
  const { members } = server.game.world.clubs.require(chairman.player).record;
  const listed = [1, 2].flatMap(page => {
    chairman.send(CmdCode.LABOUR_UNION_INCOME_MORE_MEMBERS, buildProto.LabourUnionIncomeMoreMemberReq, { page });
    const reply = chairman.take(CmdCode.LABOUR_UNION_INCOME_MORE_MEMBERS, buildProto.LabourUnionIncomeMoreMemberResp);
    // Turns the order of activity round between the two pages: weeks of 300 and 400 become 700 and
    // 600. A list sorted anew by activity for each page would then name some members twice and
    // leave others out.
    for (const member of members) member.week = 1000 - member.week;
    return reply.memList.map(({ memUserId }) => memUserId);
  });
  expect(listed.toSorted()).toEqual(members.map(({ userId }) => userId).toSorted());
});
