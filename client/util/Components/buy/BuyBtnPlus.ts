import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { bind, Button, Label, Node, type Size, Sprite } from '@game/engine';

/** A button that shows a cost: a prop's icon and a text, both anchored at their left edge, centred as a pair. */
export class BuyBtnPlus extends ResourceKeepComponent {
  icon = bind(Node);
  title = bind(Label);
  /** The text shrinks so that the pair is no wider. */
  limitWidth = 100;
  spaceBetween = 5;

  /** The title's scale while it has room. */
  private _scaleData = 1;

  get BtnComponet(): Button {
    return this.node.getOrAddComponent(Button);
  }

  set BtnTitle(text: string) {
    if (text) this.title.string = text;
  }

  set IconSize({ width, height }: Size) {
    this.iconSprite.sizeMode = 'custom';
    this.icon.setSize(width, height);
    this.arrange();
  }

  /** The icon keeps its size, whatever the picture's. */
  set BtnIcon(propId: number) {
    const sprite = this.iconSprite;
    if (sprite.sizeMode === 'picture') sprite.sizeMode = 'custom';
    void BackpackManager.setSpriteFrameForItemId(this, propId, sprite);
  }

  set BtnInteracTable(interactable: boolean) {
    this.BtnComponet.interactable = interactable;
  }

  set BtnEnableAutoGrayEffect(autoGrey: boolean) {
    this.BtnComponet.autoGrey = autoGrey;
  }

  override onBuilt(): void {
    this._scaleData = this.title.node.scaleX;
    this.title.node.on('sizeChanged', this.arrange, this);
    this.arrange();
  }

  setBtnTitle(text: string): this {
    this.BtnTitle = text;
    return this;
  }

  setBtnIcon(propId: number): this {
    this.BtnIcon = propId;
    return this;
  }

  setBtnInteractable(interactable: boolean, autoGrey?: boolean): this {
    this.BtnInteracTable = interactable;
    return autoGrey === undefined ? this : this.setBtnEnableAutoGrayEffect(autoGrey);
  }

  setBtnEnableAutoGrayEffect(autoGrey: boolean): this {
    this.BtnEnableAutoGrayEffect = autoGrey;
    return this;
  }

  private get iconSprite(): Sprite {
    return this.icon.getOrAddComponent(Sprite);
  }

  private arrange(): void {
    const title = this.title.node;
    const lead = this.icon.width * this.icon.scaleX + this.spaceBetween;
    const wanted = title.width * this._scaleData;
    const granted = Math.min(wanted, this.limitWidth - lead);
    this.icon.x = -(lead + granted) / 2;
    title.x = this.icon.x + lead;
    title.scale = granted < wanted ? granted / title.width : this._scaleData;
  }
}
