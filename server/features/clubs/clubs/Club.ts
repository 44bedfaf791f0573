import { ChatChannel } from '@game/common/data/chat';
import { DONATION, Presence, Project } from '@game/common/data/clubs';
import { dateTimeText, MINUTE_MS } from '@game/common/days';
import { LOGINCODE } from '@game/common/frame';
import { markedBeans } from '@game/common/markedBeans';
import { buildProto, CmdCode, type Draft, type LUChatItem, type MessageType } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import type { Profile } from '../../../company/Profile';
import { Refusal } from '../../../core/Refusal';
import type { World } from '../../../core/World';
import { sayInRooms, TEXT } from '../../../families/speech';
import { payDividend } from './dividends';
import type { Span } from './hours';
import { type Need, planOf, PROJECTS } from './projects';

const KEPT = { log: 50, chat: 100 };
const WAR_MS = 15 * MINUTE_MS;
export const ACTIVITY_PER_TICKET = 10;
/** After so many days a made-up member stands in for a real chairman, and a club without any real member is idle. */
const DAYS_AWAY = { chairman: 14, members: 7 };

const madeUpPresenceOf = (userId: number): number => [0, -1, 0, 2, 0, -1, 12][userId % 7];
/** A member who has just acted must read as online, so only made-up players who always do may act. */
export const isAwake = (madeUpId: number): boolean => madeUpPresenceOf(madeUpId) === Presence.ONLINE;

export interface Member {
  userId: number;
  /** The member's activity of this week, and since he joined. */
  week: number;
  total: number;
  /** The contribution tickets that he was given this week. */
  given: number;
  /** The day on which a real player was last online. */
  seenDay: number;
}

interface War extends Span {
  /** What the war has cost. The club gets it back if nobody comes to fight. */
  price?: { stock: 'funds' | 'stones'; count: number };
}

/** A club as it is saved. */
export interface ClubRecord {
  id: number;
  name: string;
  notice: string;
  chairmanId: number;
  admitsAtOnce: boolean;
  /** The level of each project. One that is missing has its first level, once it is open. */
  levels: Partial<Record<number, number>>;
  activity: number;
  activityYesterday: number;
  funds: number;
  stones: number;
  members: Member[];
  applicantIds: number[];
  /** Made-up players whom the chairman has refused or removed. They don't ask again. */
  turnedAwayIds?: number[];
  /** The event log, the newest entry first. */
  log: { nickname: string; msg: string; time: string }[];
  /** The chat, the oldest message first. */
  chat: LUChatItem[];
  summonsThisWeek: number;
  /** The boss war that was summoned last. */
  war?: War;
  donationCalledAt?: number;
}

/** A club with its rules. Its members are real and made-up players alike. */
export class Club {
  constructor(
    private readonly world: World,
    readonly record: ClubRecord,
  ) {}

  get level(): number {
    return this.record.levels[Project.CLUB] ?? 1;
  }

  get isFull(): boolean {
    return this.record.members.length >= this.valueOf(Project.CLUB);
  }

  /** The members who have an account, online or not. */
  get players(): Player[] {
    return this.record.members.flatMap(({ userId }) => this.world.accounts.withId(userId) ?? []);
  }

  /** All members with their profiles, the week's most active first. */
  get roster(): (Member & Profile)[] {
    return this.record.members
      .map(member => ({ ...member, ...this.profileOf(member.userId) }))
      .sort((a, b) => b.week - a.week);
  }

  /** The boss war that runs or is to come. */
  get war(): Span | undefined {
    const { war } = this.record;
    return war && this.world.clock.now() < war.endsAt ? war : undefined;
  }

  /** The chairman or, while a real one stays away, a made-up member who stands in for him. */
  get leaderId(): number {
    const { company } = this.world;
    const { chairmanId, members } = this.record;
    const chairman = this.memberWith(chairmanId);
    if (!chairman || company.isMadeUp(chairmanId)) return chairmanId;
    const isAway = this.presenceOf(chairman) >= DAYS_AWAY.chairman;
    return members.find(({ userId }) => isAway && company.isMadeUp(userId))?.userId ?? chairmanId;
  }

  get isLedByPlayer(): boolean {
    return !this.world.company.isMadeUp(this.leaderId);
  }

  /** The level that a made-up chairman asks of newcomers. A member who stands in for a real chairman takes anybody. */
  get levelAsked(): number {
    return this.record.admitsAtOnce || !this.world.company.isMadeUp(this.record.chairmanId) ? 0 : 10 * (this.level - 1);
  }

  /** Whether no real member has been seen for days. */
  get isIdle(): boolean {
    const { accounts } = this.world;
    const real = this.record.members.filter(({ userId }) => accounts.withId(userId));
    return real.every(member => this.presenceOf(member) >= DAYS_AWAY.members);
  }

  get summonsAWeek(): number {
    return this.level - 2;
  }

  profileOf(userId: number): Profile {
    const gone = { userId, nickname: '已注销', faceId: 0, avatar: '0', gender: 0, level: 1, vip: 0 };
    return this.world.company.find(userId) ?? gone;
  }

  memberWith(userId: number): Member | undefined {
    return this.record.members.find(member => member.userId === userId);
  }

  presenceOf({ userId, seenDay }: Member): number {
    const { accounts, company } = this.world;
    if (company.isMadeUp(userId)) return userId === this.leaderId ? Presence.ONLINE : madeUpPresenceOf(userId);
    return accounts.withId(userId)?.session ? Presence.ONLINE : this.world.today() - seenDay || Presence.OFFLINE;
  }

  /** The project's level, or 0 while it is locked. */
  levelOf(project: number): number {
    return this.level < planOf(project).opensAt ? 0 : (this.record.levels[project] ?? 1);
  }

  /** What the project gives at its level: places, the mall's tenths of a price, a boss's awards in percent. */
  valueOf(project: number): number {
    return planOf(project).values[Math.max(0, this.levelOf(project) - 1)];
  }

  /** What the next level asks for. A project that is locked or at its top has no next level. */
  needOf(project: number): Need | undefined {
    return planOf(project).needs[this.levelOf(project) - 1];
  }

  canUpgrade(project: number): boolean {
    const [need, { activity, funds, members }] = [this.needOf(project), this.record];
    return need !== undefined && activity >= need.activity && funds >= need.funds && members.length >= need.members;
  }

  /** Raises the project's level. Returns the names of the projects that this opens. */
  upgrade(project: number): string[] {
    const [need, level] = [this.needOf(project), this.levelOf(project) + 1];
    if (!need || !this.canUpgrade(project)) throw new Refusal('还未满足升级条件');
    this.record.funds -= need.funds;
    this.record.levels[project] = level;
    this.note(this.leaderId, `将${planOf(project).name}升至${level}级`);
    return project === Project.CLUB ? PROJECTS.filter(plan => plan.opensAt === level).map(plan => plan.name) : [];
  }

  admit(userId: number): void {
    if (this.isFull) throw new Refusal('俱乐部人数已满');
    this.world.clubs.of(userId)?.leave(userId);
    for (const club of this.world.clubs.all) club.dropRequest(userId);
    this.record.members.push({ userId, week: 0, total: 0, given: 0, seenDay: this.world.today() });
    this.note(userId, userId === this.record.chairmanId ? '创建了俱乐部' : '加入了俱乐部');
  }

  /** Answers a waiting request, and tells the applicant. */
  decide(userId: number, isAccepted: boolean): void {
    if (isAccepted) this.admit(userId);
    else this.turnAway(userId);
    const verdict = { result: Number(isAccepted), labourUnionName: this.record.name };
    const applicant = this.world.accounts.withId(userId);
    applicant?.push(CmdCode.LABOUR_UNION_CHECK_RESULT, buildProto.LabourUnionApplyRefuseJoinResp, verdict);
    const answer = isAccepted ? '已通过，欢迎加入' : '未通过';
    this.write(applicant, '俱乐部申请结果', `您加入俱乐部“${this.record.name}”的申请${answer}。`);
  }

  /** Ends a membership. The member's week ends with it, so he gets his dividend at once. */
  leave(userId: number, how = '退出了俱乐部'): void {
    const member = this.memberWith(userId);
    if (member) payDividend(this.world, member, '本周');
    this.record.members = this.record.members.filter(({ userId: id }) => id !== userId);
    this.note(userId, how);
  }

  kick(userId: number): void {
    this.leave(userId, '被请出了俱乐部');
    this.turnAway(userId);
    const chairmanName = this.profileOf(this.record.chairmanId).nickname;
    const removed = this.world.accounts.withId(userId);
    removed?.push(CmdCode.LABOUR_UNION_KICK_PUSH, buildProto.LabourUnionKickResp, { chairmanName });
    this.write(removed, '退出俱乐部', `您已被会长请出俱乐部“${this.record.name}”。`);
  }

  /** Adds activity to the member and the club. It earns the member contribution tickets. */
  addActivity(userId: number, points: number): void {
    const member = this.memberWith(userId);
    if (!member) return;
    const earned = () => Math.floor(member.total / ACTIVITY_PER_TICKET);
    const before = earned();
    member.week += points;
    member.total += points;
    this.record.activity += points;
    this.world.clubs.purseOf(userId).tickets += earned() - before;
  }

  receiveDonation(userId: number, beans: number, points = beans / DONATION.perPoint): void {
    this.world.clubs.purseOf(userId).contribution += points;
    this.addActivity(userId, points);
    this.gainFunds(beans, userId, '捐款');
  }

  /** Adds to the funds. The event log tells all members where the beans come from. */
  gainFunds(beans: number, userId: number, how: string): void {
    this.record.funds += beans;
    this.note(userId, `${how}${markedBeans(beans)}幸运豆`);
  }

  callForDonations(): void {
    const { record } = this;
    record.donationCalledAt = this.world.clock.now();
    this.note(this.leaderId, '发起了捐款');
    const [cmd, type] = [CmdCode.LABOUR_UNION_RECEIVE_DONATION_PUSH, buildProto.LabourUnionInitiateDonate];
    // All members hear a real chairman's call, also later. A made-up one's isn't worth a dialog at their next login.
    for (const player of this.players.filter(({ id }) => id !== record.chairmanId))
      if (this.isLedByPlayer) player.push(cmd, type, {});
      else player.session?.send(LOGINCODE, cmd, type.encode({}));
  }

  /** Takes the price of the boss war, sets its time, and tells the members. */
  summon(beginsAt: number, price?: War['price']): void {
    this.settleWar();
    if (price) this.record[price.stock] -= price.count;
    this.record.war = { beginsAt, endsAt: beginsAt + WAR_MS, price };
    this.record.summonsThisWeek++;
    this.note(this.leaderId, '召唤了圣兽');
    const hour = dateTimeText(beginsAt).slice(5, 16);
    this.say(this.leaderId, `圣兽之战将于北京时间${hour}打响，请大家准时参战！`);
  }

  /** Keeps the price of the boss war, now that a member has struck at the boss. */
  beginWar(): void {
    delete this.record.war?.price;
  }

  /** Gives the price of a boss war back in which nobody fought. The summon doesn't count either. */
  settleWar(): void {
    const { record } = this;
    if (this.war || !record.war?.price) return;
    const { stock, count } = record.war.price;
    this.endWar();
    record[stock] += count;
    record.summonsThisWeek = Math.max(0, record.summonsThisWeek - 1);
    const returned = stock === 'funds' ? `${markedBeans(count)}幸运豆` : `${count}枚召唤石`;
    this.note(record.chairmanId, `圣兽无人迎战，退回${returned}`);
    const content = [`您召唤的圣兽无人迎战。${returned}已退回俱乐部，本次召唤不计入本周次数。`];
    const chairman = this.world.accounts.withId(record.chairmanId);
    if (chairman) this.world.post.send(chairman, { title: '圣兽之战', content });
  }

  /** Ends the boss war before its time, as when the boss has fallen. */
  endWar(): void {
    delete this.record.war;
  }

  /** Adds a message to the club's chat, and to the room's chat of members who sit in a room. */
  say(userId: number, msg: string, time = this.world.clock.now()): void {
    const speaker = this.profileOf(userId);
    const { nickname, avatar: faceIcon, vip } = speaker;
    const [message, sendTimeSeconds] = [JSON.stringify({ msg }), Math.floor(time / 1000)];
    const item = { userId, nickname, faceIcon, vip, message, sendTimeSeconds, chatType: TEXT };
    this.record.chat = [...this.record.chat, item].slice(-KEPT.chat);
    this.broadcast(CmdCode.LABOUR_UNION_CHAT_BROADCAST, buildProto.LUChatItem, item);
    const inRooms = this.players.filter(player => this.world.rooms.seatOf(player));
    sayInRooms(speaker, msg, ChatChannel.CLUB, inRooms);
  }

  /** Writes into the event log what a player did. */
  note(userId: number, msg: string): void {
    const entry = { nickname: this.profileOf(userId).nickname, msg, time: dateTimeText(this.world.clock.now()) };
    this.record.log = [entry, ...this.record.log].slice(0, KEPT.log);
  }

  broadcast<T>(cmd: number, type: MessageType<T>, body: Draft<NoInfer<T>>): void {
    for (const player of this.players) player.push(cmd, type, body);
  }

  /** A push is kept for a few days only, and no page tells of it later. So a player outside the hall gets a letter. */
  private write(player: Player | undefined, title: string, text: string): void {
    const send = () => player && this.world.post.send(player, { title, content: [text] });
    if (player?.session?.stay === undefined) player?.unlessHeard(send);
    else send();
  }

  private turnAway(userId: number): void {
    this.dropRequest(userId);
    if (this.world.company.isMadeUp(userId)) this.record.turnedAwayIds = [...(this.record.turnedAwayIds ?? []), userId];
  }

  private dropRequest(userId: number): void {
    this.record.applicantIds = this.record.applicantIds.filter(id => id !== userId);
  }
}
