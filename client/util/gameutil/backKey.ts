import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { MySdk } from '@game/client/sdk/MySdk';
import { events, type KeyEvent, type NamedComponents, scenes } from '@game/engine';
import { ConstantVals } from '../ConstantVals';
import { topDialog } from '../tips/ModalTip';
import { closeTopPanel } from '../views/ClosedByBackKey';
import { PopLayerManger } from '../views/PopLayerManger';
import { isAnyViewUp } from '../views/viewStack';
import { gameState } from './gameState';
import { gameBackHall, getCurrSceneName } from './scene';

const BACK_KEYS = new Set(['Escape', 'Back']);

/**
 * The back key closes what lies on top: the description of a prop, or else a dialog, or else the open views. Then it
 * offers to leave the scene. Any key closes the wait layer.
 */
export function onKeyDown({ key }: KeyEvent): void {
  ResourceLoadUtil.closeLoadLayer(true);
  if (!BACK_KEYS.has(key) || isBackBanned()) return;
  const description =
    scenes.current?.getComponentInChildren<NamedComponents['ItemInfoLayerScript']>('ItemInfoLayerScript');
  const dialog = topDialog();
  if (description) description.onClickBG();
  else if (dialog) dialog.cancel();
  else {
    const isBare = !isAnyViewUp();
    if (isBare && closeTopPanel()) return;
    if (closeOpenViews()) stepOutOfScene(isBare);
  }
}

function isBackBanned(): boolean {
  const { bNewPlayerGuide, bShowModuleGuideLayer, _realNameAlertResp, bNotClosePopView } = gameState.globalDataInfo;
  return bNewPlayerGuide || bShowModuleGuideLayer || _realNameAlertResp !== null || bNotClosePopView;
}

/** False when it met a view that bans the key. */
function closeOpenViews(): boolean {
  const openViews = gameState.globalDataInfo._sCurrLayerName;
  for (const view of openViews.slice()) {
    if (view.banEscKey) return false;
    PopLayerManger.closeView(view);
  }
  gameState.globalDataInfo._sCurrLayerName = [];
  return true;
}

function stepOutOfScene(isBare: boolean): void {
  switch (getCurrSceneName()) {
    case ConstantVals.HALLSCENENAME:
      events.emit(ConstantVals.ONBACKLOGINEVENT, isBare);
      break;
    case ConstantVals.GAMESCENENAME:
      events.emit(ConstantVals.EXITGAME);
      break;
    case ConstantVals.QMFDSCENE:
    case ConstantVals.SGJSCENENAME:
    case ConstantVals.MATCHFISHGAMESCENENAME:
      // These scenes don't ask whether the player means to leave.
      if (isBare) gameBackHall();
      break;
    case ConstantVals.LONGINSCENENAME:
      MySdk.ins.endGame();
  }
}

declare module '@game/engine' {
  interface GlobalEvents {
    ONBACKLOGINEVENT: [wasBare: boolean];
  }
}
