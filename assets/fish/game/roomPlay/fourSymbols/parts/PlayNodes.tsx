/*
 * Lays out what a four-symbols room shows during play: the rows of collected elements, the
 * furnace, and banners for points, prizes and boss kills. Most pieces exist twice, large for the
 * player and smaller for another player. The handler gets their node names through UI_NODES and
 * the pieces wait inactive or empty until used. The own row flies to the furnace, whose two clips
 * then take over its orbs and brew the elixir. Positions and times are shared between these clips,
 * so a change in one usually needs a change in the next.
 */
import { BACKDROP_SIZE, Digits, Glow, Icon, LEFT, Outlined, Rays, SignButton, Title } from '@game/assets/theme';
import {
  AzureElementsLayout,
  SLOT_PITCH,
} from '@game/client/handle/Game/roomPlay/fourSymbols/azureDragon/AzureDragonUI/AnimationComponents/AzureElementsLayout';
import { AzureLuZi } from '@game/client/handle/Game/roomPlay/fourSymbols/azureDragon/AzureDragonUI/AnimationComponents/AzureLuZi';
import { AzureSingleElement } from '@game/client/handle/Game/roomPlay/fourSymbols/azureDragon/AzureDragonUI/AnimationComponents/AzureSingleElement';
import {
  AzureDragonDropScoreAndMedal,
  AzureOtherKillAzureDragon,
  AzurePoints,
  AzureTurntableOther,
  AzureTurntableSelf,
} from '@game/client/handle/Game/roomPlay/fourSymbols/azureDragon/AzureDragonUI/AnimationComponents/banners';
import { range } from '@game/common/range';
import {
  Animation,
  type Children,
  type Clip,
  ease,
  type HandlerCall,
  type NodeProps,
  type Pair,
  WORLD_CENTRE,
} from '@game/engine';
import { showing, springsAt } from './clips';
import { MEDAL, RES } from './look';

/**
 * Each name serves as both the handler's field and the node's name, so the spellings must equal
 * the name props in PlayNodes exactly, otherTurnableOpenBox included. An entry without its node
 * would leave that field pointing at nothing.
 */
const NAMES = [
  'selfElements',
  'selfElementsBg',
  'selfTurntableLuZi',
  'selfTurntableQLCF',
  'selfTurntableJiFen',
  'selfDropItem',
  'otherElements',
  'otherElementsBg',
  'otherTurntableJiFen',
  'otherTurntableLuZi',
  'otherTurnableOpenBox',
  'otherTurntableLottery',
  'otherTurntableQLCF',
  'maskNode',
] as const;

/** The fields of a `FourSymbolsUI` beside `PlayNodes`. */
export const UI_NODES = Object.fromEntries(NAMES.map(name => [name, name])) as Record<(typeof NAMES)[number], string>;

// Places count from the middle of the room. A row's is its left end.
const ROW: Pair = [-350, -212];
/**
 * As wide as the own row, four slot pitches, and mirrored to the top of the room.
 */
const OTHER_ROW: Pair = [130, 212];
/**
 * Besides placing the own furnace, this fixes where FLY ends, so the row follows if the furnace
 * moves sideways. The heights in FLY are written out and must be adjusted by hand.
 */
const FURNACE: Pair = [0, -50];
/** Below the marquee, and clear of the bubbles of the right column. */
const OTHER_STAGE: Pair = [90, 84];
/**
 * range includes both ends, so this gives 0, 1, 2, 3: four slots, and equally the four elements.
 */
const SLOTS = range(0, 3);

/**
 * Centre of a slot, measured from the row's left end. With a pitch of 60 the slots would lie at
 * 30, 90, 150 and 210, and the row's middle at 120, or 2 * SLOT_PITCH.
 */
const slotX = (index: number) => SLOT_PITCH * (index + 0.5);
/**
 * The array position is the element's number: perElement('on') ends in on0 to on3. The layout
 * handler needs this order to match elements with pictures.
 */
const perElement = (name: string) => SLOTS.map(element => `${RES}${name}${element}`);

/**
 * Played on a single slot. The lit picture shrinks into place while the unlit one, drawn above it,
 * fades out, and the burst widens and vanishes. It ends as the slot is first laid out: "on"
 * visible, "off" and "burst" transparent.
 */
const REVEAL: Clip = {
  name: 'reveal',
  seconds: 0.5,
  nodes: {
    on: {
      scale: [
        [0, 1.7],
        [0.3, 1, ease.backOut],
      ],
    },
    off: { opacity: [255, 0], scale: [1.7, 1, 1] },
    burst: { opacity: [255, 0], scale: [1, 2.6] },
  },
};

/**
 * The dot moves the whole row while the slots close up inside it. They hold their places for the
 * first half, then meet at 2 * SLOT_PITCH; the row's x ends that same distance left of the
 * furnace, so the meeting point lies right above it. The final height 110 equals the furnace's -50
 * plus the 160 at which APPEAR starts its orbs, so one picture passes into the other without a
 * jump.
 */
const FLY: Clip = {
  name: 'fly',
  seconds: 0.7,
  easing: ease.sineInOut,
  nodes: {
    '.': { x: [ROW[0], FURNACE[0] - 2 * SLOT_PITCH], y: [ROW[1], 60, 110], opacity: [255, 255, 255, 255, 120] },
    ...Object.fromEntries(
      SLOTS.map(index => [`slot${index}`, { x: [slotX(index), slotX(index), 2 * SLOT_PITCH], angle: [0, -360] }]),
    ),
  },
};

/**
 * Used for both players' rows; the children let the own row add its FLY animation. The layout
 * handler holds the frames by element, and the sprites start without any. Slots start inactive, so
 * an empty row shows nothing. The order of the sprites is their drawing order, with "off" on top
 * as REVEAL needs.
 */
const Row = ({ children, ...props }: NodeProps) => (
  <node {...props}>
    <AzureElementsLayout
      elementsOnSpriteFrame={perElement('on')}
      elementsOffSpriteFrame={perElement('off')}
      elementsBgSpriteFrame={perElement('light')}
    />
    {SLOTS.map(index => (
      <node name={`slot${index}`} at={[slotX(index), 0]} active={false}>
        <AzureSingleElement
          elementOnSprite="on"
          elementOffSprite="off"
          elementBgSprite="light"
          elementBgSprite_1="burst"
        />
        <Animation clips={[REVEAL]} />
        <sprite name="light" />
        <sprite name="burst" blend="add" opacity={0} />
        <sprite name="on" />
        <sprite name="off" opacity={0} />
      </node>
    ))}
    {children}
  </node>
);

/**
 * The backing reaches 8 beyond the slots at each end. It is a separate node from the row, so it
 * stays in place when FLY carries the row away.
 */
const Tray = (props: NodeProps) => (
  <node {...props}>
    <sprite spriteFrame={`${RES}tray`} size={[4 * SLOT_PITCH + 16, 66]} at={[2 * SLOT_PITCH, 0]} opacity={215} />
    {SLOTS.map(index => (
      <Icon picture={`${RES}seal`} side={50} at={[slotX(index), 0]} opacity={130} />
    ))}
  </node>
);

/**
 * The lid hovers at 170 until 0.5 s and drops to 104 by 0.7 s, while the orbs sink into the pot
 * and fade in the last third. Dropping it earlier would close the pot on visible orbs.
 */
const APPEAR: Clip = {
  name: 'appear',
  seconds: 0.7,
  nodes: {
    pot: {
      scale: [
        [0, 0],
        [0.3, 1, ease.backOut],
      ],
    },
    'pot/lid': {
      y: [
        [0, 170],
        [0.5, 170],
        [0.7, 104, ease.quadIn],
      ],
    },
    orbs: { opacity: [255, 255, 255, 0], y: [160, 150, 110, 60], scale: [1, 1, 0.8, 0.4], angle: [0, 240] },
    seal: { scale: [0, 1.3] },
  },
};

/**
 * Follows APPEAR and takes the lid up at 104, where that clip leaves it. The pot's shaking grows
 * to 5 degrees at 1.2 s, when the lid begins to fly off. The elixir springs out from 1.25 to 1.55
 * s, and the result from 1.45 to 1.75 s, just inside the clip's 1.8 s; a later start would cut it
 * short.
 */
const SMELT: Clip = {
  name: 'smelt',
  seconds: 1.8,
  nodes: {
    pot: { angle: [0, 2, -2, 3, -3, 4, -4, 5, -5, 0, 0, 0, 0] },
    'pot/lid': {
      y: [
        [0, 104],
        [1.2, 112],
        [1.5, 330, ease.quadOut],
      ],
      opacity: [
        [0, 255],
        [1.3, 255],
        [1.5, 0],
      ],
    },
    heat: { opacity: [0, 160, 80, 220, 120, 255, 120] },
    seal: { angle: [0, -270] },
    elixir: {
      ...springsAt(1.25),
      y: [
        [0, 70],
        [1.25, 70],
        [1.6, 170, ease.quadOut],
      ],
    },
    result: springsAt(1.45),
  },
};

/**
 * Orbs, heat, elixir and result start transparent or at scale 0, so they stay unseen until a clip
 * brings them up. The remainder after % 2 chooses the column and < 2 the row, making a square of
 * orbs: element 1 lies at [28, 28], element 2 at [-28, -28]. Node names are the clips' paths, so
 * they must change together.
 */
const Furnace = (props: NodeProps) => (
  <node active={false} {...props}>
    <AzureLuZi nameLabel="elixirName" scoreLabel="score" />
    <Animation clips={[SMELT, APPEAR]} />
    <sprite name="seal" spriteFrame={`${RES}seal`} color="#ffd86a" scale={1.3} at={[0, 20]} opacity={190} />
    <Glow name="heat" color="#ff7a1c" size={[520, 520]} opacity={0} />
    <node name="orbs" opacity={0}>
      {SLOTS.map(element => (
        <sprite spriteFrame={`${RES}on${element}`} at={[element % 2 ? 28 : -28, element < 2 ? 28 : -28]} />
      ))}
    </node>
    <node name="pot">
      <sprite spriteFrame={`${RES}furnace`} />
      <sprite name="lid" spriteFrame={`${RES}lid`} at={[0, 104]} />
    </node>
    <node name="elixir" scale={0}>
      <Rays size={[300, 300]} />
      <sprite spriteFrame={`${RES}elixir4`} scale={1.4} />
      <Title name="elixirName" fontSize={48} at={[0, 84]} />
    </node>
    <sprite name="result" spriteFrame={`${RES}ribbon`} size={[440, 70]} at={[0, -130]} scale={0}>
      <Digits name="score" tone="gold" fontSize={54} />
    </sprite>
  </node>
);

/** A hidden node whose "body" shows for that long. */
const Banner = ({ seconds, script, children, ...props }: NodeProps & { seconds: number; script: Children }) => (
  <node active={false} {...props}>
    {script}
    <Animation clips={[showing(seconds)]} />
    <node name="body">{children}</node>
  </node>
);

/**
 * Extra props come last, so a caller can add a position or name.
 */
const Ribbon = ({ size = [340, 56], ...props }: NodeProps) => (
  <sprite spriteFrame={`${RES}ribbon`} size={size} {...props} />
);

/** A seal of light with a headline and a "score". */
const Triumph = ({ title, children }: { title: string; children?: Children }) => (
  <>
    <Rays size={[380, 380]} />
    <sprite spriteFrame={`${RES}seal`} color="#7affe0" scale={0.9} />
    {children}
    <Title text={title} fontSize={52} at={[0, 6]} />
    <Ribbon size={[400, 66]} at={[0, -60]} />
    <Digits name="score" tone="gold" fontSize={50} at={[0, -60]} />
  </>
);

const Medal = (props: NodeProps & { side: number }) => <Icon picture={MEDAL} {...props} />;

/**
 * The number is anchored at its left, so longer amounts grow away from the caption instead of over
 * it.
 */
const Points = (props: NodeProps) => (
  <Banner seconds={2} script={<AzurePoints pointsLabel="points" />} {...props}>
    <Ribbon size={[260, 40]} />
    <Outlined text="积分 +" fontSize={24} color="#7affe0" at={[-44, 0]} />
    <Digits name="points" tone="go" fontSize={30} anchor={LEFT} at={[-4, 0]} />
  </Banner>
);

/**
 * Serves both players with the same handler class. Each copy holds its own script and "score"
 * label, so the equal names don't clash.
 */
const Kill = (props: NodeProps) => (
  <Banner seconds={3} script={<AzureTurntableSelf scoreLabel="score" />} {...props}>
    <Triumph title="青龙赐福">
      <Medal side={96} at={[0, 84]} />
    </Triumph>
  </Banner>
);

/** All that a `FourSymbolsUI` shows, and the button beside the own row. */
export const PlayNodes = ({ onInfo }: { onInfo: HandlerCall }) => (
  <>
    <SignButton
      name="elixirHelp"
      sign="help"
      side={42}
      at={[WORLD_CENTRE.x + ROW[0] - 26, WORLD_CENTRE.y + ROW[1] + 30]}
      onClick={onInfo}
    />
    <Tray name="selfElementsBg" at={ROW} />
    <Row name="selfElements" at={ROW}>
      <Animation clips={[FLY]} />
    </Row>
    <Tray name="otherElementsBg" at={OTHER_ROW} />
    <Row name="otherElements" at={OTHER_ROW} />
    <Furnace name="selfTurntableLuZi" at={FURNACE} />
    <Furnace name="otherTurntableLuZi" at={[OTHER_STAGE[0], OTHER_STAGE[1] - 30]} scale={0.45} />
    <Points name="selfTurntableJiFen" at={[ROW[0] + 120, ROW[1] + 58]} />
    <Points name="otherTurntableJiFen" at={[230, 230]} scale={0.85} />
    <Kill name="selfTurntableQLCF" at={[0, -20]} />
    <Kill name="otherTurntableQLCF" at={OTHER_STAGE} scale={0.55} />
    <Banner name="selfDropItem" seconds={2.4} script={<AzureDragonDropScoreAndMedal />}>
      <Rays size={[420, 420]} />
      <Ribbon size={[640, 150]} />
      <Title text="恭喜获得" fontSize={48} at={[0, 96]} />
      <Icon picture="fish/bag/icon/-1" side={88} at={[-110, 14]} />
      <Digits name="score" tone="gold" fontSize={36} at={[-110, -48]} />
      <Medal side={88} at={[110, 14]} />
      <Digits name="medal" tone="gold" fontSize={36} at={[110, -48]} />
    </Banner>
    <Banner name="otherTurntableLottery" seconds={4} script={<AzureOtherKillAzureDragon />} at={OTHER_STAGE}>
      <Rays size={[190, 190]} degreesPerSecond={240} />
      <Medal side={84} />
      <Ribbon size={[280, 40]} at={[0, -62]} />
      <Outlined text="正在抽取青龙勋章" fontSize={22} at={[0, -62]} />
    </Banner>
    <Banner
      name="otherTurnableOpenBox"
      seconds={3}
      script={<AzureTurntableOther scoreLabel="score" />}
      at={OTHER_STAGE}
      scale={0.55}
    >
      <Triumph title="开启宝箱" />
    </Banner>
    <sprite
      name="maskNode"
      spriteFrame="theme/white"
      color="#020c20"
      opacity={70}
      size={BACKDROP_SIZE}
      active={false}
    />
  </>
);
