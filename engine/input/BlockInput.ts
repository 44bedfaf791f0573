import { Component } from '../core/Component';
import type { TouchEvent } from './TouchEvent';

const BLOCKED = ['touchStart', 'touchMove', 'touchEnd', 'touchCancel', 'wheel'] as const;

const stop = (event: TouchEvent) => event.stopPropagation();

/** Keeps touches on its node from all that lies beneath or around it. Its own children work. */
export class BlockInput extends Component {
  override onEnable(): void {
    for (const name of BLOCKED) this.node.on(name, stop, this);
  }

  override onDisable(): void {
    this.node.targetOff(this);
  }
}
