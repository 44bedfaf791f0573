/*
 * Lays out the list of gift codes already exchanged. One column table shapes both the headings and
 * the row template; the main script gets that template, the layout to put rows in and the node for
 * an empty list, while a script on the row gets its three labels.
 */
import { Panel, panelSizes } from '@game/assets/theme';
import { type Column, RecordHeadings, RecordRow } from '@game/assets/widgets/parts/records';
import { GiftCodeRecordItemScript } from '@game/client/handle/layerScript/giftShop/codes/GiftCodeRecordItemScript';
import { GiftCodeRecordScript } from '@game/client/handle/layerScript/giftShop/codes/GiftCodeRecordScript';
import { call } from '@game/engine';
import { Nothing } from './parts/stall';

/**
 * The names become the row's nodes and must match the labels given to GiftCodeRecordItemScript.
 * The status column carries a fixed text.
 */
const COLUMNS: Column[] = [
  { name: 'time', title: '时间', width: 280 },
  { name: 'code', title: '礼包码', width: 260 },
  { name: 'status', title: '状态', width: 140, text: '已兑换' },
];

/**
 * The layout is anchored at its top middle, so added rows extend downwards from y 120 and stay
 * clear of the headings.
 */
export default (
  <node name="giftCodeRecord">
    <GiftCodeRecordScript
      recordLay="records"
      noRecordNode="nothing"
      recordItemPre={
        <RecordRow columns={COLUMNS}>
          <GiftCodeRecordItemScript timeLab="time" codeLab="code" statusLab="status" />
        </RecordRow>
      }
    />
    <Panel title="兑换记录" size={panelSizes.medium} onClose={call(GiftCodeRecordScript, 'onClickClose')} />
    <RecordHeadings columns={COLUMNS} y={152} />
    <layout name="records" type="column" gap={6} anchor={[0.5, 1]} at={[0, 120]} />
    <Nothing text="还没有兑换记录" at={[0, -30]} />
  </node>
);
