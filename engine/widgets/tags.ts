import { BlockInput } from '../input/BlockInput';
import { Button } from './Button';
import { EditBox } from './EditBox';
import { Graphics } from './Graphics';
import { Label } from './Label';
import { Layout } from './Layout';
import { List } from './List';
import { Mask } from './Mask';
import { PageIndicator } from './PageIndicator';
import { PageView } from './PageView';
import { ProgressBar } from './ProgressBar';
import { RichText } from './RichText';
import { ScrollView } from './ScrollView';
import { Slider } from './Slider';
import { Sprite } from './Sprite';
import { Toggle } from './Toggle';
import { ToggleGroup } from './ToggleGroup';
import { WebView } from './WebView';

/** The lower-case tags of a prefab: each is a node with these components. */
export const widgetTags = {
  node: [],
  sprite: [Sprite],
  label: [Label],
  richText: [RichText],
  button: [Sprite, Button],
  blocker: [Sprite, BlockInput],
  toggle: [Sprite, Toggle],
  toggleGroup: [ToggleGroup],
  progressBar: [Sprite, ProgressBar],
  slider: [Sprite, Slider],
  editBox: [Sprite, EditBox],
  layout: [Layout],
  mask: [Mask],
  scrollView: [ScrollView],
  list: [ScrollView, List],
  pageView: [PageView],
  pageIndicator: [PageIndicator],
  graphics: [Graphics],
  webView: [WebView],
} as const;
