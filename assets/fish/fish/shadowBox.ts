import { speciesOf } from '@game/common/fish/species';

/** The room that a kind's blurred shadow takes. Its picture is baked small and stretched to this. */
export function shadowBoxOf(kind: number): [width: number, height: number] {
  const [length, height] = speciesOf(kind).size;
  return [length * 1.1 + 16, height * 1.35 + 16];
}
