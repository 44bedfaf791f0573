import { Panel, type PanelProps, panelSizes, Paragraph, Rich, Snug } from '@game/assets/theme';
import { LatePicture } from '@game/client/res/LatePicture';
import type { Pair, TagProps } from '@game/engine';
import { EventDress } from './EventDress';

/** Where the text and the buttons of a small panel stand. */
const TEXT_BOX: { at: Pair; size: Pair } = { at: [0, 24], size: [500, 176] };
export const BUTTON_Y = -122;
const HOST_X = -226;

export const dialogText = { fontSize: 26, lineHeight: 38, ...TEXT_BOX } as const;

/** "text" and, hidden, "rich": the dialog shows one of the two. */
export const DialogTexts = (box: Pick<TagProps<'label'>, 'at' | 'size'>) => (
  <>
    <Paragraph name="text" {...dialogText} {...box} />
    <Rich name="rich" active={false} {...dialogText} {...box} />
  </>
);

/**
 * The panel of a question: as high as its `texts`, in the frame of the event that is open. The pup behind it comes late,
 * since a dialog must also open when nothing can be loaded any more.
 */
export const DialogPanel = ({ texts, children, ...props }: PanelProps & { texts: readonly string[] }) => (
  <>
    <sprite name="pup" size={[180, 180]} at={[HOST_X, 204]}>
      <LatePicture path="fish/host/pup" />
    </sprite>
    <Panel size={panelSizes.small} {...props}>
      <Snug texts={texts.map(text => `../${text}`)} />
      <EventDress frame="frame" />
      {children}
    </Panel>
    <sprite name="flippers" size={[126, 36]} at={[HOST_X, 196]}>
      <LatePicture path="fish/host/flippers" />
    </sprite>
  </>
);
