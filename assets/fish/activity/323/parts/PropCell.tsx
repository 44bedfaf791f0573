import { Icon, Outlined } from '@game/assets/theme';
import { PropItemScript } from '@game/client/handle/layerScript/Activity/323/PropItemScript';
import { call } from '@game/engine';
import { look } from './look';

/** An award of the celebration's pages. A touch describes it. */
export const PropCell = ({ side = 64 }: { side?: number }) => (
  <button name="prop" spriteFrame="theme/cell" size={[side, side]} onClick={call(PropItemScript, 'clickBtnProp')}>
    <PropItemScript
      spr_bg="."
      spr_icon="icon"
      lb_count="cnt"
      bg_sprframe_list={[`${look}/redCell`, `${look}/goldCell`]}
    />
    <Icon side={side * 0.76} at={[0, side * 0.06]} />
    <Outlined
      name="cnt"
      fontSize={18}
      outline="#5a2b00"
      size={[side - 4, 22]}
      anchor={[1, 0]}
      at={[side / 2 - 1, 2 - side / 2]}
    />
  </button>
);
