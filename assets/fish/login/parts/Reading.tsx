/*
 * Lays out a document as alternating headings and paragraphs in a scrolling column. Text boxes get
 * a fixed width and a height of zero, so the column's height follows from the text.
 */
import { Paragraph, Text, typeSizes } from '@game/assets/theme';
import type { NodeProps, Pair } from '@game/engine';
import type { Document } from './documents';

const MARGIN = 24;

/** A document that scrolls on a panel's paper. */
export function Reading({ document, size, ...props }: NodeProps & { document: Document; size: Pair }) {
  // Narrower than the column by 24 on both sides: a size of 700 gives lines of 652.
  const width = size[0] - 2 * MARGIN;
  return (
    <scrollView size={[size[0], size[1] - 12]} {...props}>
      <layout name="content" type="column" gap={6} padding={MARGIN / 2} size={[size[0], 0]} autoHeight>
        {document.map(([heading, text]) => (
          <>
            <Text text={heading} fontSize={typeSizes.button} color="#1c6fc8" size={[width, 40]} align="left" />
            <Paragraph text={text} size={[width, 0]} align="left" />
          </>
        ))}
      </layout>
    </scrollView>
  );
}
