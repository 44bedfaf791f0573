import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BASIC_CANNON } from '@game/common/data/cannons';
import { buildProto, type GameServerEnterRoomResp } from '@game/common/proto';
import {
  bind,
  bindAll,
  bindOptional,
  type EventListener,
  events,
  type EventsWith,
  Label,
  Node,
  type Point,
  ProgressBar,
  Sprite,
  SpriteFrame,
} from '@game/engine';
import { layers } from '../layers';
import type { CannonLayer } from './CannonLayer';
import type { ForChair } from './seatEvents';

/** What a seat is made of and who sits on it: the prefab's parts, and what the seats layer sets before it adds the seat. */
export abstract class SeatState extends WebsocketComponent {
  vipImage = bindAll(SpriteFrame);
  // Pairs: the bottom panel's, then the top panel's.
  headSprite = bindAll(Sprite);
  headBorderSprite = bindAll(Sprite);
  levelLabel = bindAll(Label);
  nickNameLabel = bindAll(Label);
  vipSprite = bindAll(Sprite);
  scoreLabel = bindAll(Label);
  levelProgressBar = bindAll(ProgressBar);
  bottomInfoNode = bind(Node);
  topInfoNode = bind(Node);
  cannonNode = bind(Node);
  cannonMultipleLabel = bindOptional(Label);
  p_bankRuptcy = bind(Node);

  private _chairId = -1;
  private _bIsTop = false;
  private _isAndroid = false;
  private _nCannonType: number = BASIC_CANNON;
  private _nCannonLevel = 1;
  private _nCannonStage = 1;
  private _nWingType: number | null = 0;
  private _enterRoomResp = buildProto.GameServerEnterRoomResp.create({});

  get chairId(): number {
    return this._chairId;
  }

  set chairId(value: number) {
    this._chairId = value;
  }

  /** The other player's seat. */
  get bIsTop(): boolean {
    return this._bIsTop;
  }

  set bIsTop(value: boolean) {
    this._bIsTop = value;
  }

  /** A robot, whose hits this client reports. */
  get isAndroid(): boolean {
    return this._isAndroid;
  }

  set isAndroid(value: boolean) {
    this._isAndroid = value;
  }

  get nCannonType(): number {
    return this._nCannonType;
  }

  set nCannonType(value: number) {
    this._nCannonType = value || BASIC_CANNON;
  }

  /** The barrel level: 0, 1 or 2. */
  get nCannonLevel(): number {
    return this._nCannonLevel;
  }

  set nCannonLevel(value: number) {
    this._nCannonLevel = value;
  }

  get nCannonStage(): number {
    return this._nCannonStage;
  }

  set nCannonStage(value: number | undefined) {
    this._nCannonStage = value || 1;
  }

  /** Null once the wing is taken off. */
  get nWingType(): number | null {
    return this._nWingType;
  }

  set nWingType(value: number | null) {
    this._nWingType = value;
  }

  get enterRoomResp(): GameServerEnterRoomResp {
    return this._enterRoomResp;
  }

  set enterRoomResp(value: GameServerEnterRoomResp) {
    this._enterRoomResp = value;
  }

  /** The index of this seat in the pairs. */
  get side(): number {
    return Number(this._bIsTop);
  }

  /** The root of this side's panel. */
  get m_nInfo(): Node {
    return this._bIsTop ? this.topInfoNode : this.bottomInfoNode;
  }

  /** The angles at which barrel and base rest. */
  get m_iCannonRotation(): number {
    return this._bIsTop ? -90 : 90;
  }

  get m_iCannonBaseRotation(): number {
    return this._bIsTop ? 180 : 0;
  }

  /** Where the seat stands on the screen. */
  get anchorPosition(): Point {
    return (this.node.parent ?? this.node).position;
  }

  get _cannonLayer(): CannonLayer | null {
    return layers.cannons();
  }

  // ---- Listening. A handler runs on its owner, and a seat that was replaced in this frame hears nothing more.

  hear<Name extends string>(name: Name, handler: EventListener<Name>, owner: object = this): void {
    events.on(name, (...args) => this.isValid && handler.apply(owner, args), this);
  }

  /** Only when the event is about this chair, which its record names. */
  hearChair<Name extends EventsWith<[Partial<ForChair>]>>(
    name: Name,
    handler: EventListener<Name>,
    owner: object = this,
  ): void {
    this.hear(name, (...args) => args[0]?.chairId === this._chairId && handler.apply(owner, args));
  }

  /** Only when the event is about this chair, which is its first argument. */
  hearChairFirst(
    name: EventsWith<[chairId: number, flag?: boolean]>,
    handler: (flag?: boolean) => unknown,
    owner: object = this,
  ): void {
    this.hear(name, (chairId: number, flag?: boolean) => chairId === this._chairId && handler.call(owner, flag));
  }
}
