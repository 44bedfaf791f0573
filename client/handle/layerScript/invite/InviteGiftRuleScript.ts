/*
 * Shows one rich text in a popup. The text arrives as `ruleStr` in the data the popup was opened
 * with, goes through GameUtil.onGetRichText once on load, and stays unchanged until the close
 * button.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, RichText } from '@game/engine';

/** The rules of the invitations, and of the wishing tree. */
export class InviteGiftRuleScript extends ResourceKeepComponent {
  contentLab = bind(RichText);

  override onLoad(): void {
    this.contentLab.string = GameUtil.onGetRichText(
      PopDataLayer.of(this, ViewConstantVals.INVITEGIFTRULE).data.ruleStr,
    );
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }
}
