/*
 * Gives the medicines of a prescription, looked up by the exact name of its order line.
 */
import type { Line } from './treatments';

const medicine = (
  denominacion: string,
  concentracion: string,
  cantidad: number,
  formaFarmaceutica: string,
  indicaciones: string | null,
) => ({ denominacion, concentracion, formaFarmaceutica, cantidad, indicaciones });

/**
 * The answer for a name that has no entry below. Callers get this very array, not a copy, so
 * changing it would alter later answers too.
 */
const usual = [
  medicine('PARACETAMOL', '500 MG', 12, 'TABLETAS', 'UNA TABLETA CADA 8 HORAS POR 4 DÍAS'),
  medicine('OMEPRAZOL', '20 MG', 14, 'CÁPSULAS', 'UNA CÁPSULA EN AYUNAS POR 14 DÍAS'),
];

const byPrescription: Record<string, typeof usual> = {
  'RECETA DE VITAMINAS': [
    medicine('ÁCIDO FÓLICO', '1 MG', 30, 'TABLETAS', 'UNA TABLETA CADA MAÑANA POR 30 DÍAS'),
    medicine('HIERRO POLIMALTOSADO', '100 MG', 30, 'COMPRIMIDOS', 'UN COMPRIMIDO DESPUÉS DEL ALMUERZO'),
    medicine('VITAMINA D3', '2000 UI', 1, 'FRASCO', null),
  ],
  'RECETA DE ANALGÉSICOS': [medicine('IBUPROFENO', '400 MG', 15, 'TABLETAS', 'UNA TABLETA CADA 8 HORAS CON COMIDA')],
  'RECETA DE ANTIBIÓTICOS': [medicine('AMOXICILINA', '500 MG', 21, 'CÁPSULAS', 'UNA CÁPSULA CADA 8 HORAS POR 7 DÍAS')],
  'RECETA PEDIÁTRICA': [medicine('LORATADINA', '5 MG/5 ML', 1, 'JARABE', 'UNA CUCHARADITA CADA NOCHE POR 10 DÍAS')],
  // Written by hand: the pharmacy has not entered its medicines.
  'RECETA PARA LA TOS': [],
};

/**
 * `??` falls back only when the name has no entry. The empty list of 'RECETA PARA LA TOS'
 * therefore stays empty instead of becoming the usual two medicines.
 */
export const medicinesOf = (prescription: Pick<Line, 'name'>) => byPrescription[prescription.name] ?? usual;
