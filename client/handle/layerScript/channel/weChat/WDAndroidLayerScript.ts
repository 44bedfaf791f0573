import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { DownloadOffer } from './DownloadOffer';

/** The offer inside WeChat, which downloads nothing: it shows the way to a browser. */
export class WDAndroidLayerScript extends DownloadOffer {
  onClickDownload(): void {
    void PopLayerManger.popView(ViewConstantVals.WDXZHWXSHARE);
    this.onClickClose();
  }
}
