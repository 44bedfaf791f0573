import { ScrollView } from '@game/engine';
import type { NestableScrollView_Outer } from './NestableScrollView_Outer';

/** A scroll view in a row of another. The drags across its own direction go to the outer one. */
export class NestableScrollView_Inner extends ScrollView {
  /** Rows are used again, so it may be called any number of times. */
  setOuterScrollView({ m_InnerScrollViews: inner }: NestableScrollView_Outer): void {
    if (inner.includes(this)) return;
    inner.push(this);
    this.whenDestroyed(() => inner.splice(inner.indexOf(this), 1));
  }
}
