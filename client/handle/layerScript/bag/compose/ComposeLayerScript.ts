/*
 * Shows the stacks that can be composed, the targets that a chosen material leads to and the
 * materials that a target needs, and carries out the composing. It runs in rounds of question and
 * answer: the reloaded pack selects a material, the query about it brings the targets, and picking
 * a target asks again for its needs. Cells and dialogs reach this view through global events, to
 * which onLoad subscribes. Cells are destroyed and rebuilt with the answers, so the selection is
 * kept as ids in the fields. A finished compose reloads the pack and begins the round again.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { rowsIn } from '@game/client/util/pure/nodes';
import { closeViews, tell } from '@game/client/util/shorthands';
import { forPaper } from '@game/client/util/tips/ModalTip';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import {
  buildProto,
  CmdCode,
  type PackageItem,
  type LoginServerQueryCanComposeResp,
  type LoginServerItemComposeResp,
} from '@game/common/proto';
import { type GlobalEvents, bind, bindAll, type ClickEvent, events, Label, Node, Prefab } from '@game/engine';
import { ItemInfoLayerScript } from '../ItemInfoLayerScript';
import type { PropFrameModes } from '../PropFrameModes';
import { PropFrameScript } from '../PropFrameScript';
import { bestFirst, split } from '../stacks';
import { MaterialItemScript } from './MaterialItemScript';
import { SuccessComposeScript } from './SuccessComposeScript';
import { SURE_COMPOSE, SureComposeScript } from './SureComposeScript';

type Target = GlobalEvents['CLICKPROPITEM'][0];

/**
 * Its bok is false, so the compose buttons turn grey and a tap on them is refused.
 */
const NO_TARGET: Target = { id: 0, sonid: 0, bok: false, num: 0 };
/**
 * An answer with this flag brings targets as well as materials. Other answers replace the
 * materials alone.
 */
const ABOUT_MATERIAL = 1;
const TARGET_SCALE = 0.75;

/** How many a button composes. */
export const ComposeCount = { ONE: '0', ALL: '1' } as const;

const cellsOf = (list: Node) => rowsIn(list, PropFrameScript);

function markOnly(list: Node, chosen?: PropFrameScript): void {
  // Without a chosen cell no comparison holds, and all marks are cleared.
  for (const cell of cellsOf(list)) cell.selectSp.node.active = cell === chosen;
}

/** Turns materials into other props. The server knows every recipe; this shows its answers. */
export class ComposeLayerScript extends WebsocketComponent {
  itemComLay = bind(Node);
  propComLay = bind(Node);
  matComLay = bind(Node);
  nameLab = bind(Label);
  emptyNode = bind(Node);
  /** Grey while the materials don't suffice, but they still tell so. */
  composeButtons = bindAll(Node);
  itemPre = bind(Prefab);
  matComPre = bind(Prefab);
  itemInfoPre = bind(Prefab);
  sureComPre = bind(Prefab);
  successComPre = bind(Prefab);

  /**
   * 0 means that no material is chosen yet, and the first stack is then taken.
   */
  private _currItemID = 0;
  private _nBagClickID = 0;
  /** The target that was picked by hand. It is picked again after each rebuilding. */
  private _selectComPropID = 0;
  private target = NO_TARGET;
  /** What the player was asked about. Another target may be chosen before he answers. */
  private order = { target: NO_TARGET, all: false };

  override onLoad(): void {
    const { clickID = 0, nBagClickID = 0 } = PopDataLayer.of(this, ViewConstantVals.COMPOSE).data ?? {};
    this._currItemID = Number(clickID);
    this._nBagClickID = nBagClickID;
    // Answers are handled here and not where the questions are asked, so reload and query can
    // ignore what their sending returns. The listeners have to stand before start sends the first
    // request.
    this.listen(CmdCode.LOGIN_PACK_ITEM_RELOAD, buildProto.LoginServerPackageReloadResp, ({ items }) =>
      this.showMaterials(items),
    );
    this.listen(CmdCode.LOGIN_PACK_QUERY_COMPOSE, buildProto.LoginServerQueryCanComposeResp, this.showRecipe);
    this.listen(CmdCode.LOGIN_PACK_DO_COMPOSE, buildProto.LoginServerItemComposeResp, this.showResult);
    events.on(ConstantVals.CLICKCOMITEM, this.selectMaterial, this);
    events.on(ConstantVals.CLICKPROPITEM, this.pickTarget, this);
    events.on(ConstantVals.CLICKMATITEM, this.describe, this);
    events.on(SURE_COMPOSE, this.compose, this);
  }

  override start(): void {
    GameUtil.globalDataInfo.bShowComposeLayer = true;
    this.reload();
  }

  override onDestroy(): void {
    GameUtil.globalDataInfo.bShowComposeLayer = false;
    // The cache may have shown old counts, and the answer that corrects them may come when the view has closed.
    GameUtil.sendQueryThinPackInfo();
    super.onDestroy();
  }

  onClickCompose(_event: ClickEvent, count: string): void {
    if (!this.target.bok) return tell('您的合成材料不足,无法合成');
    // compose works from this order and not from target, which may have moved on by the time of
    // the confirmation.
    this.order = { target: this.target, all: count === ComposeCount.ALL };
    const { richLab } = this.node.addChild(this.sureComPre.instantiate()).component(SureComposeScript);
    richLab.string = forPaper(
      `<color=#D5BC09>确定合成 </c><color=#00ff00>${this.nameLab.string}</color><color=#000000>?</color>`,
    );
  }

  onClickCloseBtn(): void {
    closeViews(ViewConstantVals.COMPOSE);
  }

  private reload(): void {
    void this.askLoginData(CmdCode.LOGIN_PACK_ITEM_RELOAD, buildProto.LoginServerPackageReloadResp);
  }

  private addCell(list: Node, modes: Partial<PropFrameModes>): PropFrameScript {
    // The modes are on the cell before it is returned, so callers can go straight on to onSetProp.
    return Object.assign(list.addChild(this.itemPre.instantiate()).component(PropFrameScript), modes);
  }

  private showMaterials(items: readonly PackageItem[]): void {
    // Runs over all items, before those that can't be composed are filtered out, so their counts
    // are brought up to date too.
    for (const { id, count } of items) BackpackManager.setUserItemInfo(id, count);
    // One cell for each stack: 250 of an item that stacks to 99 become cells of 99, 99 and 52,
    // numbered from 1 on.
    const stacks = bestFirst(items.filter(({ compose }) => compose)).flatMap(item => {
      const { full, rest } = split(item);
      return [...full, ...rest].map(cnt => ({ id: item.id, cnt }));
    });
    this.itemComLay.destroyAllChildren();
    stacks.forEach(({ id, cnt }, index) =>
      this.addCell(this.itemComLay, { bCompose: true, nComposeClickID: index + 1 }).onSetProp(id, cnt),
    );
    this.emptyNode.active = stacks.length === 0;
    if (stacks.length === 0)
      return this.showRecipe(buildProto.LoginServerQueryCanComposeResp.create({ flag: ABOUT_MATERIAL }));
    // A material that is already chosen, by the opener or before a reload, is asked about with a
    // count of 1. The first stack brings its own count.
    const chosen = this._currItemID === 0 ? stacks[0] : { id: this._currItemID, cnt: 1 };
    // Takes the same way as a tap, but with bClick false, so that selectMaterial keeps the target
    // picked by hand.
    events.emit(ConstantVals.CLICKCOMITEM, { ...chosen, bClick: false, nComposeClickID: this._nBagClickID });
  }

  private selectMaterial({ id, cnt, bClick, nComposeClickID }: GlobalEvents['CLICKCOMITEM'][0]): void {
    this._currItemID = id;
    this._nBagClickID = nComposeClickID;
    if (bClick) this._selectComPropID = 0;
    const stacks = cellsOf(this.itemComLay).filter(({ propID }) => propID === id);
    // The numbered stack may be gone after a compose, or the number may be 0, which no cell has.
    // The first stack of the same prop is marked then.
    markOnly(this.itemComLay, stacks.find(cell => cell.nComposeClickID === nComposeClickID) ?? stacks[0]);
    this.query(id, true, cnt);
  }

  private pickTarget(target: Target): void {
    // Remembered before anything else, so that showTargets finds this target again when the list
    // is rebuilt.
    this._selectComPropID = target.id;
    this.selectTarget(target);
    this.query(target.id, false, target.num);
  }

  /**
   * Changes only what is shown and sends nothing. pickTarget adds the query.
   */
  private selectTarget(target: Target): void {
    this.target = target;
    for (const button of this.composeButtons) GameUtil.setButtonAllChilderGray(button, !target.bok);
    this.nameLab.string = BackpackManager.getItemInfoForID(target.id).sName;
    markOnly(this.propComLay, this.targetCell(target.id));
  }

  private targetCell(id: number): PropFrameScript | undefined {
    return cellsOf(this.propComLay).find(({ propID }) => propID === id);
  }

  private query(itemid: number, flag: boolean, number: number): void {
    this.sendLoginMsg(CmdCode.LOGIN_PACK_QUERY_COMPOSE, buildProto.LoginServerQueryCanComposeReq, {
      itemid,
      flag,
      number,
    });
  }

  /**
   * The answer's itemid becomes the sonid of each target, and compose sends it back as sItemid.
   */
  private showRecipe({ flag, itemid: sonid, parent, child }: LoginServerQueryCanComposeResp): void {
    this.matComLay.destroyAllChildren();
    for (const { itemid, count } of child) {
      const need = this.matComLay.addChild(this.matComPre.instantiate()).component(MaterialItemScript);
      // MaterialItemScript reads both fields in its start, so they are set as soon as the cell is
      // added.
      Object.assign(need, { iconID: itemid, totalCnt: count });
    }
    // Were the targets rebuilt after every answer, a hand-picked one would be picked and queried
    // again each time, and the round would never end.
    if (flag === ABOUT_MATERIAL)
      this.showTargets(parent.map(({ itemid, ok, number }) => ({ id: itemid, sonid, bok: ok, num: number })));
  }

  private showTargets(targets: Target[]): void {
    this.propComLay.destroyAllChildren();
    for (const { id, sonid, bok, num } of targets) {
      // A single target is selected anyway, so its cell gets bClick false and answerTap ignores
      // its taps.
      const modes = {
        bComposeSecondary: true,
        bComposeSecondaryYes: bok,
        sonID: sonid,
        num,
        bClick: targets.length > 1,
      };
      this.addCell(this.propComLay, modes).onSetProp(id, 0, TARGET_SCALE, true);
    }
    // Only a target picked by hand needs a query of its own. For the first one, the materials that
    // came with this answer are left standing. An empty list falls back to NO_TARGET.
    const picked = targets.find(({ id }) => id === this._selectComPropID);
    if (picked) this.pickTarget(picked);
    else this.selectTarget(targets[0] ?? NO_TARGET);
  }

  private describe({ id }: { id: number }): void {
    this.node.addChild(this.itemInfoPre.instantiate()).component(ItemInfoLayerScript).itemID = id;
  }

  private async compose(): Promise<void> {
    // Read before the wait, so an order placed meanwhile can't change this request.
    const { target, all } = this.order;
    const request = { sItemid: target.sonid, itemid: target.id, all, number: target.num };
    await this.askLoginData(
      CmdCode.LOGIN_PACK_DO_COMPOSE,
      buildProto.LoginServerItemComposeResp,
      buildProto.LoginServerItemComposeReq,
      request,
    );
    // Done whatever the answer was. The reloaded pack then overwrites the counts that showResult
    // has worked out.
    this.reload();
  }

  /**
   * Takes only the first of the fetched props. When there is none, made is undefined, nothing is
   * announced, and the consumed materials are still subtracted.
   */
  private showResult({ fetches: [made], consumes }: LoginServerItemComposeResp): void {
    // A player who has closed the view hears of it all the same.
    if (made && !this.node.activeInHierarchy) GameUtil.tellAwards([made]);
    else if (made) this.node.addChild(this.successComPre.instantiate()).component(SuccessComposeScript).show(made);
    if (made?.count > 0) GameUtil.onCheckPropGuide(made.id);
    for (const { itemid, count } of consumes) {
      // Props that the cache doesn't hold are skipped, and a count never drops below zero: 5 owned
      // with 8 consumed leaves 0.
      const owned = BackpackManager.getUserItemInfo(itemid);
      if (owned) BackpackManager.setUserItemInfo(itemid, Math.max(0, owned.nCnt - count));
    }
  }
}
