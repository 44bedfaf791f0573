/*
 * Turns nodes into numbered check boxes and moves the tick between them. On load the boxes are
 * taken from the scene or made from the prefab, and either way `initBox` names each one, dresses
 * it and hooks up its click. A click then runs through `choose`, which moves the tick before it
 * tells `click_event`. Titles and the default ban are only stored when set, and reach a box when
 * it is set up.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bindAll, bindOptional, type ClickEvent, type Handler, log, Node, Prefab, Sprite } from '@game/engine';
import { CheckBoxItem } from './CheckBoxItem';

export enum CheckBoxLoadType {
  /** The boxes stand in the prefab. */
  Static = 1,
  /** The boxes are made from `item_prefab`. */
  Dynamic = 2,
}

const NAME_PREFIX = 'cboxitem_';

function isUsable(number: number): boolean {
  // Written as a negation so that NaN is refused as well as a negative number; 0 passes.
  if (!(number >= 0)) log.error('the number set the wrong::', number);
  return number >= 0;
}

/** Boxes of which exactly one is ticked. */
export class CheckBoxList extends ResourceKeepComponent {
  load_type = CheckBoxLoadType.Static;
  item_list = bindAll(Node);
  item_prefab = bindOptional(Prefab);
  item_count = 0;
  item_titles: readonly string[] = [];
  default_index = 0;
  default_disabled = false;
  /** Called with (click event, index). */
  click_event: Handler | null = null;
  /** A mark for each box, such as "taken". */
  spr_gone_list = bindAll(Sprite);

  private _curIndex = 0;

  get curIndex(): number {
    return this._curIndex;
  }

  /** Ticks nothing: `defaultIndex` does. */
  set curIndex(index: number) {
    if (isUsable(index)) this._curIndex = index;
  }

  get itemList(): Node[] {
    return this.item_list;
  }

  set itemList(boxes: Node[]) {
    this.item_list = boxes;
    boxes.forEach((box, index) => this.initBox(box, index));
  }

  get itemCount(): number {
    return this.item_count;
  }

  /** Makes the boxes that are missing; those beyond the count stay. */
  set itemCount(count: number) {
    if (!isUsable(count) || !this.item_prefab) return;
    this.item_count = count;
    // Boxes that exist are set up again too, so the tick returns to the default: with box 2 chosen
    // and a default of 0, box 0 is ticked afterwards.
    for (let index = 0; index < count; index++)
      this.initBox((this.item_list[index] ??= this.node.addChild(this.item_prefab.instantiate())), index);
  }

  get itemTiles(): readonly string[] {
    return this.item_titles;
  }

  /**
   * Set these before `itemList` or `itemCount`, since boxes that are already set up keep their old
   * titles.
   */
  set itemTitles(titles: readonly string[]) {
    this.item_titles = titles;
  }

  get defaultIndex(): number {
    return this.default_index;
  }

  set defaultIndex(index: number) {
    if (!isUsable(index)) return;
    this.default_index = index;
    this.tick(index);
  }

  get defaultDisabled(): boolean {
    return this.default_disabled;
  }

  /** Applies only to the boxes that are set up from now on. */
  set defaultDisabled(disabled: boolean) {
    this.default_disabled = disabled;
  }

  override onLoad(): void {
    if (this.load_type === CheckBoxLoadType.Static) this.itemList = this.item_list;
    else this.itemCount = this.item_count;
  }

  setSprGone(index: number, show = false): void {
    const mark = isUsable(index) && this.spr_gone_list[index];
    if (mark) mark.node.active = show;
  }

  getItemIndex(name: string): number {
    // "cboxitem_12" gives 12; a name without the prefix gives -1.
    const start = name.lastIndexOf(NAME_PREFIX);
    return start < 0 ? -1 : Number.parseInt(name.slice(start + NAME_PREFIX.length));
  }

  private initBox(node: Node, index: number): void {
    const box = node.getOrAddComponent(CheckBoxItem);
    node.name = NAME_PREFIX + index;
    box.isChecked = index === this.default_index;
    // Must come after the tick: ticking sets the status to `Checked`, which would cover a ban that
    // was set first.
    box.disabled = this.default_disabled;
    box.title = this.item_titles[index] ?? box.title;
    box.callClickEvent = event => this.choose(event, index);
    if (box.isChecked) this._curIndex = index;
  }

  private choose(event: ClickEvent, index: number): void {
    this.tick(index);
    this.click_event?.emit(event, index);
  }

  private tick(chosen: number): void {
    this.item_list.forEach((node, index) => (node.getOrAddComponent(CheckBoxItem).isChecked = index === chosen));
    // The default may be set before there are boxes. The current index then stays as it is, and
    // `initBox` sets it once the default box is made.
    if (chosen < this.item_list.length) this._curIndex = chosen;
  }
}

declare module '@game/engine' {
  interface NamedComponents {
    CheckBoxList: CheckBoxList;
  }
}
