/*
 * Words the end of a battle from the server's message as soon as the panel loads. Its button
 * closes the panel and emits an event, on which the battle pays out the bag and returns to the
 * hall.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { monsterName, NOT_RANKED, RankAwardType } from '@game/common/data/northSea';
import type { PowerBossOverRes } from '@game/common/proto';
import { bind, events, Label, RichText, Sprite } from '@game/engine';
import { views } from './views';

/**
 * The order of the checks decides: too little damage comes before all else, then a monster that
 * got away, then a missing rank. So rank 1 with a damage of 0 still reads as too little.
 */
function verdictOf(resp: PowerBossOverRes): [title: string, text: string] {
  const { bossDie, killer, rank, rankAwardType, damage } = resp;
  const name = monsterName(resp.fishType);
  const thanks = `感谢您讨伐${name}!`;
  const afterDamage = (rest: string) => `<color=#5d2822>您累计造成伤害<color=#ff0000>${damage}</c>，${rest}</c>`;
  if (damage < 1) return [thanks, '很可惜本次您累计造成伤害过低，本次未能获得参与奖！'];
  if (!bossDie) return [thanks, '很可惜本次BOSS未被击杀，参与奖通过邮件发放！'];
  // The last hit isn't mentioned here: a killer without a rank gets the plain thanks.
  if (rank === NOT_RANKED) {
    const comfort = rankAwardType === RankAwardType.TAKING_PART ? '，参与奖通过邮件发放！' : '';
    return [thanks, afterDamage(`伤害排名未上榜，很遗憾未获得排行奖励${comfort}`)];
  }
  return [
    `恭喜您，成功讨伐${name}${killer ? '！并完成最后一击！' : '!'}`,
    afterDamage(`伤害榜排名<color=#ff0000>第${rank}名</c>，奖励通过邮件发放！`),
  ];
}

/** How the battle has ended. Its button collects the bag and leaves the room. */
export class northSeaMonsterResult extends WebsocketComponent {
  tips = bind(Label);
  rich = bind(RichText);
  monster = bind(Sprite);

  override onLoad(): void {
    const { resp } = PopDataLayer.of(this, views.NORTHSEAMONSTER_RESULTTIPS).data;
    [this.tips.string, this.rich.string] = verdictOf(resp);
    void this.loadSpriteFrame(`fish/northSea/res/${resp.bossDie ? 'beaten' : 'figure'}${resp.fishType}`, this.monster);
  }

  onClick(): void {
    if (this.getBankClick()) return;
    // Marked before the event goes out, so a second press doesn't ask to leave again.
    this.setBankClick(true);
    PopDataLayer.of(this).close();
    events.emit(ConstantVals.NOTIFY_NORTHSEAMONSTERGETAWARDANDEXIT);
  }
}
