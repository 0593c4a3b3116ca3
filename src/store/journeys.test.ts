import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { type Answer, noConnection, RequestError, somethingWrong } from '@/core/answer';
import { DtoToOneFamiliarPayload } from '@/features/family/data/records';
import type { PackageData } from '@/features/packages/data/records';
import * as account from './account/actions';
import { ComercialConvention, ComercialConventionSuccess, postPrice } from './booking/actions';
import { defaultConvention } from './booking/agreements';
import * as family from './family/actions';
import { type Action, runner } from './kit';
import { getAvailablePackages, getSuggestedPackages, putArchivePackage } from './packages/actions';
import { initialBuyPromotionsState } from './packages/reducer';
import { postCreatePreTransaction, saveDataBilling, saveDataPatient } from './payments/actions';
import { effects, rootReducer } from './root';

const open = (services: object) => {
  const store = createStore(rootReducer, applyMiddleware(runner(effects, services as never) as never));
  const dispatch = store.dispatch as (action: Action) => unknown;
  return { dispatch, state: store.getState };
};
const ok = <D>(data: D, message = 'Ok'): Answer<D> => ({ code: 200, success: true, message, data });
const refused = { code: 400, success: false, message: 'No se puede', data: null };
const offline = () => Promise.reject(new RequestError(noConnection));

describe('signing in', () => {
  const form = { identificacion: '0900000001', password: '2b0255575f79' };
  test.each([refused, ok(null), ok({ idUsuario: '7' })])('keeps no credentials after %j', async (answer) => {
    const { dispatch, state } = open({ signInService: { invokeSignIn: async () => answer } });
    await dispatch(account.signIn(form));
    expect(state().signIn.status).toBe('error');
    expect(JSON.stringify(state())).not.toContain(form.password);
  });
  test.each([
    ['an active account lets the user in', { numeroIdentificacion: '0900000001', codigoActivacion: null }, true],
    ['a new account waits for its activation', { numeroIdentificacion: '0900000001', codigoActivacion: 1 }, false],
  ])('%s', async (_, user, isLoginOK) => {
    const { dispatch, state } = open({ signInService: { invokeSignIn: async () => ok(user) } });
    await dispatch(account.signIn(form));
    expect(state().signIn).toMatchObject({ ...form, isLoginOK, loading: true });
    dispatch(account.signInLoading());
    expect(state().signIn.loading).toBe(false);
  });

  test('an answer without a user is no account that waits for its activation', async () => {
    const { dispatch, state } = open({ signInService: { invokeSignIn: async () => ok(null, '') } });
    await dispatch(account.signIn(form));
    expect(state().signIn).toMatchObject({ isLoginOK: null, error: somethingWrong, loading: false });
  });

  test('the address of a forgotten account is looked up while its code is still on the way', async () => {
    const invokeGetUserAccount = jest.fn(async () => ok({ mail: 'ana@correo.ec' }));
    const { dispatch, state } = open({
      signInService: { invokeRequestResetPassword: () => new Promise(() => {}) },
      registerService: { invokeGetUserAccount },
    });
    dispatch(
      account.forgotPassword({ tipoIdentificacion: 2, numeroIdentificacion: '0900000001', canalOrigenDigital: 'APP' }),
    );
    await dispatch(account.RequestMail());
    expect(invokeGetUserAccount).toHaveBeenCalledWith(2, '0900000001');
    expect(state().newPassword.mail).toBe('ana@correo.ec');
  });

  test('the typed password is forgotten as soon as the account is made', async () => {
    const { dispatch, state } = open({ registerService: { invokeRequestRegisterAccount: async () => ok(null) } });
    const typed = { pass: 'Clave123', claveIgual: 'Clave123' };
    dispatch(account.initiateRegisterTwo(typed as never));
    await dispatch(account.requestRegisterAccount({ pass: 'Clave123' } as never));
    expect(JSON.stringify(state())).not.toContain('Clave123');
  });

  test('a refused fingerprint is asked for again', async () => {
    globalThis.halboPhone = { biometrics: { kind: 'Biometrics', answers: ['cancel', 'success'] } };
    const { dispatch, state } = open({});
    await dispatch(account.initiateBiometricAuth({ biometricType: account.SettingsBiometricType.General }));
    expect(state().settings).toMatchObject({ initiated: false, error: null });
    expect(globalThis.halboPhone.biometrics?.answers).toEqual([]);
  });
});

describe('the family group', () => {
  const user = { identificacion: '0900000001' };
  const group = (answer: () => Promise<Answer>) => {
    const invokeFamilyGroup = jest.fn(async () => ok([]));
    return { invokeFamilyGroup, ...open({ familyGroupService: { invokeFamilyGroup, invokeDelFamilyGroup: answer } }) };
  };

  test('says that somebody is gone once he is, and is read again', async () => {
    const { dispatch, state, invokeFamilyGroup } = group(async () => ok(null));
    const removal = dispatch(family.delFamilyGroup('118', user));
    expect(state().familyGroup.message).toBe('');
    await removal;
    expect(state().familyGroup.message).toBe('Persona eliminada de tu grupo.');
    expect(invokeFamilyGroup).toHaveBeenCalledWith(expect.objectContaining(user));
  });

  test.each([
    ['a refusal', async () => refused, 'No se puede'],
    ['a lost connection', offline, noConnection],
  ])('claims nothing after %s', async (_, answer, error) => {
    const { dispatch, state } = group(answer);
    await dispatch(family.delFamilyGroup('118', user));
    expect(state().familyGroup).toMatchObject({ message: '', error });
  });

  test.each([
    ['keeps a relative who is in it', [{ numeroIdentificacion: '0900000019' }], '0900000019'],
    ['takes one who has left out of the filter', [], ''],
  ])('%s', async (_, relatives, filtered) => {
    const { dispatch, state } = open({ familyGroupService: { invokeFamilyGroup: async () => ok(relatives) } });
    const luis = { numeroIdentificacion: '0900000019' };
    dispatch(family.keepFilterPacience({ ...luis, familiar: luis as never }));
    await dispatch(family.familyGroup(user));
    expect(state().filterPacience.numeroIdentificacion).toBe(filtered);
  });

  const notFound = 'Persona con esa identificación no encontrada';
  test.each<[string, () => Promise<Answer>, string]>([
    ['nobody has this number', async () => ok([]), notFound],
    ['nobody has this number, written as null', async () => DtoToOneFamiliarPayload(ok(null)), notFound],
    [
      'the servers know nobody',
      () => Promise.reject(new RequestError('No existe', { ...refused, code: 404 })),
      notFound,
    ],
    [
      'the servers are broken',
      () => Promise.reject(new RequestError(refused.message, { ...refused, code: 500 })),
      'No se puede',
    ],
    ['there is no connection', offline, noConnection],
  ])('tells a patient whether %s', async (_, invokeGetFamiliar, error) => {
    const { dispatch, state } = open({ familyGroupService: { invokeGetFamiliar } });
    await dispatch(family.getFamiliar({ codigoUsuario: '1', numeroIdentificacion: '2', tipoIdentificacion: 2 }));
    expect(state().familyGroup.error).toBe(error);
  });
});

describe('agreements', () => {
  const ask = ComercialConvention('0900000001', 2, 1, 'CREDITO_SERVICIOS', 'N', 'N', '');
  const plan = { ...defaultConvention, codigoConvenio: '15', nombreConvenio: 'Plan Oro' };

  test('a patient without any books as a private one', async () => {
    const { dispatch, state } = open({ comercialInService: { invokeConvention: async () => ok([]) } });
    await dispatch(ask);
    expect(state().comercial.conventions).toEqual([defaultConvention]);
  });

  test('a refusal makes no private patient of an insured one', async () => {
    const { dispatch, state } = open({ comercialInService: { invokeConvention: async () => refused } });
    dispatch(ComercialConventionSuccess([plan]));
    await dispatch(ask);
    expect(state().comercial).toMatchObject({ conventions: [plan], error: 'No se puede' });
  });
});

describe('paying', () => {
  test.each([
    ['price', 'Reserve', 'postPriceError', postPrice({}, {})],
    ['pre-transaction', 'payment', 'preTransactionError', postCreatePreTransaction({} as never, {} as never)],
  ] as const)('a %s that nobody answered is known by one word', async (_, slice, field, request) => {
    const { dispatch, state } = open({
      reserveService: { invokePostPrice: offline },
      paymentService: { invokePostCreatePreTransaction: offline },
    });
    await dispatch(request);
    expect(state()[slice]).toMatchObject({ [field]: 'error' });
  });

  test('leaving a purchase does not give back the reservation of the last one', () => {
    const { dispatch, state } = open({});
    dispatch(saveDataBilling(null, null, 101, 'S', 1, 'C', 'N'));
    dispatch(saveDataPatient(null, 2, 'P'));
    expect(state().payment.isPayImportant).toBe('N');
  });
});

test('putting a package away is remembered until its lists are read again', async () => {
  const { dispatch, state } = open({
    promotionsService: { invokePutArchivePackage: async () => ok(null, 'Archivado') },
  });
  await dispatch(putArchivePackage({ secuenciaPaquetePaciente: 7 }, 'ARCHIVE'));
  expect(state().myPurchasedPromotions).toMatchObject({ putPromotionAction: 'ARCHIVE', successMessage: 'Archivado' });
});

describe('packages on sale', () => {
  const page = (first: number, count: number): PackageData => ({
    tienePermisoAdmin: true,
    cantidadItems: 45,
    items: Array.from({ length: count }, (_, i) => ({ codigoPaquete: first + i }) as PackageData['items'][0]),
  });
  const { availableParams, suggestedParams } = initialBuyPromotionsState;

  test('come page by page, and an empty page takes none away', async () => {
    const pages = [page(1, 20), page(21, 20), page(41, 5), null];
    const { dispatch, state } = open({
      promotionsService: { invokeGetPackages: async (asked: { page: number }) => ok(pages[asked.page - 1]) },
    });
    const seen = [];
    for (const number of [1, 2, 3, 4]) {
      await dispatch(getAvailablePackages({ ...availableParams, page: number }));
      const { available, hasMoreAvailable } = state().buyPromotions;
      seen.push([available?.items.length, available?.items.at(-1)?.codigoPaquete, hasMoreAvailable]);
    }
    expect(seen).toEqual([
      [20, 20, true],
      [40, 40, true],
      [45, 45, false],
      [45, 45, false],
    ]);
  });

  test('are suggested by threes in a row of their own, beside the whole list', async () => {
    const { dispatch, state } = open({
      promotionsService: { invokeGetPackages: async (asked: { perPage: number }) => ok(page(1, asked.perPage)) },
    });
    const asked = [3, 5].map((perPage) => dispatch(getSuggestedPackages({ ...suggestedParams, perPage })));
    await Promise.all(asked);
    const { suggestedCarousel, suggested } = state().buyPromotions;
    expect([suggestedCarousel?.items.length, suggested?.items.length]).toEqual([3, 5]);
  });
});
