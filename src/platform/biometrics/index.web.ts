import { BiometricType } from '@/core/settings';
import { fakePhone } from '../fakePhone';
import type { Biometrics } from './';

export const biometrics: Biometrics = {
  query: async () => {
    const { kind, error = null } = fakePhone().biometrics ?? { error: 'notAvailable' };
    return { kind: error ? BiometricType.None : ((kind ?? 'Biometrics') as BiometricType), error };
  },
  prompt: async () => {
    const { answers = [], error } = fakePhone().biometrics ?? { error: 'notAvailable' };
    return error ?? answers.shift() ?? 'success';
  },
};
