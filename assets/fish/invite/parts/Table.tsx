import { colors, Outlined, Panel, Rich, Row, Text, Well } from '@game/assets/theme';
import { InviteTable } from '@game/client/handle/layerScript/invite/InviteTable';
import { call, type Children } from '@game/engine';

const WIDTH = 860;

interface TableProps {
  title: string;
  /** By the name of the column's label in a row. */
  headings: Record<string, string>;
  /** The columns that are rich texts. */
  rich?: readonly string[];
  rowScript: Children;
  /** The height above the table that the children take. */
  head?: number;
  children?: Children;
}

/** The panel of an `InviteTable`, with its "itemLay" and a "tipLab" below. */
export function Table({ title, headings, rich = [], rowScript, head = 0, children }: TableProps) {
  const names = Object.keys(headings);
  const xOf = (column: number) => WIDTH * ((column + 0.5) / names.length - 0.5);
  const height = 386 - head;
  const row = (
    <Row look="dark" size={[WIDTH, 54]}>
      {rowScript}
      {names.map((name, column) => {
        const look = { name, color: colors.white, fontSize: 22, at: [xOf(column), 1] } as const;
        return rich.includes(name) ? <Rich {...look} /> : <Text {...look} />;
      })}
    </Row>
  );
  return (
    <>
      <Panel title={title} paper={false} onClose={call(InviteTable, 'onClickClose')} />
      <Well size={[WIDTH + 20, height + 52]} at={[0, -head / 2]} />
      {Object.values(headings).map((text, column) => (
        <Outlined text={text} color={colors.gold} at={[xOf(column), 194 - head]} />
      ))}
      <list
        name="itemLay"
        size={[WIDTH + 4, height]}
        at={[0, -20 - head / 2]}
        gap={4}
        row={row}
        render={call(InviteTable, 'renderRow')}
      />
      <Outlined name="empty" text="暂无记录" at={[0, -20 - head / 2]} active={false} />
      <Outlined name="tipLab" fontSize={20} at={[0, -244]} />
      {children}
    </>
  );
}
