/*
 * Gathers animation helpers from several modules with two defined here, and offers them through
 * `AnimationUtil.instance`.
 */
import { act, type Action, Label, type Node, type Point, type Skeleton } from '@game/engine';
import { playCircleAnim, playCircleAnim1, playCircleAnim2 } from './highlightRuns';
import * as labelCounts from './labelCounts';
import * as panelSlides from './panelSlides';

const FLOAT_AWAY = act.sequence(
  act.parallel(act.moveBy(0.35, { x: 0, y: 80 }), act.scaleBy(0.35, 1.2)),
  act.fadeOut(0.5),
);

/** A damage number that rises and fades. */
function playHpChangeAnim(node: Node, position: Point, value?: number | string | null, afterwards?: Action): void {
  const label = node.getComponent(Label);
  // A value of 0, null or '' leaves the label's text as it was.
  if (label && value) label.string = `-${value}`;
  node.stopAllActions();
  // A finished run leaves the node raised by 80, enlarged and transparent, so a reused node must
  // be reset, after its old actions are stopped.
  Object.assign(node, { position, opacity: 255, scale: 1 });
  node.run(afterwards ? act.sequence(FLOAT_AWAY, afterwards) : FLOAT_AWAY);
}

function playSpine(figure: Skeleton, animation: string, loop = false): void {
  figure.setAnimation(0, animation, loop);
}

/** The animations that many views run on their own nodes. */
export const AnimationUtil = {
  instance: {
    ...labelCounts,
    ...panelSlides,
    playCircleAnim,
    playCircleAnim1,
    playCircleAnim2,
    playHpChangeAnim,
    playSpine,
  },
};
