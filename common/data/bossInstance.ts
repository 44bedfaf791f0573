/** How long the offer of the private boss instance stands. */
export const INSTANCE_OFFER_MS = 20_000;
