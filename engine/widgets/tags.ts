import { BlockInput } from '../input/BlockInput';
import { Button } from './Button';
import { Label } from './Label';
import { RichText } from './RichText';
import { Sprite } from './Sprite';

/** The lower-case tags of a prefab: each is a node with these components. */
export const widgetTags = {
  node: [],
  sprite: [Sprite],
  label: [Label],
  richText: [RichText],
  button: [Sprite, Button],
  blocker: [Sprite, BlockInput],
} as const;
