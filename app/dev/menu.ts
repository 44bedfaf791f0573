/**
 * Fills the page's `aside` with links from shelves of names and narrows them by typed text. The
 * links must be in place before `addFilter` runs, since `querySelectorAll` returns a fixed list.
 * The text is kept in the session's storage under the page's path, so it outlasts the page load
 * that a link causes.
 */
const FILTER_KEY = `filter of ${location.pathname}`;

/** Entries by their heading. */
export type Shelves = Record<string, { name: string; about?: string }[]>;

export const element = <Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  fields: Partial<HTMLElementTagNameMap[Tag]>,
) => Object.assign(document.createElement(tag), fields);

/** Each entry is a link that puts its name into the query's `key`, so every one starts in a fresh game. */
export function showMenu(shelves: Shelves, key: string, current: string | null): void {
  const aside = document.querySelector('aside')!;
  const nav = aside.querySelector('nav')!;
  for (const [heading, entries] of Object.entries(shelves)) {
    const links = entries.map(({ name, about = '' }) => {
      const href = `?${key}=${encodeURIComponent(name)}`;
      const link = element('a', { href, textContent: name, ariaCurrent: name === current ? 'page' : null });
      link.append(element('small', { textContent: about }));
      return link;
    });
    // `appendChild` returns the section to fill, where `append` would return nothing.
    nav.appendChild(element('section', {})).append(element('h3', { textContent: heading }), ...links);
  }
  addFilter(aside.querySelector('input')!, nav.querySelectorAll('a'));
  aside.hidden = false;
  // Comes after the unhiding, because an element in a hidden parent has no box to scroll to.
  nav.querySelector('[aria-current]')?.scrollIntoView({ block: 'nearest' });
}

function addFilter(input: HTMLInputElement, links: Iterable<HTMLAnchorElement>): void {
  const filter = () => {
    sessionStorage.setItem(FILTER_KEY, input.value);
    for (const link of links) link.hidden = !link.text.toLowerCase().includes(input.value.toLowerCase());
  };
  input.value = sessionStorage.getItem(FILTER_KEY) ?? '';
  input.addEventListener('input', filter);
  // Applies the restored text at once, before any typing.
  filter();
}
