import { Icon, Shine, type SpriteProps } from '@game/assets/theme';

/** The picture of a pack's chest, with a light that passes over its body: the lid stands open. */
export const Chest = ({ side, ...props }: SpriteProps & { picture: string; side: number }) => (
  <Icon side={side} {...props}>
    <Shine size={[0.6 * side, 0.28 * side]} at={[0, -0.18 * side]} />
  </Icon>
);
