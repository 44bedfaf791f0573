/*
 * Spends a reset card on the wish whose type came as the view's data, along with the number of
 * cards that the tree last heard of. With no cards left it tells so and closes without a request.
 * Otherwise the turn asks for a new wishing page and closes the pop-up; sharing takes no part in
 * this.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { MySdk } from '@game/client/sdk/MySdk';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { ask, tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { DONE } from '@game/common/data/activity216';
import { md5 } from '@game/common/md5';
import { CmdCode, type CodeAndMessageResp } from '@game/common/proto';
import { bind, Label, Node } from '@game/engine';
import { shareSignedLink } from '../shareSignedLink';
import { wishRequest } from './wishes';

const resetResp = ({ code, message }: CodeAndMessageResp) => tell(code === DONE ? '重置成功' : message);

/** Makes a used wish new, for a reset card. */
export class PromiseTreeWishReset extends ResourceKeepComponent {
  cntLab = bind(Label);
  shareBtn = bind(Node);

  private get view() {
    return PopDataLayer.of(this, ViewConstantVals.PROMISETREERESET);
  }

  override start(): void {
    this.cntLab.string = `x${this.view.data.wishCnt}`;
    // Sharing is offered only where the SDK can share, and not in Qzone even then.
    this.shareBtn.active = !MySdk.ins.getIsQzone() && MySdk.ins.canShare();
  }

  onClickReset(): void {
    const { wishCnt, wishType } = this.view.data;
    // Goes by the count given at opening, which saves a request that has no card to spend.
    if (wishCnt === 0) {
      tell('重置卡数量不足');
      return this.view.close();
    }
    void playTurn(this, wishRequest(CmdCode.WISHING_RESET, wishType), {
      present: (_awards, reply) => resetResp(reply),
      refresh: () => {
        // The tree layer listens for this page, so the pop-up can close without waiting for the
        // answer.
        ask(CmdCode.WISHING_PAGE);
        this.view.close();
      },
    });
  }

  shareClick(): void {
    shareSignedLink({ configKey: 'wishing_share', picture: 'sharexuyuan.png', shareType: 1, digest: md5 });
  }

  onClickClose(): void {
    this.view.close();
  }
}
