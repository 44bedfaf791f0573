/*
 * Builds the button that shows one prop with its picture and count.
 */
import { Icon, Outlined } from '@game/assets/theme';
import { RichManPropView } from '@game/client/handle/Game/miniGames/richMan/RichManPropView';
import { call, type TagProps } from '@game/engine';

/**
 * The given props come last, so a caller can replace the name, size or click.
 */
export const PropCell = (props: TagProps<'button'>) => (
  <button name="prop" size={[66, 66]} onClick={call(RichManPropView, 'onClick')} {...props}>
    <RichManPropView p_sp="icon" p_count="count" />
    <Icon side={48} at={[0, 7]} />
    <Outlined name="count" fontSize={18} at={[0, -20]} />
  </button>
);
