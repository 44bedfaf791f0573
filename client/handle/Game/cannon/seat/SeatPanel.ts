import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { act } from '@game/engine';
import { pendingGainOf, takeGain } from '../../effect/coin/pendingGains';
import { layers } from '../../layers';
import { UNKNOWN_LEVEL } from '../CannonUtils';
import type { SeatBase } from '../SeatBase';
import type { PanelInfo, PanelValues } from '../seatEvents';

const COUNT_SECONDS = 0.5;
/** Nobody reads more numbers in that time, and each has the label laid out and drawn anew. */
const COUNT_STEPS = 10;
const PULSE = act.sequence(act.scaleTo(0.1, 1.5), act.scaleTo(0.1, 1));

/** The player panel: head, name, VIP badge, score and level. */
export class SeatPanel {
  /** The bounds of the level that is shown. */
  _exp = UNKNOWN_LEVEL;

  private _coinLayer: ReturnType<typeof layers.coins> = null;
  /** The part of the landed gains that the label has yet to count up. */
  private uncounted = 0;

  constructor(private readonly seat: SeatBase) {}

  listen(): void {
    const { seat } = this;
    if (seat.bIsTop) return;
    seat.hear(ConstantVals.NOTIFYPLAYCANNONSCOREANIM, this.notifyPlayCannonScoreAnim, this);
    // The score has events of its own, since a win may wait for its show.
    seat.hear(ConstantVals.UPDATEUSERINFO, () => seat.setUserInfo({ vip: GameUtil.userInfo.newUserMemberOrder }));
  }

  /** The own panel shows the user record, whatever the event says beside the head. */
  callSetUserInfo(info: PanelInfo): void {
    const { head, faceIcon, score } = info;
    const { szNickName: nickName, lUserScore, newUserMemberOrder: vip, experience: exp } = GameUtil.userInfo;
    if (GameUtil.isMyChair(info.chairId))
      this.seat.setUserInfo({ head, faceIcon, nickName, score: lUserScore, vip, exp });
    else this.seat.setUserInfo({ ...info, score: score == null ? undefined : score * PropmultManager.MultRate });
  }

  /** What is left out stays as it is shown. */
  setUserInfo({ head, faceIcon, nickName, score, vip, progressLength, exp }: PanelValues): void {
    const { seat } = this;
    if (head != null || faceIcon) void GameUtil.showHead(seat, seat.headSprite[seat.side], faceIcon ?? '', head ?? 0);
    if (nickName != null) seat.nickNameLabel[seat.side].string = nickName;
    if (vip != null) seat.vipSprite[seat.side].spriteFrame = seat.vipBadge(vip) ?? null;
    if (progressLength != null) seat.levelProgressBar[seat.side].totalLength = progressLength;
    if (exp != null) this.showExperience(exp);
    if (score == null) return;
    this.showScore(score);
    seat.checkBankRuptcy();
  }

  /** A win is the player's at once, but the label leaves it out until its coins have landed. */
  showScore(score: number): void {
    const shown = Math.max(0, score - pendingGainOf(this.seat.chairId) - this.uncounted);
    this.seat.scoreLabel[this.seat.side].string = String(this.seat.getValueByW(shown));
  }

  /** The coins of a catch have landed. Its result has booked the gain already, so the seat only shows it, once. */
  private notifyPlayCannonScoreAnim(chairId: number, animationId: number): void {
    const gain = chairId === this.seat.chairId && takeGain(animationId, chairId);
    if (!gain) return;
    this.runScoreScaleAnim();
    this.countUp(gain);
    this._coinLayer ??= layers.coins();
    void this._coinLayer?.addCaoonScoreLabel(String(gain));
  }

  /** Counts the label up by a gain, which is given in display units. */
  private countUp(gain: number): void {
    const whole = (this.uncounted += gain);
    const count = (share: number) => {
      const uncounted = Math.round(whole * (1 - Math.floor(share * COUNT_STEPS) / COUNT_STEPS));
      if (uncounted === this.uncounted) return;
      this.uncounted = uncounted;
      this.showScore(GameUtil.userInfo.lUserScore);
    };
    this.seat.node.run(
      act.tween(COUNT_SECONDS, () => count),
      'countUp',
    );
  }

  private runScoreScaleAnim(): void {
    this.seat.scoreLabel[this.seat.side].node.run(PULSE, 'pulse');
  }

  private showExperience(experience: number): void {
    const { cannonUtils, levelLabel, levelProgressBar, side } = this.seat;
    const { level, progress, bounds } = cannonUtils.getLevel(experience, this._exp);
    if (level !== undefined) levelLabel[side].string = String(level);
    levelProgressBar[side].progress = progress;
    this._exp = bounds;
  }
}
