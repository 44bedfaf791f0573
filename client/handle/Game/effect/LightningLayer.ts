import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';

/** Holds the lines from a bomb fish to the fish that it takes along. */
export class LightningLayer extends ResourceKeepComponent {}
