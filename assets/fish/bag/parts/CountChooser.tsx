/*
 * Lays out the dialog in which the player picks how many pieces to use or discard. The count can
 * be typed or changed with minus, plus and max, and MaxCountScript handles those buttons as well
 * as the final one.
 */
import { Cell, colors, Dim, Panel, panelSizes, SignButton, Text, TextButton, TextField } from '@game/assets/theme';
import { MaxCountScript } from '@game/client/handle/layerScript/bag/backpack/MaxCountScript';
import { call } from '@game/engine';

/**
 * "discard" and "confirmUse" share one place, so the script must leave only one of them visible.
 * Nine digits allow at most 999,999,999, which still fits a signed 32-bit integer.
 */
export const CountChooser = () => (
  <node name="countChooser">
    <MaxCountScript sellBtn="discard" useBtn="confirmUse" editEd="count" tipLab="tip" iconSp="cell/icon" />
    <Dim />
    <Panel title="选择数量" size={panelSizes.small} onClose={call(MaxCountScript, 'onClickClose')} />
    <Cell side={104} at={[0, 72]} />
    <SignButton sign="minus" side={60} at={[-190, -26]} onClick={call(MaxCountScript, 'onClickReduce')} />
    <TextField
      name="count"
      size={[190, 56]}
      inputMode="numeric"
      maxLength={9}
      align="center"
      fontSize={28}
      at={[-54, -26]}
    />
    <SignButton sign="plus" side={60} at={[82, -26]} onClick={call(MaxCountScript, 'onClickAdd')} />
    <TextButton
      name="max"
      text="最大"
      tone="blue"
      size={[104, 50]}
      at={[182, -26]}
      onClick={call(MaxCountScript, 'onClickMax')}
    />
    <Text name="tip" text="请输入正确的数量" color={colors.bad} fontSize={20} at={[0, -76]} active={false} />
    <TextButton name="discard" text="丢弃" tone="red" at={[0, -130]} onClick={call(MaxCountScript, 'onClickSell')} />
    <TextButton name="confirmUse" text="使用" at={[0, -130]} onClick={call(MaxCountScript, 'onClickUse')} />
  </node>
);
