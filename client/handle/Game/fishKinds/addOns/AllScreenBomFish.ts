/*
 * Counts the hits and picks the bomb's clip from the count.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { Animation } from '@game/engine';

const HITS_TO_FLINCH = 20;
const HITS_TO_TREMBLE = 40;

/** The bomb gets the more restless the more hits it has taken. */
export class AllScreenBomFish extends ResourceKeepComponent {
  private hits = 0;

  runHitAnim(): void {
    const animation = this.getComponent(Animation);
    if (!animation) return;
    // The 21st hit is the first with 20 before it, so it flinches; from the 41st on, a hit that
    // lands during a flinch starts the trembling.
    const hitsBefore = this.hits++;
    if (animation.isPlaying('fish28dying')) return;
    if (hitsBefore >= HITS_TO_FLINCH && !animation.isPlaying('fish28hit')) animation.play('fish28hit');
    else if (hitsBefore >= HITS_TO_TREMBLE) animation.play('fish28dying');
  }
}
