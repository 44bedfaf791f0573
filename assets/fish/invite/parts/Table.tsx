import { colors, Outlined, Panel, Rich, Row, Well } from '@game/assets/theme';
import { InviteTable } from '@game/client/handle/layerScript/invite/InviteTable';
import { call, type Children } from '@game/engine';

const WIDTH = 860;

interface TableProps {
  title: string;
  headings: readonly string[];
  /** The height above the table that the children take. */
  head?: number;
  children?: Children;
}

/** The panel of an `InviteTable`, with its "itemLay" and a "tipLab" below. */
export function Table({ title, headings, head = 0, children }: TableProps) {
  const xOf = (column: number) => WIDTH * ((column + 0.5) / headings.length - 0.5);
  const height = 386 - head;
  const row = (
    <Row look="dark" size={[WIDTH, 54]}>
      {headings.map((_, column) => (
        <Rich color={colors.white} fontSize={22} at={[xOf(column), 1]} />
      ))}
    </Row>
  );
  return (
    <>
      <Panel title={title} paper={false} onClose={call(InviteTable, 'onClickClose')} />
      <Well size={[WIDTH + 20, height + 52]} at={[0, -head / 2]} />
      {headings.map((text, column) => (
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
      <Outlined name="tipLab" fontSize={20} at={[0, -244]} />
      {children}
    </>
  );
}
