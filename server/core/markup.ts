const ESCAPES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;' };

export const escaped = (text: string | number): string => String(text).replace(/[&<>]/g, sign => ESCAPES[sign]);

/** A stretch of colour in the markup that clients read. The text may be a player's: none of it counts as markup. */
export const colored = (color: string, text: string | number): string =>
  `<div fontcolor=${color}>${escaped(text)}</div>`;

export const gold = (text: string | number): string => colored('#ffe680', text);

/** The same with a font size, for the views that expect one in every stretch. */
export const coloredAndSized = (color: string, size: number, text: string | number): string =>
  `<div fontcolor=${color} fontSize=${size}>${escaped(text)}</div>`;

/** The numbered lines of a rule text. */
export const rulesOf = (...lines: string[]): string => lines.map((line, i) => `${i + 1}. ${line}`).join('<br/>');
