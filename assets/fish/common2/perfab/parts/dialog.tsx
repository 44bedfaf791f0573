import { Paragraph, Rich } from '@game/assets/theme';
import type { Pair, TagProps } from '@game/engine';

/** Where the text and the buttons of a small panel stand. */
const TEXT_BOX: { at: Pair; size: Pair } = { at: [0, 24], size: [500, 176] };
export const BUTTON_Y = -122;

export const dialogText = { fontSize: 26, lineHeight: 38, ...TEXT_BOX } as const;

/** "text" and, hidden, "rich": the dialog shows one of the two. */
export const DialogTexts = (box: Pick<TagProps<'label'>, 'at' | 'size'>) => (
  <>
    <Paragraph name="text" {...dialogText} {...box} />
    <Rich name="rich" active={false} {...dialogText} {...box} />
  </>
);
