/*
 * Lays out a game view where animals at the holes are struck with a hammer for points, and points
 * are exchanged for wares. The View script is given node names, templates for nodes to be made
 * later, and the handlers' target; the names must match those declared in the tree, so a rename
 * has to be made on both sides. Tips, panels and the hammer start inactive, and the buttons call
 * methods of the same script.
 */
import { PropFrame } from '@game/assets/fish/common3/propFrame/parts/PropFrame';
import {
  CloseButton,
  colors,
  Digits,
  Dim,
  Icon,
  LEFT,
  Outlined,
  Panel,
  Paper,
  Rich,
  Row,
  Text,
  TextButton,
  Well,
} from '@game/assets/theme';
import { QQLExchangeListItemScript } from '@game/client/handle/layerScript/Activity/224/QQLExchangeListItemScript';
import { QQLViewLayerScript as View } from '@game/client/handle/layerScript/Activity/224/QQLViewLayerScript';
import { PropId } from '@game/common/data/props';
import { call, type Children, type NodeProps, Particles } from '@game/engine';
import { ART, deadAnimal, Field, HOLES, KINDS, liveAnimal, sparkle } from './parts/field';

/**
 * The legend hangs at minus this distance and the counters at plus, which keeps the two signs
 * symmetrical about the field.
 */
const SIDE_X = 424;
/**
 * One picture serves both the hammer counter and the panel for running out of hammers.
 */
const HAMMER = `fish/bag/icon/${PropId.HAMMER}`;
/**
 * Chosen to fill the 672 by 392 wares grid exactly with its gap of 12: three across take 3 * 216 +
 * 2 * 12 = 672, and two rows take 2 * 190 + 12 = 392. A change here calls for a new grid size too.
 */
const WARE_SIZE = [216, 190] as const;

/**
 * A template for one entry of the exchange grid, handed to View as exchangeItemPre. The lastBought
 * row has the same size as the ware, so its chosen look covers the entry exactly, and it starts
 * hidden.
 */
const ware = (
  <Row name="ware" size={WARE_SIZE}>
    <QQLExchangeListItemScript itemNode="propFrame" cntLab="count" scoreLab="price" selectNode="lastBought" />
    <Row name="lastBought" look="chosen" size={WARE_SIZE} active={false} />
    <PropFrame at={[0, 38]} />
    <Text name="price" fontSize={32} color="#d8480c" at={[0, -32]} />
    <Text name="count" fontSize={22} at={[0, -68]} />
  </Row>
);

/**
 * One row for each entry of KINDS, 58 apart going down: row 0 sits at 154, row 1 at 96. The names
 * legend0, legend1 and so on are rebuilt in the same way for leftIconSpArr, so both must keep the
 * same pattern. Rows start hidden.
 */
const Legend = () => (
  <sprite name="legend" spriteFrame={`${ART}sign`} size={[170, 470]} at={[-SIDE_X, -46]}>
    <Outlined text="敲晕得分" fontSize={26} at={[0, 206]} />
    {KINDS.map((_, i) => (
      <Icon name={`legend${i}`} side={56} at={[-40, 154 - 58 * i]} active={false}>
        <Digits name="score" tone="gold" fontSize={32} anchor={LEFT} at={[44, -4]} />
      </Icon>
    ))}
  </sprite>
);

/**
 * The name goes to the digits and not to the outer node, because points and hammers are the labels
 * that View is told to look for.
 */
const Counter = ({ name, caption, icon, y }: { name: string; caption: string; icon: string; y: number }) => (
  <node at={[0, y]}>
    <Outlined text={caption} fontSize={24} at={[0, 42]} />
    <Well size={[146, 48]} />
    <Icon picture={icon} side={46} at={[-56, 2]} />
    <Digits name={name} tone="gold" fontSize={32} size={[96, 40]} at={[18, 0]} />
  </node>
);

/**
 * The given props are spread after active={false}, so a caller could override the hidden start;
 * none here does. The dimming layer comes before the children, which puts it behind the panel.
 */
const Sheet = ({ children, ...props }: NodeProps & { children: Children }) => (
  <node active={false} {...props}>
    <Dim />
    {children}
  </node>
);

/**
 * The arrays built from KINDS share one order, so index i means the same kind in the live
 * templates, the dead templates and the legend; the hole and blood names pair up through HOLES
 * likewise. The damage node is empty, and the digits for a hit come as two templates, plain at
 * size 42 or red at 60 with a caption. The star burst has playOnLoad off, so it does not go off
 * when the view loads.
 */
export default (
  <node name="qqlViewLayer">
    <View
      scoreLab="points"
      hammerCntLab="hammers"
      playRuleRichTxt="ruleText"
      hammerNode="hammer"
      hitParticle="stars"
      animalsNodeArr={HOLES.map(id => `hole${id}`)}
      animalsPrefabArr={KINDS.map(liveAnimal)}
      animalsDiePrefabArr={KINDS.map(deadAnimal)}
      animalsBloodProgreddArr={HOLES.map(id => `blood${id}`)}
      damageNode="damage"
      damageLabPre={<Digits name="plain" fontSize={42} />}
      baojiLabPre={
        <Digits name="critical" tone="red" fontSize={60}>
          <Outlined text="暴击" fontSize={28} color={colors.gold} at={[0, 42]} />
        </Digits>
      }
      texiaoPre={sparkle}
      leftIconSpArr={KINDS.map((_, i) => `legend${i}`)}
      exchangeNode="exchange"
      exchangeLay="wares"
      exchangeItemPre={ware}
      getHammerTipNode="howTo"
      getHammerTipRich="howToText"
      playRuleNode="rules"
      playRuleScroll="ruleScroll"
      hammerTipNode="noHammers"
    />
    <blocker name="beach" spriteFrame={`${ART}beach`} />
    <sprite name="title" spriteFrame={`${ART}title`} at={[0, 258]} />
    <Field />
    <Legend />
    <sprite name="counters" spriteFrame={`${ART}sign`} size={[184, 470]} at={[SIDE_X, -46]}>
      <Counter name="points" caption="我的积分" icon={`${ART}star`} y={160} />
      <Counter name="hammers" caption="剩余锤子" icon={HAMMER} y={62} />
      <TextButton
        name="showExchange"
        text="兑换奖励"
        size={[152, 60]}
        at={[0, -28]}
        onClick={call(View, 'onClickExchange')}
      />
      <TextButton
        name="showHowTo"
        text="获取锤子"
        tone="gold"
        size={[152, 60]}
        at={[0, -104]}
        onClick={call(View, 'onClickGetHammerTip')}
      />
      <TextButton
        name="showRules"
        text="玩法说明"
        tone="blue"
        size={[152, 60]}
        at={[0, -180]}
        onClick={call(View, 'onClickPlayRule')}
      />
    </sprite>
    <CloseButton at={[516, 276]} onClick={call(View, 'onClickClose')} />
    <sprite name="hammer" spriteFrame={`${ART}hammer`} active={false} />
    <node name="stars">
      <Particles
        spriteFrame={`${ART}star`}
        playOnLoad={false}
        burst={8}
        speed={[160, 340]}
        life={[0.3, 0.5]}
        diameter={[18, 32]}
      />
    </node>
    <node name="damage" />
    <Paper name="howTo" size={[340, 110]} at={[156, -150]} active={false}>
      <Rich name="howToText" fontSize={22} lineHeight={32} size={[300, 0]} />
    </Paper>
    <Sheet name="exchange">
      <Panel title="积分兑换" size={[770, 520]} onClose={call(View, 'onCloseExchange')}>
        <layout name="wares" type="grid" gap={12} size={[672, 392]} at={[0, -18]} />
      </Panel>
    </Sheet>
    <Sheet name="rules">
      <Panel title="玩法说明" size={[700, 400]} onClose={call(View, 'onClickClosePlayRule')}>
        <scrollView name="ruleScroll" size={[600, 260]} at={[0, -22]}>
          <layout name="content" type="column">
            <Rich name="ruleText" fontSize={22} lineHeight={48} align="left" size={[560, 0]} />
          </layout>
        </scrollView>
      </Panel>
    </Sheet>
    <Sheet name="noHammers">
      <Panel title="锤子不足" size={[600, 400]}>
        <Icon picture={HAMMER} side={110} at={[0, 62]} />
        <Text text="锤子用完啦，去渔场做任务就能获得" fontSize={26} at={[0, -26]} />
        <TextButton
          name="sure"
          text="确定"
          tone="gold"
          at={[-110, -112]}
          onClick={call(View, 'onClickHammerTipSure')}
        />
        <TextButton name="getMore" text="获取更多" at={[110, -112]} onClick={call(View, 'onClickHammerTipGetMore')} />
      </Panel>
    </Sheet>
  </node>
);
