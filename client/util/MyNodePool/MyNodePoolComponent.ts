import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';

/** The base of components on pooled nodes. */
export class MyNodePoolComponent extends ResourceKeepComponent {
  /** The node has come out of its pool again. A new node gets no such call. */
  reuse(): void {}
}
