import { GAMECODE } from '@game/common/frame';
import type { Draft, MessageType } from '@game/common/proto';
import type { Player } from '../accounts/Player';

export interface SmallGame {
  serverId: number;
  name: string;
  /** Says no by throwing `turnedAway`. */
  admit?(player: Player): void;
  /** Answers `LITTLE_GAME_SITDOWN`, whose reply differs from game to game. A client may ask again. */
  sitDown(player: Player): void;
  /** He has closed the stay, gone elsewhere or lost his socket. */
  standUp?(player: Player): void;
}

/** Where a small game is played: a stay on the game channel that is no fishing room. */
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
