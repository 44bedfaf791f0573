/*
 * Lays out a draw on three wheels, whose results stand below as a sum: base score times one
 * multiplier times another equals the total. The Gift component is given the names and paths of
 * the nodes it works on, such as "labels/mult1" and "states/price/price", so the tree's names and
 * nesting are part of the contract. Two lists shape the screen: SETS makes the tabs, frames and
 * red dots, matched by index, and WHEELS makes the wheels, captions and result labels.
 */
import {
  BACKDROP_SIZE,
  CloseButton,
  colors,
  Digits,
  Glow,
  Icon,
  Outlined,
  RedDot,
  SignButton,
  Tab,
  TextButton,
  Toast,
} from '@game/assets/theme';
import { DoneMark } from '@game/assets/widgets/parts/buy';
import { season3Gift as Gift, TrigramButton } from '@game/client/handle/Season/season_3/season3Gift';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { range } from '@game/common/range';
import { Animation, call, type Clip } from '@game/engine';
import { look, SEGMENTS, SETS } from './bagua/parts/look';

/**
 * Ties a click to clickBtnCb on Gift, with the button's value as its argument. The tabs go to
 * TagList instead.
 */
const press = (button: string) => call(Gift, 'clickBtnCb', button);
/**
 * The column of tabs. The red dots take the same 86 step down as the tabs but are not their
 * children, so both formulas must change together.
 */
const TAB_X = -488;
/**
 * The order counts: the position picks the picture wheel0 to wheel2, and the first wheel alone
 * shows scores where the others show multipliers.
 */
const WHEELS = [
  { name: 'scores', result: 'baseScore', from: 'score_pos', caption: '基础', x: -260 },
  { name: 'rates1', result: 'mult1', from: 'rate1_pos', caption: '天机', x: 70 },
  { name: 'rates2', result: 'mult2', from: 'rate2_pos', caption: '玄机', x: 400 },
];
/**
 * Heights of the wheels, the results and the buttons. In the result row the boxes are 212 wide and
 * centred at -330, -44 and 242, closer together than the wheels above. That leaves gaps from -224
 * to -150 and from 62 to 136, with the two × signs at their middles, and room for the total at the
 * right.
 */
const [WHEEL_Y, RESULT_Y, BUTTON_Y] = [66, -152, -252];
/** Between the results. */
const SIGNS = [
  ['×', -187],
  ['×', 99],
  ['=', 369],
] as const;
/**
 * Shrinks a wheel picture of 330 to about 294, so that neighbours 330 apart do not touch.
 */
const WHEEL_SCALE = 0.89;
/**
 * Measured before the wheel's scale. It puts the text between the segment's trigram and the rim at
 * 146.
 */
const TEXT_RADIUS = 100;

/**
 * One full turn in six seconds. The last angle looks the same as the first, so the loop shows no
 * jump. The "." stands for the node that holds the animation, here the ring.
 */
const TURN: Clip = {
  name: 'turn',
  seconds: 6,
  loop: true,
  nodes: { '.': { angle: [0, -360] } },
  events: [[0, 'playEffect', 'fish/Season/season_3/spin']],
};

/**
 * The node sits at the wheel's centre and its texts 100 above, so turning the node carries them
 * round to their slice. Being a child of the wheel, it also spins with it. The score variant has
 * one label; the other puts "x" and 倍 on either side of the value.
 */
const Segment = ({ index, isScore }: { index: number; isScore: boolean }) => (
  <node name={`segment${index}`}>
    {isScore ? (
      <Outlined name="score" fontSize={25} size={[112, 34]} at={[0, TEXT_RADIUS]} />
    ) : (
      <>
        <Outlined name="x" text="x" fontSize={24} at={[-36, TEXT_RADIUS - 9]} />
        <Outlined name="value" fontSize={32} color={colors.gold} at={[0, TEXT_RADIUS]} />
        <Outlined name="mult" text="倍" fontSize={22} at={[38, TEXT_RADIUS - 10]} />
      </>
    )}
  </node>
);

/**
 * Not placed in the tree below, but handed to Gift as its "eff".
 */
const result = (
  <node name="result">
    <Outlined name="x" text="x" fontSize={30} at={[-86, 0]} />
    <Outlined name="score" fontSize={46} color={colors.gold} />
  </node>
);

/**
 * The hub and pointer are siblings of each wheel and so stay still when it turns. The children of
 * "states" share one place and stand for one state each; "begin" is the one active at first, so
 * showing another means hiding it. The price state holds a label that is also called "price",
 * hence the doubled name in the path. The result labels show "???" until they are filled.
 */
export default (
  <blocker name="trigrams" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
    <Gift
      zpArray={WHEELS.map(({ name }) => name)}
      baseScore="labels/baseScore"
      mult1="labels/mult1"
      mult2="labels/mult2"
      stateNode="states"
      rps={SETS.map((_, index) => `dot${index}`)}
      price="states/price/price"
      eff={result}
      zpBoxNode="boxes"
      bagua="ring"
      heightLight="highlight"
    />
    <Icon name="title" picture={`${look}/look/title`} size={[380, 86]} at={[-350, 272]} />
    <sprite name="ring" spriteFrame={`${look}/ring`} opacity={90} at={[70, WHEEL_Y]}>
      <Animation clips={[TURN]} />
      <ClipSound />
    </sprite>
    <node name="boxes" at={[70, WHEEL_Y]}>
      {SETS.map((_, index) => (
        <sprite name={`box${index}`} spriteFrame={`${look}/frame${index}`} active={index === 0} />
      ))}
    </node>
    <node name="tagList">
      <TagList />
      {SETS.map(({ name }, index) => (
        <Tab
          name={`tab${index}`}
          text={name}
          spriteFrame={`${look}/look/tab`}
          size={[130, 70]}
          at={[TAB_X - 2, 170 - index * 86]}
          onClick={call(TagList, 'clickTag')}
        />
      ))}
    </node>
    {SETS.map((_, index) => (
      <RedDot name={`dot${index}`} at={[TAB_X - 56, 196 - index * 86]} active={false} />
    ))}
    {WHEELS.map(({ name, x }, wheel) => (
      <node name={`${name}Place`} at={[x, WHEEL_Y]} scale={WHEEL_SCALE}>
        <sprite name={name} spriteFrame={`${look}/wheel${wheel}`}>
          {range(0, SEGMENTS - 1).map(index => (
            <Segment index={index} isScore={wheel === 0} />
          ))}
        </sprite>
        <sprite spriteFrame={`${look}/hub`} />
        <sprite spriteFrame={`${look}/pointer`} at={[0, 158]} />
      </node>
    ))}
    <Glow name="highlight" size={[480, 480]} blend="add" opacity={150} active={false} />
    <node name="effPos" at={[0, WHEEL_Y]}>
      {WHEELS.map(({ from, x }) => (
        <node name={from} at={[x, 0]} />
      ))}
    </node>
    <sprite name="longHead" spriteFrame={`${look}/dragon`} scale={0.7} at={[70, 268]} active={false} />
    {WHEELS.map(({ x, caption }, index) => (
      <Toast size={[212, 62]} at={[x - 70 - index * 44, RESULT_Y]}>
        <Outlined text={caption} fontSize={19} color={colors.foam} at={[-78, 0]} />
      </Toast>
    ))}
    <node name="labels">
      {WHEELS.map(({ result: name, x }, index) => (
        <Outlined name={name} text="???" fontSize={28} size={[146, 40]} at={[x - 44 - index * 44, RESULT_Y]} />
      ))}
    </node>
    {SIGNS.map(([sign, x]) => (
      <Outlined text={sign} fontSize={38} color={colors.gold} at={[x, RESULT_Y]} />
    ))}
    <Toast size={[162, 66]} at={[467, RESULT_Y]} />
    <Digits name="totalScore" text="???" tone="gold" fontSize={40} size={[146, 56]} at={[467, RESULT_Y]} />
    <Outlined text="剩余次数" fontSize={22} color={colors.foam} at={[-230, BUTTON_Y]} />
    <Outlined name="leftTimes" fontSize={30} color={colors.gold} at={[-160, BUTTON_Y]} />
    <node name="states" at={[70, BUTTON_Y]}>
      <TextButton name="begin" text="转动卦盘" size={[270, 78]} onClick={press(TrigramButton.draw)} />
      <TextButton name="animation" tone="grey" text="天机推演中" size={[270, 78]} interactable={false} active={false} />
      <TextButton name="price" tone="gold" size={[270, 78]} active={false} onClick={press(TrigramButton.buy)}>
        <Icon picture="theme/ticket" side={50} at={[-52, 3]} />
        <Outlined name="price" fontSize={36} size={[130, 46]} at={[32, 3]} />
      </TextButton>
      <node name="finish" active={false}>
        <Toast size={[270, 70]} />
        <DoneMark text="今日已推演" dark />
      </node>
    </node>
    <node name="mask" active={false}>
      <blocker size={BACKDROP_SIZE} />
    </node>
    <SignButton sign="help" at={[440, 272]} onClick={press(TrigramButton.rule)} />
    <CloseButton at={[520, 272]} onClick={press(TrigramButton.close)} />
  </blocker>
);
