/*
 * Builds one list of fifty places from two sources, the ladder and a progress ranking, and uses it
 * both for the rank page and for the prizes at the season's end. The joined list isn't stored: it
 * is made afresh at each call, so page and payment follow the same rule. The caller hands in the
 * ladder and the measure of progress.
 */
import { score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { range } from '@game/common/range';
import type { Player } from '../../../accounts/Player';
import type { World } from '../../../core/World';
import { goldMissiles, silverMissiles } from '../../../families/goods';
import { nobleRankOf, nobleRankWithId } from '../../../families/nobleRanks';
import { prizeAt, type Prizes, rank, sendPrize } from '../../../families/rank';
import { type SeasonKit, seasonProgress } from '../../../families/season';
import type { Ladder } from './Ladder';

const PLACES = 50;
const PRIZES: Prizes = [
  [1, score(640_000), goldMissiles(2)],
  [2, score(480_000), goldMissiles(1)],
  [3, score(374_000), goldMissiles(1)],
  [10, score(216_000), silverMissiles(1)],
  [20, score(110_000)],
  [PLACES, score(54_000)],
];

/** How the lists show a player, real or made up. */
export function listed(world: World, userId: number) {
  // An id that isn't found gets empty strings, so its row can still be built.
  const { nickname = '', avatar = '' } = world.company.find(userId) ?? {};
  return { userId, nickname, headImage: avatar, nobleLv: nobleRankWithId(world, userId) };
}

/** The ranking: first the ladder, then the others by how far they have come. The season's end pays its prizes. */
export function keepStandings(kit: SeasonKit, ladder: Ladder, clearedBy: (player: Player) => number): void {
  const { occasion: season, page, world } = kit;
  // The ranking isn't cut here, because ladder players are taken out of it later and a cut list
  // could then be too short to fill the places.
  const climbers = rank(kit, {
    measure: clearedBy,
    rivals: { count: 24, best: 96, least: 8 },
    progress: () => seasonProgress(season, 0.2),
    period: () => season.runOf()?.firstDay ?? 0,
    size: Infinity,
  });
  function placed(player: Player): number[] {
    // Without this filter a ladder player who is also among the climbers would hold two places.
    const below = climbers(player).top.filter(({ userId }) => !ladder.ids.includes(userId));
    return [...ladder.ids, ...below.map(({ userId }) => userId)].slice(0, PLACES);
  }
  // A player off the list has index -1 and so place 0, which the page shows as floor -1 with no
  // award.
  const placeOf = (player: Player) => 1 + placed(player).indexOf(player.id);

  page(CmdCode.SEASON_JSJCT_RANK_PAGE, buildProto.SeasonJsjctRankPage, player => {
    const ids = placed(player);
    const place = placeOf(player);
    return {
      ranks: range(1, PLACES).map(it => ({
        ...(ids[it - 1] && listed(world, ids[it - 1])),
        rankDesc: `第${it}名`,
        award: prizeAt(it, PRIZES),
      })),
      myFloor: place > 0 ? clearedBy(player) : -1,
      myNickname: player.record.nickname,
      myAward: place > 0 ? prizeAt(place, PRIZES) : [],
      myNobleLv: nobleRankOf(world, player),
    };
  });
  kit.when('runEnds', (player, ended) => {
    if (ended === season) sendPrize(world, player, '九重天', placeOf(player), PRIZES);
  });
}
