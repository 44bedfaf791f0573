/*
 * Builds the exchange page: a scrolling list of stock on the left, two featured goods on the
 * right, and a head with the purse and a button that reclaims all. The Page component is given
 * node names, fills the rows through listCall and handles the purchases. The names of the featured
 * nodes are made from the same indexes on both sides, in the props of Page and in Featured, so the
 * two must change together.
 */
import { ButtonFace, colors, LEFT, Outlined, Row, Text, TextButton } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { Activity442Exchange as Page } from '@game/client/handle/layerScript/Activity/442/Activity442Exchange';
import { call, type NodeProps, type Pair } from '@game/engine';
import { PageHead, Purse } from '../../kit/parts/frames';
import { look } from './look';

/**
 * The list takes its width from here too, with 6 to spare.
 */
const ROW: Pair = [500, 94];
/**
 * Both faces and the button share this size, so whichever face shows fills the area that takes the
 * click.
 */
const BUTTON: Pair = [112, 46];
/**
 * The index goes into the node names: index 1 gives featured1, good1, buy1 and price1.
 */
const FEATURED = [0, 1];

/** What is written of a bonus, in the place of a picture. */
const BonusText = (props: NodeProps) => (
  <Text name="ext" fontSize={20} lineHeight={23} align="center" size={[96, 52]} {...props} />
);

/**
 * The template of one list row. The award cell and the bonus text lie on the same spot, and so do
 * the two button faces, so a row is meant to show one of each pair at a time.
 */
const stock = (
  <Row name="stock" size={ROW}>
    <node name="award" at={[-196, 0]}>
      <node name="taskRewardItem">
        <AwardCell side={72} />
      </node>
      <BonusText />
    </node>
    <Text name="time" fontSize={20} anchor={LEFT} at={[-140, 20]} />
    <Text text="剩余" fontSize={20} color={colors.faded} anchor={LEFT} at={[-140, -16]} />
    <Text name="lastLb" fontSize={20} color={colors.good} anchor={LEFT} at={[-98, -16]} />
    <Purse name="needCount" width={104} at={[68, 0]} />
    <button name="btn" size={BUTTON} at={[186, 0]} onClick={call(Page, 'listOnClick')}>
      <ButtonFace name="qg" text="抢购" size={BUTTON} />
      <ButtonFace name="mrzl" tone="gold" text="今日售罄" size={BUTTON} />
    </button>
  </Row>
);

/**
 * The cards stand at 66 and -136; at a height of 196 that leaves a gap of 6, like the one between
 * list rows. Index 0 calls onExchange and any other index onExchange1, so a third card would need
 * a handler of its own.
 */
const Featured = ({ index }: { index: number }) => (
  <Row name={`featured${index}`} size={[228, 196]} at={[257, 66 - index * 202]}>
    <sprite spriteFrame={`${look}/look/band`} size={[216, 38]} at={[0, 76]} />
    <Outlined text="限量珍品" fontSize={21} at={[0, 78]} />
    <node at={[0, 8]}>
      <AwardCell name={`good${index}`} side={88} />
      <BonusText at={[0, 13]} />
    </node>
    <button
      name={`buy${index}`}
      spriteFrame="theme/button-go"
      size={[160, 52]}
      at={[0, -66]}
      onClick={call(Page, index === 0 ? 'onExchange' : 'onExchange1')}
    >
      <Purse name={`price${index}`} spriteFrame={undefined} width={104} at={[0, 3]} />
    </button>
  </Row>
);

/**
 * The three arrays for the featured goods run in the same order, so one index reaches the award,
 * the price and the button of the same card.
 */
export const exchangePage = (
  <node name="exchange">
    <Page
      p_list="list"
      p_useAwardComponent="held"
      p_rightAwardComponent={FEATURED.map(index => `good${index}`)}
      p_btnCostAwardComponet={FEATURED.map(index => `price${index}`)}
      p_rightBtnAry={FEATURED.map(index => `buy${index}`)}
    />
    <PageHead look={look} text="仙灵玉可兑换挑战加成与奖励">
      <Purse name="held" width={130} at={[150, 2]} />
      <TextButton
        name="reclaim"
        tone="gold"
        text="全部回收"
        size={[136, 46]}
        at={[294, 1]}
        onClick={call(Page, 'reclaimClick')}
      />
    </PageHead>
    <list name="list" size={[ROW[0] + 6, 402]} at={[-116, -35]} gap={6} row={stock} render={call(Page, 'listCall')} />
    {FEATURED.map(index => (
      <Featured index={index} />
    ))}
  </node>
);
