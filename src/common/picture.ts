import { IntfcProxy } from '../engine/IntfcProxy';

/** A picture below "resource/image"; the tables tell its name. */
export const picture = (folder: 'auxicon' | 'heti' | 'huakun' | 'skill' | 'yihuo', name: string): string =>
  name && IntfcProxy.getRESHash().getResPath(`resource/image/${folder}/${name}.png`);
