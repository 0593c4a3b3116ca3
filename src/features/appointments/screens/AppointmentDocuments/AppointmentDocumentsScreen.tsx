import { type RouteProp, useRoute } from '@react-navigation/native';
import { capitalizeFirstWord } from '@/core/texts';
import { getPdfDocumentOrden } from '@/platform/documents';
import { QueryStatus } from '@/session/QueryStatus';
import type { Routes } from '@/session/routes';
import { useDocument } from '@/session/useDocument';
import { useQuery } from '@/session/useQuery';
import { getFileDocumentData } from '@/store/appointments/actions';
import { request } from '@/store/request';
import { Card } from '@/ui/cards/Card';
import { Drawing } from '@/ui/drawings/Drawing';
import { EmptyState } from '@/ui/frames/EmptyState';
import { Page } from '@/ui/frames/Page';
import { Row } from '@/ui/frames/Row';
import { List } from '@/ui/lists/List';
import { Txt } from '@/ui/text/Txt';
import { Colors } from '@/ui/theme/colors';
import type { FileDocumentData } from '../../data/records';

const save = async (secuenciaAtencion: number, document: FileDocumentData) => {
  const { numeroOrden, secuenciaReceta, numeroTransaccion, tipoServicio } = document;
  // Documents of one attention that have no order must not overwrite each other.
  const nameDoc = numeroOrden ?? [secuenciaAtencion, secuenciaReceta ?? numeroTransaccion].filter(Boolean).join('_');
  const saved = await getPdfDocumentOrden({
    secuenciaReceta,
    secuenciaAtencion,
    numeroOrden,
    tipoServicio,
    numeroTransaccion: numeroTransaccion ?? '',
    nameDoc,
  });
  return saved.status === undefined ? saved : { ...saved, error: 'Ha ocurrido un error inesperado' };
};

export default function AppointmentDocumentsScreen() {
  const { secuenciaAtencion } = useRoute<RouteProp<Routes, 'AppointmentDocuments'>>().params;
  const query = useQuery(
    [secuenciaAtencion],
    async () => (await request(getFileDocumentData(secuenciaAtencion))) ?? [],
  );
  const pdf = useDocument();
  return (
    <Page title="Mis documentos" scroll={false}>
      <List
        items={query.data}
        keyOf={(_, index) => index}
        renderItem={(document) => (
          <DocumentRow document={document} onPress={() => pdf.open(() => save(secuenciaAtencion, document))} />
        )}
        empty={<EmptyState drawing="Nofound" title="No tiene documentos por mostrar" />}
        footer={<QueryStatus query={query} />}
      />
      {pdf.status}
    </Page>
  );
}

function DocumentRow({ document, onPress }: { document: FileDocumentData; onPress: () => void }) {
  const name = capitalizeFirstWord(document.nombreDocumento);
  return (
    <Card label={`Descargar ${name}`} onPress={onPress}>
      <Row gap={12} justify="space-between">
        <Txt bold numberOfLines={5}>
          {name}
        </Txt>
        <Drawing name="DownloadIcon" width={28} height={28} color={Colors.HalboCeleste} />
      </Row>
    </Card>
  );
}
