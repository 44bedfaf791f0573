/*
 * Checks the typed club name, sends the founding request and, once the reply is in, updates the
 * backpack and swaps the creation view for the success view. A name that is too short stops with
 * an error text before any request is built. If the reply is lost, startOver takes over instead.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { closeViews, open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { CLUB_INTRODUCTION, CLUB_NAME_LENGTH } from '@game/common/data/clubs';
import { buildProto, CmdCode, type CreateLabourUnionResp } from '@game/common/proto';
import { bind, EditBox, Label } from '@game/engine';
import { ClubView } from '../ClubView';
import { startOver } from './startOver';

/** Takes the name of a new club. Every club begins with the same introduction. */
export class ClubCreateLayerScript extends ClubView {
  nameEdit = bind(EditBox);
  errorTip = bind(Label);

  onClickCreateClub(): void {
    // Spreading splits by code point, so a rare character stored as two UTF-16 units counts once,
    // and the cut below cannot halve it.
    const characters = [...this.nameEdit.string];
    const tooShort = characters.length === 0 ? '俱乐部名字不能为空' : '俱乐部名称不可少于2个汉字';
    this.errorTip.string = characters.length < CLUB_NAME_LENGTH.least ? tooShort : '';
    if (this.errorTip.string) return;
    // The edit box gets the shortened name as well, so the player sees exactly what is sent.
    const name = (this.nameEdit.string = characters.slice(0, CLUB_NAME_LENGTH.most).join(''));
    const founding = request(
      CmdCode.CREATE_LABOUR_UNION,
      buildProto.CreateLabourUnionResp,
      buildProto.CreateLabourUnionReq,
      { name, tips: CLUB_INTRODUCTION },
    );
    void playTurn(this, founding, {
      present: (_, reply) => createClubResp(reply),
      onLost: startOver,
    });
  }
}

function createClubResp({ treasureUpdate }: CreateLabourUnionResp): void {
  BackpackManager.refreshTreasureUpdate(treasureUpdate);
  open(ViewConstantVals.CLUBCREATESUCCESS);
  closeViews(ViewConstantVals.CLUBCREATE);
}
