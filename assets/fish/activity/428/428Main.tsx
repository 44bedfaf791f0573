/*
 * Lays out the hub of event 428: three doors on each side, the forge button below the title
 * figure, and the help and close buttons. Clicks go to methods of Activity428Main that are named
 * by string, so renaming a method there means changing it here too. The script finds the label for
 * the event's time by the node name actTime.
 */
import {
  BACKDROP_SIZE,
  buttonSizes,
  CloseButton,
  Glow,
  Icon,
  Outlined,
  RedDot,
  SignButton,
  TextButton,
  Toast,
} from '@game/assets/theme';
import { Activity428Main } from '@game/client/handle/layerScript/Activity/428/Activity428Main';
import { RedPointScript } from '@game/client/util/redpoint/RedPointScript';
import { call, type HandlerCall, type Pair } from '@game/engine';
import { Figure } from '../kit/parts/frames';
import { look } from './parts/look';

/**
 * The index becomes part of the node's name, such as ACT_428:rp4, and that name is what tells one
 * red point from another.
 */
const Dot = ({ index, at }: { index: number; at: Pair }) => (
  <RedDot name={`ACT_428:rp${index}`} at={at}>
    <RedPointScript />
  </RedDot>
);

interface DoorProps {
  text: string;
  /**
   * A full picture path: the event's own pictures start with the look folder, while shared ones
   * such as widgets/chest do not.
   */
  picture: string;
  at: Pair;
  /** The number of its red point. */
  index: number;
  onClick: HandlerCall;
}

/**
 * The dot at [82, 48] sits inside the upper right corner of the 196 by 128 plaque, which lies at
 * [98, 64]. The same index names both the button and its dot.
 */
const Door = ({ text, picture, at, index, onClick }: DoorProps) => (
  <button name={`door${index}`} spriteFrame={`${look}/plaque`} size={[196, 128]} at={at} onClick={onClick}>
    <Icon picture={picture} side={70} at={[0, 16]} />
    <Outlined text={text} fontSize={26} at={[0, -36]} />
    <Dot index={index} at={[82, 48]} />
  </button>
);

/**
 * Indices 0 to 6 are each used once across the hub. The doors skip 4 because the forge button
 * carries that dot, so a new entry needs an unused number.
 */
export default (
  <node name="428Main">
    <Activity428Main p_lb="actTime" />
    <blocker name="hub" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
      <Glow color="#ffc88a" size={[620, 560]} at={[0, -30]} />
      <Figure look={look} at={[0, -30]} scale={1.2} />
      <Icon name="title" picture={`${look}/look/title`} size={[520, 110]} at={[0, 254]} />
      <Toast size={[380, 40]} at={[0, 184]}>
        <Outlined name="actTime" fontSize={20} size={[350, 32]} />
      </Toast>
      <Door
        text="每日签到"
        picture={`${look}/signIn`}
        at={[-400, 116]}
        index={0}
        onClick={call(Activity428Main, 'onSign')}
      />
      <Door
        text="每日任务"
        picture={`${look}/chores`}
        at={[-430, -30]}
        index={1}
        onClick={call(Activity428Main, 'onTask')}
      />
      <Door
        text="冰河通行证"
        picture={`${look}/pass`}
        at={[-400, -176]}
        index={2}
        onClick={call(Activity428Main, 'onBattlePass')}
      />
      <Door
        text="齿轮兑换"
        picture={`${look}/look/token`}
        at={[400, 116]}
        index={3}
        onClick={call(Activity428Main, 'onExchange')}
      />
      <Door
        text="矿石礼包"
        picture="widgets/chest"
        at={[430, -30]}
        index={5}
        onClick={call(Activity428Main, 'onGift')}
      />
      <Door
        text="锻造排行"
        picture="theme/rank-1"
        at={[400, -176]}
        index={6}
        onClick={call(Activity428Main, 'onRank')}
      />
      <TextButton
        name="forge"
        tone="gold"
        text="开始锻造"
        size={buttonSizes.large}
        at={[0, -232]}
        onClick={call(Activity428Main, 'onLottery')}
      >
        <Dot index={4} at={[104, 30]} />
      </TextButton>
      <SignButton sign="help" at={[440, 272]} onClick={call(Activity428Main, 'onClickRule')} />
      <CloseButton at={[520, 272]} onClick={call(Activity428Main, 'onClose')} />
    </blocker>
  </node>
);
