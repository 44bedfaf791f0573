import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { act } from '@game/engine';
import { pendingGainOf } from '../../effect/coin/pendingGains';
import { UNKNOWN_LEVEL } from '../CannonUtils';
import type { SeatBase } from '../SeatBase';
import type { PanelInfo } from '../seatEvents';

const COUNT_SECONDS = 0.5;
const PULSE = act.sequence(act.scaleTo(0.1, 1.5), act.scaleTo(0.1, 1));
/** Another player chooses this text, so it must not name one of the game's own resources or a file. */
const WEB_ADDRESS = /^https?:\/\//i;

/** The player panel: head, name, VIP badge, score and level. */
export class SeatPanel {
  /** The bounds of the level that is shown. */
  exp = UNKNOWN_LEVEL;

  private headRequests = 0;
  /** Of the gains that have landed, what the label has yet to count up. */
  private uncounted = 0;

  constructor(private readonly seat: SeatBase) {}

  /** The own panel shows the user record, whatever the event says beside the head. */
  callSetUserInfo(info: PanelInfo): void {
    const { head, faceIcon, score } = info;
    const { szNickName: nickName, lUserScore, newUserMemberOrder: vip, experience: exp } = GameUtil.userInfo;
    if (GameUtil.isMyChair(info.chairId)) this.setUserInfo({ head, faceIcon, nickName, score: lUserScore, vip, exp });
    else this.setUserInfo({ ...info, score: score == null ? undefined : score * PropmultManager.MultRate });
  }

  /** The score is in display units. */
  setUserInfo({ head, faceIcon, nickName, score, vip, exp }: Omit<PanelInfo, 'chairId'>): void {
    const { seat } = this;
    if (head != null || faceIcon) void this.showHead(head ?? 0, faceIcon ?? '');
    if (nickName != null) seat.nickNameLabel[seat.side].string = nickName;
    if (vip != null) seat.vipSprite[seat.side].spriteFrame = seat.vipBadge(vip) ?? null;
    if (exp != null) this.showExperience(exp);
    if (score == null) return;
    this.showScore(score);
    seat.bankruptcy.checkBankRuptcy();
  }

  /** A win is the player's at once, but the label leaves it out until its coins have landed. */
  showScore(score: number): void {
    const shown = Math.max(0, score - pendingGainOf(this.seat.chairId) - this.uncounted);
    this.seat.scoreLabel[this.seat.side].string = String(this.seat.getValueByW(shown));
  }

  /** For the own seat, with a gain in display units that is no longer pending. */
  countUp(gain: number): void {
    const whole = (this.uncounted += gain);
    const count = (share: number) => {
      this.uncounted = Math.round(whole * (1 - share));
      this.showScore(GameUtil.userInfo.lUserScore);
    };
    this.seat.node.run(
      act.tween(COUNT_SECONDS, () => count),
      'countUp',
    );
  }

  runScoreScaleAnim(): void {
    this.seat.scoreLabel[this.seat.side].node.run(PULSE, 'pulse');
  }

  private async showHead(head: number, address: string): Promise<void> {
    const request = ++this.headRequests;
    const sprite = this.seat.headSprite[this.seat.side];
    const uploaded = WEB_ADDRESS.test(address) ? await ResourceLoadUtil.loadSpriteFrameRemote(address) : null;
    const frame = uploaded ?? (await this.seat.loadSpriteFrame(`fish/personal_data/res/touxiang_${head}`));
    if (frame && request === this.headRequests) sprite.spriteFrame = frame;
  }

  private showExperience(experience: number): void {
    const { cannonUtils, levelLabel, levelProgressBar, side } = this.seat;
    const { level, progress, bounds } = cannonUtils.getLevel(experience, this.exp);
    if (level !== undefined) levelLabel[side].string = String(level);
    levelProgressBar[side].progress = progress;
    this.exp = bounds;
  }
}
