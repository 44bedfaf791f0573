/*
 * Shows an event's energy in the room as a row of segments, a bar and a percentage, and opens the
 * event's rules on request. The help button only sends the rule command. The reply comes back
 * under the same code, and the listener set up in onLoad opens the rule view with its text.
 * Subclasses supply just that code and that view.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { percentText } from '@game/client/util/amountText';
import { open } from '@game/client/util/shorthands';
import type { ViewDescriptor } from '@game/client/util/views/viewsIn';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, Label, Node, ProgressBar } from '@game/engine';
import { Activity401RuleUrl, Activity406RuleUrl, Activity411RuleUrl, Activity413RuleUrl } from './ruleViews';

/** An event's widget in the room, which shows its energy. */
export abstract class EnergyEntrance extends WebsocketComponent {
  itemNode = bind(Node);
  bgNode = bind(Node);

  protected abstract readonly ruleCmd: number;
  protected abstract readonly ruleView: ViewDescriptor<string>;

  override onLoad(): void {
    this.listen(this.ruleCmd, buildProto.XunGuaPlayRuleResp, ({ playRule }) => open(this.ruleView, playRule));
  }

  setProgress(share: number): void {
    const segments = this.itemNode.children;
    segments.forEach((segment, index) => {
      // Each segment covers an equal part of the share. With 5 segments and a share of 0.5, share
      // * 5 is 2.5: the first two are full, the third is half full and the clamp keeps the others
      // at zero.
      segment.get('mask').width = segment.width * Math.min(1, Math.max(0, share * segments.length - index));
    });
    this.setProgressLabel(share);
  }

  /**
   * The share is a fraction, not a percentage, and unlike the masks it is passed on here without a
   * clamp.
   */
  setProgressLabel(share: number): void {
    this.node.get('progressBar', ProgressBar).progress = share;
    this.node.get('progressBar/progress', Label).string = percentText(share);
  }

  clickIconCb(): void {
    this.bgNode.active = !this.bgNode.active;
  }

  clickHelpCb(): void {
    this.sendGameMsg(this.ruleCmd);
  }
}

export class Activity_401_entrance extends EnergyEntrance {
  protected readonly ruleCmd = CmdCode.XUN_GUA_PLAY_RULE;
  protected readonly ruleView = Activity401RuleUrl;
}

export class Activity_406_entrance extends EnergyEntrance {
  protected readonly ruleCmd = CmdCode.JRJL_PLAY_RULE;
  protected readonly ruleView = Activity406RuleUrl;
}

export class Activity_411_entrance extends EnergyEntrance {
  protected readonly ruleCmd = CmdCode.XWZJ_PLAY_RULE;
  protected readonly ruleView = Activity411RuleUrl;
}

export class Activity_413_entrance extends EnergyEntrance {
  protected readonly ruleCmd = CmdCode.CNHK_PLAY_RULE;
  protected readonly ruleView = Activity413RuleUrl;
}
