/*
 * Draws prizes from the cells of a tower's floor, one or ten at a time, and shows a draw as a
 * flower thrown by the hero. `initView` fills the floor from the page; `checkLookFlowerProp` sends
 * a draw through `play`, whose reply goes to `showDraw` for the highlight, the flower and the
 * notice of a climb. The throw takes its hero from the page's data, so `icon` has to match the
 * order of the two tables of positions.
 */
import { AnimationUtil } from '@game/client/util/Components/animation/AnimationUtil';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import type { Cost } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { Effect } from '@game/client/util/sound/Effect';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { buildProto, CmdCode, type HzyyhDldkLotResp, type HzyyhDldkPageResp } from '@game/common/proto';
import { act, bind, bindAll, Label, Node, type Point, random, Skeleton, Sprite, SpriteFrame } from '@game/engine';
import { Activity448Config, Activity448SubMsgMap, Activity448ViewEnum } from './Activity448Data';
import { FlowerDrawPage } from './FlowerDrawPage';

/**
 * The values are numbers of draws, and the reply's `type` is compared with `all` to tell a series
 * from a single draw.
 */
const DRAWS = { one: 1, all: 10 };
/**
 * `lightT` is the flight and `dt` the fade, both in seconds; `offset` is how far above the hero
 * the curve is pulled.
 */
const _actionConfig = { lightT: 1, offset: 500, dt: 0.5, lotterySpeed: 0.1 };
const LAPS = [4, 5, 6];
/** Where the flower of ten draws goes. */
const MIDDLE = { x: -143.748, y: -12.202 };
const ABOVE_CELL = 30;

/** By hero, from 1: where they stand, and where the flower leaves their hand. */
const _heroPos = [
  { x: 166.062, y: -36.21 },
  { x: 168.456, y: -22.748 },
  { x: 154.287, y: -3.264 },
  { x: 186.694, y: -44.233 },
  { x: 161.479, y: -23.603 },
];
/**
 * Keeps the order of `_heroPos`, as both are read at `icon` - 1.
 */
const _huaPos = [
  { x: 173.041, y: -22.748 },
  { x: 168.001, y: -5.326 },
  { x: 193.216, y: -16.787 },
  { x: 153.101, y: 4.99 },
  { x: 155.393, y: -24.81 },
];

/** A draw that leads up a tower: a hero throws a flower at one of the floor's cells. */
export class Activity448LotteryDgldk extends FlowerDrawPage<HzyyhDldkPageResp> {
  p_clearAward = bind(Node);
  p_leveUpFloorAward = bind(Node);
  p_currentFloorLb = bind(Label);
  p_currentFloorLb1 = bind(Label);
  p_upFloorLb = bind(Label);
  /** Its children are the cells' plates, each with "award" and "select". */
  p_awardNode = bind(Node);
  /** A plain cell, and one that leads up; the same for the plates. */
  p_spfAry = bindAll(SpriteFrame);
  p_guanziSpfAry = bindAll(SpriteFrame);
  p_buyBtn = bind(Node);
  p_hua = bind(Node);
  p_hero = bind(Sprite);
  /** These nodes appear once the curtain has opened. */
  p_lianzi = bindAll(Node);
  p_lianziSk = bind(Skeleton);

  protected draws = DRAWS;
  protected page = Activity448SubMsgMap[Activity448ViewEnum.DLHK];
  protected override afterTurn = [CmdCode.HZYYH_DLDK_PAGE, CmdCode.HZYYH_MAIN_PAGE];

  override onEnable(): void {
    MusicManger.playEffectById(Effect.ACTIVITY_448_OPENDK);
    void this.openCurtain();
  }

  protected override initView(data: HzyyhDldkPageResp): void {
    super.initView(data);
    const { level, icon, levelList } = data;
    void this.loadSpriteFrame(`fish/activity/448/anim/${icon}`, this.p_hero);
    // An `icon` outside 1 to 5 falls back to the first hero's place.
    this.p_hero.node.position = _heroPos[icon - 1] ?? _heroPos[0];
    this.p_currentFloorLb.string = `第${level}层`;
    this.p_currentFloorLb1.string = String(level);
    const { passAwards = [], lotAwards = [], up = [] } = levelList.at(0) ?? {};
    GameUtil.setAwardIconComponent(this.p_clearAward.children, passAwards);
    this.p_awardNode.children.forEach((plate, index) => {
      // 1 for a cell that leads up, else 0, also where `up` has no entry. It picks from both lists
      // of sprites, so the two must keep the same order.
      const kind = Number(Boolean(up[index]));
      const cell = plate.get('award', AwardIconComponent);
      cell.setIcon(lotAwards[index]?.id, lotAwards[index]?.count);
      cell.node.component(Sprite).spriteFrame = this.p_spfAry[kind];
      plate.component(Sprite).spriteFrame = this.p_guanziSpfAry[kind];
    });
    this.showLift(data);
  }

  protected checkLookFlowerProp(param: number, cost: Cost): void {
    void this.play(
      request(CmdCode.HZYYH_DLDK_OPT, buildProto.HzyyhDldkLotResp, buildProto.CmOneIntParamReq, { param }),
      { cost, show: reply => this.showDraw(reply) },
    );
  }

  private showLift({ lbId, lbUp, lbState }: HzyyhDldkPageResp): void {
    const pack = GameUtil.getGiftPackPropInfo(lbId);
    this.p_upFloorLb.string = String(lbUp);
    this.p_leveUpFloorAward.active = lbUp !== 0;
    if (pack) GameUtil.setAwardIconComponent(this.p_leveUpFloorAward.children, pack.awards);
    // Gone once `lbState` is 1, since the pack can be bought a single time.
    this.p_buyBtn.active = lbState !== 1;
    const img = SPECIALSHOPICONPATH.activity448;
    GameUtil.setBuyPackgeGiftBtnB(this.p_buyBtn, lbId, { currentBuyCnt: lbState, maxBuyCnt: 1, img });
  }

  private async openCurtain(): Promise<void> {
    // Made transparent at once, so that the nodes don't show before the curtain's animation has
    // ended and the fade-in begins.
    for (const node of this.p_lianzi) node.opacity = 0;
    await this.p_lianziSk.perform('animation1');
    for (const node of this.p_lianzi) node.run(act.fadeIn(1));
  }

  private async showDraw({ type, index, up }: HzyyhDldkLotResp): Promise<void> {
    MusicManger.playEffectById(Effect.ACTIVITY_448_LOTTERY);
    const isSeries = type === DRAWS.all;
    // A single draw runs the light round to its cell first. A series has no one cell to stop at,
    // so its flower goes straight to the middle and `index` isn't used.
    if (!isSeries) await this.runHighlight(index);
    await this.playHua(isSeries ? MIDDLE : this.p_awardNode.children[index].position);
    if (up > 0 && this.data) await PopLayerManger.popView(Activity448Config.SubView.DLDKNIMTIPS, this.data);
  }

  private runHighlight(index: number): Promise<void> {
    const cells = this.p_awardNode.children;
    // Turns the helper's callback into a promise: `showDraw` throws the flower only after
    // `overCall` has come.
    return new Promise(overCall =>
      AnimationUtil.instance.playCircleAnim2(this, index, cells, random.pick(LAPS), _actionConfig.lotterySpeed, {
        overCall,
        soundId: Effect.LOTTERY1,
      }),
    );
  }

  private async playHua({ x, y }: Point): Promise<void> {
    const hero = (this.data?.icon ?? 1) - 1;
    const { lightT, offset, dt } = _actionConfig;
    // For hero 1 the curve is led by (166.062, -36.21) and then (66.062, 463.79), 100 to the left
    // and 500 up, before it comes down on the target.
    const [from, above] = [_heroPos[hero], { x: _heroPos[hero].x - 100, y: _heroPos[hero].y + offset }];
    // One node serves throw after throw, and a throw leaves it at half size, turned by 45 and
    // faded out, so these values are set anew.
    Object.assign(this.p_hua, { active: true, position: _huaPos[hero], scale: 1, angle: 0, opacity: 255 });
    await this.p_hua.perform(
      act.sequence(
        act.parallel(
          act.bezierTo(lightT, [from, above, { x, y: y + ABOVE_CELL }]),
          act.scaleTo(lightT, 0.5),
          act.rotateTo(lightT, 45),
        ),
        act.fadeOut(dt),
      ),
    );
    this.p_hua.active = false;
  }
}
