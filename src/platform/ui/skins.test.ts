import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Clock } from '../Clock';
import { alone, outside, setOutside } from '../outside';
import { Resources } from '../res/Resources';
import { forgetAll } from '../single';
import { Stage } from '../Stage';
import { withProps } from '../withProps';
import { ArrayCollection, type Button, Component, type Group, ItemRenderer, type Label, List, type RectShape } from './controls';
import { type SkinName, Skins } from './skins';

class Panel extends Component {
  declare titleLabel: Label;
  declare okBtn: Button;
  complete = 0;
  protected override onUIComplete(): void {
    this.complete++;
  }
}
const show = (skinName: SkinName): Panel => Stage.ins().addChild(withProps(new Panel(), { skinName }));
const title = (text: string): string => `<Skin width="300" height="200"><Label id="titleLabel" text="${text}"/></Skin>`;

beforeEach(() => {
  forgetAll();
  setOutside(alone());
});
afterEach(() => vi.restoreAllMocks());

test('a skin is found as a class, as markup, or by the name it was defined with, as text or bytes', () => {
  class Made {
    parts = { titleLabel: Object.assign(new (class extends Component {})(), { text: '类' }) };
  }
  Skins.ins().define('panelUISkin', title('名'));
  Skins.ins().define('otherUISkin', new TextEncoder().encode(title('码')));
  expect([Made, title('文'), 'panelUISkin', 'otherUISkin'].map((skin) => show(skin).titleLabel.text)).toEqual(['类', '文', '名', '码']);
  expect([show('panelUISkin').width, show('panelUISkin').height]).toEqual([300, 200]);
});

test('a name that is not defined yet is defined by the page, without a file', () => {
  const load = vi.spyOn(Resources.ins(), 'getResByUrl');
  const asked: string[] = [];
  outside.page.LAZY_INIT_SKIN = (name: string) => {
    asked.push(name);
    Skins.ins().define(name, title('页'));
  };
  expect([show('mainUISkin').titleLabel.text, show('mainUISkin').titleLabel.text, asked]).toEqual(['页', '页', ['mainUISkin']]);
  expect(load).not.toHaveBeenCalled();
});

test('a layout file is loaded once, and the components complete when it is in', () => {
  const path = 'resource/custom_skins/item/reward_item19.exml';
  let arrive = (_markup: unknown): void => {};
  const load = vi.spyOn(Resources.ins(), 'getResByUrl').mockImplementation((_url, done) => (arrive = (markup) => done!(markup, path)));
  outside.page.LAZY_INIT_SKIN = vi.fn();
  const stays = show(path);
  const goes = show(path);
  expect([stays.skinComplete, load.mock.calls.length, load.mock.calls[0][0]]).toEqual([false, 1, path]);
  expect(outside.page.LAZY_INIT_SKIN).toHaveBeenCalledWith(path);
  goes.removeSelf();
  arrive(title('到'));
  expect([stays.titleLabel.text, stays.complete, goes.complete]).toEqual(['到', 1, 0]);
  Stage.ins().addChild(goes);
  expect([goes.complete, load.mock.calls.length]).toEqual([1, 1]);
});

test('a layout file that did not come is asked for again later, not by each row', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const path = 'resource/custom_skins/panel.exml';
  const answers = [undefined, title('到')];
  const load = vi.spyOn(Resources.ins(), 'getResByUrl').mockImplementation((_url, done) => done!(answers.shift(), path));
  expect([show(path), show(path)].map((panel) => panel.complete)).toEqual([1, 1]);
  expect(load).toHaveBeenCalledOnce();
  Clock.ins().step(30_000);
  expect(show(path).titleLabel.text).toBe('到');
});

test('rows show their records also in layout files that come later', () => {
  class Row extends ItemRenderer<string> {
    declare titleLabel: Label;
    override dataChanged(): void {
      if (this.data === '宽') this.skinName = 'resource/wide_item.exml';
      this.titleLabel.text = this.data;
    }
  }
  const files = new Map<string, (markup: unknown) => void>();
  vi.spyOn(Resources.ins(), 'getResByUrl').mockImplementation((url, done) => void files.set(url, (markup) => done!(markup, url)));
  const list = withProps(new List<string>(), { ir: Row, irsn: 'resource/item.exml', dp: new ArrayCollection(['甲', '乙', '宽']) });
  Stage.ins().addChild(list);
  const titles = ['resource/item.exml', 'resource/wide_item.exml'].map((path) => {
    Clock.ins().step(20);
    files.get(path)!(title('?'));
    Clock.ins().step(20);
    return list.children.map((row) => (row as Row).titleLabel.text);
  });
  expect(titles).toEqual([
    ['甲', '乙', '宽'],
    ['甲', '乙', '宽'],
  ]);
});

test.each([
  ['an open element', '<Skin><Label></Skin>'],
  ['an unknown control', '<Skin><Lable id="titleLabel"/></Skin>'],
  ['an unknown property', '<Skin><Label id="titleLabel" txet="x"/></Skin>'],
  ['no markup at all', '<html'],
])('%s is logged once, and the panel gets a plain skin', (_case, markup) => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  Skins.ins().define('brokenSkin', markup);
  expect([show('brokenSkin'), show('brokenSkin')].map((panel) => !!panel.okBtn && panel.complete)).toEqual([1, 1]);
  expect(log.mock.calls.map((line) => line[1])).toEqual(['brokenSkin']);
});

test('states change properties and give them back', () => {
  const panel = show(`<Skin>
    <RectShape id="back" fillColor="#112233" fillColor.down="0xff0000" fillColor.upAndSelected="#00ff00"/>
    <Label id="titleLabel" text="12" text.disabled="关"/>
  </Skin>`) as Panel & { back: RectShape };
  const seen = ['up', 'down', 'disabled', 'upAndSelected', 'downAndSelected', 'up'].map((state) => {
    panel.currentState = state;
    return [panel.back.fillColor, panel.titleLabel.text];
  });
  const normal = 0x112233;
  const pressed = 0xff0000;
  const selected = 0x00ff00;
  expect(seen).toEqual([
    [normal, '12'],
    [pressed, '12'],
    [normal, '关'],
    [selected, '12'],
    [selected, '12'],
    [normal, '12'],
  ]);
});

test('groups nest and have layouts, lists bring the skin of their rows, and parts of parts are there at once', () => {
  const panel = show(`<Skin width="400" height="300">
    <Group id="column" width="100%" bottom="0"><VerticalLayout gap="4" horizontalAlign="center"/>
      <Button id="okBtn" label="确定" width="100"/>
      <List id="list"><HorizontalLayout gap="2"/><Skin width="30" height="30"><RectShape id="cell"/></Skin></List>
    </Group>
  </Skin>`) as Panel & { column: Group; list: List };
  expect(panel.okBtn.labelDisplay!.text).toBe('确定');
  expect([panel.okBtn.x, panel.column.y]).toEqual([150, 300 - panel.column.height]);
  expect(panel.list.itemRendererSkinName).toBeTypeOf('object');
});

test('a new skin name rebuilds the skin of a control', () => {
  const panel = show(title('旧'));
  panel.skinName = title('新');
  expect([panel.titleLabel.text, panel.children.length, panel.complete]).toEqual(['新', 1, 1]);
});
