/*
 * Unfolds one entry's list at a time and shifts the entries below to make room. Loading notes
 * where each entry rests and adds the click handlers. A click on an entry or a call of
 * `switchMenu` ends in `menuSet`, which walks all entries from the first to the last, choosing one
 * and leaving the others. Whether a list is open is stored nowhere: it is read from the list's y,
 * so other code must not move the lists.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import {
  act,
  type Action,
  bindAll,
  Button,
  type ClickEvent,
  Handler,
  type Node,
  rgb,
  Sprite,
  SpriteFrame,
} from '@game/engine';
import { AnimationUtil } from '../animation/AnimationUtil';

/** Red, green and blue; empty leaves the colour alone. */
type Channels = readonly number[];

/**
 * Runs when the closing move has ended, so that the list stays visible while it slides away.
 */
const HIDE = act.call(node => (node.active = false));

const childListOf = (entry: Node) => entry.find('childeMask/childNode');
const areaHeightOf = (entry: Node) => entry.child('childeMask')?.height ?? 0;

/**
 * Only the first frame of an array is used; without one the node keeps its picture.
 */
function dress(node: Node, [frame]: readonly SpriteFrame[], color: Channels): void {
  const label = node.child('colorLb');
  if (frame) node.getOrAddComponent(Sprite).spriteFrame = frame;
  if (label && color.length > 0) label.color = rgb(color[0], color[1], color[2]);
}

/**
 * A menu whose entries, its node's children, each unfold the list "childeMask/childNode". A list is closed at the
 * height of its mask, and open right below its entry.
 */
export class DownMenu extends ResourceKeepComponent {
  p_normalSpfAry = bindAll(SpriteFrame);
  p_selectSpfAry = bindAll(SpriteFrame);
  p_normalColorfAry: Channels = [];
  p_selectColorfAry: Channels = [];
  p_childMenuNormalSpfAry = bindAll(SpriteFrame);
  p_childMenuSelectSpfAry = bindAll(SpriteFrame);
  p_childMenuNormalColorfAry: Channels = [];
  p_childMenuSelectColorfAry: Channels = [];
  /** Choosing an entry also calls the own handler of its first child. */
  hasCallDefaultFun = false;

  /** Seconds of every move, and of the ban on clicks. */
  private readonly _animT = 0.2;
  private _initPosYAry: number[] = [];
  private _banClick = false;
  private _currenSelectTarget = -1;

  override onLoad(): void {
    const entries = this.node.children;
    const listen = (node: Node, method: 'onMenuClick' | 'onChildMenuClick') =>
      node.getOrAddComponent(Button).clickEvents.push(Handler.of<DownMenu>(this, method));
    // Later moves count from these resting places, not from where an entry happens to be, so
    // shifts never add up.
    this._initPosYAry = entries.map(entry => entry.y);
    for (const entry of entries) {
      listen(entry, 'onMenuClick');
      for (const child of childListOf(entry)?.children ?? []) listen(child, 'onChildMenuClick');
    }
  }

  /** Opens the list of an entry. If it is open already, it closes. */
  switchMenu(index: number): void {
    this.menuSet(index);
  }

  onMenuClick({ target }: ClickEvent): void {
    const index = this.node.children.indexOf(target);
    // A click on the entry chosen last does nothing; only `switchMenu` can close a list by naming
    // its entry again. The ban lasts as long as a move, because a list halfway matches neither its
    // open nor its closed place.
    if (index === this._currenSelectTarget || this._banClick) return;
    this._banClick = true;
    this.scheduleOnce(() => (this._banClick = false), this._animT);
    this.menuSet(index);
  }

  onChildMenuClick({ target }: ClickEvent): void {
    for (const child of target.parent?.children ?? []) {
      if (child === target) dress(child, this.p_childMenuSelectSpfAry, this.p_childMenuSelectColorfAry);
      else dress(child, this.p_childMenuNormalSpfAry, this.p_childMenuNormalColorfAry);
    }
  }

  private menuSet(index: number): void {
    this._currenSelectTarget = index;
    // Entries down to the chosen one go to their resting places, and those after it drop by the
    // height of its mask. With entries at 0, -60 and -120 and a mask 200 high, opening the first
    // sends the others to -260 and -320. An index that fits no entry closes whatever is open.
    let pushDown = 0;
    this.node.children.forEach((entry, place) => {
      this.moveToY(entry, this._initPosYAry[place] - pushDown);
      if (place === index) pushDown = this.choose(entry);
      else this.leave(entry);
    });
  }

  /** Gives the room that the entry's list takes from now on. */
  private choose(entry: Node): number {
    dress(entry, this.p_selectSpfAry, this.p_selectColorfAry);
    const list = childListOf(entry);
    if (!list) return 0;
    // With a mask 200 high and an entry 60 high, the list is closed at 200 and open at -30.
    const opens = list.y === areaHeightOf(entry);
    if (opens) {
      list.active = true;
      this.moveToY(list, -entry.height / 2);
    } else this.close(entry);
    if (list.children.length > 0) this.chooseChild(list.children[0]);
    return opens ? areaHeightOf(entry) : 0;
  }

  private chooseChild(target: Node): void {
    // `onLoad` appends its handler, so one that the child already had stays first. If the first is
    // `onChildMenuClick`, the child had none of its own, and there is nothing more to call.
    const [handler] = target.getOrAddComponent(Button).clickEvents;
    this.onChildMenuClick({ target });
    if (this.hasCallDefaultFun && handler?.method !== 'onChildMenuClick') handler?.emit({ target });
  }

  private leave(entry: Node): void {
    dress(entry, this.p_normalSpfAry, this.p_normalColorfAry);
    this.close(entry);
  }

  private close(entry: Node): void {
    const list = childListOf(entry);
    // Only a list that is fully open is moved, so closing one that is closed already does nothing.
    if (list?.y === -entry.height / 2) this.moveToY(list, areaHeightOf(entry), HIDE);
  }

  private moveToY(node: Node, y: number, afterwards?: Action): void {
    if (node.y !== y) AnimationUtil.instance.runMovePositionCustom(node, this._animT, { x: node.x, y }, afterwards);
  }
}

declare module '@game/engine' {
  interface NamedComponents {
    DownMenu: DownMenu;
  }
}
