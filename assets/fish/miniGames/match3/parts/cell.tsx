/*
 * Supplies the nodes of a match-3 cell, the bindings for its script and the clip that makes it
 * vanish. The clip finds nodes by name, so the names here and there must agree.
 */
import { range } from '@game/common/range';
import { Animation, type Clip, ease } from '@game/engine';

/**
 * The tile swells to 1.2 at 0.12 seconds and is gone at 0.36, just before the clip ends.
 */
const VANISH: Clip = {
  name: 'vanish',
  seconds: 0.4,
  nodes: {
    tile: {
      scale: [
        [0, 1],
        [0.12, 1.2],
        [0.36, 0, ease.backIn],
      ],
    },
    chosen: { opacity: [255, 255, 0] },
    spark: { scale: [0, 0.3, 1.4, 0], angle: [0, 120] },
  },
};

/** The bindings of a `CellScript` beside `CellNodes`, with the pictures that `tilesOf` drew into that folder. */
export const cellFields = (folder: string) => ({
  animails: range(0, 5).map(kind => `${folder}/tile${kind}`),
  bgsprite: 'tile',
  nodeDisplay: 'chosen',
  p_xcAnim: '.',
});

/**
 * The clip has no playOnLoad, so it waits to be started; until then the spark stays unseen at
 * scale 0.
 */
export const CellNodes = ({ folder }: { folder: string }) => (
  <>
    <Animation clips={[VANISH]} />
    <sprite name="tile" />
    <sprite name="chosen" spriteFrame={`${folder}/chosen`} />
    <sprite name="spark" spriteFrame="theme/sparkle" size={[90, 90]} scale={0} />
  </>
);
