import { getDocumentAsync } from 'expo-document-picker';
import { launchImageLibraryAsync } from 'expo-image-picker';

/** A file on this device. Some pickers don't tell its size. */
export type LocalFile = { uri: string; name: string; type: string; size: number | null };

/** Null when the patient cancels. A browser hands over any type, whatever was asked for. */
export const pickDocument = async (type: 'application/pdf' | 'image/*'): Promise<LocalFile | null> => {
  const [file] = (await getDocumentAsync({ type, base64: false })).assets ?? [];
  return file ? { uri: file.uri, name: file.name, type: file.mimeType ?? '', size: file.size ?? null } : null;
};

/** One photo of the library; null when the patient cancels. */
export const pickPhoto = async (): Promise<LocalFile | null> => {
  const [photo] = (await launchImageLibraryAsync({ mediaTypes: 'images' })).assets ?? [];
  if (!photo) return null;
  const { uri, fileName, mimeType, fileSize } = photo;
  return { uri, name: fileName ?? 'imagen.jpg', type: mimeType ?? 'image/jpeg', size: fileSize ?? null };
};
