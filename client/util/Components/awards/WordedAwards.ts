/*
 * Watches a label and swaps its text for prop cells when every word in it can be read as an award.
 * `update` splits the text at spaces, `awardIn` parses each word and `propNamed` looks up its
 * prop. It is all or nothing: one unknown word, or more awards than slots, keeps the text and
 * hides all slots.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { propCatalogue } from '@game/client/util/records/propCatalogue';
import { PropId } from '@game/common/data/props';
import { bind, bindAll, Component, Label } from '@game/engine';
import { PropSlot } from './PropSlot';

/** "幸运豆x6000" and "5万幸运豆". */
const FORMS = [/^(?<name>.+)x(?<count>[\d.]+[万亿]?)$/, /^(?<count>[\d.]+[万亿]?)(?<name>.+)$/];

function propNamed(name: string): number | undefined {
  const ids = [PropId.SCORE, ...propCatalogue.keys()];
  return ids.find(id => BackpackManager.getPropNameForId(id) === name);
}

/**
 * "幸运豆x6000" gives the count "6000", which is all digits and gets shortened; the "5万" of "5万幸运豆"
 * stays as written.
 */
function awardIn(word: string): { id: number; count: string } | undefined {
  const { name, count } = FORMS.map(form => form.exec(word)?.groups).find(Boolean) ?? {};
  const id = name && propNamed(name);
  return id ? { id, count: /^\d+$/.test(count) ? getNumStrKeepPointTwo(Number(count)) : count } : undefined;
}

/** Shows the awards that a label names as cells in its place. Words that name anything else stay. */
export class WordedAwards extends Component {
  words = bind(Label);
  slots = bindAll(PropSlot);

  private read = '';

  override update(): void {
    const text = this.words.string;
    // Parsing and the search through the catalogue run only when the text has changed, not on
    // every frame.
    if (text === this.read) return;
    this.read = text;
    const awards = text.trim().split(/\s+/).map(awardIn);
    const fits = awards.length <= this.slots.length && awards.every(award => award !== undefined);
    this.words.node.opacity = fits ? 0 : 255;
    this.slots.forEach((slot, index) => {
      const award = fits ? awards[index] : undefined;
      slot.node.active = award !== undefined;
      if (award) slot.show(award.id, award.count);
    });
  }
}
