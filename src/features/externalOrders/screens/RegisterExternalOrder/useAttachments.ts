import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { type LocalFile, pickDocument, pickPhoto } from '@/platform/pickers';
import type { Task } from '@/session/useTask';
import { useSelector } from '@/store/hooks';
import { isAcceptedPdf, maxAttachments, unsupportedFile } from '../../attachments';

export type OrderAttachment = Omit<LocalFile, 'size'>;
export type AttachmentsProps = ReturnType<typeof useAttachments>;

/** The files of an order. Images pass through the cropper on their way in. */
export function useAttachments(task: Task) {
  const navigation = useNavigation();
  const [files, setFiles] = useState<OrderAttachment[]>([]);
  const [toCrop, setToCrop] = useState<LocalFile | null>(null);
  const add = (file: OrderAttachment) => setFiles((now) => [...now, file].slice(0, maxAttachments));

  // The photo that is stored as the form opens belongs to an earlier order.
  const photo = useSelector((state) => state.externalOrder.dataPhoto);
  const [lastPhoto, setLastPhoto] = useState(photo);
  if (photo !== lastPhoto) {
    setLastPhoto(photo);
    if (photo) add({ ...photo, type: `image/${photo.name.split('.').pop()}` });
  }

  return {
    files,
    remove: (index: number) => setFiles((now) => now.filter((_, place) => place !== index)),
    pickDocumentPDF: () =>
      task.run(async () => {
        const file = await pickDocument('application/pdf');
        if (file && isAcceptedPdf(file)) add({ ...file, type: file.type || 'application/pdf' });
        else if (file) task.fail(unsupportedFile);
      }),
    pickDocumentImagen: () => task.run(async () => setToCrop(await pickDocument('image/*'))),
    // The library fails on a file that is no photo.
    pickGaleryImagen: () =>
      task.run(async () => setToCrop(await pickPhoto()), { onError: () => task.fail(unsupportedFile) }),
    openCamera: () => navigation.navigate('ExternalOrderCamera'),
    toCrop,
    onCropped: (image: LocalFile | null) => {
      setToCrop(null);
      if (image) add(image);
    },
    onRefused: (message: string) => {
      setToCrop(null);
      task.fail(message);
    },
  };
}
