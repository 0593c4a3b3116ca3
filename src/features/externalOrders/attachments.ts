import { withoutAccents } from '@/core/texts';
import type { LocalFile } from '@/platform/pickers';

export const maxAttachments = 5;
const maxBytes = 8 * 1024 * 1024;
export const unsupportedFile = 'Archivo no soportado, por favor revisa las especificaciones técnicas';
export const permissionsDenied = 'Permisos denegados, debe otorgar permiso de almacenamiento, de camara y localizacion';

export const isAcceptedImage = ({ type, size }: LocalFile) =>
  ['image/jpeg', 'image/jpg', 'image/png'].includes(type) && (size ?? 0) <= maxBytes;

/** A picker that tells no size is taken at its word. */
export const isAcceptedPdf = ({ type, size }: LocalFile) =>
  size === null || (type === 'application/pdf' && size <= maxBytes);

/** The servers take only ASCII letters, digits, dots, hyphens and underscores. */
export const cleanFileName = (name: string) => withoutAccents(name).replace(/[^\w.-]/g, '_');
