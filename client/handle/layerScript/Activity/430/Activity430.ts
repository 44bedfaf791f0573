/*
 * Loads a picture from a configured storage address into the page's sprite, and answers the save
 * button with a request to take a screenshot.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { tell } from '@game/client/util/shorthands';
import { bind, Sprite } from '@game/engine';

/** The centre's page with a code to scan, which lies in the operator's storage. */
export class Activity430 extends WebsocketComponent {
  p_sp = bind(Sprite);

  override onLoad(): void {
    const address = `${GameUtil.getValForKey(ConstantVals.WWWOSS)}/share/qrCodePng.jpg`;
    // Nothing waits for the download, so the page is open before the picture arrives.
    void ResourceLoadUtil.loadSpriteFrameRemote(address, this.p_sp);
  }

  onClickSave(): void {
    tell('您的机型暂不支持自动保存，请手动截屏保存');
  }
}
