/*
 * Lays out a merging game: a board of nine nests in the middle, the call for new dragons on the
 * left and the exchange on the right. Nests, the exchange and the hand use the same set of six
 * level pictures, hidden until one is chosen. Dragging is caught by a touch area over the board,
 * with the held dragon drawn above it. Both large buttons call one handler method and are told
 * apart by a HatchButton value.
 */
import { buttonSizes, Glow, Icon, Outlined, Row, Text, TextButton } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { Activity447Hcsl, HatchButton } from '@game/client/handle/layerScript/Activity/447/Activity447Hcsl';
import { call, type Clip, ease, type Pair, Skeleton } from '@game/engine';
import { Purse } from '../kit/parts/frames';
import { look } from './parts/look';
import { PlayScene } from './parts/PlayScene';

/**
 * Used by both the board and the touch area, which have to coincide for a touch to fall on the
 * right nest.
 */
const BOARD: Pair = [-60, -16];
/**
 * Three steps come to 468 by 402, which the touch area's fixed 470 by 400 roughly matches. Alter
 * that size along with this.
 */
const PITCH: Pair = [156, 134];
/**
 * Each level is both the name of a node and the number of its icon file, so the names start at "1"
 * and not at 0.
 */
const LEVELS = [1, 2, 3, 4, 5, 6];
const SIDE = { x: 408, width: 270 };

/**
 * Drives the "rays" and "text" inside a nest's "eff" node. They end at zero opacity, so the
 * finished effect leaves nothing over the dragon.
 */
const LEVEL_UP: Clip = {
  name: 'animation',
  seconds: 0.9,
  nodes: {
    rays: { opacity: [0, 255, 0], angle: [0, 90], scale: [0.2, 0.5] },
    text: {
      opacity: [0, 255, 255, 0],
      y: [
        [0, 0],
        [0.9, 54, ease.quadOut],
      ],
    },
  },
};

/** The dragon of each level, of which one at most is shown. */
const Levels = ({ name, side }: { name: string; side: number }) => (
  <node name={name}>
    {LEVELS.map(level => (
      <Icon name={String(level)} picture={`${look}/res/icon/${level}`} side={side} active={false} />
    ))}
  </node>
);

/**
 * Nests fill from the top left around the board's centre. Nest 0 is at (-156, 134), nest 4 at (0,
 * 0) and nest 5 at (156, 0).
 */
const Nest = ({ index }: { index: number }) => (
  <sprite
    name={`nest${index}`}
    spriteFrame={`${look}/party/nest`}
    at={[((index % 3) - 1) * PITCH[0], (1 - Math.floor(index / 3)) * PITCH[1]]}
  >
    <Levels name="state" side={132} />
    <node name="eff" active={false}>
      <Skeleton clips={[LEVEL_UP]} />
      <sprite name="rays" spriteFrame={`${look}/shine`} opacity={0} />
      <Outlined name="text" text="升级！" fontSize={30} color="#ffe680" opacity={0} />
    </node>
  </sprite>
);

/**
 * Icon and award are left without a picture here, so the rows start out alike and are told apart
 * by their order under "worths".
 */
const Worth = () => (
  <Row name="worth" size={[SIDE.width - 20, 66]}>
    <node name="layout">
      <Icon name="icon" side={60} at={[-76, 0]} />
      <Text text="可兑换" fontSize={20} />
      <AwardCell side={56} at={[80, 0]} />
    </node>
  </Row>
);

/**
 * The touch area comes after the whole scene so that it lies over the nests, and "hand" comes
 * after that so that the held dragon isn't covered. The four rows of worth need 4 * 66 + 3 * 4 =
 * 276 in height, which fits above the offered dragon.
 */
export default (
  <node name="447Hcsl">
    <Activity447Hcsl
      iconLayout="board"
      maskArea="touch"
      hander="hand"
      handDragonIcon="held"
      exRect="offered"
      exBtn="exchange"
      callBtn="call"
      preExNode="worths"
      costAssets="price"
      haveAssets="stock"
    />
    <PlayScene scene="peaks">
      <node name="board" at={BOARD}>
        {Array.from({ length: 9 }, (_, index) => (
          <Nest index={index} />
        ))}
      </node>
      <node at={[-430, 0]}>
        <Icon picture={`${look}/res/icon/1`} side={170} at={[0, 30]} />
        <Outlined text="拖动相同的神龙合成" fontSize={20} at={[0, -76]} />
        <Purse name="price" width={120} at={[0, -120]} />
        <TextButton
          name="call"
          text="召唤神龙"
          autoGrey
          size={buttonSizes.large}
          at={[0, -186]}
          onClick={call(Activity447Hcsl, 'clickBtnCb', HatchButton.call)}
        />
      </node>
      <Row name="exchanges" size={[SIDE.width, 490]} at={[SIDE.x, -30]}>
        <layout name="worths" type="column" gap={4} at={[0, 98]}>
          {[3, 4, 5, 6].map(() => (
            <Worth />
          ))}
        </layout>
        <Glow color="#ffd070" size={[200, 150]} at={[0, -108]} />
        <node at={[0, -108]}>
          <Levels name="offered" side={104} />
        </node>
        <TextButton
          name="exchange"
          tone="gold"
          text="兑换"
          autoGrey
          at={[0, -204]}
          onClick={call(Activity447Hcsl, 'clickBtnCb', HatchButton.exchange)}
        />
      </Row>
    </PlayScene>
    <blocker name="touch" size={[470, 400]} at={BOARD} />
    <node name="hand">
      <Levels name="held" side={124} />
    </node>
  </node>
);
