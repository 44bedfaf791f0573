/*
 * Fills the offer from the server's reply, which brings both the label's text and the link for the
 * button. The listener is set in onLoad and the base class sends the request in start, which runs
 * later, so the reply finds its listener.
 */
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { type Award, buildProto, CmdCode } from '@game/common/proto';
import { bind, host, Label } from '@game/engine';
import { DownloadOffer } from './DownloadOffer';

/**
 * Lucky score is converted by the rate and has its unit behind it.
 */
const describe = ({ id, count }: Award) =>
  id === ConstantVals.PROPDATA_LUCKYSCORE
    ? `${PropmultManager.convertNumberByMultRate(count)}幸运豆`
    : `${BackpackManager.getItemInfoForID(id).sName}x${awardCountText(id, count)}`;

/** The offer in a browser, with its reward and its link. */
export class WDXZH5LayerScript extends DownloadOffer {
  label = bind(Label);

  private url = '';

  override onLoad(): void {
    this.listen(CmdCode.WECLIENT_ENTRY, buildProto.WeClientInfoResp, ({ downloadAward, url }) => {
      this.label.string = `内含:${downloadAward.map(describe).join(',')}`;
      this.url = url;
    });
  }

  onClickDownload(): void {
    if (this.url) host.openUrl(this.url);
  }
}
