/*
 * Offers one skill for the player to choose. The choice itself lies in
 * MatchFishData.selectSkillType, which the buttons share, and NOTIFY_SELECT_SKILL_TYPE lets each
 * button mark or unmark itself. A button starts closed, follows NOTIFY_OPEN_SKILL_USE, and closes
 * again when betting starts.
 */
import { RaceSkill } from '@game/common/data/fishRace';
import { bind, Button, Component, events, Label, Node } from '@game/engine';
import { RaceEvent } from '../events';
import { MatchFishData } from '../MatchFishData';

/** The button of the hammer or of the freeze. */
export class MatchFishSkillItemView extends Component {
  p_count = bind(Label);
  p_seAnim = bind(Node);
  p_btn = bind(Button);
  skillType: number = RaceSkill.HAMMER;

  override onLoad(): void {
    events.on(RaceEvent.NOTIFY_SELECT_SKILL_TYPE, this.markChoice, this);
    events.on(RaceEvent.NOTIFY_OPEN_SKILL_USE, this.setOpen, this);
    events.on(RaceEvent.NOTIFY_STARTBET, () => this.setOpen(false), this);
    events.on(RaceEvent.NOTIFY_EXISTBETINFO, this.showCost, this);
    this.showCost();
    this.setOpen(false);
  }

  onClick(): void {
    MatchFishData.selectSkillType = this.skillType;
    events.emit(RaceEvent.NOTIFY_SELECT_SKILL_TYPE, this.skillType);
  }

  private showCost(): void {
    this.p_count.string = `${MatchFishData.SKILL_COST_LIST[this.skillType]}`;
  }

  private markChoice(skill: number): void {
    this.p_seAnim.active = skill === this.skillType;
  }

  private setOpen(isOpen: boolean): void {
    this.p_btn.interactable = isOpen;
    // Closing also drops the shared choice, so a touch on the race sends no skill, and the mark
    // set below goes out with it.
    if (!isOpen) MatchFishData.selectSkillType = RaceSkill.NONE;
    this.markChoice(MatchFishData.selectSkillType);
  }
}
