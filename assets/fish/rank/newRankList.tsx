/*
 * Lays out the ranking view: rank types down the left, the first player on a stage, and the list
 * with the player's own row on paper at the right. The layer script receives the clicks and is
 * asked to render list rows, while a row script on each line and on the first player is told which
 * child nodes to fill. Those links are node names or method names held in strings, so renaming a
 * node means changing the matching string too.
 */
import {
  colors,
  Icon,
  LEFT,
  Outlined,
  Panel,
  Paper,
  Paragraph,
  RIGHT,
  Row,
  SignButton,
  Text,
  Well,
  Caption,
} from '@game/assets/theme';
import { awardNames, AwardRow } from '@game/assets/widgets/parts/awards';
import { PeekingHost } from '@game/assets/widgets/parts/host';
import { ColorConfig } from '@game/client/handle/layerScript/rank/GradingRankData';
import { GradingRankLayer } from '@game/client/handle/layerScript/rank/GradingRankLayer';
import { GradingRankRow } from '@game/client/handle/layerScript/rank/GradingRankRow';
import { call, type NodeProps } from '@game/engine';

/**
 * Must match the prefix under which art.ts registers the stage, crown and icons.
 */
const RES = 'fish/rank/res/';
/**
 * Width of a row. The list is 6 wider and the backing of the rules 8 wider, and both fit the 626
 * of the paper.
 */
const WIDTH = 604;
/**
 * The position is the rank type: the fourth entry becomes node type3 and hands '3' to
 * clickRankTypeCb. Reordering the captions therefore changes what a tab asks for.
 */
const TABS = ['战力榜', '豪气榜', '捕鱼榜', '道具榜', '炮弹榜', '贵族榜'];

/**
 * Holds three looks in one button: grey, already worshipped, and ready to press. None is hidden
 * here, so the choice is left to the script that is given this node as its state. The props are
 * spread last, which lets the caller place the button.
 */
const Worship = (props: NodeProps) => (
  <button name="state" size={[92, 50]} onClick={call(GradingRankLayer, 'clickPraiseCb')} {...props}>
    <sprite name="un_mb" spriteFrame="theme/button-grey" size={[96, 54]}>
      <Caption tone="grey" text="膜拜" fontSize={22} at={[0, 3]} />
    </sprite>
    <Outlined name="ymb" text="已膜拜" fontSize={22} color={colors.gold} />
    <sprite name="mb" spriteFrame="theme/button-go" size={[96, 54]}>
      <Caption tone="go" text="膜拜" fontSize={22} at={[0, 3]} />
    </sprite>
  </button>
);

/**
 * Serves both as the list's row template and as the player's own row. The own row is named
 * myRankInfo, sits at the foot of the paper and has a unit icon, but no medals and no worship
 * button. Its awards start at x 104 instead of 74, which leaves room for the unit icon at 82. The
 * props given to the row script differ in the same way, so that it is not sent looking for nodes
 * this variant lacks.
 */
const Line = ({ own }: { own?: boolean }) => (
  <Row
    name={own ? 'myRankInfo' : 'entry'}
    look={own ? 'chosen' : undefined}
    size={[WIDTH, 72]}
    at={[0, own ? -198 : 0]}
  >
    <GradingRankRow
      nick="nick"
      score="score"
      index="index"
      awards={awardNames(2)}
      head="head"
      {...(own ? { unit: 'unit' } : { medals: ['second', 'third'], state: 'state' })}
    />
    <Text name="index" fontSize={28} size={[58, 36]} at={[-262, 2]} />
    {!own && <Icon name="second" picture="theme/rank-2" side={56} at={[-262, 0]} />}
    {!own && <Icon name="third" picture="theme/rank-3" side={56} at={[-262, 0]} />}
    <Icon name="head" side={52} at={[-204, 2]} />
    <Paragraph name="nick" fontSize={22} anchor={LEFT} size={[124, 30]} at={[-170, 2]} />
    <Text name="score" color={colors.bad} anchor={RIGHT} size={[104, 30]} at={[62, 2]} />
    {own && <Icon name="unit" side={28} at={[82, 2]} />}
    <AwardRow count={2} side={58} gap={2} anchor={LEFT} at={[own ? 104 : 74, 1]} />
    {!own && <Worship at={[246, 0]} />}
  </Row>
);

/**
 * The first player's node and the rules start inactive. The rules cover the list's area and come
 * after it; a click on them calls the same clickRuleCb as the help button, so one handler serves
 * both ways. Day 0 starts checked and in the chosen colour, and these two settings must agree. Day
 * chips are 126 wide and 134 apart, leaving a gap of 8.
 */
export default (
  <node name="newRankList">
    <GradingRankLayer rankTypeSpAry={['points', 'power', 'points', 'noble'].map(name => RES + name)} />
    <Panel title="排行榜" size={[1070, 560]} paper={false} onClose={call(GradingRankLayer, 'clickCloseCb')} />
    <PeekingHost layers="fish/host/walrus" at={[-330, 224]} />
    <layout name="rankTypeToggle" type="column" gap={10} anchor={[0.5, 1]} at={[-442, 218]}>
      {TABS.map((text, index) => (
        <toggle
          name={`type${index}`}
          spriteFrame="theme/tab-side"
          size={[146, 64]}
          onToggle={call(GradingRankLayer, 'clickRankTypeCb', `${index}`)}
        >
          <sprite name="checkmark" spriteFrame="theme/tab-side-chosen" size={[146, 64]} />
          <Text name="name" text={text} fontSize={46} scale={0.56} at={[0, 2]} />
        </toggle>
      ))}
    </layout>
    <sprite spriteFrame={`${RES}stage`} at={[-240, -18]}>
      <node name="firstPlayer" active={false}>
        <GradingRankRow nick="name" head="touxiang" unit="jifen" state="state" />
        <sprite spriteFrame="theme/disc-gold" size={[140, 140]} at={[0, 96]} />
        <Icon name="touxiang" side={112} at={[0, 99]} />
        <sprite spriteFrame={`${RES}crown`} at={[0, 186]} />
        <Outlined name="name" font="font/body" fontSize={26} size={[210, 36]} at={[0, -2]} />
        <layout gap={6} at={[0, -38]}>
          <Icon name="jifen" side={28} />
          <Outlined name="score" fontSize={26} color={colors.gold} />
        </layout>
        <Worship at={[0, -92]} />
      </node>
      <Outlined text="第一名奖励" fontSize={20} at={[0, -140]} />
      <AwardRow name="firstAward" count={3} side={68} gap={4} dark at={[0, -194]} />
    </sprite>
    <Paper size={[626, 484]} at={[202, -18]}>
      <toggleGroup name="dayTypeToggle" at={[-236, 204]}>
        {['今日', '昨日'].map((text, index) => (
          <toggle
            name={`day${index}`}
            spriteFrame="widgets/chip"
            isChecked={index === 0}
            size={[126, 50]}
            at={[134 * index, 0]}
            onToggle={call(GradingRankLayer, 'clickDayTypeCb', `${index}`)}
          >
            <sprite name="checkmark" spriteFrame="widgets/chip-chosen" size={[126, 50]} />
            <Text
              name="name"
              text={text}
              fontSize={26}
              color={index ? ColorConfig.DAY_UNCHOOSE_COLOR : ColorConfig.DAY_CHOOSE_COLOR}
              at={[0, 2]}
            />
          </toggle>
        ))}
      </toggleGroup>
      <list
        name="rankList"
        size={[WIDTH + 6, 330]}
        at={[0, 8]}
        gap={4}
        row={<Line />}
        render={call(GradingRankLayer, 'listCall')}
      />
      <Line own />
      <button
        name="ruleNode"
        size={[WIDTH, 330]}
        at={[0, 8]}
        dips={false}
        active={false}
        onClick={call(GradingRankLayer, 'clickRuleCb')}
      >
        <Well size={[WIDTH + 8, 334]} />
        <Row look="dark" size={[WIDTH + 8, 334]} />
        <Paragraph
          name="ruleTitle"
          fontSize={22}
          lineHeight={38}
          align="left"
          color={colors.white}
          size={[WIDTH - 60, 0]}
        />
      </button>
      <SignButton name="rule" sign="help" side={50} at={[274, 204]} onClick={call(GradingRankLayer, 'clickRuleCb')} />
    </Paper>
  </node>
);
