import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { type Answer, RequestError } from '@/core/answer';
import { getUserAccount } from './account/actions';
import { deleteAppointment, postChangeOfAppointmentModality } from './appointments/actions';
import { DeliveryLaboratory, DeliveryPharmacy } from './delivery/homeServices';
import { LaboratoryTreatment } from './delivery/laboratoryTreatment';
import { delFamilyGroup } from './family/actions';
import { type Action, runner, type Settled } from './kit';
import { putArchivePackage } from './packages/actions';
import { UpdateMedicalRecipe } from './prescriptions/actions';
import { KYUDelete } from './priority/actions';
import { MedicalRecordSolicitude } from './results/medicalRecord';
import { effects, rootReducer } from './root';
import { MyTreatmentDetailsAsPerformed } from './treatments/actions';

/** Sends a request to servers that give this one answer to everything. */
const ask = async (action: Action, head: Partial<Answer>) => {
  const answer = { code: 200, success: true, message: 'Dicho', data: null, ...head };
  const call = async () => {
    if (answer.success || answer.code < 300) return answer;
    throw new RequestError(answer.message, answer);
  };
  const service = new Proxy({}, { get: () => call });
  const services = new Proxy({}, { get: () => service });
  const store = createStore(rootReducer, applyMiddleware(runner(effects, services as never) as never));
  const { error } = (await store.dispatch(action)) as Settled;
  return { failed: !!error, state: store.getState() };
};

const any = {} as never;
test.each<[string, Action]>([
  ['medicines at home', DeliveryPharmacy(any)],
  ['the laboratory at home', DeliveryLaboratory(any)],
  ["the laboratory at home for a treatment's line", LaboratoryTreatment(any)],
  ['a copy of the medical record', MedicalRecordSolicitude(any)],
  ['archiving a package', putArchivePackage(any, any)],
  ['a prescription bought elsewhere', UpdateMedicalRecipe(any)],
  ["a treatment's line done elsewhere", MyTreatmentDetailsAsPerformed(any, any)],
  ['deleting an admission', KYUDelete('1')],
  ['deleting an appointment', deleteAppointment(1, null)],
  ['the change to virtual', postChangeOfAppointmentModality(1, null)],
  ['removing a relative', delFamilyGroup('1', any)],
])('%s succeeds under code 201, but not with a refusal or a request for a newer app', async (_, action) => {
  expect((await ask(action, { code: 201, success: true })).failed).toBe(false);
  for (const [code, success] of [
    [201, false],
    [203, true],
    [205, true],
    [400, true],
  ] as const)
    expect([code, (await ask(action, { code, success })).failed]).toEqual([code, true]);
});

test.each([
  [{ code: 200, success: false }, 'N'],
  [{ code: 201, success: false }, 'N'],
  [{ code: 404, success: false }, 'N'],
  [{ code: 200, success: false, data: { mail: 'ana@correo.ec' } }, 'S'],
  [{ code: 500, success: false }, null],
])('after the look-up %j an account exists: %s', async (answer, userExists) => {
  expect((await ask(getUserAccount(any), answer)).state.register).toMatchObject({ userExists });
});
