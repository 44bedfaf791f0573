import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import type { Award } from '@game/common/proto';
import { Activity442Config, bonusText } from './Activity442Data';

/** A bonus never enters the backpack: where nothing else was won, a word stands in for the awards. */
export function presentWithBonuses(awards: readonly Award[]): void {
  const props = awards.filter(award => !bonusText(award));
  if (props.length > 0) GameUtil.showAward(props);
  else if (awards.length > 0) open(Activity442Config.SubView.TIPS, { str: '领取成功', cancel: false });
}
