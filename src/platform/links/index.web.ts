import { Trouble } from '@/core/answer';
import { pretended } from '../pretended';
import type { Links } from './index';

const unopened = 'El navegador no permitió abrir la página';

export const links: Links = {
  open: async (address) => {
    const { protocol } = new URL(address);
    // Addresses come from servers too, and this kind would run in our own page.
    if (protocol === 'javascript:') throw new Trouble(unopened);
    if (!/^https?:$/.test(protocol)) {
      location.href = address;
      return;
    }
    const page = open(address, '_blank');
    if (!page) throw new Trouble(unopened);
    page.opener = null;
  },
  openSettings: async () => {
    const { openSettings } = pretended();
    if (!openSettings) throw new Trouble('Cambia los permisos en los ajustes de tu navegador');
    openSettings();
  },
};
