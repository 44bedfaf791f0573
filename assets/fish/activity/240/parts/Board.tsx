/*
 * Lays out the playing screen: the maps with the piece that walks on them, and over these the
 * controls, the die and the tip for the chest. The game's components receive node names as plain
 * text, so a node and the property that names it must be renamed together. Taps go the other way,
 * from a button through call to a method of the Ui or the outer layer. The nodes that wait for
 * their moment start inactive or with no opacity.
 */
import { Float } from '@game/assets/fish/room/parts/motion';
import {
  BACKDROP_SIZE,
  Bar,
  CloseButton,
  Glow,
  Icon,
  LEFT,
  Outlined,
  Rays,
  SignButton,
  Title,
} from '@game/assets/theme';
import { RichManDiceAnimation } from '@game/client/handle/Game/miniGames/richMan/RichManDiceAnimation';
import { RichManGameLayer } from '@game/client/handle/Game/miniGames/richMan/RichManGameLayer';
import { RichManLayer } from '@game/client/handle/Game/miniGames/richMan/RichManLayer';
import { RichManMapLayer } from '@game/client/handle/Game/miniGames/richMan/RichManMapLayer';
import { RichManUiLayer as Ui } from '@game/client/handle/Game/miniGames/richMan/RichManUiLayer';
import { BOARDS, TILE_SIZE } from '@game/common/data/diceBoards';
import { Animation, call, type Children, TiledLayer, TiledMap } from '@game/engine';
import { BOX_CLIPS, BUMP, HOP, SHINE, SPRING, THROW, UNLOCK } from './clips';
import { look, pictureOf } from './look';
import { PropCell } from './PropCell';

/**
 * Pictures of faces and points are numbered from one, so in the lists made from this, face n
 * stands at index n - 1.
 */
const FACES = [1, 2, 3, 4, 5, 6];
/** What the small map can lead to: the boards, and after them the clearance award. */
const GOALS = [...BOARDS.keys(), BOARDS.length];

/**
 * Without ids the layer starts empty, as lock and award do. The road is filled at once: a row such
 * as '.A.' becomes 0, 1, 0, where 1 means the first picture in the map's tiles and 0 leaves the
 * place bare.
 */
const Layer = ({ name, ids }: { name: string; ids?: number[][] }) => (
  <node name={name}>
    <TiledLayer ids={ids ?? []} />
  </node>
);

function Tiles({ level }: { level: number }) {
  const { name, rows, _mapOffSet } = BOARDS[level];
  // The outer node holds both the map and the island's name, so that the two appear and vanish
  // together; it starts hidden for every level. The inner node puts the lower left corner of the
  // map at minus _mapOffSet. The function pointOf in islands.ts uses the same shift, which is what
  // makes the tiles fall on the painted ground.
  return (
    <node active={false}>
      <node name={`tiles${level}`} at={[-_mapOffSet.x, -_mapOffSet.y]}>
        <TiledMap
          mapSize={{ width: rows[0].length, height: rows.length }}
          tileSize={TILE_SIZE}
          tiles={[`road${level}`, 'lockTile', 'awardTile'].map(pictureOf)}
        />
        <Layer name="road" ids={rows.map(signs => [...signs].map(sign => Number(sign !== '.')))} />
        <Layer name="lock" />
        <Layer name="award" />
      </node>
      <Title text={name} fontSize={36} anchor={LEFT} at={[-474, 284]} />
    </node>
  );
}

/**
 * Children further down lie on top, so the piece walks over tiles and props, and the opening
 * padlock shows over the piece. The clip HOP moves only the body inside the piece, which leaves
 * the outer node free to travel from tile to tile. The body's anchor is near its lower edge, so it
 * stands on the node's position. The unlock node is unseen at rest, and its clip ends at no
 * opacity again.
 */
const MapLayer = () => (
  <node name="MapLayer">
    <RichManMapLayer
      p_tiledMapAry={BOARDS.map((_, level) => `tiles${level}`)}
      p_playerNode="piece"
      p_playerAnim="piece"
      p_playerFalg="pennant"
      p_unLockAnim="unlock"
      p_unLockNode="stars"
      p_awardNode="props"
      p_awardPrefab={<PropCell />}
    />
    {BOARDS.map((_, level) => (
      <Tiles level={level} />
    ))}
    <node name="props" at={[40, 59]} />
    <node name="piece">
      <Animation clips={[HOP]} />
      <sprite name="body" spriteFrame={pictureOf('piece')} anchor={[0.5, 0.1]} />
      <sprite name="pennant" spriteFrame={pictureOf('pennant')} scale={0.7} at={[38, 66]}>
        <Float y={66} seconds={1.2} />
      </sprite>
    </node>
    <node name="unlock" opacity={0}>
      <Animation clips={[UNLOCK]} />
      <Glow size={[200, 200]} />
      <sprite name="padlock" spriteFrame={pictureOf('unlocked')} />
    </node>
    <node name="stars" />
  </node>
);

/**
 * The clip THROW names showFace and showPoint as events, so the dice component sits on the same
 * node as the animation. The number and its light have no picture of their own at first; the
 * component holds the six that may go there. The points wait inactive, with a clip of their own.
 */
const Die = () => (
  <node name="die" active={false}>
    <Animation clips={[THROW]} />
    <RichManDiceAnimation
      p_pointSpFrameAry={FACES.map(points => pictureOf(`face${points}`))}
      p_pointSprite="face"
      p_numSpFrameAry={FACES.map(points => pictureOf(`points${points}`))}
      p_numSprite="number"
      p_numLightSprite="light"
      p_numAnimation="points"
    />
    <sprite name="face" spriteFrame={pictureOf('face1')} />
    <node name="points" at={[0, 104]} active={false}>
      <Animation clips={[SPRING]} />
      <sprite name="number" />
      <sprite name="light" blend="add" />
    </node>
  </node>
);

/**
 * A strip to write on; y is counted from the middle of the node that holds it.
 */
const Band = ({ y, width, children }: { y: number; width: number; children: Children }) => (
  <sprite spriteFrame={`${look}/look/band`} size={[width, 36]} at={[0, y]}>
    {children}
  </sprite>
);

/**
 * All the goals lie in the same spot and start inactive, since the small map has room for one at a
 * time. With five boards they run from goal0 to goal5, the last being the clearance award.
 */
const SmallMap = () => (
  <node name="smallMap" at={[-500, -253]}>
    <Animation clips={[BUMP]} />
    <sprite spriteFrame="theme/disc-purple" size={[112, 112]} />
    {GOALS.map(goal => (
      <Icon name={`goal${goal}`} picture={pictureOf(`island${goal}`)} side={100} at={[0, 8]} active={false}>
        <Icon name={`padlock${goal}`} picture="theme/lock" side={36} at={[38, 32]} />
      </Icon>
    ))}
    <Band y={-44} width={120}>
      <Outlined text="待开锁" fontSize={19} at={[-17, 2]} />
      <Title name="locksLeft" fontSize={24} at={[32, 2]} />
    </Band>
  </node>
);

/**
 * The rays come before the button, so they shine from behind the chest, and they have an animation
 * apart from it. Both states of the chest are present at once, and the open one is inactive until
 * the clip switches them.
 */
const Box = () => (
  <node at={[513, -110]}>
    <Rays name="boxLight" size={[180, 180]} opacity={0}>
      <Animation clips={[SHINE]} />
    </Rays>
    <button name="box" size={[90, 90]} onClick={call(Ui, 'levelAwardBtn')}>
      <Animation clips={BOX_CLIPS} />
      <Icon name="chest" picture={pictureOf('chest')} side={90} />
      <Icon name="open" picture={pictureOf('chestOpen')} side={90} active={false} />
    </button>
    <Bar name="progress" tone="gold" dark text="" size={[96, 24]} at={[0, -48]} />
  </node>
);

/**
 * The lists of goals and padlocks follow GOALS, so an index means the same goal in both. The tip
 * is a button as large as the screen and the last child: while it is shown it lies over the other
 * buttons, and a tap anywhere closes it. It does not dip, as the whole screen would seem to move.
 */
const UiLayer = () => (
  <node name="UiLayer">
    <Ui
      p_diceAnim="die"
      p_throwNum="throws"
      p_progress="progress"
      p_progressLb="progress/label"
      p_boxAnim="box"
      p_startAnim="boxLight"
      p_boxBtn="box"
      p_levelLockNode={GOALS.map(goal => `goal${goal}`)}
      p_levelLockSpNode={GOALS.map(goal => `padlock${goal}`)}
      p_leftUnlockNum="locksLeft"
      p_smallMapAnim="smallMap"
      p_awardTipsNode="boxTip"
      p_awardTipsLayout="boxAward"
    />
    <node name="mapui">
      <SignButton name="back" sign="left" at={[-520, 282]} onClick={call(Ui, 'backClick')} />
      <SignButton name="shuoming" sign="help" at={[440, 282]} onClick={call(Ui, 'ruleClick')} />
      <CloseButton at={[520, 282]} onClick={call(RichManLayer, 'closeClick')} />
      <SmallMap />
      <Box />
      <button
        name="throw"
        spriteFrame="theme/disc-go"
        size={[124, 124]}
        at={[496, -244]}
        onClick={call(Ui, 'diceClick')}
      >
        <Icon picture={pictureOf('face5')} side={72} at={[0, 10]}>
          <Float y={10} seconds={1.6} />
        </Icon>
        <Band y={-52} width={128}>
          <Outlined text="投掷" fontSize={20} at={[-28, 2]} />
          <Title name="throws" fontSize={26} size={[52, 32]} at={[26, 2]} />
        </Band>
      </button>
    </node>
    <Die />
    <button name="boxTip" size={BACKDROP_SIZE} dips={false} active={false} onClick={call(Ui, 'awardTipNodeHideClick')}>
      <sprite spriteFrame="theme/row-dark" size={[190, 132]} at={[468, 4]}>
        <Outlined text="拿完全部奖励可得" fontSize={20} at={[0, 42]} />
        <node name="boxAward" at={[0, -16]} />
      </sprite>
    </button>
  </node>
);

/**
 * Stays inactive at first, so that the atlas is what the player meets. RichManLayer knows this
 * node as GameLayer.
 */
export const Board = () => (
  <node name="GameLayer" active={false}>
    <RichManGameLayer p_uiLayer="UiLayer" p_mapLayer="MapLayer" />
    <MapLayer />
    <UiLayer />
  </node>
);
