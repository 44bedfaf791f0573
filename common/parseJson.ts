/** Parses a text. Returns null if it is missing or no JSON. Nothing checks that it has the shape `T`. */
export function parseJson<T>(text: string | null | undefined): T | null {
  try {
    return text ? JSON.parse(text) : null;
  } catch {
    return null;
  }
}
