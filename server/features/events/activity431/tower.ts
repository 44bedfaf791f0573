/*
 * Builds a table of sixty floors once, when the module loads, and lets players fight or sweep them
 * for passes. The table is shared by all players, and a player's own state is only the highest
 * floor cleared. A challenge may go one floor beyond that and raises it on a win, while a sweep is
 * limited to cleared floors and leaves it alone. Both check their conditions before they take the
 * pass.
 */
import { Climb, LAST_PAGE } from '@game/common/data/activity431';
import { CRICKETS, TEAM_SIZE } from '@game/common/data/crickets';
import { amountOf, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity431';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import type { EventKit } from '../../../families/event';
import { Refusal } from '../../../feature';
import { battle } from './battle';
import { powerOf, trained } from './breeds';
import type { Roster } from './roster';

const [passes, souls, blessings] = [props.PASS, props.SOUL, props.BLESSING].map(({ id }) => amountOf(id));

const FLOORS = 60;
const PAGE_SIZE = 10;
const FLOORS_PER_QUALITY = 7;
/**
 * Floor 2 has guards of levels 1, 1 and 2, and floor 3 of levels 1, 2 and 2, as each slot adds a
 * third before rounding down.
 */
const LEVELS_PER_FLOOR = 0.45;

const kindsOf = (wanted: number) =>
  Object.keys(CRICKETS)
    .map(Number)
    .filter(cid => CRICKETS[cid].quality === wanted);

/** The guards of a floor. Their quality rises every seven floors. */
function guardsOf(level: number) {
  // Quality 1 is the best: floors 1 to 7 get 9, floors 8 to 14 get 8, and floors 57 to 60 get 1.
  const quality = Math.max(1, 9 - Math.floor((level - 1) / FLOORS_PER_QUALITY));
  // Slots share kinds if there are fewer than three, but each quality from 1 to 9 needs at least
  // one kind, or the index below finds nothing.
  const kinds = kindsOf(quality);
  const slots = Array.from({ length: TEAM_SIZE }, (_, slot) => slot);
  // From floor to floor, one guard after the other gains a level.
  return slots.flatMap(slot =>
    trained([kinds[slot % kinds.length]], 1 + Math.floor(LEVELS_PER_FLOOR * (level - 1) + slot / TEAM_SIZE)),
  );
}

/**
 * Runs at load, so the helpers and constants it reads must stand above it. Floor 10 pays 3
 * blessings, 30 souls and 3000 score at first, and 1, 15 and 600 for a sweep.
 */
const TOWER = Array.from({ length: FLOORS }, (_, index) => {
  const level = index + 1;
  const team = guardsOf(level);
  return {
    level,
    recPower: powerOf(team),
    costC: passes(1),
    costS: passes(1),
    firstAwards: [blessings(2 + Math.floor(level / 10)), souls(10 + 2 * level), score(1000 + 200 * level)],
    sweepAwards: [blessings(1), souls(5 + level), score(200 + 40 * level)],
    team,
  };
});

/** Floors of ever stronger guards. A cleared one can be swept without a battle. */
export function tower(kit: EventKit, { teamOf }: Roster) {
  const climbOf = kit.state(() => ({ cleared: 0 }), { key: 'tower' });

  /** A page of floors. Page 0 begins at the highest cleared floor, and each further page lies below the last. */
  function pageOf(player: Player, page: number) {
    // With 25 floors cleared, page 0 shows 25 to 34, page 1 shows 15 to 24, and page 3 only 1 to
    // 4. The bounds below are kept from going negative, since `slice` would count those from the
    // end.
    const lowest = Math.min(Math.max(1, climbOf(player).cleared), FLOORS - PAGE_SIZE + 1) - PAGE_SIZE * page;
    const floors = TOWER.slice(Math.max(0, lowest - 1), Math.max(0, lowest - 1 + PAGE_SIZE));
    return { info: floors.toReversed(), page: lowest <= 1 ? LAST_PAGE : page };
  }

  kit.onPlayer(
    CmdCode.JQCZ_CHALLENGE_PAGE,
    { request: buildProto.JqczChallengePageReq, reply: buildProto.JqczChallengePageResp },
    ({ player, request: { page }, reply }) => {
      const myTeam = teamOf(player);
      reply({
        ...pageOf(player, Math.max(0, page)),
        myLevel: climbOf(player).cleared,
        myPower: powerOf(myTeam),
        have: passes(player.wallet.count(props.PASS.id)),
        myTeam,
      });
    },
  );

  function sweep(player: Player, floor: (typeof TOWER)[number]) {
    if (floor.level > climbOf(player).cleared) throw new Refusal('请先通关该层');
    player.wallet.take(floor.costS);
    player.wallet.give(...floor.sweepAwards);
    return { awards: floor.sweepAwards };
  }

  function challenge(player: Player, floor: (typeof TOWER)[number]) {
    const climb = climbOf(player);
    const team = teamOf(player);
    if (floor.level > climb.cleared + 1) throw new Refusal('请先通关前一层');
    if (team.length < TEAM_SIZE) throw new Refusal('请先设置出战阵容');
    // The pass is spent whether the battle is won or lost.
    player.wallet.take(floor.costC);
    const fight = battle(kit.world.dice, [player.record.nickname, `第${floor.level}层`], team, floor.team);
    // A floor that is cleared already pays at least what a sweep would, since both have the same price.
    const isCleared = floor.level <= climb.cleared;
    const awards = isCleared ? floor.sweepAwards : fight.win ? floor.firstAwards : [];
    // Winning an old floor again must not lower the record.
    if (fight.win) climb.cleared = Math.max(climb.cleared, floor.level);
    player.wallet.give(...awards);
    return { ...fight, awards };
  }

  kit.onPlayer(
    CmdCode.JQCZ_CHALLENGE,
    { request: buildProto.JqczChallengeReq, reply: buildProto.JqczChallengeInfoPush },
    ({ player, request: { id, type }, reply }) => {
      // Floor numbers start at 1, so 0 and 61 find no floor and are refused.
      const floor = TOWER[id - 1];
      if (!floor) throw new Refusal(Refusal.INVALID);
      reply((type === Climb.CHALLENGE ? challenge : sweep)(player, floor));
    },
  );

  return {
    cleared: (player: Player) => climbOf(player).cleared,
    isDue: (player: Player) => player.wallet.count(props.PASS.id) > 0,
    climbTo: (player: Player, level: number) => (climbOf(player).cleared = Math.min(FLOORS, level)),
  };
}
