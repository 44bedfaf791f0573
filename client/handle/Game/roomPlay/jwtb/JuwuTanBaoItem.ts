import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { JWTB_ENUM } from '@game/common/data/treasureHunt';
import { buildProto, CmdCode } from '@game/common/proto';
import { act, Animation, bind, events, Node, type Point, Sprite } from '@game/engine';

const ICONS = 'fish/game/roomPlay/jwtb/icon/';
const PICTURES: Partial<Record<JWTB_ENUM, string>> = {
  [JWTB_ENUM.GOLD]: 'icon1',
  [JWTB_ENUM.MERMAN]: 'icon2',
  [JWTB_ENUM.SILVER]: 'icon3',
  [JWTB_ENUM.SKULL]: 'icon4',
};
const BALL = { startsAfter: 1.65, seconds: 0.8 };

/** One cell of the treasure hunt. */
export class JuwuTanBaoItem extends WebsocketComponent {
  icon = bind(Node);
  /** The cover, with the clips "yingbi_fz" and, for a skull, "yingbi_death". */
  display = bind(Node);
  /** Flies from a skull to the hit points. */
  ball = bind(Node);

  PosIndex = -1;
  isUncovered = false;

  /** Whether the cell has been tapped. */
  private _itemState = false;
  private _endPos: Point = { x: 0, y: 0 };

  set HpPos(world: Point) {
    this._endPos = this.node.fromWorld(world);
  }

  /** A cell that got no answer can be tapped again. */
  async clickIconCb(): Promise<void> {
    if (this._itemState) return;
    this._itemState = true;
    const reply = await this.askGameData(
      CmdCode.JU_WU_TAN_BAO_CLICK,
      buildProto.JuWuTanBaoClickRes,
      buildProto.JuWuTanBaoClickReq,
      { pos: this.PosIndex },
    );
    this._itemState = reply?.pos === this.PosIndex;
  }

  /** An unknown kind leaves the cell covered. */
  async setAwardIcon(kind: JWTB_ENUM): Promise<void> {
    const picture = PICTURES[kind];
    if (!picture) return;
    this.isUncovered = this._itemState = true;
    await this.loadSpriteFrame(ICONS + picture, this.icon.component(Sprite));
    if (this.isValid) void this.turnCard(kind);
  }

  async turnCard(kind: JWTB_ENUM): Promise<void> {
    const isSkull = kind === JWTB_ENUM.SKULL;
    events.emit('JWTB_MASK', true);
    if (isSkull) void this.throwBall();
    await this.display.component(Animation).perform(isSkull ? 'yingbi_death' : 'yingbi_fz');
    this.icon.active = true;
    events.emit('JWTB_MASK', false);
    this.display.active = false;
  }

  private async throwBall(): Promise<void> {
    await this.wait(BALL.startsAfter);
    this.ball.active = true;
    await this.ball.perform(act.moveTo(BALL.seconds, this._endPos));
    this.ball.active = false;
    events.emit('JWTB_HP');
  }
}

declare module '@game/engine' {
  interface GlobalEvents {
    JWTB_MASK: [isShown: boolean];
  }
}
