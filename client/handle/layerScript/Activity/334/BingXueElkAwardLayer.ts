/*
 * Trades an item for a prize on the inherited draw page. The page response supplies the awards to
 * list, the cost of a draw and the number held; showCost turns the cost into labels, icons and the
 * state of the draw button. A draw takes its request from drawOf and its animation from show. The
 * three buttons share one handler, which tells them apart by their custom data.
 */
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import type { Cost } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { type BingXueGiftDrawAwardResp, type BingXueGiftDrawPageResp, buildProto, CmdCode } from '@game/common/proto';
import { Animation, bind, bindAll, Button, type ClickEvent, events, Label, List, scenes, Sprite } from '@game/engine';
import { DrawPage } from '../kit/DrawPage';
import { BingXueViewConstantVals } from './BingXueConstanVals';
import { BingXueConstantVals, BingXueSubContentIndex, BingXueSubMsgMap } from './BingXuePages';

/** The buttons' custom data. */
export const ElkButton = { tasks: '1', draw: '2', rule: '3' } as const;

/** The elk fetches a prize for a key. */
export class BingXueElkAwardLayer extends DrawPage<BingXueGiftDrawPageResp, BingXueGiftDrawAwardResp> {
  keys = bind(Label);
  findKeys = bind(Label);
  props = bindAll(Sprite);
  awardList = bind(List);
  findBtn = bind(Button);
  elk = bind(Animation);

  protected page = BingXueSubMsgMap[BingXueSubContentIndex.ElkAward];
  /**
   * The gift page carries the number of keys held and the main page the red points of the tabs; a
   * draw can change both.
   */
  protected override afterTurn = [CmdCode.BING_XUE_GIFT_PAGE, CmdCode.BING_XUE_MAIN_PAGE];

  clickBtnCb({ target }: ClickEvent, button: string): void {
    GameUtil.unMadClick(target);
    if (button === ElkButton.tasks) events.emit(BingXueConstantVals.SwitchToTag, BingXueSubContentIndex.DongJiRenWu);
    if (button === ElkButton.draw) this.draw();
    // The rule's text comes with the page data, so this button does nothing until that has
    // arrived.
    if (button === ElkButton.rule && this.data) open(BingXueViewConstantVals.ElkAwardLayer, this.data.rule);
  }

  onClickKey(): void {
    if (this.data && scenes.current) void GameUtil.addPropInfoPanel(this, scenes.current, this.data.costItemId);
  }

  protected override get list() {
    return this.awardList;
  }

  protected rowsOf({ showAward }: BingXueGiftDrawPageResp) {
    return showAward;
  }

  protected costOf({ costItemId, costCount, haveCount }: BingXueGiftDrawPageResp) {
    return { id: costItemId, count: costCount, held: haveCount };
  }

  protected showCost({ id, count, held }: Cost): void {
    this.keys.string = `${held}`;
    this.findKeys.string = `x ${awardCountText(id, count)}`;
    // Holding exactly the cost is enough: with a cost of 1, one key leaves the button on and none
    // turns it off.
    this.findBtn.interactable = held >= count;
    for (const icon of this.props) void BackpackManager.setSpriteFrameForItemId(this, id, icon);
  }

  protected drawOf() {
    return request(CmdCode.BING_XUE_GIFT_DRAW, buildProto.BingXueGiftDrawAwardResp, null, undefined, {
      // The response holds one award or none, while a list is wanted; a missing award becomes an
      // empty list, not a list with an undefined entry.
      awardsOf: ({ showAward }) => (showAward ? [showAward] : []),
    });
  }

  protected override show() {
    return this.elk.perform('fetch');
  }
}
