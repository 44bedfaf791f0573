import type { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { whenBought } from '@game/client/util/Components/buy/whenBought';
import { buildProto, CmdCode } from '@game/common/proto';

/** Hears of every pack that is bought, for money or for coupons. */
export function onPackBought(page: WebsocketComponent, listener: (packId: string) => unknown): void {
  page.listen(CmdCode.USER_BOUGHT_GIFT_PACKAGE, buildProto.GiftPackageBoughtResp, ({ liBaoId }) => listener(liBaoId));
  whenBought(page, listener);
}
