/** The view of the race, at the top of its page. */
export const SCENE_SIZE = [744, 196] as const;
