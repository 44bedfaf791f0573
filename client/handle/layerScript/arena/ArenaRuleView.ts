/*
 * Asks the server for the arena's rules and lays them out as headings with their rules beneath.
 * The answer is used once, so the columns are built a single time. The heading and its rules go
 * into the same column in the order they were received.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import type * as Proto from '@game/common/proto';
import { bind, Node, Prefab, ScrollView } from '@game/engine';
import { ArenaRuleBigItemView } from './ArenaRuleBigItemView';
import { ArenaRuleSmalItemView } from './ArenaRuleSmalItemView';

/** The arena's rules: four sections in two columns. */
export class ArenaRuleView extends WebsocketComponent {
  p_leftScrollView = bind(Node);
  p_rightScrollView = bind(Node);
  p_leftScrollViewV = bind(ScrollView);
  rightScrollView = bind(ScrollView);
  p_bigPrefab = bind(Prefab);
  p_smallPrefab = bind(Prefab);

  override onLoad(): void {
    this.once(CmdCode.LOGIN_SERVER_ARENA_README, buildProto.ArenaReadme, this.show);
    this.sendLoginMsg(CmdCode.LOGIN_SERVER_ARENA_README);
  }

  backClick(): void {
    closeViews(Views.ARENARULEVIE);
  }

  private show({ items }: Proto.ArenaReadme): void {
    items
      .slice(0, 4)
      .forEach((section, index) =>
        this.addSection(section, index % 2 ? this.p_rightScrollView : this.p_leftScrollView),
      );
    // Scrolling comes after the rows are added, so the columns start at their first heading.
    this.rightScrollView.scrollToTop(0.1);
    this.p_leftScrollViewV.scrollToTop();
  }

  private addSection({ title, row }: Proto.ArenaReadmeSection, column: Node): void {
    column.addChild(this.p_bigPrefab.instantiate()).component(ArenaRuleBigItemView).p_title.string = title;
    for (const { name, content } of row) {
      const rule = this.p_smallPrefab.instantiate().component(ArenaRuleSmalItemView);
      rule.title = name;
      // Several lines each get a line break, the last one too, which sets the rule apart from the
      // next. A single line stays without one.
      rule.content = content.map(line => (content.length > 1 ? `${line}\n` : line)).join('');
      // Added last, because the rule composes its text from title and content in onLoad.
      column.addChild(rule.node);
    }
  }
}
