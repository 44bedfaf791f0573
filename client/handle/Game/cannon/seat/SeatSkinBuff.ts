import { ConstantVals } from '@game/client/util/ConstantVals';
import { seatsInSight } from '@game/client/util/views/stage';
import type { CannonSkinBuffResp } from '@game/common/proto';
import { events } from '@game/engine';
import { CannonData } from '../CannonData';
import type { SeatBase } from '../SeatBase';
import type { JiBanBuffScript } from '../../paoTaiSkill/JiBanBuffScript';

export const BUFF_POP_UP = 'jiban';
const IN_FORCE = 1;

/** Announces the bond buff of the own skin. */
export class SeatSkinBuff {
  /** Runs for a buff that has no pop-up. */
  onNoPopUp?: () => void;
  /** The buff that came last. It is announced unless it ends before. */
  private latest?: CannonSkinBuffResp;

  constructor(private readonly seat: SeatBase) {}

  listen(): void {
    const { seat } = this;
    if (seat.bIsTop) return;
    seat.hear(ConstantVals.ADD_CANNON_SKIN_BUFF, this.addSkinBuff, this);
    seat.hear(ConstantVals.SHOW_CANNON_SKIN_BUFF, () => (this.latest = undefined), this);
  }

  /** A buff that came before the cannon stood waits in the seats layer. */
  checkSkinBuff(): void {
    const buff = this.seat._cannonLayer?.buffResp;
    if (buff) events.emit(ConstantVals.ADD_CANNON_SKIN_BUFF, buff);
  }

  private addSkinBuff(buff: CannonSkinBuffResp): void {
    const { _cannonLayer } = this.seat;
    if (!this.seat.popsUpBuff(buff.buffId)) this.onNoPopUp?.();
    else if (buff.buffStatus === IN_FORCE) void this.popUp(buff);
    if (_cannonLayer) _cannonLayer.buffResp = null;
  }

  private async popUp(buff: CannonSkinBuffResp): Promise<void> {
    const { seat } = this;
    const { buffId, gain } = (this.latest = buff);
    await seatsInSight();
    if (!seat.isValid || this.latest !== buff) return;
    const data = CannonData.instance;
    await seat.spawnScript<JiBanBuffScript>(data.cannonBuff[buffId] ?? '', 'JiBanBuffScript', {
      parent: seat.cannonNode,
      name: BUFF_POP_UP,
      sameName: 'replace',
      at: { x: 0, y: ConstantVals.SCREENHEIGHT / 2 - seat.anchorPosition.y },
      zIndex: data.getCannonZoder(seat.nCannonType).cannonBase,
      setup: popUp => popUp.setData({ buffid: buffId, gain }),
    });
  }
}
