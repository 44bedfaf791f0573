/*
 * Joins the views of the wing skills to the nodes they use, by name. Four views share `wingShows`,
 * and two of these also share `wingTips`, so neither node belongs to one skill alone.
 */
import { WingSkillAssistBulletView } from '@game/client/handle/Game/wing/skills/WingSkillAssistBulletView';
import { WingSkillLotusBulletView } from '@game/client/handle/Game/wing/skills/WingSkillLotusBulletView';
import { WingSkillQueenBulletView } from '@game/client/handle/Game/wing/skills/WingSkillQueenBulletView';
import { WingSkillTaigerView } from '@game/client/handle/Game/wing/skills/WingSkillTaigerView';
import { WingSkillTextTipsView } from '@game/client/handle/Game/wing/skills/WingSkillTextTipsView';
import { WORLD_CENTRE } from '@game/engine';
import { Layer } from './Layer';

/**
 * Both banners stand at the middle of the room's width; only their heights differ.
 */
const MY_BANNER_Y = 185;
/** Over the cannon, since the running notices and the banners of fish pass below it. */
const OTHER_BANNER_Y = 536;

/**
 * The text view takes a separate node for each player, unlike the skill views, which take the
 * shared ones.
 */
export const WingSkills = () => (
  <Layer name="wingSkills">
    <WingSkillAssistBulletView p_roseFishNode="wingShows" />
    <WingSkillTaigerView p_taigerNode="wingShows" />
    <WingSkillLotusBulletView p_lotusNode="wingShows" p_tipsNode="wingTips" />
    <WingSkillQueenBulletView p_skillNode="wingShows" p_tipsNode="wingTips" />
    <WingSkillTextTipsView p_myNode="myBanner" p_otherNode="otherBanner" />
    <node name="wingShows" />
    <node name="wingTips" />
    <node name="myBanner" at={[WORLD_CENTRE.x, MY_BANNER_Y]} />
    <node name="otherBanner" at={[WORLD_CENTRE.x, OTHER_BANNER_Y]} />
  </Layer>
);
