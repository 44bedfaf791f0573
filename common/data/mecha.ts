/** What the pass of the mecha campaign pays at once, in beans. */
export const PASS_BEANS = 150_000;
