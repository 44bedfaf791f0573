/*
 * Plays a seat's elixirs one at a time from a queue that setData fills. For each elixir runAppear
 * comes first and only looks at the queue; runRongLian then takes the oldest entry, so calling it
 * twice would use up two.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { Animation, bind, Label } from '@game/engine';

const Clip = { SMELT: 0, APPEAR: 1 };
const HOLD_SECONDS = 3;

/** A seat's furnace. Each of its runs shows the oldest elixir that it has been told of; without one it stays hidden. */
export class AzureLuZi extends ResourceKeepComponent {
  nameLabel = bind(Label);
  scoreLabel = bind(Label);

  private readonly list: { name: string; score: number; noteShown?(): void }[] = [];

  setData(name: string, score: number, noteShown?: () => void): void {
    this.list.push({ name, score, noteShown });
  }

  play(index: number): Promise<void> {
    return this.node.component(Animation).perform(index);
  }

  async runAppear(): Promise<void> {
    if (this.list.length === 0) return;
    this.node.active = true;
    await this.play(Clip.APPEAR);
  }

  async runRongLian(): Promise<void> {
    const elixir = this.list.shift();
    if (!elixir) return;
    this.nameLabel.string = elixir.name;
    this.scoreLabel.string = String(elixir.score);
    this.node.active = true;
    await this.play(Clip.SMELT);
    // The callback comes after the smelting clip but before the hold, so whatever waits for it
    // doesn't wait those three seconds more.
    elixir.noteShown?.();
    await this.wait(HOLD_SECONDS);
    this.node.active = false;
  }
}
