/*
 * Answers the commands by which players found, join, read, run and talk in clubs, and registers
 * the scenarios and cues for them. Handlers look the club up in world.clubs, check what may be
 * refused by throwing a Refusal, and only then change the club's record, which is the state they
 * share. Made-up players take part through company.answer, which is handed their replies as
 * callbacks, and through a timer that stirs clubs with a real member online. Requests to a club
 * not led by a player are answered that way too, or at the day's end if still open.
 */
import { ChatChannel } from '@game/common/data/chat';
import {
  CLUB_NAME_LENGTH,
  JoinResult,
  JoinWay,
  NO_CLUB,
  Project,
  TOP_CLUB_LEVEL,
  Verdict,
} from '@game/common/data/clubs';
import { SystemMessage } from '@game/common/data/news';
import { score } from '@game/common/data/props';
import { buildProto, type ChatReq, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import type { Club } from './clubs/Club';
import { answerRequest, chatter, knock, stir } from './clubs/life';
import { fillWithCrew, freeAgents } from './clubs/madeUp';
import { fileRequest, hasDots, onDeed, pageOf, pushDots } from './clubs/replies';
import { admitSpeech, oneLine } from '../../families/speech';
import { feature, type Kit, Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';

/**
 * The client is sent this very object as the rule for founding, and the founding handler checks
 * against it, so what is shown and what is enforced can't drift apart.
 */
export const FOUNDING = { vip: 1, score: 100_000 };
const FIRST_APPLICANTS = 3;
const LONGEST_NOTICE = 60;
const CHAT_PAGE_SIZE = 20;
const CLUB_BOARD = 8;
const STIR_MS = 45_000;
const ANSWERS = ['说得对#1', '哈哈#2', '一起加油！', '收到#22'];

/** Founding and joining a club, running it, and its chat. What it gives is in `clubWelfare.ts` and `clubShops.ts`. */
export const clubs = feature('clubs', kit => {
  const { when, world } = kit;
  // Called at login and at logout, so a member who stays connected past midnight is still marked
  // with the day he left. The club judges by this day whether its chairman has been away too long.
  // A player without a club is passed over.
  const markSeen = ({ id }: Player) => {
    const member = world.clubs.of(id)?.memberWith(id);
    if (member) member.seenDay = world.today();
  };

  when('configure', config => Object.assign(config, { room_isShow_club: 1, feature_isShow_huoyuedu: 1 }));
  when('describeLogin', (description, { id }) => (description.isClubMember = Number(Boolean(world.clubs.of(id)))));
  when('redPoints', (dots, player) => (dots.CLUB = hasDots(world, player)));
  when('login', markSeen);
  when('logout', markSeen);

  // Made-up members act only in clubs with a real member online.
  function stirClubs(): void {
    // The set makes sure that a club is stirred once per round, however many of its members are
    // online: two members of one club and a player without any give a single stir.
    for (const club of new Set(world.accounts.online.flatMap(({ id }) => world.clubs.of(id) ?? []))) stir(world, club);
  }
  // Only an explicit false switches the timer off. When the option isn't set, made-up members are
  // active.
  if (world.options.robots !== false) world.timers.every(STIR_MS, stirClubs);

  for (const declare of [declareEntry, declareRecords, declareOffice, declareChat, declareBoard, declareScenarios])
    declare(kit);
});

function noticeOf(text: string): string {
  // Measures the text as sent, before it is put on one line, in UTF-16 units: 60 pass, 61 are
  // refused, and an emoji outside the basic plane counts as two.
  if (text.length > LONGEST_NOTICE) throw new Refusal(`公告最多${LONGEST_NOTICE}个字`);
  return oneLine(text);
}

function declareEntry(kit: Kit): void {
  const { onPlayer, when, world } = kit;
  const { clubs, company } = world;

  // Keeps the rule of one club per player. Founding and joining both call it before they change
  // anything.
  function checkIsFree(player: Player): void {
    if (clubs.of(player.id)) throw new Refusal('您已经加入了俱乐部');
  }

  // A full club shows that mark alone, even if it also asks for a level. With places free and a
  // level of 20 asked, the notice ends in （20级起）.
  function tipsOf({ isFull, levelAsked, record }: Club): string {
    if (isFull) return `${record.notice}（已满）`;
    return levelAsked > 0 ? `${record.notice}（${levelAsked}级起）` : record.notice;
  }

  function apply(player: Player, club: Club): void {
    fileRequest(world, club, player.id);
    // In a club led by a player the request just waits for his verdict. Otherwise a made-up leader
    // gives the answer, which may come after this handler has replied.
    if (!club.isLedByPlayer) company.answer(() => answerRequest(world, club, player.id));
  }

  // Some requests are still open: the chairman has stopped playing, or a restart has cut off the answer.
  when('dayEnds', () => {
    // Clubs led by a player are left out, because there the decision is his and open requests may
    // wait for days.
    for (const club of clubs.all.filter(({ isLedByPlayer }) => !isLedByPlayer))
      for (const userId of club.record.applicantIds) answerRequest(world, club, userId);
  });

  onPlayer(CmdCode.LABOUR_UNION_CREATE_RULE, { reply: buildProto.CreateLabourUnionRuleResp }, ({ reply }) =>
    reply(FOUNDING),
  );

  const founding = { request: buildProto.CreateLabourUnionReq, reply: buildProto.CreateLabourUnionResp };
  onPlayer(CmdCode.CREATE_LABOUR_UNION, founding, ({ player, request, reply }) => {
    const [name, notice, { least, most }] = [oneLine(request.name), noticeOf(request.tips), CLUB_NAME_LENGTH];
    // Spreading the name counts code points, so a rare character or simple emoji counts as one,
    // where the string's own length would give two. The name has been put on one line before, so
    // the check sees it as it will be stored.
    const { length } = [...name];
    checkIsFree(player);
    if (player.record.vip < FOUNDING.vip) throw new Refusal('您的VIP特权等级不足,无法创建!');
    if (length < least || length > most) throw new Refusal(`俱乐部名称需为${least}至${most}个字`);
    if (clubs.all.some(({ record }) => record.name === name)) throw new Refusal('该名称已被使用');
    // Comes after the checks, so that a refusal above costs nothing, and before the club is
    // founded.
    player.wallet.take(score(FOUNDING.score));
    const club = clubs.found(player.id, name, notice);
    reply({ treasureUpdate: { score: player.wallet.score } });
    for (let i = 0; i < FIRST_APPLICANTS; i++) company.answer(() => knock(world, club));
  });

  const listing = { request: buildProto.LabourUnionListReq, reply: buildProto.LabourUnionListResp };
  onPlayer(CmdCode.GET_LABOUR_UNION_LIST, listing, ({ request, reply }) => {
    // The order of onOffer decides what a seeker sees first, and quick joining below goes through
    // the same order.
    const [page, total] = pageOf(clubs.onOffer, request.index);
    const labourUnionList = page.map(club => ({
      id: club.record.id,
      name: club.record.name,
      lv: club.level,
      manCount: club.record.members.length,
      tips: tipsOf(club),
    }));
    reply({ labourUnionList, total });
  });

  const joining = { request: buildProto.LabourUnionJoinReq, reply: buildProto.LabourUnionJoinResp };
  onPlayer(CmdCode.JOIN_LABOUR_UNION, joining, ({ player, request, reply }) => {
    checkIsFree(player);
    const isQuick = request.reqType === JoinWay.QUICK;
    // A quick join takes the first club on offer that has a place and admits at once. A chosen
    // club is found by its id even when it is full, so that the refusal can say so instead of
    // calling it unknown.
    const club = clubs.onOffer.find(({ isFull, record }) =>
      isQuick ? record.admitsAtOnce && !isFull : record.id === request.labourUnionId,
    );
    // Finding nothing is an ordinary result for a quick join, not a refusal. Past this line a
    // missing club means that the id asked for doesn't exist.
    if (!club && isQuick) return reply({ result: JoinResult.NONE_OPEN });
    if (!club || club.isFull) throw new Refusal(club ? '俱乐部人数已满' : '该俱乐部不存在');
    // The same flag picks the deed here and the result in the reply, so the two must go on reading
    // it alike. A request is reported as applied even if a made-up leader is going to answer it
    // soon.
    if (club.record.admitsAtOnce) club.admit(player.id);
    else apply(player, club);
    reply({ result: club.record.admitsAtOnce ? JoinResult.JOINED : JoinResult.APPLIED });
  });

  onDeed(kit, CmdCode.LABOUR_UNION_USER_QUIT, undefined, player => {
    const club = clubs.require(player);
    // Asks who the chairman is, not who leads at the moment, so he can't quit even while somebody
    // stands in for him.
    if (club.record.chairmanId === player.id) throw new Refusal('会长不能退出俱乐部');
    club.leave(player.id);
  });
}

/** What every member may read. A member always gets his own club's, whichever club the request names. */
function declareRecords({ onPlayer, world }: Kit): void {
  onPlayer(CmdCode.LABOUR_UNION_PAGE_RED_POINT, {}, ({ player }) => pushDots(world, player));

  onPlayer(CmdCode.GET_LABOUR_UNION, { reply: buildProto.LabourUnionInfo }, ({ player, reply }) => {
    const club = world.clubs.of(player.id);
    // A player without a club gets a reply with this id instead of a refusal, as asking whether
    // one has a club is legitimate.
    if (!club) return reply({ id: NO_CLUB });
    const { id, name, chairmanId, activity, funds, notice, admitsAtOnce } = club.record;
    reply({
      id,
      name,
      lv: club.level,
      uid: chairmanId,
      nickName: club.profileOf(chairmanId).nickname,
      activityValue: activity,
      score: funds,
      tips: notice,
      fastJoin: Number(admitsAtOnce),
    });
  });

  const members = { request: buildProto.LabourUnionInfoMemberItemReq, reply: buildProto.LabourUnionInfoMemberItemResp };
  onPlayer(CmdCode.GET_LABOUR_UNION_MEMBERS, members, ({ player, request, reply }) => {
    const club = world.clubs.of(player.id);
    if (!club) return reply({});
    // The members are listed in the order of joining, which doesn't change between one page and the next.
    const [page, total] = pageOf(club.record.members, request.index);
    // The record keeps only ids and activity of its members. Names and VIP levels are read from
    // the profiles for each request, so a changed nickname shows without touching the club.
    const labourUnionInfoMemberItems = page.map(member => {
      const { userId: uid, nickname: nickName, vip } = club.profileOf(member.userId);
      const activity = { activityValue: member.week, activityHistoryValue: member.total };
      return { uid, nickName, vip, ...activity, isOnline: club.presenceOf(member) };
    });
    reply({ labourUnionInfoMemberItems, total });
  });

  const log = { request: buildProto.LabourUnionEventLogReq, reply: buildProto.LabourUnionEventLogResp };
  onPlayer(CmdCode.LABOUR_UNION_GET_EVENT_LOGS, log, ({ player, request, reply }) => {
    const [eventList, total] = pageOf(world.clubs.require(player).record.log, request.index);
    reply({ eventList, total });
  });
}

/** What only the chairman may do. */
function declareOffice(kit: Kit): void {
  const { clubs } = kit.world;

  const requests = {
    request: buildProto.LabourUnionInfoMemberItemReq,
    reply: buildProto.LabourUnionInfoReqMemberItemResp,
  };
  kit.onPlayer(CmdCode.GET_LABOUR_UNION_REQ_MEMBERS, requests, ({ player, request, reply }) => {
    // The commands in this function fetch the club by ledBy, which is what holds back members who
    // don't lead it. A new command of this kind needs the same call.
    const club = clubs.ledBy(player);
    const [page, total] = pageOf(club.record.applicantIds, request.index);
    const LabourUnionInfoReqMemberItems = page.map(uid => {
      const { nickname, level, vip } = club.profileOf(uid);
      return { uid, nickName: nickname, lv: level, vip };
    });
    reply({ LabourUnionInfoReqMemberItems, total });
  });

  onDeed(kit, CmdCode.LABOUR_UNION_APPLY_REFUSE, buildProto.LabourUnionApplyRefuseJoinReq, (player, request) => {
    const [club, { optrate, userId }] = [clubs.ledBy(player), request];
    // The one code answers two questions, whom it concerns and what the verdict is. ACCEPT_ALL
    // sets both flags, REFUSE_ALL only the first, ACCEPT only the second.
    const isForAll = optrate === Verdict.ACCEPT_ALL || optrate === Verdict.REFUSE_ALL;
    const isAccepted = optrate === Verdict.ACCEPT_ALL || optrate === Verdict.ACCEPT;
    // Only ids on the list of applicants are taken, so a verdict can't bring in somebody who never
    // applied. The filter also makes a new array, which the loop below can go through while
    // decisions change the list.
    const meant = club.record.applicantIds.filter(id => isForAll || id === userId);
    if (meant.length === 0) throw new Refusal('没有待处理的申请');
    if (isAccepted && club.isFull) throw new Refusal('俱乐部名额不足');
    // Applicants for whom there is no place go on waiting.
    const places = club.valueOf(Project.CLUB) - club.record.members.length;
    // Refusals need no places, so they go through for all that are meant.
    for (const id of isAccepted ? meant.slice(0, places) : meant) club.decide(id, isAccepted);
    if (isAccepted && meant.length > places)
      player.push(CmdCode.LOGINSERVER_PUBLIC_SYSMESG, buildProto.SystemMessageResp, {
        type: SystemMessage.shortTip,
        message: '名额已满，其余申请仍在等待',
      });
  });

  onDeed(kit, CmdCode.CHANGE_LABOUR_UNION_JOIN_TYPE, buildProto.LabourUnionChangeJoinTypeReq, (player, request) => {
    // Exactly 1 switches it on, and any other number switches it off. Requests filed earlier stay
    // on the list and still need a verdict.
    clubs.ledBy(player).record.admitsAtOnce = request.fastJoin === 1;
  });

  onDeed(kit, CmdCode.LABOUR_UNION_MODIFY_TIPS, buildProto.LabourUnionModiyTipReq, (player, { newTips }) => {
    // The left side is evaluated first, so a player who doesn't lead the club is refused for that
    // before his text is looked at.
    clubs.ledBy(player).record.notice = noticeOf(newTips);
  });

  onDeed(kit, CmdCode.LABOUR_UNION_KICK_MEMBER, buildProto.LabourUnionKickUserReq, (player, { userIdList }) => {
    const club = clubs.ledBy(player);
    const mayGo = (id: number) => id !== player.id && club.memberWith(id);
    // All or nothing: one id that is the player's own or no member's stops the whole command
    // before anybody is removed. The empty list needs its own test, because every() is true for
    // it.
    if (userIdList.length === 0 || !userIdList.every(mayGo)) throw new Refusal('无法踢出该成员');
    // The set keeps an id that is named twice from being removed a second time, when it no longer
    // belongs to a member.
    for (const id of new Set(userIdList)) club.kick(id);
  });
}

function declareChat({ onPlayer, onSeat, world }: Kit): void {
  const history = { request: buildProto.LUChatListReq, reply: buildProto.LUChatListResp };
  onPlayer(CmdCode.LABOUR_UNION_GET_CHAT_LIST, history, ({ player, request: { pageNum }, reply }) => {
    const [chatItemList, totalPage] = pageOf(world.clubs.require(player).record.chat, pageNum, CHAT_PAGE_SIZE);
    reply({ chatItemList, pageNum, totalPage });
  });

  // Hall and room both speak through here, which is why the club has a single chat. The text
  // passes admitSpeech before it is recorded, and about seven in ten lines are followed by an
  // answer from the made-up members.
  function speak(player: Player, message: { type: number; content: string }): void {
    const club = world.clubs.require(player);
    club.say(player.id, admitSpeech(world, player, message));
    if (world.dice.chance(0.7)) world.company.answer(() => chatter(world, club, ANSWERS));
  }

  onPlayer(CmdCode.LABOUR_UNION_CHAT_SEND_MSG, { request: buildProto.LUSendChatReq }, ({ player, request, reply }) => {
    // The hall's request names its fields differently from the room's, so they are mapped here,
    // while the room's request fits as it is.
    speak(player, { type: request.chatType, content: request.message });
    reply();
  });
  // The room's command serves other channels as well, and this condition keeps them out of the
  // club's chat.
  const toClub = { request: buildProto.ChatReq, only: ({ channel }: ChatReq) => channel === ChatChannel.CLUB };
  onSeat(CmdCode.GAME_SERVER_SEND_FACE, toClub, ({ player, request }) => speak(player, request));
}

/** The clubs' tab of the older boards. */
function declareBoard({ onPlayer, when, world }: Kit): void {
  when('dayEnds', () => {
    // Holds on to the figure at the turn of the day, since activity itself goes on changing and
    // the board can be asked for either.
    for (const { record } of world.clubs.all) record.activityYesterday = record.activity;
  });

  const messages = { request: buildProto.LoginServerRankReq, reply: buildProto.LoginServerRankResp };
  onPlayer(
    CmdCode.USERINFO_RANK_SHOW,
    { ...messages, only: ({ rankType }) => rankType === CLUB_BOARD },
    ({ player, request, reply }) => {
      const measure = request.rankDay === 0 ? 'activityYesterday' : 'activity';
      // The map creates a new array, so sorting it leaves the order of the world's clubs alone.
      // Equal clubs keep that order among themselves, as the sort is stable.
      const records = world.clubs.all.map(club => club.record).sort((a, b) => b[measure] - a[measure]);
      const own = world.clubs.of(player.id)?.record;
      const ranks = records.map((record, rank) => ({
        rank,
        nickName: record.name,
        count: record[measure],
        userid: record.id,
      }));
      reply({
        ranks: ranks.slice(0, 50),
        myRank: own ? records.indexOf(own) : -1,
        myName: own?.name ?? '暂无俱乐部',
        myCount: own?.[measure],
      });
    },
  );
}

function declareScenarios({ scenario, cue, world }: Kit): void {
  const { clubs } = world;

  function lead(player: Player, level: number, funds: number): void {
    const club = clubs.found(player.id, '四海同舟');
    // Set before the crew comes in, because the number of places in a club depends on this
    // project.
    club.record.levels[Project.CLUB] = level;
    fillWithCrew(world, club, freeAgents(world).slice(0, 12));
    Object.assign(club.record, { funds, stones: 12 });
    for (let i = 0; i < FIRST_APPLICANTS; i++) knock(world, club);
    Object.assign(clubs.purseOf(player.id), { contribution: 500, tickets: 250 });
  }

  /** The first player of the scenario leads the club. Others who register start without one, and can apply. */
  const asChairman = (level: number, funds: number) => (player: Player) => {
    // Clubs of made-up members alone have no players, so this holds until the first real player
    // belongs to one.
    if (clubs.all.every(club => club.players.length === 0)) lead(player, level, funds);
  };

  scenario('club', { ...VETERAN, about: 'No club yet: found one or join one' });
  scenario('youngClub', { ...VETERAN, about: 'Chairman of a club with its welfare locked', arrange: asChairman(1, 0) });
  scenario('clubChairman', { ...VETERAN, about: 'Chairman of a club with all open', arrange: asChairman(4, 900_000) });
  scenario('clubMember', {
    ...VETERAN,
    about: 'Member of a club of the top level',
    arrange: player => {
      // If no club has the top level the player stays without one, but his purse is filled all the
      // same.
      clubs.all.find(club => club.level === TOP_CLUB_LEVEL)?.admit(player.id);
      Object.assign(clubs.purseOf(player.id), { contribution: 500, tickets: 250 });
    },
  });

  cue('somebody applies to the club', player => knock(world, clubs.require(player)));
  cue('the chairman calls for donations', player => clubs.require(player).callForDonations());
  cue('the chairman removes me', player => {
    const club = clubs.require(player);
    // Guards the same rule as quitting does: a club isn't left without its chairman.
    if (club.record.chairmanId === player.id) throw new Refusal('You are the chairman');
    club.kick(player.id);
  });
  cue(
    'club members chat',
    (player, count = 1) => {
      // Caps the count at one page of chat, so asking for 500 messages gives 20.
      for (let i = 0; i < Math.min(count, CHAT_PAGE_SIZE); i++) chatter(world, clubs.require(player));
    },
    'how many messages',
  );
}
