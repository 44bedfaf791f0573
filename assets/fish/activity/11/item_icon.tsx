/*
 * An award cell for the returning player's window; clicking it calls the cell's own script.
 */
import { Cell } from '@game/assets/theme';
import { ItemIconScript } from '@game/client/handle/layerScript/playerReturn/ItemIconScript';
import { Button, call } from '@game/engine';

export default (
  <Cell name="item_icon" side={104}>
    <ItemIconScript lb_count="cnt" spr_icon="icon" />
    <Button onClick={call(ItemIconScript, 'onBtnIcon')} />
  </Cell>
);
