/*
 * Lays out the lucky bag scene around two scripts: QMFDSceneScript on the play area and
 * Activity102FishScript on the fish. The scripts receive their nodes as name strings, so renaming
 * a node means changing the matching prop as well. The play area is shifted by minus the world
 * centre, which lets its children count from the bottom-left corner, while the sea behind it stays
 * centred on the canvas. Later children draw over earlier ones: fish, hooks, meters, then the
 * guide.
 */
import { look, pictureOf } from '@game/assets/fish/qmfd/parts/look';
import { Float } from '@game/assets/fish/room/parts/motion';
import { BACKDROP_SIZE, colors, Digits, Glow, Icon, LEFT, Outlined, Rich, SignButton } from '@game/assets/theme';
import { Activity102FishScript } from '@game/client/handle/Game/miniGames/luckyBag/Activity102FishScript';
import { QMFDSceneScript } from '@game/client/handle/Game/miniGames/luckyBag/QMFDSceneScript';
import { QmfdUiLayerScript } from '@game/client/handle/Game/miniGames/luckyBag/QmfdUiLayerScript';
import { ShowTipsAni } from '@game/client/handle/NewPlayerGuide/ShowTipsAni';
import { Animation, call, type Clip, DESIGN, type Pair, WORLD_CENTRE } from '@game/engine';
import { CoinLayer } from './parts/room/CoinLayer';
import { FallLayer } from './parts/room/FallLayer';
import { Layer } from './parts/room/Layer';

/**
 * The guide's veil lies inside the play area, which counts from its corner, so it needs the centre
 * spelled out.
 */
const CENTRE: Pair = [WORLD_CENTRE.x, WORLD_CENTRE.y];
/**
 * Shared by the fish, its revival show and the guide, so that the three stay together when it
 * moves.
 */
const FISH_START: Pair = [WORLD_CENTRE.x, 300];

/**
 * The ghost dims twice to 40 and ends at full opacity, as solid as the fish it stands for.
 */
const REVIVE: Clip = {
  name: 'revive',
  seconds: 0.83,
  nodes: { ghost: { opacity: [0, 220, 40, 220, 40, 255] }, glow: { scale: [0.2, 1.3, 0.9] } },
};

/**
 * The full heart lies over the lost one, so the lost one shows as soon as "xin" is hidden.
 */
const life = (
  <sprite name="life" spriteFrame={pictureOf('heartLost')}>
    <sprite name="xin" spriteFrame={pictureOf('heart')} />
  </sprite>
);

/**
 * The node must keep the name "uiLayer", since the scene script looks for it below itself and the
 * fish script beside itself, as "../uiLayer". Coins and falling props lie over the bags because
 * their layers come later. "lives" starts empty and is anchored at its right edge, so hearts added
 * to it spread leftwards from x 1110.
 */
const Meters = () => (
  <Layer name="uiLayer">
    <QmfdUiLayerScript
      p_overTime="seconds"
      p_scoreLab="score"
      p_timeProgress="timeRing"
      itemPre="fish/qmfd/qmfd_ui/paopao"
      itemNode="bags"
      p_fallLayer="fallLayer"
      p_coinLayer="coinLayer"
    />
    <Layer name="bags" />
    <CoinLayer />
    <FallLayer />
    <sprite name="dial" spriteFrame={pictureOf('dial')} at={[WORLD_CENTRE.x, 584]} scale={0.86}>
      <sprite name="timeRing" spriteFrame={pictureOf('timeRing')} fillType="radial" fillRange={0.5} at={[0, -24]} />
      <Outlined name="seconds" fontSize={54} at={[0, -12]} />
    </sprite>
    <sprite spriteFrame={`${look}/look/band`} size={[230, 54]} at={[226, 594]}>
      <Icon picture={`${look}/look/token`} side={66} at={[-96, 4]} />
      <Digits name="score" tone="gold" fontSize={34} anchor={LEFT} at={[-54, 2]} />
    </sprite>
    <layout name="lives" gap={4} anchor={[1, 0.5]} at={[1110, 594]} />
    <SignButton name="back" sign="left" at={[50, 594]} onClick={call(QMFDSceneScript, 'backClick')} />
  </Layer>
);

/**
 * Both parts start inactive and are handed to QMFDSceneScript by name. They come last in the play
 * area, so the veil darkens the meters too. Float gets the same y as the finger's own position,
 * -56, so change the two together.
 */
const Guide = () => (
  <>
    <sprite
      name="guide"
      spriteFrame="theme/white"
      color={colors.night}
      opacity={130}
      size={BACKDROP_SIZE}
      at={CENTRE}
      active={false}
    />
    <node name="guideUI" at={FISH_START} active={false}>
      <sprite name="frame_blue" spriteFrame="theme/row-dark" size={[480, 100]} at={[0, 140]}>
        <ShowTipsAni tipsLab="tips" />
        <Rich name="tips" color={colors.white} fontSize={24} size={[440, 0]} />
      </sprite>
      <sprite name="finger" spriteFrame={pictureOf('finger')} at={[14, -56]}>
        <Float y={-56} seconds={1} />
      </sprite>
    </node>
  </>
);

/**
 * The fish is anchored at its bottom-left corner, so half its size, 55 by 48, is taken off
 * FISH_START to put its middle there, just where the ghost of "revival" is centred. A new size
 * needs new halves.
 */
export default (
  <node name="LuckyBag">
    <node name="Canvas">
      <sprite name="sea" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE} />
      <Layer name="playArea" at={[-WORLD_CENTRE.x, -WORLD_CENTRE.y]}>
        <QMFDSceneScript
          fishSp="goldfish"
          p_uiLayer="uiLayer"
          hookNode="hooks"
          fishBloodNode="lives"
          fishLifePre={life}
          guideNode="guide"
          guideUINode="guideUI"
          figerNode="finger"
          fishBlinkNode="revival"
        />
        <node name="revival" at={FISH_START} active={false}>
          <Animation clips={[REVIVE]} />
          <Glow size={[240, 240]} />
          <sprite name="ghost" spriteFrame={pictureOf('fishShut')} size={[110, 96]} />
        </node>
        <sprite
          name="goldfish"
          spriteFrame={pictureOf('fishShut')}
          size={[110, 96]}
          anchor={[0, 0]}
          at={[FISH_START[0] - 55, FISH_START[1] - 48]}
        >
          <Activity102FishScript
            fishSp1={pictureOf('fishShut')}
            fishSp2={pictureOf('fishOpen')}
            p_uiLyaer="../uiLayer"
          />
        </sprite>
        <node name="hooks" at={[0, DESIGN.height]} />
        <Meters />
        <Guide />
      </Layer>
      <node name="content" />
    </node>
  </node>
);
