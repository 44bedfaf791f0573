/*
 * Shows the merchant's orders as a list, with the permit count and a plus button in the head. Each
 * row holds two overlapping layouts, one for an order on its way and one for an order that has
 * arrived. Activity345Merchant gets its nodes by name, and its listCall is bound as the render
 * handler.
 */
import { Bar, Icon, LEFT, Outlined, RIGHT, Row, SignButton, Text, TextButton } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { TaskButton } from '@game/assets/widgets/parts/taskRows';
import { Activity345Merchant } from '@game/client/handle/layerScript/Activity/345/Activity345Merchant';
import { call } from '@game/engine';
import { BELOW_HEAD, EventPanel, PageHead } from '../../kit/parts/frames';
import { look } from '../parts/look';

const WIDTH = BELOW_HEAD.size[0] - 6;
/**
 * Rows are laid out from their centre, so this is a point 20 inside the left border; with a WIDTH
 * of 800 it would be -380.
 */
const LEFT_END = 20 - WIDTH / 2;
/**
 * A point 14 inside the right border. The button of 140 centred at RIGHT_END - 74 ends 4 short of
 * it.
 */
const RIGHT_END = WIDTH / 2 - 14;

/**
 * Starts hidden, as it fills the same area as the normal layout. Both have a child called btn, so
 * a lookup must begin at yellow or normal.
 */
const coming = (
  <Row name="yellow" look="dark" size={[WIDTH, 94]} active={false}>
    <Icon name="ship" picture={`${look}/harbour`} side={86} at={[LEFT_END + 44, 4]} />
    <Outlined text="新订单正在送来" fontSize={24} anchor={LEFT} at={[LEFT_END + 110, 16]} />
    <Outlined name="time" fontSize={26} color="#ffe680" anchor={LEFT} at={[LEFT_END + 110, -18]} />
    <Icon name="icon" side={46} at={[RIGHT_END - 226, 0]} />
    <Outlined name="count" fontSize={26} anchor={LEFT} at={[RIGHT_END - 200, 0]} />
    <TextButton name="btn" tone="gold" text="立即送达" size={[140, 52]} at={[RIGHT_END - 74, 0]} />
  </Row>
);

/**
 * The bar's own text is left empty because progressLabel is drawn over it.
 */
const here = (
  <Row name="normal" size={[WIDTH, 94]}>
    <sprite name="gradeSp" spriteFrame={`${look}/grade1`} at={[LEFT_END + 38, 22]} />
    <Text name="title" fontSize={24} anchor={LEFT} at={[LEFT_END + 84, 22]} size={[200, 32]} />
    <Bar name="progressBar" text="" size={[260, 22]} at={[LEFT_END + 132, -20]} />
    <Outlined name="progressLabel" fontSize={18} at={[LEFT_END + 132, -19]} />
    <AwardRow count={3} side={72} anchor={RIGHT} at={[RIGHT_END - 142, 0]} />
    <TaskButton name="btn" at={[RIGHT_END - 66, 0]} />
  </Row>
);

/**
 * The grade pictures are passed in order, so index 0 is grade1, which is also the picture a row
 * starts with.
 */
export default (
  <node name="merchant">
    <Activity345Merchant
      p_list="list"
      p_gradeSprf={['grade1', 'grade2', 'grade3'].map(grade => `${look}/${grade}`)}
      p_myCounLb="permits"
      p_refreshSp="permitIcon"
    />
    <EventPanel look={look} title="黑市商人" onClose={call(Activity345Merchant, 'onClose')}>
      <PageHead look={look} text="完成订单，商人会奉上鱼叉与功勋">
        <sprite name="purse" spriteFrame="theme/pill" size={[120, 38]} at={[250, 2]}>
          <Icon name="permitIcon" side={46} at={[-44, 0]} />
          <Outlined name="permits" anchor={LEFT} at={[-14, 0]} />
        </sprite>
        <SignButton name="buy" sign="plus" side={48} at={[338, 1]} onClick={call(Activity345Merchant, 'onClickBuy')} />
      </PageHead>
      <list
        name="list"
        {...BELOW_HEAD}
        gap={6}
        row={
          <node size={[WIDTH, 94]}>
            {coming}
            {here}
          </node>
        }
        render={call(Activity345Merchant, 'listCall')}
      />
    </EventPanel>
  </node>
);
