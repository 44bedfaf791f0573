import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { showLateAwards } from '@game/client/util/Components/turn/playTurn';
import { GameUtil } from '@game/client/util/GameUtil';
import { getRandomArbitrary, rankArray } from '@game/client/util/math/draws';
import type { Award } from '@game/common/proto';
import { act, Animation, bind, Label, Node } from '@game/engine';

const SCALES = [1, 1.05, 1.1, 1.15, 1.2];
const SECONDS_BETWEEN = 0.2;
/** The notice fades once that many have burst. */
const ENOUGH = 12;

/** Tells over any scene who has set off a super firework, under a sky full of them. */
export class Activity_341_Notify extends WebsocketComponent {
  playerName = bind(Label);
  /** Its children are the fireworks. */
  yhs = bind(Node);
  /** Marks the player's own firework. */
  pz = bind(Node);

  private _data: readonly Award[] = [];
  private finished = 0;

  /** What the firework has brought. It is handed out when the notice ends, whatever ends it. */
  get YanHuaAward(): readonly Award[] {
    return this._data;
  }

  set YanHuaAward(awards: readonly Award[]) {
    this._data = awards;
  }

  setPlayerName(nickname: string): void {
    this.playerName.string = nickname;
    this.pz.active = nickname === GameUtil.userInfo.szNickName;
  }

  override onLoad(): void {
    this.playYhEff();
  }

  override onDestroy(): void {
    if (this._data.length > 0) showLateAwards(this._data);
  }

  playYhEff(): void {
    const fireworks = this.yhs.children;
    const slots = rankArray(fireworks.map((_, slot) => slot));
    const scales = rankArray([...SCALES]);
    fireworks.forEach((firework, index) => {
      const place = { x: getRandomArbitrary(-500, 500), y: getRandomArbitrary(100, 270) };
      this.scheduleOnce(
        () => void this.burst(firework, { ...place, scale: scales[index % scales.length] }),
        SECONDS_BETWEEN * (slots[index] + 1),
      );
    });
  }

  private async burst(firework: Node, place: { x: number; y: number; scale: number }): Promise<void> {
    Object.assign(firework, place);
    await firework.component(Animation).perform('bigYh');
    if (++this.finished !== ENOUGH) return;
    await this.node.perform(act.fadeOut(1));
    this.node.destroy();
  }
}

declare module '@game/engine' {
  interface NamedComponents {
    Activity_341_Notify: Activity_341_Notify;
  }
}
