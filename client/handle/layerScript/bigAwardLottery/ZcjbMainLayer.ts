/*
 * Runs the page of one lottery, from fetching its prizes and costs to playing the lights of a
 * draw. The reply is kept in `data`, and until it arrives a press on a draw button fetches it
 * again instead of drawing. A draw goes to the hub as an event, and the hub calls back into
 * `showDraw` for the lights and `failedCallBack` for the end. `isDrawing` bars a second draw in
 * between. Since the hub switches pages by activating them, `onEnable` runs at each return to the
 * tab and picks up whatever is still lacking.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { countMinutes } from '@game/client/util/Components/time/countDown';
import { ConstantVals, SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { buildProto, type CannonSkinDrawPageInfoResp, CmdCode } from '@game/common/proto';
import {
  Animation,
  bind,
  bindAll,
  type ClickEvent,
  events,
  host,
  Label,
  Node,
  random,
  RichText,
  scenes,
  Sprite,
  SpriteFrame,
  Toggle,
} from '@game/engine';
import { BigAwardLotteryBaseComponent } from './BigAwardLotteryBaseComponent';
import { BigAwardLotteryNotify } from './BigAwardLotteryConstanVals';

const { haishenlibao, haishenhaohualibao } = SPECIALSHOPICONPATH;
const CANNONS = ['paotai', 'paotai2', 'paotai3'].map(name => `/fish/activity/318/prefabs/${name}`);
const IDLE = 'normal';

/**
 * Thirty steps make about 3 seconds for one draw, and forty-five about 4.5 for ten.
 */
const STEP_SECONDS = 0.1;
/** How often the light jumps for one draw, and for ten. */
const STEPS = { one: 30, ten: 45 };

/** A lottery: its cannon, its prizes, and the lights that jump among them. */
export class ZcjbMainLayer extends BigAwardLotteryBaseComponent {
  /** One for each prize. The first is the cannon, whose picture belongs to the page. */
  p_awardIconAry = bindAll(Sprite);
  p_awardNameAry = bindAll(Label);
  p_ligthNodeAry = bindAll(Node);
  p_lastTime = bind(Label);
  p_tip = bind(RichText);
  p_one = bind(Label);
  p_ten = bind(Label);
  p_cannonNameSprite = bind(Sprite);
  /** By tab. */
  p_cannonNameSpriteFrame = bindAll(SpriteFrame);
  p_breakAnimToggle = bind(Toggle);

  private data?: CannonSkinDrawPageInfoResp;
  private isDrawing = false;
  private cannonAnim?: Animation;

  override onLoad(): void {
    this.p_cannonNameSprite.spriteFrame = this.p_cannonNameSpriteFrame[this.viewIndex];
    void this.showCannon();
  }

  override onEnable(): void {
    // Storage holds text, so the choice is compared with 'true'. A player who has chosen nothing
    // yet gets the lights.
    this.p_breakAnimToggle.isChecked = host.storage.getItem(this.skipKey) === 'true';
    // Nothing to play on the first showing, as the cannon is still loading then. `showCannon`
    // starts it itself.
    this.cannonAnim?.play();
    if (!this.data) void this.fetchPage();
  }

  /** The awards come at once then, so the lights must not go on later. */
  override onDisable(): void {
    this.unscheduleAll();
    this.light(-1);
  }

  onClickOne({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    this.draw(false);
  }

  onClickTen({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    this.draw(true);
  }

  onClickRule({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    if (this.data) events.emit(BigAwardLotteryNotify.BIGAWARDLOTTERY_RULE, this.data.rules);
  }

  onClickProp({ target }: ClickEvent, slot: string): void {
    GameUtil.unMadClick(target);
    // The slot comes as text from the button. One beyond the list gives `undefined`, and no panel
    // opens.
    const prize = this.data?.prizeList.at(Number(slot));
    if (prize && scenes.current) void GameUtil.addPropInfoPanel(this, scenes.current, prize.itemId);
  }

  onCheckBreakAnim({ isChecked }: Toggle): void {
    host.storage.setItem(this.skipKey, `${isChecked}`);
  }

  /** The light never stays where it is, and doesn't tell the prize. */
  async showDraw(ten: boolean): Promise<void> {
    // Returning at once lets the turn go straight on to the awards.
    if (this.p_breakAnimToggle.isChecked) return;
    const places = this.p_ligthNodeAry.map((_, index) => index);
    let lit = -1;
    for (let step = 0; step < (ten ? STEPS.ten : STEPS.one); step++) {
      // After place 3 the choice is among the others. At the first step `lit` is -1, which rules
      // out none.
      lit = random.pick(places.filter(place => place !== lit));
      this.light(lit);
      MusicManger.playEffectAt('fish/activity/318/jump');
      await this.wait(STEP_SECONDS);
    }
    this.light(-1);
  }

  private get skipKey(): string {
    // Holds the player's id and the tab, so players who share a device, and the lotteries
    // themselves, keep separate choices.
    return `${ConstantVals.ACTIVITY_318_BREAKANIM_SWITCH}${GameUtil.userInfo.dwUserID}_${this.viewIndex}`;
  }

  private draw(ten: boolean): void {
    if (this.isDrawing) return;
    // Its reply was lost.
    if (!this.data) return void this.fetchPage();
    const { hslLiBao, hslhhLiBao, oneTimesCost, tenTimesCost } = this.data;
    const DJ = ten ? hslhhLiBao : hslLiBao;
    if (!DJ) return;
    // Must be set before the event goes out. The hub may refuse within the `emit` and call
    // `failedCallBack` there and then, and setting it afterwards would block the page for good.
    this.isDrawing = true;
    events.emit(BigAwardLotteryNotify.BIGAWARDLOTTERY_LOTTERY, {
      page: this,
      DJ,
      actType: this.actType,
      ten,
      image: ten ? haishenhaohualibao : haishenlibao,
      drawTimes: ten ? tenTimesCost : oneTimesCost,
      failedCallBack: () => (this.isDrawing = false),
    });
  }

  private async fetchPage(): Promise<void> {
    const data = await this.askLoginData(
      CmdCode.CANNON_SKIN_DRAW_PAGE_INFO,
      buildProto.CannonSkinDrawPageInfoResp,
      buildProto.CannonSkinDrawPageInfoReq,
      { actType: this.actType },
    );
    // Kept as well as shown, so that later visits to the tab don't ask again.
    if (data) this.showPage((this.data = data));
    // A hidden tab asks when it is shown: the replies don't say which lottery they are of.
    else events.once(ConstantVals.LOGINSCUESS, () => this.node.activeInHierarchy && void this.fetchPage(), this);
  }

  private showPage(data: CannonSkinDrawPageInfoResp): void {
    countMinutes(this.p_lastTime, data.actLeftMinutes, minutes => `活动剩余时间:${MathUtil.converMinTime(minutes)}`);
    this.p_one.string = `${data.oneTimesCost}`;
    this.p_ten.string = `${data.tenTimesCost}`;
    this.p_tip.string = `<color=#ebe38f>重复获得永久炮台可折算成<color=#00ff00> ${data.exchangeDiamondCount} </color>绿钻</c>`;
    // Prizes beyond the number of labels are dropped. Slot 0 gets its name here but no picture.
    data.prizeList.slice(0, this.p_awardNameAry.length).forEach(({ itemId, itemName }, slot) => {
      this.p_awardNameAry[slot].string = itemName;
      if (slot > 0) void BackpackManager.setSpriteFrameForItemId(this, itemId, this.p_awardIconAry[slot]);
    });
  }

  /** The cannon arrives, and then idles. */
  private async showCannon(): Promise<void> {
    // A page without a node for this tab simply shows no cannon.
    const holder = this.node.child(`cannonNode${this.viewIndex}`);
    const cannon = holder && (await this.spawn(CANNONS[this.viewIndex], { parent: holder }));
    if (!cannon) return;
    const animation = (this.cannonAnim = cannon.component(Animation));
    // The listener stays on after the arrival, so the end of the idle clip starts it anew.
    animation.setCompleteListener(() => animation.play(IDLE));
    animation.play();
  }

  private light(place: number): void {
    // Lights one place and puts out the others. No index is -1, so that value puts out the lot.
    this.p_ligthNodeAry.forEach((light, index) => (light.active = index === place));
  }
}
