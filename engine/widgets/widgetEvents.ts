import type { ClickEvent } from './Button';
import type { EditBox } from './EditBox';
import type { Slider } from './Slider';
import type { Toggle } from './Toggle';

/** What widgets tell the listeners of their node. */
export interface WidgetEvents {
  click: [event: ClickEvent];
  toggle: [toggle: Toggle];
  slide: [slider: Slider];

  /** The first step of a drag. */
  scrollBegan: [];
  /** The content has moved, for whatever reason. */
  scrolling: [];
  /** A finger, a glide or the wheel has brought the content to its bottom or right end: time for a list's next page. */
  endReached: [];
  scrollEnded: [];
  pageTurned: [page: number];
  /** The finger let go of a page view that it had pulled before its first page (-1) or beyond its last (1). */
  pulledBeyond: [side: -1 | 1];

  editingBegan: [box: EditBox];
  textChanged: [box: EditBox];
  editingReturn: [box: EditBox];
  editingEnded: [box: EditBox];

  webLoaded: [];
  /** The page in a web view has sent an address of the view's scheme. */
  webCall: [url: string];
}
