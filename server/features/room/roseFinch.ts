/*
 * Runs the rose finch's room and the crafting around it. Certain fish drop pearls, pearls are made
 * into bombs, and bombs with feathers from the slain boss into a thunder. A catch by thunder may
 * be multiplied in this room, and its score goes into a daily tally that the ranking reads. The
 * wallet holds all materials, so the handlers share no other state than the timetable, the board
 * and that tally.
 */
import { amountOf, PropId } from '@game/common/data/props';
import { RoseFinchComposeType, THUNDER_MOST_SCORE } from '@game/common/data/roseFinch';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { SKILL_IDS } from '@game/common/ids';
import { props } from '@game/common/props/roseFinch';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { bossTimetable } from '../../families/bossTimetable';
import { byValue } from '../../families/Drops';
import { playRank, roomPlay } from '../../families/roomPlay';
import { FINCH_ROOM } from '../../families/symbolRooms';
import { feature, Refusal } from '../../feature';
import { type Haul, scoreOfHaul } from '../../room/Haul';
import { VETERAN } from '../../scenarios/Scenario';

const pearls = amountOf(props.SOUL_PEARL.id);
const feathers = amountOf(props.FIRE_FEATHER.id);
const bombs = amountOf(props.GOD_BOMB.id);
const thunders = amountOf(PropId.ROSEFINCH_MISSILE);

const BOSS = { kind: FISHNAMETYPE.ROSEFINCH, seconds: 105, pathId: 0, isStanding: true };
const PEARLS_PER_BOMB = 10;
const BOMBS_PER_THUNDER = 3;
/** The chances in percent, by the number of added feathers. */
const SUCCESS_RATES = [40, 60, 80, 100];
/** A fish drops a pearl for about this much of its score. Small fry drop none, nor do beasts, which drop elements. */
const SCORE_PER_PEARL = 1_500_000;
const PEARL_FISH = [16, 18, 19, 21, 23, 24, 27, 68, 72, 74, 75, 77];
/** In this room, a thunder may strike many times as hard. */
const THUNDER_BOOSTS = [
  { times: 1, weight: 80 },
  { times: 3, weight: 15 },
  { times: 10, weight: 4 },
  { times: 33, weight: 1 },
];
/**
 * The players' rules, shown twice on the crafting page. The number of bombs and the room's name
 * follow the constants, but the loss of the materials on failure is only worded here and has to
 * match composeThunder.
 */
const COMPOSING = `${BOMBS_PER_THUNDER}个神火弹可合成1个朱雀神雷，每添加1根火羽都会提高成功率。合成失败时材料不退还。神雷仅在${FINCH_ROOM.name}中有机会爆发数倍威力。`;

/**
 * A thunder is known by its bullet id, which is the skill's id negated.
 */
const isThunder = ({ right }: Haul) => right?.terms.bulletIds.includes(-SKILL_IDS.SKILL_ROSEFINCHMISSILE);

/** In 天命玄鸟 the rose finch comes by the clock. Its feathers help to make the god thunder, whose winnings are ranked. */
export const roseFinch = feature('roseFinch', kit => {
  const { world, onPlayer, onSeat, when } = kit;
  const plays = roomPlay(kit, '天');
  const timetable = bossTimetable(kit, {
    name: 'the rose finch',
    plays,
    waits: [90, 180],
    release: room => room.spawner.releaseBoss(BOSS),
  });
  const board = playRank(kit, {
    title: '神雷榜',
    per: 'day',
    // Reads what the 'catching' handler below adds under the same key; the two names must stay
    // alike.
    measure: player => world.tally.count(player, 'day', 'roseFinch.thunder'),
    rivals: { count: 30, best: 9_000_000, least: 200_000 },
    prizes: [
      [1, thunders(2), feathers(5)],
      [3, thunders(1), feathers(3)],
      [10, bombs(2), feathers(1)],
      [50, pearls(10)],
    ],
  });

  // The index into SUCCESS_RATES is the number of feathers, so the check admits just 0 to 3. The
  // materials go before the roll and stay gone if it fails. With two feathers the chance is 80 /
  // 100 = 0.8; a failure returns an award of zero thunders, not undefined.
  function composeThunder({ wallet }: Player, added: number) {
    if (!(added in SUCCESS_RATES)) throw new Refusal('火羽数量有误');
    wallet.take(bombs(BOMBS_PER_THUNDER), feathers(added));
    return thunders(Number(world.dice.chance(SUCCESS_RATES[added] / 100)));
  }

  // Takes ten pearls for each bomb, so two bombs cost 20. A count below one is refused before the
  // wallet is touched, since a negative one would turn the price around.
  function composeBombs({ wallet }: Player, count: number) {
    if (count < 1) throw new Refusal('合成数量有误');
    wallet.take(pearls(count * PEARLS_PER_BOMB));
    return bombs(count);
  }

  // The request's one number means different things here: feathers to add for a thunder, but bombs
  // to make for the other type.
  const composers: Partial<Record<number, typeof composeBombs>> = {
    [RoseFinchComposeType.ThunderGod]: composeThunder,
    [RoseFinchComposeType.GodBom]: composeBombs,
  };

  kit.drop({
    rooms: [FINCH_ROOM.serverId],
    kinds: PEARL_FISH,
    chance: byValue(1 / SCORE_PER_PEARL),
    awards: [pearls(1)],
  });
  when('catching', (seat, haul) => {
    if (!isThunder(haul)) return;
    const boost = plays(seat) ? world.dice.weighted(THUNDER_BOOSTS).times : 1;
    // The cap holds for the whole haul, so all its fish shrink by one factor. If the haul is worth
    // half the cap and the boost is 3, the factor is 2. An empty score divides to Infinity, which
    // leaves the boost as it is.
    const factor = Math.min(boost, THUNDER_MOST_SCORE / scoreOfHaul(haul));
    for (const caught of haul.fish) caught.score = Math.floor(caught.score * factor);
    // Added after the scaling, so the ranking counts the boosted and capped score.
    world.tally.add(seat.player, 'roseFinch.thunder', scoreOfHaul(haul));
  });
  when(
    'caught',
    ({ room, chair, player }, { fish: [{ fish, score: winScore }] }) => {
      if (room.kind !== FINCH_ROOM || fish.species.kind !== BOSS.kind) return;
      const huoYuCount = world.dice.integer(1, 3);
      player.wallet.give(feathers(huoYuCount));
      room.broadcast(CmdCode.ZHU_QUE_DEAD, buildProto.ZhuQueDeadResp, { chairId: chair, winScore, huoYuCount });
    },
    { robots: true },
  );

  onSeat(CmdCode.ZHU_QUE_BOSS_INFO, { reply: buildProto.ZhuQueBossInfoResp }, ({ seat, reply }) => {
    const { boss, ms } = timetable.statusIn(seat.room);
    reply({ bossStatus: Number(boss !== undefined), remainSecs: Math.floor(ms / 1000) });
  });
  onPlayer(CmdCode.ZHU_QUE_WU_KU_PAGE, { reply: buildProto.ZhuQueWuKuResp }, ({ player: { wallet }, reply }) =>
    reply({
      mt1ItemId: props.GOD_BOMB.id,
      mt1UserCount: wallet.count(props.GOD_BOMB.id),
      mt1NeedCount: BOMBS_PER_THUNDER,
      mt2ItemId: props.FIRE_FEATHER.id,
      mt2UserCount: wallet.count(props.FIRE_FEATHER.id),
      mt2ProbArr: SUCCESS_RATES,
      mt3ItemId: props.SOUL_PEARL.id,
      mt3Usercount: wallet.count(props.SOUL_PEARL.id),
      mt3NeedCount: PEARLS_PER_BOMB,
      composeDesc: COMPOSING,
      playRule: COMPOSING,
    }),
  );
  onPlayer(
    CmdCode.ZHU_QUE_COMPOSE,
    { request: buildProto.ZhuQueComposeReq, reply: buildProto.ZhuQueComposeBombResp },
    ({ player, request: { composeType, reqCount }, reply }) => {
      // The composer has taken the materials by the time it returns. An unknown type has no
      // composer and is refused with nothing taken, while a failed thunder passes the check below
      // as an award with count 0, which tells the client of the failure.
      const made = composers[composeType]?.(player, reqCount);
      if (!made) throw new Refusal('无法合成');
      player.wallet.give(made);
      reply({ composeType, getItemId: made.id, getItemCount: made.count });
    },
  );
  onPlayer(CmdCode.ZHU_QUE_RANK_PAGE, { reply: buildProto.ZhuQueShenLeiBangResp }, ({ player, reply }) => {
    const { rows, own } = board.page(player);
    reply({
      itemList: rows.map(row => ({
        rank: row.rank,
        avatar: row.avatar,
        nickName: row.nickname,
        rankScore: row.value,
        rankAwards: row.awards,
      })),
      tips: '按今日神雷所得排名，24时邮件发奖',
      myRank: own.rank,
      myRankScore: own.value,
    });
  });

  // The props suffice for just one sure thunder: 20 of the 25 pearls make two bombs, which with
  // the given one are three, and three of the four feathers raise the chance to 100 percent.
  kit.scenario('roseFinch', {
    ...VETERAN,
    about: 'In 天命玄鸟 (四圣场) the rose finch comes soon and falls easily; the makings of a thunder',
    props: [pearls(25), bombs(1), feathers(4)],
    arrange: timetable.makeEasy,
  });
});
