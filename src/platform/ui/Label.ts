import { Clock } from '../Clock';
import { type DisplayEvent, Ev_Link, Ev_Tap } from '../events';
import { FACE_STEP, regFaceAnim, regFaceTexture } from '../text/faces';
import { layoutText, type Line, type TextLayout } from '../text/layout';
import { parseMarkup, type TextRun } from '../text/markup';
import type { Font } from '../text/measure';
import { Widget } from './Widget';

export type { TextRun, TextStyle } from '../text/markup';

const firstFont: Font = { size: 20, bold: false, italic: false, fontFamily: 'Microsoft YaHei' };
/** A text must not wrap in the very width that it asked for. */
const ROUNDING = 0.5;
const shares = { left: 0, top: 0, center: 0.5, middle: 0.5, right: 1, bottom: 1 };
/** A line in its place on the label; `y` is its top. */
export interface PlacedLine {
  line: Line;
  x: number;
  y: number;
}

/** Text, plain or in runs. Its measures are right as soon as the text is set, also without a screen. */
export class Label extends Widget {
  static regFaceTexture = regFaceTexture;
  static regFaceAnim = regFaceAnim;
  /** For a short text that stays and moves about, such as a name: it is drawn as one picture, not sign by sign. Set before it is shown. */
  drawnWhole = false;
  #flow: readonly TextRun[] = [];
  #text = '';
  #font = firstFont;
  #textColor = 0xffffff;
  #underline = false;
  #stroke = 0;
  #strokeColor = 0;
  #textAlign: 'left' | 'center' | 'right' = 'left';
  #verticalAlign: 'top' | 'middle' | 'bottom' = 'top';
  #lineSpacing = 0;
  #wordWrap = true;
  #ellipsis = false;
  /** In one line as far as possible, and in its width when that is too narrow. */
  #long: TextLayout | null = null;
  #wrapped: TextLayout | null = null;
  #playsFaces = false;
  #faceFrame = 0;
  #lastFaceStep = 0;
  #stopFaces: (() => void) | null = null;

  get text(): string {
    return this.#text;
  }
  set text(value: string) {
    const text = String(value ?? '');
    if (text === this.#text && this.#flow.length < 2 && !this.#flow[0]?.style) return;
    this.#text = text;
    this.#flow = text ? [{ text }] : [];
    this.textChanged();
  }
  /** Runs of different looks, most of them from `parseMarkup`. */
  get textFlow(): readonly TextRun[] {
    return this.#flow;
  }
  set textFlow(value: readonly TextRun[]) {
    this.#flow = value;
    this.#text = value.map((run) => run.text).join('');
    this.textChanged();
  }
  set htmlText(value: string) {
    this.textFlow = parseMarkup(value);
  }

  get size(): number {
    return this.#font.size;
  }
  set size(value: number) {
    this.#setFont({ size: value });
  }
  get bold(): boolean {
    return this.#font.bold;
  }
  set bold(value: boolean) {
    this.#setFont({ bold: value });
  }
  get italic(): boolean {
    return this.#font.italic;
  }
  set italic(value: boolean) {
    this.#setFont({ italic: value });
  }
  get fontFamily(): string {
    return this.#font.fontFamily;
  }
  set fontFamily(value: string) {
    this.#setFont({ fontFamily: value });
  }
  get lineSpacing(): number {
    return this.#lineSpacing;
  }
  set lineSpacing(value: number) {
    this.#lineSpacing = value;
    this.textChanged();
  }
  /** Whether a text that is wider than the label goes on in a new line. */
  get wordWrap(): boolean {
    return this.#wordWrap;
  }
  set wordWrap(value: boolean) {
    this.#wordWrap = value;
    this.textChanged();
  }
  /** Whether it ends with "…" instead, in its first line. */
  get ellipsis(): boolean {
    return this.#ellipsis;
  }
  set ellipsis(value: boolean) {
    this.#ellipsis = value;
    this.textChanged();
  }

  get textColor(): number {
    return this.#textColor;
  }
  set textColor(value: number) {
    if (value === this.#textColor) return;
    this.#textColor = value;
    this.contentChanged();
  }
  get underline(): boolean {
    return this.#underline;
  }
  set underline(value: boolean) {
    this.#underline = value;
    this.contentChanged();
  }
  get stroke(): number {
    return this.#stroke;
  }
  set stroke(value: number) {
    this.#stroke = value;
    this.contentChanged();
  }
  get strokeColor(): number {
    return this.#strokeColor;
  }
  set strokeColor(value: number) {
    this.#strokeColor = value;
    this.contentChanged();
  }
  get textAlign(): 'left' | 'center' | 'right' {
    return this.#textAlign;
  }
  set textAlign(value: 'left' | 'center' | 'right') {
    this.#textAlign = value;
    this.contentChanged();
  }
  get verticalAlign(): 'top' | 'middle' | 'bottom' {
    return this.#verticalAlign;
  }
  set verticalAlign(value: 'top' | 'middle' | 'bottom') {
    this.#verticalAlign = value;
    this.contentChanged();
  }

  get textWidth(): number {
    return this.textLayout.width;
  }
  get textHeight(): number {
    return this.textLayout.height;
  }
  get numLines(): number {
    return this.textLayout.lines.length;
  }
  get firstLineWidth(): number {
    return this.textLayout.lines[0]?.width ?? 0;
  }
  override get measuredWidth(): number {
    return this.#inOneLine.width;
  }
  override get measuredHeight(): number {
    return this.textLayout.height;
  }

  /** The lines as they are drawn. */
  get textLayout(): TextLayout {
    const limit = this.#wordWrap ? this.fixedWidth : NaN;
    const long = this.#inOneLine;
    if (Number.isNaN(limit) || long.width <= limit + ROUNDING) return long;
    return (this.#wrapped ??= this.#ellipsis ? this.#cutTo(limit) : layoutText(this.shownRuns, this.#font, limit, this.#lineSpacing));
  }
  #cutTo(limit: number): TextLayout {
    const [{ pieces }] = layoutText(this.shownRuns, this.#font, limit - this.size, 0).lines;
    return layoutText([...pieces, { text: '…' }], this.#font, Infinity, 0);
  }
  get #inOneLine(): TextLayout {
    return (this.#long ??= layoutText(this.shownRuns, this.#font, Infinity, this.#lineSpacing));
  }
  placeLines(): PlacedLine[] {
    const { lines, height } = this.textLayout;
    let y = (this.height - height) * shares[this.#verticalAlign];
    return lines.map((line) => {
      const placed = { line, x: (this.width - line.width) * shares[this.#textAlign], y };
      y += line.height + this.#lineSpacing;
      return placed;
    });
  }

  /** Which picture of their animation the faces show. */
  get faceFrame(): number {
    return this.#faceFrame;
  }
  setIsPlayFaceAnim(flag: boolean): void {
    if (flag === this.#playsFaces) return;
    this.#playsFaces = flag;
    this.#lastFaceStep = Clock.ins().now;
    this.#tickFaces();
  }

  /** What is laid out and drawn. */
  protected get shownRuns(): readonly TextRun[] {
    return this.#flow;
  }
  protected textChanged(): void {
    this.#long = this.#wrapped = null;
    if (Number.isNaN(this.explicitWidth) || Number.isNaN(this.explicitHeight)) this.sizeChanged();
    this.contentChanged();
  }
  protected override resized(): void {
    this.#wrapped = null;
  }
  protected override hitsSelf(x: number, y: number): boolean {
    return this.hasInside(x, y);
  }
  protected override enterStage(): void {
    super.enterStage();
    this.#tickFaces();
  }
  protected override leaveStage(): void {
    super.leaveStage();
    this.#tickFaces();
  }

  #setFont(change: Partial<Font>): void {
    const [key, value] = Object.entries(change)[0];
    if (this.#font[key as keyof Font] === value) return;
    this.#font = { ...this.#font, ...change };
    this.textChanged();
  }
  #tickFaces(): void {
    this.#stopFaces?.();
    this.#stopFaces = this.#playsFaces && this.onStage ? Clock.ins().onFrame(() => this.#stepFaces()) : null;
  }
  #stepFaces(): void {
    const { now } = Clock.ins();
    if (now - this.#lastFaceStep < FACE_STEP) return;
    this.#lastFaceStep = now;
    this.#faceFrame++;
    this.contentChanged();
  }
  /** Not a listener, since `clearEventListener` would remove that. */
  protected override notify(event: DisplayEvent, capture: boolean): void {
    if (!capture && event.type === Ev_Tap) this.tapped(event);
    super.notify(event, capture);
  }
  protected tapped(event: DisplayEvent): void {
    if (!this.#flow.some((run) => run.style?.href)) return;
    const { x, y } = this.globalToLocal(event.stageX, event.stageY);
    const at = this.placeLines().find((placed) => y >= placed.y && y < placed.y + placed.line.height);
    const href = at?.line.pieces.find((piece) => x - at.x >= piece.x && x - at.x < piece.x + piece.width)?.style?.href;
    if (href) this.emit(Ev_Link, href.replace(/^event:/, ''));
  }
}
