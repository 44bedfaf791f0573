/*
 * Lays out the donation panel: a row of amount buttons, a numeric field for a typed amount, and a
 * confirm button. The amount buttons have no onClick here; the script gets them as an array and
 * has to attach its own handling, while the confirm button is bound to onClickSure directly.
 */
import { buttonSizes, colors, Icon, LEFT, Text, TextButton, TextField } from '@game/assets/theme';
import { ClubContributionLayerScript } from '@game/client/handle/layerScript/club/home/ClubContributionLayerScript';
import { call } from '@game/engine';
import { BEANS, ClubPanel, CONTRIBUTION, RES } from './parts/pieces';

/**
 * Node names in display order, also passed as btnArray, so the script's index matches the position
 * on screen. The name "custom" additionally selects the pencil picture below.
 */
const AMOUNTS = ['amount0', 'amount1', 'amount2', 'amount3', 'custom'];

/**
 * Buttons are centred on the third one: (index - 2) * 138 gives -276, -138, 0, 138 and 276,
 * leaving 10 between buttons 128 wide. The bean icon grows with the index, 52, 64, 76 and 88,
 * while the pencil stays at 48. The disabled sprite is the chosen look, so disabling a button is
 * what marks it as picked. The labels start with the same text, so the amounts have to be written
 * at run time.
 */
export default (
  <node name="clubContribution">
    <ClubContributionLayerScript
      btnArray={AMOUNTS}
      cntEdit="amount"
      errorTipsLab="error"
      customLabel="rate"
      tipsLabel="cap"
    />
    <ClubPanel title="捐款" size={[760, 500]}>
      {AMOUNTS.map((name, index) => (
        <button
          name={name}
          spriteFrame="theme/row"
          disabledSprite="theme/row-chosen"
          size={[128, 140]}
          at={[(index - 2) * 138, 126]}
        >
          <Icon
            picture={name === 'custom' ? `${RES}pencil` : BEANS}
            side={name === 'custom' ? 48 : 52 + index * 12}
            at={[0, 20]}
          />
          <Text name="label" text="自定义" fontSize={26} size={[116, 34]} at={[0, -44]} />
        </button>
      ))}
      <TextField
        name="amount"
        placeholder="请输入捐款金额"
        inputMode="numeric"
        maxLength={12}
        size={[320, 56]}
        at={[-180, 6]}
      />
      <Icon picture={CONTRIBUTION} at={[30, 6]} />
      <Text name="rate" fontSize={24} anchor={LEFT} size={[280, 34]} at={[60, 6]} />
      <Text
        name="error"
        text="*请输入正确的金额"
        font="font/body"
        fontSize={20}
        color={colors.bad}
        anchor={LEFT}
        at={[-334, -42]}
        active={false}
      />
      <Text name="cap" font="font/body" fontSize={20} color={colors.faded} size={[690, 28]} at={[0, -82]} />
      <TextButton
        text="确认捐款"
        size={buttonSizes.large}
        at={[0, -152]}
        onClick={call(ClubContributionLayerScript, 'onClickSure')}
      />
    </ClubPanel>
  </node>
);
