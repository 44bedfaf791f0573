import { tones } from '@game/assets/art';
import { colors, Outlined, Rich, type TextProps } from '@game/assets/theme';

/** A line of rich text on the red of a bag. */
export const BagLine = (props: TextProps) => <Rich font="font/display" fontSize={24} wrap={false} {...props} />;

/** The sender's wish. */
export const Wish = (props: TextProps) => (
  <Outlined name="wish" fontSize={28} color={colors.gold} outline={tones.red.edge} size={[330, 40]} {...props} />
);
