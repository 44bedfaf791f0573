/** The four-symbols rooms. A tag's first character is the kind of its room. */
export const FourSymbolsTag = { AzureDragon: '青龙闹海', RoseFinch: '天命玄鸟' } as const;

export const FourSymbolsEventConstants = {
  /** Makes the hall's four-symbols page enter the room with the given tag. */
  FourSymbolsEnteranRoom: 'FourSymbolsEnteranRoom',
} as const;

declare module '@game/engine' {
  interface GlobalEvents {
    [FourSymbolsEventConstants.FourSymbolsEnteranRoom]: [tag: string];
  }
}

export const RoseFinchConstanVals = { RosefinchQueryFishTime: 'RosefinchQueryFishTime' } as const;
