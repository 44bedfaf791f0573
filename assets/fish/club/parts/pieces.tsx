import { EventPanel, Figure } from '@game/assets/fish/activity/kit/parts/frames';
import {
  BACKDROP_SIZE,
  CloseButton,
  colors,
  Dim,
  grown,
  Icon,
  Outlined,
  Rich,
  Text,
  TextButton,
  type TextProps,
} from '@game/assets/theme';
import { ClubView } from '@game/client/handle/layerScript/club/ClubView';
import { call, type Children, type HandlerCall, type NodeProps, type Pair } from '@game/engine';

export const look = 'fish/club';
export const RES = 'fish/club/res/';
export const CONTRIBUTION = 'fish/bag/icon/-2';
export const BEANS = 'fish/bag/icon/-1';

/** The harbour over the whole screen, with the club's name board and the close button. */
export const Harbour = ({ onClose, children }: { onClose: HandlerCall; children?: Children }) => (
  <blocker name="harbour" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
    {children}
    <sprite name="title" spriteFrame={`${look}/look/title`} at={[-61, 266]} />
    <CloseButton at={[520, 272]} onClick={onClose} />
  </blocker>
);

/** A view's panel, whose close button closes the view. Its children count from the middle of the paper. */
export const ClubPanel = (props: NodeProps & { title: string; onClose?: HandlerCall }) => (
  <EventPanel look={look} onClose={call(ClubView, 'onClickClose')} {...props} />
);

/** The dark ground of light texts. */
export const Board = (props: NodeProps) => <blocker name="board" spriteFrame={`${RES}board`} {...props} />;

export const Band = (props: NodeProps) => <sprite name="band" spriteFrame={`${look}/look/band`} {...props} />;

export const Chosen = ({ size }: { size: Pair }) => (
  <sprite name="chosen" spriteFrame="theme/chosen" size={grown(size, 10)} active={false} />
);

/** The captain says something, in the rich text "words". The buttons are its children. */
export const Notice = ({ title = '提示', text, children }: { title?: string; text?: string; children?: Children }) => (
  <node name="notice" at={[-50, 0]}>
    <EventPanel look={look} title={title} size={[660, 380]}>
      <Board size={[596, 196]} at={[0, 42]} />
      <Rich
        name="words"
        text={text}
        color={colors.white}
        fontSize={24}
        lineHeight={38}
        align="center"
        size={[560, 176]}
        at={[0, 42]}
      />
      {children}
    </EventPanel>
    <Figure look={look} scale={0.8} at={[400, -60]} />
  </node>
);

export const Answer = ({ x = 0, ...props }: Parameters<typeof TextButton>[0] & { x?: number }) => (
  <TextButton name="sure" text="确定" at={[x, -106]} {...props} />
);

/** Lies hidden over a view until its script shows it. */
export const Overlay = ({ children, ...props }: NodeProps) => (
  <node active={false} {...props}>
    <Dim size={[1600, 900]} />
    {children}
  </node>
);

interface TableProps {
  size: Pair;
  at?: Pair;
  /** The headings with their x. */
  columns: Record<string, number>;
  /** Read while there is no row, since the first row covers it. */
  empty?: string;
}

const HEAD = 42;

export const Headings = ({ width, y, columns }: Pick<TableProps, 'columns'> & { width: number; y: number }) => (
  <Band size={[width, HEAD]} at={[0, y]}>
    {Object.entries(columns).map(([text, x]) => (
      <Outlined text={text} fontSize={20} outline="#35150c" at={[x, 2]} />
    ))}
  </Band>
);

/** Headings over a scroll view "table", whose rows go into "rows". */
export const Table = ({ size: [width, height], at, columns, empty }: TableProps) => (
  <node name="tableFrame" at={at}>
    <Headings width={width} y={(height - HEAD) / 2} columns={columns} />
    {empty !== undefined && <Text name="empty" text={empty} color={colors.faded} at={[0, height / 2 - HEAD - 34]} />}
    <scrollView name="table" size={[width, height - HEAD - 4]} at={[0, -HEAD / 2 - 2]}>
      <layout name="content" type="column">
        <layout name="rows" type="column" gap={4} />
      </layout>
    </scrollView>
  </node>
);

/** A text in a table's row. */
export const Entry = ({ x, width = 130, ...props }: TextProps & { x: number; width?: number }) => (
  <Text font="font/body" fontSize={20} size={[width, 30]} at={[x, 0]} {...props} />
);

/** A player's "vip" badge and, to its right, his "name". */
export const Who = ({ x }: { x: number }) => (
  <>
    <Icon name="vip" size={[62, 28]} at={[x - 66, 0]} />
    <Entry name="name" x={x + 36} align="left" />
  </>
);
