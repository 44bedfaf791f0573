/*
 * Shows one of three messages about unlocking the arena, chosen by the type in the view data. An
 * affordable unlock can be confirmed here, which sends the request. Otherwise the view offers a
 * plain dismissal and a way to the shop.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { CmdCode } from '@game/common/proto';
import { bind, Node, RichText } from '@game/engine';

const Tip = { affordable: 1, refused: 3 };
const TOO_FEW =
  '\n解锁竞技场所需物品不足\n<color=#DC143C>(初级参赛卡)</c>可通过<color=#DC143C>商城购买</c>或<color=#DC143C>道具合成</c>获得';

/**
 * Turns the server's square-bracket markup into the rich text's own tags: fontColor becomes color
 * and fontSize becomes size, in opening and closing tags alike. Other square brackets in the text
 * are converted too.
 */
const markupOf = (tip: string) =>
  tip.replaceAll('[', '<').replaceAll(']', '>').replaceAll('fontColor', 'color').replaceAll('fontSize', 'size');

/** Offers to unlock the arena, or says what is lacking. */
export class ArenaUnLockTipsView extends WebsocketComponent {
  p_label = bind(RichText);
  p_open = bind(Node);
  p_ok = bind(Node);
  p_pay = bind(Node);

  private get data() {
    return PopDataLayer.of(this, Views.ARENAUNLOCKTIPSVIEW).data;
  }

  override onLoad(): void {
    const { resp, type } = this.data;
    // A refusal has its own fixed text. Any other type shows the server's tip, or nothing if there
    // is none.
    this.p_label.string = type === Tip.refused ? TOO_FEW : markupOf(resp?.tip ?? '');
    this.p_open.active = type === Tip.affordable;
    this.p_ok.active = this.p_pay.active = type !== Tip.affordable;
  }

  okEvent(): void {
    // The type is checked again here, so the same handler confirms an affordable unlock and merely
    // closes the view in the other cases.
    if (this.data.type === Tip.affordable) this.sendLoginMsg(CmdCode.LOGIN_ARENA_UNLOCK);
    this.closeEvent();
  }

  payEvent(): void {
    GameUtil.openMallFor(PropId.MATCH_CARD);
    this.closeEvent();
  }

  closeEvent(): void {
    closeViews(Views.ARENAUNLOCKTIPSVIEW);
  }
}
