/*
 * Lays out the panel that lists past exchanges in the club mall. ClubMallExchangeRecordScript
 * receives one RecordRow as its template and the name of the "rows" layout inside Table. Rows and
 * headings share WIDTH and X, which keeps the columns in line.
 */
import { colors, Row } from '@game/assets/theme';
import { ClubMallExchangeRecordItemScript } from '@game/client/handle/layerScript/club/shops/ClubMallExchangeRecordItemScript';
import { ClubMallExchangeRecordScript } from '@game/client/handle/layerScript/club/shops/ClubMallExchangeRecordScript';
import { ClubPanel, Entry, Table } from './parts/pieces';

const WIDTH = 736;
/**
 * Column centres, counted from the middle of the row: the time text, 220 wide at -246, runs from
 * -356 to -136, inside the row's left edge at -368.
 */
const X = { time: -246, type: -84, prop: 60, cost: 256 };

const RecordRow = () => (
  <Row name="recordRow" size={[WIDTH, 54]}>
    <ClubMallExchangeRecordItemScript timeLab="time" propLab="prop" activeLab="cost" />
    <Entry name="time" x={X.time} width={220} color={colors.faded} />
    <Entry name="type" text="兑换" x={X.type} width={70} />
    <Entry name="prop" x={X.prop} width={190} />
    <Entry name="cost" x={X.cost} width={190} />
  </Row>
);

export default (
  <node name="clubMallRecord">
    <ClubMallExchangeRecordScript itemLay="rows" itemPre={<RecordRow />} />
    <ClubPanel title="兑换记录">
      <Table
        size={[WIDTH, 460]}
        columns={{ 时间: X.time, 类型: X.type, 道具: X.prop, 消耗: X.cost }}
        empty="还没有兑换过道具"
      />
    </ClubPanel>
  </node>
);
