/*
 * Lays out the star page: a list of cannons on the left, the altar with the upgrade in the middle,
 * and a vault with the bonuses on the right. CannonUpLevel on the root receives the node names,
 * the two star pictures and a template for the description lines. The list asks its listCall to
 * render rows, and both the gift and the upgrade button go through clickBtnCb, told apart by their
 * StarButton value. The success and failure shows wait in an inactive node on the altar, where one
 * Skeleton holds both clips.
 */
import { Preview } from '@game/assets/fish/cannon/parts/Preview';
import { colors, Glow, Icon, LEFT, Outlined, Rays, Rich, TextButton, Title, Well } from '@game/assets/theme';
import { CostCell } from '@game/assets/widgets/parts/awards';
import { CannonStarDescItem } from '@game/client/handle/Game/wing/stars/CannonStarDescItem';
import { CannonStarRow } from '@game/client/handle/Game/wing/stars/CannonStarRow';
import { CannonUpLevel, StarButton } from '@game/client/handle/Game/wing/stars/CannonUpLevel';
import { STAR_RISK } from '@game/common/data/cannons';
import { call, type Clip, ease, type NodeProps, type Pair, Skeleton } from '@game/engine';
import { CardGround, PAGE, Pedestal, SHOP, StarCount, Vault } from '../parts/pieces';

/**
 * The button and its ground share this size. The list is 154 wide, which leaves two units on
 * either side of a row.
 */
const ROW: Pair = [150, 140];
/**
 * About the middle of the gap between the list, which ends at -235, and the vault, which begins at
 * 345. The rings in the firmament backdrop are drawn around the same x, so the two have to move
 * together.
 */
const ALTAR_X = 60;
/**
 * Each number is both where a shard lands and part of its node's name, so the values must differ.
 * The shard at -150 drifts to x -150, its angle runs from 0 to -600, and it peaks at 120 - 150 / 3
 * = 70. The one at 30 peaks at 110, so shards near the middle fly higher.
 */
const SHARDS = [-150, -90, -40, 30, 100, 160];

/**
 * A template for the list, not a node of the page itself. "guang" becomes the name of CardGround's
 * brighter sprite, which starts inactive.
 */
const row = (
  <button name="cannonRow" size={ROW} dips={false}>
    <CannonStarRow cannonName="name" />
    <CardGround size={ROW} chosen="guang" />
    <Preview name="cannon" at={[0, 10]} scale={0.6} />
    <Outlined name="name" fontSize={20} at={[0, -50]} />
    <StarCount at={[46, 48]} />
    <Icon name="lock" picture="theme/lock" side={34} at={[-50, 46]} />
  </button>
);

/**
 * This too is a template, handed over as cannonStarDescPre. The level is printed on top of the
 * star, so it has to follow the icon in the tree.
 */
const starLine = (
  <node name="line" size={[190, 30]}>
    <CannonStarDescItem />
    <Icon picture={`${SHOP}star`} side={30} at={[-68, 0]} />
    <Outlined name="lv" fontSize={18} at={[-68, -1]} />
    <Outlined name="desc" fontSize={20} anchor={LEFT} size={[144, 28]} at={[-58, 0]} />
  </node>
);

/** Light gathers in both. Then it bursts into a star, or falls apart in grey shards. */
// oxfmt-ignore
const SHOWS: Clip[] = [
  {
    name: 'animation1',
    seconds: 1.6,
    nodes: {
      ring: { scale: [[0, 3], [0.35, 0.3], [0.9, 4]], opacity: [[0, 0], [0.35, 255], [0.9, 0]] },
      rays: { opacity: [[0.35, 0], [0.5, 255], [1.3, 255], [1.6, 0]] },
      star: { opacity: [[0.35, 0], [0.4, 255], [1.3, 255], [1.6, 0]], scale: [[0.35, 0], [0.7, 2.4, ease.backOut]], angle: [[0.35, 200], [0.7, 0]] },
      gained: { opacity: [[0.5, 0], [0.6, 255], [1.3, 255], [1.6, 0]], scale: [[0.5, 2], [0.75, 1, ease.backOut]] },
    },
  },
  {
    name: 'animation2',
    seconds: 1.4,
    nodes: {
      ring: { scale: [[0, 3], [0.35, 0.6]], opacity: [[0, 0], [0.3, 200], [0.4, 0]] },
      gloom: { opacity: [[0.3, 0], [0.45, 230], [1.1, 230], [1.4, 0]] },
      lost: { opacity: [[0.4, 0], [0.5, 255], [1.1, 255], [1.4, 0]], y: [[0.4, 30], [0.7, -20, ease.backOut]], angle: [[0.6, 0], [0.8, -6]] },
      ...Object.fromEntries(SHARDS.map(x => [`shard${x}`, {
        opacity: [[0.35, 0], [0.4, 255], [1.2, 0]], x: [[0.35, 0], [1.2, x]], angle: [0, 4 * x],
        y: [[0.35, 30], [0.6, 120 - Math.abs(x) / 3, ease.quadOut], [1.2, -140, ease.quadIn]],
      } as const])),
    },
  },
];

/**
 * The clips find these nodes by name, so a rename here must be made in SHOWS as well. The animated
 * parts start at opacity 0, which keeps those that belong to the other clip out of sight. Each
 * clip also fades its own parts back to 0 by its end, so either can follow the other on the same
 * nodes. In the first, the ring has shrunk to 0.3 at 0.35 seconds, just when the star begins to
 * grow.
 */
const Shows = (props: NodeProps) => (
  <node name="effNode" active={false} {...props}>
    <node name="eff">
      <Skeleton clips={SHOWS} />
      <Glow name="gloom" color="#05081c" size={[620, 520]} opacity={0} />
      <Rays size={[520, 520]} opacity={0} degreesPerSecond={70} />
      <sprite name="ring" spriteFrame={`${SHOP}ring`} opacity={0} />
      {SHARDS.map(x => (
        <sprite name={`shard${x}`} spriteFrame={`${SHOP}shard`} scale={1.5} opacity={0} />
      ))}
      <sprite name="star" spriteFrame={`${SHOP}star`} at={[0, 120]} opacity={0} />
      <sprite name="gained" spriteFrame={`${SHOP}gained`} at={[0, -70]} opacity={0} />
      <sprite name="lost" spriteFrame={`${SHOP}lost`} opacity={0} />
    </node>
  </node>
);

/**
 * The text hangs from its top left corner, 24 below the title's middle, and runs downwards. With y
 * 240 it starts at 216 and has to end above the next title at 122.
 */
const Bonus = ({ title, name, y }: { title: string; name: string; y: number }) => (
  <>
    <Title name={`${name}Title`} text={title} fontSize={24} at={[0, y]} />
    <Rich name={name} color={colors.foam} size={[170, 0]} anchor={[0, 1]} at={[-82, y - 24]} />
  </>
);

/**
 * The nine star icons start inactive and without a picture, while CannonUpLevel holds the lit and
 * the unlit one. The upgrade button starts disabled. Shows comes last in the altar so that its
 * light is drawn over everything else there.
 */
export default (
  <node name="starPage">
    <CannonUpLevel
      cannonIcon="altar/preview"
      starSp={`${SHOP}star`}
      unStarSp={`${SHOP}unStar`}
      stageDescNode="stageDesc"
      cannonStarDescPre={starLine}
    />
    <list
      name="cannonList"
      size={[154, PAGE.size[1]]}
      at={[-312, PAGE.at[1]]}
      gap={6}
      row={row}
      render={call(CannonUpLevel, 'listCall')}
    />
    <Vault size={[210, PAGE.size[1]]} at={[450, PAGE.at[1]]}>
      <Bonus title="当前加成" name="curDesc" y={240} />
      <Bonus title="下一星加成" name="nextDesc" y={122} />
      <Well name="stageDesc" size={[194, 126]} anchor={[0.5, 1]} at={[0, 10]} active={false}>
        <layout name="layout" type="column" anchor={[0.5, 1]} at={[0, -15]} />
      </Well>
      <button
        name="gift"
        spriteFrame={`${SHOP}gift`}
        at={[0, -222]}
        onClick={call(CannonUpLevel, 'clickBtnCb', StarButton.packs)}
      />
    </Vault>
    <node name="altar" at={[ALTAR_X, 0]}>
      <Glow color="#7fb0ff" size={[360, 320]} />
      <Pedestal at={[0, -76]} />
      <Preview at={[0, -4]} scale={1.15} />
      <node name="needMater" at={[0, 118]}>
        {[0, 1, 2, 3].map(index => (
          <CostCell name={`material${index}`} side={80} />
        ))}
      </node>
      <layout name="stars" gap={4} at={[0, -134]}>
        {Array.from({ length: 9 }, () => (
          <Icon side={42} active={false} />
        ))}
      </layout>
      <Outlined name="curLv" color={colors.gold} at={[0, -166]} />
      <Outlined name="successPro" at={[0, -191]} />
      <Outlined name="risk" text={STAR_RISK} fontSize={20} color={colors.foam} at={[0, -215]} />
      <TextButton
        name="upLvBtn"
        text="升星"
        size={[220, 64]}
        at={[0, -266]}
        autoGrey
        interactable={false}
        onClick={call(CannonUpLevel, 'clickBtnCb', StarButton.upgrade)}
      >
        <Icon name="mask" picture="theme/sparkle" side={44} at={[92, 24]} active={false} />
      </TextButton>
      <Shows />
    </node>
  </node>
);
