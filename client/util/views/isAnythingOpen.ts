import { isDialogUp } from '../tips/ModalTip';
import { isPanelUp } from './ClosedByBackKey';
import { isCoveredByView } from './viewStack';

/** Whether a view, a dialog or a panel covers the scene. */
export const isAnythingOpen = (): boolean => isCoveredByView() || isDialogUp() || isPanelUp();
