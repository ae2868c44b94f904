import type { Point } from '../NodeLook';
import type { TextEntry, TextInput } from '../ui/TextInput';
import { withProps } from '../withProps';

/** Of the font's size: room for what hangs below the line. */
const LINE_HEIGHT = 1.4;

/** The page's own input element, laid over the text input in which the player types. */
export class TextField implements TextEntry {
  readonly covers = true;
  #field: HTMLInputElement | HTMLTextAreaElement | null = null;

  /** `place` turns a point of the stage into one of the page. */
  constructor(private readonly place: (x: number, y: number) => Point) {}

  open(input: TextInput): void {
    const field = document.createElement(input.multiline ? 'textarea' : 'input');
    this.#field = field;
    if (field instanceof HTMLInputElement) field.type = input.displayAsPassword ? 'password' : 'text';
    field.value = input.text;
    if (input.maxChars) field.maxLength = input.maxChars;
    this.#dress(field, input);
    this.#listen(field, input);
    document.body.append(field);
    field.focus();
  }

  close(): void {
    const field = this.#field;
    this.#field = null; // its blur event is no news
    field?.blur(); // some browsers raise none for an element that is removed
    field?.remove();
  }

  #dress(field: HTMLElement, input: TextInput): void {
    const { top, height } = placeOf(input);
    const from = input.localToGlobal(0, top);
    const to = input.localToGlobal(input.width, top + height);
    const start = this.place(from.x, from.y);
    const end = this.place(to.x, to.y);
    withProps(field.style, {
      position: 'fixed',
      left: `${start.x}px`,
      top: `${start.y}px`,
      width: `${end.x - start.x}px`,
      height: `${end.y - start.y}px`,
      boxSizing: 'border-box',
      margin: '0',
      padding: '0',
      border: 'none',
      outline: 'none',
      resize: 'none',
      background: 'transparent',
      color: `#${input.textColor.toString(16).padStart(6, '0')}`,
      font: `${(input.size * (end.y - start.y)) / height}px "${input.fontFamily}", sans-serif`,
      textAlign: input.textAlign,
    });
  }

  #listen(field: HTMLInputElement | HTMLTextAreaElement, input: TextInput): void {
    field.addEventListener('input', (event) => {
      if ((event as InputEvent).isComposing) return; // half a Chinese word
      this.#enter(field, input);
    });
    field.addEventListener('compositionend', () => this.#enter(field, input));
    field.addEventListener('keydown', (event) => {
      if ((event as KeyboardEvent).key === 'Enter' && !input.multiline && !(event as KeyboardEvent).isComposing) input.submit();
    });
    field.addEventListener('blur', () => {
      if (this.#field === field) input.leaveFocus();
    });
  }
  #enter(field: HTMLInputElement | HTMLTextAreaElement, input: TextInput): void {
    input.enter(field.value);
    if (field.value !== input.text) field.value = input.text;
  }
}

/** In the input's own space. A field of one line has its text in the middle, so it lies about the line as the input draws it. */
function placeOf({ multiline, size, height, verticalAlign }: TextInput): { top: number; height: number } {
  if (multiline) return { top: 0, height };
  const line = (height - size) * { top: 0, middle: 0.5, bottom: 1 }[verticalAlign];
  return { top: line - (size * (LINE_HEIGHT - 1)) / 2, height: size * LINE_HEIGHT };
}
