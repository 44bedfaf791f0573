import type { LoginServerLoginResp } from '@game/common/proto';
import { PropmultManager } from '../PropmultManager';

const SAME_NAME_FIELDS = [
  'szNickName',
  'dwUserID',
  'dwGameID',
  'lUserScore',
  'lUserInsure',
  'wFaceID',
  'cbGender',
  'newUserMemberOrder',
  'experience',
  'loginServerId',
  'cbMoorMachine',
  'isReceived',
  'faceIcon',
  'isClubMember',
] as const;

/** The logged-in player. Every login replaces the record. Code that writes a field raises `UPDATEUSERINFO`. */
export class UserInfo {
  dwUserID = -1;
  /** The id that other players see. */
  dwGameID = 0;
  szNickName = '';
  cbGender = 0;
  /** The built-in head picture, shown unless `faceIcon` holds the address of another. */
  wFaceID = 0;
  faceIcon = '';
  headIconBorder = { id: 0, stage: 1 };
  /** The score in the bank. */
  lUserInsure = 0;
  /** The VIP level. */
  newUserMemberOrder = 0;
  level = 0;
  experience = 0;
  /** Experience within the level, and what the next level takes. */
  dwExperience = 0;
  nextExp = 0;
  bRealNameAuth = false;
  mobilePhone = '';
  cannonSkin = '';
  loginServerId = 0;
  cbMoorMachine = 0;
  /** 1 once today's sign-in award is taken. */
  isReceived = 0;
  /** 1 on the first login of the day. */
  isFirstLogin = 0;
  firstChargeDone = 0;
  firstChargeDone4 = 0;
  isClubMember = 0;
  Camp = 0;
  combatPowerValue = 0;
  userQQLScore = 0;

  // Mirrors of prop counts
  giftCount = 0;
  greenDiamond = 0;
  crystalNum = 0;
  Spar = 0;
  matchCardPrimary = 0;

  // In a room; -1 is no seat
  chairId = -1;
  chairIdOther = -1;
  /** Inside the private boss instance. */
  CannonExtra = false;

  private shownScore = 0;
  /** The price of the shots that were fired since the server told the score. */
  private spentSince = 0;

  static fromLogin(resp: LoginServerLoginResp): UserInfo {
    return Object.assign(new UserInfo(), Object.fromEntries(SAME_NAME_FIELDS.map(field => [field, resp[field]])), {
      level: resp.level?.level ?? 0,
      nextExp: resp.level?.next ?? 0,
      dwExperience: resp.level?.xp ?? 0,
      bRealNameAuth: resp.realNameAuth,
      cannonSkin: resp.cannonInfo?.cannonSkin ?? '',
      isFirstLogin: resp.isTodayFirstLogin,
      headIconBorder: { id: resp.headBorderId, stage: resp.headBorderStage },
      mobilePhone: resp.bindMobile,
      giftCount: resp.pointTicketCount,
      Camp: resp.camp,
      firstChargeDone: Number(resp.firstCharges.includes(3)),
      firstChargeDone4: Number(resp.firstCharges.includes(4)),
    } satisfies Partial<UserInfo>);
  }

  /** The carried score. It is written in the server's units and read in display units, so `+=` is wrong: see `serverScore`. */
  get lUserScore(): number {
    return this.shownScore;
  }

  set lUserScore(serverScore: number) {
    this.shownScore = serverScore * PropmultManager.MultRate;
    this.spentSince = 0;
  }

  /** The carried score in the server's units, for sums and for comparing with the server's limits. */
  get serverScore(): number {
    return this.shownScore / PropmultManager.MultRate;
  }

  /** Takes a shot's price off before the server does. */
  payAhead(price: number): void {
    const spent = this.spentSince + price;
    this.lUserScore = this.serverScore - price;
    this.spentSince = spent;
  }

  /** What the server has added by a new total, which doesn't know of the shots that are still on their way to it. */
  gainUpTo(total: number): number {
    return total - this.serverScore - this.spentSince;
  }
}
