/*
 * Splits the text it was opened with at the line breaks and lists one row to a line. The lines are
 * stored before the list gets its length, because listCall reads them by index.
 */
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, Component, List, type Node, RichText } from '@game/engine';
import { Activity409ConstantVals } from './Activity409ConstantVals';

/** The tree's chances, a line to each prize. */
export class Activity409ProbDescView extends Component {
  p_list = bind(List);

  private lines: readonly string[] = [];

  override onLoad(): void {
    // Opened without data, the list stays empty.
    this.lines = PopDataLayer.of(this, Activity409ConstantVals.probDesc).data?.split('\n') ?? [];
    this.p_list.numItems = this.lines.length;
  }

  listCall(row: Node, index: number): void {
    row.get('text', RichText).string = this.lines[index];
  }

  onClose(): void {
    PopDataLayer.of(this).close();
  }
}
