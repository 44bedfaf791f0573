/*
 * Turns a caught carp's worth into a stake that the player may bet on a die up to three times,
 * each time for double or nothing. The stake lives in the play itself: bets change it, and
 * settling pays what is left of it. The seat handlers check a request before they pass it to the
 * play.
 */
import { CarpSide, sideOfFace } from '@game/common/data/catchPlays';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { speciesOf } from '@game/common/fish/species';
import { buildProto, CmdCode } from '@game/common/proto';
import { CatchPlay, catchPlay } from '../../families/catchPlay';
import { feature, Refusal } from '../../feature';

const { LUCKYCARP } = FISHNAMETYPE;
const TURNS = 3;
const BET_SECONDS = 15;
const TURN_DEADLINE = 45;
/**
 * One second less than the countdown that players are shown.
 */
const ROBOT_SECONDS = 14;

class Wager extends CatchPlay {
  stake = speciesOf(LUCKYCARP).worth * this.multiple;
  private turn = 1;

  /**
   * After the third bet the turn is 4, and a lost bet leaves a stake of 0. Either one stops
   * further bets.
   */
  get takesBets(): boolean {
    return !this.isOver && this.stake > 0 && this.turn <= TURNS;
  }

  begin(): void {
    this.seat.push(CmdCode.LUCKY_CARP_FISH_DEAD, buildProto.UserCatchedLuckyCarpResp, {
      tips: `最高翻${2 ** TURNS}倍`,
      countdown: BET_SECONDS,
      currentWinScore: this.stake,
      maxTurn: TURNS,
    });
    this.seat.opposite?.push(CmdCode.LUCKY_CARP_BEGIN_GAME, buildProto.LuckyCarpEndResp, { chairId: this.seat.chair });
    // The time allowed is set anew by each bet, so it limits one turn and not the whole play.
    this.allow(TURN_DEADLINE);
    this.robotWaits(ROBOT_SECONDS, () => {
      if (this.world.dice.chance(0.5)) this.bet(CarpSide.LEFT);
      this.end();
    });
  }

  /**
   * Checks nothing itself, so callers must ask takesBets first. A stake of 1000 can grow to 2000,
   * 4000 and 8000. The turn returned is already the next one.
   */
  bet(side: number) {
    const openNum = this.world.dice.integer(1, 6);
    this.stake *= sideOfFace(openNum) === side ? 2 : 0;
    this.allow(TURN_DEADLINE);
    return { openNum, totalWinScore: this.stake, currentTurn: ++this.turn };
  }

  protected settle(): void {
    this.payWin(this.stake);
    this.seat.opposite?.push(CmdCode.LUCKY_CARP_END_GAME, buildProto.LuckyCarpEndResp, this.outcome(this.stake));
  }
}

/** The lucky carp's worth may be staked on a die: double or nothing. */
export const luckyCarp = feature('luckyCarp', kit => {
  const playOf = catchPlay(kit, { kind: LUCKYCARP, name: 'luckyCarp', Play: Wager });

  const bet = { request: buildProto.LuckyCarpBetReq, reply: buildProto.LuckyCarpBetResp };
  kit.onSeat(CmdCode.LUCKY_CARP_BET, bet, ({ seat, request: { betType }, reply }) => {
    const play = playOf(seat);
    if (!play?.takesBets) throw new Refusal('本局已结束');
    if (betType !== CarpSide.LEFT && betType !== CarpSide.RIGHT) throw new Refusal(Refusal.INVALID);
    reply(play.bet(betType));
  });

  kit.onSeat(CmdCode.LUCKY_CARP_GAME_OVER, { reply: buildProto.LuckyCarpGameOverResp }, ({ seat, player, reply }) => {
    const play = playOf(seat);
    // The play ends before the wallet is read, so that the final score includes the win.
    play?.end();
    reply({ finalFishScore: player.wallet.score, totalWinScore: play?.stake });
  });
});
