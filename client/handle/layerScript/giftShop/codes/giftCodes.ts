/*
 * Redeems gift codes and lists those already used. Redeeming runs as a turn over the game
 * connection and then shows the new score and props, whereas the list comes as JSON from a web
 * request. The list functions work on any component that has the three fields of RecordList,
 * filling it in place.
 */
import { HttpUtil } from '@game/client/net/HttpUtil';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { askActivityIcons } from '@game/client/util/shorthands';
import { type RecordPage, RECORDS_PER_PAGE } from '@game/common/data/records';
import { parseJson } from '@game/common/parseJson';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Component, Node, Prefab } from '@game/engine';
import { GiftCodeRecordItemScript } from './GiftCodeRecordItemScript';

export function redeemCode(owner: Component, radPacketCoding: string): void {
  void playTurn(
    owner,
    request(CmdCode.EXCHANGE_CODE, buildProto.GetRadPacketResp, buildProto.GetRadPacketReq, { radPacketCoding }),
    {
      present(_awards, { score, props }) {
        BackpackManager.refreshHallAllScore(score);
        // Shows the props of the reply itself; the awards that playTurn hands over are left
        // unused.
        GameUtil.showAward(props);
      },
      // The one that leads to the codes goes with the last of them.
      refresh: askActivityIcons,
    },
  );
}

interface RecordList extends Component {
  recordLay: Node;
  recordItemPre: Prefab;
  noRecordNode: Node;
}

/** Fills a list with the latest codes that the player has used. */
export async function listUsedCodes(list: RecordList): Promise<void> {
  const url = `${GameUtil.getValForKey(ConstantVals.WWWPAY)}/index.php/Api/Phoneweb/getRedPackList.php?`;
  // Asks for the first page only, so older codes beyond RECORDS_PER_PAGE are not listed.
  const query = { userid: GameUtil.userInfo.dwUserID, pageindex: 1, pageshowcount: RECORDS_PER_PAGE };
  // Emptied before the wait, so that old rows don't stand there while the request runs.
  list.recordLay.destroyAllChildren();
  showRecords(list, await HttpUtil.sendAsyncGet(url, query, { view: list }));
}

function showRecords({ recordLay, recordItemPre, noRecordNode }: RecordList, text?: string): void {
  const { data } = parseJson<RecordPage<{ date: string; code: string }>>(text) ?? {};
  // Only an empty list from the server shows the node. If the text gives no data, length is
  // undefined, so the node is hidden and no rows are added.
  noRecordNode.active = data?.length === 0;
  // The answer to an earlier request may have come since the list was emptied.
  recordLay.destroyAllChildren();
  for (const { date, code } of data ?? []) {
    const row = recordLay.addChild(recordItemPre.instantiate()).component(GiftCodeRecordItemScript);
    row.timeLab.string = date;
    row.codeLab.string = code;
  }
}
