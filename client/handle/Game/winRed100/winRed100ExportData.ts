/*
 * Describes the play's views by name and prefab path, and offers calls that toggle the prize
 * details through a global event, so callers need no reference to the status button.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { events } from '@game/engine';

const { WINRED100_HIDE_AWARDDETAILS } = ConstantVals;

export const winRedView = (name: string, file: string) => ({
  name,
  path: `fish/game/winRed100/${file}`,
});

/** What other features use of the win-red-packet play. */
export const winRed100ExportData = {
  ViewConstantVals: {
    ruleLayer: winRedView('winRedRuleLayer', 'ruleLayerPrefab'),
    drawLayer: winRedView('winRedDrawLayer', 'drawLayerPrefab'),
    exchangeLayer: winRedView('winRedExchangeLayer', 'exchangeLayerPrefab'),
  },
  ConstantVals: { WINRED100_HIDE_AWARDDETAILS },
  Func: {
    // The status button answers false by showing its balance instead.
    hideDetial: () => events.emit(WINRED100_HIDE_AWARDDETAILS, false),
    showDetial: () => events.emit(WINRED100_HIDE_AWARDDETAILS, true),
  },
};
