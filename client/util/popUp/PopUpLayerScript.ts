import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { bind, bindAll, type ClickEvent, PageIndicator, PageView, Prefab, SpriteFrame } from '@game/engine';
import { GameUtil } from '../GameUtil';
import { PopDataLayer } from '../views/PopDataLayer';
import { ViewConstantVals } from '../views/ViewConstantVals';
import { PopUpPageScript } from './PopUpPageScript';

const FLIP_SECONDS = 3;

/** Shows the session's next group of adverts, and flips through it by itself. */
export class PopUpLayerScript extends ResourceKeepComponent {
  pageView = bind(PageView);
  pagePre = bind(Prefab);
  indicator = bind(PageIndicator);
  /** The dot of the other pages, and that of the current one. */
  indicSpFrameArr = bindAll(SpriteFrame);

  private isQueued = true;

  /** Counts only the pages whose pictures have come. */
  private get _totalPage(): number {
    return this.pageView.pages.length;
  }

  override onLoad(): void {
    [this.indicator.spriteFrame, this.indicator.currentFrame] = this.indicSpFrameArr;
    this.isQueued = PopDataLayer.of(this, ViewConstantVals.POPUP).data?.isQueued ?? true;
  }

  override start(): void {
    const session = GameUtil.globalDataInfo;
    const index = session.ADINDEX ?? 0;
    session.ADINDEX = index + 1;
    const _pageUrl = session.getADURL()[index] ?? [];
    for (const { img } of _pageUrl) void this.addPage(img);
    this.restartFlipping();
    this.pageView.node.on('pageTurned', this.restartFlipping, this);
  }

  override onDestroy(): void {
    // Pages that were opened past the queue must not free it from under another pop-up.
    if (this.isQueued) GameUtil.setPopViewAdListUnLock();
  }

  onClickJianTou(_event: ClickEvent, direction: string): void {
    this.pageView.scrollToPage(this.pageView.currentPage + (direction === 'left' ? -1 : 1));
    this.restartFlipping();
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  private async addPage(address: string): Promise<void> {
    const picture = await ResourceLoadUtil.loadSpriteFrameRemote(address);
    if (!picture || !this.isValid) return;
    const page = this.pagePre.instantiate();
    page.component(PopUpPageScript).pageSp.spriteFrame = picture;
    this.pageView.addPage(page);
  }

  private restartFlipping(): void {
    this.schedule(this.flip, FLIP_SECONDS);
  }

  private flip(): void {
    const next = this.pageView.currentPage + 1;
    this.pageView.scrollToPage(next < this._totalPage ? next : 0);
  }
}
