/*
 * Draws one award cell of a voyage task: a button with icon, count and a hidden overlay with a
 * tick for its script to show. The caller's props are spread last, so they can replace the name,
 * size, place or click handler.
 */
import { Icon, Outlined, RIGHT } from '@game/assets/theme';
import { SeaGodTaskRwardItem } from '@game/client/handle/layerScript/seaGodRoad/voyage/SeaGodTaskRwardItem';
import { call, type TagProps } from '@game/engine';

/**
 * Used for the cell and for the shade over it, so the shade covers it exactly.
 */
const SIDE = 76;

/** A `SeaGodTaskRwardItem`. */
export const VoyageAward = (props: TagProps<'button'>) => (
  <button
    name="award"
    spriteFrame="theme/cell"
    size={[SIDE, SIDE]}
    onClick={call(SeaGodTaskRwardItem, 'btnClickItem')}
    {...props}
  >
    <SeaGodTaskRwardItem spr_icon="icon" lb_count="count" spr_gone="gone" />
    <Icon side={58} at={[0, 4]} />
    <Outlined name="count" fontSize={20} outline="#5a2b00" anchor={RIGHT} size={[66, 26]} at={[33, -24]} />
    <node name="gone" active={false}>
      <sprite spriteFrame="theme/round" color="#6b3d14" opacity={105} size={[SIDE, SIDE]} />
      <Icon picture="theme/tick" side={44} />
    </node>
  </button>
);
