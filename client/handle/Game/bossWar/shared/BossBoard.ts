import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { amountText } from '@game/client/util/amountText';
import { GameUtil } from '@game/client/util/GameUtil';
import { serverNow } from '@game/client/util/math/serverTime';
import { clockText } from '@game/client/util/math/time';
import { MathUtil } from '@game/client/util/MathUtil';
import type { BossInfo } from '@game/client/util/records/sessionShapes';
import type { BossDamageItem } from '@game/common/proto';
import { act, type Label, type Node, type Point, type Sprite } from '@game/engine';
import { UNRANKED_TEXT } from './texts';

const SEARCH = { every: 0.5, after: 1 };
const TICK_SECONDS = 0.5;
const URGENT = { seconds: 60, color: '#ff0000' };
const SLIDE_SECONDS = 0.3;
const NAME_WIDTH = 8;

type Line<Cell> = readonly [rank: Cell, name: Cell, score: Cell];

export interface BoardParts {
  time: Label;
  columns: Line<readonly Label[]>;
  /** Shown once the last row is filled. */
  more: Label;
  ownLine: Line<Label>;
  panel: Node;
  arrows: readonly [whileOpen: Sprite, whileClosed: Sprite];
}

/** The sliding board of a boss's room: the time that is left, the five best, and the player's own line. */
export abstract class BossBoard extends WebsocketComponent {
  protected abstract readonly bossKind: number;
  /** Where the panel lies when it is open, and when it is tucked away. */
  protected abstract readonly _leftPosition: Point;
  protected abstract readonly _rightPosition: Point;

  private readonly _lb_color_me = '#ffff00';
  private readonly _lb_color = '#b0e1f5';

  protected abstract get parts(): BoardParts;

  protected abstract announce(config: BossInfo): void;

  override onLoad(): void {
    this.schedule(this.startTimer, SEARCH.every, Infinity, SEARCH.after);
  }

  /** The boss may be described after the board has loaded, and long after if the line breaks meanwhile. */
  startTimer(): void {
    const config = GameUtil.getBigBossInfo(this.bossKind);
    if (!config) return;
    this.announce(config);
    this.schedule(this.timer, TICK_SECONDS);
    this.unschedule(this.startTimer);
  }

  /** The boss is described anew when its life has grown. */
  timer(): void {
    const config = GameUtil.getBigBossInfo(this.bossKind);
    if (!config) return;
    const { time } = this.parts;
    const seconds = Math.max(0, config.liveTime - (serverNow() - config.createAt) / 1000);
    if (seconds <= URGENT.seconds) time.node.color = URGENT.color;
    time.string = this.coverTime(seconds);
  }

  coverTime(seconds: number): string {
    return clockText(seconds);
  }

  /** For the guide, which points at the open panel. */
  shoRankInfo(): void {
    if (this.parts.panel.x === this._rightPosition.x) this.slide();
  }

  /** A panel that is on its way ignores the tap. */
  protected slide(): void {
    const { panel, arrows } = this.parts;
    const opens = panel.x === this._rightPosition.x;
    if (!opens && panel.x !== this._leftPosition.x) return;
    arrows[0].node.active = opens;
    arrows[1].node.active = !opens;
    panel.run(act.moveTo(SLIDE_SECONDS, opens ? this._leftPosition : this._rightPosition), 'slide');
  }

  protected showLines(lines: readonly BossDamageItem[], isOwn: (line: BossDamageItem) => boolean): void {
    const { columns, more } = this.parts;
    const [ranks] = columns;
    lines.slice(0, ranks.length).forEach((line, row) => {
      const texts = [`${line.rank}`, GameUtil.maskName(line.nickname), amountText(line.damageScore)];
      columns.forEach((labels, column) => {
        labels[row].string = texts[column];
        labels[row].node.color = isOwn(line) ? this._lb_color_me : this._lb_color;
      });
    });
    if (lines.length >= ranks.length) more.node.active = true;
  }

  protected showOwnLine({ rank, damageScore }: BossDamageItem, name: string, isRanked: boolean): void {
    const texts = [isRanked ? `${rank}` : UNRANKED_TEXT, MathUtil.cutStr(name, NAME_WIDTH), amountText(damageScore)];
    this.parts.ownLine.forEach((label, column) => (label.string = texts[column]));
  }

  protected clearLines(): void {
    const { columns, ownLine, more } = this.parts;
    for (const label of [...columns.flat(), ...ownLine]) label.string = '';
    more.node.active = false;
  }
}

export const bearsOwnName = ({ nickname }: BossDamageItem): boolean => nickname === GameUtil.userInfo.szNickName;
