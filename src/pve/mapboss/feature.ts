import type { Feature } from '../../app/Feature';
import { JindiBossMsgHdlr } from './JindiBossMsgHdlr';
import { KuafuBossMsgHdlr } from './KuafuBossMsgHdlr';
import { LingjieBossMsgHdlr } from './LingjieBossMsgHdlr';

export const mapBoss = { handlers: [JindiBossMsgHdlr, KuafuBossMsgHdlr, LingjieBossMsgHdlr] } satisfies Feature;
