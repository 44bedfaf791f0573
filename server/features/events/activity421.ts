/*
 * Runs a crawl through six dungeons in which a seal buys a drop of beads, and beads that burst
 * harm the guard. Each player's dungeon, harm and belt are kept in one state, which the attack
 * advances and the pages read. The attack also adds its damage to a tally, from which the ranking
 * takes its points. Harm that has not yet beaten a guard is turned into a part of his prize when
 * leftovers are mailed.
 */
import { dropOnBelt } from '@game/common/data/dungeon';
import { amountOf, type Award, score } from '@game/common/data/props';
import { ROOMS_IN_WORDS } from '@game/common/data/rooms';
import { props } from '@game/common/props/activity421';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { merged } from '../../families/awards';
import { contest } from '../../families/contest';
import { byWorth } from '../../families/Drops';
import { event } from '../../families/event';
import { brassMissiles, diamonds, freezes, goldMissiles, lamps, locks, silverMissiles } from '../../families/goods';
import { drain, mailLeftovers, partOf } from '../../families/leftovers';

const seals = amountOf(props.SEAL.id);

const RULE = [
  '1. 六道地宫共六层，每层由一名守卫把守，击败守卫即可进入下一层；通关第六层后从第一层重新开始。',
  '2. 每次攻击消耗1枚厚土令，落下1至6颗灵珠；传送带上同色灵珠满3颗即消除，并对守卫造成伤害。',
  '3. 传送带满12颗仍未消除时，灵珠全部清空。',
  `4. 在渔场捕鱼可获得厚土令，在${ROOMS_IN_WORDS}捕获后土娘娘必得5枚。`,
  '5. 排行榜按累计伤害排名，奖励在活动结束后通过邮件发放。',
].join('<br/>');

/** By dungeon: how much damage its guard can take, and what he leaves behind. */
const GUARDS: readonly { hp: number; prize: readonly Award[] }[] = [
  { hp: 300, prize: [score(3000), locks(1)] },
  { hp: 500, prize: [score(5000), freezes(2)] },
  { hp: 800, prize: [score(8000), diamonds(10)] },
  { hp: 1200, prize: [score(10_000), lamps(3)] },
  { hp: 1800, prize: [score(15_000), brassMissiles(1)] },
  { hp: 2600, prize: [score(20_000), silverMissiles(1), diamonds(30)] },
];

const ATTACK = seals(1);
const BEAD_KINDS = 7;
const MOST_BEADS = 6;
/**
 * The first guard, with 300 HP, falls after 10 burst beads.
 */
const DAMAGE_PER_BEAD = 30;
const BEANS_PER_BEAD = 150;
const CONSOLATION = score(100);
/**
 * Exactly one entry is drawn. The weights add up to 100.02, so 85 draws in about 100 add no beans,
 * and the gold missile comes about once in 5000.
 */
const SPOILS = [
  { ...score(0), weight: 85 },
  ...[locks(1), freezes(1), diamonds(1)].map(spoil => ({ ...spoil, weight: 5 })),
  { ...goldMissiles(1), weight: 0.02 },
];

const EARTH_MOTHER = 173;
/**
 * The attack writes under this key and the ranking reads it, so both must use the same one.
 */
const DAMAGE = 'activity421.damage';

/** The six dungeons, whose guards are hit with beads that match. */
export const activity421 = event(
  {
    type: 421,
    name: '六道地宫',
    runs: 'turns',
    side: 'right',
    redPoints: ({ wallet }) => wallet.count(props.SEAL.id) > 0,
    scenario: { props: [seals(200)] },
  },
  kit => {
    const { dice, rooms, tally } = kit.world;
    // Dungeons count from 1. Harm is what the present guard has suffered so far and stays below
    // his HP between attacks. The belt is replaced as a whole, not changed in place.
    const crawlOf = kit.state(() => ({ dungeon: 1, harm: 0, belt: [] as readonly number[] }));
    const held = (player: Player) => player.wallet.count(props.SEAL.id);
    const guardOf = (player: Player) => GUARDS[crawlOf(player).dungeon - 1];
    const ranking = contest(kit, {
      points: player => tally.count(player, kit.occasion, DAMAGE),
      rivals: { count: 40, best: 24_000, least: 300 },
    });

    // The share is harm over HP: 240 of the third guard's 800 gives 0.3 of his prize.
    mailLeftovers(kit, undefined, player => {
      const { hp, prize } = guardOf(player);
      return partOf(prize, drain(crawlOf(player), 'harm') / hp);
    });

    kit.drop({ chance: byWorth(0.001), awards: [seals(1)] });
    kit.drop({ kinds: [EARTH_MOTHER], chance: 1, awards: [seals(5)] });
    rooms.guests.add({ kinds: [EARTH_MOTHER], visit: () => kit.occasion.isOpen() });

    kit.page(CmdCode.HOU_TU_MAIN_PAGE, buildProto.HouTuMainPageRes, player => ({
      cost: seals(held(player)),
      currentDungeonId: crawlOf(player).dungeon,
      rule: RULE,
    }));
    kit.page(CmdCode.HOU_TU_RANK_PAGE, buildProto.ActRankPage, ranking.page);

    kit.onPlayer(
      CmdCode.HOU_TU_DUNGEON_PAGE,
      { request: buildProto.HouTuDungeonPageReq, reply: buildProto.HouTuDungeonPageRes },
      ({ player, request, reply }) => {
        const { dungeon, harm, belt } = crawlOf(player);
        const totalHp = guardOf(player).hp;
        // Only the player's present dungeon reports remaining HP; a request for another one gets
        // 0. The belt is copied so that the reply doesn't share the list in the state.
        reply({
          cost: { ...ATTACK, myCount: held(player) },
          currentHp: request.dungeonId === dungeon ? totalHp - harm : 0,
          totalHp,
          beadList: [...belt],
        });
      },
    );

    kit.onPlayer(CmdCode.HOU_TU_ATTACK, { reply: buildProto.HouTuAttackRes }, ({ player, reply }) => {
      player.wallet.take(ATTACK);
      const crawl = crawlOf(player);
      // Read before the crawl moves on, so that the prize is that of the guard who was hit.
      const { hp, prize } = guardOf(player);
      const beadDrop = Array.from({ length: dice.integer(1, MOST_BEADS) }, () => dice.integer(1, BEAD_KINDS));
      const { burst, left } = dropOnBelt(crawl.belt, beadDrop);
      const damage = burst * DAMAGE_PER_BEAD;
      // Cut off at 0: with 300 HP, 240 harm and 3 burst beads, 300 - 240 - 90 would be -30.
      const currentHp = Math.max(0, hp - crawl.harm - damage);
      const spoils = burst > 0 ? [score(burst * BEANS_PER_BEAD), dice.weighted(SPOILS)] : [CONSOLATION];
      const awards = merged([...spoils, ...(currentHp === 0 ? prize : [])]);

      crawl.belt = left;
      // A beaten guard sends the player on with no harm carried over, from 3 to 4 and from 6 back
      // to 1, as 6 % 6 + 1 is 1. The belt keeps its beads.
      if (currentHp > 0) crawl.harm = hp - currentHp;
      else Object.assign(crawl, { dungeon: (crawl.dungeon % GUARDS.length) + 1, harm: 0 });
      // The full damage counts for the ranking, even the part beyond the guard's last HP.
      tally.add(player, DAMAGE, damage);
      player.wallet.give(...awards);
      // The seals are counted after both the payment and the awards.
      reply({ remainItem: held(player), beadDrop, damage, currentHp, awards });
    });

    kit.cue('weaken the guard', player => (crawlOf(player).harm = guardOf(player).hp - 1));
    kit.cue(
      'go to dungeon',
      (player, dungeon = 1) => {
        // A number without a guard, such as 0 or 7, changes nothing.
        if (GUARDS[dungeon - 1]) Object.assign(crawlOf(player), { dungeon, harm: 0, belt: [] });
      },
      'from 1 to 6',
    );
  },
);
