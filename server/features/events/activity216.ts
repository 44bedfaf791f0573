/*
 * Lets a player make one wish at a time, each kind once a day, and grants it for catching a given
 * fish in a given room. A wish notes how many such fish the tally held when it was made, and
 * progress is what has come since. Each catch that is tallied is checked: once the wish is
 * fulfilled, its expiry moves to the end of the run. The prize is then claimed by command or
 * mailed at the end. A reset card frees a kind that has been used.
 */
import { DONE, WishStatus } from '@game/common/data/activity216';
import { amountOf, type Award, PropId, score } from '@game/common/data/props';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { DAY_MS } from '@game/common/days';
import { taskFish } from '@game/common/fish/species';
import { props } from '@game/common/props/activity216';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { itemOf } from '../../families/awards';
import { byWorth } from '../../families/Drops';
import { event } from '../../families/event';
import { brassMissiles, diamonds, goldMissiles, silverMissiles } from '../../families/goods';
import { mailLeftovers } from '../../families/leftovers';
import { shareLink } from '../../families/shareLink';
import { Refusal } from '../../feature';
import { bestRoomFor } from '../../room/RoomRules';

const [resetCards, spars] = [props.RESET_CARD.id, PropId.SPAR].map(amountOf);

/** The prizes by kind of wish, and then by room, from the lowest. */
const PRIZES: Award[][] = [
  [5, 15, 60, 200].map(spars),
  [brassMissiles(1), brassMissiles(2), silverMissiles(1), goldMissiles(1)],
  [2000, 10_000, 60_000, 400_000].map(score),
  [5, 15, 50, 150].map(diamonds),
];
/** Fish of which every room always holds some. A task asks for so many that together they have this worth. */
const TASK_FISH = taskFish(5, 15);
const TASK_WORTH = 100;

const RULE = [
  '1. 每天四个愿望各可许一次，同一时间只能进行一个。',
  '2. 许愿后在指定的房间捕获指定的鱼，即可领取奖励。房间越高级，奖励越丰厚。',
  '3. 愿望需在许愿后24小时内、活动结束前实现，奖励保留到活动结束；过期或放弃的愿望不退还次数。',
  '4. 使用重置卡可以再许一次，捕鱼有机会掉落重置卡。',
].join('<br/>');

interface Wish {
  wishType: number;
  /** Indexes of `ROOM_KINDS` and `TASK_FISH`. */
  room: number;
  fish: number;
  /**
   * What the tally held when the wish was made. Without it, fish caught earlier in the event would
   * count.
   */
  caughtBefore: number;
  expiresAt: number;
}

/**
 * The kind picks the row and the room the column: kind 1 in room 2 gives one silver missile. Each
 * room that a wish can name needs a column.
 */
const prizeOf = ({ wishType, room }: Pick<Wish, 'wishType' | 'room'>) => PRIZES[wishType][room];
/**
 * Rounded up, so that the catch is worth at least the whole sum: fish worth 8 give ceil(100 / 8) =
 * 13.
 */
const needOf = ({ fish }: Wish) => Math.ceil(TASK_WORTH / TASK_FISH[fish].worth);

/** The wishing tree. */
export const activity216 = event(
  { type: 216, name: '许愿树', side: 'right', centre: true, scenario: { props: [resetCards(1)] } },
  kit => {
    const { calendar, clock, company, dice, tally } = kit.world;
    const treeOf = kit.state((): { wish?: Wish } => ({}), { key: 'tree' });
    // Kept apart from the wish because it empties with the day, while a wish may run on past
    // midnight.
    const usedOf = kit.state((): Record<number, boolean> => ({}), { key: 'used', per: 'day' });

    // An expired wish stays in the state and is merely passed over until the next one replaces it.
    // The moment of expiry itself still counts, which a fulfilled wish needs, as it expires just
    // when the run ends.
    function runningOf(player: Player): Wish | undefined {
      const { wish } = treeOf(player);
      return wish && wish.expiresAt >= calendar.now() ? wish : undefined;
    }

    const caught = (player: Player, { room, fish }: Pick<Wish, 'room' | 'fish'>) =>
      tally.count(player, kit.occasion, 'catches', {
        rooms: [ROOM_KINDS[room].serverId],
        kinds: TASK_FISH[fish].kinds,
      });
    // Capped at the need, so that the equality in `isFulfilled` holds after further catches. With
    // a need of 13, 40 caught before and 60 now, the result is 13 and not 20.
    const doneOf = (player: Player, wish: Wish) => Math.min(needOf(wish), caught(player, wish) - wish.caughtBefore);
    const isFulfilled = (player: Player, wish: Wish) => doneOf(player, wish) === needOf(wish);

    // Clears the wish first, so that its prize can't be taken twice. The caller hands it over, by
    // wallet or by mail.
    function takePrize(player: Player, wish: Wish): Award {
      delete treeOf(player).wish;
      return prizeOf(wish);
    }
    // A fulfilled wish doesn't expire: its prize waits until the run ends, and is mailed then.
    kit.when('tallied', (player, measure) => {
      const wish = measure === 'catches' && kit.occasion.isOpen(player) && runningOf(player);
      // Later catches set the same time again, which changes nothing.
      if (wish && isFulfilled(player, wish)) wish.expiresAt = kit.occasion.endsAt(player);
    });
    mailLeftovers(kit, undefined, player => {
      const wish = runningOf(player);
      return wish && isFulfilled(player, wish) ? [takePrize(player, wish)] : [];
    });

    function describe(player: Player, wishType: number) {
      const wish = runningOf(player);
      // Also true when no wish is running. A wish from yesterday still shows as running, though
      // today's `used` is empty.
      if (wish?.wishType !== wishType)
        return { wishType, wishStatus: usedOf(player)[wishType] ? WishStatus.USED : WishStatus.OPEN };
      return {
        wishType,
        wishStatus: WishStatus.RUNNING,
        ...itemOf(prizeOf(wish)),
        gameRoom: ROOM_KINDS[wish.room].multiples[0],
        fishName: TASK_FISH[wish.fish].name,
        needFishCount: needOf(wish),
        fishCountDone: doneOf(player, wish),
        awardExpireMinutes: Math.ceil((wish.expiresAt - clock.now()) / 60_000),
      };
    }

    /** Answers a command about a wish. `deed` returns the reason if it can't be done. */
    function onWish(command: number, deed: (player: Player, wishType: number, running?: Wish) => string | void) {
      const messages = { request: buildProto.UserWishReq, reply: buildProto.CodeAndMessageResp };
      kit.onPlayer(command, messages, ({ player, request: { wishType }, reply }) => {
        // A running wish of another kind is passed as undefined, so a deed can't touch it by
        // mistake.
        const wish = runningOf(player);
        const message = deed(player, wishType, wish?.wishType === wishType ? wish : undefined);
        reply(message ? { message } : { code: DONE });
      });
    }

    kit.dots([
      player => {
        const wish = runningOf(player);
        // While a wish runs, the dot waits for its prize. Otherwise it shows that a kind is still
        // unused today.
        return wish ? isFulfilled(player, wish) : PRIZES.some((_, type) => !usedOf(player)[type]);
      },
    ]);
    kit.drop({ chance: byWorth(0.0002), awards: [resetCards(1)] });
    shareLink(kit, 'wishing_share', '我在许愿树下许了一个愿，你也来试试！');

    kit.page(CmdCode.WISHING_PAGE, buildProto.WishingPageResp, player => ({
      activityTime: `活动时间:${kit.occasion.timeText(player)}`,
      playRule: RULE,
      resetCardCount: player.wallet.count(props.RESET_CARD.id),
      wishList: PRIZES.map((_, wishType) => describe(player, wishType)),
    }));

    // Nothing is stored for this list: the names are shuffled and the prizes picked anew at each
    // request.
    kit.page(CmdCode.WISHING_GET_RECORD, buildProto.RUserWishRecordResp, () => ({
      recordList: dice
        .shuffled(company.some('wishes', 8))
        .map(({ nickname }) => ({ nickname, ...itemOf(dice.pick(PRIZES.flat())) })),
    }));

    const wishing = { request: buildProto.UserWishReq, reply: buildProto.WishingItem };
    kit.onPlayer(CmdCode.WISHING_REQ, wishing, ({ player, request: { wishType }, reply }) => {
      // An unknown kind, one used today, or any wish still running is answered with a count of -1.
      if (!PRIZES[wishType] || usedOf(player)[wishType] || runningOf(player)) return reply({ itemCount: -1 });
      // Room and fish are fixed now, so the task and its prize stay the same if another room suits
      // the player later.
      const task = { room: ROOM_KINDS.indexOf(bestRoomFor(player)), fish: dice.integer(0, TASK_FISH.length - 1) };
      usedOf(player)[wishType] = true;
      // With 5 hours of the run left, the wish has 5 hours and not 24.
      const expiresAt = Math.min(clock.now() + DAY_MS, kit.occasion.endsAt(player));
      treeOf(player).wish = { wishType, ...task, caughtBefore: caught(player, task), expiresAt };
      reply(describe(player, wishType));
    });

    onWish(CmdCode.WISHING_GET_AWARD, (player, _type, wish) => {
      if (!wish) return '愿望已过期';
      if (!isFulfilled(player, wish)) return '任务尚未完成';
      player.wallet.give(takePrize(player, wish));
    });

    onWish(CmdCode.WISHING_GIVE_UP, (player, _type, wish) => {
      if (!wish) return '愿望已过期';
      // A fulfilled wish can't be given up, which would throw its prize away.
      if (isFulfilled(player, wish)) return '愿望已实现，请领取奖励';
      delete treeOf(player).wish;
    });

    onWish(CmdCode.WISHING_RESET, (player, wishType, wish) => {
      // Refuses before a card is spent. A running wish of another kind is no obstacle.
      if (wish || !usedOf(player)[wishType]) return '这个愿望不需要重置';
      if (player.wallet.count(props.RESET_CARD.id) < 1) return '重置卡数量不足';
      player.wallet.take(resetCards(1));
      // Makes the kind free again but begins no wish. The player still has to ask for one.
      delete usedOf(player)[wishType];
    });

    kit.cue('fulfil the wish', player => {
      const wish = runningOf(player);
      if (!wish) throw new Refusal('Make a wish first');
      // Adds the whole need whatever has been caught already, since `doneOf` cuts off the surplus.
      tally.add(player, 'catches', needOf(wish), {
        room: ROOM_KINDS[wish.room].serverId,
        kind: TASK_FISH[wish.fish].kind,
      });
    });
  },
);
