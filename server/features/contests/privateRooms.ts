import { CallLasts, DOOR_ANSWER_SECONDS } from '@game/common/data/calls';
import { ChatChannel } from '@game/common/data/chat';
import { SystemMessage } from '@game/common/data/news';
import { amountOf, type Award, PropId, score } from '@game/common/data/props';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { MINUTE_MS } from '@game/common/days';
import { buildProto, CmdCode, type PrivRoomRuleItem } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { type Profile, profileOf } from '../../company/Profile';
import { SLOWEST_ANSWER_MS } from '@game/common/slowestAnswer';
import type { Timer } from '../../core/environment';
import { Timers } from '../../core/Timers';
import type { World } from '../../core/World';
import { lackOfBeans, takeEntryFee } from '../../families/entryFee';
import { sayInRooms } from '../../families/speech';
import { feature, type Kit, Refusal } from '../../feature';
import { leastScore, type RoomRules, SHOTS_TO_BEGIN, turnedAway } from '../../room/RoomRules';
import type { Seat } from '../../room/Seat';
import { VETERAN } from '../../scenarios/Scenario';

const houseCards = amountOf(PropId.HOUSE_CARD);

/** The least multiples of a rented room. Each stands for one of the hall's rooms. */
const LEAST_MULTIPLES = ROOM_KINDS.map(({ multiples: [least] }) => least);
/** The lengths with their prices. `discount` is in tenths of the price. */
const LENGTHS = [
  { minutes: 10, beans: 2000, cards: 1, discount: 0 },
  { minutes: 30, beans: 6000, cards: 2, discount: 9 },
  { minutes: 60, beans: 12_000, cards: 3, discount: 8 },
  { minutes: 120, beans: 24_000, cards: 5, discount: 7 },
];
const RENEWALS = LENGTHS.slice(1, 3);
const OFFER_SECONDS = 120;
const LEAST_SECONDS_TO_ENTER = 30;
/** After the end, the owner's client gives him ten more seconds to renew. */
const GRACE_SECONDS = 15;
/** The numbers of the rooms that made-up hosts rent out, and whether the host lets visitors in. */
const HOSTS = new Map([
  [888_888, true],
  [666_666, false],
]);
/** How long an answer can take: a client keeps a question until its player can see it, and then lets him think. */
const ANSWER_TAKES_MS = CallLasts.privateRoom + 1000 * DOOR_ANSWER_SECONDS + SLOWEST_ANSWER_MS;
/** After so long a visitor's second knock reaches the owner, who has answered or closed the first one. */
const KNOCKS_AGAIN_MS = 20_000;
/** An owner who is busy refuses by his silence, so a refusal holds for a short time only. */
const REFUSED_MS = MINUTE_MS;
/** The time that a slow phone needs to load the room. */
const GUEST_ARRIVES_MS = 30_000;
const NO_SUCH_ROOM = '* 您输入的房间ID不存在';

const beansFor = ({ beans, discount }: (typeof LENGTHS)[number]) => score((beans * (discount || 10)) / 10);
const rangeText = (least: number) => `${least},${10 * least}`;
const belongingsOf = ({ wallet }: Player) => wallet.totalsOf({ id: PropId.HOUSE_CARD });

function priceOf({ timeLength, itemid }: PrivRoomRuleItem): Award {
  const length = LENGTHS.find(({ minutes }) => minutes === timeLength);
  if (!length) throw new Refusal('请选择房间时长');
  return itemid === PropId.SCORE ? beansFor(length) : houseCards(length.cards);
}

/** What an owner has rented. It is saved with him, so that his room outlives the server. */
interface Lease {
  /** The number of the room, which is also its server id. */
  number: number;
  least: number;
  endsAt: number;
  /** The last payment, and the minutes that it has bought. Made-up hosts pay nothing. */
  paid?: { price: Award; minutes: number };
}

/** What an owner gets back for the time that he gives up, in whole minutes as he sees them. */
function refundFor({ paid }: Lease, secondsLeft: number): Award[] {
  if (!paid) return [];
  const share = Math.min(1, Math.max(0, Math.ceil(secondsLeft / 60)) / paid.minutes);
  const count = Math.floor(paid.price.count * share);
  return count > 0 ? [{ ...paid.price, count }] : [];
}

/** A rented room. */
class House {
  readonly kind: RoomRules;
  readonly timers: Timers;
  /** Whom the owner has invited, let in or refused, by user id. */
  readonly visitors = new Map<number, 'invited' | 'welcome' | 'refused'>();
  /** The visitors who wait for an answer, with the time of their knock. */
  readonly knocks = new Map<number, number>();
  /** The timers of open questions, by the visitor's or guest's id. */
  readonly waits = new Map<number, Timer>();
  /** The guest who was let in last and is on his way. */
  private expected?: { userId: number; until: number };
  isRenewalOffered = false;

  constructor(
    private readonly world: World,
    readonly owner: Profile,
    readonly lease: Lease,
  ) {
    const { number, least } = lease;
    const standsFor = ROOM_KINDS.find(({ multiples }) => multiples[0] === least) ?? ROOM_KINDS[0];
    this.timers = new Timers(world);
    this.kind = world.rooms.open({
      keptUnder: 40_000,
      standsFor,
      typeId: 7,
      serverId: number,
      name: '私人房',
      minScore: 0,
      multiples: standsFor.multiples,
      expRate: standsFor.expRate,
      robots: false,
      isOneTable: true,
      secondsLeft: () => this.secondsLeft,
      isOver: () => this.secondsLeft <= 0,
      admit: ({ id }) => {
        if (id === owner.userId) return;
        if (this.visitors.get(id) !== 'welcome') throw turnedAway('需要房主同意才能进入');
        if (this.isFullFor(id)) throw turnedAway('房间已满');
      },
      // The hall leads only the owner back to his room, so a welcome guest is invited again.
      callBack: ({ player }) => {
        const isWelcome = this.visitors.get(player.id) === 'welcome' && !this.isFullFor(player.id);
        if (isWelcome && this.secondsLeft >= LEAST_SECONDS_TO_ENTER && !this.objectionToPurseOf(player))
          this.invite(player);
      },
    });
  }

  get number(): number {
    return this.lease.number;
  }

  get secondsLeft(): number {
    return Math.round((this.lease.endsAt - this.world.clock.now()) / 1000);
  }

  /** Why a guest has too few beans to fire here for long, or nothing. */
  objectionToPurseOf(guest: Player): string | undefined {
    return lackOfBeans(guest, leastScore(this.kind));
  }

  get seats(): Seat[] {
    return this.world.rooms.seatsIn(this.kind);
  }

  get ownersSeat(): Seat | undefined {
    return this.seats.find(({ player }) => player.id === this.owner.userId);
  }

  /** Whether no chair is left for the player. One is the owner's, and the other may be kept for a guest on his way. */
  isFullFor(userId: number): boolean {
    const { expected, owner, seats, world } = this;
    const guests = seats.map(({ player }) => player.id).filter(id => id !== owner.userId);
    if (expected && world.clock.now() < expected.until) guests.push(expected.userId);
    return guests.some(id => id !== userId);
  }

  /** Lets a guest in, and keeps a chair free until he has come. */
  letIn(userId: number): void {
    this.visitors.set(userId, 'welcome');
    const until = this.world.clock.now() + GUEST_ARRIVES_MS;
    if (!this.world.company.isMadeUp(userId)) this.expected = { userId, until };
  }

  /** Ends the wait for a guest who has come. His chair isn't kept when he leaves again. */
  noteArrival({ id }: Player): void {
    if (this.expected?.userId === id) delete this.expected;
  }

  invite(guest: Player): void {
    const { nickname } = this.world.accounts.withId(this.owner.userId)?.record ?? this.owner;
    const call = { nickname, roomNumber: this.number };
    guest.push(CmdCode.INVITE_PLAYER_JOIN_TEAM_RESP, buildProto.PrivInviteJoinInfoResp, call);
  }

  hasJustKnocked({ id }: Player): boolean {
    return this.world.clock.now() - (this.knocks.get(id) ?? -Infinity) < KNOCKS_AGAIN_MS;
  }

  /** Sends a message about the room to a guest who waits elsewhere. */
  tell(userId: number, what: string): void {
    const news = { type: SystemMessage.shortTip, message: `${this.owner.nickname}的房间${what}` };
    this.world.accounts.withId(userId)?.push(CmdCode.LOGINSERVER_PUBLIC_SYSMESG, buildProto.SystemMessageResp, news);
  }

  tellTime(seats = this.seats): void {
    const info = { roomNumber: this.number, remainTime: Math.max(0, this.secondsLeft) };
    for (const seat of seats) seat.push(CmdCode.PRIVATE_ROOM_INFO, buildProto.PrivQueryRoomInfoResp, info);
  }

  offerRenewal(): void {
    const seat = this.ownersSeat;
    if (!seat || this.isRenewalOffered || this.secondsLeft > OFFER_SECONDS) return;
    this.isRenewalOffered = true;
    seat.push(CmdCode.SEND_RENEW_INFO, buildProto.PrivSendRenewInfoResp, {
      roomNumber: this.number,
      remainTime: this.secondsLeft,
      msg: RENEWALS.map(it => ({ timeLength: it.minutes, itemId: PropId.SCORE, itemCount: beansFor(it).count })),
    });
  }
}

/** The rooms that are rented now. */
class Houses {
  private readonly all = new Map<number, House>();

  constructor(private readonly world: World) {}

  ownedBy({ id }: Player): House | undefined {
    return [...this.all.values()].find(({ owner }) => owner.userId === id);
  }

  at({ room }: Seat): House | undefined {
    return this.all.get(room.kind.serverId);
  }

  /** Finds a room by its number. A made-up host rents his when somebody asks for it. */
  find(number: number): House | undefined {
    const house = this.all.get(number);
    if (house || !HOSTS.has(number)) return house;
    return this.rent(this.world.company.some(`host ${number}`, 1)[0], LEAST_MULTIPLES[0], 30, number);
  }

  /** Ends the player's knocks when he sits down elsewhere, so that no late answer calls him away. */
  stopWaiting({ id }: Player): void {
    for (const { knocks } of this.all.values()) knocks.delete(id);
  }

  rent(owner: Profile, least: number, minutes: number, number = this.freeNumber()): House {
    return this.open(owner, { number, least, endsAt: this.world.clock.now() + 60_000 * minutes });
  }

  /** Opens a room that was rented before the server started. */
  reopen(owner: Player, lease: Lease): void {
    if (lease.endsAt <= this.world.clock.now() || this.ownedBy(owner)) return;
    if (this.all.has(lease.number)) lease.number = this.freeNumber();
    this.open(profileOf(owner), lease);
  }

  private open(owner: Profile, lease: Lease): House {
    const house = new House(this.world, owner, lease);
    this.all.set(house.number, house);
    house.timers.every(1000, () =>
      house.secondsLeft > -GRACE_SECONDS ? house.offerRenewal() : this.close(house, CmdCode.LEAVE_PRIVATE_ROOM),
    );
    return house;
  }

  close(house: House, farewell: number): void {
    for (const seat of house.seats) seat.push(farewell, buildProto.PrivQueryRoomInfoResp, { roomNumber: house.number });
    for (const userId of house.knocks.keys()) house.tell(userId, '已关闭');
    house.lease.endsAt = 0;
    house.timers.cancelAll();
    this.world.rooms.close(house.kind);
    this.all.delete(house.number);
  }

  private freeNumber(): number {
    let number = this.world.dice.integer(100_000, 599_999);
    while (this.all.has(number)) number++;
    return number;
  }
}

function declareRenting({ onPlayer, onSeat, when, state, world }: Kit, houses: Houses): void {
  const tenancyOf = state((): { lease?: Lease } => ({}));

  when('login', player => {
    const { lease } = tenancyOf(player);
    if (lease) houses.reopen(player, lease);
  });

  onPlayer(CmdCode.PRIVATE_ROOM_GETROOMRULE, { reply: buildProto.PrivRoomRuleInfo }, ({ player, reply }) =>
    reply({
      roomCardNum: player.wallet.count(PropId.HOUSE_CARD),
      roomCannonRuleItems: LEAST_MULTIPLES.map((min, index) => ({ min, max: 10 * min, check: index === 0 })),
      roomTimeLengthRuleItems: LENGTHS.map(({ minutes, beans, cards, discount }, index) => ({
        value: minutes,
        check: index === 0,
        roomCreateCostRuleItems: [
          { itemid: PropId.SCORE, count: beans, discount, newdiscount: discount },
          { itemid: PropId.HOUSE_CARD, count: cards },
        ],
      })),
    }),
  );

  function rent(player: Player, wish: PrivRoomRuleItem | null): House {
    const least = LEAST_MULTIPLES.find(each => rangeText(each) === wish?.cannon);
    if (!wish || !least) throw new Refusal('请选择炮倍范围');
    const price = priceOf(wish);
    takeEntryFee(player, [price], SHOTS_TO_BEGIN * least);
    player.pushBelongings();
    const old = houses.ownedBy(player);
    if (old) houses.close(old, CmdCode.EXIT_PRIVATE_ROOM);
    const house = houses.rent(profileOf(player), least, wish.timeLength);
    house.lease.paid = { price, minutes: wish.timeLength };
    tenancyOf(player).lease = house.lease;
    return house;
  }

  function livingHouseOf(player: Player): House | undefined {
    const house = houses.ownedBy(player);
    return house && house.secondsLeft >= LEAST_SECONDS_TO_ENTER ? house : undefined;
  }

  // The owner's only way back to his room is to create it again, which costs nothing while the room lives.
  const creation = { request: buildProto.PrivCreateTeamReq, reply: buildProto.PrivCreateTeamResp };
  onPlayer(CmdCode.PRIVATE_ROOM_CREATEORUPDATE, creation, ({ player, request, reply }) => {
    const { number, lease, secondsLeft } = livingHouseOf(player) ?? rent(player, request.roomRuleItem);
    reply({
      roomNumber: number,
      cannon: rangeText(lease.least),
      remainTime: Math.ceil(secondsLeft / 60),
      tr: belongingsOf(player),
    });
  });

  onPlayer(CmdCode.DISSOLBE_PRIVATE_ROOM, { reply: buildProto.PrivDissolveRoomResp }, ({ player, reply }) => {
    const house = houses.ownedBy(player);
    if (house) {
      const awards = refundFor(house.lease, house.secondsLeft);
      houses.close(house, CmdCode.EXIT_PRIVATE_ROOM);
      if (awards.length > 0)
        world.post.send(player, {
          title: '私人房费用退还',
          content: ['您已解散私人房，剩余时长的费用退还给您。'],
          awards,
        });
    }
    reply({ flag: true });
  });

  onPlayer(CmdCode.PRIVATE_ROOM_TIME_IS_END, { reply: buildProto.PrivTimeEndResp }, ({ player, reply }) => {
    const house = livingHouseOf(player);
    reply({ flag: !house, serverId: house?.number });
  });

  onSeat(CmdCode.PRIVATE_ROOM_INFO, {}, ({ seat }) => houses.at(seat)?.tellTime([seat]));

  onSeat(
    CmdCode.RENEW,
    { request: buildProto.PrivRenewReq, reply: buildProto.PrivRenewResp },
    ({ player, seat, request, reply }) => {
      const house = houses.at(seat);
      const length = RENEWALS.find(({ minutes }) => minutes === request.timeLength);
      if (house?.ownersSeat !== seat || !house.isRenewalOffered || !length) throw new Refusal('当前无需续费');
      const price = beansFor(length);
      player.wallet.take(price);
      player.pushBelongings();
      house.lease.endsAt = Math.max(house.lease.endsAt, world.clock.now()) + 60_000 * length.minutes;
      house.lease.paid = { price, minutes: length.minutes };
      house.isRenewalOffered = false;
      reply({ remainTimeLength: Math.floor(house.secondsLeft / 60), tr: belongingsOf(player) });
      house.tellTime();
    },
  );

  when('enterRoom', seat => {
    const house = houses.at(seat);
    house?.noteArrival(seat.player);
    if (house?.ownersSeat === seat) house.isRenewalOffered = false;
    else if (house && world.company.isMadeUp(house.owner.userId)) seat.room.seatRobot(house.owner);
  });
}

function declareVisits({ onPlayer, onSeat, when, cue, world }: Kit, houses: Houses): void {
  const { accounts, company } = world;

  function answer(house: House, userId: number, isAgree: boolean): void {
    house.knocks.delete(userId);
    if (isAgree) house.letIn(userId);
    else {
      house.visitors.set(userId, 'refused');
      house.timers.after(REFUSED_MS, () => house.visitors.get(userId) === 'refused' && house.visitors.delete(userId));
    }
    const verdict = { isAgree, serverId: house.number, ownerName: house.owner.nickname };
    accounts.withId(userId)?.push(CmdCode.SEND_APPLY_INFO_RESP, buildProto.PrivApplyInfoResp, verdict);
    if (isAgree && company.isMadeUp(userId)) house.ownersSeat?.room.seatRobot(company.find(userId));
  }

  /** Answers for a player who keeps silent: after some time, silence is a no. The one who has asked is told. */
  function awaitAnswer(house: House, userId: number): void {
    const giveUp = (): void => {
      if (house.visitors.get(userId) === 'invited') decline(house, userId);
      if (house.knocks.has(userId)) answer(house, userId, false);
    };
    house.waits.get(userId)?.cancel();
    house.waits.set(userId, house.timers.after(ANSWER_TAKES_MS, giveUp));
  }

  /** Refuses a visitor because another has the chair by now. */
  function turnAway(house: House, userId: number): void {
    house.knocks.delete(userId);
    house.tell(userId, '已满');
  }

  function apply(house: House, { userId, nickname }: Profile): void {
    house.knocks.set(userId, world.clock.now());
    awaitAnswer(house, userId);
    const application = { applyinfo: nickname, roomNumber: house.number, inviteduid: userId };
    accounts.withId(house.owner.userId)?.push(CmdCode.SEND_APPLY_INFO, buildProto.PrivApplyInfo, application);
    if (!HOSTS.has(house.number)) return;
    const isAgree = HOSTS.get(house.number) === true;
    company.answer(() =>
      isAgree && house.isFullFor(userId) ? turnAway(house, userId) : answer(house, userId, isAgree),
    );
  }

  function objectionTo(player: Player, house: House): string | undefined {
    const { userId } = house.owner;
    if (userId === player.id) return '* 这是您自己的房间';
    if (house.visitors.get(player.id) === 'refused') return '* 房主未同意您的申请，请1分钟后再试';
    if (house.isFullFor(player.id)) return '* 房间已满';
    if (!company.isMadeUp(userId) && !accounts.withId(userId)?.session) return '* 房主不在线';
    const lack = house.objectionToPurseOf(player);
    return lack && `* ${lack}`;
  }

  const query = { request: buildProto.PrivOpenFindRoomReq, reply: buildProto.PrivOpenFindRoomResp };
  onPlayer(CmdCode.QUERY_PRIVATE_ROOM, query, ({ request, reply }) => {
    const house = houses.find(request.roomNumber);
    reply(house ? { flag: true, roomOwner: house.owner.nickname } : { msg: NO_SUCH_ROOM });
  });

  const joining = { request: buildProto.PrivJoinTeamInfoReq, reply: buildProto.PrivApplyJoinRoomResp };
  onPlayer(CmdCode.JOIN_PRIVATE_ROOM, joining, ({ player, request, reply }) => {
    const house = houses.find(request.roomNumber);
    const msg = house ? objectionTo(player, house) : NO_SUCH_ROOM;
    reply({ flag: !msg, msg });
    if (house && !msg && !house.hasJustKnocked(player)) apply(house, profileOf(player));
  });

  const agreement = { request: buildProto.PrivAgreeJoinReq, reply: buildProto.PrivAgreeJoinResp };
  onPlayer(CmdCode.AGREE_OR_REFUSE_JOIN_TEAM, agreement, ({ player, request: { flag, inviteduid }, reply }) => {
    const house = houses.ownedBy(player);
    // The reply closes the question, also when the visitor has gone.
    reply({ flag });
    if (house?.knocks.has(inviteduid)) {
      if (flag && house.isFullFor(inviteduid)) {
        turnAway(house, inviteduid);
        throw new Refusal('房间只有两个座位，已有好友加入');
      }
      answer(house, inviteduid, flag);
    }
    // An owner whose line has broken answers twice.
    else if (flag && house?.visitors.get(inviteduid) !== 'welcome') throw new Refusal('对方已离开');
  });
  when('enterRoom', ({ player }) => houses.stopWaiting(player));

  const invitation = { request: buildProto.PrivInvitePlayerJoinReq, reply: buildProto.PrivInvitePlayerJoinResp };
  onSeat(CmdCode.INVITE_PLAYER_JOIN_TEAM, invitation, ({ seat, request: { inviteduid }, reply }) => {
    const house = houses.at(seat);
    const friend = accounts.withId(inviteduid);
    const isHere = seat.room.seats.some(each => each?.player.id === inviteduid);
    if (house?.ownersSeat !== seat || house.isFullFor(inviteduid) || isHere) throw new Refusal('无法邀请该玩家');
    if (!friend?.session && !company.isMadeUp(inviteduid)) throw new Refusal('该玩家不在线');
    reply({ flag: true });
    house.visitors.set(inviteduid, 'invited');
    if (!friend) return company.answer(() => answer(house, inviteduid, true));
    house.invite(friend);
    awaitAnswer(house, inviteduid);
  });

  /** Ends an invitation. The owner, who waits for the guest, hears the refusal in the guest's name. */
  function decline(house: House, guestId: number): void {
    house.visitors.delete(guestId);
    const guest = accounts.withId(guestId);
    const listeners = house.ownersSeat ? [house.ownersSeat.player] : [];
    if (guest) sayInRooms(profileOf(guest), '谢谢邀请，这次来不了', ChatChannel.DESK, listeners);
  }

  const acceptance = { request: buildProto.PrivRefuseInviteReq, reply: buildProto.PrivRefuseInviteResp };
  onPlayer(CmdCode.REFUSE_INVITE, acceptance, ({ player, request, reply }) => {
    const house = houses.find(request.roomNumber);
    const isInvited = house && ['invited', 'welcome'].includes(house.visitors.get(player.id) ?? '');
    const lack = request.flag ? house?.objectionToPurseOf(player) : undefined;
    if (!request.flag || lack) {
      if (house?.visitors.get(player.id) === 'invited') decline(house, player.id);
      return reply({ msg: lack });
    }
    if (!isInvited || house.isFullFor(player.id)) return reply({ msg: isInvited ? '房间已满' : '邀请已失效' });
    house.letIn(player.id);
    // A late refusal of the player's own knock mustn't undo the invitation.
    house.knocks.delete(player.id);
    reply({ flag: true, serverId: house.number });
  });

  cue('apply to my private room', player => apply(ownHouse(houses, player), world.dice.pick(company.all)));
  cue('invite me to a private room', player => {
    const house = houses.find(888_888);
    house?.visitors.set(player.id, 'invited');
    house?.invite(player);
  });
}

function ownHouse(houses: Houses, player: Player): House {
  const house = houses.ownedBy(player);
  if (!house) throw new Refusal('Create a private room first');
  return house;
}

/** Rooms that players rent by the minute, and enter by application or invitation. */
export const privateRooms = feature('privateRooms', kit => {
  const houses = new Houses(kit.world);
  kit.when('configure', config => (config.room_privateroom_btn = 1));
  declareRenting(kit, houses);
  declareVisits(kit, houses);

  kit.scenario('privateRooms', {
    ...VETERAN,
    about: 'The host of room 888888 agrees and that of 666666 refuses; player 900001 accepts an invitation',
    props: [houseCards(3)],
  });
  kit.cue(
    'shorten my private room',
    (player, seconds = 20) => {
      const house = ownHouse(houses, player);
      house.lease.endsAt = kit.world.clock.now() + 1000 * seconds;
      house.tellTime();
    },
    'the seconds that are left',
  );
});
