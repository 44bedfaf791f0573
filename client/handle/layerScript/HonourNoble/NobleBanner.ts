/*
 * Carries a banner from its notice to its end. initView fills in the badge and name, the
 * subclass's play runs the show, and the node is destroyed once that promise resolves. onDestroy
 * then starts the next waiting notice, so one banner hands over to the next.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import type { NobleNoticeRes } from '@game/common/proto';
import { bind, Label, Node, Sprite } from '@game/engine';
import { HonourNobleUtil } from './HonourNobleData';
import { NobleNotifyManager } from './NobleNotifyManager';

/** Tells of a noble's arrival. When it goes, the next notice that waits is shown. */
export abstract class NobleBanner extends ResourceKeepComponent {
  icon = bind(Node);
  playerName = bind(Label);

  initView(notice: NobleNoticeRes): void {
    const { icon } = HonourNobleUtil.getNobleInfoByLv(notice.nobleLv);
    if (icon) void this.loadSpriteFrame(icon, this.icon.component(Sprite));
    this.playerName.string = notice.nickname;
    void this.play(notice).then(() => this.node.destroy());
  }

  /**
   * ShowNotifyState stays true from one banner to the next and is cleared only once the queue is
   * empty.
   */
  override onDestroy(): void {
    const next = NobleNotifyManager.getMessage();
    if (next) void GameUtil.showNobleOnLineNotify(next.notify, next.com);
    else NobleNotifyManager.ShowNotifyState = false;
  }

  protected abstract play(notice: NobleNoticeRes): Promise<void>;
}

declare module '@game/engine' {
  interface NamedComponents {
    NobleBanner: NobleBanner;
  }
}
