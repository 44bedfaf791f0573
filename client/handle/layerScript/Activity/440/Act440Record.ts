import { showOnly } from '@game/client/util/Components/showOnly';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, Component, List, Node } from '@game/engine';
import { Activity440Config } from './Activity440Data';

/** The hits and misses of a series. The turn that opened it hands out the awards, however it is closed. */
export class Act440Record extends Component {
  recordList = bind(List);
  title = bind(Node);

  private bingos: readonly number[] = [];

  override onLoad(): void {
    const series = PopDataLayer.of(this, Activity440Config.SubView.RECORD).data;
    if (!series) return;
    showOnly(this.title, series.pass ? 'success' : 'failed');
    this.bingos = series.bingos;
    this.recordList.numItems = this.bingos.length;
  }

  litsCall(row: Node, index: number): void {
    showOnly(row, this.bingos[index] === 0 ? 'error' : 'success');
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }
}
