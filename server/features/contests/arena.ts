/*
 * Joins the arena's parts into one feature and settles each attempt's score. A player unlocks the
 * arena, signs up for an attempt and fires its bullets in the arena room; when he leaves with none
 * left, `finish` settles the attempt, clears it and pushes the report. Settling pays the open
 * thresholds, adds the percentage bonuses and notes the score on the boards. If the day ends
 * between the last bullet and the leaving, the attempt is settled then, and `finish` only delivers
 * the stored report. The parts share the player's career through `careerOf`.
 */
import { StartCode } from '@game/common/data/arena';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { awardName } from '../../families/awards';
import { mailLeftovers } from '../../families/leftovers';
import { type Prizes, tiersOf } from '../../families/rank';
import { feature } from '../../feature';
import { isContest } from '../../room/RoomRules';
import { VETERAN } from '../../scenarios/Scenario';
import { type Attempt, playAttempts, takePrize } from './arena/attempts';
import { answerBoards, openBoards } from './arena/boards';
import { type Career, sellAttempts, sellUnlocking } from './arena/entry';
import { cards, DAY_PRIZES, README, WEEK_PRIZES } from './arena/terms';

/**
 * The value of `on` in the status message once the arena is unlocked; until then it is 0.
 */
const UNLOCKED = 2;

/**
 * Gives a JSON object from rank label to award names, one name a line. A tier from 4 to 10 reads
 * 第4-10名. Own rows are spread first, so they head the list.
 */
const prizeText = (prizes: Prizes, ownRows: Record<string, string> = {}) =>
  JSON.stringify({
    ...ownRows,
    ...Object.fromEntries(
      tiersOf(prizes).map(({ first, last, awards }) => [
        first === last ? `第${first}名` : `第${first}-${last}名`,
        awards.map(awardName).join('\n'),
      ]),
    ),
  });

/** By how many percent a VIP level raises an attempt's points. */
export const arenaBonusAt = (vip: number): number => 2 * vip;

/** The boards rank the best score that each player reaches with so many bullets. The parts lie in `arena/`. */
export const arena = feature('arena', kit => {
  const { onPlayer, when } = kit;
  const careerOf = kit.state((): Career => ({ isUnlocked: false, lastScore: 0 }));
  // `tellStatus` and `finish` can be handed over before they appear because function declarations
  // are hoisted.
  sellUnlocking(kit, careerOf, tellStatus);
  const { attemptsToday, attemptsLeft, hasFreeAttempt, priceText } = sellAttempts(kit, careerOf);
  const boards = openBoards(kit, attemptsToday);
  answerBoards(kit, boards);
  playAttempts(kit, player => careerOf(player).attempt, finish);

  /** Pays the prizes that are due, and enters the score on the boards. */
  function settle(player: Player, attempt: Attempt): NonNullable<Attempt['report']> {
    // `takePrize` pays one threshold a call, so the empty loop pays those that were reached but
    // not claimed. It ends on undefined, since each `integral` is above 0.
    while (takePrize(player, attempt));
    const bonus = {
      vipadd: arenaBonusAt(player.record.vip),
      leveladd: Math.floor(player.level / 5),
      inoutadd: 3 * attempt.earlier,
    };
    // The percentages are summed before they are applied. VIP 3, level 27 and two earlier attempts
    // give 6 + 5 + 6 = 17, so 1000 points become 1170.
    const markscore = Math.round((attempt.points * (100 + bonus.vipadd + bonus.leveladd + bonus.inoutadd)) / 100);
    // This has to be read before `note`, which may raise the day's best to the new score. The rank
    // is asked for afterwards, so that the new score can count.
    const lasthighscore = boards.day(player).highestScore;
    careerOf(player).lastScore = markscore;
    boards.note(player, markscore);
    return { ...bonus, lasthighscore, basescore: attempt.points, markscore, rank: boards.day(player).rank };
  }
  // A player who has fired his last bullet may leave only after midnight. His score belongs to the day before.
  mailLeftovers(kit, 'day', player => {
    const { attempt } = careerOf(player);
    // An attempt with bullets left is passed over and scores on the day it ends. `??=` keeps an
    // existing report, so no score is entered twice.
    if (attempt?.bullets === 0) attempt.report ??= settle(player, attempt);
    return [];
  });

  function finish(player: Player, attempt: Attempt): void {
    const report = attempt.report ?? settle(player, attempt);
    // Signing up keeps an attempt that exists, so without this the player would get the finished
    // one back.
    careerOf(player).attempt = undefined;
    player.push(CmdCode.LOGIN_ARENA_REPORT, buildProto.LoginServerArenaReport, {
      ...report,
      nextconsume: attemptsLeft(player) > 0 ? priceText(player) : '',
    });
  }

  /** The arena can always be unlocked, though the hall shows a player who hasn't done so a countdown to `endmin`. */
  function tellStatus(player: Player): void {
    const { isUnlocked } = careerOf(player);
    // `WEEK_PRIZES[0][1]` is the first award of the top tier, as element 0 of a row is its rank.
    player.push(CmdCode.LOGIN_ARENA_FUNC_STATUS, buildProto.LoginArenaStatusResp, {
      on: isUnlocked ? UNLOCKED : 0,
      weekprize: awardName(WEEK_PRIZES[0][1]),
      endmin: isUnlocked ? 24 * 60 - 1 : 0,
    });
  }

  when('configure', config => Object.assign(config, { feature_arena: 1, game_notify_arena: 1 }));
  when('login', tellStatus);
  when('enterRoom', ({ player, room }) => {
    if (hasFreeAttempt(player) && !isContest(room.kind))
      player.push(CmdCode.ARENA_LOGO_DISPLAY, buildProto.CmOneIntParamReq, {});
  });

  const entryPage = { reply: buildProto.LoginServerArenaQueryBoardResp };
  onPlayer(CmdCode.LOGIN_ARENA_QUERY_BOARD, entryPage, ({ player, reply }) => {
    const { attempt, lastScore } = careerOf(player);
    // A waiting attempt is looked at first, so the player can resume it even when the day's
    // attempts are used up.
    reply({
      dayrank: boards.day(player),
      lastscore: lastScore,
      button: attempt ? StartCode.RESUME : attemptsLeft(player) > 0 ? StartCode.START : StartCode.BARRED,
      remaincount: attemptsLeft(player),
      consume: attempt ? '已报名' : priceText(player),
      weekprize: prizeText(WEEK_PRIZES, { 我的名次: boards.weekText(player) }),
      dayprize: prizeText(DAY_PRIZES),
    });
  });
  onPlayer(CmdCode.LOGIN_SERVER_ARENA_README, { reply: buildProto.ArenaReadme }, ({ reply }) =>
    reply({ items: README }),
  );

  kit.scenario('arenaLocked', { ...VETERAN, about: 'The arena is still to be unlocked', props: [cards(3)] });
  kit.scenario('arena', {
    ...VETERAN,
    about: 'The arena is unlocked, and the day’s free attempt waits',
    props: [cards(3)],
    // The flag is set directly, so no cards are spent and the three remain for paid attempts.
    arrange: player => (careerOf(player).isUnlocked = true),
  });
});
