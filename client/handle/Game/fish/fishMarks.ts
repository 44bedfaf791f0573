/** What hangs on a fish: the sights of locks and missiles, a boss's score, the developers' circles. */

import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameLayerManger } from '@game/client/util/GameLayerManger';
import { gameState } from '@game/client/util/gameutil/gameState';
import { Animation, type Component, Node, type Point, Prefab, Sprite, type SpriteFrame } from '@game/engine';
import type { Fish } from './Fish';

/** What the skill layer lends to the fish. */
interface SightSource extends Component {
  p_lockingPre: Prefab;
  /**
   * Indexed like SEAT_COLOURED_PARTS, so the order of the two lists must agree.
   */
  p_lockFrameAry: SpriteFrame[];
}

/**
 * Shares the focus node's child names with the chair ids, so it must differ from each of them.
 */
export const MISSILE_SIGHT = '-2';
export const CIRCLE_MARKER = 'displayFishBox';
const MARKER_RADIUS = 50;
const SHIP_SIGHT_OFFSET = { x: -20, y: 5 };
/** The other seat's sight has other pictures in these. */
const SEAT_COLOURED_PARTS = ['yxn_miaoxing', 'dtks_guangxiao03'];

export function addLockSight(fish: Fish, chairId: number): void {
  const focus = fish.getFishFocuseNode();
  const skills = GameLayerManger.getLayerScriptForName<SightSource>(ConstantVals.SKILLLAYER, 'SkillLayer');
  if (!focus || !skills) return;
  const hull = fish.fishType === FISHNAMETYPE.PIRATESSHIP && fish.fishBox?.circles[0];
  // A first circle at (10, 20) puts the focus at (-10, 25). This comes before the check for an
  // existing sight, so a repeated lock still moves the focus.
  if (hull) focus.setPosition(hull.x + SHIP_SIGHT_OFFSET.x, hull.y + SHIP_SIGHT_OFFSET.y);
  // Each seat has at most one sight on a fish, found again by its chair id as the node's name.
  if (focus.child(String(chairId))) return;

  const sight = skills.p_lockingPre.instantiate();
  if (chairId !== gameState.userInfo.chairId) {
    SEAT_COLOURED_PARTS.forEach((name, i) => {
      const sprite = sight.child(name)?.getComponent(Sprite);
      if (sprite) sprite.spriteFrame = skills.p_lockFrameAry[i];
    });
  }
  void showSight(focus, sight, String(chairId), 'yxn_miaozhun', 'zhuan');
}

export async function addMissileSight(fish: Fish): Promise<void> {
  const { fishId } = fish;
  const focus = fish.getFishFocuseNode();
  if (!focus || focus.child(MISSILE_SIGHT)) return;
  const prefab = await fish.load('/fish/skill/baozha1/miaozhun', Prefab);
  // Everything is asked again because the load takes time: the record may serve another fish by
  // then, which the id noted beforehand reveals, or a second call may have hung its sight first.
  if (!prefab || !fish.isStill(fishId) || focus.child(MISSILE_SIGHT)) return;
  await showSight(focus, prefab.instantiate(), MISSILE_SIGHT, 'miaozhun', 'miaozhun_xunhuan');
}

export async function addBossScore(fish: Fish, time: number, at: Point): Promise<void> {
  await fish.spawnScript<Component & { Score: object }>('Game/fish/bossDieSkillScore', 'BossDieSkillScore', {
    at,
    setup: label => (label.Score = { fishScore: fish.fishScore, time }),
  });
}

export function addCircleMarkers(fish: Fish): void {
  for (const { x, y, r } of fish.fishBox?.circles ?? []) {
    const marker = fish.node.addChild(new Node(CIRCLE_MARKER));
    marker.setPosition(x, y);
    // A circle of radius 100 draws the picture at scale 2.
    marker.scale = r / MARKER_RADIUS;
    void fish.loadSpriteFrame('/fish/common1/011', marker.addComponent(Sprite));
  }
}

/**
 * The sight is named and attached before the first wait, so the callers' checks by name find it at
 * once, even while the entrance still plays. The loop starts only after the entrance has ended,
 * and a sight without an Animation just stays as it is.
 */
async function showSight(focus: Node, sight: Node, name: string, entrance: string, loop: string): Promise<void> {
  sight.name = name;
  const animation = focus.addChild(sight).getComponent(Animation);
  await animation?.perform(entrance);
  sight.stopAllActions();
  animation?.play(loop);
}
