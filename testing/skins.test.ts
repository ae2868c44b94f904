import { expect, test, vi } from 'vitest';
import { buildSkins } from '../sandbox/data/skins';
import { bindList } from '../src/platform/ui/bindList';
import { ArrayCollection, ItemRenderer, type Label, type Scroller } from '../src/platform/ui/controls';
import { SkinTemplate } from '../src/platform/ui/markupSkin';
import { withProps } from '../src/platform/withProps';
import { sampleSkins } from './skins';

test('every skin of the sample game can be made', () => {
  const faults: Record<string, string> = {};
  for (const [name, markup] of Object.entries(sampleSkins)) {
    try {
      SkinTemplate.parse(markup).make();
    } catch (error) {
      faults[name] = (error as Error).message;
    }
  }
  expect(faults).toEqual({});
});

test('a skin like another takes over its parts, with its own title, and holds the buttons that its panel asks for', () => {
  const { ranking, wealth } = buildSkins({
    ranking: '<Skin frame="window" title="排行"><Label id="placeLabel" caption="名次" style="value" x="30"/></Skin>',
    wealth: '<Skin like="ranking" title="财富榜" buttons="closeBtn,bgComp.descBtn"/>',
  });
  const parts = SkinTemplate.parse(wealth).make().parts;
  expect([parts.titleLabel, parts.placeLabel.parent!.children[0]].map((label) => (label as Label).text)).toEqual(['财富榜', '名次']);
  expect(parts).toHaveProperty('closeBtn');
  expect(SkinTemplate.parse(ranking).make().parts).not.toHaveProperty('closeBtn');
});

test('a caption shows while its label says something', () => {
  const { fight } = buildSkins({ fight: '<Skin><Label id="fcLabel" caption="战力"/></Skin>' });
  const fcLabel = SkinTemplate.parse(fight).make().parts.fcLabel as Label;
  const shown = (change: Partial<Label>): boolean => withProps(fcLabel, change).parent!.children[0].visible;
  expect([shown({}), shown({ text: '7' }), shown({ visible: false }), shown({ visible: true }), shown({ text: '' })]).toEqual([
    false,
    true,
    false,
    true,
    false,
  ]);
});

test.each([
  ['98', true],
  ['(6/98)', true],
  ['98元', false],
  ['', false],
])('behind %s a unit shows: %s', (text, shown) => {
  const { money } = buildSkins({ money: '<Skin><Label id="rmbLabel" caption="已充值" unit="元"/></Skin>' });
  const rmbLabel = withProps(SkinTemplate.parse(money).make().parts.rmbLabel as Label, { text: '7' });
  rmbLabel.text = text;
  expect(rmbLabel.parent!.children[2].visible).toBe(shown);
});

test('words in place of rows show while a list has none', () => {
  const { log } = buildSkins({ log: '<Skin><Scroller id="logScroller" empty="暂无记录" width="300" height="200"/></Skin>' });
  const { logScroller } = SkinTemplate.parse(log).make().parts as { logScroller: Scroller };
  const words = logScroller.parent!.children[0];
  const dp = new ArrayCollection<number>();
  bindList(logScroller, { dp, ir: ItemRenderer, irsn: '' });
  const shown = [[], [1], []].map((rows) => {
    dp.source = rows;
    return words.visible;
  });
  expect([...shown, logScroller.parent!.width]).toEqual([true, false, true, 300]);
});

test('words in place of labels show while a group shows none', () => {
  const { rank } = buildSkins({ rank: '<Skin><Group empty="虚位以待"><Label id="first"/><Label id="second"/></Group></Skin>' });
  const { first, second } = SkinTemplate.parse(rank).make().parts as { first: Label; second: Label };
  const words = first.parent!.parent!.children[0];
  first.visible = second.visible = false;
  const vacant = words.visible;
  first.visible = true;
  expect([vacant, words.visible]).toEqual([true, false]);
});

test.each([
  ['an unknown style', '<Skin><Label style="huge"/></Skin>'],
  ['an unknown frame', '<Skin frame="door"/>'],
  ['a model that is not there', '<Skin like="nothing"/>'],
  ['a skin that is like itself', '<Skin like="one"/>'],
])('%s is told and leaves only its own skin out', (_, one) => {
  const told = vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(Object.keys(buildSkins({ one, other: '<Skin/>' }))).toEqual(['other']);
  expect(told).toHaveBeenCalledOnce();
});
