/*
 * Shows the alert that a boss war has begun, and takes the player into its room. The texts arrive
 * as a JSON array in tips and are parsed by textsOf, and the server to log in to comes from the
 * same data.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import type { BossBeginAlertResp } from '@game/common/proto';
import { bind, Label } from '@game/engine';
import { views } from './views';

export class BossWarStartTipsView extends ResourceKeepComponent {
  p_title = bind(Label);
  p_contentA = bind(Label);
  p_contentB = bind(Label);

  private get _data(): BossBeginAlertResp {
    return PopDataLayer.of(this, views.BOSSWARSTARTTIPS).data;
  }

  override onLoad(): void {
    const texts = textsOf(this._data.tips);
    // The labels keep the words they already have.
    if (!texts) return;
    // A short array blanks the rest: '["A","B"]' gives the title A, the first content B and an
    // empty second content.
    [this.p_title, this.p_contentA, this.p_contentB].forEach((label, i) => (label.string = String(texts[i] ?? '')));
  }

  /** The room login ends the last stay on a game server by itself. */
  startClick(): void {
    // The server's id is read from the pop-up layer, so this comes before the close.
    LoginManger.sendGameLgin(this._data.serverId, ConstantVals.GAME_TYPE_BOSS_WAR);
    this.closeClick();
  }

  closeClick(): void {
    PopDataLayer.of(this).close();
  }
}

/**
 * Gives null both for text that doesn't parse, such as '[', and for valid JSON that isn't an
 * array, such as '{}'.
 */
function textsOf(json: string): unknown[] | null {
  try {
    const texts: unknown = JSON.parse(json);
    return Array.isArray(texts) ? texts : null;
  } catch {
    return null;
  }
}
