import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';

const COLOURS = ['#ffefc8', '#ffea00', '#ffefc8', '#00ff00', '#ffefc8'];

/** A dialog whose sentence has its second piece in yellow and its fourth in green. */
export function openThreeTonedTip(pieces: readonly string[], okCall?: () => void): void {
  const ritchStr = pieces.map((piece, index) => `<size=24 color=${COLOURS[index]}>${piece}</size>`).join('');
  void ResourceLoadUtil.openTips({ ritchStr, bigBtn: true, okCall });
}
