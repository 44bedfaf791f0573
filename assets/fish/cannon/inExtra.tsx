/*
 * Shows a small toast saying that a boss is being challenged.
 */
import { Outlined, Toast } from '@game/assets/theme';

export default (
  <Toast name="inExtra" size={[170, 38]}>
    <Outlined text="正在挑战首领" fontSize={20} />
  </Toast>
);
