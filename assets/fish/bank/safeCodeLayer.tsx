/*
 * Lays out the dialog in which a safe code is set and confirmed with an SMS code. The input rows
 * come from one table, and the script component is told which nodes to use by name, so a renamed
 * node must be renamed in the script's properties too. The ask button, its repeat button and the
 * grey timer share one spot; only the first starts active.
 */
import { colors, Digits, Icon, LEFT, Panel, panelSizes, RIGHT, Text, TextButton, TextField } from '@game/assets/theme';
import { SafeCodeLayerScript } from '@game/client/handle/layerScript/bank/SafeCodeLayerScript';
import { call } from '@game/engine';

/**
 * The row index sets the height: 82, 8 and -66. A field's x is width / 2 - 140, which lines up the
 * left edges at -140: width 420 gives x 70, width 240 gives x -20.
 */
const FIELDS = [
  { name: 'code', title: '安全码', placeholder: '请输入6位数字', width: 420, password: true },
  { name: 'again', title: '再输一次', placeholder: '请再次输入安全码', width: 420, password: true },
  { name: 'verification', title: '验证码', placeholder: '短信验证码', width: 240, password: false },
];
/**
 * The y of -66 is the height of the third row, 82 - 2 * 74, so it must follow any change to the
 * row spacing.
 */
const ASK = {
  tone: 'blue',
  size: [168, 52],
  at: [196, -66],
  onClick: call(SafeCodeLayerScript, 'onClickGetVerCode'),
} as const;

export default (
  <node name="safeCodeLayer">
    <SafeCodeLayerScript
      safeCodeEdit="code"
      safeCodeAgainEdit="again"
      verCodeEdit="verification"
      getVerCodeBtn="ask"
      getVerCodeAgainBtn="askAgain"
      timeBGSp="timer"
      timeLab="seconds"
    />
    <Panel title="设置安全码" size={panelSizes.medium} />
    <Icon picture="theme/lock" side={36} at={[-222, 150]} />
    <Text text="每次赠送道具都要输入安全码，请牢记" color={colors.faded} anchor={LEFT} at={[-194, 148]} />
    {FIELDS.map(({ title, width, ...field }, row) => [
      <Text text={title} fontSize={26} anchor={RIGHT} at={[-160, 82 - row * 74]} />,
      <TextField
        {...field}
        inputMode="numeric"
        maxLength={6}
        size={[width, 54]}
        at={[width / 2 - 140, 82 - row * 74]}
      />,
    ])}
    <TextButton name="ask" text="获取验证码" {...ASK} />
    <TextButton name="askAgain" text="重新获取" {...ASK} active={false} />
    <sprite name="timer" spriteFrame="theme/button-grey" size={[176, 60]} at={ASK.at} active={false}>
      <Digits name="seconds" fontSize={26} at={[0, 3]} />
    </sprite>
    <TextButton
      name="cancel"
      text="取消"
      tone="blue"
      at={[-120, -166]}
      onClick={call(SafeCodeLayerScript, 'onClickCancle')}
    />
    <TextButton name="sure" text="确定" at={[120, -166]} onClick={call(SafeCodeLayerScript, 'onClickSure')} />
  </node>
);
