/** Particle systems of the sample game, a row each, at some moments of their life: `?names=UI_112,UI_140&at=100,400,1500`, in ms. */
import { AssetAdapter } from '../../../src/boot/ui/AssetAdapter';
import { PSCnfMgr } from '../../../src/engine/particle/PSCnfMgr';
import { PSFtry } from '../../../src/engine/particle/PSFtry';
import { openBrowser } from '../../../src/platform/page/openBrowser';
import { setOutside } from '../../../src/platform/outside';
import { assets } from '../../../src/platform/res/assets';
import { Ev_ConfigComplete, Resources } from '../../../src/platform/res/Resources';
import { Stage } from '../../../src/platform/Stage';
import { Label } from '../../../src/platform/ui/Label';
import { Screen } from '../../../src/platform/page/Screen';
import { withProps } from '../../../src/platform/withProps';
import { seeded } from './seeded';

const query = new URLSearchParams(location.search);
const moments = (query.get('at') ?? '100,300,600,1200,3000').split(',').map(Number);

openBrowser();
assets.source = new AssetAdapter();
withProps(Stage.ins(), { width: innerWidth, height: innerHeight });
const screen = new Screen();
await screen.start(document.querySelector('canvas')!);
await new Promise<void>((done) => {
  Resources.ins().on(Ev_ConfigComplete, () => Resources.ins().getResAsync('pscnfgrp1', () => done()));
  Resources.ins().loadConfig('default.res.json', 'resource/');
});
PSCnfMgr.ins().registerCnfGrpJson('pscnfgrp1');
PSCnfMgr.ins().init();

const names = (query.get('names') ?? 'UI_112,UI_140,UI_131,UI_106,UI_113,map_petals').split(',');
const pictures = names.flatMap((name) => PSCnfMgr.ins().getPSImageList(name));
await Promise.all(pictures.map((path) => new Promise<void>((done) => assets.source.getAsset(path, () => done()))));

const width = innerWidth / moments.length;
const height = innerHeight / names.length;
const ftry = new PSFtry();
setOutside({ random: seeded() });
names.forEach((name, row) => {
  moments.forEach((ms, column) => {
    const system = Stage.ins().addChild(ftry.create(name));
    system.x = (column + 0.5) * width;
    system.y = (row + 0.5) * height;
    system.setSkipTime(ms / 1000);
    system.update(0);
  });
  const label = Stage.ins().addChild(new Label());
  label.text = name;
  label.size = 14;
  label.x = 8;
  label.y = row * height + 6;
});
screen.render();
document.title = 'ready';
