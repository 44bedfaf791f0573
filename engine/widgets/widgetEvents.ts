import type { ClickEvent } from './Button';
import type { EditBox } from './EditBox';
import type { Edge } from './ScrollView';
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
  /** A step of a drag or a glide went to that end or beyond it. */
  scrollToEdge: [edge: Edge];
  /** The finger let go of content that it had pulled beyond that end. */
  bounce: [edge: Edge];
  scrollEnded: [];
  pageTurned: [page: number];

  editingBegan: [box: EditBox];
  textChanged: [box: EditBox];
  editingReturn: [box: EditBox];
  editingEnded: [box: EditBox];

  webLoaded: [];
  /** The page in a web view has sent an address of the view's scheme. */
  webCall: [url: string];
}
