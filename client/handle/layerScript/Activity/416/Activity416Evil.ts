import { DrawType } from '@game/common/data/activity416';
import { bind, Skeleton } from '@game/engine';
import { Option } from './Activity416Data';
import { JokerDrawPage } from './JokerDrawPage';

/** The buttons' custom data. */
export const EvilButton = { tasks: '1', ten: '2', one: '3', odds: '4' } as const;

/** A machine that takes rarer coins for larger prizes. */
export class Activity416Evil extends JokerDrawPage {
  machine = bind(Skeleton);

  protected pageType = DrawType.EVIL;
  protected drawOption = Option.EVIL;
  protected idleClip = 'animation1';
  protected sound = 'machine';
  protected buttons = {
    [EvilButton.tasks]: this.goToTasks,
    [EvilButton.ten]: this.drawTen,
    [EvilButton.one]: this.drawOne,
    [EvilButton.odds]: this.showOdds,
  };

  protected get figure() {
    return this.machine;
  }

  /** The coins are seen to go at once. */
  protected override performDraw(): Promise<void> {
    this.refresh();
    return super.performDraw();
  }
}
