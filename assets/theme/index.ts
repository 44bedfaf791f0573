/** The pieces that views are made of. `docs/art.md` is their guide. */
export * from './buttons';
export * from './controls';
export * from './decoration';
export { pictureFont } from './fonts';
export * from './Outside';
export * from './Shine';
export * from './Snug';
export * from './surfaces';
export * from './text';
export * from './tokens';
