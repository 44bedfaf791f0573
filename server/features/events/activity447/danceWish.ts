/*
 * Lets the player offer BALL props that fill five lanterns in turn, eight balls to a lantern.
 * `given` drives both the lanterns and the page, while `undanced` separately counts the balls
 * still owed a thank-you in score. After 40 balls offers are refused until all the lanterns are
 * claimed, and then the round starts again.
 */
import { DANCE, LanternState, Option } from '@game/common/data/activity447';
import { amountOf, type Award, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity447';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import { claims, ClaimStatus } from '../../../families/claims';
import type { EventKit } from '../../../families/event';
import { brassMissiles, diamonds, silverMissiles } from '../../../families/goods';
import { mailLeftovers } from '../../../families/leftovers';
import { Refusal } from '../../../feature';
import type { Play } from './Play';

const balls = amountOf(props.BALL.id);
const SIZES = [1, 5];
const NEED = 8;
const GIFT_PER_BALL = 200;
const LANTERNS = [score(3000), diamonds(20), brassMissiles(1), score(8000), silverMissiles(1)];

/** The states of a lantern on the page. */
const STATUS = {
  [ClaimStatus.CLAIMED]: LanternState.CLAIMED,
  [ClaimStatus.UNFINISHED]: LanternState.TO_COME,
  [ClaimStatus.CLAIMABLE]: LanternState.DUE,
};

/**
 * Silk balls wake one dragon after another, and each lights a lantern with an award. The dragons fall asleep again when
 * the last award has been claimed.
 */
export function danceWish(kit: EventKit): Play {
  /** `undanced` counts the balls for which the next dance gives thanks. */
  const offeringOf = kit.state(() => ({ given: 0, undanced: 0 }), { key: 'danceWish' });
  const held = (player: Player) => player.wallet.count(props.BALL.id);
  const isOver = (player: Player) => offeringOf(player).given >= NEED * LANTERNS.length;
  // The needs are running totals: 8, 16, 24, 32 and 40 balls.
  const lanterns = claims(kit, {
    key: 'wishLanterns',
    goals: LANTERNS.map((award, id) => ({ id, need: NEED * (id + 1), awards: [award] })),
    progress: player => offeringOf(player).given,
    isPaidFor: true,
  });

  function offer(player: Player, size: number): Award[] {
    const offering = offeringOf(player);
    if (size !== DANCE && !SIZES.includes(size)) throw new Refusal(Refusal.INVALID);
    if (isOver(player)) throw new Refusal('神龙已全部唤醒，请先领取灯笼奖励');
    // From 1 to 8, so an offer can't run past the lantern being filled. With 13 given, 13 % 8 is 5
    // and 3 are missing, so an offer of 5 takes 3.
    const missing = NEED - (offering.given % NEED);
    // A dance offers all the balls held, up to what is missing. The minimum of 1 means that a
    // player with none still has to pay a ball, so a dance can't go through for free.
    const count = Math.min(missing, size === DANCE ? Math.max(1, held(player)) : size);
    player.wallet.take(balls(count));
    offering.given += count;
    offering.undanced += count;
    // Plain offers return no awards, and their balls wait in `undanced` for the next dance. Eight
    // of them are worth 8 * 200 = 1600 score.
    if (size !== DANCE) return [];
    const thanks = takeThanks(player);
    player.wallet.give(...thanks);
    return thanks;
  }

  // Clears the count and returns the score without paying it, so that both the dance and the
  // leftovers can use it. With nothing owed the list is empty.
  function takeThanks(player: Player): Award[] {
    const offering = offeringOf(player);
    const thanks = score(offering.undanced * GIFT_PER_BALL);
    offering.undanced = 0;
    return thanks.count > 0 ? [thanks] : [];
  }

  mailLeftovers(kit, undefined, takeThanks);

  function claim(player: Player, lantern: number): Award[] {
    const awards = lanterns.claim(player, lantern);
    // The claims and `given` have to be reset together. If `given` stayed at 40, the next round's
    // offers would be refused. `undanced` is kept, so thanks still owed carry over.
    if (lanterns.areAllClaimed(player)) {
      lanterns.startAfresh(player);
      offeringOf(player).given = 0;
    }
    return awards;
  }

  // After the last lantern 40 % 8 is 0, which would show an empty bar, so a finished round reports
  // 8 instead.
  kit.page(CmdCode.DRAGON_DANCE_PAGE, buildProto.DragonNewYearDancePageRes, player => {
    const { given } = offeringOf(player);
    return {
      awards: LANTERNS,
      awardStatus: lanterns.rows(player).map(({ status }) => STATUS[status]),
      cost: { id: props.BALL.id, count: NEED, myCount: held(player) },
      process: isOver(player) ? NEED : given % NEED,
      current: Math.floor(given / NEED),
    };
  });

  return {
    // Balls in hand don't count while a finished round waits for its claims, since an offer would
    // be refused then.
    isDue: (player: Player) => lanterns.isDue(player) || (held(player) > 0 && !isOver(player)),
    turns: { [Option.DANCE]: offer, [Option.CLAIM_WISH]: claim },
  };
}
