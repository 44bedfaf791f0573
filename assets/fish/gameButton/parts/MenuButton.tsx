import { MENU_REST } from '@game/client/handle/Game/btn/exit/FanMenu';
import type { TagProps } from '@game/engine';

export const MENU_ART = 'fish/gameButton/res/';

/** Where everything in a set menu waits while the menu is closed. */
export const AT_REST = { at: [MENU_REST.x, MENU_REST.y], autoGrey: false } as const;

export const MenuButton = ({ picture, ...props }: TagProps<'button'> & { picture: string }) => (
  <button spriteFrame={MENU_ART + picture} {...AT_REST} {...props} />
);
