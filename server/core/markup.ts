const ESCAPES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;' };

export const escaped = (text: string | number): string => String(text).replace(/[&<>]/g, sign => ESCAPES[sign]);

/** A coloured text in the markup that clients read. The text may be a player's, so markup in it doesn't count. */
export const colored = (color: string, text: string | number): string =>
  `<div fontcolor=${color}>${escaped(text)}</div>`;

export const gold = (text: string | number): string => colored('#ffe680', text);

/** Like `colored`, with a font size, for the views that expect one everywhere. */
export const coloredAndSized = (color: string, size: number, text: string | number): string =>
  `<div fontcolor=${color} fontSize=${size}>${escaped(text)}</div>`;

/** The numbered lines of a rule text. */
export const rulesOf = (...lines: string[]): string => lines.map((line, i) => `${i + 1}. ${line}`).join('<br/>');
