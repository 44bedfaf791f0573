import { propRecordOf } from '@game/common/data/catalogue';
import { contentsOf } from '@game/common/data/contents';
import { type Award, PropId, PROPS } from '@game/common/data/props';
import type { MessageType } from '@game/common/proto';
import type { Occasion } from '@game/server/calendar/Occasion';
import { Dice } from '@game/server/core/Dice';
import { BEANS_PER_TICKET } from '@game/server/families/beanPacks';
import { beansOf } from '@game/server/families/goods';
import type { Kit } from '@game/server/feature';
import type { Scenario } from '@game/server/scenarios/Scenario';
import type { ScriptedPeer } from '@game/server/testing/ScriptedPeer';
import { TestServer } from '@game/server/testing/TestServer';
import { vi } from 'vitest';

interface Command {
  owner: string;
  during?: Occasion;
  cmd: number;
  request?: MessageType<object>;
  reply?: MessageType<object>;
}

/** The commands of the server that was made last. */
const commands = vi.hoisted((): Command[] => []);
vi.mock('@game/server/core/makeKit', async load => {
  const real = await load<typeof import('@game/server/core/makeKit')>();
  const noting = (kit: Kit): Kit => ({
    ...kit,
    onPlayer(cmd, messages, handler) {
      commands.push({ ...(messages as object), owner: kit.name, during: kit.occasion, cmd });
      kit.onPlayer(cmd, messages, handler);
    },
    during: occasion => noting(kit.during(occasion)),
  });
  return { ...real, makeKit: (...args: Parameters<typeof real.makeKit>) => noting(real.makeKit(...args)) };
});

const GENERAL = new Set<number>([PropId.SCORE, ...PROPS.map(({ id }) => id)]);
/** Whether a prop outlasts the event. Any other serves the event alone, and can be sold after it. */
export const isLasting = (id: number) => GENERAL.has(id) || propRecordOf(id)?.canuse === 1;

export function worthOf({ id, count }: Award): number {
  if (!isLasting(id)) return 0;
  const price = id === PropId.TICKET ? BEANS_PER_TICKET : (propRecordOf(id)?.sellprice ?? 0);
  return beansOf([{ id, count }]) || price * count || worthOfAll(contentsOf(propRecordOf(id)?.quantity)) * count;
}

export function worthOfAll(awards: readonly Award[]): number {
  return awards.reduce((sum, award) => sum + worthOf(award), 0);
}

/** A question that any player can ask. */
export interface Question {
  command?: Command;
  put(peer: ScriptedPeer): void;
}

/** Asks for anything that the commands can say, in small numbers and in those that the answers have shown. */
function guesser(known: readonly Command[], peer: ScriptedPeer, dice: Dice, type: number): () => Question {
  const seen = new Set([type]);
  function study(value: unknown): void {
    if (typeof value === 'number') seen.add(value);
    else if (value instanceof Object) Object.values(value).forEach(study);
  }
  const guess = () => (dice.chance(0.5) ? dice.integer(0, 6) : dice.pick([...seen]));
  const fill = (value: unknown) => (Array.isArray(value) ? [guess()] : typeof value === 'number' ? guess() : value);

  return () => {
    if (known.length === 0) return { put: () => undefined };
    const command = dice.pick(known);
    const { cmd, request, reply } = command;
    const body = Object.fromEntries(
      Object.entries(request?.create() ?? {}).map(([name, value]) => [name, fill(value)]),
    );
    const question = { command, put: (asker: ScriptedPeer) => void asker.send(cmd, request, body) };
    question.put(peer);
    for (const answer of peer.inbox.splice(0)) if (answer.cmd === cmd) study(reply?.decode(answer.body));
    return question;
  };
}

/** A player in an event, and what can be asked for there. */
export function join(key: string, seed: number, more: Scenario = { day: 1 }) {
  commands.length = 0;
  const server = new TestServer({ scenario: { ...scenarios.declared.get(key), ...more } });
  const { world } = server.game;
  const peer = server.guest();
  const { player } = peer;
  const { owner } = scenarios.declared.entries.get(key)!;
  const known = commands.filter(it => it.owner === owner || it.during?.isOpen(player));
  const owners = new Set(known.map(it => it.owner));
  const cues = [...world.scenarios.cues.entries.values()].filter(cue => owners.has(cue.owner));
  const dice = Dice.seeded(`${key} ${seed}`);
  return { server, world, peer, player, cues, dice, ask: guesser(known, peer, dice, Number(key) || 0) };
}

const { scenarios, calendar } = new TestServer().game.world;

/** The keys of all events that can be played by a scenario of their own. */
export const EVENTS = calendar.occasions.map(({ key }) => key).filter(key => scenarios.declared.find(key));
