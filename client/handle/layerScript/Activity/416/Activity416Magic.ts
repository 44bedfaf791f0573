/*
 * Gives JokerDrawPage what is particular to the hat: the draw type, the option, the clip, the
 * sound and an action for each button. It also shows the rank score and a few sample prizes, both
 * filled from each page that comes. The samples are up whenever the page is enabled and go away as
 * a draw is performed.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { DrawType } from '@game/common/data/activity416';
import type { YuRenJieDrawPage } from '@game/common/proto';
import { bind, Label, Node, Skeleton } from '@game/engine';
import { Activity416SubViewConfig, Option } from './Activity416Data';
import { JokerDrawPage } from './JokerDrawPage';

/** The buttons' custom data. */
export const MagicButton = { odds: '1', prizes: '2', tasks: '3', ten: '4', one: '5' } as const;

/** The joker pulls prizes out of a hat, and every draw counts for the rank. */
export class Activity416Magic extends JokerDrawPage {
  /** A few of the prizes, until the first draw. */
  preAwards = bind(Node);
  joker = bind(Skeleton);
  magicScore = bind(Label);

  protected pageType = DrawType.MAGIC;
  protected drawOption = Option.MAGIC;
  protected idleClip = 'animation';
  protected sound = 'magic';
  protected buttons = {
    [MagicButton.odds]: this.showOdds,
    // The arrow reads the page at the time of the click. Before the first page the view opens with
    // an empty list.
    [MagicButton.prizes]: () => open(Activity416SubViewConfig.JOKER_PREVIEW, this.data?.awardShow ?? []),
    [MagicButton.tasks]: this.goToTasks,
    [MagicButton.ten]: this.drawTen,
    [MagicButton.one]: this.drawOne,
  };

  set MagicScore(score: number) {
    this.magicScore.string = String(score);
  }

  override onEnable(): void {
    super.onEnable();
    // A draw hides the samples and nothing else brings them back, so they return here.
    this.preAwards.active = true;
  }

  protected get figure() {
    return this.joker;
  }

  protected override initView(page: YuRenJieDrawPage): void {
    super.initView(page);
    this.MagicScore = page.rankScore;
    // The icons are given id where the page has itemId, hence the renaming.
    const finest = page.awardShow.map(({ itemId, count }) => ({ id: itemId, count }));
    GameUtil.setAwardIconComponent(this.preAwards.children, finest);
  }

  protected override performDraw(): Promise<void> {
    this.preAwards.active = false;
    return super.performDraw();
  }
}
