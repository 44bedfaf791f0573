/*
 * Builds the page of level targets as a scrolling list. The layer script gets the row as a
 * template along with the path of the list's content node, and the row's own script handles its
 * progress, awards and claim button.
 */
import { PropFrame } from '@game/assets/fish/common3/propFrame/parts/PropFrame';
import { Bar, LEFT, Outlined, Row, Text, TextButton } from '@game/assets/theme';
import { Activity218BulletItemScript as Item } from '@game/client/handle/layerScript/Activity/218/Activity218BulletItemScript';
import { Activity218BulletLayerScript } from '@game/client/handle/layerScript/Activity/218/Activity218BulletLayerScript';
import { call } from '@game/engine';
import { CLAIM_SIZE } from '../centre/measures';
import { Rows } from '../centre/parts/pages';

/**
 * The caption is a label of its own above the button, so the script can address the two
 * separately.
 */
const row = (
  <Row name="target" size={[656, 97]}>
    <Item
      proLab="progress"
      proProgress="progressBar"
      awardBtn="getBtn"
      btnLab="caption"
      layNode="awards"
      itemPre={<PropFrame />}
    />
    <Text name="progress" fontSize={24} anchor={LEFT} size={[230, 34]} at={[-308, 18]} />
    <Bar size={[226, 22]} at={[-196, -18]} />
    <layout name="awards" gap={6} scale={0.66} anchor={LEFT} at={[-66, 0]} />
    <TextButton name="getBtn" tone="gold" size={CLAIM_SIZE} at={[252, 0]} onClick={call(Item, 'onClickAwardBtn')} />
    <Outlined name="caption" fontSize={26} at={[252, 3]} />
  </Row>
);

/**
 * The path leads into the nodes that Rows builds and must follow any change there.
 */
export default (
  <node name="expNode">
    <Activity218BulletLayerScript itemLay="rows/view/content" itemPre={row} />
    <Rows size={[656, 408]} />
  </node>
);
