/*
 * Announces a pirate ship for 3.4 seconds: the ship slides in from the left, the title is stamped
 * on, and the cargo with its awards springs up. The clip finds its targets by path, so a node and
 * its key in `ARRIVAL` must be renamed together.
 */
import { BACKDROP_SIZE, colors, Glow, Icon, Outlined } from '@game/assets/theme';
import { OnStage } from '@game/client/util/views/stage';
import { PirateShipIconItemView, PiratesShipView } from '@game/client/handle/Game/lamp/PiratesShipView';
import { Animation, type Clip, ease } from '@game/engine';
import { popAt, STAMPED } from '../parts/show';

const ART = 'UI1/pirate_boat/res/';
const SECONDS = 3.4;

/**
 * The steps overlap: the title has settled at 0.45, the cargo grows from 0.5 to 0.85, and the ship
 * stops at 0.8. The whole view fades from 3.1 on.
 */
const ARRIVAL: Clip = {
  name: 'arrival',
  seconds: SECONDS,
  nodes: {
    '.': {
      opacity: [
        [SECONDS - 0.3, 255],
        [SECONDS, 0],
      ],
    },
    'gx_around/boss_notice_bg': { scaleY: popAt(0) },
    'gx_around/boss_coming_light': { opacity: [0, 255, 60, 255, 60, 255, 60, 255, 0] },
    ship: {
      x: [
        [0, -820],
        [0.8, -310, ease.backOut],
      ],
      angle: [6, -4, 4, -3, 2],
    },
    title: STAMPED,
    cargo: { scale: popAt(0.5) },
  },
};

/**
 * The backgrounds run from `quality1` to `quality3`, the names that the art table next to this
 * view makes from its keys.
 */
const award = (
  <sprite name="award" spriteFrame="theme/cell-dark" size={[84, 84]}>
    <PirateShipIconItemView p_bg="." p_icon="icon" p_bgAry={[1, 2, 3].map(quality => `${ART}quality${quality}`)} />
    <Icon side={68} at={[0, 2]} />
  </sprite>
);

export default (
  <node name="pirate_boat1">
    <PiratesShipView prop="awards" readLight="boss_coming_light" p_icon={award} />
    <OnStage />
    <Animation clips={[ARRIVAL]} />
    <node name="gx_around">
      <sprite name="boss_coming_light" spriteFrame={`${ART}alarm`} size={BACKDROP_SIZE} />
      <sprite name="boss_notice_bg" spriteFrame={`${ART}band`} size={BACKDROP_SIZE} />
    </node>
    <node name="ship">
      <Glow size={[460, 460]} color="#5fe0c8" opacity={150} />
      <sprite spriteFrame="Neweff/shendeng/res/boss71" scale={1.5} />
    </node>
    <sprite name="title" spriteFrame={`${ART}title`} at={[150, 84]} />
    <node name="cargo" at={[150, -46]}>
      <Outlined name="userName" text="击沉它，夺取船上的宝藏" color={colors.gold} fontSize={26} at={[0, 48]} />
      <layout name="awards" type="row" gap={14} at={[0, -28]} />
    </node>
  </node>
);
