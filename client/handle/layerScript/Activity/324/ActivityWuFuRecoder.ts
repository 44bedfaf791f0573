/*
 * Fills a pop-up with the amount each level pays and a list of winners. The amounts are handed
 * over when the view is opened, while the records are asked from the server on load. A reply is
 * stored first and then sets the number of rows, each of which reads its record by index.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { GameUtil } from '@game/client/util/GameUtil';
import { unixTimeConver } from '@game/client/util/math/time';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { buildProto, CmdCode, type WuFuRecordsResp } from '@game/common/proto';
import { bind, bindAll, Label, List, type Node, Sprite, SpriteFrame } from '@game/engine';
import { ActivityWuFuConstanVals } from './ActivityWuFuConstanVals';

const { WuFuRecoderView } = ActivityWuFuConstanVals;

/** Who found all five blessings, and what the levels pay. */
export class ActivityWuFuRecoder extends WebsocketComponent {
  /** By level, from the first, as are the icons. */
  p_awardLbAry = bindAll(Label);
  p_awardIcon = bindAll(SpriteFrame);
  p_vipSprteFrame = bindAll(SpriteFrame);
  p_list = bind(List);

  private _data?: WuFuRecordsResp;

  override onLoad(): void {
    // A view opened without data shows no amounts of its own.
    const amounts = PopDataLayer.of(this, WuFuRecoderView).data ?? [];
    // Amounts beyond the number of labels are cut off, and labels beyond the amounts keep their
    // text.
    for (const [level, amount] of amounts.slice(0, this.p_awardLbAry.length).entries())
      this.p_awardLbAry[level].string = GameUtil.formatNumberThousands(amount * PropmultManager.MultRate);
    // The records must be stored before numItems is set, since the rows read them from `_data`.
    this.listen(CmdCode.WU_FU_BLESS_RECORD, buildProto.WuFuRecordsResp, records => {
      this._data = records;
      this.p_list.numItems = records.items.length;
    });
    this.sendLoginMsg(CmdCode.WU_FU_BLESS_RECORD);
    PlatformAPI.instance.fixUIOnStart(WuFuRecoderView.name, this);
  }

  renderEvent(row: Node, index: number): void {
    this.refreshItemInfo(row.get('tiao'), index);
  }

  onClickClose(): void {
    PopLayerManger.closeView(WuFuRecoderView);
  }

  private refreshItemInfo(row: Node, index: number): void {
    // The assertion relies on rows being drawn after a reply has set their number.
    const { recordTime, nickname, vip, type } = this._data!.items[index];
    // Seconds are turned into milliseconds: 60 becomes 60,000.
    row.get('time', Label).string = unixTimeConver(recordTime * 1000, 'M/%D %h:%m:%s');
    row.get('name', Label).string = nickname;
    row.get('vip', Sprite).spriteFrame = this.p_vipSprteFrame[vip];
    // Types count from 1 and icons from 0, so type 3 takes icon 2. The vip level is used as an
    // index unchanged.
    row.get('awardIcon', Sprite).spriteFrame = this.p_awardIcon[type - 1];
  }
}
