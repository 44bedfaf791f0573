/*
 * Shows the ranks of one view at a time and keeps the last reply for both. A reply is stored under
 * its view and drawn at once only if that view is chosen. The list's rows are filled by
 * `renderEvent` from the stored ranks, so the view and its data must be set before `numItems`.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { buildProto, CmdCode, type YaoKuDamageItem, type YaoKuRankItem } from '@game/common/proto';
import { bind, bindAll, List, type Node, Sprite, SpriteFrame } from '@game/engine';
import { QianpaoItemScirpte } from './QianpaoItemScirpte';

/**
 * The numbers index the stored ranks and the title's pictures alike.
 */
const [DAY, WEEK] = [0, 1];

type Entry = YaoKuRankItem | YaoKuDamageItem;

interface Ranks {
  rankList: Entry[];
  myRank: Entry | null;
}

function refreshRankData(row: QianpaoItemScirpte, entry: Entry): void {
  // The two kinds of entry are told apart by whether a `scores` field is there.
  row.refreshItemInfo(entry.rank, entry.nickname, 'scores' in entry ? entry.scores : entry.damages, entry.awards);
}

/** The cave's rank panel: the day's scores, or the week's damage. */
export class QianpaoRankScirpt extends WebsocketComponent {
  p_list = bind(List);
  p_myRankNode = bind(QianpaoItemScirpte);
  /** The title, and its pictures by view. */
  p_daySprite = bind(Sprite);
  p_daySpriteFrameAry = bindAll(SpriteFrame);

  private _currentView = DAY;
  private readonly _dataList: (Ranks | undefined)[] = [];
  private isWanted = false;

  /** Whether the chosen tab is one that the panel stands beside. */
  set IsWanted(isWanted: boolean) {
    this.node.active = this.isWanted = isWanted;
  }

  override onLoad(): void {
    this.listen(CmdCode.YAO_KU_DUO_BAO_PAGE, buildProto.YaoKuPageResp, page => this.store(DAY, page));
    this.listen(CmdCode.YAO_KU_DAO_BAO_DAMAGE_RANK, buildProto.YaoKuWeekPageResp, page => this.store(WEEK, page));
    this.node.active = false;
  }

  renderEvent(row: Node, index: number): void {
    const entry = this._dataList[this._currentView]?.rankList[index];
    if (entry) refreshRankData(row.component(QianpaoItemScirpte), entry);
  }

  /** Turns to the day or the week. The week's ranks are asked for only once. */
  refreshDaySpIcon(view: number): void {
    this.p_daySprite.spriteFrame = this.p_daySpriteFrameAry[view];
    this._currentView = view;
    // Emptied first, so that the other view's rows don't stand under the new title while a reply
    // is awaited.
    this.p_list.numItems = 0;
    const ranks = this._dataList[view];
    // The day's ranks need no request of their own, as they come with the cave's page.
    if (ranks) this.show(ranks);
    else if (view === WEEK) this.sendGameMsg(CmdCode.YAO_KU_DAO_BAO_DAMAGE_RANK);
  }

  refreshMyRankData(entry: Entry): void {
    refreshRankData(this.p_myRankNode, entry);
  }

  private store(view: number, ranks: Ranks): void {
    this._dataList[view] = ranks;
    if (view !== this._currentView) return;
    // The panel starts hidden. A reply may come after the player has moved to a tab without ranks,
    // and must not bring it up there.
    this.node.active = this.isWanted;
    this.show(ranks);
  }

  private show({ rankList, myRank }: Ranks): void {
    this.p_list.numItems = rankList.length;
    if (myRank) this.refreshMyRankData(myRank);
  }
}
