import type { TouchEvents } from '../input/TouchEvent';
import type { WidgetEvents } from '../widgets/widgetEvents';

/** What a node tells its own listeners. */
export interface NodeEvents extends TouchEvents, WidgetEvents {
  /** The node's size or its anchor has changed. */
  sizeChanged: [];
  /** Told only when the colour is not simply the picture's tint. */
  colorChanged: [];
  /** A child came, went, was shown, hidden, resized or reordered: what a layout needs to know. */
  childrenChanged: [];
  /** The node goes back to a pool: whatever still plays on it stops. */
  quieted: [];
}
