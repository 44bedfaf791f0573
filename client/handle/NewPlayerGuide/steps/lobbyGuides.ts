import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask, closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { events } from '@game/engine';
import { CONTRIBUTION, PanelKind } from '@game/common/data/guides';
import { control, firstOf, shownIn } from '../controls';
import { reportModuleStep } from '../reports';
import {
  after,
  close,
  FRAME,
  LAST_FRAME,
  LAST_NPC,
  type ModuleLayer,
  type ModuleSteps,
  NPC,
  openBeneath,
  report,
} from './ModuleStep';

const { BAG, BINDINGPHONE, CLUBSIGN, CLUBSIGNSUCC, COMPOSE, USERCENTER } = ViewConstantVals;

/** These steps lead a club's new member to his first sign-in. */
const SIGN_STEPS = [11502, 11503];

const voucherCell = () =>
  shownIn(control(BAG.name)())
    .map(node => node.getComponent('PropFrameScript'))
    .find(cell => cell?.propID === PropId.CRYSTAL);

const onlyBag = () => GameUtil.onCloseOtherPopView(BAG);

/** While another guide held this one back, the player may have signed in by himself. */
function skipIfSignedIn(layer: ModuleLayer): void {
  layer.listen(CmdCode.LABOUR_UNION_GET_SININ_INFO, buildProto.LabourUnionSigninResp, ({ hasSignin }) => {
    if (hasSignin !== 1 || !SIGN_STEPS.includes(layer._guideID)) return;
    closeViews(CLUBSIGN);
    layer.goTo(11505);
  });
  ask(CmdCode.LABOUR_UNION_GET_SININ_INFO);
}

/** The guides of the lobby's views, each started by its view. */
export const LOBBY_STEPS: ModuleSteps = {
  // The backpack and composing
  10201: { ...FRAME, shown: onlyBag },
  10202: { target: () => voucherCell()?.node, shown: onlyBag, touched: after(() => voucherCell()?.onClickIcon()) },
  10203: {
    target: firstOf(control('leftCompose'), control('rightCompose'), control('fixedCompose')),
    shown: onlyBag,
    touched: after(() => openBeneath(COMPOSE, { clickID: 0, nBagClickID: 0 })),
  },
  10204: NPC,
  10205: { target: control(COMPOSE.name, 'close'), touched: after(() => closeViews(COMPOSE)) },
  10206: LAST_FRAME,

  // The hall's tasks
  10401: LAST_NPC,

  // Binding a phone
  10501: { target: control(USERCENTER.name, 'bind'), touched: after(() => openBeneath(BINDINGPHONE)) },
  10502: LAST_FRAME,

  // The clubs' list, the arena, private rooms
  10601: LAST_FRAME,
  10701: LAST_FRAME,
  10801: LAST_FRAME,

  // The dragon treasure
  11101: FRAME,
  11102: {
    target: control('oneBtn'),
    shown: report,
    touched(layer) {
      events.emit(ConstantVals.DRAGONTREASUREEVENT);
      close(layer);
    },
  },

  // The own club. The server hears at once that it is done, since its sign-in can be made only once.
  11501: { ...NPC, shown: () => reportModuleStep(11507, true) },
  11502: { target: control('welfareRow', 'go'), shown: skipIfSignedIn, touched: after(() => openBeneath(CLUBSIGN)) },
  11503: { target: control('clubSign', 'signBtn'), touched: after(() => ask(CmdCode.LABOUR_UNION_SIGN_IN)) },
  11504: { says: 'frame', touched: after(() => closeViews(CLUBSIGNSUCC)) },
  11505: {
    ...FRAME,
    dims: true,
    shown: layer => layer.onShowPropGuide({ propId: CONTRIBUTION, button: PanelKind.acknowledge }),
  },
  11506: NPC,
  11507: LAST_NPC,
};
