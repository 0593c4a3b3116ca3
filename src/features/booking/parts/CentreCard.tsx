import { useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { capitalizeWords } from '@/core/texts';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Drawing } from '@/ui/drawings/Drawing';
import { HalboText, HalboTextType } from '@/ui/text/HalboText';
import { Colors } from '@/ui/theme/colors';
import { rounded, sharedStyles } from '@/ui/theme/styles';
import { fontSize, W } from '@/ui/theme/window';

/** Centres come from several lists, which name their picture alike or not at all. */
export type ShownCentre = {
  nombreSucursal?: string | null;
  direccion?: string | null;
  nombre_foto?: string | null;
  esPreferida?: string | null;
  codigoTipoSucursal?: string | null;
  sucursalSinAgenda?: boolean | null;
};

type Props = {
  centre: ShownCentre;
  /** Makes a button of the whole card, or with `button` of its button only. */
  onPress: () => void;
  button?: string;
  disabled?: boolean;
};

/** For who needs a doctor now, without an appointment. */
export const isUrgent = ({ codigoTipoSucursal }: ShownCentre) => codigoTipoSucursal === 'CAP';

/** A centre with its picture and address. */
export function CentreCard({ centre, onPress, button, disabled = false }: Props) {
  const name = capitalizeWords(centre.nombreSucursal);
  const content = (
    <>
      <Photo address={centre.nombre_foto} faded={disabled} />
      <View style={styles.words}>
        <HalboText
          text={name}
          textType={HalboTextType.MEDIUM}
          textStyle={[styles.name, disabled && !button && styles.off]}
        />
        {isUrgent(centre) && (
          <HalboText
            text="Urgencias Ambulatorias"
            textType={HalboTextType.MEDIUM}
            color={Colors.HalboDarkRed}
            textStyle={styles.address}
          />
        )}
        <HalboText
          text={capitalizeWords(centre.direccion)}
          textType={HalboTextType.BOOK}
          color={Colors.filterText}
          textStyle={styles.address}
        />
        {centre.esPreferida === 'S' && (
          <View style={styles.badge}>
            <Drawing name="HeartIcon" width={16} height={16} color={Colors.HalboDanger} />
            <HalboText text="Central preferida" textType={HalboTextType.MEDIUM} textStyle={styles.favourite} />
          </View>
        )}
        {!!button && (
          <HalboButton
            text={button}
            label={`${button}: ${name}`}
            disabled={disabled}
            handleButtonClick={onPress}
            style={styles.button}
            innerStyle={[styles.inner, disabled && styles.disabled]}
            textStyle={[styles.action, disabled && styles.off]}
          />
        )}
      </View>
    </>
  );
  if (button) return <View style={[sharedStyles.shadow, styles.card]}>{content}</View>;
  return (
    <Pressable
      role="button"
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        sharedStyles.shadow,
        styles.card,
        disabled && styles.disabled,
        pressed && styles.pressed,
      ]}
    >
      {content}
    </Pressable>
  );
}

/** A picture that can't be fetched leaves its place empty. */
const Photo = ({ address, faded }: { address?: string | null; faded: boolean }) => {
  const [missing, setMissing] = useState(false);
  return (
    <View aria-hidden style={[styles.photo, faded && styles.faded]}>
      {!!address && !missing && (
        <Image source={{ uri: address }} onError={() => setMissing(true)} resizeMode="contain" style={styles.picture} />
      )}
    </View>
  );
};

const side = 0.2 * W;
const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12, padding: 12, borderRadius: rounded },
  disabled: { borderColor: Colors.HalboBorderDisabled, backgroundColor: Colors.HalboBackgroundInputDisabled },
  pressed: { opacity: 0.5 },
  photo: { width: side, height: side, borderRadius: rounded, backgroundColor: Colors.HalboHeader, overflow: 'hidden' },
  faded: { opacity: 0.7 },
  picture: { width: '100%', height: '100%' },
  words: { flex: 1, gap: 4 },
  name: { fontSize: fontSize(0.04) },
  address: { fontSize: fontSize(0.035) },
  off: { color: Colors.HalboPlomoTextoOscuro },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    minHeight: 24,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: Colors.HalboFavDoctorHeart,
  },
  favourite: { fontSize: 14 },
  button: { alignSelf: 'flex-end', width: '55%', marginTop: 4 },
  inner: { width: '100%', minHeight: 44, borderRadius: 4 },
  action: { fontSize: 15 },
});
