import { CameraView } from 'expo-camera';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { LocalFile } from '../pickers';

export type CameraHandle = { takePhoto(): Promise<LocalFile> };
type Props = { ref: Ref<CameraHandle>; onReady: () => void; onError: () => void };

/** The back camera, filling its parent. Its photos are upright and never mirrored, so that writing can be read. */
export function CameraPreview({ ref, onReady, onError }: Props) {
  const camera = useRef<CameraView>(null);
  useImperativeHandle(ref, () => ({
    takePhoto: async () => {
      const { uri } = await camera.current!.takePictureAsync({ quality: 0.5, imageType: 'jpg', isImageMirror: false });
      // A browser gives the photo itself in place of an address.
      const size = uri.startsWith('data:') ? Math.floor((uri.length - uri.indexOf(',') - 1) * 0.75) : null;
      return { uri, name: `foto_${Date.now()}.jpg`, type: 'image/jpeg', size };
    },
  }));
  return (
    <CameraView
      ref={camera}
      style={StyleSheet.absoluteFill}
      facing="back"
      flash="auto"
      mirror={false}
      mute
      onCameraReady={onReady}
      onMountError={onError}
    />
  );
}
