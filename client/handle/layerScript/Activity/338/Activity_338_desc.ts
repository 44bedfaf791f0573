/*
 * Asks for the rank awards on load and lists them, one row for each entry of the reply. The
 * listener is in place before the request, and a further reply rebuilds the whole list.
 */
import { awardText } from '@game/client/handle/layerScript/Activity/awardText';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { closeViews } from '@game/client/util/shorthands';
import { type Award, buildProto, CmdCode, type ZhuiJiZhanRankAwardItem } from '@game/common/proto';
import { bind, Label, Node, Prefab } from '@game/engine';
import { Activity338SubViewConfig } from './Activity_338_data';

/**
 * Takes one argument, so it can go straight to `map` without the index reaching `awardText`.
 */
const textOf = ({ id, count }: Award) => awardText({ id, count });

/** What each place of the pursuit battle's rank wins. */
export class Activity_338_desc extends WebsocketComponent {
  awardLayout = bind(Node);
  award_info = bind(Prefab);

  override onLoad(): void {
    this.listen(CmdCode.ZHUI_JI_ZHAN_AWARD_PAGE, buildProto.ZhuiJiZhangRankAwardPage, ({ itemList }) =>
      this.setAwardRule(itemList),
    );
    this.sendLoginMsg(CmdCode.ZHUI_JI_ZHAN_AWARD_PAGE);
  }

  setAwardRule(items: readonly ZhuiJiZhanRankAwardItem[]): void {
    this.awardLayout.destroyAllChildren();
    for (const { rank, awards } of items) {
      const row = this.awardLayout.addChild(this.award_info.instantiate());
      row.get('index/value', Label).string = rank;
      // An entry's awards share one label, joined by commas; an entry with none leaves the text
      // empty.
      row.get('info', Label).string = awards.map(textOf).join(',');
    }
  }

  clickBtnCb(): void {
    closeViews(Activity338SubViewConfig.DESC);
  }
}
