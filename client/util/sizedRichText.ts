/**
 * Turns the server's `<div fontcolor=… fontSize=…>` runs into those of a rich text. Each run ends with two closing
 * tags, so every run must have a size; `GameUtil.onGetRichText` is for runs that only have a colour.
 */
export const sizedRichText = (serverText: string): string =>
  serverText
    .replaceAll('<div fontcolor', '<color')
    .replace(/<*\/div>/g, '</c></size>')
    .replaceAll(' fontSize', '><size');
