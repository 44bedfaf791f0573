/*
 * Shows an award as pieces that pop up at scattered points, bob, and fly to one fixed spot, where
 * they destroy themselves. Each piece gets its picture before it starts to move.
 */
import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { MathUtil } from '@game/client/util/MathUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { type Award, PropId } from '@game/common/data/props';
import { act, Label, type Node, Sprite } from '@game/engine';

const PIECE = '/fish/newPlayerGuide/taskAward';
const OWN_SEAT = { x: 543, y: 17 };
/**
 * Fifty props fly as 20 pieces, three as 3, and none as no piece at all.
 */
const MOST_PIECES = 20;

const BOB = act.sequence(act.moveBy(0.2, { x: 0, y: 10 }), act.moveBy(0.2, { x: 0, y: -10 }));
/**
 * Takes three seconds in all: 0.2 to grow, 0.8 for two bobs, 1 at rest and 1 in flight.
 */
const FLIGHT = act.sequence(act.scaleTo(0.2, 1), BOB, BOB, act.delay(1), act.moveTo(1, OWN_SEAT), act.destroySelf());

function dress(keeper: ResourceKeepComponent, piece: Node, { id, count }: Award): void {
  const icon = piece.get('iconSp', Sprite);
  if (id !== PropId.SCORE) return void BackpackManager.setSpriteFrameForItemId(keeper, id, icon);
  icon.node.scale = 2;
  // Only score shows its amount: 100 at rate 10 reads 1000.
  piece.get('cntLab', Label).string = `${count * PropmultManager.MultRate} `;
}

/** An award pops up over the sea and flies to the own seat: score as one piece, a prop piece by piece. */
export function flyAward(keeper: ResourceKeepComponent, award: Award): void {
  const pieces = award.id === PropId.SCORE ? 1 : Math.min(award.count, MOST_PIECES);
  for (let made = 0; made < pieces; made++) {
    void keeper.spawn(PIECE, {
      at: { x: 900 + MathUtil.rnd(0, 160), y: 365 + MathUtil.rnd(0, 110) },
      setup: piece => {
        dress(keeper, piece, award);
        piece.scale = 0.1;
        piece.run(FLIGHT);
      },
    });
  }
}
