/*
 * Looks through the baked image of every sheet that holds a picture as large as the window, and
 * lists those with a pixel that isn't almost opaque.
 */
import { join } from 'node:path';
import { isBackdrop, lightSheetOf } from '@game/engine/assets/ArtManifest';
import { foldersOf, PROJECT_ROOT } from '@game/tools/art/files';
import { readManifest } from '@game/tools/art/readManifest';
import sharp from 'sharp';
import { expect, test } from 'vitest';

test('no picture as large as the window has a hole, or what lies beneath would be missed there', async () => {
  const scenes = readManifest().sheets.filter(({ pictures }) => Object.values(pictures).some(isBackdrop));
  const holed: string[] = [];
  for (const { file, resolution, pictures } of scenes.map(lightSheetOf)) {
    const [[path, [x, y, width, height]]] = Object.entries(pictures);
    const [left, top, right, bottom] = [x, y, x + width, y + height].map(units => Math.round(units * resolution));
    // Leaves out one pixel on each side: of columns 0 to 1135, it reads 1 to 1134.
    const opacities = await sharp(join(foldersOf(PROJECT_ROOT).baked, file))
      .ensureAlpha()
      .extract({ left: left + 1, top: top + 1, width: right - left - 2, height: bottom - top - 2 })
      .extractChannel('alpha')
      .raw()
      .toBuffer();
    if (!opacities.every(opacity => opacity > 250)) holed.push(path);
  }
  // With no scenes found, the list of holes would be empty too and prove nothing.
  expect(scenes.length).toBeGreaterThan(100);
  expect(holed).toEqual([]);
});
