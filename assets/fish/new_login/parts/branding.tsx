import { Bar, colors, type SpriteProps, Text, type TextProps, typeSizes } from '@game/assets/theme';
import { Drift } from './Drift';

/** The title, afloat at the same place in all of the first scenes. */
export const Logo = (props: SpriteProps) => (
  <sprite name="logo" spriteFrame="fish/new_login/logo" size={[680, 255]} sizeMode="contain" at={[0, 176]} {...props}>
    <Drift sway={[0, 5]} swaySeconds={4} />
  </sprite>
);

export const SmallPrint = (props: TextProps) => (
  <Text
    font="font/body"
    fontSize={typeSizes.tiny}
    color={colors.foam}
    outline={colors.night}
    outlineWidth={2}
    size={[880, 22]}
    at={[0, -304]}
    {...props}
  />
);

/** The loading bar. Its percentage is the label "progressBar/label". */
export const LoadBar = () => <Bar dark tone="gold" text="" progress={0} size={[720, 28]} at={[0, -222]} />;

/** A dark ground that keeps passing fish out of what is written on it. */
export const Board = (props: SpriteProps) => <sprite name="board" spriteFrame="fish/new_login/board" {...props} />;
