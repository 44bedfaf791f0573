/*
 * Shows the event's reward preview: a titled panel with a scrolling list of rows, each with six
 * award cells. The Preview script is given the list by name, fills rows through listCall and
 * closes the panel through clickCloseCb.
 */
import { Icon, Row, Text } from '@game/assets/theme';
import { Activity_341_preview as Preview } from '@game/client/handle/layerScript/Activity/341/Activity_341_preview';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { call, type Pair } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look } from './parts/look';

const ROW: Pair = [740, 138];
/**
 * Six cells centred on the row stand at (index - 2.5) * 120, from -300 to 300. With cells of 92
 * they reach 346, inside the row's half width of 370.
 */
const PITCH = 120;

const row = (
  <Row name="row" size={ROW}>
    <node name="ly">
      {Array.from({ length: 6 }, (_, index) => (
        <node name={`award${index}`} at={[(index - 2.5) * PITCH, 14]}>
          <AwardIconComponent AwardBreak />
          <sprite spriteFrame="theme/cell" size={[92, 92]} />
          <Icon side={76} />
          <Text name="cnt" fontSize={20} size={[PITCH - 4, 28]} at={[0, -62]} />
        </node>
      ))}
    </node>
  </Row>
);

/**
 * The list is 2 * 138 + 8 = 284 high, which shows two full rows and the gap between them.
 */
export default (
  <node name="bzqxc_AwardView">
    <Preview p_list="list" />
    <EventPanel look={look} title="奖励预览" size={[800, 390]} onClose={call(Preview, 'clickCloseCb')}>
      <list name="list" size={[ROW[0] + 6, 2 * ROW[1] + 8]} gap={8} row={row} render={call(Preview, 'listCall')} />
    </EventPanel>
  </node>
);
