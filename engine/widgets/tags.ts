/** The lower-case tags of a prefab: each is a node with these components. */
export const widgetTags = {
  node: [],
} as const;
