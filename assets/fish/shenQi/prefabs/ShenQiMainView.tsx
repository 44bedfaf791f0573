/*
 * Lays out the page of a single artifact: its figure and description on the left, its level,
 * bonuses, materials and upgrade buttons on the right. Two scripts divide the work: View is given
 * nodes of the page and the rule popup, while Panel is given those of the right-hand plaque. Both
 * are wired by node name or by a path such as now/text, so names must match the strings exactly.
 * Alternative pages and buttons overlap and start hidden, leaving the choice to the scripts.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import {
  Bar,
  Dim,
  Icon,
  IconButton,
  LEFT,
  Outlined,
  Paragraph,
  RedDot,
  Rich,
  SignButton,
  TextButton,
  Title,
  Well,
} from '@game/assets/theme';
import { ShenQiMainView as View } from '@game/client/handle/layerScript/shenQi/ShenQiMainView';
import { ShenQiRightView as Panel } from '@game/client/handle/layerScript/shenQi/ShenQiRightView';
import { PropSlot } from '@game/client/util/Components/awards/PropSlot';
import { call, type HandlerCall } from '@game/engine';
import { look, RES } from '../parts/look';
import { Plaque, Showcase, Sky, Stars } from '../parts/pieces';

/**
 * One list feeds both the Panel script and the buttons drawn below, so names and order cannot
 * drift apart. The index also sets the position, 140 * (index - 1), giving x of -140, 0 and 140,
 * and is sent to onClickSelectProp as a string.
 */
const SLOTS = ['prop0', 'prop1', 'prop2'];

const RULE = [
  '1. 达成条件即可激活神器，加成自动生效，多件神器的加成可以叠加。',
  '2. 选择一种灵石强化，每次至多用到升一级所需的数量。',
  '3. 达到10级后可以升星；升星后从1级重新成长，加成继续提高。',
  '4. 拥有神器后，捕鱼有机会掉落灵石与星辰砂。',
].join('\n');

/**
 * The inner node must stay named text, because Panel looks it up as now/text and next/text. Its
 * top-left anchor makes added lines grow downwards from under the heading.
 */
const Bonus = ({ name, title, x }: { name: string; title: string; x: number }) => (
  <Well name={name} size={[226, 160]} at={[x, 104]}>
    <Outlined text={title} color="#ffe680" at={[0, 58]} />
    <Rich name="text" color="#ffffff" fontSize={19} lineHeight={27} wrap={false} anchor={[0, 1]} at={[-102, 40]} />
  </Well>
);

/**
 * Both upgrade buttons are built at the same spot and start inactive, so at most one should be
 * switched on at a time.
 */
const Action = ({ name, text, onClick }: { name: string; text: string; onClick: HandlerCall }) => (
  <TextButton name={name} text={text} size={[220, 68]} at={[0, -220]} active={false} onClick={onClick}>
    <RedDot name="rp" at={[102, 28]} />
  </TextButton>
);

/**
 * The rule popup is a hidden child with zIndex 1, so it covers the rest of the page once
 * onClickRule opens it. In the Panel lists, expPage pairs with strengthen and starPage with upStar
 * by position, so keep both arrays in the same order.
 */
export default (
  <Sky name="ShenQiMainView" onClose={call(View, 'onClickClose')}>
    <View p_leftSqIconNode="figure" p_leftSqName="sqName" p_sqInfoLb="about" p_ruleNode="rule" />
    <Showcase at={[-300, 16]} />
    <Outlined name="about" wrap lineHeight={32} size={[500, 70]} at={[-300, -250]} />
    <SignButton sign="help" at={[-520, 272]} onClick={call(View, 'onClickRule')} />
    <Plaque name="right" size={[520, 550]} at={[230, -16]}>
      <Panel
        slots={SLOTS}
        p_rightShowNodeAry={['expPage', 'starPage']}
        p_rightBtnAry={['strengthen', 'upStar']}
        p_upStarLbAry={['now/text', 'next/text']}
        p_maxStarHideNode={['next', 'starHint', 'gift']}
        p_maxLevelTips="full"
        p_progressBar="exp"
        p_progressLb="exp/label"
        p_sqNode="miniature"
      />
      <node name="miniature" scale={0.28} at={[-204, 228]} />
      <Outlined text="等级" fontSize={28} anchor={LEFT} at={[-160, 230]} />
      <Title name="level" fontSize={40} anchor={LEFT} at={[-94, 230]} />
      <Stars side={44} at={[110, 230]} />
      <Bonus name="now" title="当前加成" x={-120} />
      <Bonus name="next" title="下一级" x={120} />
      <node name="expPage" at={[0, -10]} active={false}>
        <Bar name="exp" dark tone="gold" text="" size={[460, 28]} />
      </node>
      <node name="starPage" at={[0, -10]} active={false}>
        <Outlined name="starHint" text="等级已满，集齐以下材料即可升星" color="#ffe680" />
      </node>
      {SLOTS.map((name, index) => (
        <button
          name={name}
          spriteFrame="theme/well"
          size={[116, 116]}
          at={[140 * (index - 1), -106]}
          active={false}
          onClick={call(Panel, 'onClickSelectProp', `${index}`)}
        >
          <PropSlot icon="sp" count="needCount" />
          <Icon name="sp" side={80} at={[0, 12]} />
          <Outlined name="needCount" fontSize={24} size={[106, 30]} at={[0, -40]} />
          <sprite name="xuanzhong" spriteFrame="theme/chosen" size={[136, 136]} active={false} />
        </button>
      ))}
      <Action name="strengthen" text="强化" onClick={call(Panel, 'onClickStrengthen')} />
      <Action name="upStar" text="升星" onClick={call(Panel, 'onClickUpStar')} />
      <IconButton
        name="gift"
        icon={`${RES}libao`}
        text="神器礼包"
        at={[196, -216]}
        onClick={call(Panel, 'onClickBuyGift')}
      />
      <Title name="full" text="神器灵力已满" fontSize={44} at={[0, -120]} active={false} />
    </Plaque>
    <node name="rule" zIndex={1} active={false}>
      <Dim />
      <EventPanel look={look} title="神器规则" size={[820, 380]} onClose={call(View, 'onClickCloseRule')}>
        <Paragraph text={RULE} fontSize={22} lineHeight={52} size={[720, 0]} align="left" />
      </EventPanel>
    </node>
  </Sky>
);
