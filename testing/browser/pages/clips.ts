/** Clips of the sample game as the client loads and plays them: `?keys=pet_1,UI_112&action=runfront&at=500`, `at` in ms after they began. */
import { AssetAdapter } from '../../../src/boot/ui/AssetAdapter';
import { MCCnfMgr } from '../../../src/engine/mc/MCCnfMgr';
import { MCFtry } from '../../../src/engine/mc/MCFtry';
import { openBrowser } from '../../../src/platform/page/openBrowser';
import { Clock } from '../../../src/platform/Clock';
import { assets } from '../../../src/platform/res/assets';
import { Ev_ConfigComplete, Resources } from '../../../src/platform/res/Resources';
import { Stage } from '../../../src/platform/Stage';
import { Label } from '../../../src/platform/ui/Label';
import { Screen } from '../../../src/platform/page/Screen';
import { withProps } from '../../../src/platform/withProps';

const CELL = 160;
const query = new URLSearchParams(location.search);
const keys = (query.get('keys') ?? 'player_1,player_2,pet_1,partner_1,mount_1,npc_1,UI_112,UI_113,UI_117,UI_179,UI_finger_click').split(',');
const at = Number(query.get('at') ?? 300);

openBrowser();
assets.source = new AssetAdapter();
const resources = Resources.ins();
const screen = new Screen();
withProps(Stage.ins(), { width: innerWidth, height: innerHeight });
await screen.start(document.querySelector('canvas')!);
// The listener is in place before loading starts, so the event can't be missed. The promise ends
// only when the configuration and then the manifest have come, and `initJson` runs after that.
await new Promise<void>((done) => {
  resources.on(Ev_ConfigComplete, () => resources.getResAsync('mcmanifest_json', () => done()));
  resources.loadConfig('default.res.json', 'resource/');
});
MCCnfMgr.ins().initJson();

const ftry = new MCFtry();
const clips = keys.map((key, i) => {
  const clip = Stage.ins().addChild(ftry.create(key));
  // A clip that lacks the wanted action plays `standfront` instead, so one action can be asked for
  // with a mixed set of keys.
  const action = MCCnfMgr.ins().hasMcLabel(key, query.get('action') ?? '') ? query.get('action')! : 'standfront';
  clip.playAnimation(action, -1);
  // Four clips to a row, with rows 208 apart. The clip with index 5 stands at x 80 + 160 = 240 and
  // y 160 + 208 = 368.
  clip.x = CELL / 2 + (i % 4) * CELL;
  clip.y = CELL + Math.floor(i / 4) * CELL * 1.3;
  const name = Stage.ins().addChild(new Label());
  name.text = key;
  name.size = 14;
  name.x = clip.x - CELL / 2 + 8;
  name.y = clip.y + 12;
  return clip;
});
const isReady = (): boolean => clips.every((clip) => clip.isTextureValid(clip.action));
// Real time passes here, but the clock is stepped by 0, so the clips wait at their beginning until
// all textures are there. A key whose texture never becomes valid keeps the page from getting
// ready.
while (!isReady()) {
  await new Promise((done) => setTimeout(done, 20));
  Clock.ins().step(0);
}
// Moves all clips on by the same time from the same start, however long the loading took.
Clock.ins().advance(at);
screen.render();
// Set after the picture is rendered, so whoever waits for this title finds it finished.
document.title = 'ready';
