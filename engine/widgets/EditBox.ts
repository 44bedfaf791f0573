import { Font } from '../assets/Font';
import type { Color } from '../core/color';
import { Component } from '../core/Component';
import type { TouchEvent } from '../input/TouchEvent';
import { bindOptional } from '../prefab/bind';
import type { Handler } from '../prefab/Handler';
import { addCover, type Spacing } from './boxes';
import { LEAST_TOUCH_SIZE } from './Button';
import { Label } from './Label';
import { closeTextInput, followBox, openTextInput, type TextInput } from './textInput';
import { watch } from './watch';

/** A text that the player types. Labels show it; while it is edited, the page's own input lies in their place. */
export class EditBox extends Component {
  /** Writing it calls no handler. */
  declare string: string;
  declare placeholder: string;
  declare password: boolean;
  /** 0 for no limit. */
  maxLength = 0;
  /** Which keyboard a phone shows. "numeric" also takes digits only. */
  inputMode: 'text' | 'numeric' | 'decimal' | 'tel' | 'email' = 'text';
  multiline = false;

  /** Each is called with (edit box, custom data). */
  onBegin: Handler | null = null;
  onChange: Handler | null = null;
  onReturn: Handler | null = null;
  onEnd: Handler | null = null;

  /** For the children "TEXT_LABEL" and "PLACEHOLDER_LABEL", which are made if a prefab has none. */
  font = bindOptional(Font);
  fontSize = 22;
  textColor: Color = '#ffffff';
  placeholderColor: Color = '#9aa7b5';
  align: 'left' | 'center' | 'right' = 'left';
  padding: Spacing = [14, 6];

  private labels: { text: Label; placeholder: Label } | null = null;
  private input: TextInput | null = null;
  private editing = false;

  static {
    watch(this, { string: '', placeholder: '', password: false }, box => box.show());
  }

  override onBuilt(): void {
    this.labels ??= {
      text: this.labelNamed('TEXT_LABEL', this.textColor),
      placeholder: this.labelNamed('PLACEHOLDER_LABEL', this.placeholderColor),
    };
    this.show();
  }

  override onEnable(): void {
    this.onBuilt();
    this.node.leastTouchSize = LEAST_TOUCH_SIZE;
    this.node.on('touchStart', event => event.stopPropagation(), this);
    this.node.on('touchEnd', this.tapped, this);
  }

  override update(): void {
    if (this.input && this.labels) followBox(this.input, this, this.labels.text);
  }

  override onDisable(): void {
    this.node.targetOff(this);
    this.blur();
  }

  focus(): void {
    if (this.editing || !this.labels || !this.isValid) return;
    this.editing = true;
    this.input = openTextInput(this, this.labels.text);
    this.show();
    this.tell('editingBegan', this.onBegin);
  }

  blur(): void {
    if (!this.editing) return;
    this.editing = false;
    if (this.input) closeTextInput(this.input);
    this.input = null;
    this.show();
    this.tell('editingEnded', this.onEnd);
  }

  /**
   * The limit of the page's own input, which lets the player pass it while he spells a Chinese word. Digits are counted
   * by the edit box instead, once they are sifted out of a pasted text.
   */
  get pageLimit(): number {
    return this.inputMode === 'numeric' ? 0 : this.maxLength;
  }

  /** Sets the text as if the player had typed it. */
  type(text: string): void {
    const allowed = this.inputMode === 'numeric' ? text.replace(/\D/g, '') : text;
    const isLimited = this.maxLength > 0 && !(this.input && this.pageLimit);
    this.string = isLimited ? allowed.slice(0, this.maxLength) : allowed;
    this.tell('textChanged', this.onChange);
  }

  /** Does what the return key does. */
  submit(): void {
    this.tell('editingReturn', this.onReturn);
    this.blur();
  }

  private tapped(event: TouchEvent): void {
    event.stopPropagation();
    this.focus();
  }

  private tell(
    event: 'editingBegan' | 'textChanged' | 'editingReturn' | 'editingEnded',
    handler: Handler | null,
  ): void {
    handler?.emit(this);
    this.node.emit(event, this);
  }

  private labelNamed(name: string, color: Color): Label {
    const given = this.node.child(name)?.getComponent(Label);
    if (given) return given;
    const { font, fontSize, align, multiline } = this;
    const node = addCover(this.node, name, this.padding);
    node.color = color;
    return node.addComponent(Label, {
      font,
      fontSize,
      align,
      wrap: multiline,
      verticalAlign: multiline ? 'top' : 'center',
    });
  }

  private show(): void {
    if (!this.labels) return;
    const { text, placeholder } = this.labels;
    text.string = this.password ? '•'.repeat(this.string.length) : this.string;
    text.node.active = !this.input;
    placeholder.string = this.placeholder;
    placeholder.node.active = this.string === '';
  }
}
