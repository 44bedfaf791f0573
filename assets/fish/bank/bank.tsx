/*
 * Lays out the bank with two pages in one place: the counter for saving and taking out, and the
 * table of past records. BankLayerScript gets both pages, switches them through the tabs and
 * handles the counter's buttons. For the records it also gets a row template, whose own script
 * fills the cells.
 */
import {
  Card,
  firstTabOf,
  LEFT,
  Outlined,
  Panel,
  panelSizes,
  paperOf,
  Pill,
  RoundButton,
  Tabs,
  Text,
  TextButton,
  TextField,
  type ToneName,
} from '@game/assets/theme';
import { type Column, RecordRow, RecordTable } from '@game/assets/widgets/parts/records';
import { BankLayerScript } from '@game/client/handle/layerScript/bank/BankLayerScript';
import { BankRecordScript } from '@game/client/handle/layerScript/bank/BankRecordScript';
import { range } from '@game/common/range';
import { call, type NodeProps } from '@game/engine';

/**
 * Both pages use this position, so they swap without a jump.
 */
const { at: PAGE_AT } = paperOf(panelSizes.large, true);

/**
 * Table and row template share these columns, which keeps titles and cells aligned. The names are
 * also what BankRecordScript looks for, so they must match its labels below. The widths add up to
 * 684.
 */
const COLUMNS: Column[] = [
  { name: 'time', title: '时间', width: 230 },
  { name: 'type', title: '类型', width: 90 },
  { name: 'moved', title: '金额', width: 120 },
  { name: 'before', title: '操作前', width: 122 },
  { name: 'after', title: '操作后', width: 122 },
];

/**
 * The name passed in ends up on the card, which is why the script can reach the amount as
 * "carried/pill/value". Two cards 300 wide at -192 and 192 leave 84 between them, enough for the
 * refresh button of 64.
 */
const Balance = ({
  title,
  picture,
  tone,
  ...props
}: NodeProps & { title: string; picture: string; tone: ToneName }) => (
  <Card tone={tone} size={[300, 220]} {...props}>
    <Outlined text={title} fontSize={24} at={[0, 82]} />
    <sprite name="picture" spriteFrame={`fish/bank/res/${picture}`} at={[0, 10]} />
    <Pill width={260} at={[0, -72]} />
  </Card>
);

/**
 * The option buttons carry no text yet; the script gets their layout as "moneyOptions". Fifteen
 * digits keep the typed amount below 2^53, up to which a JavaScript number holds integers exactly.
 */
const Counter = () => (
  <node name="counter" at={PAGE_AT}>
    <Balance name="carried" title="携带幸运豆" picture="purse" tone="blue" at={[-192, 116]} />
    <RoundButton
      name="refresh"
      icon="fish/bank/res/refresh"
      side={64}
      at={[0, 116]}
      onClick={call(BankLayerScript, 'onClickRefresh')}
    />
    <Balance name="saved" title="银行存款" picture="piggy" tone="orange" at={[192, 116]} />
    <Text text="金额" fontSize={26} anchor={LEFT} at={[-312, -40]} />
    <TextField name="amount" size={[550, 56]} inputMode="numeric" maxLength={15} fontSize={24} at={[37, -40]} />
    <layout name="options" gap={14} at={[0, -110]}>
      {range(1, 4).map(place => (
        <TextButton name={`option${place}`} text="" tone="blue" size={[140, 48]} />
      ))}
    </layout>
    <TextButton
      name="save"
      text="存入"
      tone="gold"
      size={[200, 64]}
      at={[-125, -188]}
      onClick={call(BankLayerScript, 'onClickGive')}
    />
    <TextButton
      name="take"
      text="取出"
      size={[200, 64]}
      at={[125, -188]}
      onClick={call(BankLayerScript, 'onClickGet')}
    />
  </node>
);

/**
 * The tab's index picks the word for the script: 0 gives "bank", 1 gives "record". The record
 * table starts hidden, in keeping with the first tab.
 */
export default (
  <node name="bank">
    <BankLayerScript
      accountScoreLab="carried/pill/value"
      bankScoreLab="saved/pill/value"
      edEdit="amount"
      bankBtn="tab0"
      bankRecordBtn="tab1"
      bankNode="counter"
      bankRecordNode="recordTable"
      recordLay="records/view/content"
      noRecords="noRecords"
      moneyOptions="options"
      recordItem={
        <RecordRow columns={COLUMNS}>
          <BankRecordScript timeLab="time" typeLab="type" scoreLab="moved" optBeforLab="before" optAfterLab="after" />
        </RecordRow>
      }
    />
    <Panel title="银行" tabs onClose={call(BankLayerScript, 'onClickClose')} />
    <Tabs
      texts={['存取', '记录']}
      at={firstTabOf(panelSizes.large)}
      onClick={tab => call(BankLayerScript, 'onClickLeftBtn', ['bank', 'record'][tab])}
    />
    <Counter />
    <RecordTable columns={COLUMNS} at={PAGE_AT} active={false} onMore={call(BankLayerScript, 'onClickGetMoreRecord')} />
  </node>
);
