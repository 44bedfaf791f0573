/*
 * Lays out a list of tasks with progress, awards and a button for their state. The list calls
 * `renderEvent` on the page to fill a row, while a click on the button goes to the `Item` inside
 * that row.
 */
import { Bar, colors, LEFT, Outlined, Rich, Row, Text } from '@game/assets/theme';
import { CLAIM_PLATES } from '@game/assets/widgets/parts/taskRows';
import { GuoQingRenWu323 as Page } from '@game/client/handle/layerScript/Activity/323/GuoQingRenWu323';
import { GuoQingRenWuItem323 as Item } from '@game/client/handle/layerScript/Activity/323/GuoQingRenWuItem323';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { call } from '@game/engine';
import { BELOW_HEAD, PAGE_SIZE, PageHead } from '../kit/parts/frames';
import { look } from './parts/look';
import { PropCell } from './parts/PropCell';

const WIDTH = BELOW_HEAD.size[0] - 6;
/**
 * Common left edge of description and bar, 20 in from the row's side. The bar is 240 wide, hence
 * its middle at +120; `due` starts 10 behind its end.
 */
const LEFT_EDGE = 20 - WIDTH / 2;

/**
 * From the right, the button takes up 15 to 153 and the awards end at 166, growing to the left.
 * `TaskStateButton` gets one caption and one plate list for the states, so their order has to
 * agree. `Bar` has no name here, and `progressBar` relies on its own.
 */
const row = (
  <Row size={[WIDTH, 96]}>
    <Item
      richlb_name="desc"
      progress_jindu="progressBar"
      lb_jindu="amount"
      lay_reward="awards"
      btn_status="status"
      lb_lingqu="due"
      pre_prop={<PropCell />}
    />
    <Rich name="desc" font="font/display" fontSize={25} size={[330, 32]} anchor={LEFT} at={[LEFT_EDGE, 20]} />
    <Bar text="" size={[240, 24]} at={[LEFT_EDGE + 120, -22]} />
    <Outlined name="amount" fontSize={18} at={[LEFT_EDGE + 120, -21]} />
    <Text name="due" text="已达成" fontSize={20} color={colors.good} anchor={LEFT} at={[LEFT_EDGE + 250, -22]} />
    <layout name="awards" gap={8} anchor={[1, 0.5]} at={[WIDTH / 2 - 166, 0]} />
    <button
      name="status"
      spriteFrame="theme/button-go"
      size={[138, 60]}
      at={[WIDTH / 2 - 84, 0]}
      onClick={call(Item, 'clickBtnStatus')}
    >
      <TaskStateButton
        stateSpriteFrames={['widgets/unfinished', 'widgets/claim', 'widgets/claimed']}
        stateParentSpriteFrames={CLAIM_PLATES}
      />
      <sprite name="caption" spriteFrame="widgets/claim" at={[0, 3]} />
    </button>
  </Row>
);

export default (
  <node name="guoqingrenwu_323" size={PAGE_SIZE}>
    <Page tasklist="list" />
    <PageHead look={look} text="完成任务收集花灯、礼花与勋章，每日0点重置" />
    <list name="list" {...BELOW_HEAD} gap={6} row={row} render={call(Page, 'renderEvent')} />
  </node>
);
