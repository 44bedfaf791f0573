/*
 * Shows the prizes of a draw with a title, turning an empty row into the list that `Result` fills
 * from `itemPre`. One clip brings the words and rays in and later fades the whole out.
 */
import { PropFrame } from '@game/assets/fish/common3/propFrame/parts/PropFrame';
import { BACKDROP_SIZE, Glow, Outlined, Rays } from '@game/assets/theme';
import {
  CLOSING_AT,
  DrawResultAniLayerScript as Result,
} from '@game/client/handle/layerScript/DragonTreasure/DrawResultAniLayerScript';
import { RunLightScript } from '@game/client/handle/layerScript/smallGames/RunLightScript';
import { Animation, call, type Clip, ease } from '@game/engine';
import { RES } from './parts/ring';

/**
 * The fade starts at the handler's own `CLOSING_AT` and takes a quarter of a second, so both stay
 * in step when that time changes.
 */
const END = CLOSING_AT + 0.25;

/**
 * 'pause' comes at 0.7, after the words have landed at 0.3 and the rays have opened at 0.6.
 * 'aniEnd' comes when the fade is complete.
 */
const CONGRATULATIONS: Clip = {
  name: 'dova_congratulations',
  seconds: END,
  nodes: {
    '.': {
      opacity: [
        [CLOSING_AT, 255],
        [END, 0],
      ],
      scale: [
        [CLOSING_AT, 1],
        [END, 0.7],
      ],
    },
    words: {
      scale: [
        [0, 2.2],
        [0.3, 1, ease.backOut],
      ],
      opacity: [
        [0, 0],
        [0.15, 255],
      ],
    },
    rays: {
      scale: [
        [0.1, 0],
        [0.6, 1, ease.quadOut],
      ],
    },
  },
  events: [
    [0.7, 'pause'],
    [END, 'aniEnd'],
  ],
};

/**
 * Has no `playOnLoad`, and its glow starts hidden, so it must be started from outside.
 */
const SHINE: Clip = { name: 'shine', seconds: 0.5, nodes: { '.': { scale: [0.6, 2], opacity: [255, 0] } } };

const Item = () => (
  <node size={[116, 130]}>
    <PropFrame />
    <Glow name="dova_gx_icon_hdjl" color="#ffffff" blend="add" size={[220, 220]} active={false}>
      <Animation clips={[SHINE]} />
    </Glow>
  </node>
);

/**
 * `background` is the last node and covers the screen, so a tap on a prize reaches it as well.
 */
export default (
  <node name="dragonTreasureResult">
    <Result
      layNode="prizes"
      itemPre={<Item />}
      aniNode="dova_congratulations1"
      bgBtn="background"
      countDownTimeLab="countDown"
    />
    <node name="dova_congratulations1">
      <Animation clips={[CONGRATULATIONS]} playOnLoad />
      <RunLightScript />
      <Rays size={[620, 620]} />
      <sprite name="words" spriteFrame={`${RES}congratulations`} at={[0, 170]} />
      <layout name="prizes" type="row" align="center" scale={1.6} />
      <Outlined name="countDown" at={[0, -220]} />
    </node>
    <button name="background" size={BACKDROP_SIZE} dips={false} onClick={call(Result, 'onClickBg')} />
  </node>
);
