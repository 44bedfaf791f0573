import { GAMECODE } from '@game/common/frame';
import type { Draft, MessageType } from '@game/common/proto';
import type { Player } from '../accounts/Player';

export interface SmallGame {
  serverId: number;
  name: string;
  /** Refuses a player by throwing `turnedAway`. */
  admit?(player: Player): void;
  /** Answers `LITTLE_GAME_SITDOWN`, whose reply differs between the games. A client may ask again. */
  sitDown(player: Player): void;
  /** The player has left the game, gone elsewhere or lost his socket. */
  standUp?(player: Player): void;
}

/** A place for a small game: a stay on the game channel that isn't in a fishing room. */
export class Parlour {
  private readonly seated = new Set<Player>();

  constructor(readonly game: SmallGame) {}

  get players(): Player[] {
    return [...this.seated];
  }

  sitDown(player: Player): void {
    this.seated.add(player);
    this.game.sitDown(player);
  }

  leave(player: Player): void {
    if (this.seated.delete(player)) this.game.standUp?.(player);
  }

  push<T>(player: Player, cmd: number, type: MessageType<T>, body: Draft<NoInfer<T>>): void {
    if (this.seated.has(player)) player.session?.send(GAMECODE, cmd, type.encode(body));
  }

  broadcast<T>(cmd: number, type: MessageType<T>, body: Draft<NoInfer<T>>): void {
    for (const player of this.seated) this.push(player, cmd, type, body);
  }
}

/** The small games, by server id. */
export class Parlours {
  private readonly byId = new Map<number, Parlour>();

  open(game: SmallGame): Parlour {
    if (this.byId.has(game.serverId)) throw new Error(`The server id ${game.serverId} of ${game.name} is taken`);
    const parlour = new Parlour(game);
    this.byId.set(game.serverId, parlour);
    return parlour;
  }

  find(serverId: number): Parlour | undefined {
    return this.byId.get(serverId);
  }

  leave(player: Player): void {
    for (const parlour of this.byId.values()) parlour.leave(player);
  }
}
