/*
 * Runs the wish page of event 447. initView draws the dragons' bars, the prices and the lanterns
 * from the server's page. An offering is sent by clickBtnCb, which lets playDlAct show the flight
 * of the lights and perhaps the dance; clickDlCb claims a lantern. The choice to skip the dance is
 * read on load, lives in _curSkipState while the view is open, and is written back when the view
 * is destroyed.
 */
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { LocalDataManager } from '@game/client/util/LocalDataManager';
import { DANCE, LanternState } from '@game/common/data/activity447';
import { buildProto, CmdCode, type DragonNewYearDancePageRes } from '@game/common/proto';
import { act, bind, Button, type ClickEvent, Node, type Point, ProgressBar, Skeleton } from '@game/engine';
import { Activity447Config } from './Activity447Data';
import { DragonPlay } from './DragonPlay';

const { Event, OPTID447 } = Activity447Config;
/** The offering at which the dragons dance. */
const FLIGHT_SECONDS = 0.75;
/**
 * Seconds between the starts of two lights: the light at index 3 sets out after 0.3 seconds.
 */
const LIGHT_INTERVAL = 0.1;

/** By a lantern's status, which of its pictures is shown. */
const LANTERN_PICTURES: Partial<Record<number, string>> = {
  [LanternState.CLAIMED]: 'already',
  [LanternState.TO_COME]: 'normal',
};

/** Offerings wake one dragon after another, and each dragon lights a lantern with an award. */
export class Activity447DanceWish extends DragonPlay<DragonNewYearDancePageRes> {
  /** Its children are the lanterns. */
  awardLayout = bind(Node);
  haveAssets = bind(AwardIconComponent);
  costAssets = bind(AwardIconComponent);
  needAssets = bind(AwardIconComponent);
  needNode = bind(Node);
  /** Its children are the dragons, each with its bar, "pro". */
  dragons = bind(Node);
  btnOneKey = bind(Button);
  skipIcon = bind(Node);
  effNode = bind(Node);
  spineNode = bind(Skeleton);
  /** Holds the "lights" and where they fly to: a place for each dragon, in "dragon". */
  animateNode = bind(Node);

  protected page = { cmdCode: CmdCode.DRAGON_DANCE_PAGE, resp: buildProto.DragonNewYearDancePageRes };

  private _curSkipState = false;

  override onLoad(): void {
    super.onLoad();
    // Only a stored 1 means skip. Anything else counts as off and is written back as 0 two lines
    // below.
    this._curSkipState = LocalDataManager.getValueByKey(Event.SKIP447ACT) === 1;
    this.skipIcon.active = this._curSkipState;
    this.keepSkipState();
  }

  override onDestroy(): void {
    super.onDestroy();
    this.keepSkipState();
  }

  clickBtnCb(_event: ClickEvent, offering: string): void {
    const params = Number(offering);
    void this.playOption(OPTID447.DANCE, params, { show: () => this.playDlAct(params) });
  }

  clickDlCb(_event: ClickEvent, lantern: string): void {
    const index = Number(lantern);
    // A lantern in any other state sends nothing, and neither does a press before the first page,
    // when the status is undefined.
    if (this.data?.awardStatus[index] === LanternState.DUE) void this.playOption(OPTID447.CLAIM_WISH, index);
  }

  /**
   * Changes the field and its mark only; the choice is stored when the view goes away.
   */
  clickSkipAnimation(): void {
    this._curSkipState = !this._curSkipState;
    this.skipIcon.active = this._curSkipState;
  }

  protected initView({ cost, process, current, ...data }: DragonNewYearDancePageRes): void {
    const { id, count = 0, myCount = 0 } = cost ?? {};
    const missing = count - process;
    this.initAwardDengLong(data);
    this.haveAssets.setIcon(id, myCount);
    this.costAssets.setIconNoLimit({ id, count }, 'x');
    this.needAssets.setIconNoLimit({ id, count: missing }, 'x');
    // What is missing is the price less what was already offered: 120 less 30 leaves 90. When
    // nothing is missing, the hint is hidden.
    this.needNode.active = missing > 0;
    this.dragons.children.forEach((dragon, index) => {
      // Dragons before the current one are full and those after it are empty. The current one
      // shows its share: 30 of 120 fills a quarter.
      const share = index === current ? process / count : Number(index < current);
      dragon.get('pro', ProgressBar).progress = share;
    });
    this.btnOneKey.interactable = myCount > 0;
  }

  private initAwardDengLong({ awards, awardStatus }: Pick<DragonNewYearDancePageRes, 'awards' | 'awardStatus'>): void {
    this.awardLayout.children.forEach((lantern, index) => {
      const [award, status] = [awards.at(index), awardStatus[index]];
      // A status without an entry in the table shows the light, and a lantern that is due is one
      // of these.
      const shown = LANTERN_PICTURES[status] ?? 'light';
      lantern.get('award', AwardIconComponent).setIcon(award?.id, award?.count);
      for (const picture of lantern.get('state').children) picture.active = picture.name === shown;
      lantern.get('already').active = status === LanternState.CLAIMED;
    });
  }

  /** The lights fly to the dragon that is being woken; then all dance, unless the player skips that. */
  private async playDlAct(offering: number): Promise<void> {
    const places = this.animateNode.get('dragon').children;
    // The remainder keeps the index inside the list: with 5 places, a current of 5 leads to place
    // 0. Before the first page, place 0 is taken.
    const { position } = places[(this.data?.current ?? 0) % places.length];
    this.animateNode.active = true;
    // The lights set out one after another, so all of them are awaited; hiding the parent sooner
    // would cut off the last ones.
    await Promise.all(this.animateNode.get('lights').children.map((light, index) => flyTo(light, position, index)));
    this.animateNode.active = false;
    // The lights fly for every offering. The dance follows only for the offering DANCE, and only
    // if it is not skipped. The choice is read after the flight, so a change made during it still
    // counts.
    if (this._curSkipState || offering !== DANCE) return;
    this.effNode.active = true;
    await this.spineNode.perform('animation');
    this.effNode.active = false;
  }

  private keepSkipState(): void {
    LocalDataManager.setValueByKey(Event.SKIP447ACT, Number(this._curSkipState));
  }
}

/**
 * Flies one light to the target and puts it back hidden, so that the next flight starts from the
 * same place. The light is transparent from the outset, so it is not seen waiting for its turn.
 */
function flyTo(light: Node, target: Point, index: number): Promise<void> {
  const start = light.position;
  light.opacity = 0;
  const flight = [act.show(), act.moveTo(FLIGHT_SECONDS, target), act.hide(), act.place(start)];
  return light.perform(act.sequence(act.delay(LIGHT_INTERVAL * index), ...flight));
}
