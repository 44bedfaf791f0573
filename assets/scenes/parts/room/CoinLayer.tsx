/*
 * Supplies CoinLayerSprite with what it needs to show winnings: the coin, the score label, the
 * ingot and the places on the seats' panels. These elements are passed as props and do not stand
 * in the layer themselves. The lucky bag scene uses the same layer, so a change here shows there
 * too.
 */
import { GOLD_COIN } from '@game/assets/fish/texiao/parts/sprays';
import { Digits } from '@game/assets/theme';
import { Coin } from '@game/client/handle/Game/effect/coin/Coin';
import { FishScoreScript } from '@game/client/handle/Game/effect/coin/FishScoreScript';
import { CoinLayerSprite } from '@game/client/handle/Game/effect/CoinLayerSprite';
import { Animation, type Clip, ease } from '@game/engine';
import { Layer } from './Layer';

/** The coin on each seat's panel. */
const PURSES = { top: { x: 724, y: 592 }, bottom: { x: 273, y: 24 } };

/**
 * Each key is a time, a value and at times an easing. The lines swell to 1.4 by 0.14 s, settle at
 * 1 by 0.32 s, and fade from 1.05 s until the clip ends at 1.4 s.
 */
const POP: Clip = {
  name: 'pop',
  seconds: 1.4,
  nodes: {
    lines: {
      scale: [
        [0, 0.2],
        [0.14, 1.4, ease.quadOut],
        [0.32, 1, ease.quadInOut],
      ],
      y: [
        [0, -70],
        [0.3, -16, ease.quadOut],
        [1.4, 6],
      ],
      opacity: [
        [1.05, 255],
        [1.4, 0],
      ],
    },
  },
};

/**
 * The face is ".", the coin's own node, so the script and the picture must stay on the same
 * sprite.
 */
const coin = (
  <sprite name="coin" spriteFrame={GOLD_COIN}>
    <Coin face="." gold={GOLD_COIN} silver="fish/texiao/coinSilver" />
  </sprite>
);

/**
 * POP moves "lines" and not the root, which leaves the root free to be placed where the fish was
 * hit. "extra" and "buff" share one spot, 36 below the main score.
 */
const scoreLabel = (
  <node name="fishScore">
    <Animation clips={[POP]} />
    <FishScoreScript
      fishScore="main"
      fishVipScore="extra"
      lb_jiban_buff="buff"
      lb_jiban_buff2="buff2"
      ownFont="font/gold"
      otherFont="font/silver"
    />
    <node name="lines">
      <Digits name="main" tone="gold" fontSize={46} />
      <Digits name="extra" tone="go" fontSize={28} at={[0, -36]} active={false} />
      <Digits name="buff" tone="blue" fontSize={26} at={[0, -36]} active={false} />
      <Digits name="buff2" tone="blue" fontSize={26} at={[0, -64]} active={false} />
    </node>
  </node>
);

/**
 * The positions count from the layer's bottom-left corner, like those in PURSES.
 */
export const CoinLayer = () => (
  <Layer name="coinLayer">
    <CoinLayerSprite
      _endPostion={PURSES}
      gainLabelPos={{ x: 350, y: 84 }}
      coinPreFab={coin}
      coinLablePreFab={scoreLabel}
      gold_jbpPreFab={<sprite name="gold" spriteFrame="fish/texiao/ingot" size={[48, 36]} />}
    />
  </Layer>
);
