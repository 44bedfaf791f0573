import { SpriteFrame } from '../assets/SpriteFrame';
import { clock } from '../core/clock';
import { Component } from '../core/Component';
import { Emitter } from '../core/Emitter';
import { haze } from '../core/haze';
import type { Node } from '../core/Node';
import { isWithinReach } from '../input/hits';
import type { TouchEvent } from '../input/TouchEvent';
import type { BoundAccessors } from '../prefab/bind';
import type { Handler } from '../prefab/Handler';
import { Sprite } from './Sprite';
import { TextWidget } from './text/TextWidget';
import { watch } from './watch';

/** What a click handler gets first: `target` is the button's node. */
export interface ClickEvent {
  readonly target: Node;
}

/** The least side of the square in which a button takes a finger, which can't hit less. */
export const LEAST_TOUCH_SIZE = 72;
const PRESSED_SCALE = 0.95;
const PRESSED_DEPTH = 3;
/** How a button that doesn't sink shows the finger. */
const SHADE = haze('#0a2040', 0.2);

/** Tells of every click before its handlers run: the place for a click sound. */
export const buttons = new Emitter<{ click: [button: Button] }>();

/** Makes its node clickable. Its states show on the node's sprite. */
export class Button extends Component {
  static readonly boundAccessors: BoundAccessors = {
    normalSprite: SpriteFrame,
    pressedSprite: SpriteFrame,
    hoverSprite: SpriteFrame,
    disabledSprite: SpriteFrame,
  };

  /** Called in order with (event, custom data). */
  clickEvents: Handler[] = [];
  /** Whether it sinks under the finger. */
  dips = true;
  /** Asks the game for no click sound. */
  silent = false;
  /**
   * What the button acts on, if its face doesn't say so, or not until a picture has loaded. If the subject changes, it
   * counts as another button for a player who taps on, even if his own press has changed it.
   */
  subject: unknown = null;
  /** A button that isn't interactable still takes its touches, but does nothing. */
  declare interactable: boolean;
  /** Turns grey, with all inside it, while it is not interactable and has no `disabledSprite`. */
  declare autoGrey: boolean;
  /** Null for what the sprite shows anyway. */
  declare normalSprite: SpriteFrame | null;
  declare pressedSprite: SpriteFrame | null;
  declare hoverSprite: SpriteFrame | null;
  declare disabledSprite: SpriteFrame | null;

  /** When it last came to light, by the engine's clock. */
  shownAt = -Infinity;

  private finger: number | null = null;
  private isPressed = false;
  private isHovered = false;
  /** What the sprite showed before a state's picture covered it. */
  private covered: { frame: SpriteFrame | null } | null = null;
  private greyed: (Sprite | TextWidget)[] | null = null;
  /** The haze that each node had before the finger's. */
  private shaded: Map<Node, number> | null = null;

  static {
    const frames = { normalSprite: null, pressedSprite: null, hoverSprite: null, disabledSprite: null };
    watch(this, { interactable: true, autoGrey: true, ...frames }, button => button.showState());
  }

  /** The first handler; writing it replaces them all. */
  get onClick(): Handler | null {
    return this.clickEvents[0] ?? null;
  }

  set onClick(handler: Handler | null) {
    this.clickEvents = handler ? [handler] : [];
  }

  /** What the sprite shows when no state's picture covers it. */
  get restingSprite(): SpriteFrame | null {
    return this.normalSprite ?? this.covered?.frame ?? this.getComponent(Sprite)?.spriteFrame ?? null;
  }

  override onEnable(): void {
    const { node } = this;
    this.shownAt = clock.elapsed();
    node.leastTouchSize = LEAST_TOUCH_SIZE;
    node.on('touchStart', this.press, this);
    node.on('touchMove', this.follow, this);
    node.on('touchEnd', this.lift, this);
    node.on('touchCancel', this.letGo, this);
    node.on('hover', this.hover, this);
  }

  override onDisable(): void {
    this.node.targetOff(this);
    this.node.leastTouchSize = 0;
    this.finger = null;
    this.isPressed = this.isHovered = false;
    this.showState();
  }

  /** Does what a finger would. */
  click(event: ClickEvent = { target: this.node }): void {
    if (!this.interactable) return;
    buttons.emit('click', this);
    this.respond(event);
  }

  protected respond(event: ClickEvent): void {
    for (const handler of this.clickEvents.slice()) handler.emit(event);
    this.node.emit('click', event);
  }

  private press(event: TouchEvent): void {
    event.stopPropagation();
    if (!this.interactable) return;
    this.finger = event.id;
    this.setPressed(true);
  }

  /** Moves go on upwards, so that a scroll view can make a drag of them. */
  private follow({ id, point }: TouchEvent): void {
    if (id === this.finger) this.setPressed(isWithinReach(this.node, point));
  }

  private lift(event: TouchEvent): void {
    const wasHeld = event.id === this.finger;
    this.letGo(event);
    if (wasHeld) this.click({ target: this.node });
  }

  private letGo(event: TouchEvent): void {
    event.stopPropagation();
    if (event.id !== this.finger) return;
    this.finger = null;
    this.setPressed(false);
  }

  private hover(isOver: boolean): void {
    this.isHovered = isOver;
    this.showState();
  }

  private setPressed(isPressed: boolean): void {
    this.isPressed = isPressed;
    this.showState();
  }

  private showState(): void {
    if (this.$life.marked) return;
    const isTouched = this.isPressed && this.interactable;
    const sinks = isTouched && this.dips;
    this.node.dip(sinks ? PRESSED_SCALE : 1, sinks ? PRESSED_DEPTH : 0);
    this.showShade(isTouched && !this.dips && !this.pressedSprite);
    this.showFrame(this.stateFrame ?? this.normalSprite);
    this.showGrey(!this.interactable && this.autoGrey && !this.disabledSprite);
  }

  private get stateFrame(): SpriteFrame | null {
    if (!this.interactable) return this.disabledSprite;
    if (this.isPressed) return this.pressedSprite;
    return this.isHovered ? this.hoverSprite : null;
  }

  /** Shades the button's own ground, or the pictures that make up the button. */
  private showShade(isShaded: boolean): void {
    if (isShaded === (this.shaded !== null)) return;
    const { node } = this;
    const covers = ({ width, height }: Node) => width >= node.width && height >= node.height;
    const grounds = [node, ...node.children].filter(each => each.getComponent(Sprite) && covers(each));
    for (const [each, before] of this.shaded ?? []) each.haze = before;
    this.shaded = isShaded ? new Map(grounds.map(each => [each, each.haze])) : null;
    for (const each of this.shaded?.keys() ?? []) each.haze = SHADE;
  }

  private showFrame(frame: SpriteFrame | null): void {
    const sprite = this.getComponent(Sprite);
    const { covered } = this;
    if (!sprite) return;
    this.covered = frame && (covered ?? { frame: sprite.spriteFrame });
    if (frame) sprite.spriteFrame = frame;
    else if (covered) sprite.spriteFrame = covered.frame;
  }

  /** What was grey for a reason of its own stays so afterwards. */
  private showGrey(grey: boolean): void {
    if (grey === (this.greyed !== null)) return;
    const { node } = this;
    const parts =
      this.greyed ??
      [...node.getComponentsInChildren(Sprite), ...node.getComponentsInChildren(TextWidget)].filter(part => !part.grey);
    for (const part of parts) part.grey = grey;
    this.greyed = grey ? parts : null;
  }
}
