import { StyleSheet } from 'react-native';
import { capitalizeWordsWithDash, cutText, safeNumber, safeText } from '@/core/texts';
import type { MyTreatmentDetailsByService } from '@/features/treatments/data/records';
import { Card } from '@/ui/cards/Card';
import { Drawing } from '@/ui/drawings/Drawing';
import { Column, Row } from '@/ui/frames/Row';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { HalboCircleProgressBar } from '@/ui/loaders/HalboCircleProgressBar';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';

const title = (text: string | null) => capitalizeWordsWithDash(safeText(text)) ?? '';

type Props = { currentTreatment: MyTreatmentDetailsByService; onOpen: () => void };

export function HomeTreatmentsCard({ currentTreatment: treatment, onOpen }: Props) {
  const specialty = title(treatment.nombreEspecialidad);
  return (
    <Card label={`Tratamiento de ${specialty}`} style={styles.card}>
      <Row>
        <Column>
          <Txt bold tone="info">
            {specialty}
          </Txt>
          <Txt variant="small">{title(treatment.nombrePaciente)}</Txt>
          <Txt variant="small" tone="neutral" numberOfLines={1}>
            Dr(a): {cutText(title(treatment.nombreMedico))}
          </Txt>
        </Column>
        <HalboCircleProgressBar
          size={68}
          strokeWidth={8}
          progress={safeNumber(treatment.porcentajeAvanceTratamiento)}
          duration={3}
          backgroundColor={Colors.HalboHeader}
          text={`${treatment.totalTratamientoRealizados ?? 0}/${treatment.totalTratamientoEnviados ?? 0}`}
        />
      </Row>
      {treatment.detallesTratamiento.slice(0, 2).map(({ nombreServicio, urlImagenTipoServicio }, index) => {
        const service = title(cutText(safeText(nombreServicio)));
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: two lines may be of the same service
          <Card key={index} tone="info" label={`Ver ${service}`} onPress={onOpen} style={styles.line}>
            <RemoteImage uri={urlImagenTipoServicio} width={36} height={36} />
            <Txt variant="small" numberOfLines={1} style={styles.service}>
              {service}
            </Txt>
            <Txt variant="small" bold tone="info">
              Ver
            </Txt>
            <Drawing name="FlechaDerecha" width={16} height={16} color={Colors.HalboCeleste} />
          </Card>
        );
      })}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1 },
  line: { flexDirection: 'row', alignItems: 'center', paddingVertical: 6, paddingHorizontal: 8 },
  service: { flex: 1 },
});
