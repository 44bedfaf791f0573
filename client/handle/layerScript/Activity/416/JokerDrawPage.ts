import { countTextOf } from '@game/client/handle/layerScript/Activity/awardText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type YuRenJieDrawPage } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, events, Label, Node, type Skeleton, Sprite } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import { Activity416Config, Activity416SubViewConfig, Activity416ViewEnum, option, playSound } from './Activity416Data';

const { CHANGE_VIEW, requestPageDataByType } = Activity416Config;
const ONE = 1;
const TEN = 10;

/** What the magic draw and the evil machine share. The hub brings no data, so the page asks whenever it is shown. */
export abstract class JokerDrawPage extends EventPage<YuRenJieDrawPage> {
  propIcons = bindAll(Sprite);
  /** What is owned, and the prices of ten draws and of one. */
  propCosts = bindAll(Label);
  mask = bind(Node);

  protected page = { cmdCode: CmdCode.YRJ_DRAW_PAGE, resp: buildProto.YuRenJieDrawPage };
  /** By which the server tells the two apart: for the page, and for a draw. */
  protected abstract readonly pageType: number;
  protected abstract readonly drawOption: number;
  protected abstract get figure(): Skeleton;
  protected abstract readonly idleClip: string;
  protected abstract readonly sound: string;
  /** By the data of the page's buttons. */
  protected abstract readonly buttons: Record<string, () => void>;

  override onLoad(): void {
    super.onLoad();
    this.listen(CmdCode.YRJ_DRAW_PAGE, buildProto.YuRenJieDrawPage, page => this.node.active && this.setData(page));
  }

  override onEnable(): void {
    this.figure.setAnimation(0, this.idleClip, true);
    this.refresh();
  }

  override setData(page?: YuRenJieDrawPage): void {
    if (page) super.setData(page);
  }

  clickBtnsCb({ target }: ClickEvent, button: string): void {
    GameUtil.unMadClick(target);
    this.buttons[button]();
  }

  /** Both draws hear the same command, and a turn may end after the player has changed to the other one. */
  protected override refresh(): void {
    if (this.node.active) requestPageDataByType(this.pageType);
  }

  protected initView({ costInfo }: YuRenJieDrawPage): void {
    const { id = ConstantVals.PROPDATA_LUCKYSCORE, myCount = 0 } = costInfo[0]?.cost ?? {};
    const priceOf = (times: number) => `x${countTextOf(costInfo.findLast(({ type }) => type === times)?.cost)}`;
    for (const icon of this.propIcons) void BackpackManager.setSpriteFrameForItemId(this, id, icon);
    [String(myCount), priceOf(TEN), priceOf(ONE)].forEach((text, index) => (this.propCosts[index].string = text));
  }

  protected readonly drawOne = (): void => this.draw(ONE);
  protected readonly drawTen = (): void => this.draw(TEN);
  protected readonly goToTasks = (): void => events.emit(CHANGE_VIEW, Activity416ViewEnum.TASK);
  protected readonly showOdds = (): void => open(Activity416SubViewConfig.JOKER_PROB, this.data?.awardShow ?? []);

  protected async performDraw(): Promise<void> {
    this.askFor([CmdCode.YRJ_MAIN_PAGE]);
    playSound(this.sound);
    await this.figure.perform('animation2');
    this.figure.setAnimation(0, this.idleClip, true);
  }

  /** Whether the player can pay is the server's to say. */
  private draw(times: number): void {
    void this.play(option(this.drawOption, times), {
      shield: this.mask,
      show: () => this.performDraw(),
      refresh: () => this.refresh(),
    });
  }
}
