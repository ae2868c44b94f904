import { SN } from '../SN';

const LINES = [
  '游戏正在努力启动中',
  '山门的石阶刚刚扫过，启动中',
  '守山的白鹤打了个哈欠，启动中',
  '师父还在找他的拂尘，启动中',
  '云海正慢慢涨上来，启动中',
  '丹炉里的火候差一点，启动中',
  '小师弟又睡过了头，启动中',
  '飞剑排着队等待出发，启动中',
  '灵兽已经吃饱了早饭，启动中',
  '掌门说马上就开门，启动中',
];
const STEPS_A_LINE = 4;

/** The text after so many changes: each line grows by full stops, then the next one follows. */
export function reviewText(changes: number): string {
  return SN.GS(LINES[Math.floor(changes / STEPS_A_LINE) % LINES.length]!) + '.'.repeat(changes % STEPS_A_LINE);
}
