/**
 * Adds two events and the types of their arguments to the engine's global events.
 */
declare module '@game/engine' {
  interface GlobalEvents {
    CHANGENAME: [change: { name: string }];
    NOTIFY_USERCENTERSWITCHVIEW: [isHeadPage: boolean, isShown: boolean];
  }
}

/**
 * Makes this a module, so the block above extends the engine's types.
 */
export {};
