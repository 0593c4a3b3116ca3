import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { QueryStatus } from '@/session/QueryStatus';
import { selectScheduling } from '@/store/booking/selectors';
import { useSelector } from '@/store/hooks';
import { oneOf } from '@/ui/buttons/oneOf';
import { Drawing } from '@/ui/drawings/Drawing';
import { EmptyState } from '@/ui/frames/EmptyState';
import { Page } from '@/ui/frames/Page';
import { ScrollHint } from '@/ui/lists/ScrollHint';
import { WeekStrip } from '@/ui/schedule/WeekStrip';
import { PageTitle } from '@/ui/text/headings';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import { gutter, rounded } from '@/ui/theme/styles';
import { DoctorCard } from './DoctorCard';
import { Notices } from './Notices';
import { SlotSheet } from './SlotSheet';
import { BackRow, TherapyHead } from './TherapyHead';
import type { DoctorProps } from './useChooseDoctorAction';

export function Doctor(props: DoctorProps) {
  const { days, booking, opened, showHours, selectHorario } = props;
  const { currentMedicalCenter, currentSpecialtyList } = useSelector(selectScheduling);
  return (
    <Page scroll={false}>
      <BackRow />
      <ScrollHint style={styles.frame}>
        {(scroller) => (
          <FlatList
            {...scroller}
            data={days.doctors ?? []}
            keyExtractor={(_, place) => String(place)}
            initialNumToRender={5}
            maxToRenderPerBatch={10}
            contentContainerStyle={styles.list}
            ListHeaderComponent={
              <>
                <View style={styles.title}>
                  <PageTitle title="Datos para la cita" />
                </View>
                <TherapyHead therapies={booking.therapies} />
                <WeekStrip
                  key={days.firstDay.valueOf()}
                  today={days.firstDay}
                  day={days.day ?? days.firstDay}
                  onChoose={days.chooseDay}
                  title={booking.therapy.nombreDetalle}
                />
                <Filter discounted={days.discounted} onChoose={days.chooseFilter} />
              </>
            }
            ListEmptyComponent={<NoDoctors {...days} />}
            renderItem={({ item }) => (
              <DoctorCard
                doctor={item}
                centre={currentMedicalCenter?.nombreSucursal}
                specialty={currentSpecialtyList?.nombreEspecialidad}
                onSlot={selectHorario}
                onMore={() => showHours(item)}
              />
            )}
          />
        )}
      </ScrollHint>
      <SlotSheet slots={opened?.intervalos} isVisible={!!opened} onChoose={selectHorario} onClose={props.hideHours} />
      <Notices {...props} />
    </Page>
  );
}

const Filter = ({ discounted, onChoose }: { discounted: boolean; onChoose: (discounted: boolean) => void }) => (
  <View style={styles.filter}>
    <Txt>Filtrar por:</Txt>
    <View role="group" aria-label="Filtrar por" style={styles.segments}>
      {[false, true].map((one) => {
        const on = one === discounted;
        return (
          <Pressable
            key={String(one)}
            {...oneOf(on)}
            onPress={() => onChoose(one)}
            style={({ pressed }) => [styles.segment, on && styles.chosen, pressed && styles.pressed]}
          >
            <Txt bold={on} tone={on ? 'inverse' : undefined}>
              {one ? 'Con descuento' : 'Todos'}
            </Txt>
            {one && <Drawing name="PercentIcon" width={18} height={17} />}
          </Pressable>
        );
      })}
    </View>
  </View>
);

/** In place of the doctors: they are on their way, could not be read, or there are none. */
function NoDoctors({ doctors, error, updateCode, discounted, retry }: DoctorProps['days']) {
  if (!doctors)
    return (
      <QueryStatus query={{ loading: true, error: error ?? null, updateCode: updateCode ?? null, refetch: retry }} />
    );
  return (
    <View style={styles.empty}>
      <EmptyState
        drawing={discounted ? 'NoDiscount' : 'Medico'}
        title={
          discounted
            ? 'Lo sentimos, no hay horarios con descuento disponibles para este día.'
            : 'No hay médicos disponibles este día.'
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  list: { gap: 16, paddingBottom: 24 },
  title: { paddingHorizontal: gutter, paddingVertical: 12 },
  filter: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: gutter,
    paddingTop: 16,
  },
  segments: {
    flexGrow: 1,
    flexDirection: 'row',
    borderRadius: rounded,
    backgroundColor: Colors.HalboBlanco,
  },
  segment: {
    flexGrow: 1,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: 5,
    minHeight: 44,
    paddingHorizontal: 10,
    borderRadius: rounded,
  },
  chosen: { backgroundColor: Colors.HalboCeleste },
  pressed: { opacity: 0.5 },
  empty: { paddingHorizontal: gutter },
});
