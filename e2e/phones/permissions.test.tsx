import { Camera } from 'expo-camera';
import { permissions } from '@/platform/permissions';

test.each([
  [true, 0],
  [false, 1],
])('with the permission held: %s, the phone is asked %i times', async (granted, times) => {
  jest.spyOn(Camera, 'getCameraPermissionsAsync').mockResolvedValue({ granted } as never);
  const ask = jest.spyOn(Camera, 'requestCameraPermissionsAsync');
  expect(await permissions.request('camera')).toBe('granted');
  expect(ask).toHaveBeenCalledTimes(times);
});
