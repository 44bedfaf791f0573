/*
 * Builds the room's skill buttons as a tree of mostly empty rows and grids, and tells `SkillLayer`
 * by node name which of them to use. The names are plain strings, so a renamed node must be
 * renamed in those props too. Clicks on the drawers' toggles go back to `SkillLayer` through
 * `call`.
 */
import durationItem from '@game/assets/fish/skill/duration';
import { sightClips } from '@game/assets/fish/skill/parts/sightClips';
import { BUTTON_SIDE, CountTag, SKILL_ART, SkillButton } from '@game/assets/fish/skill/parts/SkillButton';
import { GivesWayToMenu } from '@game/client/handle/Game/btn/exit/GivesWayToMenu';
import { ICON_ORDER } from '@game/client/handle/Game/skill/skillIcons';
import { ButtonRail } from '@game/client/handle/Game/side/ButtonRail';
import { SkillLayer } from '@game/client/handle/Game/skill/SkillLayer';
import { Animation, call, DrawGroup, type HandlerCall, type NodeProps, Sprite } from '@game/engine';
import { Layer } from './Layer';

/**
 * The padding goes to the row's layout and is also counted twice in `trayWidth`, once for each
 * end: two buttons need 2 * `BUTTON_SIDE` + 20.
 */
const TRAY = { height: 80, padding: 10 };
const trayWidth = (buttons: number) => buttons * BUTTON_SIDE + 2 * TRAY.padding;

/**
 * The last name given to `sightClips` is that of the first sprite below, so the two must change
 * together.
 */
const lockSight = (
  <node name="sight">
    <Animation clips={sightClips('yxn_miaozhun', 'zhuan', 'dtks_guangxiao03')} />
    <sprite name="dtks_guangxiao03" spriteFrame={`${SKILL_ART}sightFrame`} />
    <sprite name="yxn_miaoxing" spriteFrame={`${SKILL_ART}sight`} />
  </node>
);

interface DrawerProps extends NodeProps {
  /** The toggle's picture, which also names the toggle and the row. */
  of: string;
  /**
   * Sets the width of the window and the tray only; `Drawer` makes no buttons itself.
   */
  buttons: number;
  opensLeft?: boolean;
  /**
   * Taken out of the other props because it belongs to the toggle, while the rest go to the
   * drawer's root.
   */
  onClick: HandlerCall;
}

/** A toggle with its count, and the row of buttons that slides out from under it. */
function Drawer({ of, buttons, opensLeft, onClick, ...props }: DrawerProps) {
  // Window and row share this box, so they keep one size and one anchor. Opening left anchors both
  // at the right edge, and the row then starts a full tray width to the right instead of at 0.
  const box = { anchor: [opensLeft ? 1 : 0, 0.5], size: [trayWidth(buttons), TRAY.height] } as const;
  // `of` yields three names: "lasers" gives `lasersDrawer`, `lasersRow` and `lasersToggle`, which
  // `SkillBar` refers to.
  return (
    <node name={`${of}Drawer`} {...props}>
      <mask name="window" {...box} at={[opensLeft ? -36 : 36, 0]}>
        <layout
          name={`${of}Row`}
          type="row"
          padding={TRAY.padding}
          {...box}
          at={[opensLeft ? trayWidth(buttons) : 0, 0]}
        >
          <Sprite spriteFrame="theme/toast" />
        </layout>
      </mask>
      <button name={`${of}Toggle`} spriteFrame={SKILL_ART + of} onClick={onClick}>
        <CountTag />
      </button>
    </node>
  );
}

/**
 * Wide enough for two buttons and the gap of 2 between them. Both grids made from this take the
 * same spot.
 */
const CommonSkills = ({ name }: { name: string }) => (
  <layout name={name} type="grid" gap={2} justify="end" anchor={[1, 1]} at={[38, 24]} size={[2 * BUTTON_SIDE + 2, 0]} />
);

/**
 * Missiles and lamps share one click handler and differ by its argument; lasers have their own.
 * The three drawers start inactive.
 */
export const SkillBar = () => (
  <Layer name="skillLayer">
    <DrawGroup />
    <SkillLayer
      rightSkillNode="commonSkills"
      p_bossWarSkillNode="bossWarLayout"
      missileSkillNode="missilesRow"
      lampSkillNode="lampsRow"
      missileNode="missilesDrawer"
      lampNode="lampsDrawer"
      leftSkillNode="LeftSkill"
      p_powerSkillGroupLyNode="lasersRow"
      leftDurationNode="LeftDuration"
      topDurationNode="TopDuration"
      itemNode={<SkillButton skills={ICON_ORDER.right} />}
      missileItem={<SkillButton skills={ICON_ORDER.left} />}
      durationItem={durationItem}
      missileCountLabel="missilesToggle/tag/count"
      lampCountLabel="lampsToggle/tag/count"
      p_powerFulCntLb="lasersToggle/tag/count"
      p_lockingPre={lockSight}
      p_lockFrameAry={[`${SKILL_ART}otherSight`, `${SKILL_ART}otherSightFrame`]}
    />
    <layout name="LeftDuration" type="row" gap={4} anchor={[0, 0.5]} at={[290, 104]} />
    {/* Under the other player's panel, beside his title and over the marquee. */}
    <layout name="TopDuration" type="row" gap={4} anchor={[0, 0.5]} at={[716, 559]} scale={0.86} />
    <node name="RightSkill" at={[1090, 300]}>
      <GivesWayToMenu />
      <ButtonRail rail="rail" buttons={['commonSkills', 'bossWarLayout', 'lasersToggle']} />
      <sprite name="rail" spriteFrame="fish/gameButton/res/rail" size={[2 * BUTTON_SIDE + 12, 84]} at={[-35, 0]} />
      <CommonSkills name="commonSkills" />
      <CommonSkills name="bossWarLayout" />
      <node name="2Ly" at={[-72, -160]}>
        <Drawer of="lasers" buttons={2} opensLeft active={false} onClick={call(SkillLayer, 'powerSkillGroupClick')} />
      </node>
    </node>
    <node name="LeftSkill" at={[44, 653]}>
      <Drawer
        of="missiles"
        buttons={6}
        at={[0, -123]}
        active={false}
        onClick={call(SkillLayer, 'missileAndLampClick', 'missile')}
      />
      <Drawer
        of="lamps"
        buttons={2}
        at={[0, -460]}
        active={false}
        onClick={call(SkillLayer, 'missileAndLampClick', 'lamp')}
      />
    </node>
  </Layer>
);
