import type { Award } from './props';

/** What a prop holds, as its catalogue entry tells it: "id,count#id,count". */
export const contentsText = (awards: readonly Award[]): string =>
  awards.map(({ id, count }) => `${id},${count}`).join('#');

/** Each entry may be followed by a colon and more. A prop that holds nothing has no text, or "0". */
export function contentsOf(text = ''): Award[] {
  if (text === '' || text === '0') return [];
  return text.split('#').map(entry => {
    const [id, count] = entry.split(':')[0].split(',').map(Number);
    return { id, count };
  });
}
