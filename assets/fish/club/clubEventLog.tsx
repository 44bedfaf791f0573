/*
 * Shows the club's log as a table of member, event and time. The script receives the row template
 * and the container to fill, and a script on each row holds that row's three texts.
 */
import { colors, Row } from '@game/assets/theme';
import { ClubEventLogItemScript } from '@game/client/handle/layerScript/club/office/ClubEventLogItemScript';
import { ClubEventLogScript } from '@game/client/handle/layerScript/club/office/ClubEventLogScript';
import { ClubPanel, Entry, Table } from './parts/pieces';

const WIDTH = 736;
/**
 * Column centres, used for both the headings and the row cells, so moving a column here keeps the
 * two aligned. The event cell spans -200 to 120 and the time cell starts at 134, which leaves
 * little room to widen either.
 */
const X = { name: -280, event: -40, time: 244 };

/**
 * The names given to the item script must match the Entry names in this row.
 */
const LogRow = () => (
  <Row name="logRow" size={[WIDTH, 50]}>
    <ClubEventLogItemScript nameLab="name" eventLab="event" timeLab="time" />
    <Entry name="name" x={X.name} />
    <Entry name="event" x={X.event} width={320} />
    <Entry name="time" x={X.time} width={220} color={colors.faded} />
  </Row>
);

/**
 * itemPre passes a LogRow element as the template for rows, and "rows" names the container that
 * belongs to Table.
 */
export default (
  <node name="clubEventLog">
    <ClubEventLogScript itemLay="rows" itemPre={<LogRow />} />
    <ClubPanel title="俱乐部日志">
      <Table size={[WIDTH, 460]} columns={{ 成员: X.name, 事件: X.event, 时间: X.time }} />
    </ClubPanel>
  </node>
);
