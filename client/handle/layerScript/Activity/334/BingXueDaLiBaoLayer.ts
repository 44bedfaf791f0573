/*
 * Shows the event's packs as rows by reshaping its reply into the common pack form.
 */
import { type BingXueLiBaoPageResp, type CmLibao } from '@game/common/proto';
import { PackRowPage } from '../kit/PackRowPage';
import { BingXueSubContentIndex, BingXueSubMsgMap } from './BingXuePages';

export class BingXueDaLiBaoLayer extends PackRowPage<BingXueLiBaoPageResp> {
  protected page = BingXueSubMsgMap[BingXueSubContentIndex.DaLiBao];

  protected packsOf({ liBaos }: BingXueLiBaoPageResp) {
    // The server sends what remains today, so that becomes the limit and bought stays 0: with 3
    // left, the row reads 3.
    return liBaos.map(({ liBaoId, todayRemain }) => ({ libaoId: liBaoId, limit: todayRemain, bought: 0 }));
  }

  protected limitText({ limit }: CmLibao) {
    return `${limit} 次`;
  }
}
