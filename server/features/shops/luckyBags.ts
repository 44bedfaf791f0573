import { MINUTE_MS } from '@game/common/days';
import { HOUSE_SENDERS } from '@game/common/data/luckyBags';
import { type Award, PropId, score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { Refusal } from '../../core/Refusal';
import { SLOWEST_ANSWER_MS } from '@game/common/slowestAnswer';
import { feature } from '../../feature';
import { isContest } from '../../room/RoomRules';
import type { Seat } from '../../room/Seat';
import { seatForCue, VETERAN } from '../../scenarios/Scenario';

/** A player who opens a bag wins one of these, or nothing if the bag doesn't hold the one that is drawn. */
const PRIZES = [
  { weight: 6, id: PropId.SCORE },
  { weight: 2, id: PropId.DIAMOND },
];
const OUTCOMES = [...PRIZES, { weight: 2, id: undefined }];
const SHARE_COUNTS = [2, 5, 10];
const WISHES = ['恭喜发财，大吉大利', '炮炮命中，满载而归', '好运分你一半', '见者有份，手慢无'];
const CHOOSING_SECONDS = 20;
const OPEN_MS = MINUTE_MS;
/** The system's bag opens by itself, and only when the player has closed what he is reading, so it waits longer. */
const SYSTEM_OPEN_MS = 5 * MINUTE_MS;

/** How much the house puts into a bag for each yuan that the sender has paid. */
const BEANS_PER_YUAN = 500;
/** What the bags of robots and of the system are worth. */
const HOUSE_BAG_YUAN = 6;
/** How many catches bring a player a bag of a robot or of the system. */
const CATCHES_PER_BAG = { robot: 150, system: 1000 };

const SYSTEM = { uid: -1, sourceName: HOUSE_SENDERS.sea, blessingWords: '' };
const RAIN = { ...SYSTEM, sourceName: HOUSE_SENDERS.rain };
type Sender = typeof SYSTEM;

/** By how much the view of a bag may close too late, since it counts whole seconds. */
const CLOSES_LATE_MS = 1000;

interface Bag {
  sender: Sender;
  /** What one player can win: a share of each thing in the bag. */
  share: Award[];
  sharesLeft: number;
  /** The players who were told of the bag and have not tried yet. */
  invited: Set<Player>;
  opensUntil: number;
  onOpened?: () => void;
}

/** The question to a player who has paid, how he wants to send his bag. */
interface Offer {
  player: Player;
  yuan: number;
  /** Whether the player's line was dead when he was asked. */
  isMissed?: boolean;
}

const contentsFor = (yuan: number): Award[] => [score(yuan * BEANS_PER_YUAN), { id: PropId.DIAMOND, count: yuan }];
const senderOf = ({ id, record }: Player, blessingWords: string) => ({
  uid: id,
  sourceName: record.nickname,
  blessingWords,
});

/** A payment in a room earns a bag for the others who are fishing. Robots and the system send one now and then. */
export const luckyBags = feature('luckyBags', ({ onPlayer, onSeat, when, state, scenario, cue, world }) => {
  const todayOf = state(() => ({ wantsOffers: true }), { per: 'day' });
  /** After an empty bag, the player's next bag is sure to hold something. */
  const luckOf = state(() => ({ isSure: false }), { key: 'luck' });
  /** The bags that players may still send, by the offer's id. An offer stays open over a lost line, as on screen. */
  const offers = new Map<number, Offer>();
  const bags = new Map<number, Bag>();
  /** The player's catches, in whatever room. They earn him bags. */
  const catchesOf = state(() => ({ count: 0 }), { key: 'catches' });
  /** The worth of the bag that the player may send as soon as somebody is there to get it. */
  const keptFor = state(() => ({ yuan: 0 }), { key: 'kept' });
  let lastId = 0;

  /** The seats that would get the player's bag. If he is alone with a robot, the robot gets it. */
  function receiversFor(player: Player): Seat[] {
    const others = world.rooms.seated.filter(
      seat => seat.player !== player && seat.isPresent && !isContest(seat.room.kind),
    );
    const robot = world.rooms.seatOf(player)?.room.robot?.seat;
    return others.length === 0 && robot ? [robot] : others;
  }

  function offerWhatIsKept(seat: Seat): void {
    const { isPresent, player } = seat;
    if (!isPresent) return;
    for (const [ruleId, offered] of offers)
      if (offered.player === player && offered.isMissed) showOffer(seat, ruleId, offered);
    const { yuan } = keptFor(player);
    if (yuan > 0 && receiversFor(player).length > 0) offer(seat, yuan);
  }

  function offer(seat: Seat, yuan: number): void {
    const { player } = seat;
    const ruleId = ++lastId;
    const offered = { player, yuan };
    keptFor(player).yuan = 0;
    offers.set(ruleId, offered);
    showOffer(seat, ruleId, offered);
  }

  function showOffer(seat: Seat, ruleId: number, offered: Offer): void {
    offered.isMissed = false;
    seat.push(CmdCode.GAME_SERVER_RED_PACK_SEND_REQ, buildProto.GameServerRedPackRuleResp, {
      ruleId,
      toolItem: contentsFor(offered.yuan),
      count: SHARE_COUNTS,
      blessingWords: WISHES,
      timeOut: CHOOSING_SECONDS,
    });
    // A payment in another app often cuts the line. If the player saw the question all the same, his answer counts.
    offered.player.unlessHeard(() => (offered.isMissed = true));
  }

  /** Sends a bag to all who aren't in a contest. It opens by itself over the sea, and would cost them their time. */
  function send(
    sender: Sender,
    fishers: readonly Seat[],
    contents: readonly Award[] = contentsFor(HOUSE_BAG_YUAN),
    shares = SHARE_COUNTS[0],
    onOpened?: () => void,
  ): void {
    const seats = fishers.filter(({ room }) => !isContest(room.kind));
    const now = Math.floor(world.clock.now());
    for (const [id, { opensUntil }] of bags) if (opensUntil < now) bags.delete(id);
    const notice = { ...sender, id: ++lastId, endTime: now + (sender.uid === SYSTEM.uid ? SYSTEM_OPEN_MS : OPEN_MS) };
    const share = contents.map(({ id, count }) => ({ id, count: Math.ceil(count / shares) }));
    const invited = new Set(seats.map(({ player }) => player));
    bags.set(notice.id, {
      sender,
      share,
      sharesLeft: shares,
      invited,
      opensUntil: notice.endTime + CLOSES_LATE_MS + SLOWEST_ANSWER_MS,
      onOpened,
    });
    for (const seat of seats)
      seat.push(CmdCode.GAME_SERVER_RED_PACK_INFO, buildProto.GameServerRedPackInfoResp, notice);
  }

  function draw(contents: readonly Award[], outcomes: typeof OUTCOMES = PRIZES): Award | undefined {
    const outcome = world.dice.weighted(outcomes);
    return contents.find(({ id }) => id === outcome.id);
  }

  function tryLuck(player: Player, contents: readonly Award[]): Award | undefined {
    const luck = luckOf(player);
    const prize = draw(contents, luck.isSure ? PRIZES : OUTCOMES);
    if (prize) luck.isSure = false;
    return prize;
  }

  function grab(player: Player, bag: Bag): Award | undefined {
    // If the line has lost the answer to the first try, there may have been a prize in it.
    if (!bag.invited.delete(player)) throw new Refusal('您已经打开过这个福袋');
    if (bag.sharesLeft === 0 || bag.opensUntil < world.clock.now()) return undefined;
    bag.onOpened?.();
    const prize = bag.sender === RAIN ? draw(bag.share) : tryLuck(player, bag.share);
    if (!prize) return undefined;
    bag.sharesLeft--;
    player.wallet.give(prize);
    return prize;
  }

  when('paid', (player, money) => {
    const seat = world.rooms.seatOf(player);
    if (!seat || !todayOf(player).wantsOffers) return;
    keptFor(player).yuan += Math.ceil(money);
    offerWhatIsKept(seat);
  });
  when('enterRoom', () => world.rooms.seated.forEach(offerWhatIsKept), { robots: true });

  when('bagFalls', (seat, contents, onOpened) => send(RAIN, [seat], contents, 1, onOpened));

  when('bagIsLeft', (contents, prizes) => {
    const prize = draw(contents);
    if (prize) prizes.push(prize);
  });

  when('caught', seat => {
    if (isContest(seat.room.kind)) return;
    const catches = catchesOf(seat.player);
    // The system's bag opens by itself, so it waits for the first catch after a fight.
    if (seat.isFighting && (catches.count + 1) % CATCHES_PER_BAG.system === 0) return;
    const count = ++catches.count;
    if (count % CATCHES_PER_BAG.system === 0) send(SYSTEM, [seat]);
    else if (count % CATCHES_PER_BAG.robot === 0 && seat.opposite?.isRobot) {
      send(senderOf(seat.opposite.player, world.dice.pick(WISHES)), [seat]);
    }
  });

  onPlayer(
    CmdCode.GAME_SERVER_SEND_RED_PACK,
    { request: buildProto.GameServerSendRedPackRuleReq },
    ({ player, request: { ruleId, giveUp, countIndex, blessingWordsIndex } }) => {
      const offered = offers.get(ruleId);
      if (offered?.player !== player) return;
      offers.delete(ruleId);
      if (giveUp) return;
      const receivers = receiversFor(player);
      if (receivers.length === 0) {
        keptFor(player).yuan += offered.yuan;
        throw new Refusal('暂时没有其他玩家在捕鱼，福袋为您保留，有人来时再发');
      }
      send(
        senderOf(player, WISHES[blessingWordsIndex] ?? ''),
        receivers,
        contentsFor(offered.yuan),
        Math.min(SHARE_COUNTS[countIndex] ?? SHARE_COUNTS[0], receivers.length),
      );
    },
  );

  onPlayer(CmdCode.DISABLE_CHARGE_RED_PACK, {}, ({ player }) => (todayOf(player).wantsOffers = false));

  onSeat(
    CmdCode.GAME_SERVER_GRABS_RED_PACK,
    { request: buildProto.GameServerGrabRedPackInfoReq, reply: buildProto.GameServerGrabRedPackInfoResp },
    ({ player, request, reply }) => {
      const bag = bags.get(request.redPackId);
      if (!bag) return reply({ state: 0 });
      const prize = grab(player, bag);
      if (!prize) {
        luckOf(player).isSure = true;
        return reply({ state: 0 });
      }
      reply({
        ...bag.sender,
        state: 1,
        ...(prize.id === PropId.SCORE ? { score: prize.count } : { toolItem: [prize] }),
      });
    },
  );

  scenario('luckyBags', { ...VETERAN, about: 'Take a seat, then pay or use the cues of lucky bags' });
  cue('offer a lucky bag', player => offer(seatForCue(world, player), 30));
  cue('send the system’s lucky bag', player => send(SYSTEM, [seatForCue(world, player)]));
  cue('send a player’s lucky bag', player => {
    const { userId, nickname } = world.dice.pick(world.company.all);
    send({ uid: userId, sourceName: nickname, blessingWords: world.dice.pick(WISHES) }, [seatForCue(world, player)]);
  });
});
