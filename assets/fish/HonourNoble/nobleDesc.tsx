/*
 * Draws the table that compares the ranks: fixed headings above a scrolling list with one row per
 * rank. Headings and cells take their x from the same column table, and the rows are centred under
 * the headings, so the two stay aligned. The controller finds the list by name and fills the rows
 * through `listCall`.
 */
import { CloseButton, colors, Icon, Outlined, Row, Text, TitlePlate } from '@game/assets/theme';
import { HonourNobleDescPage } from '@game/client/handle/layerScript/HonourNoble/HonourNobleDescPage';
import type { Children } from '@game/engine';
import { call } from '@game/engine';
import { ART, AwardGrid, PageText, Velvet } from './parts/pieces';

/** Each column's heading and place. */
const COLUMNS = {
  name: ['爵位', -440],
  score: ['积分兑换', -322],
  rebate: ['礼包返利', -222],
  rank: ['专属排行', -122],
  week: ['每周福利', 8],
  head: ['专属头像', 138],
  notify: ['入场广播', 242],
  room: ['专享房间', 346],
  bean: ['多倍券', 448],
} as const;

/**
 * The name serves as node name and as key for the place, and its type rejects a column that the
 * table lacks. Children are placed relative to the column's centre.
 */
const Column = ({ name, children }: { name: keyof typeof COLUMNS; children?: Children }) => (
  <node name={name} at={[COLUMNS[name][1], 0]}>
    {children}
  </node>
);

/**
 * The "no" mark stands beside a column's normal content, under the same name wherever it is used.
 */
const None = () => <PageText name="no" text="无" fontSize={24} />;

/**
 * The template holds the alternatives of a cell together, such as "have" and "no", or "roomShow",
 * "gameShow" and "no", and hides none of them. Badge and rank name sit outside a `Column` and so
 * read their x from the table directly.
 */
const row = (
  <Row size={[1010, 128]}>
    <Icon name="badge" side={68} at={[COLUMNS.name[1], 18]} />
    <sprite name="name" at={[COLUMNS.name[1], -36]} />
    {(['score', 'rank'] as const).map(name => (
      <Column name={name}>
        <Icon name="have" picture="theme/tick" side={40} />
        <None />
      </Column>
    ))}
    {(['rebate', 'room', 'bean'] as const).map(name => (
      <Column name={name}>
        <Text name="value" fontSize={26} />
      </Column>
    ))}
    <Column name="week">
      <AwardGrid side={55} gap={3} />
    </Column>
    <Column name="head">
      <node name="head">
        <mask name="icon_mask" shape="ellipse" size={[72, 72]}>
          <Icon side={72} />
        </mask>
        <sprite spriteFrame={`${ART}headRing`} />
      </node>
      <None />
    </Column>
    <Column name="notify">
      <Text name="roomShow" text="房间" fontSize={26} />
      <Text name="gameShow" text="全服" fontSize={26} color={colors.bad} />
      <None />
    </Column>
  </Row>
);

/**
 * `Object.values` keeps the order of declaration, and the first entry of each pair is the heading,
 * the second its x. Three rows of 128 with gaps of 6 fill 396 of the list's 454, so part of a
 * fourth shows.
 */
export default (
  <blocker name="nobleDesc" size={[1060, 570]} at={[0, -12]}>
    <HonourNobleDescPage nobleList="list" />
    <Velvet size={[1060, 570]} />
    <TitlePlate text="贵族特权" at={[0, 280]} />
    {Object.values(COLUMNS).map(([text, x]) => (
      <Outlined text={text} color={colors.gold} at={[x, 212]} />
    ))}
    <list
      name="list"
      size={[1010, 454]}
      at={[0, -38]}
      gap={6}
      row={row}
      render={call(HonourNobleDescPage, 'listCall')}
    />
    <CloseButton at={[518, 272]} onClick={call(HonourNobleDescPage, 'clickCloseCb')} />
  </blocker>
);
