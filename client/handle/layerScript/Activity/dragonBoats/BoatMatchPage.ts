/*
 * Runs a page where three boats compete, from the server's page data to the orders that buy a seat
 * or send a cheer. Each new page redraws the boats and collects the taken seats, which a timer on
 * the page's node then counts down until one runs out and the page is asked for again. Cheering
 * takes a detour: the page opens a count view, which answers through an event, and only then is
 * the order sent. Subclasses supply the commands, texts, views and confirmations.
 */
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import type { SmallTipOptions } from '@game/client/util/tips/floatingTips';
import type { ViewDescriptor } from '@game/client/util/views/ViewConstantVals';
import { buildProto, type MatchPage, type MatchTeam } from '@game/common/proto';
import { bind, bindAll, events, type EventsWith, Label, Node } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import type { BoatSeat } from './BoatSeat';
import type { CheerOffer } from './CheerCount';
import { RaceBoat } from './RaceBoat';

const SEATS = 6;
const CAPTIONS = ['绿队人气:', '红队人气:', '蓝队人气:'];
const LONGEST_WATCH_SECONDS = 7 * 24 * 3600;

/**
 * Fixes the order green, red, blue. Captions, team names and boat nodes are matched to it by
 * index, while the server's team number is that index plus one.
 */
const boatsOf = ({ green, red, blue }: MatchPage): MatchTeam[] => [green, red, blue].map(team => team!);

/** Three boats, numbered from 1. A player takes sides for good, buys a seat for a while, and cheers. */
export abstract class BoatMatchPage extends EventPage<MatchPage> {
  p_chuanNodeAry = bindAll(RaceBoat);
  p_tips = bind(Label);
  /** Its cells show the cheering props. */
  p_myIcon = bind(Node);

  protected abstract readonly commands: { join: number; cheer: number };
  protected abstract readonly teamNames: readonly string[];
  /** Where the boat with the largest pool lies, and where the others do. */
  protected abstract readonly heights: readonly [leader: number, other: number];
  protected abstract readonly ownedPrefix: string;
  protected abstract readonly views: { packs: ViewDescriptor; count: ViewDescriptor<CheerOffer> };
  /** Brings the choice of the view `count`. */
  protected abstract readonly cheerEvent: EventsWith<[team: number, count: number]>;
  protected hintOptions: SmallTipOptions = { time: 1, isShielding: false };

  private takenSeats: BoatSeat[] = [];

  protected abstract confirmSeat(page: MatchPage, takeSeat: () => void): void;
  protected abstract confirmTeam(name: string, cheer: () => void): void;

  override onLoad(): void {
    super.onLoad();
    // The count view only emits the choice, so the order is sent from here, where the page can
    // play the result and refresh.
    events.on(this.cheerEvent, this.sendCheer, this);
    const timer = this.node.addComponent(TimerUtile);
    timer.secondCallBack = (_left, passed) => this.countSeatsDown(passed);
    timer.timeOverCallBack = () => this.refresh();
    // Serves as a ticking clock more than a limit: each page restarts it, and should the 604800
    // seconds run out, the page is refreshed.
    timer.startTimer(LONGEST_WATCH_SECONDS);
  }

  /**
   * The button passes its boat from 0. With myTeam 2, boat "0" becomes team 1, which differs, so
   * the hint names teamNames[1]. A player without a team passes the first check, and a boat that
   * already has six members does nothing.
   */
  onSiteDownClick(_event: unknown, boat: string): void {
    if (!this.data) return;
    const { data, teamNames } = this;
    const team = Number(boat) + 1;
    const { members } = boatsOf(data)[team - 1];
    if (data.myTeam > 0 && data.myTeam !== team) this.hint(`您已加入${teamNames[data.myTeam - 1]}`);
    else if (members.some(({ me }) => me)) this.hint('您已在座位上');
    else if (members.length < SEATS) this.confirmSeat(data, () => this.takeSeat(team));
  }

  onZwClick(_event: unknown, boat: string): void {
    if (!this.data) return;
    const team = Number(boat) + 1;
    // Only the first cheer needs a confirmation, since it settles the side. After that the count
    // view opens straight away.
    if (this.data.myTeam > 0) this.chooseCount(team);
    else this.confirmTeam(this.teamNames[team - 1], () => this.chooseCount(team));
  }

  onBuyGift(): void {
    open(this.views.packs);
  }

  protected initView(data: MatchPage): void {
    // The new page's times count from now, whatever passed on another tab.
    this.node.component(TimerUtile).resetLeftTime(LONGEST_WATCH_SECONDS);
    const boats = boatsOf(data);
    // Boats that share the largest pool all lie at the leader's height, so with pools 50, 50 and
    // 20 two of them lead.
    const topPrize = Math.max(...boats.map(({ prize }) => prize));
    this.takenSeats = this.p_chuanNodeAry.flatMap((boat, index) => {
      const [leader, other] = this.heights;
      boat.node.y = boats[index].prize === topPrize ? leader : other;
      // The last argument holds for every boat while the player has no team, and later for his own
      // alone: myTeam 2 gives false, true, false.
      return boat.show(boats[index], CAPTIONS[index], data.myTeam < 1 || data.myTeam === index + 1);
    });
    this.p_tips.string = `上船后每次助威增加${data.addup}%人气值`;
    GameUtil.setAwardIconPrefixComponent(this.p_myIcon.children, data.item ? [data.item] : [], {
      prefix: this.ownedPrefix,
    });
  }

  /**
   * The larger of the two counts wins: a page that told 3 and a backpack that holds 5 offer 5.
   * Below 1 the player is pointed to the packs instead.
   */
  protected chooseCount(team: number): void {
    const { id, count: told } = this.data!.item!;
    // Fish have dropped more since, under auto fire.
    const count = Math.max(told, BackpackManager.getUserItemCount(id));
    if (count < 1) GameUtil.propInsufficientTips(id, () => this.onBuyGift());
    else open(this.views.count, { team, maxCount: count });
  }

  private hint(text: string): void {
    void ResourceLoadUtil.openTipsSml(text, this.hintOptions);
  }

  private takeSeat(team: number): void {
    // A price equal to what the player owns still goes through. With less, the tip appears and no
    // order is sent.
    if (this.data!.ticket > GameUtil.userInfo.giftCount) return GameUtil.ticketInsufficientTips();
    const order = request(this.commands.join, buildProto.CommonAwardResp, buildProto.MatchJoinReq, { team });
    void this.play(order);
  }

  private sendCheer(team: number, count: number): void {
    const { cmdCode } = this.page;
    const order = request(this.commands.cheer, buildProto.CommonAwardResp, buildProto.MatchCheerReq, { team, count });
    // The crowd joins in: the second page has its cheers too.
    const refresh = () => this.askFor([cmdCode, cmdCode]);
    void this.play(order, { refresh });
  }

  /** Stops at the first seat that has become free, since the next page tells of all. Without one, the others go on. */
  private countSeatsDown(seconds: number): void {
    // Goes from the last seat to the first. If B of the seats A, B, C runs out, C and B have been
    // counted down in this tick and A has not.
    const freed = this.takenSeats.findLast(seat => !seat.pass(seconds));
    if (!freed) return;
    // Dropping the freed seat keeps it from asking for the page again on each tick until the
    // answer comes.
    this.takenSeats = this.takenSeats.filter(seat => seat !== freed);
    this.refresh();
  }
}
