/*
 * Lays out the rewards of the fight on two pages, one for the ranks and one for the rules.
 * `BossWarAwardView` is given the tabs and pages by name, and a click on a tab passes it the page
 * to turn to. `BossWarAwardItemView` is given the slots for the rewards, again by name, and a
 * `PropFrame` as their item. A node renamed here must be renamed in those props too.
 */
import { EventPanel, PAGE_SIZE } from '@game/assets/fish/activity/kit/parts/frames';
import { PropFrame } from '@game/assets/fish/common3/propFrame/parts/PropFrame';
import { colors, Glow, Icon, LEFT, Outlined, Paragraph, Text } from '@game/assets/theme';
import {
  BossWarAwardItemView,
  BossWarAwardView,
  BossWarRuleView,
} from '@game/client/handle/Game/bossWar/BossWarAwardView';
import { call, type NodeProps, type Pair } from '@game/engine';
import { TabFace } from './parts/overlay';
import { look, RES } from './parts/places';

const TAB: Pair = [170, 46];
/**
 * Both pages lie in the same place. At the start the award page is on top through its `zIndex`,
 * and the rule page is hidden by an opacity of 0 rather than by being inactive.
 */
const PAGE = { size: [PAGE_SIZE[0], 416], at: [0, -34] } as const;
/**
 * The index sets the place in the row: x is -96, 0 and 96.
 */
const FIRST_SLOTS = ['first0', 'first1', 'first2'];
/**
 * The order counts twice. It sets the height, 161, 72 and -17 for rows 84 high, so 5 stay free
 * between them, and it picks the medal: index 0 shows `icon_2`, index 1 `icon_3`. `band` covers
 * fourth place and below, so it has words in place of a medal.
 */
const PLACES = ['second', 'third', 'band'];

/**
 * `page` makes the button's name and is also what `toogleClick` receives, so `awardTab` and
 * `ruleTab` in the view's props depend on it. The award tab is drawn as chosen to agree with the
 * page that is seen first.
 */
const PageTab = ({ page, text, x }: { page: string; text: string; x: number }) => (
  <button name={`${page}Tab`} size={TAB} at={[x, 206]} onClick={call(BossWarAwardView, 'toogleClick', page)}>
    <TabFace look={look} text={text} size={TAB} isChosen={page === 'award'} />
  </button>
);

/**
 * The props are spread last so that a caller can override the defaults, as the first place does
 * with a scale of 0.86.
 */
const Cells = (props: NodeProps) => <layout type="row" gap={8} scale={0.72} {...props} />;

export default (
  <node name="bossWarAward">
    <BossWarAwardView p_awardToggle="awardTab" p_ruleToggle="ruleTab" p_awardNode="awardPage" p_ruleNode="rulePage" />
    <EventPanel look={look} title="圣兽之战" onClose={call(BossWarAwardView, 'closeClick')}>
      <PageTab page="award" text="排名奖励" x={-90} />
      <PageTab page="rule" text="玩法规则" x={90} />
      <blocker name="awardPage" {...PAGE} zIndex={1}>
        <BossWarAwardItemView
          lay_1nd_list={FIRST_SLOTS}
          lay_rank_list={PLACES}
          lay_ext="extra"
          pre_item={<PropFrame />}
          lb_ext_name="extraName"
          p_ruleTips="tips"
        />
        <sprite spriteFrame={`${RES}myRow`} size={[310, 262]} at={[-212, 72]}>
          <Glow size={[240, 200]} at={[0, 56]} />
          <Icon picture="fish/arena/indexRes/icon_1" side={104} at={[0, 66]} />
          <Outlined text="伤害第一" fontSize={28} color={colors.gold} at={[0, -6]} />
          {FIRST_SLOTS.map((name, index) => (
            <Cells name={name} scale={0.86} at={[(index - 1) * 96, -76]} />
          ))}
        </sprite>
        {PLACES.map((name, index) => (
          <sprite spriteFrame={`${RES}row`} size={[416, 84]} at={[159, 161 - index * 89]}>
            {name === 'band' ? (
              <Outlined text="第4名起" at={[-148, 0]} />
            ) : (
              <Icon picture={`fish/arena/indexRes/icon_${index + 2}`} side={62} at={[-148, 0]} />
            )}
            <Cells name={name} at={[50, 0]} />
          </sprite>
        ))}
        <sprite spriteFrame={`${RES}row`} size={[734, 88]} at={[0, -109]}>
          <Outlined text="最后一击" fontSize={28} color={colors.gold} at={[-212, 0]} />
          <Cells name="extra" at={[10, 0]} />
          <Outlined name="extraName" fontSize={24} anchor={LEFT} at={[100, 0]} />
        </sprite>
        <Text name="tips" fontSize={20} color="#ffefc8" size={[720, 28]} at={[0, -178]} />
      </blocker>
      <blocker name="rulePage" {...PAGE} opacity={0}>
        <BossWarRuleView p_ruleLabel="rules" />
        <Paragraph
          name="rules"
          fontSize={22}
          lineHeight={58}
          color="#ffefc8"
          size={[700, 390]}
          align="left"
          verticalAlign="top"
        />
      </blocker>
    </EventPanel>
  </node>
);
