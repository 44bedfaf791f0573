/*
 * Shows the account and password handed over with the pop-up and lets the player save them as a
 * picture and as text. Saving writes a picture into the app's folder, copies the text to the
 * clipboard, passes the picture to the album if the SDK offers one, and then removes the app's
 * file. The other buttons open a link or lead on to binding a phone.
 */
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { MySdk } from '@game/client/sdk/MySdk';
import { inAppFolder, nativeShell } from '@game/client/sdk/NativeShell';
import { SaveFileComponent } from '@game/client/util/Components/SaveFileComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { placeOverScene } from '@game/client/util/views/placeOverScene';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, host, Label } from '@game/engine';

const SAVED_AND_COPIED = '账号信息已为您保存到相册并复制到剪贴板';
const ONLY_COPIED = '账号信息已为您复制到剪贴板';

/** Shows a temporary account, and helps the player to keep it. */
export class AccountSaveImg extends SaveFileComponent {
  p_currentAccount = bind(Label);
  p_currentPswd = bind(Label);

  private _url = '';

  override onLoad(): void {
    const { data } = PopDataLayer.of(this, ViewConstantVals.AccountSaveImgView);
    this.p_currentAccount.string = data?.account ?? '';
    this.p_currentPswd.string = data?.pwd ?? '';
    this._url = data?.popupAccount ?? '';
    if (data?.pos) placeOverScene(this, data.pos);
  }

  async onSaveAccountInfo(): Promise<void> {
    const path = await this.startSaveFile(inAppFolder('saveAc.png'));
    // The text is copied even when no picture could be made, so a failed capture still leaves the
    // player with his data.
    void GameUtil.copyStr(`账号:${this.p_currentAccount.string}  密码:${this.p_currentPswd.string}`, {
      addNode: this.node,
    });
    const hasAlbum = Boolean(MySdk.ins.sdk?.saveImgToSdCard);
    // The picture shows the password, so the app keeps no copy beside the one that the player asked for.
    const finish = (str: string) => {
      // This runs from the album's callbacks, because the file has to exist until the album has
      // taken or refused it.
      if (path) nativeShell()?.remove(path);
      if (hasAlbum) void ResourceLoadUtil.openTips({ str });
    };
    // Two cases end here: a failed picture with an album shows the tip about the clipboard, while
    // a missing album only removes the file and shows no tip from here.
    if (!path || !hasAlbum) return finish(ONLY_COPIED);
    MySdk.ins.saveAccountImgToPhotos(
      path,
      () => finish(SAVED_AND_COPIED),
      () => finish(ONLY_COPIED),
    );
  }

  onDownLoad(): void {
    if (this._url) host.openUrl(this._url);
  }

  onClickBindPhone(): void {
    void PopLayerManger.popView(ViewConstantVals.BINDINGPHONE);
    this.onClickClose();
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }
}
