import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { awaitEnd } from '@game/client/util/lostAnswers';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { buildProto, CmdCode } from '@game/common/proto';
import { views } from '../views';

/** Opens the card game that the server deals after the catch of a card fish. */
export class CardFishScript extends WebsocketComponent {
  override onLoad(): void {
    this.listen(CmdCode.CARD_FISH_BEGIN, buildProto.CardFishBeginResp, deal => {
      void PopLayerManger.popView(views.POKERFISHANI, deal).then(awaitEnd());
    });
  }
}
