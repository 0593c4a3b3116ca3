import { useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Constant } from '@/core/settings';
import { putUpdateTourVersion } from '@/store/account/actions';
import { resetConfigurations } from '@/store/home/actions';
import { useDispatch } from '@/store/hooks';
import { IconButton } from '@/ui/buttons/CardButton';
import { HalboButton } from '@/ui/buttons/HalboButton';
import { Dialog } from '@/ui/dialogs/Dialog';
import { bannerRoom } from '@/ui/dialogs/flash';
import { Row } from '@/ui/frames/Row';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { Dots } from '@/ui/lists/Carousel';
import { H } from '@/ui/theme/window';

type Props = { pictures: string[]; user: string; idActualizacion: number | null; onClose: () => void };

const swipeDistance = 40;
/** The close button, the dots and the margins. */
const aroundPicture = 144;

/** Every way of closing it reports the tour as seen. */
export default function ModalTour({ pictures, user, idActualizacion, onClose }: Props) {
  const dispatch = useDispatch();
  const [page, setPage] = useState(0);
  const touchedAt = useRef(0);
  const saved = useRef(false);
  const { top, bottom } = useSafeAreaInsets();
  // A new account arrives with a banner, which would lie over the close button.
  const paddingTop = top + bannerRoom;
  const last = pictures.length - 1;

  const saveTour = () => {
    if (saved.current) return;
    saved.current = true;
    onClose();
    const device = { plataforma: Constant.platform.toUpperCase(), version: Constant.appVersion };
    dispatch(resetConfigurations());
    dispatch(putUpdateTourVersion({ codigoUsuario: user, esOmitido: 'N', idActualizacion, ...device }));
  };
  const turn = (step: number) => setPage((page + step + pictures.length) % pictures.length);
  const touch = ({ nativeEvent }: GestureResponderEvent) => {
    touchedAt.current = nativeEvent.pageX;
  };
  const release = ({ nativeEvent }: GestureResponderEvent) => {
    const moved = nativeEvent.pageX - touchedAt.current;
    if (Math.abs(moved) > swipeDistance) turn(-Math.sign(moved));
  };

  return (
    <Dialog
      isVisible
      label="Novedades de Mi Halbo"
      onBack={saveTour}
      onBackdrop={saveTour}
      backdropStyle={{ paddingTop }}
      cardStyle={styles.card}
      buttons={
        <View style={styles.end}>
          {page === last ? (
            <HalboButton text="Entendido" handleButtonClick={saveTour} />
          ) : (
            <Dots count={pictures.length} current={page} />
          )}
        </View>
      }
    >
      <View style={styles.close}>
        <IconButton icon="CloseDeleteIcon" label="Cerrar" onPress={saveTour} />
      </View>
      <Row gap={0} style={styles.pages}>
        <View style={styles.arrow}>
          {page > 0 && <IconButton icon="LeftArrowIcon" label="Anterior" onPress={() => turn(-1)} />}
        </View>
        <View
          style={styles.page}
          onStartShouldSetResponder={() => true}
          onResponderGrant={touch}
          onResponderRelease={release}
        >
          <RemoteImage
            uri={pictures[page]}
            width="100%"
            height={Math.min(0.5 * H, H - paddingTop - bottom - aroundPicture)}
            label={`Novedad ${page + 1} de ${pictures.length}`}
            style={styles.picture}
          />
        </View>
        <View style={styles.arrow}>
          {page < last && <IconButton icon="RightArrowIcon" label="Siguiente" onPress={() => turn(1)} />}
        </View>
      </Row>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 0, paddingTop: 4, borderRadius: 16 },
  close: { alignSelf: 'flex-end', marginRight: 4 },
  pages: { alignSelf: 'stretch' },
  arrow: { width: 44 },
  page: { flex: 1 },
  // A browser would drag the picture instead of turning the page.
  picture: { pointerEvents: 'none' },
  end: { alignSelf: 'stretch', justifyContent: 'center', minHeight: 52, marginTop: 12, paddingHorizontal: 16 },
});
