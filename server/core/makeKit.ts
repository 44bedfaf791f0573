import type { MessageType } from '@game/common/proto';
import type { SavedStates } from '../accounts/PlayerRecord';
import type { Declare, Kit, StateOptions } from '../feature';
import { Refusal } from './Refusal';
import { commandName, type Incoming, type Router } from './Router';
import type { Session } from './Session';
import type { WebApi } from './WebApi';
import type { World } from './World';

/** Binds the declarations of one feature to a server. */
export function makeKit(owner: string, world: World, router: Router, webApi: WebApi): Kit {
  function decode<T>(type: MessageType<T> | undefined, { frame }: Incoming): T {
    try {
      return type?.decode(frame.body) as T;
    } catch {
      world.log.warn(`The body of ${commandName(frame.cmd)} is no ${type?.name}`);
      throw new Refusal('请求数据有误');
    }
  }

  /** A caller who isn't entitled gets no refusal: stragglers are normal while a client reconnects or leaves a room. */
  function declareFor<Caller>(identify: (session: Session) => Caller | undefined): Declare<Caller> {
    return (command, messages, handler) =>
      router.add(command, owner, incoming => {
        const caller = identify(incoming.session);
        if (!caller) return;
        handler({
          ...caller,
          request: decode(messages.request, incoming),
          reply: (...[body]) => incoming.respond(messages.reply?.encode(body ?? {}) ?? null),
        });
      });
  }

  function stateIn<State extends object>(states: SavedStates, initial: () => State, { key, daily }: StateOptions = {}) {
    const name = key ? `${owner}.${key}` : owner;
    const day = daily ? world.today() : 0;
    if (states[name]?.day !== day) states[name] = { day, value: initial() };
    return states[name].value as State;
  }

  return {
    name: owner,
    world,
    state: (initial, options) => player => stateIn(player.record.states, initial, options),
    shared: (initial, options) => () => stateIn(world.sharedStates, initial, options),
    onSession: declareFor(session => ({ session })),
    onPlayer: declareFor(session => session.player && { session, player: session.player }),
    onSeat: declareFor(session => {
      const seat = session.player && world.rooms.seatOf(session.player);
      return seat?.isPresent ? { session, player: seat.player, seat } : undefined;
    }),
    answerEmpty: (...commands) => commands.forEach(cmd => router.addFallback(cmd, ({ respond }) => respond(null))),
    ignore: (...commands) => commands.forEach(cmd => router.addFallback(cmd, () => {})),
    when: (name, hook) => world.hooks.on(name, hook),
    web: (path, handler) => webApi.add(path, owner, handler),
  };
}
