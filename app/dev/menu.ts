const FILTER_KEY = 'workbench filter';

/** Lists the names under their headings. Each is a link, so every subject starts in a fresh game. */
export function showMenu(shelves: Record<string, string[]>, current: string | null): void {
  const aside = document.querySelector('aside')!;
  const nav = aside.querySelector('nav')!;
  for (const [heading, names] of Object.entries(shelves)) {
    nav.append(Object.assign(document.createElement('h3'), { textContent: `${heading} (${names.length})` }));
    nav.append(...names.toSorted().map(name => linkTo(name, name === current)));
  }
  addFilter(aside.querySelector('input')!, nav.querySelectorAll('a'));
  aside.hidden = false;
  nav.querySelector('[aria-current]')?.scrollIntoView({ block: 'center' });
}

function linkTo(name: string, isCurrent: boolean): HTMLAnchorElement {
  return Object.assign(document.createElement('a'), {
    href: `?show=${encodeURIComponent(name)}`,
    textContent: name,
    ariaCurrent: isCurrent ? 'page' : null,
  });
}

function addFilter(input: HTMLInputElement, links: Iterable<HTMLAnchorElement>): void {
  const filter = () => {
    sessionStorage.setItem(FILTER_KEY, input.value);
    for (const link of links) link.hidden = !link.text.toLowerCase().includes(input.value.toLowerCase());
  };
  input.value = sessionStorage.getItem(FILTER_KEY) ?? '';
  input.addEventListener('input', filter);
  filter();
}
