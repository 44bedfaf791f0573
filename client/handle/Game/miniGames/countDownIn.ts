import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import type { Node, RichText } from '@game/engine';

interface CountDown {
  seconds: number;
  /** What the text says will happen at zero. */
  words: string;
  atZero(): unknown;
}

/** Counts down in the small print under a view's buttons. */
export function countDownIn(view: Node, text: RichText, { seconds, words, atZero }: CountDown): void {
  const timer = view.getOrAddComponent(TimerUtile);
  timer.secondCallBack = left => (text.string = `<color=#c8c8c8>（<color=#FFFF00> ${left} </c>秒后${words}）</c>`);
  timer.timeOverCallBack = atZero;
  timer.startTimerAndRunCall(seconds);
}
