import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardButton, IconButton } from '@/ui/buttons/CardButton';
import { HalboButton, HalboButtonType } from '@/ui/buttons/HalboButton';
import { Card } from '@/ui/cards/Card';
import { BottomSheet } from '@/ui/dialogs/BottomSheet';
import { Column, Row } from '@/ui/frames/Row';
import { invalidHint, invalidLook } from '@/ui/inputs/InputRow';
import { Txt } from '@/ui/text/Txt';
import { maxAttachments } from '../../attachments';
import { CropDialog } from '../../parts/CropDialog';
import type { AttachmentsProps } from './useAttachments';

const addText = ' Añadir archivos .png .jpg .jpeg .pdf';
const help = [
  'Puedes subir hasta 5 fotos o archivos, cada uno de hasta 8Mb.',
  'Recuerda lo siguiente al enviar tu orden:',
  '- Imagen clara',
  '- Nombres completos',
  '- Fecha',
  '- Diagnóstico',
  '- Firma y sello del médico',
].join('\n');

export function Attachments({ files, toCrop, invalid, ...props }: AttachmentsProps & { invalid: boolean }) {
  const [sheet, setSheet] = useState<'kind' | 'source' | null>(null);
  const close = () => setSheet(null);
  const choices = (options: Record<string, () => void>) => (
    <View style={styles.choices}>
      {Object.entries(options).map(([text, choose]) => (
        <HalboButton
          key={text}
          text={text}
          buttonType={HalboButtonType.SECONDARY}
          handleButtonClick={() => {
            close();
            choose();
          }}
        />
      ))}
    </View>
  );

  return (
    <>
      <CardButton
        kind="secondary"
        icon="Subir"
        text={addText}
        label={invalid ? `${addText}. ${invalidHint}` : undefined}
        disabled={files.length >= maxAttachments}
        onPress={() => setSheet('kind')}
        style={[styles.add, invalid && styles.invalid]}
      />
      <Txt variant="small" tone="neutral">
        {help}
      </Txt>
      {files.map(({ uri, name }, index) => (
        <Card key={uri} label={name} style={styles.file}>
          <Row>
            <Column>
              <Txt variant="small" numberOfLines={2}>
                {name}
              </Txt>
            </Column>
            <IconButton icon="Cerrar" label={`Quitar ${name}`} onPress={() => props.remove(index)} />
          </Row>
        </Card>
      ))}
      <BottomSheet
        isVisible={sheet === 'kind'}
        title="Agregar imagen o pdf"
        onClose={close}
        buttons={choices({ PDF: props.pickDocumentPDF, Imagen: () => setSheet('source') })}
      />
      <BottomSheet
        isVisible={sheet === 'source'}
        title="Seleccione fuente"
        onClose={close}
        buttons={choices({
          Cámara: props.openCamera,
          Documentos: props.pickDocumentImagen,
          Galería: props.pickGaleryImagen,
        })}
      />
      {toCrop && <CropDialog image={toCrop} onDone={props.onCropped} onRefused={props.onRefused} />}
    </>
  );
}

const styles = StyleSheet.create({
  add: { minHeight: 60, borderStyle: 'dashed' },
  // Its blue text would be too faint on the tint of the other fields.
  invalid: { borderWidth: 2, borderColor: invalidLook.borderColor },
  file: { paddingVertical: 2, paddingRight: 2 },
  choices: { alignSelf: 'stretch', gap: 10, marginTop: 16 },
});
