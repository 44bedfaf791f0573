/*
 * Asks how many to compose. The number can be typed, stepped by minus and plus, or set to the
 * maximum, and all of these report to CollectTipsView, as does the confirm button.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { colors, panelSizes, Paragraph, SignButton, TextButton, TextField } from '@game/assets/theme';
import { CollectTipsView } from '@game/client/handle/layerScript/collect/CollectTipsView';
import { call } from '@game/engine';

/**
 * Minus and plus share one handler and differ only in the step, '-1' or '1', which travels as a
 * string. The field starts at 1, and the error line stays hidden until it is made active.
 */
export default (
  <node name="collect_tips_view">
    <CollectTipsView edit_box="field" lb_error="error" />
    <EventPanel
      look="fish/activity/233"
      title="合成数量"
      size={panelSizes.small}
      onClose={call(CollectTipsView, 'onClickClose')}
    />
    <SignButton name="minus" sign="minus" at={[-210, 44]} onClick={call(CollectTipsView, 'onClickStep', '-1')} />
    <TextField
      string="1"
      align="center"
      size={[190, 56]}
      at={[-70, 44]}
      onEnd={call(CollectTipsView, 'onClickEditBoxEventEnd')}
    />
    <SignButton name="plus" sign="plus" at={[70, 44]} onClick={call(CollectTipsView, 'onClickStep', '1')} />
    <TextButton
      name="max"
      tone="gold"
      text="最大"
      size={[116, 52]}
      at={[182, 44]}
      onClick={call(CollectTipsView, 'onClickMax')}
    />
    <Paragraph name="error" text="( 请输入正确的数目 )" color={colors.bad} at={[0, -26]} active={false} />
    <TextButton name="confirm" text="合成" at={[0, -116]} onClick={call(CollectTipsView, 'onClickCompose')} />
  </node>
);
