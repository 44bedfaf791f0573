import { HttpUtil } from '@game/client/net/HttpUtil';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { type RecordPage, RECORDS_PER_PAGE } from '@game/common/data/records';
import { parseJson } from '@game/common/parseJson';
import { bind, Node, Prefab } from '@game/engine';
import { GiftCodeRecordItemScript } from './GiftCodeRecordItemScript';

/** The latest codes that the player has used. */
export class GiftCodeRecordScript extends ResourceKeepComponent {
  recordLay = bind(Node);
  recordItemPre = bind(Prefab);
  noRecordNode = bind(Node);

  override start(): void {
    const url = `${GameUtil.getValForKey(ConstantVals.WWWPAY)}/index.php/Api/Phoneweb/getRedPackList.php?`;
    const query = { userid: GameUtil.userInfo.dwUserID, pageindex: 1, pageshowcount: RECORDS_PER_PAGE };
    HttpUtil.sendGet(url, query, text => this.isValid && this.showRecords(text));
  }

  onClickClose(): void {
    closeViews(ViewConstantVals.GIFTCODERECORD);
  }

  private showRecords(text: string): void {
    ResourceLoadUtil.closeLoadLayer();
    const { data } = parseJson<RecordPage<{ date: string; code: string }>>(text) ?? {};
    this.noRecordNode.active = data?.length === 0;
    for (const { date, code } of data ?? []) {
      const row = this.recordLay.addChild(this.recordItemPre.instantiate()).component(GiftCodeRecordItemScript);
      row.timeLab.string = date;
      row.codeLab.string = code;
    }
  }
}
