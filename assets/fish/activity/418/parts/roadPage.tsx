/*
 * Builds the page where a turtle walks a ring of stones around three road cards. The static layout
 * is written out here, while the stones and the step markers are templates handed to the
 * Activity418Road and TierCard scripts. Buttons report to Activity418Road by method name. The
 * scripts are given nodes by name or path, so the names in this tree are part of their contract.
 */
import { Bar, colors, Glow, Icon, Outlined, SignButton, Text, TextButton } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { Activity418Road } from '@game/client/handle/layerScript/Activity/418/Activity418Road';
import { RoadCell } from '@game/client/handle/layerScript/Activity/418/RoadCell';
import { StepMarker, TierCard } from '@game/client/handle/layerScript/Activity/418/TierCard';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { FigureRole } from '@game/client/util/Components/awards/FigureRole';
import { Animation, call, type Clip, ease, type Pair, Skeleton } from '@game/engine';
import { PAGE_SIZE, PageScene, Purse } from '../../kit/parts/frames';
import { look, RING_SCALE } from './look';

/**
 * The same numbers as CARD_SIZE in the drawings, repeated here. The frame around a chosen card is
 * derived from it with 7 units to spare on each side.
 */
const CARD: Pair = [184, 288];
/**
 * Width of a card's progress bar. The awards node sits at -BAR / 2, the bar's left end, so a
 * marker's x counts along the bar: 0 is the start, 70 the middle and 140 the end.
 */
const BAR = 140;
/** The boxes stand in the gap of the ring's top edge. */
const BOX_XS = [-98, 2, 102];
/**
 * Shared by the chests and their bursts, so each burst opens exactly behind its chest; the award
 * spots lie 4 lower. It has to stay within the sand bank painted in the island picture.
 */
const BOX_Y = 200;

/**
 * The path '.' is the node that carries the animation, which lets one clip serve the stone's ring,
 * the marker's highlight and the turtle's glow. It ends at the opacity it began with, so the loop
 * has no jump.
 */
const BREATHE: Clip = { name: 'breathe', seconds: 1.2, loop: true, nodes: { '.': { opacity: [255, 120, 255] } } };
/** The turtle stretches on its way and lands softly. */
const HOP: Clip = {
  name: 'hop',
  seconds: 0.52,
  nodes: { turtle: { scaleY: [1, 0.84, 1.14, 1.08, 0.82, 1], angle: [0, 0, 8, -4, 0, 0] } },
};
/**
 * Starts and ends at opacity 0, like the flash sprite itself, so nothing remains on the stone
 * after half a second.
 */
const SHINE: Clip = {
  name: 'animation',
  seconds: 0.5,
  nodes: { flash: { opacity: [0, 230, 0], scale: [0.5, 1.1, 1.3] } },
};

/**
 * Template for one stone, passed to the page's script as roadPre. RoadCell is told where both
 * stone pictures and the tip's text are by path, so moving or renaming those nodes means changing
 * its props too. The second picture, the tip, the ring and the light start hidden.
 */
const cell = (
  <node name="cell" size={[84, 84]}>
    <RoadCell box1="bg/box1" box2="bg/box2" pro="tip/pro" />
    <node name="bg">
      <sprite name="box1" spriteFrame={`${look}/box1`} />
      <sprite name="box2" spriteFrame={`${look}/box2`} active={false} />
    </node>
    <node name="award" at={[0, 4]}>
      <AwardIconComponent AwardBreak />
      <Icon side={54} at={[0, 4]} />
      <Outlined name="cnt" fontSize={21} size={[76, 24]} at={[0, -24]} />
    </node>
    <Outlined name="id" fontSize={18} at={[-31, 22]} />
    <node name="tip" at={[9, 34]} active={false}>
      <sprite spriteFrame="theme/button-red" size={[54, 25]} />
      <Outlined name="pro" fontSize={18} at={[0, 2]} />
    </node>
    <sprite name="eff" spriteFrame={`${look}/ring`} active={false}>
      <Animation clips={[BREATHE]} playOnLoad />
    </sprite>
    <node name="light" active={false}>
      <Skeleton clips={[SHINE]} />
      <sprite name="flash" spriteFrame="theme/glow" size={[130, 130]} opacity={0} />
    </node>
  </node>
);

/** Its place is the point on the bar. */
const marker = (
  <button name="marker" size={[46, 84]} onClick={call(Activity418Road, 'clickGetStepAward')}>
    <StepMarker />
    <sprite name="LightAnimation" spriteFrame="widgets/highlight" size={[62, 62]} at={[0, 20]}>
      <Animation clips={[BREATHE]} playOnLoad />
    </sprite>
    <AwardCell side={44} at={[0, 20]} />
    <Icon name="ylq" picture="theme/tick" side={34} at={[0, 20]} />
    <Text name="progress" fontSize={18} at={[0, -40]} />
  </button>
);

/**
 * One road's card, with tier counted from 0. The two buttons pass different numbers, both as
 * strings: for the gold road, tier 1, find sends "2" and change sends "1". Keep that difference
 * when touching the handlers. The card's sprite is also the background that TierCard switches
 * between the plain and the chosen picture.
 */
const Road = ({ name, tier }: { name: string; tier: number }) => (
  <sprite name={`tier${tier}`} spriteFrame={`${look}/card`} size={CARD}>
    <TierCard bg="." pro="progressBar" awardPre={marker} selectSp={`${look}/chosenCard`} unSelectSp={`${look}/card`} />
    <sprite name="eff" spriteFrame="theme/chosen" size={[CARD[0] + 14, CARD[1] + 14]} active={false} />
    <Text text={name} fontSize={26} at={[0, 116]} />
    <Bar tone="go" size={[BAR, 18]} at={[0, 20]} />
    <node name="awards" at={[-BAR / 2, 20]} />
    <layout gap={6} at={[0, -34]}>
      <Text text="已走步数" fontSize={18} color={colors.faded} />
      <Text name="steps" fontSize={22} />
    </layout>
    <layout gap={2} at={[0, -66]}>
      <node name="cost" size={[34, 34]}>
        <AwardIconComponent AwardBreak />
        <Icon side={34} />
      </node>
      <Text name="costNum" fontSize={22} />
    </layout>
    <node name="state" at={[0, -110]}>
      <TextButton
        name="find"
        text="前进"
        size={[150, 56]}
        onClick={call(Activity418Road, 'clickFindCb', String(tier + 1))}
      />
      <TextButton
        name="change"
        tone="blue"
        text="选择"
        size={[150, 56]}
        onClick={call(Activity418Road, 'clickChangeCb', String(tier))}
      />
    </node>
  </sprite>
);

/** A box bursts open in light. */
const openBox = (index: number): Clip => ({
  name: `sxy_${index + 1}`,
  seconds: 2.4,
  events: [[0, 'playEffect', `${look}/box`]],
  nodes: {
    [`burst${index}`]: {
      scale: [
        [0, 0],
        [0.5, 1.3, ease.backOut],
        [2, 1.5],
        [2.4, 0],
      ],
      angle: [0, 240],
      opacity: [
        [0, 255],
        [2, 255],
        [2.4, 0],
      ],
    },
  },
});

/**
 * Later children are drawn over earlier ones: the bursts flare behind the chests, the turtle
 * stands above both, and the mask covers the whole page once active. The bursts have to stay
 * direct children of finalNode, since the opening clips address them as burst0 to burst2, although
 * the clips' own names run from sxy_1 to sxy_3. The road node shares RING_SCALE with the island
 * picture, which keeps the stones on the painted path.
 */
export const roadPage = (
  <node name="roadPage" size={PAGE_SIZE}>
    <Activity418Road items="tiers" finalAward="boxes" finalSpots="spAward/final" prop="purse" roadPre={cell} />
    <PageScene picture={`${look}/island`} />
    <node name="road" scale={RING_SCALE} />
    <layout name="tiers" gap={9} at={[2, -10]}>
      {['白银之路', '黄金之路', '钻石之路'].map((name, tier) => (
        <Road name={name} tier={tier} />
      ))}
    </layout>
    <node name="finalNode">
      <Animation clips={[0, 1, 2].map(openBox)} />
      <ClipSound />
      {BOX_XS.map((x, index) => (
        <sprite name={`burst${index}`} spriteFrame={`${look}/burst`} at={[x, BOX_Y]} opacity={0} />
      ))}
    </node>
    <node name="boxes">
      {BOX_XS.map((x, index) => (
        <node name={`box${index}`} at={[x, BOX_Y]} active={false}>
          <Icon name="icon" side={78} />
          <node name="desc" at={[0, -42]}>
            <Outlined name="label" fontSize={18} size={[88, 24]} />
          </node>
        </node>
      ))}
    </node>
    <node name="spAward">
      <node name="final">
        {BOX_XS.map((x, index) => (
          <node name={`spot${index}`} at={[x, BOX_Y - 4]} />
        ))}
      </node>
    </node>
    <node name="role">
      <Animation clips={[HOP]} />
      <Glow size={[150, 150]} color="#ffffff">
        <Animation clips={[BREATHE]} playOnLoad />
      </Glow>
      <sprite name="turtle" spriteFrame={`${look}/role`} anchor={[0.5, 0.2]} at={[0, -22]}>
        <FigureRole />
      </sprite>
    </node>
    <Purse width={120} at={[470, 214]}>
      <SignButton sign="plus" side={46} at={[62, 0]} onClick={call(Activity418Road, 'clickAddProp')} />
    </Purse>
    <blocker name="mask" size={PAGE_SIZE} active={false} />
  </node>
);
