/*
 * Builds the two outcomes of the quiz from one template, as nodes named success and failed beside
 * the script. Both lead to the wheel through the same handler.
 */
import { buttonSizes, Glow, Outlined, Rays, TextButton } from '@game/assets/theme';
import { FishTestResult } from '@game/client/handle/layerScript/FishTest/FishTestResult';
import { call } from '@game/engine';

/**
 * The glow and rays come first so that picture and text are painted over them; `picture` is a key
 * in the quiz's art folder.
 */
const Verdict = ({ name, picture, text, light }: Record<'name' | 'picture' | 'text' | 'light', string>) => (
  <node name={name}>
    <Glow size={[900, 700]} color="#140a40" />
    <Rays size={[560, 560]} color={light} opacity={170} at={[0, 90]} />
    <sprite spriteFrame={`fish/FishTest/res/${picture}`} at={[0, 70]} />
    <Outlined text={text} fontSize={28} at={[0, -92]} />
    <TextButton
      name="lottery"
      text="去抽奖"
      size={buttonSizes.large}
      at={[0, -176]}
      onClick={call(FishTestResult, 'clickLottly')}
    />
  </node>
);

export default (
  <node name="fishTestResult">
    <FishTestResult />
    <Verdict name="success" picture="passed" light="#ffe680" text="幸运答题礼包已寄出，再去转转盘吧" />
    <Verdict name="failed" picture="failed" light="#9fb8ff" text="这次没能全对，也有抽奖机会" />
  </node>
);
