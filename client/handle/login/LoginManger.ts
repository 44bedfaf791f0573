import type { Award } from '@game/common/proto';
import { HandleMsgPack } from '@game/client/mesgutil/HandleMsgPack';
import { NobleNotifyManager } from '@game/client/handle/layerScript/HonourNoble/NobleNotifyManager';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Door } from '@game/client/util/gameutil/doors';
import { assets } from '@game/engine';
import { sendRecoderLog } from './manager/analytics';
import * as hostLogin from './manager/hostLogin';
import { LoginRecord } from './manager/LoginRecord';
import { loginReplies } from './manager/loginReplies';
import * as requests from './manager/loginRequests';
import { queryServerStatus } from './manager/maintenance';
import type { PackSource } from './manager/payPushes';
import type { Push } from './manager/push';
import { returnToRoom, roomPushes, sendGameLgin } from './manager/roomEntry';

const PUSHES = [...loginReplies, ...roomPushes];

/** What `prepare` has brought, for the whole run. */
let duties: typeof import('./manager/further');
let preparation: Promise<void> | undefined;

/**
 * Logs in, enters rooms, and turns the login server's pushes into state, events and views. It sits on no node and
 * lives for the whole run; each duty is a module in `manager/`.
 */
class LoginHub extends LoginRecord {
  /** The event that follows every login reply. */
  readonly LOGINSTATE = 'LOGIN';

  constructor() {
    super();
    NobleNotifyManager.cleanMessage();
    this.hear(PUSHES);
  }

  /** Fetches what only a player who logs in needs. Until it is there, nobody may connect to the server. */
  prepare(): Promise<void> {
    return (preparation ??= this.fetchDuties());
  }

  override onDestroy(): void {
    HandleMsgPack.getHandleMsgPack().popRegCmdForTarget(this);
    super.onDestroy();
  }

  private hear(pushes: Push[]): void {
    for (const { cmd, handle } of pushes) {
      HandleMsgPack.getHandleMsgPack().regCmd(this, cmd, (_, body, manager, ext) => handle(body, manager, ext));
    }
  }

  /** After a failure the next attempt tries again. */
  private async fetchDuties(): Promise<void> {
    try {
      duties = await assets.track(import('./manager/further'));
      this.hear(duties.furtherPushes);
    } catch (error) {
      preparation = undefined;
      throw error;
    }
  }

  // Logging in

  login2(account: string, password: string, accountType: number, identity?: requests.RealNameData): void {
    requests.login(this, account, password, accountType, identity);
  }

  login2ByLastInfo(): void {
    requests.loginAgain(this);
  }

  realNameLogin(realName: string, idcard: string): void {
    requests.loginAgain(this, { realName, idcard });
  }

  /** The reply logs in with `account` and `password`, which are the caller's to set. */
  regAccount(account: string, password: string, nickName: string, passportId?: string | null): void {
    requests.register(this, account, password, nickName, passportId);
  }

  guestLogin(): Promise<void> {
    return hostLogin.loginAsGuest(this);
  }

  threeLogin(id: string, prefix: string, nickName: string, passportId?: string, loginName?: string): Promise<void> {
    return hostLogin.loginWithHostId(this, { id, prefix, nickName, passportId, loginName });
  }

  fastGameLogin(): Promise<void> {
    return hostLogin.loginAtOnce(this);
  }

  qzoneAutoLoginReTry(): void {
    hostLogin.retryOnQzone(this);
  }

  qzoneResetAutoLoginNum(): void {
    this.qzoneAutoLoginCurrentNum = 0;
  }

  queryServerStatus(tries?: number): Promise<void> {
    return queryServerStatus(this, tries);
  }

  readonly sendRecoderLog = sendRecoderLog;

  // Entering a room

  /** Every way into a room. Without a game type the current one stays. */
  sendGameLgin(
    serverId: number,
    gameType?: number | null,
    roomKind?: string | null,
    isLittleGame?: boolean | null,
    onLocked?: () => void,
  ): void {
    sendGameLgin(this, { serverId, gameType, roomKind, isLittleGame, onLocked });
  }

  passDoor(door: Door): Promise<void> {
    return duties.passDoor(this, door);
  }

  returnToRoom(): void {
    returnToRoom(this);
  }

  // The first pop-ups after a login

  startFirstPop(): void {
    duties.startFirstPop(this);
  }

  readonly onCheckNewPlayerGift = () => duties.onCheckNewPlayerGift();
  readonly startPlayerGuideOrPopSign = () => duties.startPlayerGuideOrPopSign();

  // Guides and levels

  readonly startNewPlayerGuide = () => duties.startNewPlayerGuide();
  readonly onDealNewPlayerGuide = (stepId: number, bGameTask?: boolean) =>
    duties.onDealNewPlayerGuide(stepId, bGameTask);
  readonly onDealModuleGuide = (guideID: number) => duties.onDealModuleGuide(guideID);
  readonly onDealPropGuide = (guideID: number) => duties.onDealPropGuide(guideID);
  readonly checkHallGuide = () => duties.checkHallGuide();
  readonly checkCurrRoomIsGuide = (gameRooms: string) => duties.checkCurrRoomIsGuide(gameRooms);

  checkCannonMultiple(level: number): void {
    duties.checkCannonMultiple(level);
  }

  // Purchases and shares

  giftPageOperation(packId: string, items: readonly Award[], source?: PackSource): void {
    duties.deliverPack(this, packId, items, source);
  }

  queryLeftActList(): void {
    GameUtil.queryActIconList(true);
  }

  shareReturn(): void {
    duties.shareReturn();
  }

  helperGlodReturn(): void {
    duties.helperGlodReturn();
  }
}

export type LoginManger = LoginHub;
export const LoginManger = new LoginHub();
