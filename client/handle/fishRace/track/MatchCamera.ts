/*
 * Turns touches on the race into skill requests and plays the answers. For each fish under the
 * touch, aim sends a request and notes the skill and the fish in a Pending list; showUse takes a
 * note back for each answer, as it reads neither from the answer itself. A use that slows the fish
 * drops prop icons and emits NOTIFY_SKILL_CHANGESPEED, and any answer that is not a failure plays
 * the skill's effect on the fish.
 */
import { Pending } from '@game/client/net/Pending';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { noteSeaTouch } from '@game/client/util/views/strayTaps';
import { RaceResult, RaceSkill, SLOWING } from '@game/common/data/fishRace';
import { type Award, buildProto, CmdCode, type SaiYuUseSkillResp } from '@game/common/proto';
import { act, bind, bindAll, contains, events, log, Node, type Point, Prefab, type TouchEvent } from '@game/engine';
import { RaceEvent } from '../events';
import { MatchFishData } from '../MatchFishData';
import { MatchFishIconItemView } from '../MatchFishIconItemView';
import { MatchFishFishView } from './MatchFishFishView';

/** A dropped prop rests here, beside any others, and then goes to the player. */
const [DISPLAY, PURSE] = [
  { x: 529, y: 135 },
  { x: 359, y: 59 },
];
const DROP_GAP = 84;

/** The race as a surface to touch: it uses the chosen skill on a fish, and shows what came of it. */
export class MatchCamera extends WebsocketComponent {
  p_fish = bindAll(MatchFishFishView);
  p_fallNode = bind(Node);
  propIcon = bind(Prefab);

  private readonly _cacheSkillUseList = new Pending<{ skillType: number; fishId: number }>();

  override onLoad(): void {
    this.node.on('touchStart', this.aim, this);
    this.listen(CmdCode.SAI_YU_USE_SKILL, buildProto.SaiYuUseSkillResp, this.showUse);
    this._cacheSkillUseList.hearFailures(this, CmdCode.SAI_YU_USE_SKILL);
  }

  private aim({ point }: TouchEvent): void {
    // Comes before the check, so a touch without a chosen skill is noted as well.
    noteSeaTouch();
    const skillType = MatchFishData.selectSkillType;
    if (skillType === RaceSkill.NONE) return;
    for (const { node, fishId } of this.p_fish) {
      // The box is shifted by 50 in the fish's own coordinates: with a width of 200 it covers x
      // from -50 to 150.
      if (!contains({ x: -50, y: -50, width: node.width, height: node.height }, node.fromWorld(point))) continue;
      this._cacheSkillUseList.add({ skillType, fishId });
      this.sendGameMsg(CmdCode.SAI_YU_USE_SKILL, buildProto.SaiYuUseSkillReq, { skillType, fish: fishId });
    }
  }

  private showUse({ result, tools, tr }: SaiYuUseSkillResp): void {
    // Taken before the result is looked at, so a failed use gives up its note too and the next
    // answer doesn't get it.
    const use = this._cacheSkillUseList.take();
    if (!use) return;
    if (result < 0) {
      log.info('技能使用失败');
      return MatchFishData.tellIfTooPoor(result);
    }
    const fish = this.p_fish[use.fishId];
    if (result === RaceResult.SLOWED) {
      const from = this.p_fallNode.fromWorld(fish.node.worldPosition);
      tools.forEach((tool, index) => this.loadPropIcon(tool, from, DISPLAY.x + index * DROP_GAP));
      events.emit(RaceEvent.NOTIFY_SKILL_CHANGESPEED, use.fishId, SLOWING[use.skillType]);
    }
    // Not awaited, so the backpack is updated at once while the effect still plays.
    void fish.skillClick(use.skillType, result === RaceResult.MISSED);
    BackpackManager.refreshTreasureUpdate(tr);
  }

  private loadPropIcon({ id, count }: Award, from: Point, x: number): void {
    const icon = this.propIcon.instantiate();
    Object.assign(icon.component(MatchFishIconItemView), { itemId: id, count });
    icon.position = from;
    icon.scale = 0;
    // The middle point keeps the starting height, so the icon flies outwards before it drops: from
    // x 100 to 529 that point lies at (100 + 1058) / 3 = 386.
    const fall = act.bezierTo(0.8, [from, { x: (from.x + 2 * x) / 3, y: from.y }, { x, y: DISPLAY.y }]);
    this.p_fallNode
      .addChild(icon)
      .run(
        act.sequence(
          act.delay(0.3),
          act.parallel(fall, act.scaleTo(1, 1)),
          act.delay(1),
          act.parallel(act.moveTo(1, PURSE), act.scaleTo(1, 0.3)),
          act.destroySelf(),
        ),
      );
  }
}
