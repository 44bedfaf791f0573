/** The views of the win-red-packet rooms that other features open. */
export const winRed100ExportData = {
  ruleLayer: { name: 'winRedRuleLayer', path: 'fish/game/winRed100/ruleLayerPrefab', singleton: true },
} as const;
