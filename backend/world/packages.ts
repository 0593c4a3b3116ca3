/*
 * Holds the health packages on offer and the purchases that patients start out with. Small
 * builders make the services, `rows` combines them with prices and texts, and `catalogue` turns
 * each row into a package with a code. A purchase finds its package by that code and carries it
 * whole, while its sequence leads to the number of its order. Validity is counted from today, so
 * the same purchases are current or expired whenever the data is created.
 */
import { today } from '@/core/dates';
import { iso } from './agenda';
import { seeded } from './world';

/**
 * The codes that `rows` lists in its second field, separated by spaces. No row writes `PM`:
 * `catalogue` adds it to the packages that have a discount.
 */
export const categories = {
  M: 'Mujeres',
  H: 'Hombres',
  A: 'Adolescentes',
  N: 'Niños',
  AM: 'Adultos Mayores',
  QZ: 'Halbo Virtual',
  PM: 'Promociones',
  O: 'Odontológicos',
};

/** Services of one kind. Each of `items` is a line of the order that a purchase creates. */
export type Service = {
  kind: 'consulta' | 'videoconsulta' | 'terapia' | 'imagenes' | 'laboratorio';
  name: string;
  items: string[];
  /** Without one there is nothing to book. */
  specialty?: number;
  preparation?: string[];
};

/**
 * A single item keeps the bare name; several are told apart by a number from 1, so three give
 * 'VIDEOCONSULTA 1' to 'VIDEOCONSULTA 3'.
 */
const numbered = (name: string, count: number) =>
  count === 1 ? [name] : Array.from({ length: count }, (_, i) => `${name} ${i + 1}`);
const visit = (name: string, specialty: number, count = 1): Service => ({
  kind: 'consulta',
  name: `CONSULTA DE ${name}`,
  items: numbered('CONSULTA PRESENCIAL', count),
  specialty,
});
const video = (name: string, specialty: number, count = 1): Service => ({
  kind: 'videoconsulta',
  name: `VIDEOCONSULTA DE ${name}`,
  items: numbered('VIDEOCONSULTA', count),
  specialty,
});
/**
 * Each session is an order line of its own: `therapy(4)` gives four, all under one service.
 */
const therapy = (count: number): Service => ({
  kind: 'terapia',
  name: 'TERAPIA FÍSICA',
  items: numbered('SESIÓN', count),
  specialty: 9,
});
/**
 * Takes the names of the studies, and each becomes an order line. They share one specialty and one
 * preparation.
 */
const imaging = (...items: string[]): Service => ({
  kind: 'imagenes',
  name: 'IMÁGENES',
  items,
  specialty: 11,
  preparation: ['VEN CON ROPA CÓMODA Y SIN OBJETOS DE METAL.', 'TRAE TUS ESTUDIOS ANTERIORES.'],
});
/**
 * Leaves out `specialty` on purpose of the type: laboratory lines have nothing to book.
 */
const laboratory = (...items: string[]): Service => ({
  kind: 'laboratorio',
  name: 'LABORATORIO',
  items,
  preparation: ['AYUNO DE 8 A 12 HORAS.', 'PUEDES TOMAR AGUA.', 'EVITA EL EJERCICIO INTENSO EL DÍA ANTERIOR.'],
});

/**
 * This and the next four are shared: several packages hold the same object, so a change to one
 * shows in each package that uses it.
 */
const general = visit('MEDICINA GENERAL', 4);
const cardiology = visit('CARDIOLOGÍA', 1);
const paediatrics = visit('PEDIATRÍA', 8);
const dentistry = visit('ODONTOLOGÍA', 6);
const blood = laboratory('BIOMETRÍA HEMÁTICA', 'GLUCOSA', 'PERFIL LIPÍDICO');

/**
 * The services come last as a rest element, so a row can have any number of them after its five
 * fixed fields.
 */
type Row = [
  name: string,
  categories: string,
  price: number,
  discount: number,
  description: string,
  ...services: Service[],
];
// A package's code is its place here, and names its picture.
const rows: Row[] = [
  [
    'CHEQUEO INTEGRAL MUJER',
    'M',
    150,
    20,
    'Tu control anual completo, en un solo plan.',
    visit('GINECOLOGÍA', 3),
    video('NUTRICIÓN', 5),
    blood,
    imaging('ECOGRAFÍA MAMARIA'),
  ],
  ['CHEQUEO INTEGRAL HOMBRE', 'H', 130, 15, 'Conoce cómo está tu salud y actúa a tiempo.', general, blood],
  ['CORAZÓN SANO', 'M H AM', 120, 25, 'Cuida tu corazón con un especialista.', cardiology, blood],
  ['NIÑO SANO', 'N', 80, 10, 'Acompaña su crecimiento con un pediatra.', paediatrics, video('PEDIATRÍA', 8)],
  ['LIMPIEZA DENTAL', 'O', 45, 0, 'Revisión y limpieza para una sonrisa sana.', dentistry],
  [
    'NUTRICIÓN EN LÍNEA',
    'QZ M H',
    72,
    12.5,
    'Un plan de alimentación a tu medida, desde casa.',
    video('NUTRICIÓN', 5, 3),
  ],
  ['ESPALDA SIN DOLOR', 'M H AM', 110, 0, 'Vuelve a moverte sin molestias.', general, therapy(4)],
  ['PIEL SANA', 'M H A', 60, 0, 'Revisa tus lunares y protege tu piel del sol.', visit('DERMATOLOGÍA', 2)],
  ['REGRESO A CLASES', 'N A', 70, 30, 'El chequeo que pide el colegio.', paediatrics, laboratory('BIOMETRÍA HEMÁTICA')],
  ['ADULTO MAYOR ACTIVO', 'AM', 160, 20, 'Para disfrutar cada día con energía.', general, cardiology, therapy(2)],
  [
    'CONTROL DE DIABETES',
    'AM',
    85,
    0,
    'Mantén tu azúcar bajo control.',
    general,
    laboratory('GLUCOSA', 'HEMOGLOBINA GLICOSILADA'),
  ],
  [
    'CONTROL PRENATAL',
    'M',
    190,
    0,
    'Te acompañamos durante tu embarazo.',
    visit('GINECOLOGÍA', 3, 3),
    imaging('ECOGRAFÍA OBSTÉTRICA'),
  ],
  ['SONRISA DENTAL INFANTIL', 'O N', 40, 10, 'Su primera visita al dentista.', dentistry],
  ['MÉDICO A UN TOQUE', 'QZ', 50, 0, 'Habla con un médico sin salir de casa.', video('MEDICINA GENERAL', 4, 2)],
  [
    'HUESOS FUERTES',
    'M AM',
    175,
    0,
    'Previene fracturas y fortalece tus huesos.',
    visit('TRAUMATOLOGÍA', 10, 2),
    therapy(3),
    laboratory('CALCIO', 'VITAMINA D'),
  ],
  ['PERFIL TIROIDEO', 'M', 55, 0, 'Revisa cómo trabaja tu tiroides.', laboratory('TSH', 'T4 LIBRE')],
  ['CHEQUEO DEL DEPORTISTA', 'H A', 95, 0, 'Entrena con la tranquilidad de estar bien.', cardiology, therapy(1)],
  ['ADOLESCENTE SALUDABLE', 'A', 65, 0, 'Un espacio para sus dudas y su salud.', general, video('NUTRICIÓN', 5)],
  [
    'OÍDO Y GARGANTA INFANTIL',
    'N',
    58,
    0,
    'Para los resfriados que siempre vuelven.',
    visit('OTORRINOLARINGOLOGÍA PEDIÁTRICA', 7),
  ],
  ['CONTROL DE PRESIÓN', 'AM QZ', 75, 0, 'Seguimiento de tu presión arterial.', cardiology, video('CARDIOLOGÍA', 1)],
  ['PULMONES SANOS', 'AM', 68, 0, 'Respira con tranquilidad.', general, imaging('RAYOS X DE TÓRAX')],
  ['BLANQUEAMIENTO DENTAL', 'O', 140, 35, 'Dientes más blancos en dos visitas.', visit('ODONTOLOGÍA', 6, 2)],
  ['CHEQUEO DEL VIAJERO', 'QZ', 48, 0, 'Consejos y exámenes antes de tu viaje.', video('MEDICINA GENERAL', 4)],
  ['CHEQUEO BÁSICO', 'H', 39.99, 0, 'Lo esencial, al mejor precio.', general],
];

/**
 * Codes count from 1 in the order of the rows, so a row inserted in the middle renumbers those
 * after it, and the purchases below would point to other packages. 'NUTRICIÓN EN LÍNEA', the sixth
 * row, gets code 6 and, through its discount of 12.5, the categories QZ, M, H and PM.
 */
export const catalogue = rows.map(([name, codes, price, discount, description, ...services], index) => ({
  code: index + 1,
  name,
  categories: [...codes.split(' '), ...(discount ? ['PM'] : [])],
  price,
  discount,
  description,
  services,
}));
export type Package = (typeof catalogue)[number];
/**
 * Accepts the code as a number or as text, so '15' finds package 15. An unknown code or one that
 * is no number gives undefined.
 */
export const packageOf = (code: unknown) => catalogue.find((one) => one.code === Number(code));

export type Purchase = {
  /**
   * Has to differ between purchases, because the order number is derived from it: 801 gives order
   * 80801.
   */
  sequence: number;
  /**
   * The entry of the catalogue itself, not a copy with the terms at the time of purchase.
   */
  offer: Package;
  patient: string;
  /** The last day on which it can be used, as "2026-01-31". */
  validUntil: string;
  /**
   * Separate from the validity: purchase 804 ran out ten days ago and is still not archived.
   */
  archived: boolean;
  /** Lines that were used without an appointment of this world. */
  used: number[];
};

/** An appointment belongs to a line of a purchase by this order number and the number of the line. */
export const orderOf = ({ sequence }: Purchase) => 80_000 + sequence;

/**
 * The code must exist in the catalogue; the `!` only quiets the type check, and an unknown code
 * would leave `offer` undefined. Negative `daysLeft` makes a purchase that has already expired.
 * `rest` is spread last, so it overrides the defaults.
 */
export const purchase = (
  sequence: number,
  code: number,
  patient: string,
  daysLeft: number,
  rest: Partial<Purchase> = {},
): Purchase => ({
  sequence,
  offer: packageOf(code)!,
  patient,
  validUntil: iso(today().add(daysLeft, 'day')),
  archived: false,
  used: [],
  ...rest,
});

const [ana, luis] = ['0900000001', '0900000019'];
/** The newest first. */
export const purchasesOf = seeded(() => [
  purchase(801, 1, ana, 150),
  purchase(802, 15, ana, 90, { used: [3, 6, 7] }),
  purchase(803, 4, luis, 60),
  purchase(804, 8, ana, -10),
  purchase(805, 16, ana, 30, { used: [1, 2] }),
  purchase(806, 23, ana, -200, { archived: true }),
]);
