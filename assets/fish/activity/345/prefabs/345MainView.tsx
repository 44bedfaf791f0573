/*
 * Lays out the event's hub: five island buttons around a central figure, with the exchange, help
 * and close buttons at the edges. Clicks are bound through call to methods of Activity345Main.
 * That script is also handed the names of the labels and red points it works with, so the strings
 * in its p_ props must match the nodes below. Island builds the part that the five places share
 * and takes their extra labels as children.
 */
import {
  BACKDROP_SIZE,
  CloseButton,
  Icon,
  LEFT,
  Outlined,
  RedDot,
  SignButton,
  TextButton,
  Toast,
} from '@game/assets/theme';
import { Activity345Main } from '@game/client/handle/layerScript/Activity/345/Activity345Main';
import { ButtonContinueClickC } from '@game/client/util/Components/buttons/ButtonContinueClickC';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { call, type Children, type Clip, type HandlerCall, type Pair, Skeleton } from '@game/engine';
import { Figure } from '../../kit/parts/frames';
import { look } from '../parts/look';

interface IslandProps {
  name: string;
  text: string;
  /**
   * A picture's name below the look folder, such as market, and one of the keys of the islands
   * drawings.
   */
  picture: string;
  at: Pair;
  /** Its place among the red points. */
  dot: number;
  onClick: HandlerCall;
  /**
   * Added after the picture, plaque and red point, so it lies over them. The merchant's timer and
   * the leader's badge come in this way.
   */
  children?: Children;
}

/** Each island rocks at a pace of its own. */
const rocking = (seconds: number): Clip => ({
  name: 'animation',
  seconds,
  loop: true,
  nodes: { land: { y: [0, 5, 0, -3, 0], angle: [0, 1, 0, -1, 0] } },
});

/**
 * The value of dot works twice: it names the red point and sets the pace. Dot 0 rocks in 3 seconds
 * and dot 4 in 3 + 4 * 0.3 = 4.2, so the islands drift out of step. The clip finds its target by
 * the name land, so only the picture moves, while the plaque and red point keep still.
 */
const Island = ({ name, text, picture, at, dot, onClick, children }: IslandProps) => (
  <button name={name} size={[220, 170]} at={at} onClick={onClick}>
    <Skeleton clips={[rocking(3 + dot * 0.3)]} defaultAnimation="animation" loop />
    <sprite name="land" spriteFrame={`${look}/${picture}`} />
    <sprite name="plaque" spriteFrame={`${look}/look/band`} size={[150, 42]} at={[0, -76]}>
      <Outlined text={text} fontSize={25} at={[0, 2]} />
    </sprite>
    <RedDot name={`dot${dot}`} at={[74, -58]} active={false} />
    {children}
  </button>
);

/**
 * The order of p_redPoinAry counts: dot0 to dot4 come from the dot props of the islands, and dot5
 * is written by hand on the exchange button. The red points and the merchant's timer start
 * inactive and stay hidden until they are switched on.
 */
export default (
  <node name="345MainView">
    <Activity345Main
      p_time="actTime"
      p_nextMeachantTLb="nextMerchant"
      p_rankHeadSp="firstHead"
      p_rankNameLb="firstName"
      p_redPoinAry={['dot0', 'dot1', 'dot2', 'dot3', 'dot4', 'dot5']}
    />
    <DestroyUnLockPopViewList />
    <blocker name="hub" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
      <Figure look={look} at={[0, -10]} scale={0.72} />
      <Icon name="title" picture={`${look}/look/title`} size={[520, 110]} at={[0, 252]} />
      <Toast size={[400, 40]} at={[0, 184]}>
        <Outlined text="活动时间:" fontSize={20} anchor={LEFT} at={[-184, 0]} />
        <Outlined name="actTime" fontSize={20} anchor={LEFT} at={[-92, 0]} size={[276, 30]} />
      </Toast>
      <Island
        name="hssr"
        text="黑市商人"
        picture="market"
        at={[-370, 104]}
        dot={0}
        onClick={call(Activity345Main, 'onClickMerchant')}
      >
        <Outlined name="nextMerchant" text="（下次来临时间：）" fontSize={20} at={[0, -110]} active={false} />
      </Island>
      <Island
        name="wzbc"
        text="物资补充"
        picture="storehouse"
        at={[-290, -130]}
        dot={1}
        onClick={call(Activity345Main, 'onClickGift')}
      />
      <Island
        name="txph"
        text="探险排行"
        picture="lighthouse"
        at={[0, -186]}
        dot={2}
        onClick={call(Activity345Main, 'onClickRank')}
      >
        <Toast name="first" size={[164, 44]} at={[134, 30]}>
          <Icon name="firstHead" side={42} at={[-62, 0]} />
          <Outlined name="firstName" fontSize={20} anchor={LEFT} at={[-36, 0]} size={[110, 28]} />
        </Toast>
      </Island>
      <Island
        name="hgdx"
        text="海怪来袭"
        picture="lair"
        at={[370, 104]}
        dot={3}
        onClick={call(Activity345Main, 'onClickSeaMonster')}
      />
      <Island
        name="qhgk"
        text="起航供给"
        picture="harbour"
        at={[340, -130]}
        dot={4}
        onClick={call(Activity345Main, 'onClickSupply')}
      />
      <TextButton
        name="exchange"
        tone="gold"
        text="积分兑换"
        at={[-450, -266]}
        onClick={call(Activity345Main, 'onClickExchange')}
      >
        <RedDot name="dot5" at={[80, 24]} active={false} />
      </TextButton>
      <SignButton name="continueClickBtn" sign="help" at={[440, 272]} onClick={call(Activity345Main, 'onClickRule')} />
      <CloseButton at={[520, 272]} onClick={call(Activity345Main, 'onClickClose')}>
        <ButtonContinueClickC />
      </CloseButton>
    </blocker>
  </node>
);
