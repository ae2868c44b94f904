import type { Point } from '../NodeLook';
import { Ev_Submit } from '../events';
import type { TextEntry, TextInput } from '../ui/TextInput';
import { withProps } from '../withProps';

/** Of the font's size: room for what hangs below the line. */
const LINE_HEIGHT = 1.4;
/** The return key, unless it only chooses a word: then it has another code, on every keyboard. */
const RETURN = 13;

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
    if (input.hasListener(Ev_Submit)) field.enterKeyHint = 'send'; // what the key does stands on it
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
    // up to the input's edges: the browser takes a touch beside the field for one that ends the typing
    const above = Math.max(top, 0);
    const below = Math.max(input.height - top - height, 0);
    const from = input.localToGlobal(0, top - above);
    const to = input.localToGlobal(input.width, top + height + below);
    const start = this.place(from.x, from.y);
    const end = this.place(to.x, to.y);
    const scale = (end.y - start.y) / (above + height + below);
    withProps(field.style, {
      position: 'absolute', // a keyboard that shrinks the page would push a fixed one out of it
      left: `${start.x + scrollX}px`,
      top: `${start.y + scrollY}px`,
      width: `${end.x - start.x}px`,
      height: `${end.y - start.y}px`,
      boxSizing: 'border-box',
      margin: '0',
      padding: `${above * scale}px 0 ${below * scale}px`,
      border: 'none',
      outline: 'none',
      resize: 'none',
      background: 'transparent',
      color: `#${input.textColor.toString(16).padStart(6, '0')}`,
      font: `${input.size * scale}px "${input.fontFamily}", sans-serif`,
      textAlign: input.textAlign,
    });
  }

  #listen(field: HTMLInputElement | HTMLTextAreaElement, input: TextInput): void {
    for (const type of ['input', 'compositionend']) field.addEventListener(type, (event) => this.#enter(field, input, event as InputEvent));
    field.addEventListener('keydown', (event) => {
      if ((event as KeyboardEvent).keyCode === RETURN && !input.multiline) input.submit();
    });
    field.addEventListener('blur', () => {
      if (this.#field === field) input.leaveFocus();
    });
  }
  #enter(field: HTMLInputElement | HTMLTextAreaElement, input: TextInput, { isComposing }: InputEvent): void {
    if (this.#field !== field) return; // the keyboard gives back a word that was taken already
    input.enter(field.value);
    if (!isComposing && field.value !== input.text) field.value = input.text;
  }
}

/** In the input's own space. A field of one line has its text in the middle, so it lies about the line as the input draws it. */
function placeOf({ multiline, size, height, verticalAlign }: TextInput): { top: number; height: number } {
  if (multiline) return { top: 0, height };
  const line = (height - size) * { top: 0, middle: 0.5, bottom: 1 }[verticalAlign];
  return { top: line - (size * (LINE_HEIGHT - 1)) / 2, height: size * LINE_HEIGHT };
}
