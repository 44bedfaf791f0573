/*
 * Turns the player's own quick-bullet use into fire-speed events for his chair; uses by the other
 * seat change nothing here.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { Effect } from '@game/client/util/sound/Effect';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { events } from '@game/engine';
import { followSkills, ownChair } from './skillPushes';

const setQuick = (isQuickBullet: boolean) =>
  events.emit(ConstantVals.CALL_CHANGE_FIRE_SPEED, { isQuickBullet, chairId: ownChair() });

/** Lets the own cannon fire at its quick pace while the skill runs. */
export class SkillQuickBullet extends WebsocketComponent {
  override onLoad(): void {
    followSkills(this, [ConstantVals.SKILL_QUICKBULLET], {
      begin(isOwn) {
        if (!isOwn) return;
        MusicManger.playEffectById(Effect.SKILLFAST);
        setQuick(true);
      },
      end: isOwn => isOwn && setQuick(false),
      // A use stopped here may still get its end push later, so the same false can go out twice
      // and listeners must bear a repeat.
      stop: () => setQuick(false),
    });
  }
}
