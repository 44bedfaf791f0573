import { layers, path } from '@game/assets/art';

const BEAM = [150, 320] as const;
const wedge = (half: number) =>
  path(BEAM, `M${75 - half * 0.45} 0h${half * 0.9}L${75 + half} 320H${75 - half}Z`, ['#ffffff30', '#ffffff00']);

// Nested wedges give the shaft of light its soft edges.
export default { '/fish/game/ambience/beam': layers(...Array.from({ length: 20 }, (_, i) => wedge(14 + i * 3))) };
