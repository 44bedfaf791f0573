/*
 * Works out a player's level on the season's pass and serves the pages for its prizes, packs and
 * tasks. Experience is not stored as one number but summed up from tallies, bought packs and
 * levels paid with coins, and the shared pass logic turns the sum into levels and claims. What
 * raises the pass therefore only adds to one of these sources. Coins and score for new levels are
 * paid apart from the prizes of the track, with a stored last level as the mark of what has been
 * paid.
 */
import { type Award, score } from '@game/common/data/props';
import { CLIMB_SEASON } from '@game/common/data/skyClimb';
import { props } from '@game/common/props/skyClimb';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { mailLeftovers } from '../../families/leftovers';
import { pass } from '../../families/pass';
import { pricesFor } from '../../families/prices';
import { seasonKit } from '../../families/season';
import { feature, Refusal } from '../../feature';
import { coins, EXP_PER_LEVEL, LEVELS, LINES } from './seasonPass/levels';
import { boughtLevels, PACKS, packTexts, sellAdvances, sellLevels } from './seasonPass/packs';
import { passTasks } from './seasonPass/passTasks';

/**
 * Used both for what the pass announces and for what using a sandal adds, so that the two can't
 * differ.
 */
const EXP_PER_SANDAL = 20;

/** The season's pass: its levels come from its own tasks, from the season's challenges and from packs. */
export const seasonPass = feature('seasonPass', owner => {
  const kit = seasonKit(owner);
  const { occasion, page } = kit;
  const { tally } = kit.world;
  // coinLevels counts the levels bought with coins, and seenLevel is the last level for which
  // coins and score were paid. It starts at 1, so the first level itself brings nothing.
  const recordOf = kit.state(() => ({ coinLevels: 0, seenLevel: 1 }), { key: 'levels' });

  // The sum of all sources. Two levels from packs and one for coins add three times EXP_PER_LEVEL
  // to what was earned.
  function expOf(player: Player): number {
    const earned = tally.count(player, occasion, 'seasonPass.exp') + tally.count(player, occasion, 'seasonTasks.exp');
    return earned + (boughtLevels(kit, player) + recordOf(player).coinLevels) * EXP_PER_LEVEL;
  }

  const track = pass(kit, {
    levels: LEVELS,
    expPerLevel: EXP_PER_LEVEL,
    exp: expOf,
    fuel: {
      id: props.SANDAL.id,
      exp: EXP_PER_SANDAL,
      // Using sandals has to add to the tally, because expOf reads the experience from there. It
      // brings no awards of its own, hence the empty list.
      onUsed(player, count) {
        tally.add(player, 'seasonPass.exp', count * EXP_PER_SANDAL);
        return [];
      },
    },
    lines: [
      { awardsAt: LINES.free },
      { awardsAt: LINES.elite, pack: PACKS.elite },
      { awardsAt: LINES.vip, pack: PACKS.vip },
    ],
    bundle: PACKS.both,
  });
  const levelOf = (player: Player) => track.info(player).curLevel;
  // The tasks are told through this test when the pass has reached its last level.
  const chores = passTasks(kit, player => levelOf(player) === LEVELS);
  // Levels bought with coins only raise the counter. The level follows from it the next time expOf
  // runs.
  sellLevels(kit, { levelOf, addLevels: (player, count) => (recordOf(player).coinLevels += count) });
  sellAdvances(kit, levelOf);
  // Answers by filling in the object that the asker passed along.
  kit.when('seasonLevel', (answer, player) => (answer.level = levelOf(player)));
  // The climb's season has a page of its own for the pass, which doesn't show these tasks.
  const showsChores = (player: Player) => occasion.seasonOf(player)?.id !== CLIMB_SEASON;
  // Tasks that are due light the dot only where the player can see them, or it would stay lit with
  // nothing to find.
  kit.dot('pass', player => track.isDue(player) || (showsChores(player) && chores.isDue(player)));

  page(CmdCode.SEASON_ZHANLING_MAIN_PAGE, buildProto.SeasonZhanLingMainPage, player => ({
    awardRp: track.isDue(player),
    taskRp: chores.flags(player),
  }));
  // Renames the fields of the shared pass for this message: lb0 is the free line, lb1 the elite
  // one and lb2 the vip one, in the order of the lines given above.
  page(CmdCode.SEASON_ZHANLING_AWARD_PAGE, buildProto.SeasonZhanLingAwardPage, player => {
    const { curLevel, curExp, needExp, lb1State, lb2State, awardInfo } = track.info(player);
    return {
      level: curLevel,
      levelExp: needExp,
      exp: curExp,
      jyState: lb1State,
      dcState: lb2State,
      awards: awardInfo.map(row => ({
        level: row.level,
        fa: [...row.lb0awards],
        fs: row.lb0state,
        sa: [...row.lb1awards],
        ss: row.lb1state,
        ta: [...row.lb2awards],
        ts: row.lb2state,
      })),
      maxLevel: curLevel === LEVELS,
      toLevel: track.levelAhead(player),
      expItem: { id: props.SANDAL.id, count: player.wallet.count(props.SANDAL.id) },
    };
  });
  page(CmdCode.SEASON_ZHANLING_ADD_EXP, buildProto.SeasonZhanLingAddExpResp, player => {
    // Comes before the sandals are used, so that a player at the end of the road doesn't lose any.
    if (levelOf(player) === LEVELS) throw new Refusal('已抵达终点');
    if (track.usable(player) === 0) throw new Refusal(`${props.SANDAL.fullname}不足`);
    track.use(player);
    // The level is worked out again after the use, so the answer already holds the new one.
    return { level: levelOf(player) };
  });
  page(CmdCode.SEASON_ZHANLING_LIBAO, buildProto.CmTokenLibaoPage, player => {
    const texts = packTexts(pricesFor(kit.world, player));
    // Texts are matched to packs by position, so packTexts has to keep the order of the pack page.
    return { libaos: track.packPage(player).libaos.map((pack, index) => ({ ...pack, ...texts[index] })) };
  });
  page(CmdCode.SEASON_ZHANLING_GET_AWARD, buildProto.SeasonZhanLingGetAward, player => ({
    awards: track.claim(player),
  }));

  /** Takes the prizes for the levels that the player has gained since he was last paid. */
  function takeLevelPrizes(player: Player): Award[] {
    const record = recordOf(player);
    // A player at level 4 who was last paid at level 1 has gained 3 and gets 15 coins and 1500
    // score. A second call finds 0 and returns nothing.
    const gained = levelOf(player) - record.seenLevel;
    // The mark moves before the awards are handed over, so the caller must credit or mail what it
    // gets, as it won't be returned again.
    record.seenLevel += gained;
    return gained > 0 ? [coins(5 * gained), score(500 * gained)] : [];
  }
  // Pays by mail for levels that a player gained but whose client never asked for below. Both ways
  // share the mark, so no level is paid twice.
  mailLeftovers(kit, undefined, takeLevelPrizes);

  // Clients ask this after every purchase and task, and credit the awards each time.
  page(CmdCode.SEASON_ZHANLING_LEVEL_UP, buildProto.PushZhanLingLevelUp, player => {
    // Once everything is paid this is an empty list, so asking again does no harm and just returns
    // the level.
    const awards = takeLevelPrizes(player);
    player.wallet.give(...awards);
    return { level: levelOf(player), awards };
  });

  // Adds experience the way sandals do, so a raise passes through the same sum as real progress.
  // Without a number it raises by 5 levels.
  owner.cue(
    'raise the season’s pass',
    (player, levels = 5) => tally.add(player, 'seasonPass.exp', levels * EXP_PER_LEVEL),
    'levels',
  );
});
