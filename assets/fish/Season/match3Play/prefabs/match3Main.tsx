/*
 * Lays out the match-3 screen: two fighters with their bars above, the board of cells below, and
 * the counters over them. The view script receives its nodes by name and the buttons call back
 * into it, while the map script gets the cell as a prefab for the board. The `attack` clip moves
 * the nodes under `fight`; its sound, the boss's recoil and the flash are all timed from `BLOW`,
 * so the literal times after it, from 1.4 on, must stay later than `BLOW` if that is moved.
 */
import { cellFields, CellNodes } from '@game/assets/fish/miniGames/match3/parts/cell';
import {
  BACKDROP_SIZE,
  Bar,
  CloseButton,
  Digits,
  Glow,
  LEFT,
  Outlined,
  RIGHT,
  SignButton,
  Toast,
} from '@game/assets/theme';
import { CellScript } from '@game/client/handle/Game/miniGames/match3/CellScript';
import {
  math3MainView as MainView,
  MULTIPLE_AT,
  RAGE_BAR,
} from '@game/client/handle/Game/miniGames/match3/math3MainView';
import { XXLMapScript } from '@game/client/handle/Game/miniGames/match3/XXLMapScript';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { Animation, call, type Clip, ease } from '@game/engine';
import { res } from '../parts/look';

/**
 * The hero stands at minus `FIGHTER_X` and the boss at plus, and each bar is centred on its
 * fighter. The clip begins and ends on the same values, so nobody jumps when it stops. The blood
 * bar is 200 wide and ends at 303 + 100 = 403, so its name at 303 + 108 = 411 leaves a gap of 8,
 * as the rage label does on its side.
 */
const [FIGHTER_X, FIGHTER_Y, BAR_Y] = [303, 218, 122];
/**
 * Shared by the hero, the boss and the beaten boss, so that swapping the boss for his beaten
 * picture doesn't change his size.
 */
const FIGHTER_SCALE = 0.62;
/**
 * Centre of the tray and of the mask. The node inside the mask is moved by the opposite amount,
 * (2.5, 95), so `board` has its origin at the screen's centre again: -95 + 95 = 0. The mask is
 * smaller than the tray by 6 at each side and 9 above and below, which keeps the cells off the
 * tray's border.
 */
const BOARD_MIDDLE = [-2.5, -95] as const;
/** The blow lands when the script lets the blood fall. */
const BLOW = 1.3;

/** He gathers himself, dashes at the boss and leaps back. */
const ATTACK: Clip = {
  name: 'attack',
  seconds: 1.8,
  events: [[BLOW - 0.3, 'playEffect', 'fish/Season/match3Play/thrust']],
  nodes: {
    hero: {
      x: [
        [0, -FIGHTER_X],
        [1, -FIGHTER_X - 50],
        [BLOW, 190, ease.quadIn],
        [1.45, 190],
        [1.8, -FIGHTER_X, ease.quadOut],
      ],
      angle: [
        [0, 0],
        [1, 14],
        [BLOW, -50],
        [1.45, -50],
        [1.8, 0],
      ],
    },
    'hero/fury': {
      opacity: [
        [0, 0],
        [0.8, 255],
        [1.5, 255],
        [1.8, 0],
      ],
    },
    boss: {
      x: [
        [BLOW, FIGHTER_X],
        [1.4, FIGHTER_X + 50],
        [1.8, FIGHTER_X],
      ],
      angle: [
        [BLOW, 0],
        [1.4, -20],
        [1.8, 0],
      ],
    },
    blow: {
      scale: [
        [BLOW, 0],
        [1.42, 1],
        [1.7, 0],
      ],
      angle: [0, 200],
    },
  },
};

/**
 * Handed to the map script as a prefab and not placed in the tree here. The script's fields and
 * the nodes take the same folder, so both refer to the same set of pictures.
 */
const cell = (
  <node name="cell">
    <CellScript {...cellFields(res)} />
    <CellNodes folder={res} />
  </node>
);

/**
 * The `p_` strings name nodes of this tree. Two nodes are called `count`, so those are given with
 * their parent, as `combo/count` and `damage/count`; `p_particlePre` is a whole sprite instead of
 * a name. `combo` and `damage` start with opacity 0, `blow` with scale 0 and `beatenBoss`
 * inactive, so none of them shows at first. `RAGE_BAR` and `MULTIPLE_AT` come from the script's
 * own module, which keeps the layout and the script on the same numbers.
 */
export default (
  <blocker name="match3Main" spriteFrame={`${res}/backdrop`} size={BACKDROP_SIZE}>
    <MainView
      p_ljLb="combo/count"
      p_nqLb="rage/label"
      p_hpLb="blood/label"
      p_bsLb="multiple"
      p_attackLb="damage/count"
      p_hpProgressBar="blood"
      p_nqProgressBar="rage"
      p_pratcialNode="rageMarker"
      p_attackAnim="fight"
      p_gynNode="boss"
      p_gynDieNode="beatenBoss"
      p_particlePre={<sprite name="spark" spriteFrame={`${res}/spark`} blend="add" />}
    />
    <node name="fight">
      <Animation clips={[ATTACK]} />
      <ClipSound />
      <sprite name="boss" spriteFrame={`${res}/boss`} scale={FIGHTER_SCALE} at={[FIGHTER_X, FIGHTER_Y]} />
      <sprite
        name="beatenBoss"
        spriteFrame={`${res}/beatenBoss`}
        scale={FIGHTER_SCALE}
        angle={-72}
        at={[FIGHTER_X + 10, 186]}
        active={false}
      />
      <node name="hero" scale={FIGHTER_SCALE} at={[-FIGHTER_X, FIGHTER_Y - 10]}>
        <Glow name="fury" color="#ff7a1c" size={[440, 440]} opacity={0} />
        <sprite spriteFrame={`${res}/hero`} />
      </node>
      <sprite name="blow" spriteFrame="theme/sparkle" size={[260, 260]} scale={0} at={[FIGHTER_X - 30, FIGHTER_Y]} />
    </node>
    <sprite spriteFrame={`${res}/tray`} size={[987, 402]} at={BOARD_MIDDLE} />
    <mask size={[975, 384]} at={BOARD_MIDDLE}>
      <node at={[-BOARD_MIDDLE[0], -BOARD_MIDDLE[1]]}>
        <node name="board" anchor={[0, 0]}>
          <XXLMapScript cellPrefab={cell} />
        </node>
      </node>
    </mask>
    <Outlined text="怒气" fontSize={22} anchor={RIGHT} at={[RAGE_BAR.left - 8, BAR_Y]} />
    <Bar name="rage" tone="gold" dark text="" size={[RAGE_BAR.width, 24]} at={[-FIGHTER_X, BAR_Y]} />
    <sprite name="rageMarker" spriteFrame={`${res}/spark`} blend="add" at={[RAGE_BAR.left, BAR_Y]} />
    <Bar name="blood" tone="red" dark text="" size={[200, 24]} at={[FIGHTER_X, BAR_Y]} />
    <Outlined text="高衙内" fontSize={22} anchor={LEFT} at={[FIGHTER_X + 108, BAR_Y]} />
    <Toast size={[240, 52]} at={[MULTIPLE_AT.x, MULTIPLE_AT.y]}>
      <Outlined text="累计" fontSize={22} at={[-82, 0]} />
      <Digits name="multiple" text="0" tone="gold" fontSize={40} size={[110, 46]} at={[10, 0]} />
      <Outlined text="倍" fontSize={22} at={[88, 0]} />
    </Toast>
    <node name="combo" opacity={0} at={[0, 180]}>
      <sprite spriteFrame={`${res}/combo`} at={[-44, 0]} />
      <Digits name="count" tone="gold" fontSize={54} anchor={LEFT} at={[8, 0]} />
    </node>
    <node name="damage" opacity={0} at={[FIGHTER_X + 120, 0]}>
      <Digits name="count" tone="red" fontSize={54} />
    </node>
    <SignButton sign="help" at={[-520, 272]} onClick={call(MainView, 'onClickRule')} />
    <CloseButton at={[520, 272]} onClick={call(MainView, 'onClickClose')} />
  </blocker>
);
