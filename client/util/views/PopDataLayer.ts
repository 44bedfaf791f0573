import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import type { Component } from '@game/engine';
import type { ViewDescriptor } from './viewsIn';
import { closeView } from './viewStack';

/** On the root of every open view: what its opener gave it, and what it gives back. */
export class PopDataLayer<Data = unknown, Result = unknown> extends ResourceKeepComponent {
  data = undefined as Data;
  pathData: Pick<ViewDescriptor, 'name' | 'path'> = { name: '', path: '' };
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

  close(result?: Result): void {
    if (result !== undefined) this.setOutData(result);
    if (this.pathData.name) closeView(this.pathData);
  }
}
