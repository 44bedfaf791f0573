/*
 * Lays out the page that rewards spending and recharging: a progress bar with five chests, three
 * keys and a counter of gift boxes to open. Yxxlh_feedback gets the names of the timer, bar, chest
 * and key nodes, and the mall, rule and box buttons share its clickBtnCb. Chests and keys are
 * built by index and hold no reward data of their own.
 */
import {
  Bar,
  ButtonFace,
  Digits,
  Glow,
  Icon,
  LEFT,
  Outlined,
  pictureFont,
  Row,
  SignButton,
  Text,
  TextButton,
} from '@game/assets/theme';
import { FeedbackButton, Yxxlh_feedback } from '@game/client/handle/layerScript/Activity/342/pages/Yxxlh_feedback';
import { Button, call, type Pair } from '@game/engine';
import { PageHead } from '../../kit/parts/frames';
import { look } from './look';
import { NamedCell } from './pieces';

const CHESTS = [0, 1, 2, 3, 4];
const KEYS = [0, 1, 2];
const FACE: Pair = [116, 48];
/** The script writes an "i" between what is paid and the price. */
const OUT_OF = pictureFont({ i: '/' }, 'gold');

/**
 * The bound FeedbackButton value is the only thing that distinguishes the buttons using this
 * callback.
 */
const press = (button: string) => call(Yxxlh_feedback, 'clickBtnCb', button);

/**
 * Adds a Button to the icon itself, so that the icon and not the whole cell is the pressable node.
 * It keeps the type of Icon so that NamedCell can take it as iconTag.
 */
const TappedIcon: typeof Icon = props => (
  <Icon {...props}>
    <Button />
  </Icon>
);

/**
 * Order matters here: the glow comes before the cell and so lies behind it, while the mask comes
 * last and covers it. The mask's round is 78 wide like the cell, and the two must change together.
 * Chests stand 142 apart, from -284 to 284.
 */
const chest = (index: number) => (
  <node name={`chest${index}`} at={[(index - 2) * 142, 0]}>
    <node name="state">
      <Glow name="state2" color="#ff9a1c" size={[150, 150]} active={false} />
    </node>
    <layout name="goal" gap={3} at={[0, 51]}>
      <Icon picture="theme/ticket" side={22} />
      <Text name="need" fontSize={20} />
    </layout>
    <NamedCell side={78} width={130} iconTag={TappedIcon} />
    <node name="mask" active={false}>
      <sprite spriteFrame="theme/round" color="#6b3d14" opacity={105} size={[78, 78]} />
      <Icon picture="theme/tick" side={46} />
    </node>
  </node>
);

/**
 * Three keys stand at -144, 0 and 144. The usable and the grey face lie on the same spot, and
 * neither is inactive in the markup.
 */
const key = (index: number) => (
  <node name={`key${index}`} at={[(index - 1) * 144, 0]}>
    <NamedCell side={88} at={[0, 28]} />
    <button name="state" size={FACE} at={[0, -66]}>
      <ButtonFace name="open" text="使用" size={FACE} />
      <ButtonFace name="un_open" tone="grey" text="使用" size={FACE} />
    </button>
  </node>
);

/**
 * The open button is a sibling of the row it appears in, not a child: the row is centred at -132
 * and 200 high, so it reaches down to -232 and the button at -202 still lies within it. The
 * bxCount badge starts hidden.
 */
export const feedbackPage = (
  <node name="feedback">
    <Yxxlh_feedback actTime="timeLeft" tickProgress="spending" boxsLayout="chests" keyLayout="keys" />
    <PageHead look={look}>
      <Outlined name="timeLeft" fontSize={24} anchor={LEFT} at={[-306, 2]} />
      <TextButton
        name="mall"
        tone="gold"
        text="去商城"
        size={[126, 46]}
        at={[232, 1]}
        onClick={press(FeedbackButton.MALL)}
      />
      <SignButton sign="help" side={50} at={[336, 1]} onClick={press(FeedbackButton.RULE)} />
    </PageHead>
    <Row size={[738, 190]} at={[0, 70]}>
      <Text text="活动期间累计消耗点券" fontSize={20} anchor={LEFT} at={[-350, 72]} />
      <Bar name="spending" tone="gold" size={[380, 24]} at={[158, 72]}>
        <Outlined name="tickContent" fontSize={18} />
      </Bar>
      <node name="chests" at={[0, -16]}>
        {CHESTS.map(chest)}
      </node>
    </Row>
    <Row size={[446, 200]} at={[-146, -132]}>
      <node name="keys">{KEYS.map(key)}</node>
    </Row>
    <Row size={[284, 200]} at={[227, -132]}>
      <layout gap={3} at={[0, 78]}>
        <Text text="每充值" fontSize={20} />
        <Text name="boxPrice" fontSize={22} color="#d2521b" />
        <Text text="元得1个福盒" fontSize={20} />
      </layout>
      <Icon picture={`${look}/gift`} side={104} at={[-66, 8]} />
      <sprite name="bxCount" spriteFrame="theme/badge" size={[46, 32]} at={[-22, 48]} active={false}>
        <Outlined name="num" fontSize={20} />
      </sprite>
      <Digits name="leftBox" font={OUT_OF} fontSize={34} at={[66, 8]} />
    </Row>
    <node name="bx_cout" at={[227, -202]}>
      <button name="get_btn" size={[150, 50]} onClick={press(FeedbackButton.OPEN_BOX)}>
        <ButtonFace name="get" text="打开福盒" size={[150, 48]} />
        <ButtonFace name="un_get" tone="grey" text="打开福盒" size={[150, 48]} />
      </button>
    </node>
  </node>
);
