import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, log, Node } from '@game/engine';

/** A living animal. Every press is a blow: the server counts the hammers. */
export class QQLAnimalScript extends WebsocketComponent {
  btnNode = bind(Node);
  holeID = -1;

  onClickAnimal(_event: unknown, animalId: string): void {
    log.info(`敲打的动物id=${animalId}; 洞 id = ${this.holeID}`);
    this.sendLoginMsg(CmdCode.QIAO_QIAO_LE_HIT, buildProto.UserHitReq, { holeId: this.holeID });
  }
}
