/*
 * Lays out the discount page: a bar of four tabs, a row of packs and a rules sheet over the whole
 * page. The script receives the names of the nodes it works on as strings, so packs, ruleText,
 * rules and tips must stay equal to the names given below. It also receives the pack card as its
 * item prefab, and the help and rules buttons call back into it.
 */
import {
  Caption,
  Card,
  Icon,
  LEFT,
  Outlined,
  Paper,
  Rays,
  Rich,
  RIGHT,
  SignButton,
  Text,
  Title,
} from '@game/assets/theme';
import { TabList } from '@game/assets/widgets/parts/tabs';
import { SpecialDiscount as Script } from '@game/client/handle/layerScript/Activity/311/SpecialDiscount';
import { SpecialDiscountRow } from '@game/client/handle/layerScript/Activity/311/SpecialDiscountRow';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { call } from '@game/engine';
import { PAGE_SIZE } from '../centre/measures';

/**
 * Must stay equal to the prefix under which this activity's art table files locked, buy and
 * bought.
 */
const RES = 'fish/activity/311/res/';
const CARD = [224, 296] as const;

/**
 * The three state pictures go in the order locked, buy, bought, and the button starts out showing
 * buy. The dark mask has the card's own size and comes after the button but before upNode, so it
 * dims the goods and the button while the bonus badge stays bright.
 */
const pack = (
  <Card name="pack" tone="orange" size={CARD}>
    <SpecialDiscountRow />
    <Rays size={[150, 150]} at={[0, 72]} opacity={150} />
    <Icon picture="fish/gifts/packs/sale" side={128} at={[0, 72]} />
    <layout name="content" gap={4} scale={0.6} at={[0, -34]} />
    <button name="taskStateButton" spriteFrame="theme/button-go" size={[190, 58]} at={[0, -106]}>
      <TaskStateButton stateSpriteFrames={[`${RES}locked`, `${RES}buy`, `${RES}bought`]} />
      <sprite name="displaySprite" spriteFrame={`${RES}buy`} at={[0, 3]} />
      <Caption name="priceLabel" tone="go" fontSize={26} anchor={RIGHT} at={[0, 3]} />
    </button>
    <sprite name="blackMask" spriteFrame="theme/round" color="#04204a" opacity={90} size={CARD} />
    <node name="upNode" at={[66, 112]} angle={-12}>
      <Outlined text="多送" fontSize={20} at={[0, 16]} />
      <Title name="upLabel" fontSize={32} at={[0, -10]} />
    </node>
  </Card>
);

/**
 * The rules button comes last and is as large as the page, so a click anywhere on the open sheet
 * reaches clickHideRule. The rule text hangs from its top left corner, so its first line stays put
 * however long the text grows.
 */
export default (
  <node name="specialDiscount" size={PAGE_SIZE}>
    <Script itemList="packs" itemPrefab={pack} ruleLabel="ruleText" ruleNode="rules" tipsLabel="tips" />
    <Card tone="purple" size={PAGE_SIZE} />
    <Title text="特惠大接力" fontSize={42} anchor={LEFT} at={[-340, 202]} />
    <Outlined name="timeLimit" fontSize={22} anchor={RIGHT} at={[280, 200]} />
    <SignButton sign="help" side={48} at={[320, 202]} onClick={call(Script, 'clickRule')} />
    <TabList
      kind="top"
      texts={['', '', '', '']}
      tabSize={[164, 54]}
      at={[-261, 138]}
      extra={() => <Icon picture="theme/ticket" side={36} at={[-52, 2]} />}
    />
    <layout name="packs" gap={8} at={[0, -46]} />
    <Outlined name="tips" fontSize={22} at={[0, -214]} />
    <button name="rules" size={PAGE_SIZE} dips={false} onClick={call(Script, 'clickHideRule')}>
      <Paper size={[660, 300]} />
      <Text text="活动规则" fontSize={32} at={[0, 106]} />
      <Rich name="ruleText" fontSize={24} lineHeight={42} size={[600, 0]} anchor={[0, 1]} at={[-300, 64]} />
    </button>
  </node>
);
