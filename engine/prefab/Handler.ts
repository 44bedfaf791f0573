import type { Component } from '../core/Component';
import { guard, log } from '../core/log';
import type { Node } from '../core/Node';
import type { ComponentType } from '../core/registry';

type Method = (...args: never) => unknown;
export type MethodName<T> = { [K in keyof T]-?: T[K] extends Method ? K : never }[keyof T] & string;

/** A method to call, named by text: what buttons, lists and sliders keep. */
export class Handler {
  constructor(
    /** The component is looked for on this node, then upwards. */
    readonly target: Node,
    readonly component: string,
    readonly method: string,
    readonly customData = '',
  ) {}

  static of<T extends Component>(component: T, method: MethodName<T>, customData?: string): Handler {
    return new Handler(component.node, component.constructor.name, method, customData);
  }

  /** Calls the method with these arguments and, behind them, the custom data. */
  emit(...args: unknown[]): void {
    if (!this.target.isValid) return;
    const receiver = this.target.getComponentInParents(this.component);
    const method: unknown = receiver && Reflect.get(receiver, this.method);
    if (typeof method === 'function') guard(this, () => method.call(receiver, ...args, this.customData));
    else log.error(`Nothing answers ${this.toString()}`);
  }

  toString(): string {
    return `${this.component}.${this.method} from "${this.target.path}"`;
  }
}

/** A handler as a prefab writes it. */
export class HandlerCall {
  constructor(
    readonly type: ComponentType,
    readonly method: string,
    readonly customData: string,
  ) {}
}

/** In a prefab: call that method on the nearest component of that class. */
export function call<T extends Component>(type: ComponentType<T>, method: MethodName<T>, customData = ''): HandlerCall {
  return new HandlerCall(type, method, customData);
}
