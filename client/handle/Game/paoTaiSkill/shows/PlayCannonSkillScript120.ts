/*
 * Plays the god of wealth in three forms: claims that tick between his entrance and his leaving, a
 * rain of ingots after two claims, or a single claim followed by a choice. Only the own player is
 * offered that choice, and the ingot picked names the picture that bursts at the end. The panel
 * hangs on the canvas, outside this show's node, so the show has to remove it itself.
 */
import { act, bind, type ClickEvent, Component, Prefab, scenes } from '@game/engine';
import { SKILL_FOLDER } from '../CannonSkillData';
import { HXCSScript } from './effects';
import { PlayCannonSkillStageScript } from './PlayCannonSkillStageScript';
import { beats, perform, playAndRemove, within } from './SkillShow';

const CHOICE_SECONDS = 3;
/**
 * Used when the panel can't be had or the time runs out.
 */
const USUAL_INGOT = 'jyb';

/** The panel on which the player picks an ingot. */
export class IngotChoice extends Component {
  onChoice?: (name: string) => void;

  clickYbCb({ target }: ClickEvent): void {
    // The clicked node's name becomes part of a picture's path in loadYbBomb, so the two must
    // match. Clicks before onChoice is set do nothing.
    this.onChoice?.(target.name);
  }
}

/** The god of wealth and his ingots. */
export class PlayCannonSkillScript120 extends PlayCannonSkillStageScript {
  /** The ingots of stage 2. */
  yb = bind(Prefab);
  protected _skillId = 120;

  protected async play1StageAnimation(): Promise<void> {
    const god = this.place({ x: 568, y: this._isMe ? 290 : 280 }).component(HXCSScript);
    // The ticks begin only after this entrance and stop before he disappears.
    await god.playBoomFunc();
    const stopTicks = this.tickPrivately();
    await this.untilEndTime();
    stopTicks();
    await god.disappear();
  }

  protected async play2StageAnimation(): Promise<void> {
    void perform(await this.stagePicture('huanxicaishen/hxcs2'));
    this.at([0, 1], () => this.animCall());
    // Five ingots, from 2 to 6 seconds, each removed after its clip; the wait below leaves the
    // last one a second.
    this.at(beats(2, 1, 5), () => playAndRemove(this.place(within(450, 150, 100), this.yb, this.node)));
    await this.wait(7);
  }

  protected override async play3StageAnimation(): Promise<void> {
    const god = await this.stagePicture('huanxicaishen/hxcs3');
    this.animCall();
    await perform(god);
    await god.perform(act.fadeOut(0.25));
    // For the other player the show ends with the fade.
    if (this._isMe) await this.loadYbBomb(await this.offerIngots());
  }

  private async offerIngots(): Promise<string> {
    const place = { parent: scenes.canvas, at: { x: 25, y: 80 } };
    const panel = await this.spawnScript(`${SKILL_FOLDER}huanxicaishen/select`, IngotChoice, place);
    if (!panel) return USUAL_INGOT;
    // Covers a show that is destroyed while the panel is still open.
    this.whenDestroyed(() => panel.node.destroy());
    const name = await new Promise<string>(resolve => {
      panel.onChoice = resolve;
      // Whichever comes first settles the name, the click or the 3 seconds; the later one has no
      // effect.
      this.at([CHOICE_SECONDS], () => resolve(USUAL_INGOT));
    });
    panel.node.destroy();
    return name;
  }

  private async loadYbBomb(name: string): Promise<void> {
    const bomb = await this.stagePicture(`huanxicaishen/${name}`);
    this.coins(beats(0.25, 0.25, 4), () => within(450, 150, 100));
    await perform(bomb);
  }
}
