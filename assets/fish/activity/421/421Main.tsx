/*
 * Lays out the event's hub as one node tree whose root carries the Act421Main script. The p_ props
 * hand that script names of nodes further down the tree, so a node and its prop must be renamed
 * together. The DOORS table drives the doors: a pair's index is the dungeon number, and it picks
 * the picture, the label and the argument of the click.
 */
import {
  BACKDROP_SIZE,
  buttonSizes,
  CloseButton,
  colors,
  Icon,
  LEFT,
  Outlined,
  RoundButton,
  SignButton,
  Text,
  TextButton,
  Toast,
} from '@game/assets/theme';
import { Act421Main } from '@game/client/handle/layerScript/Activity/421/Act421Main';
import { Animation, call, type Clip, type MethodName, type Pair } from '@game/engine';
import { Figure } from '../kit/parts/frames';
import { look, REALMS } from './parts/look';

/**
 * Typed against the script's own methods, so a misspelt handler fails to compile. It passes no
 * argument, which is why Door uses call directly.
 */
const on = (method: MethodName<Act421Main>) => call(Act421Main, method);

/** Down the stair: three doors to the right, and three back to the left. */
const DOORS: Pair[] = [
  [-420, 78],
  [-262, 78],
  [-104, 78],
  [-104, -122],
  [-262, -122],
  [-420, -122],
];

/** Above the game, which opens over the hub. */
const ON_TOP = 10;

/**
 * Begins and ends at 90, so the loop has no jump.
 */
const PULSE: Clip = { name: 'pulse', seconds: 1.6, loop: true, nodes: { '.': { opacity: [90, 255, 90] } } };

/**
 * The number counts from zero: dungeon 3 is named door3, shows the frame door/3, takes its label
 * from REALMS[3] and sends the string '3'. The glow comes first and is larger than the button, 230
 * by 250 against 132 by 150, so it shows around the picture's edge. The glow and the chosen frame
 * start inactive.
 */
const Door = ({ dungeon, at }: { dungeon: number; at: Pair }) => (
  <button
    name={`door${dungeon}`}
    size={[132, 150]}
    at={at}
    dips={false}
    silent
    onClick={call(Act421Main, 'onSelectLevel', `${dungeon}`)}
  >
    <sprite name="gy" spriteFrame="theme/glow" color="#8affc8" size={[230, 250]} active={false}>
      <Animation clips={[PULSE]} playOnLoad />
    </sprite>
    <sprite name="icon" spriteFrame={`${look}/door/${dungeon}`} />
    <sprite name="xz" spriteFrame={`${look}/chosenDoor`} active={false} />
    <Icon name="suo" picture="theme/lock" side={46} at={[0, 8]} />
    {/* Dark, and the name without an outline, so that a locked door's grey one can be read too. */}
    <Toast size={[112, 38]} at={[0, -70]} />
    <Text name="name" text={REALMS[dungeon][0]} color={colors.white} fontSize={24} at={[0, -69]} />
  </button>
);

/**
 * Names are made from DOORS in order, so place i of p_btnAry is dungeon i. The purse and the close
 * button stay outside the blocker, where their zIndex counts among the root's children.
 */
export default (
  <node name="421Main">
    <Act421Main
      p_btnAry={DOORS.map((_, dungeon) => `door${dungeon}`)}
      p_scoreLb="count"
      p_scoreSp="seal"
      p_time="time"
    />
    <blocker spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
      <Icon name="title" picture={`${look}/look/title`} size={[470, 100]} at={[-262, 262]} />
      <Toast size={[330, 38]} at={[-262, 196]}>
        <Outlined name="time" text="活动进行中" fontSize={20} size={[306, 30]} />
      </Toast>
      {DOORS.map((at, dungeon) => (
        <Door dungeon={dungeon} at={at} />
      ))}
      <Figure look={look} at={[256, 18]} />
      <TextButton name="start" text="进入地宫" size={buttonSizes.large} at={[256, -236]} onClick={on('onStart')} />
      <RoundButton name="ranks" icon="theme/rank-1" tone="gold" side={84} at={[490, 60]} onClick={on('onRank')} />
      <Outlined text="排行榜" at={[490, 4]} />
      <RoundButton
        name="more"
        icon={`${look}/look/token`}
        tone="teal"
        side={84}
        at={[490, -80]}
        onClick={on('onMore')}
      />
      <Outlined text="获取厚土令" at={[490, -136]} />
      <SignButton sign="help" at={[440, 272]} onClick={on('onRule')} />
    </blocker>
    <sprite name="purse" spriteFrame="theme/pill" size={[150, 40]} at={[316, 272]} zIndex={ON_TOP}>
      <Icon name="seal" side={48} at={[-64, 0]} />
      <Outlined name="count" anchor={LEFT} size={[100, 32]} at={[-32, 0]} />
    </sprite>
    <CloseButton at={[520, 272]} zIndex={ON_TOP} onClick={on('onClose')} />
  </node>
);
