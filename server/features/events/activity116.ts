/*
 * Turns a day's catches into prizes to claim, room by room. The list of rooms is built once, when
 * the feature is set up, and gives each room four fish goals and a box that counts how many of
 * them are reached. Progress is worked out from the tally and not stored here. The info command
 * lists the goals of each room, and the award command claims one of them.
 */
import { type Award, score } from '@game/common/data/props';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { kindsNamed, speciesOf } from '@game/common/fish/species';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { colored } from '../../core/markup';
import { ALLOW_BY_STATUS } from '../../families/centre';
import { claims } from '../../families/claims';
import { chests, diamonds, freezes, lamps, locks } from '../../families/goods';
import { feature, Refusal } from '../../feature';

/** For each room, the kinds of fish that a player must catch. */
const KINDS = [
  [1, 3, 6, 10],
  [5, 8, 11, 12],
  [7, 9, 13, 15],
  [10, 14, 16, 19],
];
/** For each of a room's four tasks: how many fish, the beans as a multiple of the room's lowest cannon, and a prop. */
const TASKS: [need: number, beans: number, prop: Award][] = [
  [20, 10, locks(1)],
  [12, 15, freezes(1)],
  [8, 20, locks(2)],
  [5, 30, lamps(1)],
];
/**
 * Shares one range of ids with the fish goals, so no fish kind may be 0. A client claims the box
 * by sending this as its `fishType`.
 */
const BOX = 0;

const RULES = [
  `1. 在${colored('#d9342b', '指定的房间')}捕获指定的鱼，集满即可领取奖励。`,
  `2. 完成一个房间的全部任务，可以再开启该房间的${colored('#d9342b', '宝箱')}。`,
  '3. 进度每日0点重置。',
].join('<br/>');

/** Activity 116: each day, four kinds of fish to collect in each room, and a box for all four. */
export const fishCollection = feature('fishCollection', kit => {
  const { tally } = kit.world;

  const activity = kit.activity({
    type: 116,
    name: '鱼类收集',
    centre: true,
    // `rooms` is declared further down, so this must not be called before the set-up has got
    // there, or it would throw.
    redPoints: (player): boolean => rooms.some(({ goals }) => goals.isDue(player)),
    scenario: {
      about: 'The first room is collected, and the second begun',
      // 20 catches reach the largest need of the tasks. 7 reach the need of 5 but not that of 8.
      arrange(player) {
        for (const kind of KINDS[0]) tally.add(player, 'catches', 20, { room: ROOM_KINDS[0].serverId, kind });
        for (const kind of KINDS[1]) tally.add(player, 'catches', 7, { room: ROOM_KINDS[1].serverId, kind });
      },
    },
  });
  const run = kit.during(activity);

  // The index pairs a room with its row of `KINDS`, so both lists must keep the same order.
  const rooms = ROOM_KINDS.slice(0, KINDS.length).map(({ typeId, serverId, name, multiples: [cannon] }, index) => {
    const caught = (player: Player, { kinds }: { kinds: number[] }) =>
      tally.count(player, 'day', 'catches', { rooms: [serverId], kinds });
    // With a lowest cannon of 100, the first task pays 10 * 100 = 1000 beans. Catches of other
    // kinds that share the species' name count too.
    const fish = TASKS.map(([need, beans, prop], task) => ({
      id: KINDS[index][task],
      kinds: kindsNamed(speciesOf(KINDS[index][task]).name),
      need,
      awards: [score(beans * cannon), prop],
    }));
    // Its need is a number of reached goals, not of fish. The chest is added from the third room
    // on, where the index is 2.
    const box = {
      id: BOX,
      need: fish.length,
      awards: [score(50 * cannon), diamonds(5 * typeId), ...(index > 1 ? [chests(1)] : [])],
    };
    // A goal counts once it is reached, whether or not its prize has been claimed.
    const finished = (player: Player) => fish.filter(goal => caught(player, goal) >= goal.need).length;
    const progress = (player: Player, goal: typeof box | (typeof fish)[number]) =>
      'kinds' in goal ? caught(player, goal) : finished(player);
    return {
      type: typeId,
      name,
      goals: claims(run, { key: name, per: 'day', goals: [box, ...fish], progress }),
    };
  });

  function entryOf(player: Player, { type, name, goals }: (typeof rooms)[number]) {
    // Relies on the box being the first goal handed to `claims`. The other rows are the fish, in
    // the order of `TASKS`.
    const [box, ...loginServerNQZDYRoomItems] = goals.rows(player).map(({ id, need, done, status, awards }) => ({
      fishType: id,
      fishCount: need,
      totalCount: done,
      allow: ALLOW_BY_STATUS[status],
      toolItems: awards,
    }));
    return { type, name, allow: box.allow, toolItems: box.toolItems, loginServerNQZDYRoomItems };
  }

  run.onPlayer(
    CmdCode.LOGIN_SERVER_NQZDY_INFO,
    { reply: buildProto.LoginServerNQZDYActivityInfoResp },
    ({ player, reply }) =>
      reply({
        timeStr: activity.timeText(player),
        tips: RULES,
        loginServerNQZDYActivityItems: rooms.map(room => entryOf(player, room)),
      }),
  );

  run.onPlayer(
    CmdCode.LOGIN_SERVER_NQZDY_AWARD,
    { request: buildProto.LoginServerNQZDYActivityAwardReq, reply: buildProto.LoginServerNQZDYActivityAwardResp },
    ({ player, request: { type, fishType }, reply }) => {
      const room = rooms.find(each => each.type === type);
      if (!room) throw new Refusal(Refusal.NOT_DUE);
      room.goals.claim(player, fishType);
      reply({ type, fishType });
    },
  );
});
