/*
 * Asks for the main page on load and shows its time and red points when it comes, while the figure
 * loads on its own. The buttons only open their views. Of the page's data, just the rule text is
 * needed later, so the last page is kept for it.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { lightActivityIcon } from '@game/client/util/redpoint/lightActivityIcon';
import { closeViews, open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type DragonNewYearMainPageRes } from '@game/common/proto';
import { bind, Label, Node, Prefab, Skeleton } from '@game/engine';
import { Activity447Config } from './Activity447Data';

const { ACTIVITY_CODE, SubView } = Activity447Config;

/** The dragon's new year, whose buttons open a view each. It stays open beneath them. */
export class Activity447Main extends WebsocketComponent {
  p_time = bind(Label);
  /** Its children are the buttons' red points. */
  rps = bind(Node);
  p_sk = bind(Skeleton);

  private _data?: DragonNewYearMainPageRes;
  private readonly _skDataPath = 'fish/activity/447/res/spine/ln_zjm';

  override onLoad(): void {
    // Registered before the request goes out, so that the reply finds its handler.
    this.listen(CmdCode.DRAGON_MAIN_PAGE, buildProto.DragonNewYearMainPageRes, this.initView);
    this.p_time.string = '';
    void this.loadMainPicture();
    this.sendLoginMsg(CmdCode.DRAGON_MAIN_PAGE);
  }

  onSign(): void {
    open(SubView.SIGN);
  }

  onGift(): void {
    open(SubView.GIFT);
  }

  onRank(): void {
    open(SubView.RANK);
  }

  onBattlePass(): void {
    open(SubView.BATTLEPASS);
  }

  onPlayer(): void {
    open(SubView.PLAYER);
  }

  onTask(): void {
    open(SubView.TASK);
  }

  onRule(): void {
    open(SubView.RULE, this._data?.rule ?? '');
  }

  onClose(): void {
    closeViews(ViewConstantVals.ACTIVITY_447);
  }

  private initView(data: DragonNewYearMainPageRes): void {
    this._data = data;
    // Points go by position, so the children must stand in the order of `rp`. A child without an
    // entry stays dark.
    this.rps.children.forEach((dot, index) => (dot.active = data.rp[index] === 1));
    // One lit entry is enough: [0, 1, 0] lights the activity's icon, and all zeros put it out.
    lightActivityIcon(ACTIVITY_CODE, data.rp.includes(1));
    this.p_time.string = data.actTimeStr;
  }

  private async loadMainPicture(): Promise<void> {
    const figure = await this.load(this._skDataPath, Prefab);
    // The view may have been closed during the load, and its skeleton must not be touched then.
    if (!figure || !this.isValid) return;
    this.p_sk.skeletonData = figure;
    this.p_sk.setAnimation(0, 'animation', true);
  }
}
