/*
 * Lays out a supply board whose rows come from one template. Activity328Script gets that template
 * as itemNodePrefab, and the scroll content at rows/view/content to hold the rows. Each row
 * carries its own Item, which gets the row's labels by name and takes the press on the claim
 * button.
 */
import { Icon, LEFT, Row, Text } from '@game/assets/theme';
import { Activity328Script } from '@game/client/handle/layerScript/Activity/328/Activity328Script';
import { ItemAwardsScript as Item } from '@game/client/handle/layerScript/Activity/328/ItemAwardsScript';
import { call } from '@game/engine';
import { Board, BOARD_AREA, Rows } from '../centre/parts/pages';

const WIDTH = BOARD_AREA.size[0];

/**
 * Offsets count from the row's edges: the clock spans 16 to 56 from the left and the time starts
 * at 64, while the claim button's centre stays 82 from the right.
 */
const row = (
  <Row size={[WIDTH, 84]}>
    <Item
      timeLabel="time"
      lq="claim"
      lqSpriteFrame={['fish/activity/328/toCome', 'fish/activity/328/over']}
      awardLabel="name"
      awardIcon="icon"
    />
    <Icon name="clock" picture="fish/activity/centre/steps/clock" side={40} at={[36 - WIDTH / 2, 0]} />
    <Text name="time" fontSize={27} anchor={LEFT} at={[64 - WIDTH / 2, 0]} />
    <Icon side={64} at={[-50, 0]} />
    <Text name="name" fontSize={25} anchor={LEFT} size={[190, 34]} at={[-8, 0]} />
    <button
      name="claim"
      spriteFrame="fish/activity/328/claim"
      at={[WIDTH / 2 - 82, 0]}
      onClick={call(Item, 'clickEvent')}
    />
  </Row>
);

export default (
  <Board type={328} tips="补给船每日准点靠岸，记得按时领取" isUndated>
    <Activity328Script conten="rows/view/content" itemNodePrefab={row} />
    <Rows size={[WIDTH, 350]} at={[0, -59]} />
  </Board>
);
