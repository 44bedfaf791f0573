import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bind, RichText } from '@game/engine';

/** One rule. Its texts are set before it is added. */
export class ArenaRuleSmalItemView extends ResourceKeepComponent {
  p_content = bind(RichText);
  title = '';
  content = '';

  override onLoad(): void {
    this.p_content.string = `<color=#FFFF00>【${this.title}】</c><color=#FFFFFF> ${this.content}</color>`;
  }
}
