/*
 * Builds the bounty row that both the free page and the order page use for their lists. With
 * `givesPoints` the row has two award cells, the prop at x = 96 and the points at 174; without it
 * the prop takes the place at 174. The names in `awardNodeArr` follow the same flag, so the script
 * is not handed a node that the row lacks.
 */
import { PropFrame } from '@game/assets/fish/common3/propFrame/parts/PropFrame';
import { Bar, Caption, Icon, LEFT, Outlined, Row, Text } from '@game/assets/theme';
import { FreeRewardItem } from '@game/client/handle/layerScript/Activity/315/SubContents/FreeRewardItem';
import { call, type Pair } from '@game/engine';
import { look } from './look';

/**
 * Fits the lists' 744 by 314 view: three rows and two gaps of 6 take 3 * 92 + 2 * 6 = 288.
 */
const ROW_SIZE: Pair = [736, 92];
/**
 * Fixed for every state, though the button's picture is one of four.
 */
const BUTTON_SIZE: Pair = [126, 54];
/**
 * Side of the points cell, which is drawn at full scale, unlike the prop frame beside it.
 */
const CELL_SIDE = 68;

/** A `FreeRewardItem`, on the free page with a cell for activity points. */
export const BountyRow = ({ givesPoints = false }) => (
  <Row name="bounty" size={ROW_SIZE}>
    <FreeRewardItem
      awardNodeArr={givesPoints ? ['prop', 'points'] : ['prop']}
      titleLab="title"
      progress="progressBar"
      proLab="progressBar/label"
      awardStatusBtn="state"
      btnStatusSpfArr={[`${look}/locked`, 'theme/button-go', 'theme/button-gold', `${look}/claimed`]}
    />
    <Text name="title" fontSize={24} anchor={LEFT} at={[-350, 18]} size={[390, 32]} />
    <Bar text="" size={[300, 22]} at={[-200, -20]} />
    <PropFrame name="prop" at={[givesPoints ? 96 : 174, 0]} scale={0.6} />
    {givesPoints && (
      <sprite name="points" spriteFrame="theme/cell" size={[CELL_SIDE, CELL_SIDE]} at={[174, 0]}>
        <Icon picture="fish/bag/icon/-4" side={52} at={[0, 4]} />
        <Outlined name="cntLab" fontSize={18} at={[14, -23]} />
      </sprite>
    )}
    <button
      name="state"
      size={BUTTON_SIZE}
      at={[290, 0]}
      onClick={call(FreeRewardItem, 'onClickStatusBtn')}
      autoGrey={false}
    >
      <Caption name="qw" tone="gold" text="前往" fontSize={26} at={[0, 3]} active={false} />
      <Caption name="lq" tone="go" text="领取" fontSize={26} at={[0, 3]} active={false} />
    </button>
  </Row>
);
