import type { Award } from '@game/common/data/props';
import { buildProto, type Draft, type MessageType } from '@game/common/proto';
import type { Player } from '../accounts/Player';
import type { Activity, ActivityPlan } from '../calendar/Occasion';
import { type Feature, feature, type Kit, Refusal } from '../feature';

/** Claims something for the player. `param` is the number that the request carries, if any. */
type Claim = (player: Player, param: number) => readonly Award[];

/** For each tab, whether it has something to claim. A tab with null never has a dot. */
type Dots = readonly (((player: Player) => boolean) | null)[];

interface OptionMessages<Request, Reply> {
  request: MessageType<Request>;
  reply: MessageType<Reply>;
  read(request: Request): [option: number, param: number];
  answer(option: number, awards: readonly Award[], param: number): NoInfer<Draft<Reply>>;
}

/** The kit of an event's run, with one function for each kind of command that events usually have. */
export interface EventKit extends Kit {
  occasion: Activity;
  /** A command without a body. */
  page<Reply>(command: number, reply: MessageType<Reply>, build: (player: Player) => NoInfer<Draft<Reply>>): void;
  /** A command with a body of its own. */
  answer<Request, Reply>(
    command: number,
    messages: { request: MessageType<Request>; reply: MessageType<Reply> },
    build: (player: Player, request: Request) => NoInfer<Draft<Reply>>,
  ): void;
  /** A command with at most one number in its body, answered by a `CmGetAwardsResp`. */
  claim(command: number, claim: Claim): void;
  /** A command that several pages share, with a claim for each option. */
  options<Request, Reply>(
    command: number,
    messages: OptionMessages<Request, Reply>,
    claims: Record<number, Claim>,
  ): void;
  /** Lights the event's icon while any tab has a dot, and gives the tabs' flags. */
  dots(dots: Dots): (player: Player) => number[];
  /** Like `dots`, and answers the command with a `CmMainPage`. */
  mainPage(command: number, page: { rule: string; dots: Dots }): void;
}

/**
 * A feature that is one activity on the calendar. Its commands, states, packs and drops all belong to the activity's
 * run. What must still answer after the end is declared on `owner`.
 */
export const event = (plan: ActivityPlan, setUp: (kit: EventKit, owner: Kit) => void): Feature =>
  feature(`activity${plan.type}`, kit => setUp(eventKit(kit, kit.activity(plan)), kit));

function eventKit(owner: Kit, occasion: Activity): EventKit {
  const run = owner.during(occasion);
  const redPoint = `ACT_${occasion.type}`;

  const kit: EventKit = {
    ...run,
    occasion,

    page(command, type, build) {
      kit.onPlayer<undefined, unknown>(command, { reply: type }, ({ player, reply }) => reply(build(player)));
    },

    answer<Request, Reply>(
      command: number,
      messages: { request: MessageType<Request>; reply: MessageType<Reply> },
      build: (player: Player, request: Request) => Draft<Reply>,
    ) {
      kit.onPlayer<Request, unknown>(command, messages, ({ player, request, reply }) => reply(build(player, request)));
    },

    claim(command, claim) {
      const messages = { request: buildProto.CmOneIntParamReq, reply: buildProto.CmGetAwardsResp };
      kit.onPlayer(command, messages, ({ player, request, reply }) => reply({ awards: claim(player, request.param) }));
    },

    options<Request, Reply>(command: number, messages: OptionMessages<Request, Reply>, claims: Record<number, Claim>) {
      kit.onPlayer<Request, unknown>(command, messages, ({ player, request, reply }) => {
        const [option, param] = messages.read(request);
        if (!claims[option]) throw new Refusal(Refusal.INVALID);
        reply(messages.answer(option, claims[option](player, param), param));
      });
    },

    dots(dots) {
      const flagsOf = (player: Player) => dots.map(isDue => Number(isDue?.(player) ?? false));
      kit.when('redPoints', (points, player) => {
        if (occasion.isOpen(player)) points[redPoint] = flagsOf(player).includes(1);
      });
      return flagsOf;
    },

    mainPage(command, { rule, dots }) {
      const flagsOf = kit.dots(dots);
      kit.page(command, buildProto.CmMainPage, player => ({
        rpList: flagsOf(player),
        actTime: occasion.timeText(player),
        rule,
      }));
    },
  };
  return kit;
}
