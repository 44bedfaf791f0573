/*
 * Shows a list of names with their odds, one pair to a row, rendered by `listCall` of the
 * component.
 */
import { LEFT, paperOf, RIGHT, Row, Text } from '@game/assets/theme';
import { Activity416Prob } from '@game/client/handle/layerScript/Activity/416/Activity416Prob';
import { call, type Pair } from '@game/engine';
import { EventPanel } from '../../kit/parts/frames';
import { look } from '../parts/look';

const SIZE: Pair = [600, 500];
/**
 * The list and its rows are measured from the paper inside the panel, so changing SIZE resizes
 * them too.
 */
const [WIDTH, HEIGHT] = paperOf(SIZE).size;

/**
 * The row's edge is at WIDTH / 2 - 12, so both texts stand 28 inside it.
 */
const row = (
  <Row name="odds" size={[WIDTH - 24, 52]}>
    <Text name="name" fontSize={24} anchor={LEFT} at={[40 - WIDTH / 2, 0]} />
    <Text name="prob" fontSize={24} color="#d2521b" anchor={RIGHT} at={[WIDTH / 2 - 40, 0]} />
  </Row>
);

export default (
  <node name="JokerProb">
    <Activity416Prob itemList="list" />
    <EventPanel look={look} title="概率公示" size={SIZE} onClose={call(Activity416Prob, 'clcikCloseCb')}>
      <list name="list" size={[WIDTH - 16, HEIGHT - 20]} gap={6} row={row} render={call(Activity416Prob, 'listCall')} />
    </EventPanel>
  </node>
);
