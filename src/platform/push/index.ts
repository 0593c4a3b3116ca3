export type PushSettings = { appKey: string; senderId: string; deviceApi: string };

/** `data` reads "campaign-queue-attention"; a push without it names its campaign in `CampaignId`. */
export type OpenedPush = { id: string | number; data?: string | null; CampaignId?: string | number | null };

export type Push = {
  /** Starts the provider. It reports the device then, and once more when it has registered a new user for it. */
  start(settings: PushSettings, onDevice: (deviceId: string) => void): Promise<void>;
  /** The push that the app was opened from. It stays the same until another one is opened. */
  opened(): Promise<OpenedPush | null>;
};

/** The provider's phone package is not part of this build: until it is linked here, no device and no push is reported. */
export const push: Push = {
  start: async () => {},
  opened: async () => null,
};
