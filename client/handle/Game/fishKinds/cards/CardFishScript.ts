import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { awaitEnd } from '@game/client/util/lostAnswers';
import { score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { playInView } from '../../playInView';
import { views } from '../views';

/** Opens the card game that the server deals after the catch of a card fish. */
export class CardFishScript extends WebsocketComponent {
  override onLoad(): void {
    this.listen(CmdCode.CARD_FISH_BEGIN, buildProto.CardFishBeginResp, deal => {
      const quit = async () => {
        const end = await this.askGameData(CmdCode.CARD_FISH_QUIT, buildProto.UserQuitResp);
        return [score(end?.getScore ?? 0)];
      };
      void playInView(views.POKERFISHANI, deal, quit).then(awaitEnd());
    });
  }
}
