/*
 * Lays out the rules on three tabs: what the fruits pay, what the special symbols pay, and the
 * courses of the pay lines. The payouts are text nodes with placeholder text, whose names go to
 * `SGJRuleDescScript` as one list. The same script switches the tabs and closes the view.
 */
import { CloseButton, colors, Icon, LEFT, Outlined, Paper, Row, Tabs, Text, TitlePlate } from '@game/assets/theme';
import { pictureOfKind } from '@game/client/handle/fruitSlot/rules';
import { SGJRuleDescScript } from '@game/client/handle/fruitSlot/SGJRuleDescScript';
import { FRUIT_KINDS, FruitKind, PAY_LINES, PAYING_COUNTS } from '@game/common/data/fruitSlot';
import { range } from '@game/common/range';
import { call, type Pair } from '@game/engine';
import { Board, IN_A_ROW, PayLine, placeOfCell } from './parts/pieces';

/**
 * Both ends are included. The fruit tab stops at `FruitKind.BAR - 1`, so no kind is shown on both
 * tabs.
 */
const SPECIALS = range(FruitKind.BAR, FRUIT_KINDS);
/**
 * Names the text node and its entry in the script's list alike: kind 12 with a count of 3 gives
 * `pays12x3`. Building either name by hand would break the link.
 */
const labelOf = (kind: number, count: number) => `pays${kind}x${count}`;

/**
 * One line for each paying count, 28 apart, going down from `at`. The space in the placeholder
 * matters: `IN_A_ROW` shows its word there, so "3 …" reads as "3连  …".
 */
const Pays = ({ kind, at: [x, y], width }: { kind: number; at: Pair; width: number }) => (
  <>
    {PAYING_COUNTS.map((count, row) => (
      <Text
        name={labelOf(kind, count)}
        text={`${count} …`}
        font={IN_A_ROW}
        anchor={LEFT}
        size={[width, 28]}
        at={[x, y - row * 28]}
      />
    ))}
  </>
);

/**
 * Five to a row, counted from kind 1: kind 7 is second in the lower row, at -174 and -94. The two
 * heights leave room for ten fruits.
 */
const Fruit = ({ kind }: { kind: number }) => (
  <Row size={[166, 184]} at={[(((kind - 1) % 5) - 2) * 174, kind <= 5 ? 96 : -94]}>
    <Icon picture={pictureOfKind(kind)} side={108} at={[0, 46]} />
    <Pays kind={kind} at={[-64, -8]} width={136} />
  </Row>
);

/**
 * Placed by `index`, not by `kind`, in two rows of two: index 3 lands at 218 and -94. A fifth
 * special would fall on top of the fourth row position's column, since there are only two heights.
 */
const Special = ({ kind, index }: { kind: number; index: number }) => (
  <Row size={[426, 184]} at={[index % 2 ? 218 : -218, index < 2 ? 96 : -94]}>
    <Icon picture={pictureOfKind(kind)} side={156} at={[-122, 0]} />
    <Pays kind={kind} at={[-36, 30]} width={236} />
  </Row>
);

/**
 * Three to a row: index 5 lands at 290 and 1. The small window reuses `placeOfCell` and `PayLine`
 * at full size and is scaled as a whole, so it matches the real one. The scale of 0.29 is why the
 * line is 26 thick: that leaves about 7.5, where the usual 12 would shrink to 3.5.
 */
const Line = ({ index }: { index: number }) => (
  <Row size={[282, 122]} at={[((index % 3) - 1) * 290, 128 - Math.floor(index / 3) * 127]}>
    <Text text={`${index + 1}`} fontSize={32} at={[-116, 0]} />
    <node scale={0.29} at={[18, 1]}>
      {range(1, 15).map(cell => (
        <sprite
          spriteFrame="theme/white"
          size={[138, 98]}
          at={placeOfCell(cell)}
          color={PAY_LINES[index].includes(cell) ? '#ffd65a' : '#ecd9b4'}
        />
      ))}
      <PayLine index={index} thickness={26} />
    </node>
  </Row>
);

/**
 * The paper ends 203 below its middle, so at -224 the note stands under it, on the red board.
 */
const Note = ({ text }: { text: string }) => <Outlined text={text} fontSize={20} color={colors.gold} at={[0, -224]} />;

/**
 * The list of labels runs by kind and then by count, and the payouts have to arrive in that same
 * order. Tabs count from 0 but the script's buttons and nodes from 1, hence `tab + 1`, passed as a
 * string. Only `fruits` starts active, so it is the page seen first. Each note sits inside its
 * page and is switched along with it.
 */
export default (
  <node name="sgjRule">
    <SGJRuleDescScript
      btn1="tab0"
      btn2="tab1"
      btn3="tab2"
      node1="fruits"
      node2="specials"
      node3="lines"
      fruitInfoLab={range(1, FRUIT_KINDS).flatMap(kind => PAYING_COUNTS.map(count => labelOf(kind, count)))}
    />
    <blocker size={[940, 570]} at={[0, -12]}>
      <Board size={[940, 570]} />
    </blocker>
    <TitlePlate text="玩法说明" width={280} at={[-290, 262]} />
    <Tabs
      kind="top"
      texts={['水果倍数', '特殊图案', '得奖连线']}
      at={[-40, 200]}
      onClick={tab => call(SGJRuleDescScript, 'onClickBtn', `${tab + 1}`)}
    />
    <Paper size={[900, 406]} at={[0, -30]}>
      <node name="fruits">
        {range(1, FruitKind.BAR - 1).map(kind => (
          <Fruit kind={kind} />
        ))}
        <Note text="一条线上连续3、4、5个相同图案即得奖，按单线用豆的倍数给奖，到手99%" />
      </node>
      <node name="specials" active={false}>
        {SPECIALS.map((kind, index) => (
          <Special kind={kind} index={index} />
        ))}
        <Note text="免费旋转沿用得奖时的档位；奖池比例按最低一档计，第几档就得几倍" />
      </node>
      <node name="lines" active={false}>
        {PAY_LINES.map((_, index) => (
          <Line index={index} />
        ))}
        <Note text="每次旋转9条线同时生效，各条线的奖励累加" />
      </node>
    </Paper>
    <CloseButton at={[458, 258]} onClick={call(SGJRuleDescScript, 'onClickClose')} />
  </node>
);
