import { bindOptional, type ClickEvent, List, type Node } from '@game/engine';
import { EventPage } from './EventPage';

/** A page that shows a list of its reply in a virtual list, or else at fixed places. */
export abstract class ListPage<Data, Row> extends EventPage<Data> {
  p_list = bindOptional(List);

  protected rows: readonly Row[] = [];

  protected abstract rowsOf(data: Data): readonly Row[];
  protected abstract showRow(node: Node, row: Row, index: number): void;

  /** An edition without a list has a node for each row. Those that are left over hide. */
  protected placesOfRows?(): readonly Node[];

  /** An edition that binds its list under another name overrides this. */
  protected get list(): List {
    if (!this.p_list) throw new Error(`${this.constructor.name} has no list`);
    return this.p_list;
  }

  listCall(node: Node, index: number): void {
    this.showRow(node, this.rows[index], index);
  }

  protected initView(data: Data): void {
    this.rows = this.rowsOf(data);
    if (!this.placesOfRows) this.list.numItems = this.rows.length;
    this.placesOfRows?.().forEach((place, index) => {
      place.active = index < this.rows.length;
      if (place.active) this.listCall(place, index);
    });
  }

  /** The row that holds the pressed button. */
  protected rowAt({ target }: ClickEvent): Row {
    return this.rows[this.placesOfRows?.().findIndex(place => target.isInside(place)) ?? this.list.indexOf(target)];
  }
}
