/*
 * Builds the recharge history overlay that recommendMall places above its shelf, hidden until
 * something activates it. One column list feeds both the table heading and the row template, and
 * the ChargeRecords script is handed that template together with the path of the list to fill.
 */
import { Dim, Panel, panelSizes, paperOf } from '@game/assets/theme';
import { type Column, RecordRow, RecordTable } from '@game/assets/widgets/parts/records';
import { ChargeRecords } from '@game/client/handle/layerScript/mall/ChargeRecords';
import { MallChargeRecordItemScript } from '@game/client/handle/layerScript/mall/MallChargeRecordItemScript';
import { call } from '@game/engine';

/**
 * The row script looks up its labels by these names, so a rename here has to be repeated in its
 * props. The widths add up to 840.
 */
const COLUMNS: Column[] = [
  { name: 'order', title: '订单号', width: 310 },
  { name: 'time', title: '时间', width: 260 },
  { name: 'money', title: '金额', width: 130 },
  { name: 'status', title: '状态', width: 140 },
];

/**
 * The root name is how MallLayerScript finds the overlay, through its records prop.
 */
export const ChargeRecordsOverlay = ({ appends = false }) => (
  <node name="chargeRecords" active={false}>
    <ChargeRecords
      appends={appends}
      recordLay="records/view/content"
      noRecords="noRecords"
      recordItem={
        <RecordRow columns={COLUMNS}>
          <MallChargeRecordItemScript orderLab="order" timeLab="time" moneyLab="money" statusLab="status" />
        </RecordRow>
      }
    />
    <Dim />
    <Panel title="充值记录" onClose={call(ChargeRecords, 'onClickClose')} />
    <RecordTable columns={COLUMNS} at={paperOf(panelSizes.large).at} onMore={call(ChargeRecords, 'onClickMore')} />
  </node>
);
