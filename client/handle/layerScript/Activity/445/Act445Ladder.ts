/*
 * Runs the ladder tab, where hammers break eggs and the key moves the player up. `initView` draws
 * the page, and a click goes through `reqBreakEgg`, which sends the request, plays the hammer and
 * then the climb. Two ladder nodes take turns: one moves, the other stands with the new floor
 * numbers. The fields `floor` and `broken` follow the show step by step, until the next page sets
 * them from its own values.
 */
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import type { Cost } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { Break } from '@game/common/data/activity445';
import {
  buildProto,
  CmdCode,
  type DddzzClimber,
  type DddzzFloorAwardRes,
  type DddzzFloorPageRes,
} from '@game/common/proto';
import {
  Animation,
  bind,
  bindAll,
  Button,
  type ClickEvent,
  events,
  Label,
  List,
  Node,
  Skeleton,
  Sprite,
  SpriteFrame,
} from '@game/engine';
import { EventPage } from '../kit/EventPage';
import { Act445EggControl } from './Act445EggControl';
import { Act445EggStateEnum, Activity445Config, Activity445SubMsgMap, Activity445ViewEnum } from './Activity445Data';

const { BRIGHT, BREAK, DARK_BRIGHT } = Act445EggStateEnum;
const { CHANGE_VIEW, SET_MASK } = Activity445Config.Event;
const SPECIAL_AWARD = 1;
/**
 * Caps the animation only: a gain of 12 floors moves the ladder 10 times, and the next page sets
 * the real floor.
 */
const LONGEST_CLIMB = 10;

const goToPacks = () => events.emit(CHANGE_VIEW, Activity445ViewEnum.GIFT);

/** A ladder of floors with five eggs each. One of them holds the key to the floors above. */
export class Act445Ladder extends EventPage<DddzzFloorPageRes> {
  /** Two copies, with their floors from the top down. The first moves, and then the second takes its place. */
  ladder1 = bind(Node);
  ladder2 = bind(Node);
  /** The eggs of the current floor, on the ladder that stands and on the one that moves. */
  showAwardTrueEggLayout = bind(Node);
  showAwardFalseEggLayout = bind(Node);
  hammerArea = bind(Node);
  breakEggEffNode = bind(Node);
  maxHammer = bind(Skeleton);
  assets = bind(AwardIconComponent);
  awardPool = bind(List);
  /** The ground of a plain award, and that of a special one. */
  poolBgs = bindAll(SpriteFrame);
  rankInfo = bind(Node);
  oneKeyBtn = bind(Button);
  curFloorTips = bind(Node);

  protected page = Activity445SubMsgMap[Activity445ViewEnum.LADDER];

  /** Both run ahead of the page during a show. */
  private floor = 0;
  private broken: readonly number[] = [];

  clickBreakEggCb({ target }: ClickEvent, position: string): void {
    GameUtil.unMadClick(target);
    // Nothing is sent before the page and its cost are there, nor for an egg already broken.
    if (!this.data?.cost || this.broken.includes(Number(position))) return;
    const onShort = () => void ResourceLoadUtil.openTips({ str: '好运锤数量不足,是否前往获取?', okCall: goToPacks });
    this.reqBreakEgg(Break.ONE, Number(position), {
      id: this.data.cost.id,
      count: 1,
      held: this.data.cost.myCount,
      onShort,
    });
  }

  clickOneKeyBreak({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    // No cost is passed here, so the shortage question cannot come up; `initView` switches the
    // button off below two hammers instead. The position 0 only fills the field, as
    // `playHammerEff` ignores it for this kind of break.
    this.reqBreakEgg(Break.ALL, 0);
  }

  clickAddPropCb({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    goToPacks();
  }

  listCall(cell: Node, index: number): void {
    const { type, show } = this.data?.awardShow[index] ?? {};
    // The comparison becomes an index: 0 for the plain ground, 1 for the special one.
    cell.component(Sprite).spriteFrame = this.poolBgs[Number(type === SPECIAL_AWARD)];
    cell.component(AwardIconComponent).setIcon(show?.id, show?.count);
  }

  protected initView({ cost, myFloor, awardPos, awardShow, rankList }: DddzzFloorPageRes): void {
    this.assets.setIcon(cost?.id, cost?.myCount);
    this.oneKeyBtn.interactable = (cost?.myCount ?? 0) > 1;
    this.awardPool.numItems = awardShow.length;
    // A show may have been cut short, so its effects are hidden and the standing ladder is brought
    // back before the new state is drawn.
    for (const effect of [this.maxHammer.node, ...this.breakEggEffNode.children]) effect.active = false;
    this.showClimbing(false);
    // Undoes what a break of several eggs and a climb have hidden.
    this.hammerArea.active = this.curFloorTips.active = true;
    this.initCurretnFloorInfo(myFloor);
    this.initRankInfo(rankList);
    this.showEggByState(awardPos);
  }

  /**
   * Children run from the top down, so the last one bears the current floor. With four children
   * and floor 1 the labels read 4, 3, 2, 1.
   */
  private initCurretnFloorInfo(floor: number): void {
    this.floor = floor;
    for (const { children } of [this.ladder1, this.ladder2])
      children.forEach(
        (item, index) => (item.get('floor/floor', Label).string = `第${floor + children.length - 1 - index}层`),
      );
  }

  private initRankInfo(climbers: readonly DddzzClimber[]): void {
    // Sorts a copy, which leaves the list of the page in its order. Rows without a climber are
    // hidden.
    const sorted = [...climbers].sort((a, b) => a.rank - b.rank);
    this.rankInfo.children.forEach((row, index) => {
      row.active = index < sorted.length;
      if (!row.active) return;
      row.get('nick', Label).string = sorted[index].nickname;
      row.get('index', Label).string = `${sorted[index].floor}层`;
    });
  }

  /**
   * Draws the eggs on both layers alike, so that the swap of the ladders doesn't show. A broken
   * egg loses its hammer area and can't be hit again.
   */
  private showEggByState(broken: readonly number[]): void {
    this.broken = broken;
    for (const layer of [this.showAwardTrueEggLayout, this.showAwardFalseEggLayout])
      setEggs(layer, position => (broken.includes(position) ? BREAK : BRIGHT));
    this.hammerArea.children.forEach((area, position) => {
      area.active = !broken.includes(position);
      this.hammerAt(position).setAnimation(0, 'animation2', true);
    });
  }

  private reqBreakEgg(times: number, pos: number, cost?: Cost): void {
    // Tells `present` whether the climb has already shown the awards. It stays false when no floor
    // was gained or the page was gone after the hammer, and then the usual award layer shows them.
    let wereAwardsShown = false;
    void this.play(
      request(CmdCode.DDDZZ_FLOOR_AWARD, buildProto.DddzzFloorAwardRes, buildProto.DddzzFloorAwardReq, { times, pos }),
      {
        cost,
        show: async reply => {
          // The mask covers the whole show, and `present` takes it off, also when `show` returns
          // early.
          events.emit(SET_MASK, true);
          this.askFor([CmdCode.DDDZZ_MAIN_PAGE]);
          await this.playHammerEff(times, pos);
          // The page can be closed while the hammer plays, and the climb would then touch
          // destroyed nodes.
          if (reply.addFloor === 0 || !this.isValid) return;
          wereAwardsShown = true;
          await this.climb(reply);
        },
        present: awards => {
          events.emit(SET_MASK, false);
          if (wereAwardsShown) GameUtil.queryUserScore();
          else GameUtil.showAward(awards);
        },
      },
    );
  }

  private async playHammerEff(times: number, pos: number): Promise<void> {
    // Positions still whole, in ascending order. With egg 1 broken and two hammers held, the whole
    // ones are 0, 2, 3, 4 and the hit ones 0 and 2.
    const whole = [...this.hammerArea.children.keys()].filter(position => !this.broken.includes(position));
    const hit = times === Break.ALL ? whole.slice(0, this.data?.cost?.myCount) : [pos];
    if (times === Break.ALL) {
      // One big hammer replaces the single ones. The area stays hidden until `initView` shows it
      // again.
      this.hammerArea.active = false;
      await playOnce(this.maxHammer);
    } else await this.hammerAt(pos).perform('animation1');
    if (!this.isValid) return;
    // The eggs turn to broken before the bursts start, and the bursts of the hit eggs run at the
    // same time.
    this.showEggByState([...this.broken, ...hit]);
    await Promise.all(hit.map(position => playOnce(this.breakEggEffNode.children[position].component(Skeleton))));
  }

  private climb({ addFloor, finalFloor, awards }: DddzzFloorAwardRes): Promise<void> {
    // The tips hold the awards of this break, which is why `present` doesn't show them a second
    // time.
    open(Activity445Config.SubView.LADDER_TIPS, { awards, tipStr: `恭喜您成功登上天梯${finalFloor}层!` });
    this.hammerArea.active = this.curFloorTips.active = false;
    return this.moveLadder(Math.min(addFloor, LONGEST_CLIMB));
  }

  /**
   * Climbs one floor for each round. The moving copy plays its animation, then the standing copy
   * appears with whole eggs and labels raised by one, so the next round starts from the same
   * picture.
   */
  private async moveLadder(floors: number): Promise<void> {
    for (let step = 0; step < floors; step++) {
      this.showClimbing(true);
      // The second child from the bottom is the floor about to be reached, and its eggs light up
      // on the way.
      setEggs(this.ladder1.children[this.ladder1.children.length - 2].get('eggLayout'), () => DARK_BRIGHT);
      await this.ladder1.component(Animation).perform('ladder');
      // The await may outlast the page, so the nodes are touched again only if it still exists.
      if (!this.isValid) return;
      this.showClimbing(false);
      this.showEggByState([]);
      this.initCurretnFloorInfo(this.floor + 1);
    }
  }

  private showClimbing(isClimbing: boolean): void {
    this.ladder1.active = isClimbing;
    this.ladder2.active = !isClimbing;
  }

  private hammerAt(position: number): Skeleton {
    return this.hammerArea.children[position].get('hammer', Skeleton);
  }
}

/**
 * The position of an egg is its place among the children of the layer, so that order has to match
 * the positions sent in requests.
 */
function setEggs(layer: Node, stateAt: (position: number) => Act445EggStateEnum): void {
  layer.children.forEach((egg, position) => (egg.component(Act445EggControl).EggState = stateAt(position)));
}

async function playOnce(effect: Skeleton): Promise<void> {
  effect.node.active = true;
  await effect.perform('animation');
  // The node may be destroyed while the effect plays.
  if (effect.isValid) effect.node.active = false;
}
