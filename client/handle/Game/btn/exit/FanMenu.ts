import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { CmdCode } from '@game/common/proto';
import { act, bind, Button, ease, events } from '@game/engine';

export const MENU_REST = { x: 1080, y: 45 };
const SPIN_SECONDS = 0.3;
const FADE_SECONDS = 0.15;
const GIVE_UP_WAIT_SECONDS = 1;
/** An open menu covers the skills and what waits for a tap, so it doesn't stay. */
const OPEN_SECONDS = 8;

/** A button of the menu, where it goes, and how long it takes. */
export type Blade = readonly [button: Button, x: number, y: number, seconds: number];

/** A menu whose buttons fan out from behind its settings button, one of them the way out of the room. */
export abstract class FanMenu extends WebsocketComponent {
  settingBtn = bind(Button);
  backBtn = bind(Button);
  helpBtn = bind(Button);
  isHide = true;

  protected abstract get blades(): Blade[];

  /** How long the settings button rests after a click. */
  protected abstract readonly restMs: number;

  /** Asks whether the player really wants to leave an ordinary room. */
  protected abstract askToLeave(): void;

  override onLoad(): void {
    events.on(ConstantVals.EXITGAME, this.backEvent, this);
  }

  override start(): void {
    for (const [button] of this.blades) {
      button.interactable = false;
      Object.assign(button.node, { position: MENU_REST, opacity: 0 });
    }
    const service = GameUtil.globalDataInfo.serviceOpenHttpStr;
    this.helpBtn.node.active = !service || service.service_btn_control.kefu_rukou === '1';
  }

  /** A feature that hides the menu, as a boss instance does, leaves the player no way to close it. */
  override onDisable(): void {
    this.fold();
  }

  settingClick(): void {
    void GameUtil.onDealBtnStatus(this.settingBtn, this.restMs);
    this.turn(this.isHide);
  }

  backEvent(): void {
    if (GameUtil.gameType !== ConstantVals.GAME_TYPE_MATCH) return this.askToLeave();
    GameUtil.leaveFor(() => void this.giveUpMatch());
  }

  helpEvent(): void {
    void PopLayerManger.popView(ViewConstantVals.CUSTOMSERVICEVIEW);
  }

  private readonly fold = () => !this.isHide && this.turn(false);

  private turn(isOpen: boolean): void {
    this.isHide = !isOpen;
    this.settingBtn.node.run(act.rotateTo(SPIN_SECONDS, isOpen ? 720 : -720));
    for (const blade of this.blades) this.swing(blade, isOpen);
    events.emit(ConstantVals.NOTIFY_RIGHT_SKILL_BAN, isOpen);
    this.unschedule(this.fold);
    if (isOpen) this.scheduleOnce(this.fold, OPEN_SECONDS);
  }

  private swing([button, x, y, seconds]: Blade, isOpen: boolean): void {
    const { node } = button;
    button.interactable = isOpen;
    node.stopAllActions();
    node.angle = 0;
    node.run(
      act.parallel(
        act.moveTo(seconds, isOpen ? { x, y } : MENU_REST, ease.backOut),
        act.rotateTo(seconds, -1080, ease.quadOut),
        isOpen ? act.fadeIn(FADE_SECONDS) : act.fadeOut(2 * FADE_SECONDS),
      ),
    );
  }

  /** When the server's answer comes in time, the scoring board leads the way back. */
  private async giveUpMatch(): Promise<void> {
    GameUtil.globalDataInfo.bGetGameServerGiveUp = false;
    this.sendGameMsg(CmdCode.GAME_SERVER_GIVEUP);
    await this.wait(GIVE_UP_WAIT_SECONDS);
    if (!GameUtil.globalDataInfo.bGetGameServerGiveUp) GameUtil.gameBackHall();
  }
}
