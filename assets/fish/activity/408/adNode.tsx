/*
 * Lays out the page on which a ship is chosen, sent out and welcomed back. Clicks go to methods of
 * Activity_408, most with a string that says which button was pressed, and Activity_408 gets paths
 * to the nodes it works on. The states of a voyage are laid over each other, as three status
 * panels and three words on the helm, with the later panels and all the words hidden at first. The
 * helm's clips take their names from the handler, so both sides use the same ones.
 */
import {
  BACKDROP_SIZE,
  colors,
  Icon,
  IconButton,
  LEFT,
  Outlined,
  Paper,
  RedDot,
  Rich,
  Row,
  SignButton,
  Text,
  Title,
} from '@game/assets/theme';
import {
  Activity_408,
  rudderAnimationName,
  ShipButton,
} from '@game/client/handle/layerScript/Activity/408/Activity_408';
import { props } from '@game/common/props/activity408';
import { Animation, call, type Clip, ease, type Pair, Sprite } from '@game/engine';
import { PAGE_SIZE } from '../centre/measures';
import { look } from './parts/look';
import { Ship } from './parts/Ship';

/**
 * The same numbers build the paths ship1/chosen to ship3/chosen and place the ships at x = -232, 0
 * and 232.
 */
const TYPES = [1, 2, 3];
/**
 * The order counts: entry 0 gives the tokens button its icon, entry 3 the hourglass button, and
 * the positions number the counters owned0 to owned3.
 */
const OWNED = [props.SMALL_TOKEN, props.MIDDLE_TOKEN, props.BIG_TOKEN, props.HOURGLASS];
const OPTION: Pair = [212, 34];
/**
 * The rule text takes its width from here, 600 - 50 = 550, so the box can be resized in one place.
 */
const RULE: Pair = [600, 400];

/**
 * Makes a click call for clickBtnCb that carries the button's own value, so one method serves the
 * icons, the reward and the helm.
 */
const press = (button: string) => call(Activity_408, 'clickBtnCb', button);

/**
 * The node keys, helm and glow, are children of the rudder node that holds the animation. Lists of
 * plain numbers give values alone, while the inner lists start with a time in seconds. The go clip
 * turns by 720 degrees and speed by 1800, two and five whole turns, so the wheel ends upright
 * after either; another angle would leave it crooked. Both also bring the glow back to 0. The idle
 * and award clips loop, so each ends on the value it began with.
 */
const RUDDER: Clip[] = [
  {
    name: rudderAnimationName.idle,
    seconds: 4,
    loop: true,
    easing: ease.sineInOut,
    nodes: { helm: { angle: [-6, 6, -6] } },
  },
  {
    name: rudderAnimationName.go,
    seconds: 1.4,
    nodes: {
      helm: {
        angle: [
          [0, 0],
          [1.4, -720, ease.sineInOut],
        ],
        scale: [1, 1.12, 1],
      },
      glow: { opacity: [0, 220, 0] },
    },
  },
  {
    name: rudderAnimationName.speed,
    seconds: 1.4,
    nodes: {
      helm: {
        angle: [
          [0, 0],
          [1.4, -1800, ease.sineInOut],
        ],
        scale: [1, 1.2, 1],
      },
      glow: { opacity: [0, 255, 180, 255, 0] },
    },
  },
  {
    name: rudderAnimationName.award,
    seconds: 1,
    loop: true,
    easing: ease.sineInOut,
    nodes: { helm: { scale: [1, 1.08, 1] }, glow: { opacity: [90, 240, 90] } },
  },
];

/**
 * Counters are 174 apart, at x = -258, -84, 90 and 264. The plus button sends the position counted
 * from 1 and as a string, so the hourglass at index 3 sends "4".
 */
const Owned = ({ index, name, icon }: { index: number; name: string; icon: number }) => (
  <sprite name={name} spriteFrame="theme/pill" size={[136, 36]} at={[index * 174 - 258, 145]}>
    <Icon picture={`fish/bag/icon/${icon}`} side={42} at={[-56, 0]} />
    <Outlined name="count" fontSize={22} anchor={LEFT} at={[-30, 0]} size={[64, 30]} />
    <SignButton sign="plus" side={40} at={[62, 0]} onClick={call(Activity_408, 'clickAddCb', String(index + 1))} />
  </sprite>
);

/** A length to choose, and its price. */
const optionRow = (
  <button name="item" spriteFrame="theme/row" size={OPTION} dips={false}>
    <Text name="time" fontSize={21} anchor={LEFT} at={[-90, 1]} />
    <Icon side={32} at={[18, 1]} />
    <Text name="cnt" fontSize={21} anchor={LEFT} at={[38, 1]} />
  </button>
);

/**
 * The three faces share one spot and start hidden, so one has to be activated before the helm can
 * be clicked. They sit under rudderState, beside the rudder node and not in it, so the words keep
 * still while the wheel turns.
 */
const RudderFace = ({ name, text, button }: { name: string; text: string; button: string }) => (
  <button name={name} size={[136, 136]} active={false} onClick={press(button)}>
    <Title text={text} fontSize={38} />
  </button>
);

/**
 * The paths given to Activity_408 spell out parent and child, such as expeding/time, so moving or
 * renaming either node breaks them. The options node is empty, and its row template travels as a
 * prop. The rule layer comes last to lie over the page, and its blocker takes the backdrop's size,
 * not the page's.
 */
export default (
  <node name="adNode" size={PAGE_SIZE}>
    <Activity_408
      counts={OWNED.map((_, index) => `owned${index}/count`)}
      shipChooseState={TYPES.map(type => `ship${type}/chosen`)}
      redPoint="tokens/redPoint"
      timeLeft="expeding/time"
      optionRow={optionRow}
      rudderState="rudderState/state"
    />
    <sprite name="ground" spriteFrame={`${look}/lanes`} />
    <Icon name="title" picture={`${look}/look/title`} size={[330, 74]} at={[-190, 204]} />
    <IconButton
      name="tokens"
      icon={`fish/bag/icon/${OWNED[0].id}`}
      text="领船令"
      side={50}
      at={[50, 206]}
      onClick={press(ShipButton.TOKENS)}
    >
      <RedDot name="redPoint" at={[26, 26]} active={false} />
    </IconButton>
    <IconButton
      name="hourglasses"
      icon={`fish/bag/icon/${OWNED[3].id}`}
      text="沙漏礼包"
      side={50}
      at={[136, 206]}
      onClick={press(ShipButton.HOURGLASSES)}
    />
    <IconButton
      name="ranks"
      icon="theme/rank-1"
      text="航海排行"
      side={50}
      at={[222, 206]}
      onClick={press(ShipButton.RANK)}
    />
    <SignButton sign="help" side={54} at={[314, 210]} onClick={call(Activity_408, 'clickHelp')} />
    {OWNED.map(({ id }, index) => (
      <Owned index={index} name={`owned${index}`} icon={id} />
    ))}
    <node name="ships">
      {TYPES.map(type => (
        <Ship type={type} at={[(type - 2) * 232, 38]} />
      ))}
    </node>
    <Row name="panel" look="dark" size={[700, 164]} at={[0, -130]} />
    <node name="shipStatus" at={[-218, -130]}>
      <node name="chooseTime">
        <Outlined text="选择航程" at={[0, 56]} />
        <node name="options" at={[-16, 20]} />
        <button name="unfold" size={[44, 44]} at={[110, 20]} onClick={call(Activity_408, 'clickArrowCb')}>
          <sprite name="arrow" spriteFrame={`${look}/arrow`} />
        </button>
      </node>
      <node name="expeding" active={false}>
        <Outlined text="探险船航行中" at={[0, 26]} />
        <Outlined name="time" fontSize={24} color={colors.gold} at={[0, -12]} />
      </node>
      <node name="over" active={false}>
        <Outlined text="满载而归" fontSize={28} color={colors.gold} at={[0, 22]} />
        <Outlined text="快来领取收获吧" at={[0, -16]} />
      </node>
    </node>
    <node name="earings" at={[32, -130]}>
      <Outlined text="探险收获" at={[0, 56]} />
      <button name="icon" size={[84, 84]} at={[-62, -6]} onClick={press(ShipButton.PREVIEW)}>
        <Sprite sizeMode="contain" />
      </button>
      <Outlined name="cnt" fontSize={26} anchor={LEFT} at={[-14, 10]} />
      <Icon name="beans" picture="theme/coin" side={28} at={[0, -24]} />
      <Outlined name="score" fontSize={20} anchor={LEFT} at={[18, -24]} size={[130, 28]} />
    </node>
    <node name="rudder" at={[264, -130]}>
      <Animation clips={RUDDER} playOnLoad />
      <sprite name="glow" spriteFrame="theme/glow" color={colors.gold} size={[230, 230]} opacity={0} />
      <sprite name="helm" spriteFrame={`${look}/helm`} />
    </node>
    <node name="rudderState" at={[264, -130]}>
      <node name="state">
        <RudderFace name="goto" text="出发" button={ShipButton.GO} />
        <RudderFace name="speed" text="加速" button={ShipButton.SPEED} />
        <RudderFace name="over" text="领取" button={ShipButton.CLAIM} />
      </node>
    </node>
    <Outlined name="activityTime" fontSize={20} at={[0, -226]} size={[690, 26]} />
    <node name="rule" active={false}>
      <blocker name="ruleMask" size={BACKDROP_SIZE} />
      <Paper name="ruleBox" size={RULE} />
      <Text text="活动规则" fontSize={30} at={[0, 164]} />
      <Rich name="ruleContent" align="left" size={[RULE[0] - 50, 300]} at={[0, -20]} />
    </node>
  </node>
);
