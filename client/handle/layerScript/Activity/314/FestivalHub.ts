import { ActivityBaseLayerComponent } from '@game/client/util/Components/tabs/ActivityBaseLayerComponent';
import { countMinutes } from '@game/client/util/Components/time/countDown';
import { ConstantVals } from '@game/client/util/ConstantVals';
import type { RedPointChange } from '@game/client/util/events';
import { GameUtil } from '@game/client/util/GameUtil';
import { lightActivityIcon } from '@game/client/util/redpoint/lightActivityIcon';
import { bind, bindAll, type ClickEvent, events, Node, RichText } from '@game/engine';

/** What the hubs of the dragon-boat festival and of the age of sail have in common. */
export abstract class FestivalHub extends ActivityBaseLayerComponent {
  timeLab = bind(RichText);
  /** By tab. */
  rpNodeArr = bindAll(Node);

  protected abstract readonly type: number;
  /** The colours of the time's caption and of the time. */
  protected abstract readonly timeInks: readonly [caption: string, time: string];
  protected override activityOverText = '该活动已结束!';
  protected _ruleStr = '';

  protected abstract openRule(): void;

  /** Called by a page whose claim or purchase may have changed the tabs' red points. */
  abstract refreshRedPoints(): void;

  override onLoad(): void {
    super.onLoad();
    events.on(ConstantVals.CHANGEACTRP, this.onChangeRP, this);
  }

  onRuleClick({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    this.openRule();
  }

  /** The icon follows the tabs, which the player sees, and not what the server says of it meanwhile. */
  onChangeRP({ type, rp }: RedPointChange): void {
    if (String(type).includes(String(this.type)) && rp !== this.isAnyTabLit) this.onSetEntrenceBtnRP();
  }

  onSetEntrenceBtnRP(): void {
    lightActivityIcon(this.type, this.isAnyTabLit);
  }

  protected showMain(minutesLeft: number, rules: string, flags: readonly number[]): void {
    const [caption, time] = this.timeInks;
    countMinutes(this.timeLab, minutesLeft, minutes => {
      const hours = Math.floor(minutes / 60);
      const text = `${Math.floor(hours / 24)}天${hours % 24}小时${minutes % 60}分`;
      return `<color=${caption}>距离活动结束:</c><color=${time}>${text}</color>`;
    });
    this._ruleStr = rules;
    this.rpNodeArr.forEach((dot, tab) => (dot.active = flags[tab] === 1));
    this.onSetEntrenceBtnRP();
  }

  private get isAnyTabLit(): boolean {
    return this.rpNodeArr.some(({ active }) => active);
  }
}
