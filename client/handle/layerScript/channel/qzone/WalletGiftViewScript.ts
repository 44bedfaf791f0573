import { GiftType } from '@game/common/data/linkGifts';
import { host } from '@game/engine';
import { LinkGiftView, releaseHall } from './LinkGiftView';

/** What the QQ host puts on the page. */
interface HostPage {
  ui?: { showTips?(tip: { text: string; iconMode: number }): void };
}

/** The daily gift, for a player who came from the host's wallet. */
export class WalletGiftViewScript extends LinkGiftView {
  protected get shelf() {
    return { cell: '/fish/qzone/wallet/walletItem' };
  }

  protected begin(): Promise<void> {
    return this.claim(GiftType.daily);
  }

  protected explainRefusal(text: string): void {
    (host.globals.mqq as HostPage | undefined)?.ui?.showTips?.({ text, iconMode: 2 });
    releaseHall();
  }
}
