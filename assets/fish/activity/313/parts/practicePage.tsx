/*
 * Lays out the practice page: the hunter with his stage, level and experience bar on the left, and
 * a board with attributes, next rewards and skills on the right. The layout keeps no state of its
 * own. `ShanHaiPractice` sits on the root and is given node names, a skill template and two button
 * faces, while the buttons call its methods by name. Those names tie layout and script together,
 * so a name has to change on both sides at once.
 */
import {
  BACKDROP_SIZE,
  Bar,
  CloseButton,
  colors,
  Divider,
  Glow,
  Icon,
  LEFT,
  Outlined,
  Rays,
  RIGHT,
  Row,
  SignButton,
  Text,
  TextButton,
} from '@game/assets/theme';
import { ShanHaiRedPoints } from '@game/client/handle/layerScript/ShanHaiChuMo/ShanHaiConstanVals';
import { ShanHaiPractice } from '@game/client/handle/layerScript/ShanHaiChuMo/SubContents/practice/ShanHaiPractice';
import { props } from '@game/common/props/demonHunt';
import { Animation, call, type Clip, ease } from '@game/engine';
import { res } from './look';
import { Board, Cost, Dot, Golden, Hunter, Night, propIcon, RuleButton, Slots } from './pieces';
import { Sparks, TurningSigil } from './popUps';

/**
 * The first of a pair names the text node for the value, the second is the caption above it. The
 * page places them at 56 + index * 134, so the four columns stand at 56, 190, 324 and 458. A fifth
 * would land at 592, beyond the board's right edge at 542.
 */
const ATTRIBUTES = [
  ['attack', '攻击'],
  ['defence', '防御'],
  ['hp', '生命'],
  ['energy', '体力'],
];

/**
 * Timed keys are [seconds, value], with an optional easing. The ring closes in to 0.7 by 1.1 s,
 * the flash peaks at 1.15 s and covers the turn, then ring, hunter and rays spring out by 1.5 s
 * and the heading follows by 1.7 s. Rays, flash and heading repeat their zero at a later key;
 * without it they would start growing at once. Nothing here fades the dusk again, so it stays at
 * 225 until the node is switched off.
 */
const BREAK_THROUGH: Clip = {
  name: 'breakThrough',
  seconds: 2.4,
  nodes: {
    dusk: {
      opacity: [
        [0, 0],
        [0.3, 225],
      ],
    },
    ring: {
      scale: [
        [0, 3],
        [1.1, 0.7],
        [1.5, 1.7, ease.backOut],
      ],
      angle: [0, -540],
      opacity: [
        [0, 0],
        [0.4, 255],
      ],
    },
    hunter: {
      y: [
        [0, -60],
        [1.1, -30],
        [1.5, 0, ease.backOut],
      ],
      scale: [
        [0, 1],
        [1.1, 0.9],
        [1.5, 1.25, ease.backOut],
      ],
    },
    rays: {
      scale: [
        [0, 0],
        [1.1, 0],
        [1.5, 1, ease.backOut],
      ],
    },
    flash: {
      opacity: [
        [0, 0],
        [1, 0],
        [1.15, 255],
        [1.6, 0],
      ],
    },
    heading: {
      scale: [
        [0, 0],
        [1.3, 0],
        [1.7, 1, ease.backOut],
      ],
    },
  },
};

/**
 * Starts inactive, and its `Animation` has no `playOnLoad`, so the script has to switch the node
 * on and play the clip. The order of children matters: the flash comes after the hunter to cover
 * him while he changes size, and the heading comes after the flash to stay readable. The clip
 * reaches the hunter by the default name that `Hunter` gives its node.
 */
const breakThrough = (
  <node name="breakThrough" active={false}>
    <Animation clips={[BREAK_THROUGH]} />
    <sprite name="dusk" spriteFrame="theme/white" color="#12103a" size={BACKDROP_SIZE} />
    <Rays size={[760, 760]} />
    <sprite name="ring" spriteFrame={res('sigil')} color="#9ff0ff" />
    <Sparks at={[0, -200]} />
    <Hunter />
    <Glow name="flash" color="#ffffff" size={[2200, 1600]} />
    <sprite name="heading" spriteFrame={res('brokeThrough')} at={[0, 236]} />
  </node>
);

/**
 * Template for one skill, handed to the script as `kongFuPrefab`. Its width lets three fill a line
 * of the 530 wide grid: 3 * 164 + 2 * 6 for gaps + 2 * 13 for padding = 530. Both badges start
 * active, so whoever fills a copy has to hide the ones that don't apply.
 */
const skill = (
  <button name="skill" spriteFrame="theme/row" size={[164, 104]} onClick={call(ShanHaiPractice, 'onClickSkill')}>
    <Icon side={72} at={[-38, 13]} />
    <Text name="name" fontSize={22} size={[148, 28]} at={[0, -33]} />
    <Text name="level" fontSize={26} color="#d2521b" at={[34, 8]} />
    <sprite name="promotable" spriteFrame={res('promotable')} at={[62, 35]} />
    <sprite name="isNewIcon" spriteFrame={res('new')} at={[-58, 40]} angle={12} />
  </button>
);

/**
 * Hidden at first. Its lower edge at -128 reaches past the top of the plate below at -116, so it
 * must be placed after that plate to stay in front. The gold button calls the same `onClickBuyExp`
 * as the page's plus button, so a change to that handler affects both.
 */
const pillOffer = (
  <Night name="buyExpNode" size={[330, 64]} at={[-350, -96]} active={false}>
    <button
      name="pill"
      spriteFrame={propIcon(props.PILL)}
      size={[56, 56]}
      at={[-128, 0]}
      onClick={call(ShanHaiPractice, 'onClickBuyExpIcon')}
    />
    <Outlined text="经验丹不足" fontSize={20} at={[-48, 0]} />
    <TextButton text="购买" tone="gold" size={[96, 44]} at={[62, 0]} onClick={call(ShanHaiPractice, 'onClickBuyExp')} />
    <CloseButton
      name="closeOffer"
      size={[40, 40]}
      at={[140, 0]}
      onClick={call(ShanHaiPractice, 'onClickCloseBuyExp')}
    />
  </Night>
);

/**
 * One "raise" button serves two cases: the script holds a face for levelling up and one for
 * breaking through, and a click goes to `onClickLevelUp` in both. The dot's name is its red point
 * key, so it can't be renamed like an ordinary node. `breakThrough` comes last so that its dusk
 * covers the whole page.
 */
export const practicePage = (
  <node name="practice">
    <ShanHaiPractice
      kongfuScrollList="content"
      kongFuPrefab={skill}
      levelUpSf={res('raise')}
      breakSf={res('breakThrough')}
      levelUpSprite="raise"
      breakAnimationNode="breakThrough"
      expLabel="expBar/label"
      costSlot="cost"
    />
    <TurningSigil at={[-290, 54]} opacity={190} />
    <Hunter at={[-290, 44]} scale={1.05} />
    <Night size={[64, 170]} at={[-500, 130]} />
    <Golden name="stage" fontSize={36} lineHeight={44} wrap size={[44, 0]} at={[-500, 130]} />
    <Night size={[490, 116]} at={[-296, -174]} />
    <Golden text="Lv." fontSize={24} anchor={RIGHT} at={[-488, -142]} />
    <Golden name="level" fontSize={28} anchor={LEFT} at={[-486, -142]} />
    <Bar name="expBar" tone="blue" dark text="" size={[364, 24]} at={[-254, -142]} />
    <Cost at={[-426, -194]}>
      <button name="costInfo" size={[56, 56]} at={[-66, 0]} onClick={call(ShanHaiPractice, 'onClickPropItemDetail')} />
    </Cost>
    <SignButton sign="plus" side={46} at={[-322, -194]} onClick={call(ShanHaiPractice, 'onClickBuyExp')} />
    <button
      name="raise"
      spriteFrame={res('raise')}
      size={[190, 62]}
      at={[-166, -194]}
      onClick={call(ShanHaiPractice, 'onClickLevelUp')}
    >
      <Dot name={ShanHaiRedPoints.Practice_LevelUp} at={[84, 24]} />
    </button>
    {pillOffer}

    <Board title="修为与功法" size={[570, 464]} at={[257, 0]} />
    {ATTRIBUTES.map(([name, text], index) => (
      <>
        <Row size={[128, 72]} at={[56 + index * 134, 130]} />
        <Text text={text} fontSize={20} color={colors.faded} at={[56 + index * 134, 147]} />
        <Text name={name} fontSize={28} color="#d2521b" at={[56 + index * 134, 116]} />
      </>
    ))}
    <Text text="下级奖励" fontSize={24} anchor={LEFT} at={[4, 54]} />
    <Slots name="nextLevelAwardLayout" count={4} anchor={LEFT} at={[120, 54]} />
    <Divider width={520} at={[257, 13]} />
    <scrollView name="skills" size={[530, 224]} at={[257, -104]}>
      <layout name="content" type="grid" gap={6} padding={[13, 4]} size={[530, 0]} />
    </scrollView>
    <Text name="noSkills" text="尚未习得功法，去祈福或试炼宝库看看吧" color={colors.faded} at={[257, -104]} />
    <RuleButton onClick={call(ShanHaiPractice, 'onClickRule')} />
    {breakThrough}
  </node>
);
