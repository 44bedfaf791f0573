/*
 * Shows the amount won in a short burst of coins and rays that removes itself from sight. One clip
 * on the inner node scales and fades the whole display together, while the script on the outer
 * node fills in the score.
 */
import { Digits, Icon, Rays } from '@game/assets/theme';
import { MoneyTreeAwardLayerScript } from '@game/client/handle/layerScript/moneyTree/MoneyTreeAwardLayerScript';
import { RunLightScript } from '@game/client/handle/layerScript/smallGames/RunLightScript';
import { Animation, type Clip, ease, Particles } from '@game/engine';
import { AMOUNTS, look } from './parts/moneyTree';

const SECONDS = 2.4;

/**
 * The dot targets the node that holds the animation. It grows for 0.35 s, stays, then fades from
 * 2.1 to 2.4 s, when aniEnd is raised.
 */
const SHOW: Clip = {
  name: 'show',
  seconds: SECONDS,
  nodes: {
    '.': {
      scale: [
        [0, 0.2],
        [0.35, 1, ease.backOut],
      ],
      opacity: [
        [SECONDS - 0.3, 255],
        [SECONDS, 0],
      ],
    },
  },
  events: [[SECONDS, 'aniEnd']],
};

export default (
  <node name="moneyTreeAward">
    <MoneyTreeAwardLayerScript scoreLab="score" />
    <node name="yqs_gxhd_1">
      <Animation clips={[SHOW]} playOnLoad />
      <RunLightScript />
      <Rays size={[640, 640]} />
      <node>
        <Particles
          spriteFrame={`${look}/coin`}
          burst={36}
          speed={[300, 700]}
          gravity={700}
          life={[1.2, 1.8]}
          diameter={[30, 48]}
        />
      </node>
      <sprite spriteFrame={`${look}/won`} at={[0, 150]} />
      <Icon picture={`${look}/look/token`} side={170} at={[0, 20]} />
      <Digits name="score" font={AMOUNTS} fontSize={84} at={[0, -110]} />
    </node>
  </node>
);
