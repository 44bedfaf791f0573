import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { TreasureDay } from '@game/common/data/offers';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode, type NewUserTomorrowTreasure } from '@game/common/proto';
import { bind, bindAll, Label, Node, Prefab, Sprite, SpriteFrame } from '@game/engine';

/** The buttons' custom data. */
export const TreasureButton = { tomorrow: '1', today: '2' } as const;

/** The treasure that a newcomer is promised on his first day and claims on a later one. */
export class TomorrowLoginAwardScript extends WebsocketComponent {
  awards = bind(Node);
  /** A cell whose "cnt" tells the prop's name, and whose "name" tells the count. */
  temp = bind(Prefab);
  title = bind(Sprite);
  /** The titles of the day of the claim and of the first day. */
  days = bindAll(SpriteFrame);
  btns = bind(Node);

  override onLoad(): void {
    this.listen(CmdCode.NEW_USER_TOMORROW_TREASURE, buildProto.NewUserTomorrowTreasure, this.show);
    this.sendLoginMsg(CmdCode.NEW_USER_TOMORROW_TREASURE);
  }

  async clickGetCb(_event: unknown, tag: string): Promise<void> {
    const claim = request(CmdCode.NEW_USER_TREASURE_AWARD, buildProto.GetNewUserTreasureResp);
    if (tag === TreasureButton.tomorrow || (await playTurn(this, claim))) this.clickGoOnCb();
  }

  clickGoOnCb(): void {
    closeViews(ViewConstantVals.TOMORROWLOGINAWARD);
  }

  private show({ awards, isFirst }: NewUserTomorrowTreasure): void {
    this.awards.destroyAllChildren();
    for (const { id, count } of awards) {
      const cell = this.awards.addChild(this.temp.instantiate());
      cell.component(AwardIconComponent).setIconCustomCount(id, BackpackManager.getPropNameForId(id));
      cell.get('name', Label).string = `x${GameUtil.privateHouseCheckNumMultiple(count, id === PropId.SCORE)}`;
    }
    const isFirstDay = isFirst === TreasureDay.TOMORROW;
    for (const button of this.btns.children) button.active = button.name === (isFirstDay ? 'tomorrow' : 'today');
    this.title.spriteFrame = this.days[Number(isFirstDay)];
  }
}
