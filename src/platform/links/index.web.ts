import { RequestError } from '@/core/answer';
import { fakePhone } from '../fakePhone';
import type { Links } from './';

const unopened = 'El navegador no permitió abrir la página';

export const links: Links = {
  open: async (address) => {
    const { protocol } = new URL(address);
    // Addresses come from servers too, and this kind would run in our own page.
    if (protocol === 'javascript:') throw new RequestError(unopened);
    if (!/^https?:$/.test(protocol)) {
      location.href = address;
      return;
    }
    const page = open(address, '_blank');
    if (!page) throw new RequestError(unopened);
    page.opener = null;
  },
  openSettings: async () => {
    const { openSettings } = fakePhone();
    if (!openSettings) throw new RequestError('Cambia los permisos en los ajustes de tu navegador');
    openSettings();
  },
};
