/*
 * Settles what is visible on the lobby screen from two sides, the feature switches and the mode of
 * the hall. The switches yield a set of nodes that stay off; the rows are packed around them, and
 * showing the bottom again consults the same set. The mode turns groups of nodes on and off and
 * moves the back button. Positions from the prefab are remembered at first use, and later moves
 * are counted from there.
 */
import { MySdk } from '@game/client/sdk/MySdk';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Button, Node, Point } from '@game/engine';
import type { ScreenState } from '../hallEvents';
import { isOn, isPayHidden } from '@game/client/util/shorthands';
import type { HallPrefabNodes } from './HallPrefabNodes';

const SLOT_WIDTH = 115;
const LEFT_BAR_OFFSET = -5;
const BESIDE_ICONS = { x: 94, y: -28 };

/** Decides which buttons of the lobby screen show, and closes the gaps in their rows. */
export class ButtonRows {
  private _setHideBottomBtns = true;
  private switchedOff = new Set<Node>();
  /** Where the prefab has the bars, so that packing again doesn't move them again. */
  private barHomes?: { left: number; right: number };

  private backHome?: Point;

  constructor(private readonly screen: HallPrefabNodes) {}

  onShowBtn(): void {
    const { screen } = this;
    const conditions: [Node, boolean][] = [
      [screen.activityBtn, isOn('feature_room_huodong')],
      [screen.clubBtnNode, isOn('room_isShow_club')],
      [screen.p_shenqiNode, isOn('feature_shenqi')],
      [screen.p_chengjiuNode, isOn('feature_chengjiu')],
      [screen.p_btnGiftShop, GameUtil.getLQShopOpen()],
      ...screen.p_aryGreenDiaNode.map((node): [Node, boolean] => [node, !isPayHidden()]),
    ];
    for (const [node, isShown] of conditions) node.active = isShown;
    // Without this set `setBottomBtnsActive` would bring back a button whose feature is off. It
    // has to be filled before the packing, which skips the same nodes.
    this.switchedOff = new Set(conditions.filter(([, isShown]) => !isShown).map(([node]) => node));
    this.setQzoneSpecialCode();
    this.onMoveBottomBtn();
  }

  setBottomBtnsActive(isShown: boolean): void {
    const { leftBotSp, rightBotSp, botLeftBtnArr, botRightBtnArr } = this.screen;
    this._setHideBottomBtns = isShown;
    for (const { node } of [leftBotSp, rightBotSp, ...botLeftBtnArr, ...botRightBtnArr]) {
      node.active = isShown && !this.switchedOff.has(node);
    }
  }

  /** Leaves in sight what suits the hall's mode. */
  arrange({ bVisible, isSpecView = false, isShowSeasonIcon }: ScreenState): void {
    const { screen } = this;
    // Three cases follow from this: the main area, a special view with the hall visible, and a
    // hidden hall. Only the first goes without the back button.
    const isMain = bVisible && !isSpecView;
    const mainOnly = [screen.rightActListLay, screen.rightTopBtnLayout, screen.backLoginBtn].map(({ node }) => node);
    const entrances = screen.p_specialActivityNode.parent?.parent;
    GameUtil.globalDataInfo.bShowHallAct = bVisible;
    screen.leftActNode.active = bVisible && isOn('feature_roomshortcut_left');
    screen.rightActNode.active = bVisible && isOn('feature_roomshortcut_right');
    screen.backMainBtn.node.active = !isMain;
    this.placeBack(bVisible && isSpecView);
    GameUtil.showHideAryNode(screen.p_mainBottomHideNodeAry, bVisible);
    GameUtil.showHideAryNode(entrances ? [...mainOnly, entrances] : mainOnly, isMain);
    // The season button is touched in this case alone, so leaving the view doesn't hide it here;
    // `onClickBackMain` does that.
    if (isSpecView && isShowSeasonIcon) screen.p_season.active = isOn('feature_season');
  }

  /** Where the left icons stay, the way back stands beside them. */
  private placeBack(isBesideIcons: boolean): void {
    const back = this.screen.backMainBtn.node;
    // Read once, since the button is moved away from this point. Reading it afresh would shift it
    // by another 94 with each call beside the icons.
    const { x, y } = (this.backHome ??= { x: back.x, y: back.y });
    back.setPosition(x + (isBesideIcons ? BESIDE_ICONS.x : 0), y + (isBesideIcons ? BESIDE_ICONS.y : 0));
  }

  /** The QQ-zone host has a service of its own. The row grows from the right, so the gap closes by itself. */
  private setQzoneSpecialCode(): void {
    if (MySdk.ins.getIsQzone()) this.screen.serviceBtn.node.active = false;
  }

  private onMoveBottomBtn(): void {
    const { screen } = this;
    const [leftBar, rightBar] = [screen.leftBotSp.node, screen.rightBotSp.node];
    const homes = (this.barHomes ??= { left: leftBar.x, right: rightBar.x });
    this.pack(screen.topRightBtnArr, screen.topRightBtnNodeArr);
    // With five anchors and three shown buttons two slots are empty, so the left bar lands 225 to
    // the right of its home (2 * 115 - 5) and the right bar 230 to the left of its own.
    leftBar.x = homes.left + SLOT_WIDTH * this.pack(screen.botLeftBtnArr, screen.botLeftBtnNodeArr) + LEFT_BAR_OFFSET;
    rightBar.x = homes.right - SLOT_WIDTH * this.pack(screen.botRightBtnArr, screen.botRightBtnNodeArr);
    // `onShowBtn` has just lit every node whose condition holds, so a bottom that was hidden has
    // to be hidden again.
    this.setBottomBtnsActive(this._setHideBottomBtns);
  }

  /** Answers how many slots stay empty. */
  private pack(buttons: Button[], anchors: Node[]): number {
    const shown = buttons.filter(({ node }) => !this.switchedOff.has(node));
    // There must be at least as many anchors as shown buttons, or the lookup gives `undefined` and
    // throws.
    shown.forEach(({ node }, slot) => (node.position = anchors[slot].position));
    return anchors.length - shown.length;
  }
}
