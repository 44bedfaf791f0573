/*
 * Hosts the fortune cards' tabs and starts on the wishes. It hands the map of tab messages to its
 * base class, and on a switch it remembers the chosen tab and highlights the matching option.
 */
import { ActivityBaseLayerComponent } from '@game/client/util/Components/tabs/ActivityBaseLayerComponent';
import { SelectOption } from '@game/client/util/Components/tabs/SelectOption';
import { open } from '@game/client/util/shorthands';
import { bindAll, type Node } from '@game/engine';
import { CsFuKaConfig, CsFuKaEnum, CsFuKaSubMsgMap } from './CsFuKaData';

/** The fortune cards: wishes, packs and how it all works. */
export class CsFuKaMain extends ActivityBaseLayerComponent {
  optionSps = bindAll(SelectOption);
  override defaultTag: number = CsFuKaEnum.WISH;

  protected override msgMap = CsFuKaSubMsgMap;
  protected override isLoginMsg = false;

  clickRule(): void {
    // The text is read at the click, so rules that arrive after this layer has loaded are still
    // shown.
    open(CsFuKaConfig.SubView.Rule, CsFuKaConfig.RuleContent);
  }

  protected override switchTagDelegate(_tag: Node, chosen: number): void {
    this.defaultTag = chosen;
    // Options are matched by position, so they must be bound in the order of CsFuKaEnum.
    this.optionSps.forEach((option, index) => option.show(index === chosen));
  }
}
