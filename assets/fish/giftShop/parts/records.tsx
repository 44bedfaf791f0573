/*
 * Supplies the rows, headings and scroll area for the list of past orders. Headings and rows are
 * both built from COLUMNS, which keeps them aligned.
 */
import { TextButton } from '@game/assets/theme';
import { type Column, RecordHeadings, RecordRow } from '@game/assets/widgets/parts/records';
import { GiftRecordItemScript } from '@game/client/handle/layerScript/giftShop/records/GiftRecordItemScript';
import { call } from '@game/engine';
import { Nothing } from './stall';

/**
 * The widths add up to 1020, the width of RECORD_AREA. The names are also what
 * GiftRecordItemScript gets for its labels.
 */
const COLUMNS: Column[] = [
  { name: 'order', title: '订单号', width: 260 },
  { name: 'name', title: '商品', width: 280 },
  { name: 'time', title: '时间', width: 310 },
  { name: 'status', title: '状态', width: 170 },
];

/** Where the rows scroll, on a wide sheet. */
export const RECORD_AREA = { size: [1020, 400], at: [0, -26] } as const;

/**
 * The button sits over the status column, whose middle is 510 - 170 / 2 = 425, and starts hidden.
 */
export const OrderRow = () => (
  <RecordRow columns={COLUMNS}>
    <GiftRecordItemScript orderLab="order" nameLab="name" timeLab="time" statusLab="status" sendBtn="note" />
    <TextButton
      name="note"
      text="查看"
      size={[120, 44]}
      at={[425, 0]}
      active={false}
      onClick={call(GiftRecordItemScript, 'onClickSend')}
    />
  </RecordRow>
);

/** The headings, and "noRecord". */
export const OrderHeadings = () => (
  <>
    <RecordHeadings columns={COLUMNS} y={204} />
    <Nothing name="noRecord" text="还没有兑换记录" />
  </>
);
