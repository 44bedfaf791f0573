/*
 * Lays out the page of the card book: a scrolling grid of cards on the left, the prize for the
 * full set and the box buttons on the right. The tree holds no state; YouMingCollect finds its
 * labels and list by the node names passed in its p_ properties, and taps go back to its methods.
 * Renaming a node therefore means changing the matching property, and for the prize also the clip
 * paths.
 */
import { colors, Icon, LEFT, Outlined, Padlock, Text, TextButton } from '@game/assets/theme';
import { AwardPopOver } from '@game/assets/widgets/parts/awards';
import { TurningLight } from '@game/assets/widgets/parts/motion';
import { YouMingCollect } from '@game/client/handle/layerScript/Activity/336/YouMingCollect';
import { props } from '@game/common/props/activity336';
import { Animation, call, type Clip, type Pair } from '@game/engine';
import { BELOW_HEAD } from '../../kit/parts/frames';
import { Halves } from './halves';
import { look } from './look';

/**
 * Four cards and three gaps take 4 × 134 + 3 × 6 = 554, which just fits the list's width of 560.
 */
const CARD: Pair = [134, 196];
/**
 * Middle of the right-hand column. The list ends at x 188 and a button 166 wide starts at 201, so
 * 13 remain between them.
 */
const SIDE_X = 284;
const KEY = `fish/bag/icon/${props.KEY.id}`;

/**
 * Both tracks start and end at 0, so the loop repeats without a jump. The light has opacity 0 in
 * the tree, and the constant 255 keeps it lit while this clip plays.
 */
const CLAIMABLE: Clip = {
  name: 'claimable',
  seconds: 1.2,
  loop: true,
  nodes: {
    'bigAward/casket': { y: [0, 12, 0, 6, 0, 0], angle: [0, -5, 5, -3, 0, 0] },
    'bigAward/light': { opacity: [255, 255] },
  },
};
/**
 * Takes the light away again and sets the casket's height back to 0; it runs once.
 */
const NORMAL: Clip = {
  name: 'normal',
  seconds: 0.1,
  nodes: { 'bigAward/casket': { y: [0] }, 'bigAward/light': { opacity: [0] } },
};

/**
 * Template for one row of the list, filled through listCall. The claim ring and the tick both
 * start inactive, so a card shows neither until code turns one on. The button comes last and has
 * the full card size, so it lies above the other parts and takes the tap.
 */
const card = (
  <sprite name="card" spriteFrame={`${look}/card`} size={CARD}>
    <Icon name="icon" side={118} at={[0, 32]}>
      <Padlock on={118} />
    </Icon>
    <Outlined name="title" fontSize={22} size={[122, 30]} at={[0, -44]} />
    <layout name="ly" gap={4} at={[0, -74]}>
      <Icon name="sp" side={34} />
      <Outlined name="lb" fontSize={20} color={colors.gold} />
    </layout>
    <sprite name="klq" spriteFrame={`${look}/ring`} size={CARD} active={false}>
      <sprite spriteFrame="theme/button-go" size={[92, 34]} at={[0, 84]} />
      <Outlined text="可领取" fontSize={20} at={[0, 86]} />
    </sprite>
    <node name="ylq" active={false}>
      <Icon picture="theme/tick" side={48} at={[42, 72]} />
    </node>
    <button name="btn" size={CARD} onClick={call(YouMingCollect, 'onItemClick')} />
  </sprite>
);

/**
 * The count makes both the node name and the argument, which is passed as text: count 10 gives
 * open10 and calls onClickDraw with '10'.
 */
const OpenButton = ({ text, count, y }: { text: string; count: number; y: number }) => (
  <TextButton
    name={`open${count}`}
    text={text}
    size={[166, 56]}
    at={[SIDE_X, y]}
    onClick={call(YouMingCollect, 'onClickDraw', `${count}`)}
  />
);

/** The book, and beside it the treasure of the full book and the boxes. */
export const collectPage = (
  <node name="collect">
    <Animation clips={[CLAIMABLE, NORMAL]} />
    <YouMingCollect
      p_list="list"
      p_myPropCount="keysHeld"
      p_drawNeedCount="keysNeeded"
      p_currentLb="found"
      p_showAwardPanel="awardPanel"
    />
    <Halves texts={['怪物·上', '怪物·下']}>
      <Outlined text="图鉴进度" fontSize={22} at={[176, 2]} />
      <Outlined name="found" fontSize={28} color={colors.gold} at={[272, 2]} />
    </Halves>
    <list
      name="list"
      size={[560, BELOW_HEAD.size[1]]}
      at={[-92, BELOW_HEAD.at[1]]}
      columns={4}
      gap={6}
      row={card}
      render={call(YouMingCollect, 'listCall')}
    />
    <button name="bigAward" size={[160, 130]} at={[SIDE_X, 88]} onClick={call(YouMingCollect, 'onClickBigAward')}>
      <node name="light" opacity={0}>
        <TurningLight side={170} color="#ffb400" />
      </node>
      <Icon name="casket" picture={`${look}/casket`} side={140} />
      <Outlined text="集齐大奖" fontSize={24} color={colors.gold} at={[0, -62]} />
    </button>
    <TextButton
      name="trade"
      tone="gold"
      text="卡片兑换"
      size={[166, 56]}
      at={[SIDE_X, -26]}
      onClick={call(YouMingCollect, 'onClickExchange')}
    />
    <Icon picture={KEY} side={46} at={[SIDE_X - 62, -84]} />
    <Text name="keysHeld" fontSize={26} anchor={LEFT} size={[70, 32]} at={[SIDE_X - 36, -84]} />
    <Text text="每匣" fontSize={18} color={colors.faded} at={[SIDE_X + 42, -85]} />
    <Text name="keysNeeded" fontSize={20} color={colors.bad} at={[SIDE_X + 74, -85]} />
    <OpenButton text="开启1个" count={1} y={-140} />
    <OpenButton text="开启10个" count={10} y={-204} />
    <AwardPopOver at={[SIDE_X - 60, 88]} />
  </node>
);
