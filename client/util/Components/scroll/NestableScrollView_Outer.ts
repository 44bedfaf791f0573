import { bindAll, type Node, ScrollView } from '@game/engine';
import { NestableScrollView_Inner } from './NestableScrollView_Inner';

/** A scroll view whose rows scroll too. Each drag goes to the innermost view of its direction. */
export class NestableScrollView_Outer extends ScrollView {
  m_InnerScrollViews = bindAll(NestableScrollView_Inner);

  _isHisChild(node: Node, ancestor: Node): boolean {
    return node.isInside(ancestor);
  }
}
