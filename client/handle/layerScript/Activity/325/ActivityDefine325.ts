/** A task row of the king-of-kings event asks its page to claim. */
export const ActivityEvent325 = { REQ_REWARD_325: 'req_reward_325' } as const;

declare module '@game/engine' {
  interface GlobalEvents {
    [ActivityEvent325.REQ_REWARD_325]: [taskId: number];
  }
}
