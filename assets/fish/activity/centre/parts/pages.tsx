import { Float } from '@game/assets/fish/room/parts/motion';
import { colors, LEFT, Outlined, Paper, SignButton, Text, type TextProps } from '@game/assets/theme';
import { Host } from '@game/assets/widgets/parts/host';
import type { Children, HandlerCall, NodeProps, Pair } from '@game/engine';
import { PAGE_SIZE } from '../measures';

/** The middle and the width of the column in which a poster has its words. */
export const COLUMN_X = -135;
export const COLUMN_WIDTH = 404;

/** What a board leaves for its list. */
export const BOARD_AREA: { at: Pair; size: Pair } = { at: [0, -42], size: [700, 316] };

export const ITEM_INFO = 'fish/compose/ItemInfo';

interface PageProps extends NodeProps {
  /** Names the folder of its pictures. */
  type: number | string;
  /** It has no line "time" for its dates. */
  isUndated?: boolean;
}

const pictureOf = (type: PageProps['type'], name: string) => `fish/activity/${type}/poster/${name}`;

const Dates = ({ y }: { y: number }) => (
  <layout name="dates" align="center" at={[0, y]}>
    <Outlined text="活动时间:" color={colors.gold} />
    <Outlined name="time" />
  </layout>
);

/** The root of a page that `posterArt` has drawn, or `livingPosterArt` if its hero lives. */
export const Poster = ({ type, isUndated, heroLives, children, ...props }: PageProps & { heroLives?: boolean }) => (
  <node name={`${type}Node`} size={PAGE_SIZE} {...props}>
    <sprite name="ground" spriteFrame={pictureOf(type, 'ground')} />
    {heroLives ? (
      <Host layers={`fish/activity/${type}/poster/host`} at={[196, -24]} scale={1.12} />
    ) : (
      <sprite name="hero" spriteFrame={pictureOf(type, 'figure')} at={[208, 0]}>
        <Float />
      </sprite>
    )}
    {!isUndated && <Dates y={-214} />}
    {children}
  </node>
);

export const Slogan = (props: TextProps) => (
  <Outlined fontSize={30} size={[COLUMN_WIDTH, 42]} at={[COLUMN_X, 86]} {...props} />
);

export const BoardTitle = ({ type, ...props }: PageProps) => (
  <sprite name="title" spriteFrame={pictureOf(type, 'title')} anchor={LEFT} at={[-350, 198]} {...props} />
);

/** The root of a page that `boardArt` has drawn, with a line of "tips" under its title. */
export const Board = ({
  type,
  title,
  tips,
  tipsTitle,
  isUndated,
  children,
  ...props
}: PageProps & { title?: Children; tips?: string; tipsTitle?: string }) => (
  <node name={`${type}Node`} size={PAGE_SIZE} {...props}>
    <sprite name="ground" spriteFrame={pictureOf(type, 'ground')} />
    <sprite name="hero" spriteFrame={pictureOf(type, 'figure')} at={[256, 166]}>
      <Float y={166} />
    </sprite>
    {title ?? <BoardTitle type={type} />}
    <layout gap={8} align="center" anchor={LEFT} at={[-342, 143]}>
      {tipsTitle !== undefined && <Outlined text={tipsTitle} fontSize={21} color={colors.gold} />}
      <Outlined name="tips" text={tips} fontSize={21} anchor={LEFT} size={[tipsTitle ? 350 : 440, 30]} />
    </layout>
    {!isUndated && <Dates y={-221} />}
    {children}
  </node>
);

/** Leads to a board's rules. It has its place in the corner below the list. */
export const BoardHelp = (props: { onClick: HandlerCall }) => (
  <SignButton sign="help" side={38} at={[328, -220]} {...props} />
);

/** A hidden sheet of paper over a whole page, with a heading and a button that leads back. */
export const Sheet = ({ title, onBack, children, ...props }: NodeProps & { title?: string; onBack: HandlerCall }) => (
  <blocker size={PAGE_SIZE} active={false} {...props}>
    <Paper size={PAGE_SIZE} />
    <Text name="heading" text={title} fontSize={34} at={[0, 196]} />
    <SignButton name="back" sign="left" side={56} at={[-310, 196]} onClick={onBack} />
    {children}
  </blocker>
);

/** A column that scrolls; its layout is "rows/view/content". */
export const Rows = (props: NodeProps) => (
  <scrollView name="rows" {...props}>
    <layout name="content" type="column" gap={6} />
  </scrollView>
);
