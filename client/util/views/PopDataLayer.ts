import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import type { Component } from '@game/engine';
import type { ViewDescriptor } from './viewsIn';

/** On the root of every open view: what its opener gave it, and what it gives back. */
export class PopDataLayer<Data = unknown, Result = unknown> extends ResourceKeepComponent {
  data = undefined as Data;
  pathData: Pick<ViewDescriptor, 'name' | 'path'> = { name: '', path: '' };
  /** Takes this view away, and no other of its name. A prefab that was not opened as a view has none. */
  leave?: () => void;
  private outData?: Result;

  /**
   * Finds the one on the view that the component is part of, whose descriptor gives data and result their types. A
   * prefab that was not opened as a view gets an empty one.
   */
  static of(component: Component): PopDataLayer<unknown, never>;
  static of<Data, Result>(component: Component, view: ViewDescriptor<Data, Result>): PopDataLayer<Data, Result>;
  static of({ node }: Component): PopDataLayer {
    return node.getComponentInParents(PopDataLayer) ?? node.addComponent(PopDataLayer);
  }

  setOutData(result: Result): void {
    this.outData = result;
  }

  /** Settles when the view is destroyed. */
  getOutData(): Promise<Result | undefined> {
    return new Promise(resolve => this.whenDestroyed(() => resolve(this.outData)));
  }

  /** For the view's own scripts: of several views that each tell something, only this one is over. */
  close(result?: Result): void {
    if (result !== undefined) this.setOutData(result);
    this.leave?.();
  }
}
