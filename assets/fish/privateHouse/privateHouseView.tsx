/*
 * Screen for creating a private room: the player picks a cannon range, a length and a way to pay,
 * then creates the room or goes on to join another. The view at the root gets the names of the
 * nodes it works with as props, so those strings and the tree must change together. Choices and
 * Payment build the repeated controls and send the picked index or payment name along with the
 * event.
 */
import { Figure } from '@game/assets/fish/activity/kit/parts/frames';
import { BACKDROP_SIZE, CheckBox, colors, Icon, LEFT, Outlined, RIGHT, TextButton } from '@game/assets/theme';
import { Strike } from '@game/assets/widgets/parts/buy';
import { PrivateHouseView } from '@game/client/handle/layerScript/privateHouse/PrivateHouseView';
import { PropId } from '@game/common/data/props';
import { range } from '@game/common/range';
import { call, type NodeProps } from '@game/engine';
import { HousePanel } from './parts/pieces';

/**
 * One list gives the button names, their click data and the toggle lists handed to the view, which
 * keeps all three in step.
 */
const CHOICES = range(0, 3);

/**
 * Buttons are named by prefix and index, such as range1, which is how rangeToggles and
 * lengthToggles refer to them. They are 158 wide at steps of 166, so 8 apart: index 1 sits at -249
 * + 166 = -83. Each starts with the off frame and an empty label.
 */
const Choices = ({
  name,
  text,
  y,
  handler,
}: {
  name: string;
  text: string;
  /**
   * Height of the buttons. The heading sits 50 higher, so y 156 puts it at 206 and y 50 at 100,
   * level with the notes placed beside the rows.
   */
  y: number;
  /**
   * Limited to the two view methods that take a choice. The index reaches them as text, '1' and
   * not 1.
   */
  handler: 'multipleClick' | 'timeClick';
}) => (
  <node at={[0, y]}>
    <Outlined text={text} color={colors.gold} fontSize={24} anchor={LEFT} at={[-326, 50]} />
    {CHOICES.map(index => (
      <button
        name={`${name}${index}`}
        size={[158, 58]}
        at={[-249 + 166 * index, 0]}
        onClick={call(PrivateHouseView, handler, `${index}`)}
      >
        <sprite name="Background" spriteFrame="fish/privateHouse/res/off" size={[158, 58]} />
        <Outlined name="label" color="#ffefc8" size={[144, 32]} />
      </button>
    ))}
  </node>
);

/**
 * The name does two jobs: scoreToggle and cardToggle find the box by it, and it travels as the
 * event's data so that one handler can tell beans from cards. The other props are spread last and
 * win over the presets.
 */
const Payment = ({ name, text, ...props }: NodeProps & { name: string; text: string }) => (
  <CheckBox
    name={name}
    text={text}
    round
    dark
    onToggle={call(PrivateHouseView, 'socreCardButtonClick', name)}
    {...props}
  />
);

/**
 * The tree starts in its undiscounted state: the strike and the sale group are inactive while the
 * noDiscount note shows. Note and sale group share the right end of the bean row, so showing both
 * would overlap them. 'create/label' is a path into the create button, unlike the plain names
 * around it. The on and off frames are the two choice pictures from art.ts.
 */
export default (
  <node name="privateHouseView">
    <PrivateHouseView
      rangeToggles={CHOICES.map(index => `range${index}`)}
      lengthToggles={CHOICES.map(index => `length${index}`)}
      onFrame="fish/privateHouse/res/on"
      offFrame="fish/privateHouse/res/off"
      scoreToggle="score"
      cardToggle="card"
      ownedCards="owned"
      neededCards="needed"
      strikeLine="strike"
      discountedPrice="discounted"
      discountGroup="sale"
      costNodes={['beanCost', 'cardCost']}
      createLabel="create/label"
    />
    <blocker name="backdrop" spriteFrame="fish/privateHouse/look/backdrop" size={BACKDROP_SIZE} />
    <Icon name="title" picture="fish/privateHouse/look/title" size={[340, 96]} at={[-390, 250]} />
    <Figure look="fish/privateHouse" at={[-396, -104]} />
    <HousePanel title="创建房间" size={[730, 550]} at={[160, -16]} onClose={call(PrivateHouseView, 'closeClick')}>
      <Choices name="range" text="炮倍范围" y={156} handler="multipleClick" />
      <Outlined
        text="鱼群、经验与任务同大厅同炮倍的房间（特色玩法除外）"
        color={colors.foam}
        fontSize={20}
        anchor={RIGHT}
        at={[326, 206]}
      />
      <Choices name="length" text="房间时长" y={50} handler="timeClick" />
      <Outlined text="双人同桌，可邀请一位好友" color={colors.foam} fontSize={20} anchor={RIGHT} at={[326, 100]} />
      <node name="beanCost" at={[0, -26]}>
        <Payment name="score" text="幸运豆支付" at={[-304, 0]} />
        <Outlined name="price" fontSize={24} at={[-24, 0]}>
          <Strike active={false} />
        </Outlined>
        <Outlined name="noDiscount" text="时间越长越优惠" color={colors.foam} fontSize={20} at={[230, 0]} />
        <node name="sale" active={false}>
          <Outlined name="discounted" color={colors.gold} fontSize={24} at={[152, 0]} />
          <sprite spriteFrame="theme/badge" size={[68, 34]} at={[286, 0]} />
          <Outlined name="discount" at={[286, 0]} />
        </node>
      </node>
      <node name="cardCost" at={[0, -94]}>
        <Payment name="card" text="房卡支付" at={[-304, 0]} />
        <Icon picture={`fish/bag/icon/${PropId.HOUSE_CARD}`} side={50} at={[-72, 0]} />
        <Outlined name="needed" text="0" fontSize={28} anchor={LEFT} at={[-38, 0]} />
        <Outlined text="拥有:" anchor={RIGHT} at={[230, 0]} />
        <Outlined name="owned" text="0" fontSize={28} anchor={LEFT} at={[240, 0]} />
      </node>
      <TextButton
        name="join"
        tone="gold"
        text="加入房间"
        size={[220, 70]}
        at={[-150, -182]}
        onClick={call(PrivateHouseView, 'joinRoomClick')}
      />
      <TextButton
        name="create"
        text="创建房间"
        size={[220, 70]}
        at={[150, -182]}
        onClick={call(PrivateHouseView, 'createClick')}
      />
    </HousePanel>
  </node>
);
