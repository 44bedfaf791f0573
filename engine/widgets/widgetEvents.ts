import type { ClickEvent } from './Button';

/** What widgets tell the listeners of their node. */
export interface WidgetEvents {
  click: [event: ClickEvent];
}
