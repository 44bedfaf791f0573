/*
 * Plays the march of a mecha along a way of places towards a monster, with the blow at its end and
 * the return. A run or a kill goes through playMarch, which sends the request and holds isMarching
 * while the animation plays; pages that arrive meanwhile are dropped, so place stays where the
 * march began. Afterwards a fresh page sets health, models and position again. The same page also
 * feeds the world map, and fightNextCb switches between the two faces and their countdowns.
 */
import { EventPage } from '@game/client/handle/layerScript/Activity/kit/EventPage';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { showOnly } from '@game/client/util/Components/showOnly';
import type { Course } from '@game/client/util/Components/turn/playTurn';
import { request, type Request } from '@game/client/util/Components/turn/request';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { conveTimeToZh } from '@game/client/util/pure/durations';
import { setTargetByUrl } from '@game/client/util/pure/nodes';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { open } from '@game/client/util/shorthands';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import {
  buildProto,
  CmdCode,
  type MechaCost,
  type MechaMonsterInfoPageRes,
  type MechaRunRes,
} from '@game/common/proto';
import {
  act,
  Animation,
  bind,
  clamp,
  type ClickEvent,
  events,
  Label,
  Node,
  Prefab,
  ProgressBar,
  Skeleton,
  Sprite,
} from '@game/engine';
import { MeChaConfig, MeChaSubMsgMap, MeChaSubViewEnum, option } from './MeChaData';
import { FightFace, MeChaWorldMap } from './MeChaWorldMap';

const { event, subViewConfing } = MeChaConfig;

/**
 * In the order they play: the monster shakes for 0.3 seconds, the number rises for 0.35 and fades
 * for 0.5. The fall is kept for a monster with no health left.
 */
const HIT = {
  shake: act.sequence(act.rotateTo(0.15, -15), act.rotateTo(0.15, 0)),
  rise: act.parallel(act.moveBy(0.35, { x: 0, y: 80 }), act.scaleTo(0.35, 1.2)),
  fade: act.fadeOut(0.5),
  fall: act.parallel(act.rotateTo(0.6, -70), act.fadeOut(0.6)),
};
/** Seconds for each place on the way back to one, and for the whole way to the start. */
const RETURN = { perPlace: 0.16, toStart: 1 };

/** What a march comes to. */
interface Blow {
  damage: number;
  remainHp: number;
  /** The place that the mecha returns to. Without one, it is the start. */
  end?: number;
}

/** The buttons' custom data. */
export const FightButton = { packs: '1', kill: '2', run: '3', runAll: '4' } as const;

/** The march against the monster, and the map of where it is. */
export class MeChaFight extends EventPage<MechaMonsterInfoPageRes> {
  myTotalCount = bind(AwardIconComponent);
  msCost = bind(AwardIconComponent);
  runTotalCount = bind(AwardIconComponent);
  runCost = bind(AwardIconComponent);
  allCost = bind(AwardIconComponent);
  monsterHp = bind(ProgressBar);
  monsterHpLab = bind(Label);
  /** Goes aside while the mecha moves. */
  mechaHp = bind(Animation);
  /** Its origin is the start of the way. */
  mecha = bind(Node);
  monster = bind(Node);
  /** Its children are the places of the way; the last is the monster's. */
  attackWayNode = bind(Node);
  /** Their markers, each with an "icon" and, for when it is lit, an "icon2". */
  placesNode = bind(Node);
  mask = bind(Node);
  attackEff = bind(Prefab);
  hp = bind(Prefab);
  monsterHead = bind(Sprite);
  fightView = bind(Node);
  worldMapView = bind(MeChaWorldMap);
  leftTime = bind(Label);

  protected page = MeChaSubMsgMap[MeChaSubViewEnum.BWZZ];
  protected override isLoginMsg = false;
  protected override afterTurn = [CmdCode.MECHA_MONSTER_INFO_PAGE, CmdCode.MECHA_MAIN_PAGE];

  /**
   * Places run from 0, the start, to 6, where the monster stands. A march that reaches 6 or beyond
   * becomes a strike.
   */
  private readonly monsterIndex = 6;
  /**
   * Seconds for one place. Walking and lighting the markers both use it, so they keep the same
   * pace.
   */
  private _moveOneGirdTime = 0.2;
  private _mechaRole?: Node;
  private _monsterRole?: Node;
  /**
   * The monster whose model is shown or being loaded. With -1 the next page loads a model,
   * whatever its id.
   */
  private _currentMonsterID = -1;
  /**
   * While true, setData ignores pages and showMecha leaves the model where it is.
   */
  private isMarching = false;

  /** Where the mecha stands, and never off the way: its walk would have no end. */
  private get place(): number {
    return clamp(this.data?.currentPos ?? 0, 0, this.monsterIndex);
  }

  set ActTime(seconds: number) {
    const { hour_str, min_str, second_str } = conveTimeToZh(seconds);
    this.leftTime.string = `${hour_str}小时${min_str}分${second_str}秒后怪物逃离`;
    this.worldMapView.ActTime = seconds;
  }

  set MonsterHp(hp: number) {
    const total = this.data?.totalHp ?? 0;
    // Before a page, or with a total of 0, the division is by 1, so the bar gets a number and not
    // NaN.
    this.monsterHp.progress = hp / (total || 1);
    this.monsterHpLab.string = `${hp}/${total}`;
  }

  override onLoad(): void {
    super.onLoad();
    events.on(event.FIGHT_NEXT, this.fightNextCb, this);
  }

  /** A march that is out of sight is over. */
  override onDisable(): void {
    // Without this, a march cut short by hiding the view could leave the flag set, and each later
    // page would be dropped.
    this.isMarching = false;
    this._mechaRole?.stopAllActions();
  }

  /** What comes in the middle of a march is out of date by its end, when the page is asked for again. */
  override setData(page: MechaMonsterInfoPageRes): void {
    if (!this.isMarching) super.setData(page);
  }

  clickBtnCb(_event: ClickEvent, button: string): void {
    if (button === FightButton.packs) open(subViewConfing.KILL_GIFT);
    if (button === FightButton.kill) this.kill();
    if (button === FightButton.run) this.run(buildProto.MechaRun.ONE_THROW);
    if (button === FightButton.runAll) this.run(buildProto.MechaRun.ALL_FUEL);
  }

  fightNextCb(face: FightFace): void {
    const isMap = face === FightFace.MAP;
    // The faces are switched before the check for data, so this works without a page too; the
    // countdown then waits for initView to call again.
    this.fightView.active = !isMap;
    this.worldMapView.node.active = isMap;
    if (!this.data) return;
    const { mapPage, remainSeconds } = this.data;
    // The page's seconds are as old as the page. With 600 left on a page that came 45 seconds ago,
    // the count starts at 555. Map and fight each have their own time.
    const left = (isMap ? (mapPage?.remainSeconds ?? 0) : remainSeconds) - this.age;
    this.countDown(Math.max(0, left), seconds => (this.ActTime = seconds));
  }

  protected initView(page: MechaMonsterInfoPageRes): void {
    const { showMap, mapPage, killCost, runCost, currentHp } = page;
    // Comes first as it starts the countdown for the face that the page asks for.
    this.fightNextCb(showMap ? FightFace.MAP : FightFace.FIGHT);
    if (showMap && mapPage) this.worldMapView.initView(mapPage);
    showAmount(this.myTotalCount, killCost, 'myCount');
    showAmount(this.msCost, killCost, 'count');
    showAmount(this.runTotalCount, runCost, 'myCount');
    showAmount(this.runCost, runCost, 'count');
    // Running with all the fuel costs all that is held, so this cell repeats the held amount and
    // not the price.
    showAmount(this.allCost, runCost, 'myCount');
    this.MonsterHp = currentHp;
    void this.showMecha(page);
    void this.showMonster(page.monsterId);
  }

  /**
   * The blow is put together here and not read from the reply: the damage is all the health on the
   * page, and none remains. With no end given, the mecha goes back to the start.
   */
  private kill(): void {
    const { killCost, currentHp = 0 } = this.data ?? {};
    if (!killCost) return;
    this.playMarch(option(buildProto.MechaOperation.KILL), {
      cost: { ...killCost, held: killCost.myCount, onShort: offerPacks },
      show: () => this.strike(this.place, { damage: currentHp, remainHp: 0 }),
    });
  }

  /** The server judges whether there is enough fuel. */
  private run(type: number): void {
    const sent = request(
      CmdCode.MECHA_RUN,
      buildProto.MechaRunRes,
      buildProto.MechaRunReq,
      { type },
      {
        onGameChannel: true,
        // Awards count only for a march that hurt the monster; for one that stops on the way the
        // list is empty.
        awardsOf: ({ damage, awards }) => (damage > 0 ? awards : []),
      },
    );
    this.playMarch(sent, { show: run => this.gotoCb(run) });
  }

  /**
   * Takes show out of the course and wraps it, so that the flag is up exactly as long as the
   * animation. The main view answers the event by asking for the red points.
   */
  private playMarch<Reply>(sent: Request<Reply>, { show, ...course }: Course<Reply>): void {
    void this.play<Reply>(sent, {
      ...course,
      shield: this.mask,
      show: async reply => {
        events.emit(event.UPDATE_RP);
        this.isMarching = true;
        await show?.(reply);
        this.isMarching = false;
      },
    });
  }

  /** Moves on, or as far as the monster and strikes it. */
  private async gotoCb({ type, step, damage, remainHp, end }: MechaRunRes): Promise<void> {
    // The page still tells the place before the march, as later ones are held off.
    const from = this.place;
    if (type === buildProto.MechaRun.ONE_THROW) await this.spinWheel(step);
    // From 2 with a step of 3 the mecha just moves to 5. From 4 with the same step it would be at
    // 7, past the monster's 6, so it strikes instead.
    if (from + step < this.monsterIndex) return this.move(from, from + step);
    // Stops one short, since the monster's own marker isn't lit on the way.
    this.lightWay(from, this.monsterIndex - 1);
    // Only a march with all the fuel ends at a place the server names; a single throw that strikes
    // goes back to the start.
    return this.strike(from, { damage, remainHp, end: type === buildProto.MechaRun.ALL_FUEL ? end : undefined });
  }

  /** Ends with the wheel, also when that doesn't load. */
  private spinWheel(result: number): Promise<void> {
    return new Promise(resolve => {
      // Listens before the wheel opens, so its end can't be missed. Either path may settle the
      // promise, and a second resolve changes nothing.
      events.once(event.LOTTLY_OVER, resolve, this);
      void PopLayerManger.popView(subViewConfing.LOTTLY, { result }).then(() => resolve());
    });
  }

  private async move(from: number, to: number): Promise<void> {
    // The health display is out of the way before the first step; its way back is not awaited and
    // plays during the walk.
    await this.mechaHp.perform('n20');
    this.lightWay(from, to);
    this.mechaHp.play('n20back');
    await this.walkTo(to, (to - from) * this._moveOneGirdTime);
  }

  private async strike(from: number, { damage, remainHp, end }: Blow): Promise<void> {
    const model = this._mechaRole;
    const { action } = MeChaConfig.getMeChaInfoByID(this.data?.mechaId ?? 0);
    // Without a model or an action there is nothing to play, and the march ends at once.
    if (!model || !action) return;
    const body = model.component(Skeleton);
    // The sign turns the mecha: negative for the way back, positive again once it has arrived. The
    // size is that of the monster's scale, or 1 without a monster.
    const facing = Math.abs(this._monsterRole?.scaleX ?? 1);
    await this.walkTo(this.monsterIndex, (this.monsterIndex - from) * this._moveOneGirdTime);
    // The clip is started but not awaited yet, so that the hit can fall in the middle of it, after
    // delaytime. Awaiting it here would show the damage only when the blow is over.
    const attack = body.perform(action.attack);
    await this.wait(action.delaytime);
    // Not awaited: the number rises while the mecha finishes its clip and turns back.
    if (damage > 0) void this.showDamage(damage, remainHp);
    await attack;
    body.setAnimation(0, action.idle, true);
    model.scaleX = -facing;
    // Back to place 4 takes 0.16 * (6 - 4 + 1) = 0.48 seconds. Without an end the whole way takes
    // 1 second.
    const seconds = end === undefined ? RETURN.toStart : RETURN.perPlace * (this.monsterIndex - end + 1);
    await this.walkTo(end ?? 0, seconds);
    model.scaleX = facing;
    this.lightPlace(end ?? 0);
  }

  private async showDamage(damage: number, remainHp: number): Promise<void> {
    // Held in a local, as a new page may put another model in the field during the waits below.
    const target = this._monsterRole;
    if (!target) return;
    // The next monster may be of the same kind, and comes with a model of its own.
    if (remainHp === 0) this._currentMonsterID = -1;
    MusicManger.playEffectAt('fish/MeCha/hit');
    void this.showHit();
    await target.perform(HIT.shake);
    const number = this.monster.addChild(this.hp.instantiate());
    number.component(Label).string = `-${damage}`;
    await number.perform(HIT.rise);
    await number.perform(HIT.fade);
    number.destroy();
    // The bar drops after the number has faded, about 1.15 seconds after the hit.
    this.MonsterHp = remainHp;
    if (remainHp === 0) target.run(HIT.fall);
  }

  private async showHit(): Promise<void> {
    const effect = this.monster.addChild(this.attackEff.instantiate());
    await effect.component(Skeleton).perform('animation');
    effect.destroy();
  }

  private wayPoint(place: number) {
    const points = this.attackWayNode.children;
    // A place beyond the last child takes the last one's position. There has to be at least one
    // child.
    return (points[place] ?? points[points.length - 1]).position;
  }

  private async walkTo(place: number, seconds: number): Promise<void> {
    // Without a model this is over at once, and the seconds are not waited for.
    await this._mechaRole?.perform(act.moveTo(seconds, this.wayPoint(place)));
  }

  /** One after another. */
  private lightWay(from: number, to: number): void {
    if (from === to) this.lightPlace(to);
    else
      for (let place = from; place <= to; place++)
        this.scheduleOnce(() => this.lightPlace(place), (place - from + 1) * this._moveOneGirdTime);
  }

  private lightPlace(lit: number): void {
    // Sets all the markers each time, so the one lit before goes out by itself.
    this.placesNode.children.forEach((marker, place) => showOnly(marker, place === lit ? 'icon2' : 'icon'));
  }

  /** A new page may have moved it, as when the monster has escaped. */
  private async showMecha({ mechaId, currentPos }: MechaMonsterInfoPageRes): Promise<void> {
    await this.loadMecha(mechaId);
    // Checked after the load, since a march may have begun meanwhile and would be pulled back to
    // the page's place.
    if (!this._mechaRole || this.isMarching) return;
    this._mechaRole.position = this.wayPoint(currentPos);
    this.lightPlace(currentPos);
  }

  private async loadMecha(id: number): Promise<void> {
    const { prefab } = MeChaConfig.getMeChaInfoByID(id);
    // The model is loaded once and kept; later pages only move it.
    if (this._mechaRole || !prefab) return;
    const model = await this.loadPreToNode(prefab);
    // Two pages close together may both start a load. The first to finish stays, and the other's
    // model is destroyed.
    if (!model || this._mechaRole) return model?.destroy();
    model.name = 'mechaRole';
    this._mechaRole = this.mecha.addChild(model);
  }

  private async showMonster(id: number): Promise<void> {
    if (id === this._currentMonsterID) return;
    // Noted before the load, so a second page with the same monster doesn't load it again.
    this._currentMonsterID = id;
    const { prefab, icon } = MeChaConfig.getMonsterInfoByID(id);
    void setTargetByUrl({ url: icon, target: this.monsterHead.node }, this);
    const model = await this.loadPreToNode(prefab);
    // Another monster, or a kill that reset the id, may have come during the load; then this model
    // is out of date and goes. The old one stays in view until its successor is ready.
    if (!model || id !== this._currentMonsterID) return model?.destroy();
    this._monsterRole?.destroy();
    this._monsterRole = this.monster.addChild(model);
    model.name = `monster_${id}`;
  }
}

function showAmount(cell: AwardIconComponent, cost: MechaCost | null, which: 'count' | 'myCount'): void {
  // Without a cost the cell keeps what it showed.
  if (cost) cell.setIconCustomCount(cost.id, `x${getNumStrKeepPointTwo(cost[which])}`);
}

function offerPacks(): void {
  void ResourceLoadUtil.openTips({ str: '道具不足', okCall: () => open(subViewConfing.KILL_GIFT) });
}
