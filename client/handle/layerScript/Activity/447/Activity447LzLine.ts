/*
 * Draws the grid with the awards at its ends, and lights the lamp that is pressed. Lamps and
 * awards come in the same rows of the page: the first five places of the first five rows are
 * lamps, and the places after them are awards. `initView` sorts them by position, and a press
 * finds its price in the same rows.
 */
import { amountText } from '@game/client/util/amountText';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { buildProto, CmdCode, type DragonLineCell, type DragonNewYearLinePageRes } from '@game/common/proto';
import { bind, type ClickEvent, Label, Node } from '@game/engine';
import { Activity447Config } from './Activity447Data';
import { DragonPlay } from './DragonPlay';

/**
 * Lamps in a row and in a column. As an index, 5 is thus the first place past the lamps.
 */
const SIDE = 5;

/** A grid of lamps, lit one by one. Each full row and column has an award at its end, and the whole one in the corner. */
export class Activity447LzLine extends DragonPlay<DragonNewYearLinePageRes> {
  /** Its children are the cells, row by row. */
  gridLayout = bind(Node);
  rightAwardLayout = bind(Node);
  downAwardLayout = bind(Node);
  costAssets = bind(AwardIconComponent);
  totalCoin = bind(Label);
  exCoin = bind(Label);

  protected page = { cmdCode: CmdCode.DRAGON_LINE_PAGE, resp: buildProto.DragonNewYearLinePageRes };

  clickPropCb(_event: ClickEvent, place: string): void {
    // The button's data is row and column from 0: `2_3` is row 2, column 3, and is sent as 5 * 2 +
    // 3 = 13.
    const [row, column] = place.split('_').map(Number);
    const { item: price, award: isLit } = this.data?.rows[row]?.info[column] ?? {};
    const have = this.data?.have;
    if (!price || !have) return;
    // For a lamp that is lit there is nothing to pay. The server says so.
    const cost = isLit ? undefined : this.costOf({ id: have.id, count: price.count, myCount: have.count });
    void this.playOption(Activity447Config.OPTID447.LINE, SIDE * row + column, { cost });
  }

  protected initView({ rows, have }: DragonNewYearLinePageRes): void {
    rows.forEach(({ info }, row) => info.forEach((cell, column) => this.showPlace(row, column, cell)));
    // Lamp rows give only what follows their lamps, and the row below gives all its places. Six
    // rows of six make 5 + 6 = 11 ends.
    const ends = rows.flatMap(({ info }, row) => (row < SIDE ? info.slice(SIDE) : info));
    // Ends with another item, or with none, add nothing to the total.
    const scores = ends.flatMap(({ item }) => (item?.id === ConstantVals.PROPDATA_LUCKYSCORE ? item.count : []));
    this.totalCoin.string = amountText(scores.reduce((sum, score) => sum + score, 0));
    // The corner's award on its own. If it is lucky score, the total above includes it too.
    this.exCoin.string = amountText(rows.at(SIDE)?.info.at(SIDE)?.item?.count ?? 0);
    this.costAssets.setIcon(have?.id, have?.count);
  }

  private showPlace(row: number, column: number, { item, award: isDone }: DragonLineCell): void {
    if (row < SIDE && column < SIDE) return this.showLamp(this.gridLayout.children[SIDE * row + column], item, isDone);
    // Row 5, column 3 is the fourth award below, and row 2, column 5 the third on the right. A
    // place without a node is skipped.
    const end = column < SIDE ? this.downAwardLayout.children[column] : this.rightAwardLayout.children[row];
    if (!end) return;
    end.get('award', AwardIconComponent).setIcon(item?.id, item?.count);
    end.get('get').active = isDone;
  }

  private showLamp(lamp: Node, price: DragonLineCell['item'], isLit: boolean): void {
    const have = this.data?.have;
    lamp.get('award', AwardIconComponent).setIconNoLimit(price ?? {});
    lamp.get('state/select').active = isLit;
    lamp.get('state/unselect').active = !isLit;
    // Marks an unlit lamp whose price is in the held item and within the stock: a price of 3 is
    // marked with 3 held, but not with 2.
    lamp.get('select').active = !isLit && price?.id === have?.id && (price?.count ?? 0) <= (have?.count ?? 0);
  }
}
