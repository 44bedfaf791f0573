import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { getRichText } from '@game/client/util/pure/richText';
import type { Award } from '@game/common/proto';
import type { NoblePrivilege } from '@game/common/proto';
import { Button, type ClickEvent, type Node, RichText, Sprite } from '@game/engine';
import { HonourNobleUtil, NOBLE_PICTURES } from './HonourNobleData';

/** Rests the pressed button for a second. */
export function rest({ target }: ClickEvent): void {
  void GameUtil.onDealBtnStatus(target.component(Button));
}

/** Fills the award cells below a node in their order, and hides the others. A cell's "ui_k" marks what is still to be had. */
export function showAwards(parent: Node, awards: readonly Award[], isFramed = true): void {
  const cells = parent.getComponentsInChildren(AwardIconComponent).map(({ node }) => node);
  GameUtil.setAwardIconComponent(cells, awards);
  for (const frame of cells.map(cell => cell.child('ui_k'))) if (frame) frame.active = isFramed;
}

/** Draws a rank on the children "lv_icon" and "lv_name". */
export function showRank(keeper: ResourceKeepComponent, node: Node, lv: number): void {
  const { icon, display } = HonourNobleUtil.getNobleInfoByLv(lv);
  node.active = icon !== '';
  if (!icon) return;
  void keeper.loadSpriteFrame(icon, node.get('lv_icon', Sprite));
  void keeper.loadSpriteFrame(display, node.get('lv_name', Sprite));
}

export const timesLeftText = (times: number) => `今日剩余${times}次`;

export function setNobleHeadImageByID(id: number, node: Node, keeper: ResourceKeepComponent): void {
  void keeper.loadSpriteFrame(`${NOBLE_PICTURES}head_${id}`, node.component(Sprite));
}

interface PrivilegeFont {
  descColor: string;
  descSize: number;
  paramColor: string;
  paramSize: number;
}

/** Writes the privilege into the row's rich text "desc". */
export function setPrivilegeDesc(row: Node, { type, params }: NoblePrivilege, font: PrivilegeFont): void {
  const line = row.child('desc')?.getComponent(RichText);
  if (!line) return;
  const suffix = params && HonourNobleUtil.getDescBytype(type, params);
  line.string =
    getRichText(HonourNobleUtil.getPrivilegeDescByType(type).desc, font.descColor, font.descSize) +
    (suffix && getRichText(suffix, font.paramColor, font.paramSize));
}
