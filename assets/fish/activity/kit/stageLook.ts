import { type Art, eventLook, type EventLook, type Picture, type Size, trimmed, under } from '@game/assets/art';
import type { Figure } from '@game/assets/fish/fish/drawings/figures/strokes';
import { posed } from '@game/assets/fish/fish/drawings/pen';
import { layersOf, portrait } from '@game/assets/fish/fish/species/puppetArt';

/** A `StagePanel` shows the middle of a scene, as large as its paper. */
export const SCENE_SIZE: Size = [1030, 490];

interface StageLook extends Omit<EventLook, 'backdrop' | 'figure'> {
  /** The event's figure, in layers that move. */
  host: () => Figure;
  scene: Picture;
}

/** What a `Host` is made of. */
export function hostLayers(host: () => Figure, folder = 'host'): Art {
  const { [`${folder}/back`]: back, ...layers } = layersOf(folder, host());
  const asleep = { [`${folder}/asleep`]: layersOf(folder, posed('blinking', host))[`${folder}/head`] };
  const flat = Object.entries({ ...layers, ...asleep }).map(([name, picture]) => [name, trimmed(picture)]);
  return { [`${folder}/back`]: back, ...Object.fromEntries(flat) };
}

/** The face of an event whose only view is a `StagePanel`. */
export const stageLook = (folder: string, { host, scene, ...look }: StageLook): Art => ({
  ...eventLook(folder, { ...look, backdrop: null, figure: portrait(host()) }),
  ...under(`${folder}/`, { scene, ...hostLayers(host) }),
});
