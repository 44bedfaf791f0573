/** Null for a missing text and for one that is no JSON. The shape is the caller's word: nothing checks it. */
export function parseJson<T>(text: string | null | undefined): T | null {
  try {
    return text ? JSON.parse(text) : null;
  } catch {
    return null;
  }
}
