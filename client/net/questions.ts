/** The questions that the server has not answered yet. Those that a lost line took with it are asked again on the next. */
import type { FBMessage } from '@game/client/mesgutil/FBMessage';
import { HandleMsgPack } from '@game/client/mesgutil/HandleMsgPack';
import { onSessionEnd } from '@game/client/util/sessionState';
import { clock, events } from '@game/engine';
import { isAskedAgain, isChoice, isQuestion, LOGIN_COMMANDS, SEAT_COMMANDS } from './commandLists';
import { sameBytes } from './sameBytes';

/** Emitted with every question that goes out. */
export const QUESTION_ASKED = 'QUESTION_ASKED';

type Questions = Map<string, FBMessage>;

/** All that is unanswered, by command and body, the oldest first. */
const unanswered: Questions = new Map();
/** What was unanswered when the server was asked to take the player in. It answers that before it does so, or never. */
const doubtful: Questions = new Map();
const lost: Questions = new Map();
/** The last question of each command, answered or not. */
const latest = new Map<number, FBMessage>();

const keyOf = ({ code, bytes }: FBMessage) => `${code}:${bytes}`;

onSessionEnd(() => [unanswered, doubtful, lost, latest].forEach(questions => questions.clear()));

/** Call it with every frame that is to go out. */
export function noteQuestion(frame: FBMessage): void {
  if (LOGIN_COMMANDS.has(frame.code) || SEAT_COMMANDS.has(frame.code)) move(unanswered, frame.mainCode, doubtful);
  if (!isAskedAgain(frame.code)) return;
  const key = keyOf(frame);
  unanswered.delete(key);
  unanswered.set(key, frame);
  if (!isQuestion(frame.code)) return;
  latest.set(frame.code, frame);
  events.emit(QUESTION_ASKED, frame);
}

/** The frame that is being delivered answers a question whose asker has since turned to something else. */
export function isAnswerOutdated(): boolean {
  const { question } = HandleMsgPack.getHandleMsgPack();
  const last = question && latest.get(question.code);
  return Boolean(last && !sameBytes(last.bytes, question.bytes));
}

/** The same has been asked, and its answer is still to come: on this line or, if that is lost, on the next. */
export const isUnanswered = (frame: FBMessage): boolean =>
  [unanswered, doubtful, lost].some(questions => questions.has(keyOf(frame)));

/** The command of each question whose answer is still to come. */
export const awaitedCommands = (): number[] =>
  [unanswered, doubtful, lost].flatMap(questions => [...questions.values()].map(({ code }) => code));

/** Gives the question that the frame answers, if there is one. The server answers in the order in which it was asked. */
export function noteAnswer(cmd: number): FBMessage | undefined {
  for (const questions of [doubtful, unanswered]) {
    const choices: [key: string, channel: number][] = [];
    for (const [key, question] of questions) {
      const { code, mainCode } = question;
      if (code !== cmd) {
        if (isChoice(code)) choices.push([key, mainCode]);
        continue;
      }
      questions.delete(key);
      // Some choices are never answered. But the server has heard whatever was sent on the same channel before the
      // question that it answers now. A new line takes up the other channel later.
      for (const [choice, channel] of choices) if (channel === mainCode) questions.delete(choice);
      return question;
    }
  }
  return undefined;
}

/** Call it as soon as the server takes the player in on that channel. From then on it answers no older question. */
export function noteReturn(channel: number): void {
  move(doubtful, channel, lost);
}

/**
 * Call it when the client has heard that the server has taken the player in. It asks the lost questions again, except
 * those that the views ask again themselves at that moment, and those whose answer nobody listens for any more. A
 * choice that the player has made is sent in any case.
 */
export function askAgain(channel: number, send: (cmd: number, body: Uint8Array | null) => void): void {
  const due: Questions = new Map();
  move(lost, channel, due);
  clock.setTimeout(() => {
    const askedAnew = new Set([...unanswered.values()].map(({ code }) => code));
    for (const { code, bytes } of due.values())
      if (!askedAnew.has(code) && (isChoice(code) || HandleMsgPack.getHandleMsgPack().hasListener(code)))
        send(code, bytes);
  });
}

function move(from: Questions, channel: number, to: Questions): void {
  for (const [key, frame] of from) {
    if (frame.mainCode !== channel) continue;
    from.delete(key);
    to.set(key, frame);
  }
}

declare module '@game/engine' {
  interface GlobalEvents {
    [QUESTION_ASKED]: [question: FBMessage];
  }
}
