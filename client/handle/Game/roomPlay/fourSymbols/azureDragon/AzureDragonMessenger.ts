import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { markedBeans } from '@game/common/markedBeans';
import { ELIXIRS } from '@game/common/data/elixirs';
import { bindAll, Label } from '@game/engine';
import { AzureDragonSubIndex } from './AzureDragonConfig';

/** The kinds of elixir, in the order of the page's lines. */
export const LISTED_ELIXIRS = [5, 1, 2, 3, 4] as const;

const LINES = LISTED_ELIXIRS.map(kind => {
  const { recipe, name, score } = ELIXIRS[kind];
  return `${recipe}组成${name},${markedBeans(score)}金币`;
});

/** The page that says what each elixir is made of and pays. */
export class AzureDragonMessenger extends ActivitySubContentBaseComponent {
  rules = bindAll(Label);

  override subIndex = AzureDragonSubIndex.Messenger;

  override onLoad(): void {
    this.rules.forEach((label, index) => (label.string = LINES[index] ?? ''));
  }

  setData(): void {}
}
