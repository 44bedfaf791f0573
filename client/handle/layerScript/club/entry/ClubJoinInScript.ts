/*
 * Fills a list of clubs page by page and sends the player's wish to join, either for the chosen
 * club or for a quick join. Page requests go out through the pager, and their answers come back to
 * clubInfoListResp, which updates or adds rows. A click on a row arrives as a global event, is
 * remembered here and unlocks the join button. Both ways of joining share one request and one
 * handler for its result.
 */
import { rowsIn } from '@game/client/util/pure/nodes';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { withoutMarks } from '@game/client/util/PropmultManager';
import { ask, tell } from '@game/client/util/shorthands';
import { briefTip } from '@game/client/util/tips/briefTip';
import { JoinResult, JoinWay } from '@game/common/data/clubs';
import {
  buildProto,
  CmdCode,
  type Draft,
  type LabourUnionJoinReq,
  type LabourUnionJoinResp,
  type LabourUnionListResp,
} from '@game/common/proto';
import { bind, Button, events, Label, Node, Prefab } from '@game/engine';
import { ClubView } from '../ClubView';
import { addRow, Pager } from '../lists';
import { ClubJoinInItemScript } from './ClubJoinInItemScript';
import { startOver } from './startOver';

/** The list of clubs to join. */
export class ClubJoinInScript extends ClubView {
  scroll = bind(Node);
  itemLay = bind(Node);
  itemPre = bind(Prefab);
  joinBtn = bind(Button);
  tipNode = bind(Node);
  tipLab = bind(Label);

  private _selectClubID = 0;
  private _selectClubName = '';
  /** The number of pages. */
  private _totalList = 0;
  private readonly pager = new Pager(page => {
    // The loading layer goes up with each page request and comes down in clubInfoListResp.
    void ResourceLoadUtil.openLoadLayer(0);
    this.sendLoginMsg(CmdCode.GET_LABOUR_UNION_LIST, buildProto.LabourUnionListReq, page);
  });

  override onLoad(): void {
    this.listen(CmdCode.GET_LABOUR_UNION_LIST, buildProto.LabourUnionListResp, this.clubInfoListResp);
    events.on(ConstantVals.CLUBJOINITEMCLICK, this.onClickJoinItem, this);
    this.scroll.on('endReached', this.onScrollEvent, this);
  }

  override start(): void {
    // Stays locked until a row is chosen, because _selectClubID is still 0 and names no club.
    this.joinBtn.interactable = false;
    this.pager.askFirst();
  }

  onClickReqMore(): void {
    // askNext gets the page count of the latest answer; a falsy return means that no further page
    // was asked for, and the player is told so.
    if (!this.pager.askNext(this._totalList)) briefTip('没有更多俱乐部了!');
  }

  /** The list has reached its bottom. */
  onScrollEvent(): void {
    this.onClickReqMore();
  }

  onClickFastJoin(): void {
    this.join({ reqType: JoinWay.QUICK });
  }

  onClickJoin(): void {
    this.join({ reqType: JoinWay.CHOSEN, labourUnionId: this._selectClubID });
  }

  onClickTipSure(): void {
    this.tipNode.active = false;
  }

  private clubInfoListResp({ labourUnionList, total }: LabourUnionListResp): void {
    ResourceLoadUtil.closeLoadLayer();
    for (const club of labourUnionList) {
      // Rows are matched by club id: if club 7 came with page 1 and comes again with page 2, its
      // row is refreshed instead of doubled.
      const row = rowsIn(this.itemLay, ClubJoinInItemScript).find(({ clubID }) => clubID === club.id);
      (row ?? addRow(this.itemLay, this.itemPre, ClubJoinInItemScript)).show(club);
    }
    this._totalList = total;
  }

  private onClickJoinItem({ clubID, clubName }: { clubID: number; clubName: string }): void {
    // A row that has not been filled yet still carries id 0 and an empty name, and cannot be
    // chosen.
    if (!clubID || !clubName) return;
    this._selectClubID = clubID;
    this._selectClubName = clubName;
    // Goes through all rows, so the row chosen before loses its mark and its full name in the same
    // pass.
    for (const row of rowsIn(this.itemLay, ClubJoinInItemScript)) row.choose(row.clubID === clubID);
    this.joinBtn.interactable = true;
  }

  private join(way: Draft<LabourUnionJoinReq>): void {
    const joining = request(
      CmdCode.JOIN_LABOUR_UNION,
      buildProto.LabourUnionJoinResp,
      buildProto.LabourUnionJoinReq,
      way,
    );
    void playTurn(this, joining, {
      present: (_, reply) => this.clubJoinInResp(reply),
      onLost: startOver,
    });
  }

  private clubJoinInResp({ result }: LabourUnionJoinResp): void {
    if (result === JoinResult.NONE_OPEN) tell('没有可快速加入的公会');
    // The reply may arrive after this view has been destroyed, so its nodes are touched only while
    // it is valid.
    if (result === JoinResult.APPLIED && this.isValid) {
      this.tipLab.string = `${withoutMarks(this._selectClubName)}俱乐部`;
      this.tipNode.active = true;
    }
    if (result !== JoinResult.JOINED) return;
    // The hall hears the record, and tells the player where he is.
    GameUtil._bFastJoinClub = true;
    // Asked for even if this view is gone, since the player is in a club now either way.
    ask(CmdCode.GET_LABOUR_UNION);
    if (this.isValid) this.onClickClose();
  }
}
