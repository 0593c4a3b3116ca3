import { BiometricType } from '@/core/settings';
import { pretended } from '../pretended';
import type { Biometrics } from './index';

export const biometrics: Biometrics = {
  query: async () => {
    const { kind, trouble = null } = pretended().biometrics ?? { trouble: 'notAvailable' };
    return { kind: trouble ? BiometricType.None : ((kind ?? 'Biometrics') as BiometricType), trouble };
  },
  prompt: async () => {
    const { answers = [], trouble } = pretended().biometrics ?? { trouble: 'notAvailable' };
    return trouble ?? answers.shift() ?? 'success';
  },
};
