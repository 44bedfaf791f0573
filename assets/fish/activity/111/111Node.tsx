/*
 * The gift code page. The main view takes a code and offers two buttons, one to redeem it and one
 * to open the record of past redemptions. The record sheet lists rows made from a template, with a
 * notice for when there are none, and the script receives these nodes by name.
 */
import { Nothing } from '@game/assets/fish/giftShop/parts/stall';
import { Outlined, TextButton, TextField } from '@game/assets/theme';
import { type Column, RecordHeadings, RecordRow } from '@game/assets/widgets/parts/records';
import { Activity111 } from '@game/client/handle/layerScript/Activity/111/Activity111';
import { GiftCodeRecordItemScript } from '@game/client/handle/layerScript/giftShop/codes/GiftCodeRecordItemScript';
import { call } from '@game/engine';
import { COLUMN_WIDTH, COLUMN_X, Poster, Rows, Sheet, Slogan } from '../centre/parts/pages';

/**
 * Headings and rows share these columns, whose widths add up to 660, the width of the list. The
 * status column carries its own text, so it reads as redeemed without further input.
 */
const COLUMNS: Column[] = [
  { name: 'time', title: '时间', width: 270 },
  { name: 'code', title: '礼包码', width: 250 },
  { name: 'status', title: '状态', width: 140, text: '兑换成功' },
];

/**
 * The three names given to the script are the column names above, so renaming a column means
 * renaming it here.
 */
const record = (
  <RecordRow columns={COLUMNS}>
    <GiftCodeRecordItemScript timeLab="time" codeLab="code" statusLab="status" />
  </RecordRow>
);

/**
 * The button `record` and the sheet `records` differ by one letter; the script's `recordNode` is
 * the sheet. The input stops at 20 characters.
 */
export default (
  <Poster type={111} isUndated>
    <Activity111
      mainNode="main"
      recordNode="records"
      recordLay="rows/view/content"
      recordItemPre={record}
      noRecordNode="nothing"
    />
    <node name="main">
      <Slogan text="输入礼包码，好礼立即到手" at={[COLUMN_X, 76]} />
      <TextField
        name="codeEdit"
        placeholder="请输入礼包码"
        maxLength={20}
        fontSize={28}
        size={[COLUMN_WIDTH, 68]}
        at={[COLUMN_X, 0]}
      />
      <TextButton
        name="record"
        text="兑换记录"
        tone="blue"
        size={[190, 66]}
        at={[COLUMN_X - 104, -88]}
        onClick={call(Activity111, 'onClickRecord')}
      />
      <TextButton
        name="exchange"
        text="兑换"
        size={[190, 66]}
        at={[COLUMN_X + 104, -88]}
        onClick={call(Activity111, 'onClickExchange')}
      />
      <Outlined text="*礼包码仅用于游戏礼包兑换,邀请码请前往-[邀请豪礼]填写" fontSize={20} at={[0, -214]} />
    </node>
    <Sheet name="records" title="兑换记录" onBack={call(Activity111, 'onClickBack')}>
      <RecordHeadings columns={COLUMNS} y={140} />
      <Rows size={[660, 326]} at={[0, -54]} />
      <Nothing text="还没有兑换记录" at={[0, -40]} />
    </Sheet>
  </Poster>
);
