import { Icon, Outlined, RIGHT, type SpriteProps } from '@game/assets/theme';
import type { Pair } from '@game/engine';

/** The room of a page below the tabs, and where it lies in the hub. */
export const PAGE_SIZE: Pair = [880, 440];
export const PAGE_AT: Pair = [112, -78];
export const HEAD = { width: PAGE_SIZE[0] - 16, at: [0, PAGE_SIZE[1] / 2 - 38] } as const;

/** A prop's "icon" with its "countLabel". */
export const PropCell = ({ side = 64, children, ...props }: SpriteProps & { side?: number }) => (
  <sprite name="cell" spriteFrame="theme/cell" size={[side, side]} {...props}>
    <Icon side={side * 0.76} at={[0, side * 0.05]} />
    <Outlined
      name="countLabel"
      fontSize={Math.max(18, side / 4)}
      outline="#5a2b00"
      size={[side - 6, 26]}
      anchor={RIGHT}
      at={[side / 2 - 3, 13 - side / 2]}
    />
    {children}
  </sprite>
);

export const propIcon = ({ id }: { id: number }): string => `fish/bag/icon/${id}`;
