/*
 * Keeps an invitation prompt in step with the event about the other chair, for the room's owner
 * alone. A dismissal is remembered, so later events can't bring the prompt back.
 */
import { layers } from '@game/client/handle/Game/layers';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { events } from '@game/engine';
import { ownHouse } from './houses';

/** Prompts the owner to invite somebody while the other chair is free. */
export class PrivateHouseInvitedFriendView extends ResourceKeepComponent {
  private isDismissed = false;

  override onLoad(): void {
    events.on(ConstantVals.OTHER_CHAIR_FREE, ({ value }) => (this.node.active = value && !this.isDismissed), this);
    // A guest counts as having dismissed it from the start. An owner who finds m_pTopCannon set
    // only begins with it hidden.
    if (!ownHouse()) this.dontTipsClik();
    else if (layers.cannons()?.m_pTopCannon) this.node.active = false;
  }

  invitedClick(): void {
    open(Views.PRIVATEHOUSEINVITEDVIEW);
  }

  dontTipsClik(): void {
    this.isDismissed = true;
    this.node.active = false;
  }
}
