/*
 * Runs the money tree: it asks the server for the page, shows the shakes left, the price and the
 * top award, and answers a press with a shake or with the reason why there is none. Page and shake
 * replies both go through showOffer, which stores `left` and `price`, the two values that decide
 * the next press. A shake is a turn of playTurn, whose award is held back until the animation has
 * had its time. The listener is set in onLoad, before start sends the first request.
 */
import { fishHereOrIn } from '@game/client/handle/layerScript/Activity/centre/taskRooms';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { amountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, open, tell } from '@game/client/util/shorthands';
import { briefTip } from '@game/client/util/tips/briefTip';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { NAMES_BY_CODE, ROOM_NAMES } from '@game/common/data/rooms';
import { buildProto, CmdCode, type MoneyTreePageResp, type MoneyTreeShakeResp } from '@game/common/proto';
import { Animation, bind, bindAll, Button, events, Label, Node, Skeleton } from '@game/engine';

/**
 * The least time in seconds from the start of the shake to the award. A faster reply waits for it,
 * and a slower one prolongs the shake.
 */
export const SHAKE_SECONDS = 4.2;

/**
 * An awardCount of zero or less means no win: the server's message is shown and the score is not
 * touched. Otherwise the score is set to the full total, with the award that `show` had left out.
 */
function handOut({ awardCount, userScore, errMsg }: MoneyTreeShakeResp): void {
  if (awardCount <= 0) return tell(errMsg);
  open(Views.MONEYTREEAWARD, { score: awardCount });
  BackpackManager.refreshHallAllScore(userScore);
}

/** Activity 238: a tree that is shaken for beans, and drops more of them. */
export class MoneyTreeLayerScript extends WebsocketComponent {
  tiemLab = bind(Label);
  letCnt = bind(Label);
  costCnt = bind(Label);
  maxAwardCnt = bind(Label);
  wobbleBtn = bind(Button);
  treeNode = bind(Skeleton);
  goldAniTotalNode = bind(Animation);
  goldAniArrayNode = bindAll(Node);
  tipNode = bind(Node);
  tipLab = bind(Label);

  private rule = '';
  /** The shakes left today, unknown until the page comes. */
  private left?: number;
  private price = 0;
  private roomCode = 44;

  override onLoad(): void {
    this.listen(CmdCode.MONEY_TREE_PAGE, buildProto.MoneyTreePageResp, this.showPage);
    events.on(ConstantVals.MONEYTREEMAININFOREQEVENT, this.askPage, this);
  }

  override start(): void {
    closeViews(Views.ACTIVITY);
    this.askPage();
    GameUtil.queryLoginScore();
  }

  onClickWobble(): void {
    // Before the page has come neither the shakes nor the price are known, so the press is dropped
    // and not logged either.
    if (this.left === undefined) return;
    const { serverScore } = GameUtil.userInfo;
    const hasShakes = this.left > 0;
    if (hasShakes && serverScore >= this.price) return void this.shake();

    // Only refused presses get this far, and they alone are logged below. Missing shakes are told
    // before missing beans. The panel with its buttons is for a player who can still raise his VIP
    // level; the others get a brief tip.
    if (!hasShakes && !GameUtil.canRaiseVip()) {
      briefTip('您今日的摇奖次数已消耗完毕，请明日再来！');
    } else if (!hasShakes) this.showTip('您当前剩余可摇奖次数不足，请明天再来！');
    else GameUtil.offerBeans(this.price, () => this.showTip('当前幸运豆数量不足，请补充幸运豆后再来！'));
    this.sendLoginMsg(CmdCode.MONEY_TREE_SHAKE_LOG);
  }

  /**
   * The panel serves both refusals, so `left` tells them apart: at 0 the shop button opens the
   * top-up, and otherwise the mall for beans.
   */
  onClickTipBtn(_event: unknown, way: 'close' | 'shop' | 'room'): void {
    this.tipNode.active = false;
    // A VIP level brings more shakes.
    if (way === 'shop' && this.left === 0) GameUtil.openTopUp();
    else if (way === 'shop') GameUtil.openMallFor(PropId.SCORE);
    else if (way !== 'close') this.goFishing();
  }

  onClickRule(): void {
    open(Views.MONEYTREERULE, { rule: this.rule });
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  private askPage(): void {
    this.sendLoginMsg(CmdCode.MONEY_TREE_PAGE);
  }

  private showPage(page: MoneyTreePageResp): void {
    this.showOffer(page);
    this.rule = page.playRule;
    this.tiemLab.string = page.actTimeDesc;
    this.roomCode = page.recommendRoomType;
  }

  private showOffer({ leftCount, shakePrice, maxAward }: MoneyTreePageResp | MoneyTreeShakeResp): void {
    this.left = leftCount;
    this.price = shakePrice;
    this.letCnt.string = `${leftCount}`;
    this.costCnt.string = `(${amountText(shakePrice)} / 次) `;
    this.maxAwardCnt.string = `${amountText(maxAward, true)} `;
  }

  private showTip(text: string): void {
    this.tipLab.string = text;
    this.tipNode.active = true;
  }

  private goFishing(): void {
    const [name] = NAMES_BY_CODE.get(this.roomCode) ?? ROOM_NAMES[0];
    if (!GameUtil.getRoomInfoForName(name)) return;
    closeViews(Views.PLAYERRETURN);
    fishHereOrIn(name);
  }

  private async shake(): Promise<void> {
    let shaken: Promise<unknown> | undefined;
    const reply = await playTurn(this, request(CmdCode.MONEY_TREE_SHAKE, buildProto.MoneyTreeShakeResp), {
      prelude: () => {
        this.showShaking(true);
        // The time counts from here and not from the reply, so what has passed when `show` runs is
        // not waited for again.
        shaken = this.wait(SHAKE_SECONDS);
      },
      // With 10,000 beans, a price of 10,000 and an award of 15,000, the reply's userScore is
      // 15,000. The score shows 0 now, and handOut raises it to 15,000.
      show: ({ awardCount, userScore }) => {
        // The price leaves the score at once, and the award joins it when the gold has fallen.
        if (awardCount > 0) BackpackManager.refreshHallAllScore(userScore - awardCount);
        return shaken;
      },
      present: (_, result) => handOut(result),
      // An answer carries the new offer itself, which is shown below. Without one the page is
      // asked for again, as the shakes left are then uncertain.
      refresh: wasAnswered => wasAnswered || this.askPage(),
    });
    // The tree has not begun to shake.
    if (!shaken) return;
    // This must also happen when no reply came, or the button would stay disabled.
    this.showShaking(false);
    if (reply) this.showOffer(reply);
  }

  private showShaking(isShaking: boolean): void {
    this.wobbleBtn.interactable = !isShaking;
    this.treeNode.setAnimation(0, isShaking ? 'shake' : 'normal', !isShaking);
    for (const gold of this.goldAniArrayNode) gold.active = isShaking;
    if (isShaking) this.goldAniTotalNode.play('yqs_new');
    else this.goldAniTotalNode.stop();
  }
}
