import { type Dispatch, type SetStateAction, useEffect, useState } from 'react';
import { AccessibilityInfo, Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Layer } from '@/ui/layers/Layer';
import { tabStop } from '@/ui/pickers/arrows';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import { rounded, sharedStyles } from '@/ui/theme/styles';

const looks = {
  danger: { text: Colors.HalboDarkRed, fill: Colors.HalboBackgroundFlashDangerMessage },
  success: { text: Colors.HalboBlanco, fill: Colors.HalboBackgroundFlashSuccessMessage },
};
/** The way back stays free. */
const header = 56;
/** How far below the notch a short banner reaches. */
export const bannerRoom = header + 56;

type Banner = { number: number; message: string; look: keyof typeof looks };

let shown = 0;
let setShown: Dispatch<SetStateAction<Banner | null>> = () => {};
const show = (look: Banner['look']) => (message: string) => {
  if (!message) return;
  setShown({ number: ++shown, message, look });
  // An iPhone would drop it for the name of what has just been pressed. Browsers read the banner itself.
  AccessibilityInfo.announceForAccessibilityWithOptions?.(message, { queue: true, priority: 'high' });
};

/** A banner for what went wrong or is missing; it leaves by itself. */
export const showDangerMsg = show('danger');
/** A banner for what has been done; it leaves by itself. */
export const showSuccessMessage = show('success');
export const showSuccessMsg = showSuccessMessage;
/** Takes away a banner that no longer holds: whichever is there, or only the one with this message. */
export const hideMessage = (message?: string) =>
  setShown((banner) => (message && banner?.message !== message ? banner : null));

/** Where the banners appear: once, inside the layers. A new one takes the place of the one before. */
export function FlashMessages() {
  const { top } = useSafeAreaInsets();
  const [banner, setBanner] = useState<Banner | null>(null);
  useEffect(() => {
    setShown = setBanner;
  }, []);
  useEffect(() => {
    if (!banner) return;
    const timer = setTimeout(() => setBanner(null), 5000);
    return () => clearTimeout(timer);
  }, [banner]);
  if (!banner) return null;

  const { text, fill } = looks[banner.look];
  return (
    <Layer key={banner.number} level="banner" blocks={false} animated>
      <Pressable
        role="alert"
        tabIndex={tabStop(false)}
        onPress={() => setBanner(null)}
        style={[
          sharedStyles.shadow,
          styles.banner,
          { marginTop: top + header, backgroundColor: fill, borderColor: fill },
        ]}
      >
        <HalboText text={banner.message} textType={HalboTextType.BOOK} color={text} textStyle={styles.text} />
      </Pressable>
    </Layer>
  );
}

const styles = StyleSheet.create({
  banner: { marginHorizontal: 12, padding: 16, borderRadius: rounded },
  text: { fontSize: 14, lineHeight: 18 },
});
