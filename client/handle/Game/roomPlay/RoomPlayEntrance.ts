import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { act, bind, bindOptional, BlockInput, events, Node } from '@game/engine';
import { BADGE_POLLS } from './badgePolls';
import { type RankChange, RoomConfig, RoomPlayEvent, RoomPlayType } from './RoomPlayConfig';

/** The panel of a room's side play. It shares a corner with the task panel, whose host makes it big or small. */
export class RoomPlayEntrance extends WebsocketComponent {
  /** Keeps touches from the room while the panel slides. */
  mask = bind(BlockInput);
  /** The two forms, each with a holder for the host's switch button. */
  bigNode = bind(Node);
  bigSwitchNode = bind(Node);
  smlNode = bind(Node);
  smlSwitchNode = bind(Node);
  /** The exclamation badge. */
  plaint = bindOptional(Node);
  redPoint = bindOptional(Node);

  RoomType = RoomPlayType.NULL;

  /** The first switch only places the panel; the later ones slide it. */
  private first = true;
  private restX = 0;

  get isBig(): boolean {
    return this.bigNode.active;
  }

  set RedPoint(isShown: boolean) {
    if (this.redPoint?.isValid) this.redPoint.active = isShown;
  }

  set Plaint(isShown: boolean) {
    if (this.plaint) this.plaint.active = isShown;
  }

  override onLoad(): void {
    this.restX = this.bigNode.x;
    events.on(RoomPlayEvent.RP, this.setRedPointByState, this);
    events.on(RoomPlayEvent.ToBig, this.toBig, this);
    events.on(RoomPlayEvent.ToSml, this.toSml, this);
  }

  /** At each switch, before the slide. */
  onSwitched(): void {}

  initPlaintSystem(): void {}

  setCurrentRankIndex(_ranks: RankChange): void {}

  setRedPointByState(state: boolean): void {
    this.RedPoint = state;
  }

  /** Asks whether to show the badge. False for a play that has no such poll. */
  requestEntrancePlaintInfo(): boolean {
    const poll = BADGE_POLLS[this.RoomType];
    if (!poll) return false;
    const ranks = poll.ranks();
    WebSocketUtil.sendGameMsg(poll.cmd, poll.request(ranks, ranks.enterIntoRoomTimes++ === 0));
    return true;
  }

  private async toBig(switchButton: Node, showsSwitch: boolean): Promise<void> {
    this.showForm('big');
    switchButton.active = showsSwitch;
    hold(this.bigSwitchNode, switchButton);
    this.onSwitched();
    if (!this.first) await this.slide(-RoomConfig.moveDistance, 0);
    this.comeToRest('big');
    this.bigSwitchNode.active = showsSwitch;
  }

  private async toSml(switchButton: Node): Promise<void> {
    this.smlSwitchNode.active = switchButton.active = true;
    hold(this.smlSwitchNode, switchButton);
    this.onSwitched();
    if (!this.first) await this.slide(0, -RoomConfig.moveDistance);
    this.comeToRest('small');
  }

  /** Moves the big form between two offsets from its place. A slide that another overtakes never ends. */
  private slide(from: number, to: number): Promise<void> {
    const { bigNode, restX } = this;
    this.showForm('big');
    this.bigSwitchNode.active = false;
    this.mask.enabled = true;
    bigNode.stopAllActions();
    bigNode.x = restX + from;
    return bigNode.perform(act.moveTo(RoomConfig.moveTime, { x: restX + to, y: bigNode.y }));
  }

  private comeToRest(form: 'big' | 'small'): void {
    this.first = this.mask.enabled = false;
    this.bigNode.x = this.restX;
    this.showForm(form);
  }

  private showForm(form: 'big' | 'small'): void {
    this.bigNode.active = form === 'big';
    this.smlNode.active = form === 'small';
  }
}

function hold(holder: Node, button: Node): void {
  holder.addChild(button).setPosition(0, 0);
}
