import { withPatientOfGroup } from './linePatient';

test("a therapy that doesn't name its patient is its group's", () => {
  const luis = { numeroIdentificacion: '0900000019', tipoIdentificacion: 2, pacPacNumero: 1019 };
  expect(withPatientOfGroup({ idOrden: 70, tipoIdentificacion: 3 }, luis)).toMatchObject({ idOrden: 70, ...luis });
});
