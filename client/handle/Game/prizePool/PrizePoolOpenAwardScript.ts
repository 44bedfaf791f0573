/*
 * Runs one draw from the listed prizes to the closed view. onLoad lays the prizes on the cards and
 * keeps the buttons locked during the shuffle; a pick locks them again, sends the stage to the
 * server and hands playTurn the ways to show and to credit the win. The server alone settles the
 * prize, so reveal rearranges the cards to put it under the one picked. Whether or not a result
 * comes back, the view closes at the end.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { Effect, MusicManger } from '@game/client/util/sound/MusicManger';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { act, bind, bindAll, Button, Label, Node, Prefab, RichText, Sprite } from '@game/engine';
import { layers } from '../layers';
import { PrizePoolAwardItemScript } from './PrizePoolAwardItemScript';
import { amountOf, PoolGuide, type Prize } from './prizes';

/** The cards show their prizes, turn over and are shuffled before one may be picked. */
export const SHUFFLE_SECONDS = 3;
const ADMIRE_SECONDS = 3;
/**
 * Moves and shrinks at once, so it takes half a second, not a whole one.
 */
const TO_SEAT = act.parallel(act.moveTo(0.5, { x: 0, y: -300 }), act.scaleTo(0.5, 0.3));
const MODULE_GUIDE = 2;

/** The prize pool's draw: the player picks one of six cards, and finds the server's prize under it. */
export class PrizePoolOpenAwardScript extends WebsocketComponent {
  btnArray = bindAll(Button);
  iconSpArray = bindAll(Sprite);
  cntLabArray = bindAll(Label);
  showNode = bind(Node);
  openNode = bind(Node);
  openNodeArr = bindAll(Node);
  selectPre = bind(Prefab);
  notSelectPre = bind(Prefab);
  /** The guide's text; its parent is its frame. */
  tipsLab = bind(RichText);

  private _dataInfo: Prize[] = [];
  private _stage = 0;
  private _bGuide = false;
  private _clickIndex = 0;

  override onLoad(): void {
    // Without data there are no prizes, and setPickable then leaves every card locked.
    const { dataInfo = [], stage = 0, bGuide } = PopDataLayer.of(this, ViewConstantVals.PRIZEPOOLAWARD).data ?? {};
    this._dataInfo = dataInfo;
    this._stage = stage;
    if (bGuide) this.showGuideTip();
    this.setPickable(false);
    this._dataInfo.slice(0, this.btnArray.length).forEach((prize, card) => {
      void BackpackManager.setSpriteFrameForItemId(this, prize.id, this.iconSpArray[card]);
      this.cntLabArray[card].string = amountOf(prize);
    });
    this.scheduleOnce(() => this.setPickable(true), SHUFFLE_SECONDS);
  }

  async onClickPai(_event: unknown, card: number | string): Promise<void> {
    // Comes before the request, so a second tap can't send another draw.
    this.setPickable(false);
    this._clickIndex = Number(card);
    layers.buttons()?.autoFire.rest();
    // Tied to the end of this view rather than to the result, so firing also resumes after a
    // refused draw.
    this.whenDestroyed(() => layers.buttons()?.autoFire.resume());
    const draw = request(
      CmdCode.JU_BAO_PEN_RAFFLE,
      buildProto.JuBaoPenRaffleResp,
      buildProto.JuBaoPenRaffleReq,
      { stage: this._stage },
      { onGameChannel: true, awardsOf: ({ winId, winCount }) => [{ id: winId, count: winCount }] },
    );
    const turn = playTurn(this, draw, {
      show: ({ winId, winCount }) => this.reveal({ id: winId, cnt: winCount }),
      credit: GameUtil.creditAwards,
    });
    GameUtil.onSendNewPlayerGuideDone(MODULE_GUIDE, PoolGuide.draw);

    const result = await turn;
    // A refused draw gives no result: the guide isn't ended, but the view still closes.
    if (result) this.endGuide(result.winId);
    PopDataLayer.of(this).close();
  }

  private setPickable(isPickable: boolean): void {
    // A card without a prize stays locked, which is why reveal can rely on a prize at the picked
    // index.
    this.btnArray.forEach((button, card) => (button.interactable = isPickable && card < this._dataInfo.length));
  }

  private showGuideTip(): void {
    const group = GameUtil.globalDataInfo._moduleGuideList?.groupList.find(
      ({ groupId }) => groupId === PoolGuide.group,
    );
    this.tipsLab.string = group?.itemList.find(({ modId }) => modId === PoolGuide.draw)?.text ?? '';
    // The guide counts as running just when its text was found. A missing group, item or text
    // gives an empty string, which also hides the frame.
    this._bGuide = this.tipsLab.string !== '';
    if (this.tipsLab.node.parent) this.tipsLab.node.parent.active = this._bGuide;
  }

  /** The win changes places with what lay under the picked card; one that no card showed just takes that place. */
  private async reveal(won: Prize): Promise<void> {
    const picked = this._clickIndex;
    // A copy, so that _dataInfo keeps its order.
    const prizes = [...this._dataInfo];
    const isWon = ({ id, cnt }: Prize) => id === won.id && cnt === won.cnt;
    // The picked card is tried first, so a prize listed twice isn't swapped needlessly. Otherwise
    // the first match trades places: with card 1 picked and the win at 4, card 4 gets what lay
    // under card 1. At -1 there is no trade, and the picked card's old prize drops out.
    const listedAt = isWon(prizes[picked]) ? picked : prizes.findIndex(isWon);
    if (listedAt >= 0) prizes[listedAt] = prizes[picked];
    prizes[picked] = won;

    this.showNode.active = false;
    this.openNode.active = true;
    prizes.slice(0, this.openNodeArr.length).forEach((prize, card) => {
      const face = (card === picked ? this.selectPre : this.notSelectPre).instantiate();
      this.openNodeArr[card].addChild(face).getComponent(PrizePoolAwardItemScript)?.show(prize);
    });
    // Keeps the picked card above its neighbours while it moves across them.
    this.openNodeArr[picked].zIndex = 1;
    MusicManger.playEffectById(Effect.PROPDROPTIPS);
    // The reveal ends after 3 seconds of rest and half a second of flight, 3.5 in all.
    await this.openNodeArr[picked].perform(act.sequence(act.delay(ADMIRE_SECONDS), TO_SEAT));
  }

  private endGuide(winId: number): void {
    if (!this._bGuide) return;
    GameUtil.onSendNewPlayerGuideDone(MODULE_GUIDE, PoolGuide.draw);
    if (winId === PropId.SPAR) LoginManger.onDealModuleGuide(PoolGuide.spar);
  }
}
