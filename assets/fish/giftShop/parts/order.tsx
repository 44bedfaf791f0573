/*
 * Lays out the step in which a picked item is ordered: a card with its picture at the left, a form
 * at the right. OrderPanel makes one Form for each entry of FORMS, and each Form builds its node
 * names from its own number, then gives the same names to its OrderForm, so the two sides must
 * stay in step. The panel and all forms start inactive, and the forms lie on the same spot, so one
 * form at a time can be shown. Button clicks go to WebShopView, which finds its nodes by the names
 * in ORDER_NODES.
 */
import { tones } from '@game/assets/art';
import { Card, colors, Icon, Outlined, Rays, RIGHT, Text, TextButton, TextField } from '@game/assets/theme';
import { OrderForm } from '@game/client/handle/layerScript/giftShop/webShop/OrderForm';
import { WebShopView } from '@game/client/handle/layerScript/giftShop/webShop/WebShopView';
import { call, type Children, type NodeProps, type TagProps } from '@game/engine';

const ROW_PITCH = 60;
/**
 * Fields are placed by their left edge, so that short and long ones line up. With a width of 430 a
 * field runs from -150 to 280, and its middle is at -150 + 215 = 65.
 */
const FIELD_LEFT = -150;
const FIELD_WIDTH = 430;

/**
 * A caller can't pass "at", because Field works it out from y and width.
 */
type FieldProps = Omit<TagProps<'editBox'>, 'at'> & { title: string; y: number; width?: number };

/** A titled field of a form that is 560 wide. Hiding it hides the title too. */
export const Field = ({ title, y, width = FIELD_WIDTH, ...props }: FieldProps) => (
  <TextField size={[width, 50]} at={[FIELD_LEFT + width / 2, y]} {...props}>
    <Text text={title} fontSize={24} anchor={RIGHT} at={[-width / 2 - 14, 0]} />
  </TextField>
);

export const PHONE_FIELD = {
  title: '手机号码',
  placeholder: '请输入手机号码',
  inputMode: 'numeric',
  maxLength: 11,
} as const;
/**
 * Narrower than the other fields to leave room for the send button: it runs from -150 to 70, and
 * the button from 84 to 280, where the full fields end too.
 */
export const CODE_FIELD = {
  title: '验证码',
  placeholder: '6位验证码',
  inputMode: 'numeric',
  maxLength: 6,
  width: 220,
} as const;
/** The button beside a code's field. */
export const sendButtonAt = (y: number) => ({ tone: 'gold', size: [196, 50], at: [182, y], autoGrey: true }) as const;

/**
 * The keys double as the last part of the node names, so renaming one also renames the node that
 * OrderForm is told to use.
 */
const FIELDS = {
  Name: { title: '真实姓名', placeholder: '请输入真实姓名', maxLength: 20 },
  Phone: PHONE_FIELD,
  Area: { title: '所在地区', placeholder: '省、市、区', maxLength: 40 },
  AreaMore: { title: '详细地址', placeholder: '街道、门牌号', maxLength: 80 },
};

/** What the forms 1 to 3 ask for, above the code. */
const FORMS: (keyof typeof FIELDS)[][] = [['Phone'], ['Name', 'Phone', 'Area', 'AreaMore'], ['Name', 'Phone']];

/** In the room a form has no second field for the number, and its count-down stands below the button. */
function Form({ number, inRoom }: { number: number; inRoom?: boolean }) {
  // Form numbers start at 1 and the array at 0. A number without an entry gives undefined, and the
  // "includes" below would throw.
  const fields = FORMS[number - 1];
  const part = (name: string) => `eTypeNode${number}${name}`;
  // A form that lacks the field passes undefined, so OrderForm is never given the name of a node
  // that isn't there.
  const optional = (name: keyof typeof FIELDS) => (fields.includes(name) ? part(name) : undefined);
  // True for forms 1 and 3 outside a room. Form 2 asks for an address and has no repeat field.
  const repeats = !inRoom && !fields.includes('Area');
  // Centres the fields and the one row after them on y = 58. Form 3 has two fields, at 118 and 58,
  // and its last row at -2; form 2 has four, from 178 down to -2, and its last row at -62.
  const yOf = (row: number) => 58 + (fields.length / 2 - row) * ROW_PITCH;
  // The repeated number, the code with its button, and the button for binding a phone all lie on
  // this row. The first and the last start hidden; showing two of them together would make them
  // overlap.
  const lastY = yOf(fields.length);
  return (
    <node name={`exchangeTypeNode${number}`} active={false}>
      <OrderForm
        userName={optional('Name')}
        phone={part('Phone')}
        phone2={repeats ? part('Phone2') : undefined}
        area={optional('Area')}
        areaMore={optional('AreaMore')}
        code={part('Code')}
        phoneNode={part('PhoneNode')}
        bindPhone={part('BindPhone')}
        phoneLab={part('PhoneLab')}
        sendCodeBtn={part('SendCodeBtn')}
        phoneCodeLab={part('PhoneCodeLab')}
      />
      {fields.map((name, row) => (
        <Field name={part(name)} y={yOf(row)} {...FIELDS[name]} />
      ))}
      {repeats && (
        <Field
          name={part('Phone2')}
          y={lastY}
          {...PHONE_FIELD}
          title="再输一次"
          placeholder="请再次输入手机号码"
          active={false}
        />
      )}
      <node name={part('PhoneNode')}>
        <node name={part('CodeParts')}>
          <Field name={part('Code')} y={lastY} {...CODE_FIELD} />
          <TextButton
            name={part('SendCodeBtn')}
            {...sendButtonAt(lastY)}
            onClick={call(WebShopView, 'onClickSendPhoneCode', `${number}`)}
          >
            <Text
              name={inRoom ? 'label' : part('PhoneCodeLab')}
              text="发送验证短信"
              color="#762100"
              size={[176, 40]}
              at={[0, 3]}
            />
          </TextButton>
          <Text
            name={part('PhoneLab')}
            fontSize={20}
            color={colors.faded}
            anchor={RIGHT}
            at={[inRoom ? 150 : 280, lastY - 44]}
          />
          {inRoom && (
            <Text
              name={part('PhoneCodeLab')}
              fontSize={20}
              color={colors.bad}
              anchor={RIGHT}
              at={[280, lastY - 44]}
              active={false}
            />
          )}
        </node>
      </node>
      <TextButton
        name={part('BindPhone')}
        text="先绑定手机，再收验证码"
        tone="blue"
        size={[FIELD_WIDTH, 52]}
        at={[FIELD_LEFT + FIELD_WIDTH / 2, lastY]}
        active={false}
        onClick={call(WebShopView, 'onClickBindPhone')}
      />
    </node>
  );
}

/** What any `WebShopView` binds in an `OrderPanel`. */
export const ORDER_NODES = {
  exchangeNode: 'exchangeNode',
  exchangePropSp: 'exchangePropSp',
  exchangePropName: 'exchangePropName',
  exchangeTypeNode1: 'exchangeTypeNode1',
  exchangeTypeNode2: 'exchangeTypeNode2',
  exchangeTypeNode3: 'exchangeTypeNode3',
};

interface OrderPanelProps extends NodeProps {
  /**
   * Handed on to each Form, where it also moves the phone label from x = 280 to 150, to make way
   * for the separate count-down.
   */
  inRoom?: boolean;
  /** What lies behind it all. */
  ground?: Children;
  /** What stands below the picture. Other children lie where the forms do. */
  price?: Children;
}

/** The picked item at the left and its form at the right, 880 × 476 in all. */
export const OrderPanel = ({ inRoom, ground, price, children, ...props }: OrderPanelProps) => (
  <node name="exchangeNode" active={false} {...props}>
    {ground}
    <Card tone="pink" size={[250, 380]} at={[-294, 0]}>
      <Rays size={[240, 240]} color={colors.white} opacity={150} at={[0, price ? 6 : -20]} />
      <Icon name="exchangePropSp" side={210} at={[0, price ? 6 : -20]} active={false} />
      <Outlined name="exchangePropName" fontSize={30} outline={tones.pink.edge} size={[220, 40]} at={[0, 146]} />
      {price}
    </Card>
    <node at={[134, 0]}>
      {FORMS.map((_, index) => (
        <Form number={index + 1} inRoom={inRoom} />
      ))}
      {children}
      <TextButton
        name="sure"
        text="确认兑换"
        size={[220, 64]}
        at={[30, -172]}
        onClick={call(WebShopView, 'onClickExchangeSure')}
      />
    </node>
  </node>
);
