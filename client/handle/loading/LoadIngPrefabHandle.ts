/*
 * Runs the panel shown during a load. On load it starts two timers: one redraws a random tip, the
 * other writes the seconds passed since a start time that is noted once. It then dresses the panel
 * either for the new year or with the season room's background, the new year taking precedence.
 * Pictures are loaded without waiting, so the panel works before they arrive.
 */
import { SeasonGameRoomBgConfig } from '@game/client/handle/Game/roomPlay/RoomPlayConfig';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { autoFireNeedsCard } from '@game/client/util/autoFireNeedsCard';
import { GameUtil } from '@game/client/util/GameUtil';
import { act, bind, bindAll, clock, Label, Node, random, Sprite, WHITE } from '@game/engine';
import { CARD_TIP, LOADING_TIPS } from './loadingTips';

const TIP_SECONDS = 3;
const BOB = act.forever(act.jumpTo(1, { x: 0, y: 0 }, 5, 3));

/** The loading scene's panel: a changing tip, a ship on the waves, and the seconds that the load has taken. */
export class LoadIngPrefabHandle extends ResourceKeepComponent {
  label = bind(Label);
  chuanSp = bind(Sprite);
  loadingBg = bind(Sprite);
  p_moveNode = bindAll(Node);
  p_tipsLb = bind(Sprite);
  timeLabel = bind(Label);

  /**
   * Chosen once, when the component is made: the card tip drops out if auto fire needs no card at
   * that moment.
   */
  readonly tipsStrings = LOADING_TIPS.filter(tip => tip !== CARD_TIP || autoFireNeedsCard());
  private lastUpdateIndex = 0;

  override onLoad(): void {
    this.schedule(this.changeTips, TIP_SECONDS);
    // Called directly too, so that the label has a tip without relying on the timer's first run.
    this.changeTips();
    this.chuanSp.node.run(BOB);
    // Holds the starting time in milliseconds, which showSeconds subtracts.
    this.lastUpdateIndex = clock.elapsed();
    this.schedule(this.showSeconds, 1);
    if (GameUtil.getIsNweYearSkin()) this.dressForNewYear();
    else if (SeasonGameRoomBgConfig.has(GameUtil._gameRoomFullName)) this.showRoomBackground();
  }

  changeTips(): void {
    this.label.string = random.pick(this.tipsStrings);
  }

  getBgUrlByGameRoom(fullName: string): string {
    return SeasonGameRoomBgConfig.get(fullName) ?? '/fish/bg/LoginBackground';
  }

  private showSeconds(): void {
    // Rounds to the nearest second: 1499 ms gives (1), while 1500 ms already gives (2).
    this.timeLabel.string = `(${Math.round((clock.elapsed() - this.lastUpdateIndex) / 1000)})`;
  }

  private dressForNewYear(): void {
    for (const node of this.p_moveNode) node.active = false;
    this.label.node.color = WHITE;
    this.label.node.y += 30;
    this.p_tipsLb.node.setPosition(0, this.p_tipsLb.node.y + 20);
    this.node.get('tips').zIndex = 2;
    void this.loadSpriteFrame('/fish/loading/res/jindutiao', this.p_tipsLb);
  }

  private showRoomBackground(): void {
    void this.loadSpriteFrame(this.getBgUrlByGameRoom(GameUtil._gameRoomFullName), this.loadingBg);
  }
}
