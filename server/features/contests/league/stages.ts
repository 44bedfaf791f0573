/*
 * Sorts players into five stages by merit and pays them for it. The merit of the whole occasion
 * decides whether a player has a stage at all, and the merit of the day decides his place on that
 * stage's board. At the day's end, places bring prizes and move players up or down. The stage's
 * pay and the assistant's reward are claimed by day through `takeAll`, which serves both the
 * request and the mail.
 */
import { Assistant } from '@game/common/data/league';
import { type Award, score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import { merged } from '../../../families/awards';
import { ClaimStatus } from '../../../families/claims';
import { dayProgress } from '../../../families/contest';
import type { EventKit } from '../../../families/event';
import { diamonds } from '../../../families/goods';
import { mailLeftovers } from '../../../families/leftovers';
import { prizeAt, type Prizes, rank, sendPrize } from '../../../families/rank';
import { Refusal } from '../../../feature';
import type { Staff } from './assistants';
import { jade, MERIT, writs } from './goods';

const TOP_STAGE = 5;
const FIRST_STAGE_MERIT = 500;
/** Players at these places rise to the next stage. In the top stage, they are the ones who stay. */
const LEADING_PLACES = 10;

type Span = readonly [minRank: number, maxRank: number];

const LEADERS = Array.from({ length: LEADING_PLACES }, (_, index): Span => [index + 1, index + 1]);
const FOLLOWERS: Span[] = [
  [11, 20],
  [21, 30],
  [31, 50],
];

const payOf = (stage: number) => [score(5000 * stage), jade(20 * stage)];

/**
 * `rowOf` looks up a span's prize by its last place, so the rows for 20, 30 and 50 must stay in
 * step with `FOLLOWERS`. In stage 3, the first place brings writs(5) and jade(300).
 */
const prizesOf = (stage: number): Prizes => [
  [1, writs(stage + 2), jade(100 * stage)],
  [3, writs(stage + 1), jade(60 * stage)],
  [10, writs(stage), jade(40 * stage)],
  [20, jade(30 * stage)],
  [30, jade(20 * stage)],
  [50, jade(10 * stage)],
];

/** The five stages, each with a board of the day's merit and a daily pay. Returns whether something can be claimed. */
export function stages(kit: EventKit, staff: Staff) {
  const { world, occasion } = kit;
  const careerOf = kit.state(() => ({ stage: 1 }), { key: 'career' });
  const claimedBy = kit.state(() => ({ pay: false, reward: false }), { key: 'pay', per: 'day' });

  const meritOf = (player: Player) => world.tally.count(player, occasion, MERIT);
  const todaysMeritOf = (player: Player) => world.tally.count(player, 'day', MERIT);
  // Stage 0 means that the player has no stage yet. The saved career starts at 1, so with 500
  // merit he enters stage 1.
  const stageOf = (player: Player) => (meritOf(player) >= FIRST_STAGE_MERIT ? careerOf(player).stage : 0);

  // The rivals' range doubles with each stage: 100 to 4000 in stage 1, 1600 to 64,000 in stage 5.
  const boards = Array.from({ length: TOP_STAGE }, (_, index) =>
    rank(kit, {
      key: `stage${index + 1}`,
      // A player measures 0 on every board but his own stage's, so changing his saved stage moves
      // him to another board.
      measure: player => (occasion.isOpen(player) && stageOf(player) === index + 1 ? todaysMeritOf(player) : 0),
      rivals: { count: 40, best: 4000 * 2 ** index, least: 100 * 2 ** index },
      progress: () => dayProgress(world),
    }),
  );
  // For stage 0 the index is -1, which finds no board, so the place is undefined.
  const placeOf = (player: Player) => boards[stageOf(player) - 1]?.(player).own?.rank;

  // A claim outweighs everything else: beans saved after it don't make the reward claimable again
  // on the same day.
  function statusOf(isClaimed: boolean, isOpen: boolean) {
    if (isClaimed) return ClaimStatus.CLAIMED;
    return isOpen ? ClaimStatus.CLAIMABLE : ClaimStatus.UNFINISHED;
  }

  const payStatus = (player: Player) => statusOf(claimedBy(player).pay, stageOf(player) > 0);
  const rewardStatus = (player: Player) =>
    statusOf(
      claimedBy(player).reward,
      // A player can still claim what an assistant has saved when the assistant's hire is over.
      stageOf(player) > 0 && (staff.daysLeft(player, Assistant.MERIT) > 0 || staff.fundOf(player) > 0),
    );
  // The filter drops the beans when the fund is empty, which leaves the 10 diamonds.
  const rewardOf = (player: Player) => [diamonds(10), score(staff.fundOf(player))].filter(({ count }) => count > 0);

  kit.page(CmdCode.XXLS_ZHANJIE_OWN_RANK, buildProto.LeagueBattleRankPage, player => {
    const curStage = stageOf(player);
    // Without a stage, the page sets the total merit against the 500 needed to enter. With one, it
    // sets today's merit against that of the tenth place.
    return {
      curStage,
      myRank: placeOf(player),
      curPower: curStage ? todaysMeritOf(player) : meritOf(player),
      upgradeTitleLimit: curStage ? boards[curStage - 1](player).top[LEADING_PLACES - 1].value : FIRST_STAGE_MERIT,
      assistantRewards: rewardOf(player),
      assistantRewardStatus: rewardStatus(player),
      roomId: world.rooms.hallRoomFor(player).typeId,
    };
  });

  const messages = { request: buildProto.LeagueBattleRankReq, reply: buildProto.LeagueBattleRankResp };
  kit.onPlayer(CmdCode.XXLS_ZHANJIE_RANK_INFO, messages, ({ player, request: { titleStage }, reply }) => {
    const top = boards[titleStage - 1]?.(player).top;
    if (!top) throw new Refusal('战阶不存在');
    // Only a span of one place names its player. If the board is too short to have the span's last
    // place, the limit shown is 1.
    const rowOf = ([minRank, maxRank]: Span) => ({
      minRank,
      maxRank,
      userList: minRank === maxRank ? [{ ...top[minRank - 1], score: top[minRank - 1].value }] : [],
      scoreLimit: top[maxRank - 1]?.value ?? 1,
      award: prizeAt(maxRank, prizesOf(titleStage)),
    });
    // Nobody can rise from stage 5, so its first area is empty and the leaders come second.
    const areas = titleStage === TOP_STAGE ? [[], LEADERS, FOLLOWERS] : [LEADERS, FOLLOWERS];
    reply({
      titleStage,
      stageRankList: areas.map(spans => ({ rankList: spans.map(rowOf) })),
      militaryPay: payOf(titleStage),
      rcvStatus: titleStage === stageOf(player) ? payStatus(player) : ClaimStatus.UNFINISHED,
    });
  });

  function takeAll(player: Player): Award[] {
    // Both statuses are read before the flags below change, and the fund is read before it is
    // emptied. In another order, the awards would be lost.
    const [paysPay, paysReward] = [payStatus, rewardStatus].map(status => status(player) === ClaimStatus.CLAIMABLE);
    const claimed = claimedBy(player);
    const pay = paysPay ? payOf(stageOf(player)) : [];
    const awards = merged([...pay, ...(paysReward ? rewardOf(player) : [])]);
    // `||=` keeps a flag that is already set, so claiming one part later doesn't reopen the other.
    claimed.pay ||= paysPay;
    claimed.reward ||= paysReward;
    if (paysReward) staff.emptyFund(player);
    return awards;
  }

  kit.page(CmdCode.XXLS_ZHANJIE_AWARD, buildProto.LeagueBattleRankAwardResp, player => {
    const awards = takeAll(player);
    if (awards.length === 0) throw new Refusal(Refusal.NOT_DUE);
    player.wallet.give(...awards);
    return { awards };
  });
  mailLeftovers(kit, 'day', takeAll);
  // What the assistant saves after the day's claim waits for the next day. At the end it is mailed.
  mailLeftovers(kit, undefined, player => {
    const fund = staff.fundOf(player);
    staff.emptyFund(player);
    return fund > 0 ? [score(fund)] : [];
  });

  kit.when('dayEnds', () => {
    // All places must be read before a player moves to another board.
    const standings = world.accounts.players
      .filter(player => occasion.isOpen(player) && stageOf(player) > 0)
      .map(player => ({ player, place: placeOf(player) }));
    for (const { player, place } of standings) {
      const career = careerOf(player);
      // The prize belongs to the stage in which the place was won, so it is sent before the stage
      // changes.
      sendPrize(world, player, '战功榜', place, prizesOf(career.stage));
      const leads = place !== undefined && place <= LEADING_PLACES;
      // In stage 3, place 10 leads to stage 4 and place 11 stays. In stage 5, place 10 stays, and
      // place 11 or no place falls to stage 4.
      if (career.stage < TOP_STAGE) career.stage += Number(leads);
      else career.stage -= Number(!leads);
    }
  });

  return (player: Player) => [payStatus(player), rewardStatus(player)].includes(ClaimStatus.CLAIMABLE);
}
