/*
 * Base for the pages of a single artifact. Opening one stores the id it was opened with in the
 * shared `SQConstanVals` and clears the page reply kept there; `start` then asks the server for
 * the page. A subclass supplies the command, registers its listener in `onLoad`, before that
 * request goes out, and hands what arrives to `showArtifact`.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto } from '@game/common/proto';
import type { Node, Sprite } from '@game/engine';
import { SQConstanVals } from './ShenQiConstanvals';

/** A view of one artifact, which shows its figure and its name. */
export abstract class ArtifactPage extends WebsocketComponent {
  protected abstract readonly pageCommand: number;

  override onLoad(): void {
    const { data } = PopDataLayer.of(this);
    // Data that is not a number becomes null here and undefined in `askPage`, so the request then
    // carries no id.
    SQConstanVals.currentViewId = typeof data === 'number' ? data : null;
    SQConstanVals.currentSqInfo = null;
    PlatformAPI.instance.fixUIOnStart(ViewConstantVals.SHENQIMAINVIEW.name, this);
  }

  override start(): void {
    this.askPage();
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  private askPage(): void {
    this.sendLoginMsg(this.pageCommand, buildProto.ShenQiPageReq, { sqId: SQConstanVals.currentViewId ?? undefined });
  }

  protected showArtifact(sqId: number, holder: Node, name: Sprite): void {
    void SQConstanVals.addSqPreToNode(this, holder, sqId);
    void this.loadSpriteFrame(SQConstanVals.getSQNamePath(sqId), name);
  }
}
