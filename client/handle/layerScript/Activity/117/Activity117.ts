/*
 * Shows a run of daily bean rewards and lets the player claim today's. On start the page listens
 * for the info reply and asks for it; the reply goes to show, which redraws the rows and the
 * button. A claim ends by asking for the info again, so the state after it comes from the server
 * through the same path.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask } from '@game/client/util/shorthands';
import { Allow } from '@game/common/data/centre';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode, type LoginServerNqJyzResp } from '@game/common/proto';
import { bind, Button, Label, Node, Prefab } from '@game/engine';
import { addRow } from '../centre/addRow';
import { DatedPage } from '../centre/CentrePage';
import { Activity117Item } from './Activity117Item';

/**
 * The sum that gainUpTo makes of the total is both shown and booked. A gain of zero opens no award
 * layer.
 */
function takeTotal(total: number): void {
  const gain = GameUtil.userInfo.gainUpTo(total);
  if (gain > 0) GameUtil.onShowAwardLayer([{ id: PropId.SCORE, cnt: gain }]);
  BackpackManager.addBackPackCountAndRefresh(PropId.SCORE, gain);
}

/** Beans for each day of a run. */
export class Activity117 extends DatedPage {
  midTipLab = bind(Label);
  botTipLab = bind(Label);
  getBtn = bind(Button);
  /** Stands in the button's place until today's beans are earned. */
  getSp = bind(Node);
  itemLay = bind(Node);
  itemPre = bind(Prefab);

  /**
   * The listener is in place before the question goes out.
   */
  override start(): void {
    this.listen(CmdCode.ACT_NQJYZ_INFO, buildProto.LoginServerNqJyzResp, this.show);
    ask(CmdCode.ACT_NQJYZ_INFO);
  }

  onClickGet(): void {
    void playTurn(this, request(CmdCode.ACT_NQJYZ_AWARD, buildProto.LoginServerNqJyzAwardResp), {
      present: (_awards, { score }) => takeTotal(score),
      refresh: () => {
        ask(CmdCode.ACT_NQJYZ_INFO);
        GameUtil.sendNewRedPointReq(this.actType);
      },
    });
  }

  private show({ timeStr, tips, tips1, loginServerNqJyzItems: days, allow }: LoginServerNqJyzResp): void {
    this.timeLab.string = timeStr;
    this.midTipLab.string = tips;
    this.botTipLab.string = tips1;
    // The reply can come more than once, and without this the rows would pile up.
    this.itemLay.destroyAllChildren();
    let isPast = true;
    for (const day of days) {
      // The flag falls at today and stays down: with today third, the rows get true, true, false,
      // false. It is updated before the row is drawn, so today itself does not count as past.
      isPast &&= !day.isToday;
      addRow(this.itemLay, this.itemPre, Activity117Item).show(day, isPast);
    }
    this.getSp.active = allow === Allow.UNREACHED;
    this.getBtn.node.active = !this.getSp.active;
    this.getBtn.interactable = allow !== Allow.CLAIMED;
  }
}
