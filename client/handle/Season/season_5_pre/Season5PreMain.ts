/*
 * Frames the province war's tabs and runs the things they share: the remaining time, the rules,
 * and the barrage of army orders. Server messages are passed on from here, progress as a local
 * event and the rules as a view. Orders for the barrage go into one queue, filled by live notices
 * and by the list fetched once at the start, and a short timer hands them to lanes that are free.
 * The time comes from the map tab, which emits it with every page.
 */
import { countDown } from '@game/client/util/Components/time/countDown';
import { ActivityBaseLayerComponent } from '@game/client/util/Components/tabs/ActivityBaseLayerComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { LocalDataManager } from '@game/client/util/LocalDataManager';
import { converSecondTime, delayTime } from '@game/client/util/math/time';
import { open } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type SeasonJiuZhouBarrage } from '@game/common/proto';
import { act, bind, type ClickEvent, events, Label, Node } from '@game/engine';
import { Season5PreConfig, Season5PreViewEnum } from './Season5PreData';
import { Season5PreSubMsgMap } from './Season5PreSubMsgMap';

const { event, getPlaceInfoByID, getShowNameByCamp, subViewConfig } = Season5PreConfig;
const TICK_SECONDS = 0.1;
const BETWEEN_ENTRIES_MS = 800;
/** What the two faces of the barrage's switch do. */
export const Barrage = { TURN_ON: '0', TURN_OFF: '1' } as const;

/** The province war: its map, packs and ranks, with the camps' army orders running across the top. */
export class Season5PreMain extends ActivityBaseLayerComponent {
  actTime = bind(Label);
  /** Each child is a lane, whose first child moves. */
  pmdNode = bind(Node);
  pmdSwitchNode = bind(Node);
  override defaultTag: number = Season5PreViewEnum.JZFY;

  protected override msgMap = Season5PreSubMsgMap;
  protected override isLoginMsg = false;
  protected override activityOverText = '赛季已结束';
  protected override switchTagEventName = event.SEASON5SWITCHVIEW;

  /**
   * Orders that wait for a lane, oldest first. They are taken out as they start to move.
   */
  private readonly _pmdMsg: SeasonJiuZhouBarrage[] = [];
  private readonly _pos = { r: 799, l: -1440 };
  private readonly _moveT = 10;
  private readonly _pmdKey = '_SEASON5PMDSWITCH_';

  set ActTime(seconds: number) {
    this.actTime.string = seconds > 0 ? `活动剩余:${converSecondTime(seconds, 'd天%h')}小时` : '活动已结束';
  }

  override onLoad(): void {
    super.onLoad();
    this.listen(CmdCode.SEASON_JZFYQ_PROGRESS_CHANGE, buildProto.SeasonJiuZhouProgressResp, progress =>
      events.emit(event.PROGRESS_CHANGE, progress),
    );
    this.listen(CmdCode.SEASON_JZFYQ_RULE_PAGE, buildProto.SeasonJiuZhouRuleResp, ({ rule }) =>
      open(subViewConfig.RULE, rule),
    );
    this.listen(CmdCode.SEASON_JZ_ARMY_NOTICE, buildProto.SeasonJiuZhouBarrage, order => {
      // `playerCamp` is what the map's page last told, so orders of other camps are dropped here.
      if (order.camp === Season5PreConfig.playerCamp) this._pmdMsg.push(order);
    });
    events.on(event.SEASON5PRE_ACTTIME, this.setActTime, this);
    this.schedule(this.timer, TICK_SECONDS);
    void this.queueFormerOrders();
    // With nothing stored yet the barrage starts switched on.
    this.setPdmSwitch((LocalDataManager.getValueByKey(this._pmdKey) ?? '1') === '1');
  }

  clickRuleCb({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    this.sendGameMsg(CmdCode.SEASON_JZFYQ_RULE_PAGE);
  }

  setActTime(seconds: number): void {
    countDown(this, { from: seconds, show: left => (this.ActTime = left) });
  }

  /** Every free lane takes the next order. */
  timer(): void {
    for (const lane of this.pmdNode.children) {
      const [text] = lane.children;
      // The lane is tested before the shift, so an order leaves the queue only when a lane can
      // show it. A busy lane or an empty queue both end in the `continue`.
      const order = text.actionCount === 0 && this._pmdMsg.shift();
      if (!order) continue;
      text.active = true;
      lane.getComponentsInChildren(Label)[0].string = textOf(order);
      // Back to the right edge, then left from 799 to -1440: 2239 units in 10 seconds, about 224 a
      // second. Until that move ends the lane counts as busy.
      text.x = this._pos.r;
      text.run(act.moveTo(this._moveT, { x: this._pos.l, y: text.y }));
    }
  }

  setPdmSwitch(isOn: boolean): void {
    // Stored as "1" or "0", the form in which `onLoad` reads it back.
    LocalDataManager.setValueByKey(this._pmdKey, isOn ? '1' : '0');
    this.pmdSwitchNode.get('open').active = isOn;
    this.pmdSwitchNode.get('close').active = !isOn;
    this.pmdNode.active = isOn;
  }

  onPmdSwitch(_event: ClickEvent, customData: string): void {
    // Anything but "1" turns the barrage on.
    this.setPdmSwitch(customData !== Barrage.TURN_OFF);
  }

  protected override switchTagDelegate(_tag: Node, index: number): void {
    this.defaultTag = index;
    this.pmdSwitchNode.active = index === Season5PreViewEnum.JZFY;
    this.setPdmSwitch(index === Season5PreViewEnum.JZFY);
  }

  /** Once, since later ones come by themselves. */
  private async queueFormerOrders(): Promise<void> {
    const { barrages } = await this.fetchGameData(CmdCode.SEASON_JZ_Barrage_LIST, buildProto.SeasonJiuZhouBarrageList);
    for (const order of barrages) {
      // One order joins every 800 ms, so the former ones don't fill all lanes in a single burst.
      // The view may be gone after such a wait, hence the check before the push.
      await delayTime(BETWEEN_ENTRIES_MS);
      if (!this.isValid) return;
      this._pmdMsg.push(order);
    }
  }
}

/**
 * For camp 2 with `attack` set, the line begins with 蜀阵营 and calls for 进攻; without it, for 防守. It
 * stands below the class, but is first called by the timer, when the module has long been loaded.
 */
const textOf = ({ camp, nickname, attack, placeId }: SeasonJiuZhouBarrage) =>
  `${getShowNameByCamp(camp).zh}阵营${nickname}发布军令，号召一起${attack ? '进攻' : '防守'}${getPlaceInfoByID(placeId).cityName}！`;
