/** @jest-environment node */
import { today, writeDay } from '@/core/dates';
import { testBackend } from '../server/testing';

const { ask } = testBackend();

const [ana, luis, eva] = ['0900000001', '0900000019', '0900000027'];
const ahead = (days: number) => writeDay(today().add(days, 'day'));
const [cardiology, dentistry, childrensEars] = [1, 6, 7];

/** Free hours of the cardiologists at the patient's favourite centre, tomorrow. */
const hours = async (online = 'N'): Promise<string[]> => {
  const asked = `online=${online}&codigoEspecialidad=${cardiology}&codigoSucursal=1&fechaSeleccionada=${ahead(1)}`;
  const { data } = await ask('GET', `agenda/medicos/horarios?${asked}`);
  return data.flatMap(({ intervalos }: { intervalos: { idIntervalo: string }[] }) =>
    intervalos.map((one) => one.idIntervalo),
  );
};
const reserve = (idIntervalos: string | undefined, more: object = {}) =>
  ask('POST', 'agenda/reservar', {
    numeroIdentificacion: luis,
    usuarioLogin: ana,
    codigoEspecialidad: cardiology,
    codigoConvenio: 15,
    esOnline: 'N',
    idIntervalos,
    ...more,
  });
const upcoming = async () => (await ask('GET', `agenda/citasVigentes?codigoUsuario=${ana}`)).data;

test('an insured patient may book privately, unless that is asked to be left out', async () => {
  const offered = async (excluyeNinguno: string) => {
    const path = `comercial/paciente/convenios?numeroIdentificacion=${luis}&excluyeNinguno=${excluyeNinguno}`;
    return (await ask('GET', path)).data.map((one: { nombreConvenio: string }) => one.nombreConvenio);
  };
  expect([await offered('N'), await offered('S')]).toEqual([['PLAN FAMILIAR', 'NINGUNO'], ['PLAN FAMILIAR']]);
});

test('a booked hour is gone for everybody, stands among the appointments, and is free again when released', async () => {
  const [first, second] = await hours();
  const { data } = await reserve(first);
  expect(await hours()).not.toContain(first);
  expect(await hours('S')).not.toContain(first);
  expect(await reserve(first, { numeroIdentificacion: ana })).toMatchObject({ status: 400, success: false });
  expect(await upcoming()).toContainEqual(
    expect.objectContaining({ idCita: String(data.codigoReserva), fecha: ahead(1), nombrePaciente: 'Luis Paz Ruiz' }),
  );

  const other = await reserve(second);
  const codes = `${data.codigoReserva},${other.data.codigoReserva}`;
  expect((await ask('PUT', `agenda/lista/eliminarCita?codigoReserva=${codes}`)).success).toBe(true);
  expect(await hours()).toEqual(expect.arrayContaining([first, second]));
});

test('a moved appointment leaves its old hour only when the new one is free', async () => {
  const [first, second, third] = await hours();
  const { codigoReserva } = (await reserve(first)).data;
  await reserve(second);

  expect((await reserve(second, { codigoReservaCambio: codigoReserva })).success).toBe(false);
  expect(await hours()).not.toContain(first);
  expect((await reserve(third, { codigoReservaCambio: codigoReserva })).success).toBe(true);
  expect(await hours()).toContain(first);
});

test('an appointment of several half hours takes all of them', async () => {
  const asked = `online=N&codigoEspecialidad=${cardiology}&codigoSucursal=1&bloques=3&fechaSeleccionada=${ahead(1)}`;
  const { data } = await ask('GET', `agenda/medicos/horarios?${asked}`);
  const before = await hours();
  await reserve(data[0].intervalos[0].idIntervalo);
  expect(await hours()).toEqual(before.slice(3));
});

test.each([
  ['a doctor every day', cardiology, 30],
  ['a doctor twice a week', childrensEars, 9],
  ['a doctor who is booked out', dentistry, 0, 4],
])('%s', async (_, specialty, days, centre = 1) => {
  const asked = `online=N&codigoEspecialidad=${specialty}&codigoSucursal=${centre}`;
  const { data } = await ask('GET', `agenda/fechasdisponibles?${asked}`);
  expect(data).toHaveLength(days);
});

test.each(['00:00', '07:59', '12:10', '16:40', '23:29', '23:50', '23:59'])(
  'at %s whoever comes first for a specialty has free hours today, at the centre that is preset',
  async (time) => {
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.parse(`2026-12-31T${time}:30-05:00`));
    const without: string[] = [];
    for (const [modalidad, online] of [
      ['PRESENCIAL', 'N'],
      ['ONLINE', 'S'],
    ]) {
      const specialties = (await ask('GET', `agenda/listado/especialidades?modalidad=${modalidad}`)).data;
      for (const { codigoEspecialidad, nombreEspecialidad } of specialties) {
        const asked = `online=${online}&codigoEspecialidad=${codigoEspecialidad}&codigoSucursal=1&fechaSeleccionada=31/12/2026`;
        const [first] = (await ask('GET', `agenda/medicos/horarios?${asked}`)).data;
        if (!first?.intervalos.length) without.push(`${nombreEspecialidad} ${modalidad}`);
      }
    }
    clock.mockRestore();
    expect(without).toEqual([]);
  },
);

test.each([
  ['allows', '15', 'ONLINE', { permiteReserva: 'S' }],
  ['asks for a call', '31', 'ONLINE', { permiteReserva: 'N', numeroContactCenter: expect.any(String) }],
  ['allows what it refuses online', '31', 'PRESENCIAL', { permiteReserva: 'S' }],
  ['refuses', '40', 'PRESENCIAL', { permiteReserva: 'N', numeroContactCenter: null }],
])('an agreement %s', async (_, code, modality, expected) => {
  const { data } = await ask(
    'GET',
    `comercial/validaCondicionConvenio?codigoConvenio=${code}&tipoModalidad=${modality}`,
  );
  expect(data).toMatchObject(expected);
});

test('a new relative joins the group once, and can be booked for', async () => {
  const group = async () => (await ask('GET', `perfil/migrupo?codigoUsuario=${ana}&incluyeUsuarioSesion=S`)).data;
  const add = () =>
    ask('POST', 'perfil/migrupo', { codigoUsuario: ana, numeroIdentificacion: eva, codigoParentesco: 1 });
  expect((await add()).success).toBe(true);
  expect(await add()).toMatchObject({ status: 409, success: false });

  const { idRelacion } = (await group()).at(-1);
  await ask('PUT', 'perfil/migrupo', { idRelacion, codigoParentesco: '9', esAdmin: 'S' });
  expect((await group()).at(-1)).toMatchObject({ primerNombre: 'Eva', parentesco: 'Amigo(a)', esAdmin: 'S' });

  await reserve((await hours())[0], { numeroIdentificacion: eva });
  expect(await upcoming()).toContainEqual(expect.objectContaining({ nombrePaciente: 'Eva Mora Gil' }));

  await ask('DELETE', `perfil/migrupo/${idRelacion}`);
  expect(await group()).toHaveLength(3);
});

test('the amount reserved is the amount shown, and a moved appointment keeps its order and its payment', async () => {
  const [first, second] = await hours();
  const order = { numeroOrden: 70402, lineaDetalle: 1, numeroIdentificacion: ana };
  const shown = await ask('POST', `agenda/precio?codigoConvenio=15&esOnline=N&idIntervalos=${first}`);
  const plain = await reserve(first);
  expect(plain.data).toMatchObject({ valorCanalVirtual: shown.data.valorCanalVirtual, permitePago: 'S' });

  const bought = await reserve(second, order);
  expect(bought.data).toMatchObject({ valorCanalVirtual: 0, permitePago: 'N' });
  const moved = await reserve((await hours())[0], {
    numeroIdentificacion: ana,
    codigoReservaCambio: bought.data.codigoReserva,
  });
  expect(await upcoming()).toContainEqual(
    expect.objectContaining({ idCita: String(moved.data.codigoReserva), numeroOrden: 70402, estaPagada: 'S' }),
  );
});

test('a held hour expires after twenty minutes', async () => {
  const { codigoReserva } = (await reserve((await hours())[0])).data;
  const state = async () =>
    (await ask('POST', 'agenda/validacionReservas', { listaCita: [{ codigoReserva }] })).data.listaCita[0].estado;
  expect(await state()).toBe('Disponible');
  const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 21 * 60_000);
  const expired = await state();
  later.mockRestore();
  expect(expired).toBe('Caducado');
});
