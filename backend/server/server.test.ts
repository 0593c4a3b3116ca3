/** @jest-environment node */
import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises';
import { get } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { digest } from '../world/world';
import { start } from './server';
import { testBackend } from './testing';

const { ask, at, control } = testBackend();

describe('steering', () => {
  const countries = () => ask('GET', 'seguridad/paises');
  const path = '/digitales/v1/seguridad';

  test.each([
    ['a refusal in its own words', { status: 409, body: { message: 'No' } }, { status: 409, message: 'No' }],
    ['a bare failure', { status: 500 }, { status: 500, success: false, data: null }],
    ['an empty answer', { body: '' }, { status: 200, text: '' }],
    ['something unreadable', { body: '<html>' }, { status: 200, text: '<html>' }],
  ])('answers with %s once, then as usual', async (_, rule, expected) => {
    await control('answers', [{ path, ...rule }]);
    expect(await countries()).toMatchObject(expected);
    expect(await countries()).toMatchObject({ status: 200, success: true });
  });

  test('drops as many connections as asked, of the method asked', async () => {
    await control('answers', [{ method: 'GET', path, times: 2, drop: true }]);
    expect((await ask('POST', 'seguridad/login', {})).status).toBe(401);
    await expect(countries()).rejects.toThrow();
    await expect(countries()).rejects.toThrow();
    expect((await countries()).status).toBe(200);
  });

  test.each([
    [{ drop: true }, 'lost'],
    [{ status: 504, body: { message: 'Gateway Timeout' } }, 504],
    [{ delayMs: 1 }, 200],
  ])('carries a request out, whatever %j does to its answer', async (rule, outcome) => {
    await control('answers', [{ path: 'agenda/eliminarReserva', carriedOut: true, ...rule }]);
    const release = () => ask('PUT', 'agenda/eliminarReserva?codigoReserva=524');
    expect(
      await release().then(
        ({ status }) => status,
        () => 'lost',
      ),
    ).toBe(outcome);
    expect((await release()).status).toBe(404);
  });

  test('refuses no repeat when asked to, until the next reset', async () => {
    const linkForPaidHour = async () => (await ask('PUT', 'agenda/confirmaTurno', { idReserva: 524 })).status;
    await control('allowRepeats');
    expect(await linkForPaidHour()).toBe(200);
    await control('reset');
    expect(await linkForPaidHour()).toBe(400);
  });

  test('delays an answer, and others overtake it', async () => {
    await control('answers', [{ path: 'seguridad/paises', delayMs: 200 }]);
    const order: string[] = [];
    await Promise.all([
      countries().then(() => order.push('slow')),
      ask('GET', 'seguridad/provincias').then(() => order.push('quick')),
    ]);
    expect(order).toEqual(['quick', 'slow']);
  });

  test('holds an answer until it is released', async () => {
    await control('answers', [{ path: 'seguridad/paises', held: true, times: 2 }]);
    let answered = false;
    const held = countries().then(() => {
      answered = true;
    });
    await ask('GET', 'seguridad/provincias');
    expect(answered).toBe(false);
    await control('release', { path: 'seguridad/paises' });
    await held;
    expect((await countries()).status).toBe(200);
  });

  test('a misspelt rule is refused, not ignored', async () => {
    expect((await control('answers', [{ path, delay: 5 }])).status).toBe(400);
  });

  test('tells what has arrived since the last reset', async () => {
    await ask('POST', 'seguridad/login?canalOrigen=APP_QTA', { identificacion: '1' }, { Authorization: 'Basic x' });
    const arrived = await (await fetch(`${at().address}/_control/requests`)).json();
    expect(arrived).toMatchObject([
      {
        method: 'POST',
        path: '/digitales/v1/seguridad/login',
        query: { canalOrigen: 'APP_QTA' },
        headers: { authorization: 'Basic x' },
        body: { identificacion: '1' },
      },
    ]);
  });
});

test('the built app comes packed, and only what can never change is kept by browsers', async () => {
  const folder = await mkdtemp(join(tmpdir(), 'app-'));
  const script = `/static/entry-${'0a'.repeat(16)}.js`;
  await mkdir(join(folder, 'static'));
  await writeFile(join(folder, 'index.html'), '<p>Mi Halbo</p>');
  await writeFile(join(folder, script), 'let halbo;'.repeat(100));
  const { address, close } = await start({ app: folder });

  const page = await fetch(address);
  expect(page.headers.get('Cache-Control')).toBe('no-cache');
  expect(await page.text()).toBe('<p>Mi Halbo</p>');
  for (const packing of ['br', 'gzip', 'identity']) {
    const answer = await fetch(address + script, { headers: { 'Accept-Encoding': packing } });
    expect(answer.headers.get('Content-Encoding') ?? 'identity').toBe(packing);
    expect(answer.headers.get('Content-Type')).toMatch('text/javascript');
    expect(answer.headers.get('Cache-Control')).toMatch('immutable');
    expect(await answer.text()).toBe('let halbo;'.repeat(100));
  }
  await close();
  await rm(folder, { recursive: true });
});

test('a taken port and an unknown address are named', async () => {
  await expect(start({ port: at().port })).rejects.toThrow(`Port ${at().port} is taken`);
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  expect(await ask('GET', 'nada')).toMatchObject({ status: 404, success: false });
  expect(warn).toHaveBeenCalledWith(expect.stringContaining('GET /digitales/v1/nada'));
});

const signIn = (identificacion: string, password: string) => {
  const body = { identificacion, password: digest(password) };
  const credentials = Buffer.from(`${identificacion}:${body.password}`).toString('base64');
  return ask('POST', 'seguridad/login', body, { Authorization: `Basic ${credentials}` });
};

describe('accounts', () => {
  test('the right password opens the account, a wrong one or a wrong header does not', async () => {
    expect(await signIn('0900000001', 'Clave123')).toMatchObject({ status: 200, data: { codigoActivacion: null } });
    expect(await signIn('0900000001', 'clave123')).toMatchObject({ status: 401, success: false, data: null });
    expect(await signIn('0900000092', 'Clave123')).toMatchObject({ status: 401 });
    const body = { identificacion: '0900000001', password: digest('Clave123') };
    expect(await ask('POST', 'seguridad/login', body)).toMatchObject({ status: 401 });
  });

  const form = {
    tipoIdentificacion: 2,
    numeroIdentificacion: '0900000035',
    primerNombre: 'Noé',
    primerApellido: 'Gil',
    segundoApellido: 'Paz',
    mail: 'noe@example.com',
    fechaNacimiento: '01/02/1990',
    genero: 'M',
    codigoCiudad: 901,
    pass: 'Nueva123',
  };

  test('a passport is kept in capitals and found in any case', async () => {
    const passport = 'ab12345';
    await ask('POST', 'seguridad/cuenta', { ...form, numeroIdentificacion: passport });
    expect(await ask('POST', 'seguridad/cuenta', { ...form, numeroIdentificacion: 'AB12345' })).toMatchObject({
      status: 409,
    });
    expect((await signIn(passport, form.pass)).data.numeroIdentificacion).toBe('AB12345');
    const results = `examenes/resultadosPorTipo?codigoUsuario=${passport}&numeroIdentificacion=AB12345`;
    expect((await ask('GET', results)).data.tienePermisoAdmin).toBe(true);
  });

  test('an account is created once, and signs in as active after its code', async () => {
    const { numeroIdentificacion } = form;
    expect((await ask('POST', 'seguridad/cuenta', form)).success).toBe(true);
    expect(await ask('POST', 'seguridad/cuenta', form)).toMatchObject({ status: 409 });
    expect((await signIn(numeroIdentificacion, 'Nueva123')).data.codigoActivacion).not.toBeNull();

    const activate = (codigoActivacion: number) =>
      ask('POST', 'seguridad/cuenta/activacion', { numeroIdentificacion, codigoActivacion });
    expect(await activate(654321)).toMatchObject({ status: 400, success: false });
    expect(await activate(123456)).toMatchObject({ status: 200, success: true });
    expect((await signIn(numeroIdentificacion, 'Nueva123')).data).toMatchObject({
      primerNombre: 'Noé',
      codigoActivacion: null,
    });
  });

  test('a forgotten password is replaced with a code that works once', async () => {
    const change = (nuevaClave: string) =>
      ask('PUT', 'seguridad/cuenta/clave', { codigoUsuario: '0900000001', nuevaClave, codigoAutorizacion: '123456' });
    expect(await change('Otra1234')).toMatchObject({ status: 400 });
    await ask('POST', 'seguridad/codigoreset', { numeroIdentificacion: '0900000001' });
    expect(await change('Otra1234')).toMatchObject({ success: true });
    expect(await change('Mia12345')).toMatchObject({ status: 400 });
    expect((await signIn('0900000001', 'Otra1234')).success).toBe(true);
    expect((await signIn('0900000001', 'Clave123')).success).toBe(false);
  });

  test('a stranger learns nothing of an account but where its mail goes', async () => {
    const { data } = await ask('GET', 'seguridad/cuenta?tipoIdentificacion=2&numeroIdentificacion=0900000001');
    expect(data).toEqual({ mail: 'ana.ruiz@example.com' });
    expect((await ask('GET', 'seguridad/cuenta?numeroIdentificacion=0900000035')).data).toBeNull();
  });
});

test.each([
  [{}, 200],
  [{ Origin: 'https://example.com' }, 403],
  [{ Host: 'example.com' }, 403],
])('the control addresses answer a request with %j with %d', async (headers, status) => {
  const backend = await start();
  const answered = await new Promise((resolve) =>
    get(`${backend.address}/_control/requests`, { headers }, (response) => resolve(response.resume().statusCode)),
  );
  await backend.close();
  expect(answered).toBe(status);
});
