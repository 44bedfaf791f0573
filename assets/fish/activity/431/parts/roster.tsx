/*
 * Builds the screen on which a player looks through, trains, retires and catches crickets, for the
 * two views that share it. RosterView puts a list on the left, the details of the selected cricket
 * on the right and a bar of actions below. Its buttons call Activity431MyHero, and the view's own
 * script comes in as a child. That script finds the nodes through ROSTER_NODES, so a node renamed
 * here must be renamed there too.
 */
import {
  Caption,
  colors,
  Icon,
  LEFT,
  Outlined,
  RedDot,
  Row,
  SignButton,
  Switch,
  Text,
  TextButton,
  type ToneName,
} from '@game/assets/theme';
import { Activity431HeroRow } from '@game/client/handle/layerScript/Activity/431/Activity431HeroRow';
import { Activity431MyHero, RETIREMENTS } from '@game/client/handle/layerScript/Activity/431/Activity431MyHero';
import { call, type Children, type HandlerCall, type NodeProps } from '@game/engine';
import { Purse } from '../../kit/parts/frames';
import { Cricket, HeroCell } from './cricket';
import { Garden, Sheet } from './frames';

/** The bindings of both views. */
export const ROSTER_NODES = {
  p_list: 'list',
  p_toggle: 'autoSell',
  p_myHun: 'souls',
  p_myUsePropNode: 'nets',
  p_allBtnNode: 'catchAll/purse',
  p_oneBtnNode: 'catchOne/purse',
  p_leveUpCostNode: 'levelUp/purse',
  p_sellNode: 'sell/purse',
  p_heroShowNodeAry: ['bar', 'training', 'soulsPlus', 'netsPlus'],
  p_heroBattleNodeAry: ['placing'],
  p_noHeroNode: 'nobody',
  heroButtons: ['levelUp', 'sell', 'sellAll'],
  p_currentSelctPjLb: 'grade/label',
  p_selectPanelNode: 'grades',
  p_battlingPower: 'battlingPower',
  details: 'details',
  figure: 'details/ququ',
};

/**
 * Two columns with the gap of 8 take 2 * 176 + 8 = 360, which fits the list's width of 372.
 */
const CELL = [176, 150] as const;

/**
 * One cell of the list. The chosen frame, the battle badge and the red dot start hidden, so a
 * fresh cell shows none of these states until its script turns them on. The whole cell is the
 * button that selects the cricket.
 */
const HeroRow = () => (
  <button name="heroRow" size={CELL} dips={false} onClick={call(Activity431MyHero, 'onSelectHero')}>
    <Activity431HeroRow />
    <Row size={CELL} />
    <Row name="select" look="chosen" size={CELL} active={false} />
    <HeroCell at={[0, -2]} />
    <sprite name="battling" spriteFrame="theme/button-red" size={[58, 28]} at={[52, 58]} active={false}>
      <Caption tone="red" text="出战" fontSize={18} at={[0, 2]} />
    </sprite>
    <Outlined name="title" fontSize={20} color={colors.gold} at={[48, 58]} />
    <RedDot name="rp" at={[74, 30]} active={false} />
  </button>
);

/**
 * These strings are the names of the text nodes as well as the keys of PREFIXES. Their order is
 * the order on screen, from top to bottom in each column.
 */
const COLUMNS = [
  ['naili', 'jiaoli', 'qishi', 'yaqian', 'power'],
  ['criticalProb', 'criticalAdd', 'blockProb', 'blockDel', 'counterProb'],
];
/** What they say until somebody is selected. */
const PREFIXES: Record<string, string> = { naili: '耐力:', jiaoli: '角力:', qishi: '气势:', yaqian: '牙钳:' };

/**
 * A button with its price beneath the caption. The purse is given no name of its own, and the
 * bindings reach it through the button, as in levelUp/purse, so the name passed in by the caller
 * matters. Remaining props go on after tone and size, so a caller's size would win over width.
 */
const Costly = ({
  text,
  tone = 'go',
  width = 170,
  ...props
}: NodeProps & { text: string; tone?: ToneName; width?: number; onClick: HandlerCall }) => (
  <TextButton tone={tone} size={[width, 66]} {...props}>
    <Caption tone={tone} text={text} fontSize={24} at={[0, 16]} />
    <Purse width={104} at={[0, -13]} scale={0.8} />
  </TextButton>
);

/**
 * The node inside the sheet is what the details binding names, and the cricket keeps its own name
 * so that details/ququ finds it. The two training buttons sit under one node so that they can be
 * shown or hidden together.
 */
const Details = () => (
  <Sheet size={[690, 470]} at={[200, 12]}>
    <node name="details">
      <Row size={[300, 450]} at={[-183, 0]} />
      <Text name="heroName" fontSize={26} size={[280, 34]} at={[-183, 196]} />
      <Cricket scale={0.98} at={[-183, 72]} />
      <Text name="heroInfo" fontSize={21} lineHeight={29} align="center" at={[-183, -110]} />
      <Text name="getTime" fontSize={20} color={colors.faded} size={[280, 26]} at={[-183, -202]} />
      {COLUMNS.flatMap((names, column) =>
        names.flatMap((name, row) => {
          // Columns stand 172 apart and rows 50. For blockProb, column 1 and row 2, this gives x =
          // 62 + 172 = 234 and y = 194 - 100 = 94. Its text starts at x - 72, which is 9 inside
          // the edge of a ground 162 wide.
          const [x, y] = [62 + column * 172, 194 - row * 50];
          const color = name === 'power' ? colors.bad : colors.ink;
          // PREFIXES has four entries, so the other six texts get undefined here and begin without
          // a label.
          const text = { text: PREFIXES[name], color, fontSize: 22, size: [146, 32], anchor: LEFT } as const;
          return [<Row size={[162, 44]} at={[x, y]} />, <Text name={name} at={[x - 72, y]} {...text} />];
        }),
      )}
      <Text name="battlingPower" fontSize={24} color={colors.good} at={[148, -80]} />
      <node name="training" at={[148, -166]}>
        <Costly name="levelUp" text="升级" at={[-88, 0]} onClick={call(Activity431MyHero, 'onLevelUp')} />
        <Costly name="sell" text="退役" tone="red" at={[88, 0]} onClick={call(Activity431MyHero, 'onSell')} />
      </node>
    </node>
  </Sheet>
);

/**
 * The bar is one of the nodes in p_heroShowNodeAry, so its buttons come and go as a group. The
 * grade button starts with the sixth entry of RETIREMENTS, and its label is bound so that a later
 * choice can replace it.
 */
const Bar = () => (
  <node name="bar" at={[0, -266]}>
    <Switch name="autoSell" at={[-506, 0]} onToggle={call(Activity431MyHero, 'onToggleCheck')} />
    <TextButton
      name="grade"
      tone="blue"
      text={RETIREMENTS[5]}
      fontSize={20}
      size={[248, 56]}
      at={[-330, 0]}
      onClick={call(Activity431MyHero, 'onClickPjPanel')}
    />
    <TextButton
      name="sellAll"
      text="一键退役"
      tone="red"
      size={[138, 56]}
      fontSize={24}
      at={[-128, 0]}
      onClick={call(Activity431MyHero, 'onSellAll')}
    />
    <TextButton
      text="出战阵容"
      tone="gold"
      size={[150, 60]}
      fontSize={26}
      at={[34, 0]}
      onClick={call(Activity431MyHero, 'onSz')}
    />
    <Costly
      name="catchOne"
      text="捕捉一次"
      width={180}
      at={[226, 0]}
      onClick={call(Activity431MyHero, 'onCatchOneInsect')}
    />
    <Costly
      name="catchAll"
      text="一键捕捉"
      width={200}
      at={[436, 0]}
      onClick={call(Activity431MyHero, 'onCatchAllInsect')}
    />
  </node>
);

/**
 * The menu of grades, hidden at first and standing at the same x as the button that opens it. The
 * blocker keeps touches between the buttons from reaching the list behind. A button passes its row
 * as a string, so the handler gets "2" and not 2. Rows go down by 48 from 168: eight end at -168,
 * and a ninth at -216 would lie below the panel's edge at -202.
 */
const Grades = () => (
  <sprite name="grades" spriteFrame="theme/toast" size={[268, 404]} at={[-330, -26]} active={false}>
    <blocker size={[268, 404]} />
    {RETIREMENTS.map((text, row) => (
      <TextButton
        name={`grade${row}`}
        tone="blue"
        text={text}
        fontSize={20}
        size={[244, 44]}
        at={[0, 168 - row * 48]}
        onClick={call(Activity431MyHero, 'onPjListClick', `${row}`)}
      />
    ))}
  </sprite>
);

/**
 * Both plus buttons run the same handler without an argument; only their names and places differ.
 */
const PLUS = { sign: 'plus', side: 44, onClick: call(Activity431MyHero, 'onAdd') } as const;

/** The list and the details of the player's crickets. The children bring the view's own script and buttons. */
export const RosterView = ({ title, children }: { title: string; children: Children }) => (
  <>
    <Garden tells title={title} onClose={call(Activity431MyHero, 'onClose')}>
      <Purse name="souls" width={170} at={[40, 284]} />
      <SignButton {...PLUS} name="soulsPlus" at={[130, 284]} />
      <Purse name="nets" width={170} at={[254, 284]} />
      <SignButton {...PLUS} name="netsPlus" at={[344, 284]} />
      <Sheet size={[390, 470]} at={[-350, 12]}>
        <list
          name="list"
          size={[372, 452]}
          columns={2}
          gap={8}
          row={<HeroRow />}
          render={call(Activity431MyHero, 'listCall')}
        />
        <node name="nobody" active={false}>
          <Icon picture="fish/activity/431/look/token" side={90} at={[0, 40]} />
          <Text text="还没有蟋蟀，快去捕捉吧" fontSize={24} at={[0, -40]} />
        </node>
      </Sheet>
      <Details />
      <Bar />
      <Grades />
    </Garden>
    {children}
  </>
);
