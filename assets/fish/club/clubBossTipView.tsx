/*
 * Lays out the panel for calling the club's boss: a payment field, a time field, a line of rules
 * and a call button, plus two drop-down boards that start hidden. The script on the root node
 * receives node names and paths as strings, and taps are bound to its methods, so renaming a node
 * here means changing the matching string too. Sibling order matters, because later nodes lie over
 * earlier ones.
 */
import {
  type ButtonProps,
  buttonSizes,
  colors,
  Icon,
  Paragraph,
  Rays,
  RIGHT,
  Row,
  Text,
  TextButton,
} from '@game/assets/theme';
import { ClubWelfareBossTipScript } from '@game/client/handle/layerScript/club/home/ClubWelfareBossTipScript';
import { call } from '@game/engine';
import { Board, ClubPanel, RES } from './parts/pieces';

const FIELD = [250, 52] as const;
/**
 * Vertical step between the hour texts: 82 - index * 45 gives 82, 37, -8 and -53. The chosen strip
 * also sits at 82, so it starts behind index 0, which is why that text alone uses the ink colour.
 */
const ENTRY_HEIGHT = 45;
/**
 * Used both as node names and as the script's lb_time_list, which keeps the two in the same order.
 */
const HOURS = ['hour0', 'hour1', 'hour2', 'hour3'];
/**
 * Shared centre of the fields and boards. The labels end at 180 - 136 = 44, just left of the
 * field's edge at 180 - 125 = 55.
 */
const X = 180;

/**
 * Props are spread last, so a caller can override the defaults. The two arrows share one spot and
 * "up" starts hidden; showing both would stack them.
 */
const Field = ({ name, ...props }: ButtonProps & { name: string }) => (
  <button name={name} spriteFrame="theme/field" size={FIELD} dips={false} {...props}>
    <Text name="value" size={[190, 34]} fontSize={24} at={[-16, 0]} />
    <sprite name="down" spriteFrame={`${RES}down`} at={[102, 0]} />
    <sprite name="up" spriteFrame={`${RES}up`} at={[102, 0]} active={false} />
  </button>
);

/**
 * Bound to the payment field and to the "outside" button, so a tap beside the open board runs the
 * same toggle as a tap on the field.
 */
const toggleNeed = call(ClubWelfareBossTipScript, 'onClickNeed');

/**
 * "swipe" comes last in the hours board so that it covers the texts and receives the drag.
 * "outside" must stay before "payments", or it would cover the two pay rows and take their taps.
 * The rows pass their index as the strings "0" and "1".
 */
export default (
  <node name="clubBossTipView">
    <ClubWelfareBossTipScript
      lb_money_desc="payment/value"
      lb_time="time/value"
      spr_time_select="hours"
      lb_time_list={HOURS}
      spr_zhankai="time/down"
      spr_shouhui="time/up"
      spr_img_select="swipe"
      node_zhezhao="dayOver"
      node_need="payments"
      node_need_click="outside"
      lb_need_list={['pay0/value', 'pay1/value']}
      spr_need_check={['payment/down', 'payment/up']}
    />
    <ClubPanel title="召唤圣兽" size={[720, 460]}>
      <Rays size={[300, 300]} at={[-190, 48]} />
      <Icon picture={`${RES}beast`} side={250} at={[-190, 48]} />
      <Text text="消耗" anchor={RIGHT} at={[X - 136, 146]} />
      <Text text="时间" anchor={RIGHT} at={[X - 136, 72]} />
      <Field name="payment" at={[X, 146]} onClick={toggleNeed} />
      <Field name="time" at={[X, 72]} onClick={call(ClubWelfareBossTipScript, 'onClickTime')} />
      <Paragraph
        text="圣兽将在所选的整点降临，20点的等世界BOSS离开后开战。全体成员都可参战。"
        color={colors.faded}
        size={[250, 100]}
        at={[X, -25]}
      />
      <TextButton
        text="召唤"
        size={buttonSizes.large}
        at={[-190, -128]}
        onClick={call(ClubWelfareBossTipScript, 'onClickCall')}
      />
      <Board name="hours" size={[FIELD[0], 226]} at={[X, -70]} active={false}>
        <Row look="chosen" size={[FIELD[0] - 16, ENTRY_HEIGHT]} at={[0, 82]} />
        {HOURS.map((name, index) => (
          <Text
            name={name}
            fontSize={26}
            color={index ? colors.foam : colors.ink}
            at={[0, 82 - index * ENTRY_HEIGHT]}
          />
        ))}
        <Text text="上下滑动选择" fontSize={20} color={colors.gold} at={[0, -92]} />
        <node name="swipe" size={[FIELD[0], 226]} />
      </Board>
      <button name="outside" size={[1600, 900]} dips={false} silent active={false} onClick={toggleNeed} />
      <Board name="payments" size={[FIELD[0], 132]} at={[X, 52]} active={false}>
        {[0, 1].map(index => (
          <button
            name={`pay${index}`}
            spriteFrame="theme/row"
            size={[FIELD[0] - 16, 54]}
            at={[0, 30 - index * 60]}
            onClick={call(ClubWelfareBossTipScript, 'onClickNeedItem', `${index}`)}
          >
            <Text name="value" size={[210, 32]} />
          </button>
        ))}
      </Board>
      <blocker
        name="dayOver"
        spriteFrame="theme/round"
        color="#101838"
        opacity={120}
        size={[676, 380]}
        active={false}
      />
    </ClubPanel>
  </node>
);
