/*
 * Lays out the prize pool window: a tab for each stage, a row of prize cards, three progress bars
 * for what a draw requires, and the buttons. The Pool script receives node names and picture
 * paths, and every click goes to one of its methods, the tabs passing their index as a string.
 * Tabs, captions and their pictures all come from STAGE_NUMERALS, so the same index means the same
 * stage in each list.
 */
import {
  Bar,
  buttonSizes,
  Card,
  colors,
  Icon,
  LEFT,
  Outlined,
  Panel,
  Paper,
  Pill,
  Rays,
  RedDot,
  RIGHT,
} from '@game/assets/theme';
import { Tab, Text, TextButton, type ToneName } from '@game/assets/theme';
import { PropSlot } from '@game/client/util/Components/awards/PropSlot';
import { NewPrizePoolLayerScript as Pool } from '@game/client/handle/Game/prizePool/NewPrizePoolLayerScript';
import { CARD_COUNT, STAGE_NUMERALS } from '@game/common/data/prizePool';
import { PropId } from '@game/common/data/props';
import { call, type Children } from '@game/engine';

/**
 * These names are used twice, for the card nodes and for the script's itemNodeArr, which keeps
 * both in the same order.
 */
const SLOTS = Array.from({ length: CARD_COUNT }, (_, index) => `slot${index}`);
/** The finest prize comes first. */
const SLOT_TONES: ToneName[] = ['orange', 'purple', 'purple', 'blue', 'blue', 'blue'];

/**
 * Called straight from SLOTS.map, which supplies the name and index. The cards run from x -350 to
 * 350 in steps of 140; the centre of 2.5 and the six tones both assume a CARD_COUNT of six, so
 * another count needs new values here. A card starts inactive.
 */
const Slot = (name: string, index: number) => (
  <Card name={name} tone={SLOT_TONES[index]} size={[128, 164]} at={[(index - 2.5) * 140, 62]} active={false}>
    <PropSlot count="cntLab" />
    <Rays size={[128, 128]} color={colors.white} opacity={index === 0 ? 220 : 90} at={[0, 18]} />
    <Icon side={84} at={[0, 18]} />
    <Outlined name="cntLab" fontSize={24} size={[112, 32]} at={[0, -52]} />
  </Card>
);

interface NeedProps {
  name: string;
  picture: string;
  tone: ToneName;
  y: number;
  children: Children;
}

/**
 * The children lie between the icon and the bar, whose centre is 352 to the right of the icon.
 * With a width of 290 the bar starts at 207, so labels have to end before that.
 */
const Need = ({ name, picture, tone, y, children }: NeedProps) => (
  <node at={[-388, y]}>
    <Icon picture={picture} side={42} />
    {children}
    <Bar name={name} tone={tone} size={[290, 26]} progress={0} at={[352, 0]}>
      <Outlined name="lab" fontSize={19} outline="#4a2a00" />
    </Bar>
  </node>
);

/**
 * Spread into a label's props before any at of its own: the later prop wins, which is how the fish
 * label moves from 32 to 60 to leave room for the multiple before it.
 */
const NAME = { anchor: LEFT, at: [32, 0] } as const;

export default (
  <node name="prizePool">
    <Pool
      topBtnArr={STAGE_NUMERALS.map((_, index) => `tab${index}`)}
      itemNodeArr={SLOTS}
      sjlqCntLab="spar/value"
      drawTipNode="drawTip"
      drawTipSpFArr={STAGE_NUMERALS.map((_, index) => `fish/game/prizePool/res/drawTip${index}`)}
    />
    <Panel title="聚宝盆" paper={false} onClose={call(Pool, 'onClickClose')} />
    {STAGE_NUMERALS.map((numeral, index) => (
      <Tab
        name={`tab${index}`}
        kind="top"
        text={`${numeral}阶奖励`}
        size={[160, 56]}
        at={[(index - 2) * 168, 192]}
        onClick={call(Pool, 'onClickItem', `${index}`)}
      >
        <RedDot name="red_point" at={[70, 20]} active={false} />
      </Tab>
    ))}
    <Paper size={[880, 428]} at={[0, -46]} />
    {SLOTS.map(Slot)}
    <Need name="integralPro" picture="fish/gameButton/res/bowl" tone="gold" y={-62}>
      <Text text="奖池积分" {...NAME} />
    </Need>
    <Need name="fishPro" picture="fish/game/exit/bigFish" tone="blue" y={-112}>
      <Text name="beishuLab" text="" anchor={RIGHT} at={[58, 0]} color={colors.bad} />
      <Text text="倍以上积分鱼" {...NAME} at={[60, 0]} />
    </Need>
    <Need name="diamondPro" picture="theme/gem" tone="go" y={-162}>
      <Text text="消耗绿钻" {...NAME} />
    </Need>
    <TextButton
      name="drawBtn"
      text="抽奖"
      size={buttonSizes.large}
      at={[280, -112]}
      interactable={false}
      onClick={call(Pool, 'onClickDraw')}
    />
    <sprite name="drawTip" at={[280, -112]} active={false} />
    <Pill name="spar" icon={`fish/bag/icon/${PropId.SPAR}`} width={170} at={[-326, -222]} />
    <TextButton
      name="exchangeBtn"
      text="兑换"
      tone="gold"
      size={buttonSizes.small}
      at={[-166, -222]}
      onClick={call(Pool, 'onClickExchange')}
    />
    <TextButton
      name="fishMapBtn"
      text="鱼谱"
      tone="blue"
      size={buttonSizes.small}
      at={[214, -218]}
      onClick={call(Pool, 'onClickIntegralFishMap')}
    />
    <TextButton
      name="chancesBtn"
      text="概率"
      tone="blue"
      size={buttonSizes.small}
      at={[350, -218]}
      onClick={call(Pool, 'onClickLotteryProbability')}
    />
  </node>
);
