import { GameUtil } from '@game/client/util/GameUtil';
import { type Element, type Node, scenes, Sprite } from '@game/engine';
import { mount } from '@game/engine/testing';
import { startGame } from '@game/tests/harness';

/** Puts a widget into the empty hall of a player who is logged in and knows the packs. */
export async function stageFor(element: Element) {
  const game = await startGame();
  await game.login();
  GameUtil.sendQueryTicketMall();
  await game.quiet();
  const node = await mount(element, scenes.canvas ?? undefined);
  await game.step();
  return { game, node };
}

export const pictureOf = (node: Node, path = '.') => node.get(path, Sprite).spriteFrame?.path;

export const shownIn = (node: Node) => node.children.filter(child => child.active).map(child => child.name);
