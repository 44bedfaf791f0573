import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bindOptional, RichText } from '@game/engine';

export enum RuleContentType {
  RICH_TEXT = 0,
  /** The prefab shows a fixed picture. */
  IMAGE = 1,
}

/** A feature's own rule view, whose data is the rule text. */
export class newRulePlus extends ResourceKeepComponent {
  text = bindOptional(RichText);
  contentType = RuleContentType.RICH_TEXT;

  override start(): void {
    const rule = PopDataLayer.of(this).data;
    if (rule && typeof rule === 'string' && this.text && this.contentType === RuleContentType.RICH_TEXT)
      this.text.string = GameUtil.onGetRichText(rule);
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }
}
