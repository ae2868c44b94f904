import { Component } from '../src/platform/ui/Component';
import type { Label } from '../src/platform/ui/Label';
import { SkinTemplate } from '../src/platform/ui/markupSkin';

/** Fifty rows of a picture, a text and a button, each button a ground and a text. */
const rows = Array.from({ length: 50 }, (_none, i) => {
  const texts = `<Label id="value${i}" x="90" size="18"/><Button x="200" label="升级"/>`;
  return `<Group x="${(i % 2) * 300}" y="${i * 20}"><RectShape width="80" height="30"/>${texts}</Group>`;
});
const skin = SkinTemplate.parse(`<Skin width="640" height="1136">${rows.join('')}</Skin>`);

/** 300 nodes, 100 of them labels; `frame` makes its texts new ones. */
export class BenchPanel extends Component {
  constructor(private readonly frame: number) {
    super();
    this.skinName = skin;
  }
  protected override onUIComplete(): void {
    const parts = this as unknown as Record<string, Label>;
    for (let i = 0; i < 50; i++) parts[`value${i}`].text = `战力 ${this.frame * 100 + i}`;
  }
}
