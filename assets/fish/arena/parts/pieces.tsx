/*
 * Supplies the building blocks that the arena views share: a panel in the arena look, a strip,
 * gold text, a board row and the animated title scene. Strip, Gold and BoardRow set their defaults
 * before spreading the caller's props, so a view can override them.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { colors, LEFT, Outlined, Rays, type SpriteProps } from '@game/assets/theme';
import { Animation, type Clip, ease } from '@game/engine';

/**
 * The look is left out of the accepted props, so callers can't pass another one by mistake.
 */
export const ArenaPanel = (props: Omit<Parameters<typeof EventPanel>[0], 'look'>) => (
  <EventPanel look="fish/arena" {...props} />
);

/**
 * The default name suits templates; a row that is looked up by path must bring its own.
 */
export const Strip = (props: SpriteProps) => <sprite name="row" spriteFrame="fish/arena/indexRes/row" {...props} />;

export const Gold = (props: Parameters<typeof Outlined>[0]) => (
  <Outlined color={colors.gold} outline="#3c0810" {...props} />
);

/** A line of a board: "nick", "detail" and "score". */
export const BoardRow = ({ children, ...props }: SpriteProps) => (
  <Strip size={[780, 54]} {...props}>
    <Outlined name="nick" anchor={LEFT} size={[190, 32]} at={[-200, 0]} />
    <Outlined name="detail" size={[230, 32]} at={[110, 0]} />
    <Gold name="score" fontSize={26} at={[300, 0]} />
    {children}
  </Strip>
);

/**
 * The arms swing in until 0.4. The words wait unseen at three times their size until 0.35, then
 * shrink into place by 0.6, overlapping the end of the swing. The parent fades from 1.9 to 2.2 and
 * takes the rays along.
 */
const STRIKE: Clip = {
  name: 'strike',
  seconds: 2.2,
  nodes: {
    'show/arms': {
      scale: [
        [0, 0],
        [0.4, 1, ease.backOut],
      ],
      angle: [
        [0, -90],
        [0.4, 0, ease.backOut],
      ],
    },
    'show/words': {
      scale: [
        [0, 3],
        [0.35, 3],
        [0.6, 1, ease.backOut],
      ],
      opacity: [
        [0, 0],
        [0.35, 0],
        [0.5, 255],
      ],
    },
    show: {
      opacity: [
        [0, 255],
        [1.9, 255],
        [2.2, 0],
      ],
    },
  },
};

/** Crossed arms, and the words that slam down on them. */
export const Show = ({ words }: { words: string }) => (
  <>
    <Animation clips={[STRIKE]} />
    <node name="show">
      <Rays size={[560, 560]} at={[0, 50]} />
      <sprite name="arms" spriteFrame="fish/arena/show/arms" at={[0, 70]} />
      <sprite name="words" spriteFrame={`fish/arena/show/${words}`} at={[0, -60]} />
    </node>
  </>
);
