/*
 * Spins a wheel to the rolled number and then closes its view. The road page passes the numbers,
 * the result and the chosen road as the view's data, and goes on with the token's walk once the
 * view has closed.
 */
import { showOnly } from '@game/client/util/Components/showOnly';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { act, bind, Component, ease, Label, Node } from '@game/engine';
import { Activity418Config, RichTypeEnum } from './Act418Data';

const POINTERS: Partial<Record<number, string>> = {
  [RichTypeEnum.XIAO_KANG]: 'xkpoint',
  [RichTypeEnum.ZHONG_CHAN]: 'zcpoint',
  [RichTypeEnum.BIG_RICH]: 'fhpoint',
};

const SECTORS = 6;
const SECTOR_ANGLE = 360 / SECTORS;
const FULL_TURNS = 3;
const SPIN_AFTER = 0.5;
const SPIN_SECONDS = 3;

/** The wheel that tells how far the token walks. It closes by itself. */
export class Activity418Lottly extends Component {
  /** Its children are the labels of the sectors. */
  table = bind(Node);
  point = bind(Node);
  mask = bind(Node);

  private get view() {
    return PopDataLayer.of(this, Activity418Config.ViewConfig.Lottly);
  }

  override onLoad(): void {
    // Without data there is no sector to find, and the wheel closes after the first delay.
    const { steps = [], result = -1, type = RichTypeEnum.NONE } = this.view.data ?? {};
    this.table.children.forEach((sector, index) => (sector.component(Label).string = String(steps.at(index) ?? 0)));
    showOnly(this.point, POINTERS[type]);
    // If a number stands on several sectors, the first one is taken.
    this.scheduleOnce(() => void this.playZpAnimation(steps.indexOf(result)), SPIN_AFTER);
  }

  clickCloseCb(): void {
    this.view.close();
  }

  /** A result that is on no sector ends the turn at once. */
  private async playZpAnimation(sector: number): Promise<void> {
    this.mask.active = true;
    // Three full turns and the way to the sector. For sector 2 that is -(1080 + 60 × 4) = -1320
    // degrees, which comes to rest like 120, two sectors on.
    const angle = -(360 * FULL_TURNS + SECTOR_ANGLE * (SECTORS - sector));
    if (sector >= 0) {
      MusicManger.playEffectAt('fish/activity/418/wheel');
      await this.table.perform(act.rotateTo(SPIN_SECONDS, angle, ease.cubicInOut));
    }
    this.clickCloseCb();
  }
}
