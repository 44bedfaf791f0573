import { showOnly } from '@game/client/util/Components/showOnly';
import { Label, type Node } from '@game/engine';

/** By chapter from 1. */
const BADGES = ['', 'jxl', 'lyw', 'xyj', 'syb', 'xtz', 'cww'];

export interface RoadPlace {
  chapter: number;
  level: number;
}

/** Reads a text such as "3_2". */
export function placeOf(text: string): RoadPlace {
  const [chapter = 0, level = 0] = text.split('_').map(Number);
  return { chapter, level };
}

/** Fills a badge block: the badges "act" and the label "lv". A player who has won the last chapter keeps its badge. */
export function showPlace(block: Node, { chapter, level }: RoadPlace): void {
  const last = BADGES.length - 1;
  block.active = true;
  showOnly(block.get('act'), BADGES[Math.min(chapter, last)] || undefined);
  block.get('lv', Label).string = chapter > last ? '通关' : `${chapter}-${level}`;
}
