/*
 * Asks for the event's page on loading, shows its time text and keeps the page, which `goClick`
 * hands to the main view to spare it a second request. If the tap comes before the answer, the
 * page is undefined and the main view asks for itself.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { closeViews, open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type RedPackComingPageResp } from '@game/common/proto';
import { bind, Label } from '@game/engine';

/** The phone-card event's advert after the login. Its prefab lets the queue of adverts go on. */
export class RedPackComingAdLayer extends WebsocketComponent {
  timeLab = bind(Label);

  private resp?: RedPackComingPageResp;

  override onLoad(): void {
    closeViews(ViewConstantVals.ACTIVITY);
    // Listening starts before the request goes out.
    this.listen(CmdCode.RED_PACK_COMING_PAGE, buildProto.RedPackComingPageResp, this.reciveRedPacKComingPage);
    this.sendLoginMsg(CmdCode.RED_PACK_COMING_PAGE);
  }

  goClick(): void {
    open(ViewConstantVals.REDPACKCOMING, { resp: this.resp });
    this.close();
  }

  close(): void {
    closeViews(ViewConstantVals.REDPACKCOMINGAD);
  }

  private reciveRedPacKComingPage(resp: RedPackComingPageResp): void {
    this.resp = resp;
    this.timeLab.string = resp.timeStr;
  }
}
