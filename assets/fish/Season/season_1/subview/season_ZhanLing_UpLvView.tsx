/*
 * Plays a short level-up show once on load: rays and a figure appear, then the title, then a badge
 * with the new level. One clip moves all four by node name, and its event names a sound to play.
 * ZhanLingUpLevelView is given the view itself, and the badge's `lv` text is empty here.
 */
import { colors, Glow, Icon, Outlined, Rays, Title } from '@game/assets/theme';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { ZhanLingUpLevelView } from '@game/client/handle/Season/season_1/ZhanLingUpLevelView';
import { SeasonDress } from '@game/client/handle/Season/SeasonDress';
import { Effect } from '@game/client/util/sound/Effect';
import { Animation, type Clip, ease } from '@game/engine';
import { look } from '../../public/parts/look';

/**
 * The keys under `nodes` must equal the node names below. The figure overshoots into place by 0.45
 * s, the title grows from 0.3 to 0.6 s, and the badge then drops from 2.4 times its size to 1 at
 * 0.85 s, with a small rebound. The sound starts with the badge at 0.6 s. All four fade together
 * from 2.1 s, so a longer show means moving those keys too.
 */
const RISE: Clip = {
  name: 'rise',
  seconds: 2.4,
  nodes: {
    rays: {
      angle: [0, 90],
      opacity: [
        [0, 0],
        [0.3, 255],
        [2.1, 255],
        [2.4, 0],
      ],
    },
    figure: {
      y: [
        [0, -120],
        [0.45, 26, ease.backOut],
      ],
      opacity: [
        [0, 0],
        [0.25, 255],
        [2.1, 255],
        [2.4, 0],
      ],
    },
    title: {
      scale: [
        [0.3, 0],
        [0.6, 1, ease.backOut],
      ],
      opacity: [
        [2.1, 255],
        [2.4, 0],
      ],
    },
    badge: {
      scale: [
        [0.6, 2.4],
        [0.85, 1, ease.quadIn],
        [0.95, 1.15],
        [1.05, 1],
      ],
      opacity: [
        [0.6, 0],
        [0.7, 255],
        [2.1, 255],
        [2.4, 0],
      ],
    },
  },
  events: [[0.6, 'playEffect', Effect.PLAYERLEVLEUP]],
};

export default (
  <node name="season_ZhanLing_UpLvView">
    <SeasonDress />
    <ZhanLingUpLevelView view="." />
    <Animation clips={[RISE]} playOnLoad />
    <ClipSound />
    <Rays name="rays" at={[0, 20]} scale={1.5} />
    <node name="figure">
      <Glow size={[420, 460]} />
      <sprite spriteFrame={`${look}/look/figure`} />
    </node>
    <Title name="title" text="战令升级" fontSize={54} at={[0, 226]} />
    <node name="badge" at={[0, -180]}>
      <Icon picture="theme/disc-gold" side={120} />
      <Outlined name="lv" fontSize={52} color={colors.white} at={[0, 6]} />
      <Outlined text="级" fontSize={26} at={[74, -20]} />
    </node>
  </node>
);
