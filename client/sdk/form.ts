export type FormFields = Record<string, string | number | null | undefined>;

export const FORM_HEADERS = { 'Content-Type': 'application/x-www-form-urlencoded' };

function pairsOf(fields: FormFields): string[] {
  return Object.entries(fields).map(([key, value]) => `${key}=${encodeURIComponent(value ?? '')}`);
}

/** The fields as a query text, in their own order. */
export const urlParams = (fields: FormFields) => pairsOf(fields).join('&');

export const sortUrlParams = (fields: FormFields) => pairsOf(fields).sort().join('&');

/** A value of a query text as it stands, not decoded. Pages write "undefined" and "null" for what they don't have. */
export function readParam(query: string, name: string): string | undefined {
  const pair = query.split('&').find(pair => pair.startsWith(`${name}=`));
  const value = pair?.slice(name.length + 1);
  return value === 'undefined' || value === 'null' ? undefined : value;
}
