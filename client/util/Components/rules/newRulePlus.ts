import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bindOptional, RichText } from '@game/engine';
import type { RuleData } from './RuleViewScript';

enum RuleContentType {
  RICH_TEXT = 0,
  /** The prefab shows a fixed picture. */
  IMAGE = 1,
}

/** A feature's own rule view, whose data is the rule text, alone or as `str`. */
export class newRulePlus extends ResourceKeepComponent {
  text = bindOptional(RichText);
  contentType = RuleContentType.RICH_TEXT;

  override start(): void {
    const { data } = PopDataLayer.of(this);
    const rule = typeof data === 'string' ? data : (data as RuleData | undefined)?.str;
    if (rule && this.text && this.contentType === RuleContentType.RICH_TEXT)
      this.text.string = GameUtil.onGetRichText(rule);
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }
}
