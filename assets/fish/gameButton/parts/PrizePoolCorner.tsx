/*
 * Lays out the prize pool's corner and the number that rises when the pool gains. The locked bowl
 * and the button share one place; the button starts inactive. Once shown, it plays `unlock`, whose
 * scale settles at 0.7 s and whose event at 0.8 s comes before the loop restarts at 1 s. The stage
 * mark waits outside its mask: the window spans 1003 to 1143, while the mark, 120 wide and centred
 * at 1143 + 80 = 1223, begins at 1163.
 */
import { Bar, Caption, Digits, Outlined, Rays, Toast } from '@game/assets/theme';
import { GameButtonLayer } from '@game/client/handle/Game/btn/GameButtonLayer';
import { AddScoreScript } from '@game/client/handle/Game/effect/AddScoreScript';
import { JbpUnlockAni } from '@game/client/handle/Game/prizePool/JbpUnlockAni';
import { prizePollTipsView as PrizePollTipsView } from '@game/client/handle/Game/prizePool/prizePollTipsView';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { Animation, call, type Clip, ease, Skeleton } from '@game/engine';
import { sway, throb } from './clips';
import { RingName } from './SideButton';

const ART = 'fish/gameButton/res/';
/** Where the coin layer's gold flies. */
const AT = [1073, 420] as const;
/** Narrow enough to stay clear of the scrolling notices and of the entrances beside it. */
const TIPS_SIZE = [130, 60] as const;

/**
 * Kept apart so that `ON` can take over its nodes as well as its timing.
 */
const THROB = throb('on', 'bowl');
/**
 * The rays start inactive, and this clip switches them on while the bowl throbs. The throb's nodes
 * must be spread in again, since a bare `nodes` would replace them and leave the bowl still.
 */
const ON: Clip = { ...THROB, nodes: { ...THROB.nodes, rays: { active: [1, 1] } } };

/** The bowl springs out of its lock, once: the clip stops itself. */
const UNLOCK: Clip = {
  name: 'unlock',
  seconds: 1,
  loop: true,
  nodes: {
    '.': {
      scale: [
        [0, 0.2],
        [0.45, 1.25, ease.backOut],
        [0.7, 1, ease.quadOut],
      ],
    },
  },
  events: [[0.8, 'stopAni']],
};

/**
 * The number climbs 56, from 20 to 76, over the whole clip. It reaches full size by 0.25 s, stays
 * solid until 1 s so that it can be read, and fades in the last 0.4 s.
 */
const RISE: Clip = {
  name: 'rise',
  seconds: 1.4,
  nodes: {
    gain: {
      y: [
        [0, 20],
        [1.4, 76, ease.quadOut],
      ],
      scale: [
        [0, 0.4],
        [0.25, 1, ease.backOut],
      ],
      opacity: [
        [1, 255],
        [1.4, 0],
      ],
    },
  },
};

/**
 * Stands apart from the corner as a prefab that starts its own clip on load. The label's name
 * `gain` is used twice, by the script that receives it and by the clip that moves it.
 */
export const poolGain = (
  <node name="poolGain">
    <AddScoreScript label="gain" />
    <Animation clips={[RISE]} playOnLoad />
    <Digits name="gain" tone="gold" fontSize={28} size={[120, 34]} />
  </node>
);

/** The prize pool at the right edge. Its button covers the locked bowl once the player's level opens it. */
export const PrizePoolCorner = () => (
  <node name="prizePoolCorner">
    {/* The mark slides in from the right, and comes to rest over the bowl. */}
    <mask name="prizePoolAwardNode" anchor={[1, 0.5]} at={[AT[0] + 70, AT[1] + 64]} size={[140, 56]} active={false}>
      <button
        name="stageMark"
        spriteFrame={`${ART}stageMark`}
        at={[80, 0]}
        onClick={call(GameButtonLayer, 'onClickPrizePoolAwardAni')}
      >
        <Caption name="stageText" tone="gold" fontSize={20} at={[0, 6]} />
      </button>
    </mask>
    <node name="jbpNode" at={AT}>
      <blocker name="yxntb_jbp_tubiao" spriteFrame={`${ART}poolLocked`}>
        <RingName text={`${ConstantVals.UNLOCK_PRIZE_POOL_LEVEL}级`} />
        <Bar name="jbpProgressBar" dark tone="gold" size={[110, 20]} scale={0.7} progress={0} at={[0, -50]} />
      </blocker>
    </node>
    <button
      name="prizePoolBtn"
      at={AT}
      size={[76, 76]}
      dips={false}
      active={false}
      onClick={call(GameButtonLayer, 'prizePoolEvent')}
    >
      <Skeleton clips={[sway('off', 'bowl', 6), ON]} defaultAnimation="off" />
      <Animation clips={[UNLOCK]} playOnLoad />
      <JbpUnlockAni />
      <Rays size={[150, 150]} active={false} />
      <sprite name="setting" spriteFrame={`${ART}emptyRing`} />
      <sprite name="bowl" spriteFrame={`${ART}bowl`} at={[0, 8]} />
      <RingName text="聚宝盆" letterSpacing={-1} />
      <button
        name="tips"
        size={TIPS_SIZE}
        at={[-6, 76]}
        active={false}
        onClick={call(GameButtonLayer, 'prizPollClick')}
      >
        <PrizePollTipsView />
        <Toast size={TIPS_SIZE} />
        <Outlined text="捕获积分鱼" fontSize={19} at={[0, 12]} />
        <Outlined text="来抽大奖" fontSize={19} at={[0, -12]} />
      </button>
    </button>
  </node>
);
