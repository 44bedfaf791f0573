/*
 * Lays out the silk bag view: two sliding rows of bags, one for the pack and one for its bonus
 * rate, each with a result label, a flash of light and a lock switch. The Jnmj component on the
 * root is given the names of the nodes it works with, and the buttons report back to it through
 * one callback with a button id. The clips declared here hold the motion, and their node paths
 * must match the names used in the rows. Results, lights, the bean summary and the rate badge
 * start inactive.
 */
import { Figure } from '@game/assets/fish/activity/kit/parts/frames';
import {
  BACKDROP_SIZE,
  CloseButton,
  colors,
  Glow,
  Icon,
  Outlined,
  SignButton,
  TextButton,
  Title,
  Toast,
} from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { CostButton } from '@game/assets/widgets/parts/buy';
import { season6Jnmj as Jnmj, SilkButton } from '@game/client/handle/Season/season_6/season6Jnmj';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { range } from '@game/common/range';
import { Animation, call, type Clip, type Children, type Pair, Skeleton } from '@game/engine';
import { BagString } from './parts/BagString';
import { BAGS, silk, TIERS } from './parts/look';
import { TAB_TITLES, TitledTabs } from './parts/TitledTabs';

/**
 * Sends every button of the view to the one callback, told apart by its id. Mind the lock
 * switches: their faces are named after the present state, so the button on the lock face sends
 * the unlock id and the one on the unlock face sends the lock id.
 */
const press = (button: string) => call(Jnmj, 'clickBtnCb', button);

/**
 * Distance between neighbouring bags, across the seam of the two halves as well. The lights
 * painted on the tray in silk/drawings.ts don't use it: they stand TRAY[0] / BAGS - 4 apart, so
 * they stay under the bags while the tray is 126 wide for each bag, 126 - 4 = 122.
 */
const PITCH = 122;
/**
 * One half of a row. The width serves as the mask's size, the offset of the second half and the
 * distance of the move, and these must stay equal or a gap or a cut bag shows at the end of the
 * slide.
 */
const ROW: Pair = [BAGS * PITCH, 132];
const ROW_X = 16;
/**
 * Centre heights of the pack row and the rate row. Rows, results, lights and locks all take them,
 * so a row moves with everything that belongs to it. They lie 152 apart, which leaves 20 between
 * rows 132 high.
 */
const [PACK_Y, RATE_Y] = [98, -54];
const LOCK_X = 438;

/** Both halves move on by the length of one, which looks like an endless row. */
const MOVE: Clip = {
  name: 'move',
  seconds: 0.3,
  events: [[0, 'playEffect', `${silk}/rustle`]],
  nodes: { 'mask/silkBag': { x: [0, -ROW[0]] }, 'mask/rightBag': { x: [ROW[0], 0] } },
};
/**
 * The glow swells from 0.8 to 1.2 while it brightens and fades, so it ends invisible after half a
 * second. The path glow is the child's name under each light.
 */
const FLASH: Clip = { name: 'animation', seconds: 0.5, nodes: { glow: { opacity: [0, 255, 0], scale: [0.8, 1.2] } } };

/** Waving his fan over the bags, and waiting. */
const STRATEGIST: readonly Clip[] = [
  { name: 'animation1', seconds: 1.4, nodes: { figure: { angle: [0, -8, 6, -8, 0], scale: [1, 1.06, 1] } } },
  { name: 'animation2', seconds: 3.6, nodes: { figure: { y: [0, 7, 0] } } },
];

/**
 * One half of a row, centred on its own middle: with five bags the places would lie at -244, -122,
 * 0, 122 and 244. Each place holds a node for every tier, named from 1 to match the pictures bag1
 * and up, and starts with tier 1 showing. Changing a bag means switching which of these is active.
 * The ring comes before the bag so that it is painted behind it.
 */
const Half = ({ name, x }: { name: string; x: number }) => (
  <node name={name} at={[x, 0]}>
    {range(0, BAGS - 1).map(place => (
      <node name={`bag${place}`} at={[(place - (BAGS - 1) / 2) * PITCH, 0]}>
        {TIERS.map((_, tier) => (
          <node name={String(tier + 1)} active={tier === 0}>
            <sprite name="eff" spriteFrame={`${silk}/ring`} active={false} />
            <sprite spriteFrame={`${silk}/bag${tier + 1}`} />
          </node>
        ))}
      </node>
    ))}
  </node>
);

/**
 * A row with two halves side by side under a mask as wide as one, so the second waits out of sight
 * until MOVE brings it in. Mask, silkBag and rightBag are the paths MOVE animates, so they can't
 * be renamed alone. Replaying the clip puts the first half back in view at once, and the jump
 * stays unseen only if both halves show the same bags by then.
 */
const BagRow = ({ name, y, caption }: { name: string; y: number; caption: string }) => (
  <node name={name} at={[ROW_X, y]}>
    <Animation clips={[MOVE]} />
    <ClipSound />
    <sprite spriteFrame={`${silk}/tray`} />
    <mask name="mask" size={ROW} radius={16}>
      <Half name="silkBag" x={0} />
      <Half name="rightBag" x={ROW[0]} />
    </mask>
    <Toast size={[70, 34]} at={[30 - ROW[0] / 2, 52]}>
      <Outlined text={caption} fontSize={18} />
    </Toast>
  </node>
);

/**
 * The label for what a row has come to, 44 below the row's centre and hidden at first. Its
 * children carry the names that the Jnmj props reach as packResult/price and rateResult/rate.
 */
const Result = ({ name, y, children }: { name: string; y: number; children: Children }) => (
  <Toast name={name} size={[150, 42]} at={[ROW_X, y - 44]} active={false}>
    {children}
  </Toast>
);

/** A switch with what the lock costs, which both of its faces tell. */
const Lock = ({ name, y, lock, unlock }: { name: string; y: number; lock: string; unlock: string }) => (
  <node name={name} at={[LOCK_X, y]}>
    <node name="lock" active={false}>
      <TextButton name="btn" text="已锁定" tone="gold" size={[150, 56]} at={[0, 32]} onClick={press(unlock)} />
      <AwardCell name="cost" side={54} dark at={[0, -30]} />
    </node>
    <node name="unlock">
      <TextButton name="btn" text="锁定" tone="purple" size={[150, 56]} at={[0, 32]} onClick={press(lock)} />
      <AwardCell name="cost" side={54} dark at={[0, -30]} />
    </node>
  </node>
);

/**
 * The props of Jnmj are node names and paths in this tree, such as packLock/lock/cost for the
 * price cell on the locked face, so renaming a node means changing its prop too. Order matters for
 * painting and touch: the cover follows nearly everything, while the help and close buttons come
 * after it and stay above it. The hint and the beans share one place, with beans inactive at
 * first. The band behind the draw button sends the same id as the button itself.
 */
export default (
  <blocker name="silkBags" spriteFrame={`${silk}/look/backdrop`} size={BACKDROP_SIZE}>
    <Jnmj
      jnPriceAnimateNode="packRow"
      jnMultAnimateNode="rateRow"
      giftTagList="tagList"
      lockPrice="packResult/price"
      lockMult="rateResult/rate"
      resultPriceNode="packResult"
      resultMultNode="rateResult"
      findCost="drawCost"
      oldBeanCount="beans"
      nowPrice="beans/nowPrice"
      beanAward="beans/beanAward"
      tagSps={TAB_TITLES}
      lockPriceNode="packLock"
      lockMultNode="rateLock"
      lockPriceCost="packLock/lock/cost"
      unlockPriceCost="packLock/unlock/cost"
      lockMultCost="rateLock/lock/cost"
      unlockMultCost="rateLock/unlock/cost"
      buyBtn="buy"
      maskNode="cover"
      findBtnBg="drawPlate"
      findBtn="draw"
      findEff="drawGlow"
    />
    <node name="bg" at={[-428, -26]}>
      <node name="mask">
        <node name="role">
          <Skeleton clips={STRATEGIST} defaultAnimation="animation2" />
          <Figure look={silk} scale={0.74} />
        </node>
      </node>
    </node>
    <BagString at={[-640, 208]} />
    <Icon name="title" picture={`${silk}/look/title`} size={[350, 80]} at={[-390, 272]} />
    <TitledTabs texts={TIERS.map(({ name }) => name)} size={[168, 54]} at={[72, 274]} />
    <BagRow name="packRow" y={PACK_Y} caption="礼包" />
    <BagRow name="rateRow" y={RATE_Y} caption="加成" />
    <Result name="packResult" y={PACK_Y}>
      <Icon picture="theme/ticket" side={36} at={[-40, 0]} />
      <Title name="price" fontSize={30} size={[90, 38]} at={[22, 0]} />
    </Result>
    <Result name="rateResult" y={RATE_Y}>
      <Title name="rate" fontSize={28} size={[136, 38]} />
    </Result>
    <node name="light">
      {[['lightUp', PACK_Y] as const, ['lightDown', RATE_Y] as const].map(([name, y]) => (
        <node name={name} at={[ROW_X, y]} active={false}>
          <Skeleton clips={[FLASH]} />
          <Glow name="glow" size={[420, 260]} blend="add" />
        </node>
      ))}
    </node>
    <Lock name="packLock" y={PACK_Y} lock={SilkButton.lockPack} unlock={SilkButton.unlockPack} />
    <Lock name="rateLock" y={RATE_Y} lock={SilkButton.lockRate} unlock={SilkButton.unlockRate} />
    <Toast name="maxRate" size={[118, 58]} at={[ROW_X + 252, RATE_Y + 62]} angle={-10} active={false}>
      <Outlined text="最高加成" fontSize={18} at={[0, 14]} angle={10} />
      <Title name="value" fontSize={26} at={[0, -11]} />
    </Toast>
    <Glow name="drawGlow" size={[380, 200]} color="#ffd65a" opacity={150} at={[-212, -226]} />
    <button
      name="drawPlate"
      spriteFrame={`${silk}/look/band`}
      size={[250, 144]}
      at={[-212, -226]}
      dips={false}
      onClick={press(SilkButton.draw)}
    />
    <TextButton name="draw" text="寻找锦囊" size={[214, 66]} at={[-212, -250]} onClick={press(SilkButton.draw)} />
    <CostButton name="drawCost" tone="purple" size={[120, 46]} at={[-212, -188]} dips={false} />
    <Toast size={[336, 112]} at={[102, -226]} />
    <Outlined name="hint" text="寻得锦囊，揭晓礼包" fontSize={22} color={colors.foam} at={[102, -226]} />
    <node name="beans" at={[102, -226]} active={false}>
      <Outlined text="礼包幸运豆" fontSize={18} at={[-92, 28]} />
      <Outlined name="title" fontSize={28} size={[130, 40]} at={[-92, -8]} />
      <Outlined name="nowPrice" text="加成后" fontSize={18} at={[6, 28]} />
      <Outlined text="→" fontSize={30} color="#ffe680" at={[6, -8]} />
      <AwardCell name="beanAward" side={88} dark at={[96, 0]} />
    </node>
    <Outlined text="今日剩余" fontSize={20} at={[384, -180]} />
    <Title name="leftTime" fontSize={28} at={[450, -180]} />
    <CostButton
      name="buy"
      text="????"
      icon="theme/ticket"
      inCoupons
      size={[222, 72]}
      at={[404, -236]}
      onClick={press(SilkButton.buy)}
    />
    <node name="cover">
      <blocker size={BACKDROP_SIZE} />
    </node>
    <SignButton sign="help" at={[440, 272]} onClick={press(SilkButton.rule)} />
    <CloseButton at={[520, 272]} onClick={press(SilkButton.close)} />
  </blocker>
);
