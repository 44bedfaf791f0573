export function checkNumber(text: string): boolean {
  return /^\d*$/.test(text);
}

/** Reads a list such as "100202,3;100203,1". */
export function splitStringToArray(text: string, outer: string, inner: string): { itemId: number; count: number }[] {
  return text.split(outer).map(pair => {
    const [itemId, count] = pair.split(inner);
    return { itemId: parseInt(itemId, 10), count: parseInt(count, 10) };
  });
}

/** Cuts a text at a display width, to which a wide character counts 2. */
export function cutStr(text: string, maxWidth: number): string {
  let width = 0;
  for (let taken = 1; taken < text.length; taken++) {
    width += text.charCodeAt(taken - 1) > 0xff ? 2 : 1;
    if (width >= maxWidth) return `${text.slice(0, taken)}...`;
  }
  return text;
}

/** Display width, to which a Chinese character counts 2. */
export function getStrLength(text: string): number {
  return text.replace(/[\u4e00-\u9fa5]/g, '__').length;
}

export function deleteHuiChe(text: string): string {
  return text.replace(/[\r\n]/g, '');
}

export function deleteKongGe(text: string): string {
  return text.replaceAll(' ', '');
}
