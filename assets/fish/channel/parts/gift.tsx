import { BUTTON_Y } from '@game/assets/fish/common2/perfab/parts/dialog';
import { Panel, type PanelProps, panelSizes, Paragraph, TextButton } from '@game/assets/theme';
import type { HandlerCall, TagProps } from '@game/engine';

export const CELL_SIDE = 108;
const GAP = 16;
const THREE_CELLS = 3 * CELL_SIDE + 2 * GAP;
/** Shows the edge of a fourth cell, which invites the swipe. */
const MARGIN = 56;

export const SHELF_FIELDS = { p_layout: 'content', p_scrollview: 'shelf' };

/** A row that begins with three cells in its middle. They go into "content". */
export const Shelf = (props: TagProps<'scrollView'>) => (
  <scrollView
    name="shelf"
    size={[THREE_CELLS + 2 * MARGIN, CELL_SIDE + 8]}
    horizontal={false}
    vertical={false}
    {...props}
  >
    <layout name="content" gap={GAP} padding={[MARGIN, 4]} />
  </scrollView>
);

type GiftPanelProps = PanelProps & { tips: string; action: string; onAction: HandlerCall };

/** A line of "tips", a `Shelf` and one button. */
export const GiftPanel = ({ tips, action, onAction, ...props }: GiftPanelProps) => (
  <>
    <Panel size={panelSizes.small} {...props} />
    <Paragraph name="tips" text={tips} fontSize={22} size={[520, 34]} at={[0, 106]} />
    <Shelf at={[0, 20]} />
    <TextButton name="get" text={action} at={[0, BUTTON_Y]} onClick={onAction} />
  </>
);
