/*
 * Checks the fish tables and the code that reads them: prefabs and classes of kinds, collision
 * circles, and paths. The cases run against the real tables, so a changed size, circle or path can
 * fail here without any change of code. The holder counts use an AssetRelease of their own, which
 * keeps the shared instance untouched.
 */
import { PATH_TABLE, trackOfPath } from '@game/common/fish/paths';
import { prefabPathOf } from '@game/common/fish/prefabs';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { SPECIES } from '@game/common/fish/species';
import { describe, expect, it } from 'vitest';
import { AssetRelease } from './factory/AssetRelease';
import { FishPhybox } from './collision/FishPhybox';
import { FishDescription } from './FishDescription';
import { FishPath } from './path/FishPath';
import { Path } from './path/Path';

describe('the catalogue', () => {
  it.each([
    [7, '/fish/fish/fish07/fish7', FishDescription.NORMALFISH],
    [64, '/fish/fish/fish03/fish3', FishDescription.REDFISH],
    [51, '/fish/fish/fish42/fish42', FishDescription.BLUEFISH],
    [57, '/fish/fish/fish52/fish52', FishDescription.GREEFISH],
    [33, '/fish/fish/fish29/fish29', FishDescription.ONEALLFISH],
    [28, '/fish/fish/fish28/fish28', FishDescription.NORMALFISH],
    [70, '/fish/fish/fish70/fish70', FishDescription.BOSSFISH],
    [214, '/fish/fish/fish214/fish214', -1],
  ])('gives kind %i the prefab %s', (kind, path, type) => {
    expect(FishDescription.getFishPerPath(kind)).toEqual({ path, type });
  });

  it('has other prefabs in the boss-play room for some kinds only', () => {
    expect([23, 5].map(kind => prefabPathOf(kind, true))).toEqual([
      '/fish/fish/fish23/fish23-bossPlay',
      '/fish/fish/fish05/fish5',
    ]);
  });

  it('never counts the holders of a kind below zero', () => {
    const counts = new AssetRelease();
    counts.addRetainFish(23);
    // The first release takes kind 23 from 1 to 0, the second finds 0 and leaves it, and kind 24
    // has no entry to count down.
    expect([23, 23, 24].map(kind => counts.delRetainFish(kind))).toEqual([0, 0, undefined]);
  });
});

describe('collision boxes', () => {
  it.each([
    [57, 'fish47'],
    [33, 'fish29'],
    [23, 'fish24_1'],
    [24, 'fish24_1'],
    [64, 'fish3'],
    [9001, 'fish9001'],
    [211, undefined],
    [17, undefined],
  ])('kind %i has the box %s', (kind, name) => {
    expect(FishPhybox.getFishBoxForFishType(kind)?.fishName).toBe(name);
  });

  it('end with the focus circle', () => {
    // Kind 21 has three fitted circles, so the slice leaves what follows them, and matching
    // against a list of one also proves that nothing comes after the focus circle.
    expect(FishPhybox.getFishBoxForFishType(21)?.circles.slice(3)).toMatchObject([{ x: 10, y: 23, r: 15 }]);
  });

  it('span most of every fish that the server can push, and little more', () => {
    for (const { kind, size } of SPECIES.values()) {
      if (kind === FISHNAMETYPE.DRAGON) continue;
      // A kind without a box fails here: with no circles the span becomes minus infinity, which is
      // far from any width.
      const circles = FishPhybox.getFishBoxForFishType(kind)?.circles ?? [];
      const span = Math.max(...circles.map(({ x, r }) => x + r)) - Math.min(...circles.map(({ x, r }) => x - r));
      // The span may be between 0.78 and 1.08 of the picture's width, so a fish 200 wide needs
      // circles that reach across 156 to 216.
      expect(Math.abs(span / size[0] - 0.93), `kind ${kind}`).toBeLessThan(0.15);
    }
  });
});

describe('paths', () => {
  it.each([
    [100, -100, true],
    [-100, -100, false],
    [0, -100, false],
    [0, 100, true],
  ])('towards (%i, %i) runs to the right: %s', (x, y, isRight) => {
    expect(Path.through({ x: 0, y: 0 }, { x, y }).isRight()).toBe(isRight);
  });

  it('measures a line', () => {
    // The index counts from the end of the table, so paths appended there change which one is
    // measured.
    const line = FishPath.getPath(PATH_TABLE.length - 3);
    expect([line?.pathType, line?.length, line?.getAngel()]).toEqual([Path.LINE, 1626, -180]);
  });

  it('is as long for either chair as the server reckons', () => {
    PATH_TABLE.forEach((controls, id) => {
      if (controls.length === 2) return;
      // The number of points times 40 must equal the track's length exactly, for both values of
      // isFixy: 50 points make 2000.
      const lengths = [false, true].map(isFixy => 40 * new Path(controls).getMovePointsForIsFix(isFixy).length);
      expect(lengths).toEqual([trackOfPath(id).length, trackOfPath(id).length]);
    });
  });

  it('shares the paths of the table and knows no others', () => {
    expect(FishPath.getPath(0)).toBe(FishPath.getPath(0));
    // The first id past the end and a negative one both give null. The method is handed over
    // without its object, so it must work without its this.
    expect([PATH_TABLE.length, -2].map(FishPath.getPath)).toEqual([null, null]);
  });
});
