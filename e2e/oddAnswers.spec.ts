import { ana, type Backend, expect, expectAccessible, signedIn, test } from './journey';
import { openExternalOrders, orderCard } from './steps/externalOrders';
import { heading, press, shown } from './steps/screen';

/** From now on the backend's own answer comes with one field, wherever it stands, holding another value. */
const answerWith = async (backend: Backend, path: string, query: string, field: string, odd: unknown) => {
  const text = await (await fetch(`${backend.address}/digitales/v1/${path}?${query}`)).text();
  const body = JSON.parse(text, (name, value) => (name === field ? odd : value));
  await backend.answer({ path, status: 200, body, times: 9 });
};
const user = `codigoUsuario=${ana.identification}`;

test("a notification's price that can't be read is left to the invoice", async ({ page, backend }) => {
  await answerWith(backend, 'notificaciones/bandeja', user, 'valorCanalVirtual', 'diez');
  await signedIn({ page });
  await press(page, /^Notificaciones/);
  await press(page, /cita de cardiología está pendiente/);
  await expect(shown(page, 'Verás el valor a pagar en el siguiente paso.')).toBeVisible();
  await expect(shown(page, '$')).toHaveCount(0);
  await expectAccessible(page);
  await press(page, 'Pagar');
  await expect(heading(page, 'Datos de facturación')).toBeVisible();
});

test("an exam's amount that can't be read is not shown as nothing to pay", async ({ page, backend }) => {
  const query = `${user}&numeroIdentificacion=${ana.identification}&esExterna=S`;
  await answerWith(backend, 'domicilio/laboratorio/listaSolicitudes', query, 'valorPaciente', '');
  const data = {
    datosFactura: { permiteNuvei: 'S' },
    totales: { total: 20 },
    detalleServicio: { detallePacientes: [] },
  };
  await backend.answer({
    path: 'facturacion/consultar_datos_factura',
    status: 200,
    body: { code: 200, success: true, data },
  });
  await signedIn({ page });
  await openExternalOrders(page);
  await press(orderCard(page, 614), 'Pagar');
  await press(page, 'Ver exámenes a pagar');
  await expect(page.getByRole('article').filter({ visible: true }).first()).toContainText(
    /P\.V\.P\$\d.*Total:No disponible/,
  );
  await expectAccessible(page);
});
