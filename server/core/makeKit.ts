import type { MessageType } from '@game/common/proto';
import type { Player } from '../accounts/Player';
import type { Dated } from '../calendar/Calendar';
import type { Occasion } from '../calendar/Occasion';
import type { Declare, Kit, StateOptions } from '../feature';
import { type Scenario, VETERAN } from '../scenarios/Scenario';
import { Refusal } from './Refusal';
import { commandName, type Incoming, type Router } from './Router';
import type { Session } from './Session';
import type { WebApi } from './WebApi';
import type { World } from './World';

/** The saved states that are known to have every field of their `initial`. */
const wholeStates = new WeakSet<Dated<unknown>>();

/** Binds the declarations of one feature to a server, and those made `during` an occasion to that occasion, too. */
export function makeKit(owner: string, world: World, router: Router, webApi: WebApi, during?: Occasion): Kit {
  function decode<T>(type: MessageType<T> | undefined, { frame }: Incoming): T {
    try {
      return type?.decode(frame.body) as T;
    } catch {
      world.log.warn(`The body of ${commandName(frame.cmd)} is no ${type?.name}`);
      throw new Refusal(Refusal.INVALID);
    }
  }

  /** A caller who isn't entitled gets no answer: late requests are normal after a reconnection or a change of rooms. */
  function declareFor<Caller>(
    identify: (session: Session) => Caller | undefined,
    after?: (caller: Caller) => void,
  ): Declare<Caller> {
    return (command, { only, ...messages }, handler) => {
      function route(incoming: Incoming): unknown {
        const { session, frame, respond } = incoming;
        const caller = identify(session);
        if (!caller) return undefined;
        if (session.player) during?.check(session.player);
        const outcome = handler({
          ...caller,
          request: decode(messages.request, incoming),
          channel: frame.mainCode,
          reply: (...[body]) => respond(messages.reply?.encode(body ?? {}) ?? null),
        });
        after?.(caller);
        return outcome;
      }
      if (only) router.addShare(command, incoming => only(decode(messages.request, incoming)), route);
      else router.add(command, owner, route);
    };
  }

  function stateOf<State extends object>(player: Player | undefined, initial: () => State, options: StateOptions = {}) {
    const { key, per = during ?? 'life' } = options;
    const name = key ? `${owner}.${key}` : owner;
    const states = player?.record.states ?? world.sharedStates;
    // This may settle a day that has passed, which may use this very state. So it comes first.
    world.today();
    const kept = states[name] as Dated<State>;
    const state = world.calendar.current(kept, per, player, initial);
    // A saved state lacks the fields that its feature has got since.
    if (state === kept && !wholeStates.has(state)) Object.assign(state.value, { ...initial(), ...state.value });
    wholeStates.add(state);
    states[name] = state;
    return state.value;
  }

  /** Declares a scenario for everything on the calendar, so that the page of scenarios can play it. */
  function withScenario<One extends Occasion>(occasion: One, running: Scenario): One {
    const { name, scenario } = occasion.plan;
    const activities = [running, scenario].flatMap(one => (Array.isArray(one?.activities) ? one.activities : []));
    world.scenarios.declared.add(occasion.key, owner, { ...VETERAN, about: name, ...running, ...scenario, activities });
    return occasion;
  }

  return {
    name: owner,
    occasion: during,
    world,
    state: (initial, options) => player => stateOf(player, initial, options),
    shared: (initial, options) => () => stateOf(undefined, initial, options),
    onSession: declareFor(session => ({ session })),
    onPlayer: declareFor(
      session => session.player && { session, player: session.player },
      ({ player }) => world.hooks.emit('served', player),
    ),
    onSeat: declareFor(session => {
      const seat = session.player && world.rooms.seatOf(session.player);
      if (!seat?.isPresent) return undefined;
      seat.playedAt = world.clock.now();
      return { session, player: seat.player, seat };
    }),
    answerEmpty: (...commands) => commands.forEach(cmd => router.addFallback(cmd, ({ respond }) => respond(null))),
    ignore: (...commands) => commands.forEach(cmd => router.addFallback(cmd, () => {})),
    when: (name, hook, options) => world.hooks.on(name, hook, options),
    web: (path, handler) => webApi.add(path, owner, handler),
    activity: plan => withScenario(world.calendar.addActivity(plan), { activities: [plan.type] }),
    season: plan => withScenario(world.calendar.addSeason(plan), { season: plan.id }),
    during: occasion => makeKit(owner, world, router, webApi, occasion),
    systemConfig: (name, table) => world.systemConfigs.add(name, owner, table),
    offer: (...packs) => world.mall.offer(...packs.map(pack => ({ during, ...pack }))),
    drop: (...drops) => world.drops.add(...drops.map(drop => ({ during, ...drop }))),
    scenario: (name, scenario) => world.scenarios.declared.add(name, owner, scenario),
    cue: (name, fire, asks) => world.scenarios.cues.add(name, owner, { fire, asks }),
  };
}
