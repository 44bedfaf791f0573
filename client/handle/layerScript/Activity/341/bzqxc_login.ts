/*
 * Lays the login days out in the cells of weekDay and draws the last of them once more, larger, in
 * sevenDay. Both places choose their look from the day's status through a table of child names.
 * Presses on a cell or on the big award end in claim, which sends the day's number counted from 1.
 */
import { awardText } from '@game/client/handle/layerScript/Activity/awardText';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { showOnly } from '@game/client/util/Components/showOnly';
import { CmdCode, type QingXinChunLianDengDay, type QingXinChunLianDengPage } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, Node, Sprite, SpriteFrame } from '@game/engine';
import { ListPage } from '../kit/ListPage';
import {
  BZQXCSubContentIndex,
  BZQXCSubMsgMap,
  claimOf,
  QingXinChunAwardPageType,
  QingXinChunLianDengDayState as State,
} from './Activity_341_data';

/**
 * Sent as the day of the big award, whose button has no row to read it from.
 */
const SEVENTH_DAY = 7;
/** The children of "state", by state. */
const DAY_FACES = { [State.GET]: 'get', [State.UN_OPEN]: 'un_get', [State.ALREADY_GET]: 'already_get' };
/**
 * The big award's children have names of their own, so it can't share the table above.
 */
const SEVENTH_FACES = { [State.GET]: 'get_btn', [State.UN_OPEN]: 'un_get_btn', [State.ALREADY_GET]: 'already_get_btn' };

/** An award for each day of the event on which the player logs in. The last one has a place of its own. */
export class bzqxc_login extends ListPage<QingXinChunLianDengPage, QingXinChunLianDengDay> {
  /** Its children are the days' cells. */
  weekDay = bind(Node);
  sevenDay = bind(Node);
  dayImages = bindAll(SpriteFrame);

  protected page = BZQXCSubMsgMap[BZQXCSubContentIndex.LOGIN];
  protected override afterTurn = [this.page.cmdCode, CmdCode.QING_XIN_CHUN_MAIN_PAGE];

  clickDayCb(event: ClickEvent): void {
    const day = this.rowAt(event);
    // The day claimed is the row's place plus one, so the first row claims day 1. This needs
    // itemList to be in the order of the days.
    if (day.status === State.GET) this.claim(this.rows.indexOf(day) + 1);
  }

  clickBigAwardCb(): void {
    this.claim(SEVENTH_DAY);
  }

  protected rowsOf({ itemList }: QingXinChunLianDengPage) {
    return itemList;
  }

  /**
   * Rows go into the cells that already stand in the scene, in the order of the children.
   */
  protected override placesOfRows() {
    return this.weekDay.children;
  }

  protected override initView(data: QingXinChunLianDengPage): void {
    super.initView(data);
    const last = this.rows.at(-1);
    // With no rows the big award keeps whatever it showed before.
    if (!last) return;
    const [award] = last.awards;
    const text = award && awardText(award);
    this.sevenDay.get('award', AwardIconComponent).setIconCustomCount(award?.id, text ?? '');
    showOnly(this.sevenDay.get('state'), SEVENTH_FACES[last.status as State]);
  }

  protected showRow(cell: Node, { day, awards: [award], status }: QingXinChunLianDengDay): void {
    // Days count from 1 and pictures from 0: day 3 takes dayImages[2].
    cell.get('day', Sprite).spriteFrame = this.dayImages[day - 1];
    cell.get('award', AwardIconComponent).setIcon(award?.id, award?.count);
    cell.get('already_get_icon').active = status === State.ALREADY_GET;
    // The mask covers both a day that isn't open and one already claimed; the icon above tells the
    // two apart.
    cell.get('mask').active = status !== State.GET;
    showOnly(cell.get('state'), DAY_FACES[status as State]);
  }

  private claim(day: number): void {
    void this.play(claimOf(QingXinChunAwardPageType.LOGIN, day));
  }
}
