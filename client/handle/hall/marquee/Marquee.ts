import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { MySdk } from '@game/client/sdk/MySdk';
import { MESSAGE_TYPE } from '@game/client/util/CheckUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { MessageConfig } from '@game/client/util/records/sessionShapes';
import { parseJson } from '@game/common/parseJson';
import { type BroadcastMessage, type BroadcastNews, buildProto, CmdCode } from '@game/common/proto';
import { clock, escapeMarkup } from '@game/engine';
import type { HallPrefabNodes } from '../screen/HallPrefabNodes';
import { session } from '../shorthands';
import { SCROLL_SECONDS, SystemMessageScript } from './SystemMessageScript';

const TICK_SECONDS = 2;
const NEWS_FOR_EVERYBODY = 2;

const numberFor = (key: string) => parseInt(GameUtil.getValForKey(key), 10) || 0;

/** Gathers the broadcast texts, and sends them through the hall's bar one at a time. */
export class Marquee {
  private readonly _msgArray: string[] = [];
  private _bMsgEnd = true;
  private _last_broadcast_room_message_time = -1;
  private wasLastConfigured = false;

  constructor(private readonly screen: HallPrefabNodes) {}

  hearBroadcasts(): void {
    const { screen } = this;
    screen.listen(CmdCode.COORDINATIONSERVER_SERVER_MESSAGE, buildProto.BroadcastNews, news => this.onNews(news));
    screen.listen(CmdCode.PAO_MA_DENG_MESSAGE, buildProto.BroadcastMessage, line => this.newPaoMaDengMessage(line));
  }

  start(): void {
    setMessageConfig();
    const bar = this.screen.sysMsgNode.addChild(this.screen.sysMsgPre.instantiate()).get('.', SystemMessageScript);
    this._msgArray.push(`欢迎来到${MySdk.ins.getApplicationName() ?? ''}游戏中心!`);
    this.screen.schedule(() => this.messageTimer(bar), TICK_SECONDS);
    this.messageTimer(bar);
  }

  private onNews({ messagetype, message }: BroadcastNews): void {
    ResourceLoadUtil.closeLoadLayer();
    if (messagetype === NEWS_FOR_EVERYBODY) this._msgArray.push(message);
  }

  private newPaoMaDengMessage(message: BroadcastMessage): void {
    const text = message.msgContent || compose(message);
    if (text) this._msgArray.push(text);
  }

  private messageTimer(bar: SystemMessageScript): void {
    const text = this._bMsgEnd && (this.takeConfiguredText() || this.takeWaitingText());
    if (!text) return;
    this._bMsgEnd = false;
    this.screen.scheduleOnce(() => (this._bMsgEnd = true), SCROLL_SECONDS);
    bar.runNotice(text);
  }

  /** Never twice running while others wait: with a short interval they would never show. */
  private takeConfiguredText(): string {
    const interval = numberFor(ConstantVals.ROOMBROADCAST_MESSAGETIMEINTERVAL);
    const isDue = interval > 0 && this._last_broadcast_room_message_time + interval < clock.now();
    this.wasLastConfigured = isDue && !(this.wasLastConfigured && this._msgArray.length > 0);
    if (!this.wasLastConfigured) return '';
    this._last_broadcast_room_message_time = clock.now();
    return GameUtil.getValForKey(ConstantVals.ROOMBROADCAST_MESSAGESTRING);
  }

  private takeWaitingText(): string | undefined {
    const limit = numberFor(ConstantVals.ROOMBROADCASTMESSAGEMSGLISTLENLIMIT);
    if (limit > 0) this._msgArray.splice(limit);
    return this._msgArray.shift();
  }
}

/** Reads the templates, once in a session. */
function setMessageConfig(): void {
  if (Object.keys(session().messageConfig).length > 0) return;
  const templates = parseJson<MessageConfig>(GameUtil.getValForKey('pao_ma_deng_config'));
  if (templates instanceof Object) session().messageConfig = templates;
}

/** Players choose their names, so nothing that fills a template counts as markup. */
function compose({ msgType, msgParams: [first = '', second = ''], nickname }: BroadcastMessage): string | null {
  const name = escapeMarkup(nickname);
  if (msgType === MESSAGE_TYPE.MALL_EXCHANGE) return GameUtil.concatPrizeConfig(first, name, escapeMarkup(second));
  if (msgType === MESSAGE_TYPE.VIP_LOGIN) return GameUtil.concatVipConfig(first, name);
  return msgType === MESSAGE_TYPE.SYSTEM_MSG ? first : null;
}
