import { at, disc, type Drawing, fill, glow } from './draw';
import { scenery } from './scenery';
import { symbol, type SymbolName } from './symbols';

/** What a file's name speaks of; the first that fits. */
// oxfmt-ignore
const subjects: [words: RegExp, mark: SymbolName][] = [
  [/boss/, 'boss'], [/hongbao/, 'packet'], [/rech|rchg|chongzhi|^3[12][36]bg/, 'ingot'], [/consume|comsume|xiaofei|lxxf|fanli|invest/, 'coins'], [/login|denglu/, 'calendar'],
  [/shop|shangdian/, 'shop'], [/convert|exchange|duihuan/, 'loop'], [/guildfight/, 'war'], [/challenge/, 'swords'], [/partner/, 'heart'], [/hunt/, 'compass'],
  [/zhekou|discount/, 'tag'], [/gift|libao|reward|guaguale/, 'gift'], [/xingyun/, 'wheel'], [/goal|task|limit|mubiao/, 'calendar'], [/star|xingjun/, 'star'], [/xianjun|tianxian/, 'fan'],
  [/xiantong/, 'child'], [/shenqi/, 'sword'], [/mingge|tianming/, 'yinYang'], [/fly/, 'wings'], [/faxiang/, 'mask'], [/xilian/, 'paw'], [/rank|score|sprint/, 'podium'],
  [/fanbei/, 'loop'], [/up|buffer/, 'up'], [/carnival|kuanghuan/, 'smile'], [/xunbao|treasure/, 'chest'], [/egg/, 'egg'], [/^319bg/, 'clock'], [/kaifu/, 'flag'],
];

/** Pages write the time that is left on the lowest part of the picture; so much of it is only ground. */
const GROUND = 40;

/** A landscape at the head of an activity's page, with a large sign of what the page is about: beside its middle, or there if the picture is tall. */
export const banner =
  (name: string): Drawing =>
  (pen, width, height) => {
    const land = height > width / 4 ? height - GROUND : height;
    pen.fillStyle = '#122c2c';
    pen.fillRect(0, 0, width, height);
    scenery(name)(pen, width, land);
    const mark = subjects.find(([words]) => words.test(name.toLowerCase()))?.[1] ?? 'lantern';
    const tall = height > width / 2;
    const size = tall ? land * 0.5 : Math.min(land, 150) * 0.9;
    const x = tall ? width / 2 : size * 0.78;
    const y = land * 0.46;
    fill(disc(pen, x, y, size * 0.7), glow(pen, x, y, size * 0.7, 'rgba(255, 240, 200, 0.75)', 'rgba(255, 236, 190, 0.3)', 'rgba(255, 236, 190, 0)'));
    at(pen, x, y, () => symbol(mark)(pen), 0, size / 62);
  };
