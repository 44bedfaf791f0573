/*
 * Runs a daily set of riddle lanterns that light up over time and pay cooking ingredients plus one
 * lucky extra for a right answer. Opening a riddle stores its lantern as the one asked for, and
 * answers and paid retries then act on that lantern, so the page request has to come first. What a
 * lantern shows is worked out from the time passed and the recorded answers, while riddles are
 * derived again on each call and not stored.
 */
import { AnswerState, LanternState, RiddleState } from '@game/common/data/activity342';
import { type Award, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity342';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import { chances } from '../../../families/chances';
import type { EventKit } from '../../../families/event';
import { diamonds } from '../../../families/goods';
import { mailLeftovers } from '../../../families/leftovers';
import { Refusal } from '../../../feature';
import { RIDDLES } from './riddles';

const LANTERNS = 8;
const LIT_AT_ONCE = 3;
/**
 * Ten minutes each, so the five lanterns that start dark are all lit after 50 minutes.
 */
const LIGHTING_MS = 10 * 60_000;

const RETRY_COST = diamonds(5);
const FILLINGS = [props.SESAME, props.PEANUT, props.BEANS, props.HAWTHORN, props.TEA].map(({ id }) => id);
/**
 * One draw comes on top of the fixed award. The weights add up to 100 and read as percentages.
 */
const LUCK = chances([60, score(800)], [30, { id: props.GREEN_KEY.id, count: 1 }], [10, diamonds(3)]);

interface Attempt {
  /** The ids of the answers that the player has chosen. */
  chosen: number[];
  /**
   * True from paying for a new try until it is used or refunded.
   */
  mayRetry: boolean;
}

/** The day's riddles, one to a lantern. The first are lit at once, and the others one after another. */
export function hangLanterns(kit: EventKit) {
  const { world } = kit;
  // since is the moment the day's state is created for the player, and the lighting counts from
  // there. asked is 0 until a riddle has been opened, which works because lantern ids start at 1.
  const eveningOf = kit.state(() => ({ since: world.clock.now(), attempts: {} as Record<number, Attempt>, asked: 0 }), {
    key: 'lanterns',
    per: 'day',
  });

  /** The lantern's riddle, which is the same for everybody all day. */
  function riddleOf(lanternId: number) {
    const dice = world.company.dice(`${kit.name}.riddles`);
    // The first answer of each entry is the right one. It is found again after shuffling: if it
    // lands third, rightId is 3. The dice must repeat their order for the same name, or the right
    // answer would change between page and reply.
    const [question, ...answers] = dice.shuffled(RIDDLES)[lanternId - 1];
    const shuffled = world.company.dice(`${kit.name}.answers${lanternId}`).shuffled(answers);
    return { question, answers: shuffled, rightId: shuffled.indexOf(answers[0]) + 1 };
  }

  // Creates the record on first sight and returns the stored object, so callers change it in
  // place.
  const attemptOf = (player: Player, lanternId: number) =>
    (eveningOf(player).attempts[lanternId] ??= { chosen: [], mayRetry: false });

  function statusOf(player: Player, lanternId: number): number {
    const { chosen, mayRetry } = attemptOf(player, lanternId);
    // Tested first, because a solved riddle also has chosen answers and would otherwise read as
    // failed.
    if (chosen.includes(riddleOf(lanternId).rightId)) return RiddleState.SOLVED;
    if (chosen.length === 0) return RiddleState.OPEN;
    return mayRetry ? RiddleState.OPEN_AGAIN : RiddleState.FAILED;
  }

  function rows(player: Player) {
    const litMs = world.clock.now() - eveningOf(player).since;
    // After 25 minutes this is 3 + 2 = 5: lanterns 1 to 5 are lit, lantern 6 counts down from 300
    // seconds, and 7 and 8 are locked. Once it reaches 8, nothing counts down any more.
    const lit = LIT_AT_ONCE + Math.floor(litMs / LIGHTING_MS);
    return Array.from({ length: LANTERNS }, (_, index) => {
      const lanternId = index + 1;
      if (index === lit) {
        const leftSeconds = Math.ceil((LIGHTING_MS - (litMs % LIGHTING_MS)) / 1000);
        return { lanternId, status: LanternState.COUNT_DOWN, leftSeconds };
      }
      if (index > lit) return { lanternId, status: LanternState.LOCK };
      return {
        lanternId,
        status: statusOf(player, lanternId) === RiddleState.SOLVED ? LanternState.ALREADY_ANSWER : LanternState.ANSWER,
      };
    });
  }

  // The two places differ by 2 in a list of five, so the fillings are always different. Lantern 4
  // gives two of the fifth and one of the second.
  const awardFor = (lanternId: number): Award[] => [
    { id: FILLINGS[lanternId % FILLINGS.length], count: 2 },
    { id: FILLINGS[(lanternId + 2) % FILLINGS.length], count: 1 },
  ];

  kit.page(CmdCode.XI_LE_HUI_DENG_MI_PAGE, buildProto.XiLeHuiDengMiPage, player => ({ itemList: rows(player) }));
  kit.onPlayer(
    CmdCode.XI_LE_HUI_QUESTION_PAGE,
    { request: buildProto.XiLeHuiQuestionReq, reply: buildProto.XiLeHuiQuestionPage },
    ({ player, request: { lanternId }, reply }) => {
      const lantern = rows(player).find(row => row.lanternId === lanternId);
      // An id that matches no lantern leaves the status undefined and is refused here too.
      if (lantern?.status !== LanternState.ANSWER && lantern?.status !== LanternState.ALREADY_ANSWER)
        throw new Refusal('灯笼还没有点亮');
      eveningOf(player).asked = lanternId;
      const { question, answers, rightId } = riddleOf(lanternId);
      const { chosen } = attemptOf(player, lanternId);
      const markOf = (id: number) => (id === rightId ? AnswerState.RIGHT : AnswerState.ERROR);
      reply({
        question,
        awards: awardFor(lanternId),
        probAwards: LUCK.map(({ id, count }) => ({ id, count })),
        answerList: answers.map((answer, index) => {
          const answerId = index + 1;
          // Only answers already chosen are marked, so the page doesn't give away the right one.
          return { answerId, answer, status: chosen.includes(answerId) ? markOf(answerId) : AnswerState.NO_CHOOSE };
        }),
        reAnswerCost: [RETRY_COST],
        status: statusOf(player, lanternId),
      });
    },
  );

  /** The attempt that a request means. Answers and new tries name no lantern: they mean the one asked for last. */
  function askedAttempt(player: Player, ...expected: number[]) {
    const lanternId = eveningOf(player).asked;
    if (lanternId === 0 || !expected.includes(statusOf(player, lanternId))) throw new Refusal('现在不能答题');
    return { lanternId, attempt: attemptOf(player, lanternId) };
  }

  function answer(player: Player, answerId: number) {
    const { lanternId, attempt } = askedAttempt(player, RiddleState.OPEN, RiddleState.OPEN_AGAIN);
    const { answers, rightId } = riddleOf(lanternId);
    // Ids run from 1 to the number of answers; 0 would look for index -1 and is refused. A
    // repeated choice is refused before it can use up a paid try.
    if (!(answerId - 1 in answers) || attempt.chosen.includes(answerId)) throw new Refusal('请选择其他答案');
    // Recording a right answer makes the riddle read as solved, which keeps it from paying twice.
    attempt.chosen.push(answerId);
    attempt.mayRetry = false;
    if (answerId !== rightId) return { returnVal: 0 };
    const { id, count } = world.dice.weighted(LUCK);
    const awards = [...awardFor(lanternId), { id, count }];
    player.wallet.give(...awards);
    return { returnVal: 1, awards };
  }

  function buyTry(player: Player) {
    // Only a failed riddle qualifies, so a second try can't be bought while one is still unused.
    const { attempt } = askedAttempt(player, RiddleState.FAILED);
    player.wallet.take(RETRY_COST);
    attempt.mayRetry = true;
    return {};
  }

  mailLeftovers(kit, 'day', player =>
    Object.values(eveningOf(player).attempts).flatMap(attempt => {
      // A try that was paid for but not used is returned by mail. Clearing the mark makes sure it
      // is refunded once.
      const isPaid = attempt.mayRetry;
      attempt.mayRetry = false;
      return isPaid ? [RETRY_COST] : [];
    }),
  );

  kit.cue('light the next lantern', player => {
    // Moving the start back by one interval lights one more lantern and keeps the running
    // countdown where it was.
    eveningOf(player).since -= LIGHTING_MS;
  });

  /** Whether a riddle waits for an answer. A new try, which must be paid for, doesn't count. */
  const isDue = (player: Player) =>
    rows(player).some(
      ({ lanternId, status }) => status === LanternState.ANSWER && statusOf(player, lanternId) !== RiddleState.FAILED,
    );
  return { answer, buyTry, isDue };
}
