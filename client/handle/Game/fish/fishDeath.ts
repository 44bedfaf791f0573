import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { act, Animation, type Component, Skeleton } from '@game/engine';
import type { Fish } from './Fish';

/** A script beside the fish record that plays the death itself. */
interface DyingAddOn extends Component {
  die?(release: () => void): void;
  playDieAnimation?(): void;
}

const PLAIN_DEATH_SECONDS = 1.8;
const FADE_SECONDS = 0.4;
const PLAIN_DEATH = act.sequence(act.delay(PLAIN_DEATH_SECONDS - FADE_SECONDS), act.fadeOut(FADE_SECONDS));
const DEATH_CLIP = 1;
const BOMB_DEATH_CLIP = 3;

const addOn = (fish: Fish, name: string) => fish.getComponent<DyingAddOn>(name);

function fadeAway(fish: Fish): void {
  fish.node.run(PLAIN_DEATH);
  fish.delayFish(PLAIN_DEATH_SECONDS);
}

/** Plays whatever death the fish's node offers. Every branch ends in the fish's release. */
export function playDeath(fish: Fish): void {
  const release = () => fish.delayFish(0);
  const leaveTo = (script: DyingAddOn | null) => (script?.die ? script.die(release) : fadeAway(fish));
  if (fish.checkSpecialFishType(fish.fishType)) return leaveTo(null);

  const animation = fish.getComponent(Animation);
  if (animation) {
    if (animation.clips.length <= DEATH_CLIP) return leaveTo(addOn(fish, 'BlueAndGreenFish'));
    // A special fish has begun its death while its lines flew.
    if (!animation.isPlaying(DEATH_CLIP)) animation.play(DEATH_CLIP);
    const frame = addOn(fish, 'OneAllFish');
    return frame ? leaveTo(frame) : animation.setCompleteListener(release);
  }

  const skeleton = fish.getComponent(Skeleton);
  if (skeleton) {
    const name = `fish${fish.fishType}die`;
    if (!skeleton.hasAnimation(name)) return release();
    skeleton.setAnimation(0, name);
    return skeleton.setCompleteListener(release);
  }

  const species = addOn(fish, `Fish${fish.fishType}`);
  leaveTo(species?.uuid === fish.uuid ? null : species);
}

/** The look of a special fish between its catch and its death. */
export function playDeathLook(fish: Fish): void {
  if (fish.fishType === FISHNAMETYPE.ALLSCREENBOMFISH) return lightFuse(fish.getComponent(Animation));
  (addOn(fish, 'OneAllFish') ?? addOn(fish, 'BlueAndGreenFish'))?.playDieAnimation?.();
}

/** A bomb is asked at its catch and again at its blast, but burns once. */
function lightFuse(bomb: Animation | null): void {
  if (bomb?.currentClip !== bomb?.clips[BOMB_DEATH_CLIP]) bomb?.play(BOMB_DEATH_CLIP);
}
