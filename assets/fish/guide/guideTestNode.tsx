/*
 * Puts a test bar near the bottom of the screen, with one field for a path number and one for a
 * guide step, each next to a button that calls TestScript.
 */
import { buttonSizes, TextButton, TextField, Well } from '@game/assets/theme';
import { TestScript } from '@game/client/handle/Game/scene/TestScript';
import { call, DESIGN } from '@game/engine';

const Y = -270;

/**
 * Moving `test` by half the design size puts its origin at the lower left corner, not the centre.
 */
export default (
  <node name="guideTestNode">
    <TestScript guideEditBox="guideStep" />
    <graphics name="test" at={[-DESIGN.width / 2, -DESIGN.height / 2]} lineWidth={4} />
    <Well at={[0, Y]} size={[760, 80]} />
    <TextField name="fishNumber" placeholder="路径编号" size={[200, 52]} at={[-260, Y]} />
    <TextButton
      text="画路径"
      tone="blue"
      size={buttonSizes.small}
      at={[-85, Y]}
      onClick={call(TestScript, 'addFishClick')}
    />
    <TextField name="guideStep" placeholder="引导步骤" size={[200, 52]} at={[120, Y]} />
    <TextButton text="确定" size={buttonSizes.small} at={[295, Y]} onClick={call(TestScript, 'onClickGuideSureBtn')} />
  </node>
);
