/*
 * Shows one club project and turns clicks on it into events; it sends no request itself. show
 * stores the project's id and status in fields, and the click handlers put them into the events
 * later. The upgrade page listens for both events and decides what follows.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { UpgradeStatus } from '@game/common/data/clubs';
import type { LabourUnionProject } from '@game/common/proto';
import { bind, Button, events, Label, Node, rgb, Sprite } from '@game/engine';

const ART = '/fish/club/tc_club_level/';
const PICTURES: Partial<Record<number, string>> = {
  1: 'a_club',
  2: 'b_gxdsc',
  3: 'c_zsyc',
  4: 'd_bossdz',
  5: 'e_bossdz',
};
const [ORANGE, GREEN] = [rgb(255, 110, 8), rgb(0, 160, 8)];

/**
 * Level 3 gives "/fish/club/tc_club_level/hz_3".
 */
export const levelBadge = (level: number): string => `${ART}hz_${level}`;

/** One project of the upgrade page. */
export class ClubUpgradeItemScript extends ResourceKeepComponent {
  iconSp = bind(Sprite);
  selectSp = bind(Node);
  nameLab = bind(Label);
  descLab = bind(Label);
  upgradeBtn = bind(Button);
  lockSp = bind(Node);

  projectID = 0;
  status = 0;
  level = 0;

  show({ projectId, projectName, desc, upgradeStatus, level }: LabourUnionProject, isChairman: boolean): void {
    const [picture, isLocked] = [PICTURES[projectId], upgradeStatus === UpgradeStatus.LOCKED];
    this.projectID = projectId;
    this.status = upgradeStatus;
    this.level = level;
    this.nameLab.string = projectName;
    this.descLab.string = desc;
    this.descLab.node.color = isLocked ? ORANGE : GREEN;
    // Lock and button exclude each other. An unlocked project shows its button to every member,
    // but it can be pressed only by the chairman and only in the READY status.
    this.lockSp.active = isLocked;
    this.upgradeBtn.node.active = !isLocked;
    this.upgradeBtn.interactable = isChairman && upgradeStatus === UpgradeStatus.READY;
    // An id without an entry in PICTURES leaves the icon as it is.
    if (picture) void this.loadSpriteFrame(ART + picture, this.iconSp);
  }

  onClickItem(): void {
    // The status goes along because the page treats a click on a locked project differently.
    events.emit(ConstantVals.CLUBUPGRADEITEMCLICK, { projectID: this.projectID, status: this.status });
  }

  onClickUpgrade(): void {
    events.emit(ConstantVals.CLUBUPGRADEITEMUPGRADEBTNCLICK, { projectID: this.projectID, name: this.nameLab.string });
  }
}
