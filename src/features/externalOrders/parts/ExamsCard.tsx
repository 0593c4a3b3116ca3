import { useState } from 'react';
import { View } from 'react-native';
import { capitalizeFirstWord } from '@/core/texts';
import { Card } from '@/ui/cards/Card';
import { ModalActions } from '@/ui/dialogs/ModalActions';
import { Drawing } from '@/ui/drawings/Drawing';
import { Column, Row } from '@/ui/frames/Row';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import type { ExternalOrderRecord } from '../data/records';

/** The first exams of each patient of an order; a press shows them all. */
export function ExamsCard({ order: { pacientes } }: { order: ExternalOrderRecord }) {
  const [open, setOpen] = useState(false);
  if (!pacientes?.length) return null;
  return (
    <>
      <Card onPress={() => setOpen(true)}>
        <Row>
          <Column gap={8}>
            {pacientes.map(({ nombrePacienteOrden, examenes }) => (
              <View key={nombrePacienteOrden}>
                <Txt bold>{capitalizeFirstWord(nombrePacienteOrden)}</Txt>
                <Txt variant="small" tone="neutral" numberOfLines={2}>
                  {examenes?.map(({ nombreExamen }) => capitalizeFirstWord(nombreExamen)).join('\n')}
                </Txt>
              </View>
            ))}
          </Column>
          <Drawing name="FlechaDerecha" width={20} height={20} color={Colors.HalboCeleste} />
        </Row>
      </Card>
      <ModalActions
        type="detailsExam"
        isVisible={open}
        data={pacientes}
        nameButtom="Ok"
        onPressFunction={() => setOpen(false)}
      />
    </>
  );
}
