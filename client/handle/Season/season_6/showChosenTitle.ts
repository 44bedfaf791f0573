import type { TagList } from '@game/client/util/Components/tabs/TagList';
import { Sprite, type SpriteFrame } from '@game/engine';

/** The tabs' titles are pictures: one for those that aren't chosen, and one for the chosen. */
export function showChosenTitle(tabs: TagList, chosen: number, [other, own]: readonly (SpriteFrame | null)[]): void {
  tabs.getTagNodes().forEach((tab, index) => (tab.get('title', Sprite).spriteFrame = index === chosen ? own : other));
}
