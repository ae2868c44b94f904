import { IntfcProxy } from '../engine/IntfcProxy';

/** A picture below "resource/image"; the tables tell its name. */
export const picture = (folder: 'auxicon' | 'heti' | 'huakun' | 'skill' | 'yihuo', name: string): string =>
  name && IntfcProxy.getRESHash().getResPath(`resource/image/${folder}/${name}.png`);
/** Words drawn as a picture; nothing is drawn without a name. */
export const lettering = (name: string | undefined): string => (name ? `resource/ui/meishuzi/${name}.png` : '');
