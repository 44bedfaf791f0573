import type { EditBox } from './EditBox';
import type { Label } from './Label';
import { overlay } from './overlay';
import { familiesOf, typesetter } from './text/typesetter';

export type TextInput = HTMLInputElement | HTMLTextAreaElement;

/** The page's class while the player types, so that it can make room for a phone's keyboard. */
const TYPING = 'typing';

/** The page's own input, looking like the label that it stands in for; null where there is no page. */
export function openTextInput(box: EditBox, label: Label): TextInput | null {
  const input = overlay.add(box.multiline ? 'textarea' : 'input');
  if (!input) return null;
  Object.assign(input, { value: box.string, inputMode: box.inputMode, autocapitalize: 'off', spellcheck: false });
  if (box.pageLimit > 0) input.maxLength = box.pageLimit;
  Object.assign(input.style, {
    font: `${label.fontSize}px/1.25 ${familiesOf((label.font ?? typesetter.defaultFont).style)}`,
    color: `#${label.node.color.toString(16).padStart(6, '0')}`,
    textAlign: label.align ?? 'left',
    resize: 'none',
    userSelect: 'text',
  });
  followTyping(input, box);
  followBox(input, box, label);
  document.body.classList.add(TYPING);
  input.focus({ preventScroll: true });
  return input;
}

export function closeTextInput(input: TextInput): void {
  document.body.classList.remove(TYPING);
  input.remove();
}

/** What may change while the player types. */
export function followBox(input: TextInput, box: EditBox, label: Label): void {
  overlay.place(input, label.node);
  if (input.value !== box.string) input.value = box.string;
  const type = box.password ? 'password' : 'text';
  if (input instanceof HTMLInputElement && input.type !== type) input.type = type;
}

function followTyping(input: HTMLElement & { value: string }, box: EditBox): void {
  const blur = () => box.blur();
  input.addEventListener('input', () => box.type(input.value));
  input.addEventListener('blur', blur);
  overlay.stage?.addEventListener('pointerdown', blur, { once: true, capture: true });
  input.addEventListener('keydown', ({ key, isComposing }) => {
    if (isComposing) return;
    if (key === 'Enter' && !box.multiline) box.submit();
    if (key === 'Escape') blur();
  });
}
