/*
 * Plays a banner with a name and a row of award icons, then reports that the ship may be created
 * and removes itself. The banner makes one icon for each award id, and each icon loads its own
 * picture and quality background.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { Animation, bind, bindAll, events, Label, Layout, Prefab, Sprite, SpriteFrame } from '@game/engine';

const BACKGROUNDS = ['gx_around/boss_notice_bg', 'gx_around/boss_coming_light'];
const LONG_SCREEN = [1386, 640] as const;

/** One of the awards on the banner. */
export class PirateShipIconItemView extends ResourceKeepComponent {
  /** By quality, from 1. */
  p_bgAry = bindAll(SpriteFrame);
  p_icon = bind(Sprite);
  p_bg = bind(Sprite);

  iconId = '';

  override onLoad(): void {
    if (!this.iconId) return;
    const id = Number(this.iconId);
    // Quality 1 takes the first background. A quality with no background of its own leaves the one
    // already on the sprite.
    this.p_bg.spriteFrame = this.p_bgAry[BackpackManager.getItemInfoForID(id).nQuality - 1] ?? this.p_bg.spriteFrame;
    void BackpackManager.setSpriteFrameForItemId(this, id, this.p_icon);
  }
}

/** The banner that announces the pirate ship and what it carries. The ship comes when it ends. */
export class PiratesShipView extends ResourceKeepComponent {
  userName = bind(Label);
  prop = bind(Layout);
  readLight = bind(Sprite);
  p_icon = bind(Prefab);

  /** The ids of props. */
  award: string[] = [];
  userNameStr = '';

  override async onLoad(): Promise<void> {
    if (this.userNameStr) this.userName.string = this.userNameStr;
    for (const iconId of this.award) {
      const icon = this.p_icon.instantiate();
      // The id is set before the icon joins the tree, because the icon reads it while loading and
      // stays blank without one.
      icon.component(PirateShipIconItemView).iconId = iconId;
      this.prop.node.addChild(icon);
    }
    if (GameUtil.getWinSizeIsIphoneX()) for (const path of BACKGROUNDS) this.node.get(path).setSize(...LONG_SCREEN);
    await this.node.component(Animation).perform();
    // A banner removed before its end must not call the ship, so the event is sent only if it is
    // still there.
    if (!this.isValid) return;
    events.emit(ConstantVals.NOTIFYCREATESHIP);
    this.node.destroy();
  }
}
