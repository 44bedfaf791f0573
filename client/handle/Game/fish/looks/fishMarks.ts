/** What hangs on a fish: the sights of locks and missiles, a boss's score, the developers' circles. */

import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { GameUtil } from '@game/client/util/GameUtil';
import { Animation, type Node, type Point, Prefab, Sprite } from '@game/engine';
import { BossDieSkillScore } from '../../fishKinds/BossDieSkillScore';
import { layers } from '../../layers';
import { addCircleMarker } from '../collision/circleMarker';
import type { Fish } from '../Fish';

/** The name of a missile's sight, beside the locks' that are named after their chairs. */
export const _missileCircleTag = '-2';
const SHIP_SIGHT_OFFSET = { x: -20, y: 5 };
/** The other seat's sight has other pictures in these. */
const SEAT_COLOURED_PARTS = ['yxn_miaoxing', 'dtks_guangxiao03'];

/**
 * Each chair has at most one sight on a fish, found again by its name, the chair's id. Chairs 0
 * and 1 can mark the same fish side by side.
 */
export function addLockSight(fish: Fish, chairId: number): void {
  const focus = fish.getFishFocuseNode();
  const skills = layers.skills();
  if (!focus || !skills) return;
  const hull = fish.fishType === FISHNAMETYPE.PIRATESSHIP && fish.fishBox?.circles[0];
  // Done before the check for an existing sight, so a repeated lock still puts the focus back on
  // the hull. A circle at x 100, y 40 sends it to 80, 45.
  if (hull) focus.setPosition(hull.x + SHIP_SIGHT_OFFSET.x, hull.y + SHIP_SIGHT_OFFSET.y);
  if (focus.child(String(chairId))) return;

  const sight = skills.p_lockingPre.instantiate();
  if (chairId !== GameUtil.userInfo.chairId) {
    SEAT_COLOURED_PARTS.forEach((name, i) => {
      const sprite = sight.child(name)?.getComponent(Sprite);
      if (sprite) sprite.spriteFrame = skills.p_lockFrameAry[i];
    });
  }
  // Not awaited, but the sight gets its name and its parent before the first wait inside, so a
  // second call right after this one already finds it.
  void showSight(focus, sight, String(chairId), 'yxn_miaozhun', 'zhuan');
}

export async function addMissileSight(fish: Fish): Promise<void> {
  const { fishId } = fish;
  const focus = fish.getFishFocuseNode();
  if (!focus || focus.child(_missileCircleTag)) return;
  const prefab = await fish.load('/fish/skill/baozha1/miaozhun', Prefab);
  // The fish may be gone once the picture has loaded, which the id taken at the start tells. The
  // focus is checked again because two calls can wait for the picture at once.
  if (!prefab || !fish.isStill(fishId) || focus.child(_missileCircleTag)) return;
  await showSight(focus, prefab.instantiate(), _missileCircleTag, 'miaozhun', 'miaozhun_xunhuan');
}

export async function addBossScore(fish: Fish, time: number, at: Point): Promise<void> {
  await fish.spawnScript('Game/fish/bossDieSkillScore', BossDieSkillScore, {
    at,
    setup: label => (label.Score = { fishScore: fish.fishScore, time }),
  });
}

export function addCircleMarkers(fish: Fish): void {
  for (const circle of fish.fishBox?.circles ?? []) addCircleMarker(fish, circle);
}

/**
 * The entrance plays to its end before the loop starts; without an Animation the sight just hangs
 * there.
 */
async function showSight(focus: Node, sight: Node, name: string, entrance: string, loop: string): Promise<void> {
  sight.name = name;
  const animation = focus.addChild(sight).getComponent(Animation);
  await animation?.perform(entrance);
  sight.stopAllActions();
  animation?.play(loop);
}
