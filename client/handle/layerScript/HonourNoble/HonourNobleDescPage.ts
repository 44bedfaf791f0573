/*
 * Draws one table row for each rank in the popup's data. start picks the ranks and sets the row
 * count; listCall then turns a rank's privileges into a map from type to parameter and fills the
 * columns from it. A privilege missing from the map is drawn as not granted. Pictures load without
 * being awaited, so a row's texts don't wait for its badge.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { showOnly } from '@game/client/util/Components/showOnly';
import { GameUtil } from '@game/client/util/GameUtil';
import { countsOf } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import type { NobleLevelPrivilege } from '@game/common/proto';
import { bind, Label, List, type Node, Sprite } from '@game/engine';
import {
  HonourNobleEnum,
  HonourNoblePrivilegeEnum as Kind,
  NOBLE_NAMES,
  NoticeReach,
  UNLIMITED,
} from '@game/common/data/nobles';
import { HonourNobleConfig } from './HonourNobleConfig';
import { HonourNobleUtil } from './HonourNobleData';
import { showAwards } from './nobleNodes';

const REACH_MARKS: Record<string, string | undefined> = {
  [NoticeReach.ROOM]: 'roomShow',
  [NoticeReach.GAME]: 'gameShow',
};
const AWARDS_PER_LINE = 2;

/**
 * A missing parameter becomes NaN and reads "无", just as "0" does; "3" with the unit "张" reads
 * "3张".
 */
const counted = (params: string | undefined, unit: string) => (Number(params) > 0 ? `${params}${unit}` : '无');

/** The table of what each rank grants. */
export class HonourNobleDescPage extends ResourceKeepComponent {
  nobleList = bind(List);

  private ranks: readonly NobleLevelPrivilege[] = [];

  override start(): void {
    const { data } = PopDataLayer.of(this, HonourNobleConfig.SubView.DESC).data;
    // A list as long as NOBLE_NAMES is taken to include the civilian, whose row is dropped. A list
    // of another length is not filtered.
    this.ranks = data.length === NOBLE_NAMES.length ? data.filter(({ lv }) => lv !== HonourNobleEnum.CIVILIAN) : data;
    this.nobleList.numItems = this.ranks.length;
  }

  listCall(row: Node, index: number): void {
    const { lv, privilege } = this.ranks[index];
    const params = new Map(privilege.map(({ type, params }) => [type, params]));
    const write = (column: string, text: string) => (row.get(`${column}/value`, Label).string = text);
    // showOnly gets the name of the child to show. The head column passes "head" instead of
    // "have", because its granted child holds the picture that is loaded further down.
    const mark = (column: string, kind: Kind, granted = 'have') =>
      showOnly(row.get(column), params.has(kind) ? granted : 'no');
    const seatLocks = params.get(Kind.PRIVITE_ROOM);

    void this.loadSpriteFrame(HonourNobleUtil.getNobleInfoByLv(lv).icon, row.get('badge', Sprite));
    void this.loadSpriteFrame(HonourNobleUtil.getNobleInfoByLv(lv).display, row.get('name', Sprite));
    mark('score', Kind.SCORE);
    mark('rank', Kind.RANK);
    mark('head', Kind.HEAD, 'head');
    if (params.has(Kind.HEAD))
      GameUtil.newLoadHead(this, row.get('head/head/icon_mask/icon', Sprite), params.get(Kind.HEAD));
    // A rank without the privilege, or with a reach that isn't in REACH_MARKS, ends at "no".
    showOnly(row.get('notify'), REACH_MARKS[params.get(Kind.NOTIFY) ?? ''] ?? 'no');
    write('rebate', `${params.get(Kind.GIFT_REBATE) ?? 0}%`);
    write('room', Number(seatLocks) === UNLIMITED ? '不限' : counted(seatLocks, '次'));
    write('bean', counted(params.get(Kind.DOUBLE_BEAN), '张'));

    const weekly = countsOf(params.get(Kind.WEEK_WELFARE) ?? '').map(([id, count]) => ({ id, count }));
    showAwards(row.get('week/awards'), weekly);
    // The node named 2 is needed from the third award on: two awards hide it, three show it.
    row.get('week/awards/2').active = weekly.length > AWARDS_PER_LINE;
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }
}
