/*
 * Keeps the tick and the ban of a box as two flags, and shows one status that is derived from
 * them. The `status` setter does the drawing, and the other setters go through it when the status
 * has to change. A click ticks nothing here: it is handed to `callClickEvent`, whose owner
 * decides.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bind, bindAll, type ClickEvent, Label, Sprite, SpriteFrame } from '@game/engine';

enum CheckBoxStatus {
  Normal = 0,
  Checked = 1,
  Disabled = 2,
}

/** One box of a `CheckBoxList`. Its lists have an entry for each status. */
export class CheckBoxItem extends ResourceKeepComponent {
  spr_item = bind(Sprite);
  spr_frame_arr = bindAll(SpriteFrame);
  lb_arr = bindAll(Label);
  spr_title_arr = bindAll(Sprite);
  callClickEvent: ((event: ClickEvent) => void) | null = null;

  private _status = CheckBoxStatus.Normal;
  private _title = '';
  private _isChecked = false;
  private _disabled = false;

  get status(): CheckBoxStatus {
    return this._status;
  }

  set status(status: CheckBoxStatus) {
    this._status = status;
    this.spr_item.spriteFrame = this.spr_frame_arr[status] ?? this.spr_item.spriteFrame;
    for (const titles of [this.lb_arr, this.spr_title_arr])
      titles.forEach(({ node }, index) => (node.active = index === status));
  }

  get isChecked(): boolean {
    return this._isChecked;
  }

  set isChecked(isChecked: boolean) {
    this._isChecked = isChecked;
    // Unticking resets only a `Checked` status, so a disabled box that loses its tick still looks
    // disabled.
    if (isChecked) this.status = CheckBoxStatus.Checked;
    else if (this.status === CheckBoxStatus.Checked) this.status = CheckBoxStatus.Normal;
  }

  get disabled(): boolean {
    return this._disabled;
  }

  set disabled(disabled: boolean) {
    // The tick outlives the ban: a ticked box that is disabled and then enabled returns to
    // `Checked`.
    const usable = this._isChecked ? CheckBoxStatus.Checked : CheckBoxStatus.Normal;
    this._disabled = disabled;
    this.status = disabled ? CheckBoxStatus.Disabled : usable;
  }

  get title(): string {
    return this._title;
  }

  set title(title: string) {
    this._title = title;
    if (title) for (const label of this.lb_arr) label.string = title;
  }

  clickEvent(event: ClickEvent): void {
    // A ticked box swallows the click, so clicking can't untick it.
    if (this.status === CheckBoxStatus.Normal) this.callClickEvent?.(event);
  }
}
