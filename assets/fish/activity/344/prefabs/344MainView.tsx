/*
 * Builds the event's main screen: a card for each gift, the striker beside them and a row of
 * buttons below. `Activity344MainView` is given the names of the purse, the gift layout and the
 * crit button, and the hub's buttons all reach it through one callback that tells them apart by
 * code. The ball and the burst wait inactive until a shot needs them.
 */
import {
  BACKDROP_SIZE,
  buttonSizes,
  CloseButton,
  Glow,
  grown,
  Icon,
  LEFT,
  Outlined,
  SignButton,
  Text,
  TextButton,
  Toast,
} from '@game/assets/theme';
import { CostButton, DoneMark } from '@game/assets/widgets/parts/buy';
import { Activity344MainView, MainButton } from '@game/client/handle/layerScript/Activity/344/Activity344MainView';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { Animation, call, type Clip, ease, type Pair } from '@game/engine';
import { Figure, Purse } from '../../kit/parts/frames';
import { GIFT_NAMES, look } from '../parts/look';

/**
 * Three cards of 236 with two gaps of 16 take 740, which centred on 172 covers -198 to 542. Wider
 * cards would run into the figure on the left or past the close button on the right.
 */
const CELL: Pair = [236, 372];
/**
 * Low on the left, near the striker, where the ball rests while it is hidden.
 */
const BALL_AT: Pair = [-340, -190];
/**
 * Binds a button to the shared `clickBtnCb` with its code, so a new button needs a code that the
 * callback knows.
 */
const press = (code: string) => call(Activity344MainView, 'clickBtnCb', code);

/**
 * The star grows from 0.2 to 1.2 in 0.18 seconds, settles at 1 by 0.5, then swells slightly as it
 * fades out by 0.7. It ends fully transparent, and the key at 0 restores the opacity for the next
 * run. The sound is an event at time 0, so it starts with the picture; `ClipSound` sits beside the
 * animation to play it.
 */
const HIT: Clip = {
  name: 'hit',
  seconds: 0.7,
  events: [[0, 'playEffect', `${look}/hit`]],
  nodes: {
    star: {
      scale: [
        [0, 0.2],
        [0.18, 1.2, ease.quadOut],
        [0.5, 1],
        [0.7, 1.1],
      ],
      angle: [-14, 4, 0],
      opacity: [
        [0, 255],
        [0.5, 255],
        [0.7, 0],
      ],
    },
  },
};

/**
 * Starts inactive. The highlight is the first child and 16 larger than the card, so it shows as a
 * rim behind it. The ribbon and its multiple are siblings with the same angle, so tilt or move
 * both. `buy` and `already` share one place, the latter hidden at first. `index` picks the name
 * and the chest, and forms the node name `gift0` to `gift2`.
 */
const Gift = ({ index }: { index: number }) => (
  <node name={`gift${index}`} size={CELL} active={false}>
    <sprite name="chooseBg" spriteFrame="widgets/highlight" size={grown(CELL, 16)} active={false} />
    <button name="bg" size={CELL}>
      <sprite spriteFrame={`${look}/look/paper`} size={CELL} />
      <sprite spriteFrame={`${look}/look/band`} size={[CELL[0] - 14, 44]} at={[0, 158]} />
      <Outlined text={GIFT_NAMES[index]} fontSize={25} at={[0, 160]} />
      <Glow color="#ffc21a" size={[230, 170]} at={[0, 76]} />
      <Icon picture={`${look}/textures/baoxiang${index}`} side={130} at={[0, 70]} />
    </button>
    <sprite name="ribbon" spriteFrame="theme/pill" size={[112, 34]} at={[60, 115]} angle={-6} />
    <Outlined name="critMult" fontSize={24} color="#ffe04a" at={[60, 116]} angle={-6} />
    <layout name="totalCoin" gap={5} at={[0, 0]}>
      <Icon picture="theme/coin" side={32} />
      <Text name="coin" fontSize={30} color="#d2521b" />
    </layout>
    <Text text="最高可得" fontSize={20} at={[-46, -34]} />
    <Text name="maxMult" fontSize={24} color="#c8283a" anchor={LEFT} at={[2, -34]} size={[104, 32]} />
    <Text name="leftTimes" fontSize={20} at={[0, -64]} />
    <node name="limit" at={[0, -92]}>
      <Text text="限购" fontSize={20} at={[-24, 0]} />
      <Text name="limit_times" fontSize={20} at={[24, 0]} />
    </node>
    <node name="state" at={[0, -142]}>
      <CostButton name="buy" icon="theme/ticket" inCoupons size={buttonSizes.medium} />
      <DoneMark name="already" text="已购买" active={false} />
    </node>
  </node>
);

/**
 * The burst is the last child of the hub, so it is drawn over the cards and the ball. Its child
 * must keep the name `star`, which `HIT` animates by that name.
 */
export default (
  <node name="344MainView">
    <Activity344MainView assetsInfo="purse" giftLayout="gifts" critBtn="crit" />
    <blocker name="hub" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
      <Icon name="title" picture={`${look}/look/title`} size={[420, 100]} at={[-300, 262]} />
      <Toast size={[330, 40]} at={[150, 262]}>
        <Outlined name="actTime" fontSize={20} size={[306, 32]} />
      </Toast>
      <Figure look={look} at={[-400, -10]} scale={0.98} />
      <layout name="gifts" gap={16} at={[172, 20]}>
        {GIFT_NAMES.map((_, index) => (
          <Gift index={index} />
        ))}
      </layout>
      <TextButton
        name="crit"
        text="射门暴击"
        size={buttonSizes.large}
        at={[172, -236]}
        onClick={press(MainButton.CRIT)}
      />
      <Purse at={[-40, -236]} />
      <TextButton
        name="task"
        tone="gold"
        text="获取足球"
        size={buttonSizes.medium}
        at={[404, -236]}
        onClick={press(MainButton.TASK)}
      />
      <SignButton sign="help" at={[440, 272]} onClick={press(MainButton.RULE)} />
      <CloseButton at={[520, 272]} onClick={press(MainButton.CLOSE)} />
      <Icon name="ball" picture={`${look}/look/token`} side={70} at={BALL_AT} active={false} />
      <node name="burst" active={false}>
        <ClipSound />
        <Animation clips={[HIT]} />
        <sprite name="star" spriteFrame={`${look}/textures/burst`} />
      </node>
    </blocker>
  </node>
);
