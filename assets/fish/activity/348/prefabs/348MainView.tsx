/*
 * Builds the golden toad's screen in two halves: the stage, where the toad leaps and a coin
 * appears, and the offer window, which starts inactive. Activity348Main gets the names of both
 * halves and of the nodes within them. The toad's leap and the shine of the rays are separate
 * clips on separate nodes, so either can play without the other. Both halves show awards through
 * the same row of cells and close through the same handler.
 */
import { CloseButton, Dim, Icon, Outlined, Rays, Toast } from '@game/assets/theme';
import { BuyButton, Strike } from '@game/assets/widgets/parts/buy';
import { Activity348Main } from '@game/client/handle/layerScript/Activity/348/Activity348Main';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { Animation, call, type Clip, type Pair, Skeleton, type TagProps } from '@game/engine';
import { Figure } from '../../kit/parts/frames';
import { OfferWindow } from '../../kit/parts/offer';
import { look } from '../parts/look';

const SIZE: Pair = [900, 500];
/**
 * The number of cells made in advance for each row, all inactive at first; a fifth award would
 * have no cell. Four cells of 92 with gaps of 44 take 500, within the paper's 540. The gap is wide
 * because the count labels are 130 wide: cells repeat every 136, so neighbouring labels stay 6
 * apart.
 */
const MOST_AWARDS = 4;
/**
 * In the stage's coordinates, 148 above the frog node. The coin waits here at opacity 0, so it is
 * present but unseen.
 */
const COIN_HOME: Pair = [0, 258];

/** He gathers himself, leaps and spits. */
const LEAP: Clip = {
  name: 'gold',
  seconds: 1,
  nodes: {
    toad: {
      y: [0, 0, -12, 90, 40, 0],
      scaleX: [1, 1.08, 1.16, 0.92, 0.96, 1],
      scaleY: [1, 0.92, 0.8, 1.12, 1.04, 1],
    },
  },
};
/** Runs once for each coin, until it has landed. */
const SHINE: Clip = {
  name: 'shine',
  seconds: 1.5,
  events: [[0, 'playEffect', `${look}/throw`]],
  nodes: { rays: { opacity: [60, 255, 120] } },
};

/** Counts come with the prop's name, and so stand below the cell. */
const Awards = (props: TagProps<'layout'>) => (
  <layout gap={44} {...props}>
    {Array.from({ length: MOST_AWARDS }, (_, index) => (
      <sprite name={`award${index}`} spriteFrame="theme/cell" size={[92, 92]} active={false}>
        <AwardIconComponent AwardBreak />
        <Icon side={74} />
        <Outlined name="cnt" fontSize={20} size={[130, 28]} at={[0, -62]} />
      </sprite>
    ))}
  </layout>
);

/**
 * Both halves hold a node called "awards", which is why those two props give a path and not just a
 * name. The toad sprite sits inside "frog" because LEAP moves the sprite: its y values count from
 * the frog node, so the node can be moved without touching the clip. ClipSound stands beside the
 * Animation whose clip fires playEffect.
 */
export default (
  <node name="act348">
    <DestroyUnLockPopViewList />
    <Activity348Main
      p_awardNode="offer/awards"
      p_allGetScore="beans"
      p_oldPrice="oldPrice"
      p_buyBtn="buyBtn"
      p_leftTime="time"
      p_goldFrogNode="stage"
      p_mainNode="offer"
      p_goldFrogAward="stage/awards"
      p_goldNode="coin"
      p_goldForgSk="frog"
    />
    <node name="stage">
      <Animation clips={[SHINE]} />
      <ClipSound />
      <Dim />
      <Rays size={[760, 760]} opacity={120} at={[0, 60]} />
      <sprite spriteFrame={`${look}/seat`} at={[0, -24]} />
      <node name="frog" at={[0, 110]}>
        <Skeleton clips={[LEAP]} />
        <sprite name="toad" spriteFrame={`${look}/look/figure`} scale={0.9} />
      </node>
      <Awards name="awards" at={[0, -190]} />
      <sprite name="coin" spriteFrame={`${look}/look/token`} at={COIN_HOME} opacity={0} />
      <CloseButton at={[520, 272]} onClick={call(Activity348Main, 'onClickClose')} />
    </node>
    <node name="offer" active={false}>
      <OfferWindow look={look} size={SIZE} titleAt={[140, 196]} onClose={call(Activity348Main, 'onClickClose')}>
        <Figure look={look} at={[-290, -50]} />
        <sprite spriteFrame={`${look}/look/band`} size={[470, 62]} at={[140, 112]} />
        <Outlined text="转运必得" fontSize={26} at={[36, 114]} />
        <Outlined name="beans" fontSize={42} color="#ffe680" at={[164, 114]} />
        <Outlined text="幸运豆" fontSize={26} at={[284, 114]} />
        <sprite spriteFrame={`${look}/look/paper`} size={[540, 150]} at={[140, -4]} />
        <Awards name="awards" at={[140, 14]} />
        <Outlined name="oldPrice" fontSize={24} at={[-20, -140]}>
          <Strike />
        </Outlined>
        <BuyButton tone="go" icon="theme/ticket" size={[230, 72]} at={[210, -140]} />
        <Toast size={[360, 36]} at={[140, -206]}>
          <Outlined name="time" fontSize={20} />
        </Toast>
      </OfferWindow>
    </node>
  </node>
);
