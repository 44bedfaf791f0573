/*
 * Provides the nodes in which skill effects appear, in three separate trees so that the room can
 * place each at its own depth. In each tree the scripts come first and receive their target nodes
 * by name. The other player's bubbles and beam are listed before one's own.
 */
import chainPanel from '@game/assets/fish/game/specialPlay/continueMissile/viewNode';
import { SKILL_ART } from '@game/assets/fish/skill/parts/SkillButton';
import { SkillFroZen } from '@game/client/handle/Game/frozen/SkillFroZen';
import { SkillLamp } from '@game/client/handle/Game/lamp/SkillLamp';
import { SkillLocking } from '@game/client/handle/Game/lock/SkillLocking';
import { SkillPowerful } from '@game/client/handle/Game/lock/SkillPowerful';
import { continueMissileScript as ChainPlay } from '@game/client/handle/Game/missile/continueMissileScript';
import { MissileLayer } from '@game/client/handle/Game/missile/MissileLayer';
import { SkillQuickBullet } from '@game/client/handle/Game/skill/SkillQuickBullet';
import { GivesWayToGuide } from '@game/client/handle/NewPlayerGuide/GivesWayToGuide';
import { WORLD_CENTRE } from '@game/engine';
import { Layer } from './Layer';

/**
 * Ice and the skill shows are placed from the room's centre, whereas the bubble and beam nodes
 * have no position of their own and so keep their layer's origin.
 */
const CENTRE = [WORLD_CENTRE.x, WORLD_CENTRE.y] as const;

/** Ice, chains and beams lie beneath the seats, so that a beam comes out of its barrel. */
export const SkillEffects = () => (
  <Layer name="skillEffects">
    <SkillFroZen froZenNode="ice" />
    <SkillLocking myBubbleNode="myBubbles" otherBubbleNode="otherBubbles" bubbleSpriteFrame={`${SKILL_ART}bubble`} />
    <SkillPowerful p_animNode={['myBeam', 'otherBeam']} />
    <SkillQuickBullet />
    <node name="ice" at={CENTRE} />
    <node name="otherBubbles" color="#d9b8ff" />
    <node name="otherBeam" />
    <node name="myBubbles" color="#d6f7ff" />
    <node name="myBeam" />
  </Layer>
);

/**
 * The "." names the node that holds the script, so the missile layer itself serves as the missile
 * node.
 */
export const Missiles = () => (
  <Layer name="missileLayer">
    <MissileLayer p_missileNode="." />
  </Layer>
);

/** The lamps' shows and the chain's panel, over the room's buttons. */
export const SkillShows = () => (
  <node name="skillShows" at={CENTRE}>
    <node name="lampShows">
      <GivesWayToGuide />
      <SkillLamp />
    </node>
    <ChainPlay p_viewNode="chainPanel" panel={chainPanel} />
    <node name="chainPanel" />
  </node>
);
