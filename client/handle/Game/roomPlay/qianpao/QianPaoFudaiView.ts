/*
 * Shows the lucky bag's tab and runs its draws. Enabling it registers the listeners, asks for the
 * page and starts a timer for fresh news; disabling undoes this. The page is kept in _data, whose
 * costs decide which draw buttons work and whose text feeds the chances view. A draw goes through
 * playTurn, which takes the new token count from the reply and plays the bag's animation.
 */
import { HandleMsgPack } from '@game/client/mesgutil/HandleMsgPack';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import { buildProto, CmdCode, type YaoKuNews, type YaoKuPrize, type YaoKuRedPackResp } from '@game/common/proto';
import {
  bind,
  Button,
  type ClickEvent,
  escapeMarkup,
  events,
  Label,
  List,
  Node,
  Prefab,
  RichText,
  Skeleton,
} from '@game/engine';
import { fillChildren } from '../fillChildren';

export const { QIANPAO_GAILV } = viewsIn('fish/game/roomPlay/qianpao/prefabs', {
  QIANPAO_GAILV: typed<string>({ file: 'lotteryProbability', name: 'QIANPAO_GL' }),
});

export const FudaiButton = { mall: '1', chances: '2', ten: '3', once: '4' } as const;

const BROADCAST_SECONDS = 30;

/**
 * Beans are written as the count followed by their name, other prizes as name, " x" and count. The
 * nickname is escaped because the row is parsed as markup, where a "<" in a name could break the
 * line.
 */
function lineOf({ nickname, award }: YaoKuNews): string {
  const { id, count } = award ?? { id: 0, count: 0 };
  const isScore = id === ConstantVals.PROPDATA_LUCKYSCORE;
  const prize = (isScore ? '' : `${BackpackManager.getPropNameForId(id)} x`) + awardCountText(id, count);
  return (
    `<color=#87BBE5>恭喜玩家 </c><color=#FFCA4C>${escapeMarkup(nickname)}</color>` +
    `<color=#87BBE5> 开启妖窟福袋获得</c><color=#FFFF00>${prize}</color><color=#87BBE5>${isScore ? '幸运豆' : ''}</c>`
  );
}

/** The lucky bag: draws for tokens, with its prizes and its latest winners. It listens only while its tab is shown. */
export class QianPaoFudaiView extends WebsocketComponent {
  all_token = bind(Label);
  ten_token = bind(Label);
  once_token = bind(Label);
  /** The bag, which rests in "daiji" and opens in "run". */
  fuDai = bind(Skeleton);
  mask = bind(Node);
  broadCastList = bind(List);
  tenButton = bind(Button);
  onceButton = bind(Button);
  /** Holds the prizes, each a `previewCell`. */
  preview = bind(Node);
  previewCell = bind(Prefab);

  private _broadCastMsgArray: readonly YaoKuNews[] = [];
  private _data?: YaoKuRedPackResp;

  /** Also decides which draws can be afforded. */
  set AllToken(tokens: number) {
    this.all_token.string = String(tokens);
    // Without a page the costs count as Infinity, so both buttons are off. With 50 tokens and
    // costs of 100 and 10, ten draws are off and one is on.
    this.TenBtn = tokens >= (this._data?.tenCost ?? Infinity);
    this.OnceBtn = tokens >= (this._data?.oneCost ?? Infinity);
  }

  set TenToken(cost: number) {
    this.ten_token.string = String(cost);
  }

  set OnceToken(cost: number) {
    this.once_token.string = String(cost);
  }

  set TenBtn(isAffordable: boolean) {
    this.tenButton.interactable = isAffordable;
  }

  set OnceBtn(isAffordable: boolean) {
    this.onceButton.interactable = isAffordable;
  }

  override onEnable(): void {
    // onDisable drops the listeners, so they are registered anew here, before the page is asked
    // for.
    this.listen(CmdCode.YAO_KU_DUO_BAO_RED_PACK, buildProto.YaoKuRedPackResp, this.initView);
    this.listen(CmdCode.YAO_KU_DUO_BAO_BROADCAST, buildProto.BroadCastNewsResp, ({ news }) =>
      this.initBroadCastView(news),
    );
    this.askPage();
    this.schedule(this.requestBroadCastContent, BROADCAST_SECONDS);
  }

  override onDisable(): void {
    HandleMsgPack.getHandleMsgPack().popRegCmdForTarget(this);
    events.targetOff(this);
    this.unschedule(this.requestBroadCastContent);
    this.broadCastList.numItems = 0;
    // A draw may still be running when the tab is left, and its shield must not be there on
    // return.
    this.mask.active = false;
  }

  initView(page: YaoKuRedPackResp): void {
    // Kept before AllToken is set, as that setter reads the costs from it.
    this._data = page;
    this.AllToken = page.tokens;
    this.TenToken = page.tenCost;
    this.OnceToken = page.oneCost;
    this.initAwardsPreView(page.showItems);
    this.initBroadCastView(page.news);
  }

  initAwardsPreView(prizes: readonly YaoKuPrize[]): void {
    fillChildren(
      this.preview,
      prizes,
      () => this.previewCell.instantiate(),
      (cell, { itemId, count }) => cell.component(AwardIconComponent).setIcon(itemId, count),
    );
  }

  initBroadCastView(news: readonly YaoKuNews[]): void {
    // Stored before numItems changes, since setBroadCastContent reads its rows from this array.
    this._broadCastMsgArray = news;
    this.broadCastList.numItems = news.length;
    this.broadCastList.scrollTo(news.length - 1, 2);
  }

  setBroadCastContent(row: Node, index: number): void {
    row.component(RichText).string = lineOf(this._broadCastMsgArray[index]);
  }

  requestBroadCastContent(): void {
    this.sendGameMsg(CmdCode.YAO_KU_DUO_BAO_BROADCAST);
  }

  clickBtnCb(_event: ClickEvent, button: string): void {
    if (button === FudaiButton.ten) this.requestOpenFuDai(10);
    if (button === FudaiButton.once) this.requestOpenFuDai(1);
    if (button === FudaiButton.chances && this._data) open(QIANPAO_GAILV, this._data.propDesc);
    if (button === FudaiButton.mall) GameUtil.openMallFor(ConstantVals.PROPDATA_JINGHUOLIBAO);
  }

  /**
   * The number of draws, 1 or 10, travels as the request's type. The price is not checked here:
   * the buttons are switched off when the tokens do not suffice.
   */
  requestOpenFuDai(times: number): void {
    const draw = request(
      CmdCode.YAO_KU_DUO_BAO_LOTTERY,
      buildProto.YaoKuLotteryResp,
      buildProto.YaoKuLotteryReq,
      { type: times },
      {
        onGameChannel: true,
        awardsOf: ({ awards }) => awards.map(({ itemId, count }) => ({ id: itemId, count })),
      },
    );

    void playTurn(this, draw, {
      shield: this.mask,
      // The reply's token count also switches the draw buttons, before the bag opens. The
      // animation's promise is returned so that playTurn can wait for it.
      show: ({ tokens }) => {
        this.AllToken = tokens;
        events.emit('YAOKUREDPOINT');
        return this.playFuDaiAnimation();
      },
      // An answered draw has already brought the token count, so only an unanswered one asks for
      // the page.
      refresh: wasAnswered => wasAnswered || this.askPage(),
    });
  }

  /**
   * "run" is played to its end before the looping "daiji" takes over; without the wait the opening
   * would be cut short.
   */
  async playFuDaiAnimation(): Promise<void> {
    await this.fuDai.perform('run');
    this.fuDai.setAnimation(0, 'daiji', true);
  }

  private askPage(): void {
    this.sendGameMsg(CmdCode.YAO_KU_DUO_BAO_RED_PACK);
  }
}
