/*
 * Shows the player's holdings and a fixed set of match slots in the hall. The list of matches is
 * asked for once on loading, kept for later clicks, and spread over the slots by match type.
 * Holdings arrive by two events: one brings the amounts with it, the other only says that the
 * user's data has changed, so the amounts are read from there. A click on a slot opens the detail
 * view of its match.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { addComma, getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { clockText } from '@game/client/util/math/time';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import type * as Proto from '@game/common/proto';
import { bind, bindAll, type ClickEvent, events, Label, log, Sprite, SpriteFrame } from '@game/engine';
import { awardText } from './awardText';

/** The match type that each slot shows. */
const SLOT_TYPES = [1, 2, 3];

/** The hall's page of matches. */
export class MatchListView extends WebsocketComponent {
  p_scoreLb = bind(Label);
  p_greeDiamondLb = bind(Label);
  p_cardLb = bind(Label);
  p_awardLbAry = bindAll(Label);
  p_startInfoAry = bindAll(Label);
  p_greeDiamondIcon = bind(Sprite);
  p_giftIconSpriteFrame = bind(SpriteFrame);

  /**
   * Undefined until the list arrives; clicks before that are ignored.
   */
  private matches?: Proto.MatchTypeItem[];

  override onLoad(): void {
    this.listen(CmdCode.LOGINSERVER_MATCH_FETCH_TYPES, buildProto.LoginServerMatchTypeListResp, this.showMatches);
    events.on(ConstantVals.UPDATEMATHLISTVIEWINFO, this.showHoldings, this);
    events.on(ConstantVals.UPDATEUSERINFO, this.refreshHoldings, this);
    this.sendLoginMsg(CmdCode.LOGINSERVER_MATCH_FETCH_TYPES, buildProto.LoginServerFetchTypeReq, { type: 1 });
    // With tickets open, the gift icon goes with the gift count that showHoldings puts beside it.
    if (GameUtil.getTicketIsOpen()) this.p_greeDiamondIcon.spriteFrame = this.p_giftIconSpriteFrame;
  }

  click(_event: ClickEvent, slot: string): void {
    if (!this.matches) return;
    // The slot comes as text from the button: "2" becomes index 2, which is type 3. A slot without
    // a match in the list is only logged.
    const match = this.matches.find(({ type }) => type === SLOT_TYPES[Number(slot)]);
    if (match) open(Views.MATCHINFOVIEW, { classifType: match.classifyType, type: match.type });
    else log.info('not find match type');
  }

  backClick(): void {
    events.emit(ConstantVals.HALLBACKMAIN);
    events.emit(ConstantVals.HIDETOPBOTTOMNODE, true);
  }

  private refreshHoldings(): void {
    const { lUserScore, greenDiamond, matchCardPrimary } = GameUtil.userInfo;
    this.showHoldings({ score: lUserScore, greenDiamond, card: matchCardPrimary });
  }

  private showHoldings({ score, greenDiamond, card }: { score: number; greenDiamond: number; card: number }): void {
    this.p_scoreLb.string = addComma(score);
    // The gift count comes from the user's data even when an event brings its own amounts, so the
    // passed greenDiamond is ignored while tickets are open.
    this.p_greeDiamondLb.string = addComma(GameUtil.getTicketIsOpen() ? GameUtil.userInfo.giftCount : greenDiamond);
    this.p_cardLb.string = addComma(card);
  }

  private showMatches({ list }: Proto.LoginServerMatchTypeListResp): void {
    this.matches = list;
    for (const match of list) {
      // Places a match by its type and not by its position in the list: type 3 goes to slot 2
      // wherever it stands.
      const slot = SLOT_TYPES.indexOf(match.type);
      // Types without a slot are passed over, since index -1 has no label to write to.
      if (slot < 0) continue;
      const hours = `${clockText(match.startTime)}--${clockText(match.endTime)}`;
      this.p_awardLbAry[slot].string = awardText(match, getNumStrKeepPointTwo);
      this.p_startInfoAry[slot].string = `满${match.personCountToBegin}人开赛 ${hours}`;
    }
  }
}
