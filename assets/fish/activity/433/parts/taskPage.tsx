/*
 * Builds the task page: a task list above, and below it a counter where an order number is typed
 * in and exchanged. The text field reports changes to the handler, and the button starts the
 * exchange; the handler reaches the field, the list and both texts by node name.
 */
import { Outlined, RIGHT, TextButton, TextField } from '@game/assets/theme';
import { Activity433Task } from '@game/client/handle/layerScript/Activity/433/Activity433Task';
import { NOTICES_IN_WORDS } from '@game/common/data/notices';
import { call } from '@game/engine';
import { PageHead } from '../../kit/parts/frames';
import { TaskList } from '../../kit/parts/tasks';
import { look } from './look';

/**
 * The two texts are anchored on the right at 186, so longer ones grow towards the field and not
 * under the button, which is centred on 280.
 */
export const taskPage = (
  <node name="task">
    <Activity433Task p_list="list" orderBox="order" timesLb="times" voucherLb="vouchers" />
    <PageHead look={look} text={`任务送配餐券，订单号也能兑换，见${NOTICES_IN_WORDS}`} />
    <TaskList classic size={[744, 306]} at={[0, 14]} />
    <sprite name="counter" spriteFrame={`${look}/look/band`} size={[744, 84]} at={[0, -190]}>
      <TextField
        name="order"
        placeholder="请输入订单号"
        inputMode="numeric"
        maxLength={8}
        size={[326, 54]}
        at={[-190, 1]}
        onChange={call(Activity433Task, 'onChange')}
      />
      <Outlined name="vouchers" fontSize={22} color="#ffe680" anchor={RIGHT} at={[186, 18]} />
      <Outlined name="times" fontSize={20} anchor={RIGHT} at={[186, -14]} />
      <TextButton name="exchange" text="兑换" at={[280, 1]} onClick={call(Activity433Task, 'onExchange')} />
    </sprite>
  </node>
);
