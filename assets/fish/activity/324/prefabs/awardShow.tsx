/*
 * Shows the award preview as a scrolling list inside the shared event panel. The row is a template
 * of six cells whose icons and labels are left blank here, and the list's render handler is the
 * script's renderEvent. Cells are named by index, so their names and order matter to whatever
 * looks them up.
 */
import { Cell, panelSizes, Text } from '@game/assets/theme';
import { ActivityWuFuAwardShow } from '@game/client/handle/layerScript/Activity/324/ActivityWuFuAwardShow';
import { range } from '@game/common/range';
import { call } from '@game/engine';
import { EventPanel } from '../../kit/parts/frames';
import { look } from '../parts/look';

/**
 * range includes its end, so six cells are centred from -280 to 280 and take 672 of the row's 690.
 */
const CELL_WIDTH = 112;

export default (
  <node name="awardShow">
    <ActivityWuFuAwardShow p_list="list" />
    <EventPanel
      name="bg2"
      look={look}
      title="奖励预览"
      size={panelSizes.medium}
      onClose={call(ActivityWuFuAwardShow, 'onClickClose')}
    >
      <list
        name="list"
        size={[700, 400]}
        gap={10}
        padding={10}
        row={
          <node size={[690, 126]}>
            <node name="ly">
              {range(0, 5).map(index => (
                <node name={`${index}`} size={[CELL_WIDTH, 126]} at={[(index - 2.5) * CELL_WIDTH, 0]}>
                  <Cell side={88} at={[0, 16]} />
                  <sprite name="icon" size={[70, 70]} sizeMode="contain" at={[0, 18]} />
                  <Text name="lb" fontSize={20} size={[106, 26]} at={[0, -46]} />
                </node>
              ))}
            </node>
          </node>
        }
        render={call(ActivityWuFuAwardShow, 'renderEvent')}
      />
    </EventPanel>
  </node>
);
