/*
 * Shows one of two legal texts at a time and lets the player switch between them or close the
 * view.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, Button, Node } from '@game/engine';

/** The privacy policy ("ys") and the user agreement ("yh"). The opener's data may name the first page. */
export class AgreeReadView extends ResourceKeepComponent {
  ysBtn = bind(Button);
  yhBtn = bind(Button);
  ysNode = bind(Node);
  yhNode = bind(Node);

  override onLoad(): void {
    this.select(PopDataLayer.of(this, ViewConstantVals.AGREEREADVIEW).data || 'ys');
  }

  onClickBtn(_: unknown, key: string): void {
    if (key === 'close') PopDataLayer.of(this).close();
    else this.select(key);
  }

  private select(page: string): void {
    const showsPrivacy = page === 'ys';
    // The button of the page on show is disabled and the other enabled. For "ys" the yhBtn can be
    // pressed; any other key shows yhNode and enables ysBtn.
    this.ysNode.active = this.yhBtn.interactable = showsPrivacy;
    this.yhNode.active = this.ysBtn.interactable = !showsPrivacy;
  }
}
