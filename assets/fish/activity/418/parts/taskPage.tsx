/*
 * Places a task list beside a small shop for token packs. Both sides report to the one Act418Task
 * script: the minus and plus buttons call clickBtnCb with different CountButton values, and the
 * price button calls clickBuyCb.
 */
import { Icon, Row, SignButton, Text } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { CostButton } from '@game/assets/widgets/parts/buy';
import { Act418Task, CountButton } from '@game/client/handle/layerScript/Activity/418/Act418Task';
import { call, type Pair } from '@game/engine';
import { BELOW_HEAD, PageHead } from '../../kit/parts/frames';
import { TaskList } from '../../kit/parts/tasks';
import { look } from './look';

/**
 * Width and height of the shop panel; the list's width follows from it.
 */
const SHOP: Pair = [190, 398];
/**
 * The 14 units left over are split into 3 at the left edge and 11 between list and shop.
 */
const LIST_WIDTH = BELOW_HEAD.size[0] - SHOP[0] - 14;

/**
 * With a head 760 wide, the list would be 556 wide and centred at -99, reaching from -377 to 179,
 * and the shop would fill 190 to 380. The list's centre stays at -99 for whatever head width, as
 * the width cancels out.
 */
export const taskPage = (
  <node name="task">
    <Act418Task taskList="list" />
    <PageHead look={look} text="完成任务收集寻宝令，每日0点重置" />
    <TaskList
      awards={1}
      waiting="未完成"
      width={LIST_WIDTH}
      at={[(LIST_WIDTH + 6 - BELOW_HEAD.size[0]) / 2, BELOW_HEAD.at[1]]}
    />
    <Row name="shop" look="chosen" size={SHOP} at={[(BELOW_HEAD.size[0] - SHOP[0]) / 2, BELOW_HEAD.at[1]]}>
      <Text text="寻宝令礼包" fontSize={26} at={[0, 168]} />
      <Icon picture={`${look}/icon_lingpai`} side={110} at={[0, 94]} />
      <AwardRow count={2} side={72} at={[0, -6]} />
      <SignButton sign="minus" side={50} at={[-60, -86]} onClick={call(Act418Task, 'clickBtnCb', CountButton.LESS)} />
      <Text name="tokenCount" fontSize={32} size={[60, 40]} at={[0, -86]} />
      <SignButton sign="plus" side={50} at={[60, -86]} onClick={call(Act418Task, 'clickBtnCb', CountButton.MORE)} />
      <CostButton
        icon="theme/ticket"
        inCoupons
        size={[160, 58]}
        at={[0, -154]}
        onClick={call(Act418Task, 'clickBuyCb')}
      />
    </Row>
  </node>
);
