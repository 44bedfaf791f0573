/*
 * Builds the node tree of a single board card and hands the card script the names of the nodes and
 * the pictures it works with. The script sits on the same node as the flip animation, so a clip
 * event can call back into it. The award and the blessing sign start inactive and the particles do
 * not play on load, so a new card shows just its closed face.
 */
import { Icon, Outlined } from '@game/assets/theme';
import { ActivityWuFuCard } from '@game/client/handle/layerScript/Activity/324/ActivityWuFuCard';
import { Animation, type Clip, Particles } from '@game/engine';
import { look } from './look';

/**
 * The card is edge-on (scaleX 0) at the middle key, 0.2 s in, which is when openCardAnim fires;
 * moving one without the other would make a change of picture visible.
 */
const FLIP: Clip = {
  name: 'open',
  seconds: 0.4,
  nodes: {
    face: { scaleX: [1, 0, 1], scaleY: [1, 1.12, 1] },
    award: { scaleX: [1, 0, 1], opacity: [0, 0, 255] },
  },
  events: [[0.2, 'openCardAnim']],
};
const CHEER: Clip = {
  name: 'cheer',
  seconds: 0.75,
  nodes: { '.': { scale: [1, 1.35, 1, 1.35, 1], angle: [0, 14, 0, -14, 0] } },
};

/**
 * Both variants in index order: faces('closed') gives closed0 and closed1 under the board folder.
 */
const faces = (name: string) => [0, 1].map(variant => `${look}/board/${name}${variant}`);

/** A card of the board, face down. */
export const BoardCard = () => (
  <node name="card" size={[88, 98]}>
    <ActivityWuFuCard
      p_cardClosed={faces('closed')}
      p_cardOpend={faces('opened')}
      p_cardOpendRed={faces('blessed')}
      p_cardBg="face"
      p_propSp="prop"
      p_propLb="count"
      p_fuNode="blessing"
      p_awardNode="award"
      p_openCardAnim="."
      p_fuAnim="blessing"
      p_carParticle="burst"
    />
    <Animation clips={[FLIP]} />
    <sprite name="face" spriteFrame={faces('closed')[0]} />
    <node name="award" active={false}>
      <Icon name="prop" side={56} at={[0, 10]} />
      <Outlined name="count" fontSize={20} size={[76, 26]} at={[0, -22]} />
    </node>
    <sprite name="blessing" spriteFrame={`${look}/board/sign`} at={[0, 4]} active={false}>
      <Animation clips={[CHEER]} />
    </sprite>
    <node name="burst">
      <Particles
        spriteFrame="theme/sparkle"
        burst={10}
        life={[0.3, 0.6]}
        speed={[80, 200]}
        diameter={[16, 32]}
        drag={0.8}
        playOnLoad={false}
        additive
      />
    </node>
  </node>
);
