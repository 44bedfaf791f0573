export type SwitchableButton =
  | 'activityNode'
  | 'onileBtn'
  | 'prizepoll'
  | 'uiVisiblBtn'
  | '347GiftNode'
  | 'discountGfitNode';

/** Which of the switchable buttons the current room shows. The room scene fills it while it loads. */
export class VisibleBtnSharedData {
  static readonly visibleBtn = new Map<SwitchableButton, boolean>();

  static resetState(): void {
    this.visibleBtn.clear();
  }

  /** A button that the room doesn't mention isn't hidden. */
  static hides(button: SwitchableButton): boolean {
    return this.visibleBtn.get(button) === false;
  }
}
