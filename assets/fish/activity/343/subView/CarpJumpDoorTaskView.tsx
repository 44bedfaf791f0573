/*
 * Shows two gift packs side by side above the list of tasks. Each pack is a row with its own
 * `PackSlot`, while `TaskView` takes the list by name and handles closing and buying.
 */
import { colors, Icon, Row, Text, typeSizes } from '@game/assets/theme';
import { awardNames, AwardRow } from '@game/assets/widgets/parts/awards';
import { CostButton } from '@game/assets/widgets/parts/buy';
import { CarpJumpDoorTaskView as TaskView } from '@game/client/handle/layerScript/Activity/343/CarpJumpDoorTaskView';
import { PackSlot } from '@game/client/handle/layerScript/Activity/kit/rows/PackSlot';
import { call, type Pair } from '@game/engine';
import { EventPanel } from '../../kit/parts/frames';
import { TaskList } from '../../kit/parts/tasks';
import { look } from '../parts/look';

/**
 * Two packs of 368 centred at ±188 span -372 to 372 with a gap of 8 between them. That makes 744,
 * the width of the task list below, so change the size and the offsets together.
 */
const PACK: Pair = [368, 158];
/**
 * `name` becomes the row's node name, and `picture` must be a key that `art.ts` puts under
 * `icon/`.
 */
const PACKS = [
  { name: 'primaryGift', picture: 'chuji', x: -188 },
  { name: 'advancedGift', picture: 'gaoji', x: 188 },
];

/**
 * Both rows start inactive. `PackSlot` finds its parts by name, so `limit` and `btn` must match
 * the children below, and the 3 in `awardNames` must equal the count of `AwardRow`.
 */
export default (
  <node name="CarpJumpDoorTaskView">
    <TaskView p_list="list" />
    <EventPanel look={look} title="锦鲤任务" onClose={call(TaskView, 'onClose')}>
      {PACKS.map(({ name, picture, x }) => (
        <Row name={name} look="chosen" size={PACK} at={[x, 154]} active={false}>
          <PackSlot awards={awardNames(3)} times="limit" buyBtn="btn" />
          <Icon picture={`${look}/icon/${picture}`} side={96} at={[-128, 16]} />
          <Text name="title" fontSize={22} at={[52, 58]} />
          <AwardRow count={3} side={60} gap={6} at={[52, 12]} />
          <Text name="limit" fontSize={20} color={colors.faded} at={[-88, -56]} />
          <CostButton
            name="btn"
            icon="theme/ticket"
            autoGrey
            size={[140, 48]}
            at={[92, -48]}
            onClick={call(TaskView, 'buyGift')}
          />
        </Row>
      ))}
      <TaskList size={[744, 268]} at={[0, -68]} />
      <Text
        text="锦鲤可在【鲤鱼跃龙门】活动中助力鲤鱼，成功越过龙门可获得大量奖励"
        fontSize={typeSizes.small}
        color={colors.faded}
        at={[0, -222]}
      />
    </EventPanel>
  </node>
);
