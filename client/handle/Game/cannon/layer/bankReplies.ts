/*
 * Brings the bank's replies into the client's figures. A query reply adds what the score has
 * gained, stores the insured sum and may open the bank; a take reply passes both new sums on and
 * opens nothing.
 */
import type { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { type BankQueryResp, buildProto, CmdCode } from '@game/common/proto';

/** In a room, these replies are how purchases and awards reach the seat's score. */
export function followBank(owner: WebsocketComponent): void {
  owner.listen(CmdCode.GAMESERVER_BANK_QUERY, buildProto.BankQueryResp, bankQuery);
  owner.listen(CmdCode.GAMESERVER_BANK_TAKE, buildProto.BankTakeScoreResp, ({ SourceScore, SourceInsureScore }) => {
    GameUtil.userInfo.lUserInsure = SourceInsureScore;
    BackpackManager.coveredMyGameScore(SourceScore);
  });
}

/**
 * Each reply uses up one open score query: with two open, the first two replies leave the bank
 * closed and the third may open it.
 */
function bankQuery({ score, insureScore }: BankQueryResp): void {
  const { userInfo, globalDataInfo: session } = GameUtil;
  // With 1000 known and 1200 reported, 200 is added. An equal or lower score adds nothing.
  const gain = score - userInfo.serverScore;
  if (gain > 0) BackpackManager.addBackPackCountAndRefresh(ConstantVals.PROPDATA_LUCKYSCORE, gain);
  userInfo.lUserInsure = insureScore;

  // A caller that has asked for the score alone doesn't want the bank.
  if (session.openScoreQueries > 0) session.openScoreQueries--;
  else if (insureScore > 0 && !GameUtil._bPayBankQuery) {
    void PopLayerManger.popView(ViewConstantVals.GAMEBANK, insureScore, null, 0);
  }
}
