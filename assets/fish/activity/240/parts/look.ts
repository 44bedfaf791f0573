export const look = 'fish/activity/240';

export const pictureOf = (name: string) => `${look}/dafuweng/${name}`;

/** Where the atlas has its five islands and the clearance award. */
export const STOPS = [
  [-370, -120],
  [-320, 120],
  [-105, -30],
  [130, 130],
  [150, -125],
  [372, 20],
] as const;
