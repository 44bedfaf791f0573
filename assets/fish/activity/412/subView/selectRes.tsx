/*
 * Lays out the dialog for picking one's own material, from a template and an empty row.
 */
import { Row, TextButton } from '@game/assets/theme';
import { Cell } from '@game/assets/theme';
import { Activity412SelectView } from '@game/client/handle/layerScript/Activity/412/Activity412SelectView';
import { call, type Pair } from '@game/engine';
import { EventPanel } from '../../kit/parts/frames';
import { look } from '../parts/look';

/**
 * Size of a cell and of its tap area.
 */
const SIZE: Pair = [124, 140];

/**
 * The selection frame reaches 9 past the cell on each side. `btn` covers the whole cell, so a tap
 * on the award counts too.
 */
const material = (
  <Row name="item" size={SIZE}>
    <sprite name="selectbox" spriteFrame="theme/chosen" size={[SIZE[0] + 18, SIZE[1] + 18]} active={false} />
    <Cell name="award" side={96} at={[0, 4]} />
    <button name="btn" size={SIZE} onClick={call(Activity412SelectView, 'clickResCb')} />
  </Row>
);

/**
 * `materials` starts empty; the controller gets both it and the template.
 */
export default (
  <node name="selectRes">
    <Activity412SelectView resNode="materials" item={material} />
    <EventPanel look={look} title="自选食材" size={[680, 400]} onClose={call(Activity412SelectView, 'clickClose')}>
      <layout name="materials" gap={14} at={[0, 50]} />
      <TextButton name="sure" text="确定" at={[0, -98]} onClick={call(Activity412SelectView, 'clickSureSelect')} />
    </EventPanel>
  </node>
);
