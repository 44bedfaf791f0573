import type { HandlerCall, NodeProps, Pair } from '@game/engine';
import { CloseButton, SignButton, tabSizes } from './buttons';
import { grown, Icon, type SpriteProps } from './decoration';
import { Shine } from './Shine';
import { Digits, LEFT, Outlined } from './text';
import { tones, typeSizes, type ToneName } from './tokens';

export const panelSizes = { small: [600, 400], medium: [760, 500], large: [920, 560] } as const;

/** The room that these pictures keep around their plates for the shadow. */
const FRAME_MARGIN = 20;
const TITLE_MARGIN = 10;

const BORDER = 20;
const HEAD = 56;
const TAB_COLUMN = tabSizes.side[0] + 14;

/** Where a panel of that size has its paper, with or without a column of tabs. Spread it: `<Paper {...paperOf(size)} />`. */
export function paperOf([width, height]: Pair, tabs = false): { at: Pair; size: Pair } {
  const column = tabs ? TAB_COLUMN : 0;
  return { at: [column / 2, (BORDER - HEAD) / 2], size: [width - 2 * BORDER - column, height - HEAD - BORDER] };
}

/** Where a panel of that size has its first side tab. */
export const firstTabOf = ([width, height]: Pair): Pair => [
  BORDER + (tabSizes.side[0] - width) / 2,
  (height - tabSizes.side[1]) / 2 - HEAD - 6,
];

export interface PanelProps extends NodeProps {
  title?: string;
  /** Without it there is no close button. */
  onClose?: HandlerCall;
  /** Leaves a column for side tabs to the left of the paper. */
  tabs?: boolean;
  paper?: boolean;
}

/** A view's "frame", "paper", "titlePlate/title" and "close". The view's content follows it as siblings. */
export function Panel({ title, onClose, tabs, paper = true, size = panelSizes.large, children, ...props }: PanelProps) {
  const [width, height] = size;
  return (
    <blocker name="panel" size={size} {...props}>
      <sprite name="frame" spriteFrame="theme/frame" size={grown(size, FRAME_MARGIN)} />
      {paper && <Paper {...paperOf(size, tabs)} />}
      {title !== undefined && <TitlePlate text={title} width={Math.min(460, width * 0.54)} at={[0, height / 2 - 6]} />}
      {onClose && <CloseButton onClick={onClose} at={[width / 2 - 12, height / 2 - 14]} />}
      {children}
    </blocker>
  );
}

/** The golden plate with its "title". */
export const TitlePlate = ({
  text,
  width = 360,
  children,
  ...props
}: SpriteProps & { text?: string; width?: number }) => (
  <sprite name="titlePlate" spriteFrame="theme/title" size={grown([width, 77], TITLE_MARGIN)} {...props}>
    <Shine size={[width - 20, 62]} at={[0, 3]} />
    <Outlined
      name="title"
      text={text}
      fontSize={typeSizes.title}
      outline={tones.gold.ink}
      size={[width - 44, 60]}
      at={[0, 5]}
    />
    {children}
  </sprite>
);

export const Paper = (props: SpriteProps) => <sprite name="paper" spriteFrame="theme/paper" {...props} />;

/** A dark hollow in the frame or over the sea, for light content. */
export const Well = (props: SpriteProps) => <sprite name="well" spriteFrame="theme/well" {...props} />;

/** The ground of a list row: on paper, picked out, or on a dark surface. */
export const Row = ({ look, ...props }: SpriteProps & { look?: 'chosen' | 'dark' }) => (
  <sprite name="row" spriteFrame={look ? `theme/row-${look}` : 'theme/row'} size={[682, 96]} {...props} />
);

/** A coloured, upright tile: a room, an offer, a day. */
export const Card = ({ tone = 'blue', ...props }: SpriteProps & { tone?: ToneName }) => (
  <sprite name="card" spriteFrame={`theme/card-${tone}`} size={[180, 240]} {...props} />
);

/** The ground of a passing message. */
export const Toast = (props: SpriteProps) => (
  <sprite name="toast" spriteFrame="theme/toast" size={[480, 52]} {...props} />
);

type CellProps = SpriteProps & { icon?: string; text?: string; side?: number; dark?: boolean };

/** The frame of one award: "icon" and "cnt". */
export const Cell = ({ icon, text, side = 68, dark, children, ...props }: CellProps) => (
  <sprite name="cell" spriteFrame={dark ? 'theme/cell-dark' : 'theme/cell'} size={[side, side]} {...props}>
    <Icon picture={icon} side={side * 0.76} at={[0, side * 0.05]} />
    <Outlined
      name="cnt"
      text={text}
      fontSize={Math.max(typeSizes.small, Math.round(side / 4.4))}
      outline={dark ? tones.navy.edge : '#5a2b00'}
      size={[side - 10, side / 3]}
      anchor={[1, 0]}
      at={[side / 2 - 5, 2 - side / 2]}
    />
    {children}
  </sprite>
);

type PillProps = SpriteProps & { icon?: string; text?: string; width?: number; onAdd?: HandlerCall };

/** What the player has of something: "icon", "value" and, with `onAdd`, a "plus". */
export const Pill = ({ icon = 'theme/coin', text, width = 200, onAdd, children, ...props }: PillProps) => (
  <sprite name="pill" spriteFrame="theme/pill" size={[width, 36]} {...props}>
    <Icon picture={icon} side={34} at={[20 - width / 2, 0]} />
    <Digits name="value" text={text} anchor={LEFT} at={[42 - width / 2, 0]} size={[width - (onAdd ? 78 : 54), 30]} />
    {onAdd && <SignButton sign="plus" side={44} at={[width / 2 - 10, 0]} onClick={onAdd} />}
    {children}
  </sprite>
);
