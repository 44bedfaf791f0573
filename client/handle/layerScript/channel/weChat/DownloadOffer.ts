import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { buildProto, CmdCode } from '@game/common/proto';

/** A page that offers the small app. It tells the server that it was seen. */
export abstract class DownloadOffer extends WebsocketComponent {
  abstract onClickDownload(): void;

  override start(): void {
    this.sendLoginMsg(CmdCode.WECLIENT_ENTRY, buildProto.WeClientInfoReq, { plantform: 3 });
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }
}
