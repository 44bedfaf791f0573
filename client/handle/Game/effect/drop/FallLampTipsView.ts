/*
 * Shows a hint on a matching drop and hides it on a tap or when the lamp panel closes. Drops and
 * panel events meet in one flag, which decides whether a drop may show the hint.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode, type GameServerPropDropResp } from '@game/common/proto';
import { events } from '@game/engine';

const LAMPS = new Set<number>([PropId.LAMP, PropId.ADVANCED_LAMP]);

/** Points at the lamp panel when the player's own drop brings a lamp. A tap dismisses it. */
export class FallLampTipsView extends WebsocketComponent {
  /** The lamp panel is open. */
  private _lampSelBtnHide = true;

  override onLoad(): void {
    this.listen(CmdCode.GAMESERVER_PROPDROP, buildProto.GameServerPropDropResp, this.onDrop);
    events.on(ConstantVals.GAME_HIDE_LAMP_TIPS, this.onLampPanel, this);
    this.node.on('touchEnd', this.hide, this);
    this.hide();
  }

  private onDrop({ charid, treasureUpdate }: GameServerPropDropResp): void {
    // A drop without a treasure update gives undefined here, which counts as no lamp.
    const bringsLamp = treasureUpdate?.toolsChange.some(({ id }) => LAMPS.has(id));
    if (bringsLamp && this._lampSelBtnHide && GameUtil.isMyChair(charid)) this.node.active = true;
  }

  private onLampPanel(isOpen: boolean): void {
    // Opening the panel only lets later drops show the hint; it doesn't bring back one that was
    // missed.
    this._lampSelBtnHide = isOpen;
    if (!isOpen) this.hide();
  }

  private hide(): void {
    this.node.active = false;
  }
}
