/** Everything that the display list and the kit can show, on one page. `?only=display` shows one column of it. */
import { Clock } from '../../../src/platform/Clock';
import { SceneNode } from '../../../src/platform/SceneNode';
import { Stage } from '../../../src/platform/Stage';
import { Label } from '../../../src/platform/ui/Label';
import { Screen } from '../../../src/platform/page/Screen';
import { withProps } from '../../../src/platform/withProps';
import { controls } from './kit/controls';
import { display } from './kit/display';

/** What is shown by its name; each gets a box of 300 x 110. */
export type Examples = Record<string, (box: SceneNode) => void>;

const only = new URLSearchParams(location.search).get('only');
const examples: Examples = { ...(only !== 'controls' ? display : {}), ...(only !== 'display' ? controls : {}) };

function build(): void {
  Object.entries(examples).forEach(([name, fill], i) => {
    const box = Stage.ins().addChild(new SceneNode());
    box.x = 10 + (i % 2) * 315;
    box.y = 10 + Math.floor(i / 2) * 135;
    const title = box.addChild(new Label());
    title.text = name;
    title.size = 14;
    title.textColor = 0x99aabb;
    const inner = box.addChild(new SceneNode());
    inner.y = 20;
    fill(inner);
  });
}

const screen = new Screen();
withProps(Stage.ins(), { width: innerWidth, height: innerHeight });
await screen.start(document.querySelector('canvas')!);
build();
let frames = 0;
const frame = (): void => {
  Clock.ins().step(20);
  screen.render();
  if (++frames === 10) document.title = 'ready';
  requestAnimationFrame(frame);
};
frame();
