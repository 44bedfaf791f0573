import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { showOnly } from '@game/client/util/Components/showOnly';
import { GameUtil } from '@game/client/util/GameUtil';
import { isInTurn } from '@game/client/util/views/turns';
import { buildProto, CmdCode, type DragonNewYearComparePageRes } from '@game/common/proto';
import {
  bind,
  Button,
  clamp,
  type ClickEvent,
  contains,
  Node,
  type Point,
  Skeleton,
  Sprite,
  type TouchEvent,
} from '@game/engine';
import { Act447DragonComLvConfig, Activity447Config } from './Activity447Data';
import { DragonPlay } from './DragonPlay';

const { OPTID447 } = Activity447Config;

/** The data of the two buttons. */
export const HatchButton = { call: '1', exchange: '2' } as const;
const TOP_LEVEL = 6;
const LEAST_TO_EXCHANGE = 3;
const NONE = -1;
/** How far from the middle of the board the hand can go. */
const REACH = { x: 235, y: 200 };
const REST_SECONDS = 0.5;

/** Shows the picture of that level, of those that are named by theirs. */
const showLevel = (pictures: Node, level: number): void => showOnly(pictures, String(level));

/** A board of dragons, of which two of one level can be dragged together to make one of the next. */
export class Activity447Hcsl extends DragonPlay<DragonNewYearComparePageRes> {
  /** Its children are the cells, each with its "state" and the effect "eff". */
  iconLayout = bind(Node);
  maskArea = bind(Node);
  /** Follows the finger, with a dragon. */
  hander = bind(Node);
  handDragonIcon = bind(Node);
  /** The dragon to be exchanged. */
  exRect = bind(Node);
  exBtn = bind(Button);
  callBtn = bind(Button);
  preExNode = bind(Node);
  costAssets = bind(AwardIconComponent);
  haveAssets = bind(AwardIconComponent);

  protected page = { cmdCode: CmdCode.DRAGON_COMPARE_PAGE, resp: buildProto.DragonNewYearComparePageRes };

  /** By cell, `NONE` for an empty one. */
  private levels: number[] = [];
  /** The cell that a drag began on, and the one that is chosen for exchange. */
  private source = NONE;
  private chosen = NONE;
  /** The cell of the dragon that the player has touched last. Without one, the highest is chosen. */
  private picked = NONE;

  override onLoad(): void {
    this.maskArea.takesOneFinger = true;
    this.maskArea.on('touchStart', this.take, this);
    this.maskArea.on('touchMove', this.carry, this);
    this.maskArea.on('touchEnd', this.drop, this);
    this.maskArea.on('touchCancel', this.putBack, this);
    super.onLoad();
  }

  clickBtnCb({ target }: ClickEvent, button: string): void {
    GameUtil.unMadClick(target, REST_SECONDS);
    if (button === HatchButton.call) void this.playOption(OPTID447.CALL, -1);
    else if (this.chosen !== NONE) void this.exchange();
  }

  protected initView({ exchange, cost, card }: DragonNewYearComparePageRes): void {
    this.preExNode.children.forEach((row, index) => {
      if (!exchange[index]) return;
      const { id, award } = exchange[index];
      void this.loadSpriteFrame(Act447DragonComLvConfig[id]?.icon ?? '', row.get('layout/icon', Sprite));
      row.get('layout/award', AwardIconComponent).setIcon(award?.id, award?.count);
    });
    this.costAssets.setIconCustomCountPrefix(cost?.id, cost?.count, { prefix: 'x' });
    this.haveAssets.setIcon(cost?.id, cost?.myCount);
    this.callBtn.interactable = cost !== null && cost.myCount >= cost.count;
    this.levels = this.cells.map((_, cell) => card.find(({ id }) => id === cell)?.count || NONE);
    this.levels.forEach((level, cell) => this.showCell(cell, level));
    this.source = NONE;
    showLevel(this.handDragonIcon, NONE);
    // The next dragon in its cell is another one.
    if (this.levels[this.picked] === NONE) this.picked = NONE;
    const highest = Math.max(...this.levels);
    if (this.picked !== NONE) this.setExDragonIcon(this.picked);
    else this.setExDragonIcon(highest === NONE ? NONE : this.levels.indexOf(highest));
  }

  private get cells(): readonly Node[] {
    return this.iconLayout.children;
  }

  private showCell(cell: number, level: number): void {
    showLevel(this.cells[cell].get('state'), level);
  }

  private setExDragonIcon(cell: number): void {
    const level = this.levels[cell] ?? NONE;
    this.chosen = cell;
    this.exBtn.interactable = level >= LEAST_TO_EXCHANGE;
    showLevel(this.exRect, level);
  }

  private cellAt(point: Point, except = NONE): number {
    return this.cells.findIndex((cell, index) => index !== except && contains(cell.worldBox, point));
  }

  private take({ point }: TouchEvent): void {
    // Until its page comes, the board shows dragons that are gone.
    if (isInTurn(this)) return;
    const cell = this.cellAt(point);
    const level = this.levels[cell] ?? NONE;
    if (level === NONE) return;
    this.source = this.picked = cell;
    this.moveHand(point);
    showLevel(this.handDragonIcon, level);
    this.showCell(cell, NONE);
    this.setExDragonIcon(cell);
  }

  private carry({ point }: TouchEvent): void {
    this.moveHand(point);
  }

  private drop({ point }: TouchEvent): void {
    const { source } = this;
    if (source === NONE) return;
    const target = this.cellAt(point, source);
    const level = this.levels[source];
    if (target === NONE || this.levels[target] !== level) return this.putBack();
    if (level === TOP_LEVEL) {
      this.putBack();
      const tip = { time: 2, isShielding: false, addNode: this.node, pos: { x: 0, y: 120 } };
      return void ResourceLoadUtil.openTipsSml('已至最大等级', tip);
    }
    showLevel(this.handDragonIcon, NONE);
    this.source = NONE;
    void this.merge(source, target);
  }

  /** A turn that may not begin yet leaves the dragon where it came from. */
  private async merge(source: number, target: number): Promise<void> {
    const show = () => this.celebrate(target);
    const reply = await this.playOption(OPTID447.MERGE, 10 * source + target, { show });
    if (!reply) this.showCell(source, this.levels[source]);
  }

  private putBack(): void {
    showLevel(this.handDragonIcon, NONE);
    if (this.source !== NONE) this.showCell(this.source, this.levels[this.source]);
    this.source = NONE;
  }

  private moveHand(point: Point): void {
    const [{ x, y }, middle] = [this.hander.parent!.fromWorld(point), this.maskArea];
    this.hander.position = {
      x: clamp(x, middle.x - REACH.x, middle.x + REACH.x),
      y: clamp(y, middle.y - REACH.y, middle.y + REACH.y),
    };
  }

  private exchange() {
    return this.playOption(OPTID447.EXCHANGE, this.chosen, { show: () => this.setExDragonIcon(NONE) });
  }

  private async celebrate(cell: number): Promise<void> {
    this.setExDragonIcon(NONE);
    const effect = this.cells[cell].get('eff', Skeleton);
    effect.node.active = true;
    await effect.perform('animation');
    effect.node.active = false;
  }
}
