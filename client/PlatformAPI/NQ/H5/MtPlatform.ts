/*
 * Adjusts the layout for one web host. The shared table of fixes runs first and the hall then gets
 * further moves, which build on the positions that table has left; other scenes get the shared
 * fixes alone.
 */
import { Widget, type Component, type Node } from '@game/engine';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { FixRightTopUIOnStart } from '../../FixRightTopUIOnStart';
import { cFind } from '../../PlatformUtils';
import { H5Platform } from './H5Platform';

/** The host that installs the global `mt`. Its own bar is wider than those of the mini-game hosts. */
export class MtPlatform extends H5Platform {
  override readonly platformName: string = 'MT_mt';

  isMt(): boolean {
    return true;
  }

  logoScale(node: Node, widget?: Widget | null): void {
    node.y -= 60;
    if (widget) widget.enabled = false;
  }

  fixUIOnStart(name: string, component: Component): void {
    FixRightTopUIOnStart(name, component);
    if (name === ConstantVals.HALLSCENENAME) fixHall(component.node);
  }
}

function fixHall(hall: Node): void {
  const rightLay = cFind('Node_5/rightLay', hall);
  // The shared table has already moved this node by -200, so it ends 400 to the left of its start.
  rightLay.x -= 200;

  const corner = cFind('Node_5/rigthTopNode', hall);
  const cornerWidget = corner.getComponent(Widget);
  // An enabled widget could align the node again and undo the position set next.
  if (cornerWidget) cornerWidget.enabled = false;
  corner.setPosition(372, rightLay.y - 60);

  const notice = cFind('Node_5/top_bg/noticeLayout_Big', hall);
  const noticeWidget = notice.getComponent(Widget);
  if (noticeWidget) noticeWidget.left = 976;
  // Replaces the x of 595 that the shared table has just set.
  notice.setPosition(283, -58);
}
