import { WingSkillAssistBulletView } from '@game/client/handle/Game/wing/skills/WingSkillAssistBulletView';
import { WingSkillLotusBulletView } from '@game/client/handle/Game/wing/skills/WingSkillLotusBulletView';
import { WingSkillQueenBulletView } from '@game/client/handle/Game/wing/skills/WingSkillQueenBulletView';
import { WingSkillTaigerView } from '@game/client/handle/Game/wing/skills/WingSkillTaigerView';
import { WingSkillTextTipsView } from '@game/client/handle/Game/wing/skills/WingSkillTextTipsView';
import { DESIGN, WORLD_CENTRE } from '@game/engine';
import { Layer } from './Layer';

const BANNER_INSET = 185;

export const WingSkills = () => (
  <Layer name="wingSkills">
    <WingSkillAssistBulletView p_roseFishNode="wingShows" />
    <WingSkillTaigerView p_taigerNode="wingShows" />
    <WingSkillLotusBulletView p_lotusNode="wingShows" p_tipsNode="wingTips" />
    <WingSkillQueenBulletView p_skillNode="wingShows" p_tipsNode="wingTips" />
    <WingSkillTextTipsView p_myNode="myBanner" p_otherNode="otherBanner" />
    <node name="wingShows" />
    <node name="wingTips" />
    <node name="myBanner" at={[WORLD_CENTRE.x, BANNER_INSET]} />
    <node name="otherBanner" at={[WORLD_CENTRE.x, DESIGN.height - BANNER_INSET]} />
  </Layer>
);
