/*
 * Holds the campaign's tabs and passes on what they share: red points, remaining time, rules and
 * the fit button. Tabs don't call it directly; they emit UPDATE_RP, it asks the server, and the
 * reply is spread through events and the shared config. The base class switches tabs by the
 * message map, and each switch asks for the red points again.
 */
import { RoomPlayEvent } from '@game/client/handle/Game/roomPlay/RoomPlayConfig';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ActivityBaseLayerComponent } from '@game/client/util/Components/tabs/ActivityBaseLayerComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { isOn, open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, type ClickEvent, events, Node } from '@game/engine';
import { MeChaConfig, MeChaSubMsgMap, MeChaSubViewEnum } from './MeChaData';

/** The hub of the mecha campaign. */
export class MeChaMainView extends ActivityBaseLayerComponent {
  /** Its children are the tabs' red points. */
  rps = bind(Node);
  fitBtn = bind(Node);

  override defaultTag = MeChaSubViewEnum.BWZZ;
  protected override isLoginMsg = false;
  protected override msgMap = MeChaSubMsgMap;
  protected override switchTagEventName = MeChaConfig.event.CHANGE_TAG;

  override onLoad(): void {
    super.onLoad();
    events.on(MeChaConfig.event.UPDATE_RP, this.requestRpInfo, this);
    this.listen(CmdCode.MECHA_RULE, buildProto.MechaRuleRes, ({ rule }) => {
      if (rule) open(MeChaConfig.subViewConfing.RULE, rule);
    });
    this.listen(CmdCode.MECHA_RP, buildProto.MechaRpRes, ({ remainSeconds, rp }) => {
      // Stored as well as emitted: the event reaches those listening now, and the field can be
      // read later.
      MeChaConfig.actTime = remainSeconds;
      events.emit(MeChaConfig.event.UPDATE_ACTTIME, remainSeconds);
      this.initRp(rp);
    });
    PlatformAPI.instance.fixUIOnStart(ViewConstantVals.MECHA_MAIN.name, this);
  }

  override onDestroy(): void {
    // The main page is asked for as the hub goes.
    this.sendGameMsg(CmdCode.MECHA_MAIN_PAGE);
  }

  requestRpInfo(): void {
    this.sendGameMsg(CmdCode.MECHA_RP);
  }

  /** By tab: 1 when it has something to do. */
  initRp(rp: readonly number[]): void {
    // A tab that the reply has no entry for compares undefined with 1, and its point goes out. One
    // single 1 is enough for the room's own point below.
    this.rps.children.forEach((dot, tab) => (dot.active = rp[tab] === 1));
    events.emit(RoomPlayEvent.RP, rp.includes(1));
  }

  clickHelpCb({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    this.sendGameMsg(CmdCode.MECHA_RULE);
  }

  clickFitCb({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    // The factory page listens for this and decides whether the fit view opens.
    events.emit(MeChaConfig.event.FIT_EVENT);
  }

  protected override switchTagDelegate(_tag: Node, index: number): void {
    this.requestRpInfo();
    // The button belongs to the factory tab alone, and needs the feature switched on too.
    this.fitBtn.active = index === MeChaSubViewEnum.JJGC && isOn('feature_mechafit');
  }
}
