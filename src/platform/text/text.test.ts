import { expect, test } from 'vitest';
import { Clock } from '../Clock';
import { DisplayEvent, Ev_Link, Ev_Tap } from '../events';
import { BitmapData, Texture } from '../res/Texture';
import { Stage } from '../Stage';
import { Label } from '../ui/Label';
import { withProps } from '../withProps';
import { faceTexture } from './faces';
import { escapeText, parseMarkup } from './markup';

test.each([
  ['普通', [{ text: '普通' }]],
  ['<font color="#0b9f00 ">绿</font>白', [{ text: '绿', style: { textColor: 0x0b9f00 } }, { text: '白' }]],
  [
    "<font color=#ff0000 size='24'>红<u>线</u></font>",
    [
      { text: '红', style: { textColor: 0xff0000, size: 24 } },
      { text: '线', style: { textColor: 0xff0000, size: 24, underline: true } },
    ],
  ],
  ['一<br>二<br/>三\n四', [{ text: '一\n二\n三\n四' }]],
  ['<face facesrc="face11" size="25"/>好', [{ text: '', style: { facesrc: 'face11', size: 25 } }, { text: '好' }]],
  [
    '<font color=#ff0000>a<face facesrc=face11 size=25/>b</font>',
    [
      { text: 'a', style: { textColor: 0xff0000 } },
      { text: '', style: { facesrc: 'face11', size: 25 } },
      { text: 'b', style: { textColor: 0xff0000 } },
    ],
  ],
  ['<a href="event:open" target="x">去</a>', [{ text: '去', style: { href: 'event:open', target: 'x' } }]],
  // broken ones
  ['3 < 5 && 6 > 4', [{ text: '3 < 5 && 6 > 4' }]],
  ['</font>尾', [{ text: '尾' }]],
  ['<font color="#ff0000>红</font>后', [{ text: '红', style: { textColor: 0xff0000 } }, { text: '后' }]],
  ['<font color=red>无色', [{ text: '无色', style: {} }]],
  ['<font', [{ text: '<font' }]],
])('markup %s', (markup, runs) => {
  expect(parseMarkup(markup)).toEqual(runs);
});

test('what a player typed stays text, whatever it is', () => {
  const typed = `<font size=99>$&</font><face facesrc='x'/> "&amp;"`;
  expect(parseMarkup(`<font color=#ffffff>${escapeText(typed)}</font>`).map((run) => run.text)).toEqual([typed]);
});

function makeLabel(set: Partial<Label>): Label {
  return withProps(new Label(), { size: 20, ...set });
}

const linesOf = (label: Label): string[] => label.textLayout.lines.map((line) => line.pieces.map((piece) => piece.text).join(''));

test('a label knows its size as soon as it has its text', () => {
  const label = makeLabel({ text: '战力123' });
  expect([label.textWidth, label.textHeight, label.numLines, label.firstLineWidth]).toEqual([70, 20, 1, 70]);
  label.text = '两行\n第二行';
  expect([label.width, label.height, label.numLines, label.firstLineWidth]).toEqual([60, 40, 2, 40]);
  label.text = '';
  expect([label.textWidth, label.textHeight, label.numLines]).toEqual([0, 0, 0]);
});

test.each([
  ['Chinese breaks anywhere', '一二三四五六七', 100, ['一二三四五', '六七']],
  ['but no line begins with a full stop', '一二三四五。六', 100, ['一二三四', '五。六']],
  ['nor after a number', '一二三四20。六', 100, ['一二三四', '20。六']],
  ['Latin breaks between words', 'red green blue', 100, ['red green', 'blue']],
  ['a word longer than the line is cut', 'abcdefghijklmn', 100, ['abcdefghij', 'klmn']],
  ['a blank that has no room is dropped', 'abcdefghij klm', 100, ['abcdefghij', 'klm']],
])('wrapping: %s', (_rule, text, width, lines) => {
  expect(linesOf(makeLabel({ text, width }))).toEqual(lines);
});

test.each([
  ['一二三四五', '一二三四五'],
  ['一二三四五六', '一二三四…'],
  ['1.abcdefghijklmn', '1.abcdef…'],
])('a label that keeps to one line shows %s as %s', (text, shown) => {
  expect(linesOf(makeLabel({ text, width: 100, ellipsis: true }))).toEqual([shown]);
});

test.each([
  [
    '80 pixels of text, then a face of 25',
    100,
    '四个字呀<face facesrc="f" size="25"/>',
    [
      [80, 20, 4],
      [25, 25, 1],
    ],
  ],
  ['room for both', 110, '四个字呀<face facesrc="f" size="25"/>', [[105, 25, 5]]],
  ['a face without a size is as high as the text', 100, '好<face facesrc="f"/>', [[40, 20, 2]]],
  [
    'a blank before it keeps its room when what follows goes on in a new line',
    90,
    '好 <face facesrc="f"/>一二三',
    [
      [90, 20, 5],
      [20, 20, 1],
    ],
  ],
  [
    'a blank that now ends the line is dropped',
    60,
    '好呀 <face facesrc="f"/>',
    [
      [40, 20, 3],
      [20, 20, 1],
    ],
  ],
])('a face is a character of its own width: %s', (_case, width, markup, lines) => {
  const label = makeLabel({ width });
  label.htmlText = markup;
  expect(label.textLayout.lines.map((line) => [line.width, line.height, line.chars])).toEqual(lines);
});

test('faces move 8 times a second at most, and only while they are switched on', () => {
  const label = Stage.ins().addChild(makeLabel({ text: 'x' }));
  const ticking = Clock.ins().load;
  label.setIsPlayFaceAnim(true);
  label.setIsPlayFaceAnim(true);
  expect(Clock.ins().load).toBe(ticking + 1);
  for (let frame = 0; frame < 60; frame++) Clock.ins().step(1000 / 60);
  expect(label.faceFrame).toBe(7); // every eighth frame: the first that is 125 ms later
  label.removeSelf();
  expect(Clock.ins().load).toBe(ticking);
  Stage.ins().addChild(label);
  label.setIsPlayFaceAnim(false);
  label.setIsPlayFaceAnim(false);
  expect(Clock.ins().load).toBe(ticking);
});

test('the pictures of an animated face play in order and begin again', () => {
  const frames = [0, 1, 2].map(() => new Texture(new BitmapData(null, 60, 60)));
  frames.forEach((frame, i) => Label.regFaceTexture(`faceani201_${i}`, frame));
  Label.regFaceAnim('faceani201', 3);
  expect([0, 1, 2, 3, 4].map((step) => frames.indexOf(faceTexture('faceani201', step)!))).toEqual([0, 1, 2, 0, 1]);
  expect(faceTexture('nobody registered it', 0)).toBeUndefined();
});

test('a tap on a link tells where it leads', () => {
  const label = Stage.ins().addChild(makeLabel({ width: 100, textAlign: 'right' }));
  label.htmlText = '看<a href="event:rank,3">排行</a><br/><a href="event:mail">看信</a>';
  const links: string[] = [];
  label.on(Ev_Link, ({ data }) => links.push(data));
  const tap = (x: number, y = 10): void => label.emit(withProps(new DisplayEvent(Ev_Tap, true), { stageX: x, stageY: y }));
  tap(45); // the plain character
  tap(70);
  tap(70, 30);
  expect(links).toEqual(['rank,3', 'mail']);
});
