import { colors, Divider, Row, Text, TextButton } from '@game/assets/theme';
import type { NodeProps, HandlerCall, Children } from '@game/engine';

/** A column of a table of records. Its `name` is that of the label in each row. */
export interface Column {
  name: string;
  title: string;
  width: number;
  /** What every row says in it, unless its script writes something else. */
  text?: string;
}

const widthOf = (columns: readonly Column[]) => columns.reduce((sum, { width }) => sum + width, 0);
const middleOf = (columns: readonly Column[], index: number) =>
  widthOf(columns.slice(0, index)) + (columns[index].width - widthOf(columns)) / 2;

export const RecordRow = ({ columns, children }: { columns: readonly Column[]; children?: Children }) => (
  <Row size={[widthOf(columns), 60]}>
    {columns.map(({ name, width, text }, index) => (
      <Text name={name} text={text} fontSize={20} size={[width - 16, 30]} at={[middleOf(columns, index), 0]} />
    ))}
    {children}
  </Row>
);

export const RecordHeadings = ({ columns, y }: { columns: readonly Column[]; y: number }) => (
  <>
    {columns.map(({ title }, index) => (
      <Text text={title} color={colors.faded} at={[middleOf(columns, index), y]} />
    ))}
    <Divider width={widthOf(columns)} at={[0, y - 22]} />
  </>
);

/**
 * Fills the paper of a large panel: headings, the scrolling "records/view/content" or the note "noRecords" in its place,
 * and a button for the next page.
 */
export const RecordTable = ({
  columns,
  onMore,
  ...props
}: NodeProps & { columns: readonly Column[]; onMore: HandlerCall }) => (
  <node name="recordTable" {...props}>
    <RecordHeadings columns={columns} y={208} />
    <scrollView name="records" size={[widthOf(columns), 340]} at={[0, 10]}>
      <layout name="content" type="column" gap={4} />
    </scrollView>
    <Text name="noRecords" text="暂无记录" fontSize={26} color={colors.faded} at={[0, 10]} active={false} />
    <TextButton name="more" text="更多记录" tone="blue" size={[170, 54]} at={[0, -198]} onClick={onMore} />
  </node>
);
