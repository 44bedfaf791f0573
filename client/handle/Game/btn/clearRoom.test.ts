/*
 * Looks for buttons and toggles in a crowded room that lie under something else. Each visible
 * control is sampled on a grid of points, and the touch system tells which node would take a touch
 * there. A control is reported, with the first node in its way, when too many of its points go
 * elsewhere.
 */
import { isOnScreen, shownNodes } from '@game/app/screen';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { buildProto, CmdCode } from '@game/common/proto';
import { Button, clock, events, type Node, type Point, stage, Toggle, touch } from '@game/engine';
import { VETERAN } from '@game/server/scenarios/Scenario';
import { startGame } from '@game/tests/harness';
import { expect, it } from 'vitest';

const POINTS_A_SIDE = 10;
/** Round buttons may touch at the corners of their boxes. */
const MOST_COVERED = 0.03;

/**
 * Walks up from the node: one clipping ancestor whose box misses the point is enough to hide it.
 */
const isClipped = (node: Node | null, point: Point): boolean =>
  node !== null && ((node.clipsTouches && !isWithin(node, point)) || isClipped(node.parent, point));

function isWithin(node: Node, point: Point): boolean {
  const { x, y } = node.fromWorld(point);
  const box = node.localBox;
  return x >= box.x && x <= box.x + box.width && y >= box.y && y <= box.y + box.height;
}

/** Points all over the node's box at which it can be seen. */
function pointsOf(node: Node): Point[] {
  const { x, y, width, height } = node.worldBox;
  // Takes the middle of each tenth, 0.05, 0.15 up to 0.95, so no point lies on the box's edge.
  const shares = Array.from({ length: POINTS_A_SIDE }, (_, place) => (place + 0.5) / POINTS_A_SIDE);
  const points = shares.flatMap(across => shares.map(up => ({ x: x + across * width, y: y + up * height })));
  return points.filter(point => !isClipped(node, point));
}

/** The controls of which a part belongs to another. */
function coveredControls(): string[] {
  const controls = shownNodes(stage.root).filter(
    node => (node.getComponent(Button) ?? node.getComponent(Toggle)) && node.opacity > 0 && isOnScreen(node),
  );
  return controls.flatMap(control => {
    const points = pointsOf(control);
    const takers = points.map(point => touch.topmostAt(point));
    // A node within the control, or one that contains it, is no rival, and neither is a point that
    // nothing takes.
    const others = takers.filter(taker => taker && !taker.isInside(control) && !control.isInside(taker));
    // With all 100 points in view, 3 may be lost and a fourth is reported. Clipped points shrink
    // the total: of 40, the limit is 1.2, so 2 are too many.
    return others.length > MOST_COVERED * points.length ? `${control.path} under ${others[0]?.path}` : [];
  });
}

it('gives every control a place of its own, for a veteran to whom everything is offered', async () => {
  const gifts = [346, 347, 349, 350];
  const game = await startGame({
    scenario: { ...VETERAN, skin: 'PT10', activities: [331, 403, 417, 427, ...gifts], season: 1 },
  });
  await game.login();
  await game.enterRoom(ROOM_KINDS[3]);
  const { GAME_NOTIFY_ICON_CHAT, GAME_NOTIFY_ICON_LIMIT, GAME_NOTIFY_ICON_MALL, GAME_NOTIFY_ICON_TASK } = ConstantVals;
  for (const name of [GAME_NOTIFY_ICON_CHAT, GAME_NOTIFY_ICON_LIMIT, GAME_NOTIFY_ICON_MALL, GAME_NOTIFY_ICON_TASK])
    events.emit(ConstantVals.GAME_NOTIFY_ADD_ICON, { name });
  // Lies far beyond the 5000 stepped below, so the time can't run out before the check.
  const endTime = clock.now() + 600_000;
  await game.push(CmdCode.GAME_SERVER_RED_PACK_INFO, buildProto.GameServerRedPackInfoResp, { uid: 1, endTime });
  const stageReached = { currValue: 5, stages: '1' };
  await game.push(CmdCode.GAME_SERVER_JU_BAO_PEN_HIGHLIGHT, buildProto.JuBaoPenToggleBtnMsg, stageReached);
  await game.push(CmdCode.MALL_OPEN_TIP, buildProto.MallOpenTipResp, { currentNum: 3, remainNum: 5 });
  events.emit(ConstantVals.CLUBCHATSHOWTIPS);
  events.emit(ConstantVals.PAOTAI_SHOW_SKILL_BTN, { isShow: true, cannonType: 10 });
  await game.step(5000);
  expect(coveredControls()).toEqual([]);
});
