/*
 * Moves two walkers along a bridge, one step for one payment, or both at once to the middle. A
 * button checks stock and position from `data` and then calls `walk`; the reply picks an animated
 * figure that takes the place of the two standing walkers until it has finished. `initView` puts
 * walkers, award marks and bars where the page reply says. The cowherd's number rises from 0 to 4
 * and the weaver's falls from 8 to 4, so MIDDLE is the goal of both.
 */
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import {
  buildProto,
  CmdCode,
  type QiXiQueQiaoMeetPage,
  type QiXiQueQiaoMeetResp,
  type QiXiQueQiaoProp,
} from '@game/common/proto';
import { bind, events, Label, Node, ProgressBar, Skeleton, Sprite } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import { Activity429Config, Activity429RedType, Activity429SubMsgMap, Activity429ViewEnum } from './Act429Data';

/**
 * Sent as `type` in the request and read back from the reply, so the values belong to the
 * protocol.
 */
enum Walk {
  NIULANG,
  ZHINV,
  BOTH,
}

/** The cowherd's number in the middle of the bridge, and the weaver's. */
const MIDDLE = 4;
/**
 * Indexed by the cowherd's number itself: 0 is his end of the bridge and 4 the middle.
 */
const NIULANG_PLACES = [
  [-355, 124],
  [-307, 124],
  [-209, 165],
  [-105, 193],
  [-9, 210],
];
/**
 * Indexed by the weaver's number less MIDDLE, so entry 0 is the middle at 4 and entry 4 her start
 * at 8.
 */
const ZHINV_PLACES = [
  [23, 209],
  [130, 191],
  [260, 165],
  [329, 125],
  [378, 125],
];
/** The awards of the cowherd's steps come first. */
const NIULANG_STEPS = 4;
/**
 * Five fills for zero to four parts of the way; `fillOf` works out the index.
 */
const BAR_FILLS = [0, 0.15, 0.44, 0.72, 1];

const SHOWS: Record<Walk, string> = {
  [Walk.NIULANG]: 'niulang',
  [Walk.ZHINV]: 'zhinv',
  [Walk.BOTH]: 'niulangzhinv',
};
const WALK_SECONDS = 1.5;

const hint = (text: string) =>
  void ResourceLoadUtil.openTipsSml(text, { time: 2, isShielding: false, pos1: Activity429Config.TIPSPOS });

/** Two walkers come towards each other, each for a currency of its own, and meet in the middle of the bridge. */
export class Activity429QueQiao extends EventPage<QiXiQueQiaoMeetPage> {
  p_timeLb = bind(Label);
  /** What moves each walker: "icon", "ly/current" and "ly/need". */
  p_leftNode = bind(Node);
  p_rightNode = bind(Node);
  /** Its children are the award cells, each with the marks "klj", "duihao" and "touming". */
  p_awardNode = bind(Node);
  p_niuLangNode = bind(Node);
  p_zhiNvNode = bind(Node);
  p_leftProgressBar = bind(ProgressBar);
  p_rightProgressBar = bind(ProgressBar);
  p_animNode = bind(Node);

  protected page = Activity429SubMsgMap[Activity429ViewEnum.QueQiao];
  protected override afterClose = [CmdCode.QXQQH_MAIN_PAGE];

  private readonly figures = new Map<Walk, Skeleton>();

  onLeft(): void {
    const { txj, niulang = 0 } = this.data ?? {};
    // Stock is checked first, so a player who can't pay gets that message even when the cowherd
    // has already arrived.
    if (!txj || !canPay(txj)) return;
    if (niulang >= MIDDLE) hint('牛郎已抵达，等待织女来相会');
    else this.walk(Walk.NIULANG);
  }

  onRight(): void {
    const { lxs, zhinv = 0 } = this.data ?? {};
    if (!lxs || !canPay(lxs)) return;
    // The comparison is the reverse of the one in `onLeft`, because the weaver's number falls
    // towards the middle.
    if (zhinv <= MIDDLE) hint('织女已抵达，等待牛郎来相会');
    else this.walk(Walk.ZHINV);
  }

  onAllUse(): void {
    if (!this.data?.txj || !this.data.lxs) return;
    const { txj, lxs, niulang, zhinv } = this.data;
    // The whole remaining way must be affordable on both sides. With the cowherd at 1 and the
    // weaver at 6 that is 3 times `txj.need` and 2 times `lxs.need`; a walker in the middle adds
    // nothing.
    const isShort = (MIDDLE - niulang) * txj.need > txj.have || Math.abs(MIDDLE - zhinv) * lxs.need > lxs.have;
    if (isShort) hint('道具不足');
    else this.walk(Walk.BOTH);
  }

  onAddMore(): void {
    // The page doesn't know the hub: the event carries the tab's number, and the hub has the same
    // event name in `switchTagEventName`.
    events.emit(Activity429Config.SwitchToTag, Activity429ViewEnum.Gift);
  }

  protected initView({ time, txj, lxs, niulang, zhinv, meet, rp }: QiXiQueQiaoMeetPage): void {
    this.p_timeLb.string = String(time);
    this.showProp(this.p_leftNode, txj);
    this.showProp(this.p_rightNode, lxs);
    place(this.p_niuLangNode, NIULANG_PLACES.at(niulang));
    place(this.p_zhiNvNode, ZHINV_PLACES[zhinv - MIDDLE]);
    // Cells beyond the end of `meet` are given no awards and lose their marks, so nothing from an
    // earlier reply remains.
    this.p_awardNode.children.forEach((cell, index) => {
      const step = meet.at(index);
      GameUtil.setAwardIconComponent([cell], step?.awards ?? []);
      for (const mark of ['klj', 'duihao', 'touming']) cell.get(mark).active = step?.state === 1;
    });
    const reached = (steps: typeof meet) => steps.filter(({ state }) => state === 1).length;
    // Entries 0 to 3 of `meet` count for the left bar and the rest for the right one.
    const [left, right] = [meet.slice(0, NIULANG_STEPS), meet.slice(NIULANG_STEPS)].map(reached);
    this.p_leftProgressBar.progress = fillOf(left, niulang);
    this.p_rightProgressBar.progress = fillOf(right, zhinv);
    RedPointManager.setNodeVisibleByKey(Activity429RedType[Activity429ViewEnum.QueQiao], rp);
  }

  private showProp(panel: Node, prop: QiXiQueQiaoProp | null): void {
    if (!prop) return;
    panel.get('ly/current', Label).string = String(prop.have);
    panel.get('ly/need', Label).string = String(prop.need);
    void BackpackManager.setSpriteFrameForItemId(this, prop.itemId, panel.get('icon', Sprite));
  }

  private walk(type: Walk): void {
    const { QXQQH_MEET_OPT } = CmdCode;
    void this.play(request(QXQQH_MEET_OPT, buildProto.QiXiQueQiaoMeetResp, buildProto.QiXiQueQiaoMeetReq, { type }), {
      show: reply => this.playWalk(reply),
    });
  }

  private async playWalk({ suc, type }: QiXiQueQiaoMeetResp): Promise<void> {
    // A positive `suc` plays the meeting of both, even if just one of them was sent walking.
    const walk: Walk = suc > 0 ? Walk.BOTH : type;
    const figure = await this.figureOf(walk);
    // Without a figure the show is skipped, and the two walkers stay visible since nothing has
    // been hidden yet.
    if (!figure) return;
    this.showFigure(figure.node, true);
    if (walk === Walk.BOTH) await figure.perform('animation');
    else {
      // A single walker's animation loops, so it has no end to wait for and is cut off after
      // WALK_SECONDS. The meeting plays once and is awaited.
      figure.setAnimation(0, 'animation', true);
      await this.wait(WALK_SECONDS);
    }
    this.showFigure(figure.node, false);
  }

  /** In the place of the two on the bridge. */
  private showFigure(figure: Node, isShown: boolean): void {
    figure.active = isShown;
    // The walkers are hidden exactly while the figure is shown, so each call with true needs a
    // later one with false, or the bridge stays empty.
    this.p_niuLangNode.active = this.p_zhiNvNode.active = !isShown;
  }

  /** Each is loaded when it is first played, and then kept. */
  private async figureOf(walk: Walk): Promise<Skeleton | undefined> {
    if (!this.figures.has(walk)) {
      const node = await this.loadPreToNode(`fish/activity/429/${SHOWS[walk]}`, this.p_animNode);
      // A failed load isn't stored, so the next walk of this kind tries again.
      if (node) this.figures.set(walk, node.component(Skeleton));
    }
    return this.figures.get(walk);
  }
}

/**
 * Also tells the player what is lacking, so it belongs in the answer to a tap and not in a silent
 * check. Having exactly `need` is enough.
 */
function canPay({ itemId, have, need }: QiXiQueQiaoProp): boolean {
  if (have < need) GameUtil.propInsufficientTips(itemId);
  return have >= need;
}

/** The server may name a place that the bridge doesn't have. */
function place(walker: Node, at: readonly number[] | undefined): void {
  if (at) [walker.x, walker.y] = at;
}

/**
 * Arriving in the middle counts as one more part. Three reached steps give 0.72, and with the
 * walker at 4 the index becomes 4 and the bar is full; an index past the list gives 1 as well.
 */
const fillOf = (reached: number, walkerAt: number): number => BAR_FILLS[reached + Number(walkerAt === MIDDLE)] ?? 1;
