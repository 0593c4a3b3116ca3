import { rounded } from '@/core/amounts';
import { readDay, today, writeDay } from '@/core/dates';
import { Constant } from '@/core/settings';
import { type ApiRequest, done, type Endpoints, refuse } from '../server/api';
import { clock, doctorOf, iso, specialtyOf } from '../world/agenda';
import { isOver } from '../world/attentions';
import { sells } from '../world/billing';
import {
  catalogue,
  categories,
  orderOf,
  type Package,
  type Purchase,
  packageOf,
  purchase,
  purchasesOf,
  type Service,
} from '../world/packages';
import {
  type Appointment,
  ageOf,
  fullName,
  manages,
  type Person,
  patientOf,
  personOf,
  type World,
} from '../world/world';

type Query = ApiRequest['query'];

const picture = (name: string) => `/outside/imagenes/${name}.png`;
const discountOf = ({ price, discount }: Package) => rounded((price * discount) / 100);
const isExpired = ({ validUntil }: Purchase) => validUntil < iso(today());

const contentsOf = ({ services }: Package) =>
  services.map(({ name, items }) => ({
    nombreServicio: name,
    detalles: items.map((nombreComercial) => ({ nombreComercial })),
  }));

const packageRecord = (offer: Package, patient: Person, bought?: Purchase) => ({
  codigoEmpresaPaquete: 1,
  codigoPaquete: offer.code,
  nombrePaquete: offer.name,
  // The last one has no picture, for which the app has a drawing.
  urlImagen: offer === catalogue.at(-1) ? null : picture(`paquete-${offer.code}`),
  urlImagenTam2: null,
  descripcionPaquete: offer.description,
  idPaciente: Number(patient.numeroPaciente),
  nombrePaciente: fullName(patient).toUpperCase(),
  fechaCaducidad: bought ? writeDay(readDay(bought.validUntil)!) : null,
  esCaducada: bought ? isExpired(bought) : null,
  valorAnteriorPaquete: offer.price,
  porcentajeDescuento: offer.discount || null,
  valorTotalPaquete: rounded(offer.price - discountOf(offer)),
  secuenciaPaquetePaciente: bought?.sequence ?? null,
  nombreComercialPaquete: offer.name,
  esArchivado: !!bought?.archived,
  detallePromocion: contentsOf(offer),
});

const reservationRecord = (one: Appointment) => {
  const { centre, nombreMedico } = doctorOf(one.codigoMedico);
  const { codigoPais, codigoProvincia, codigoCiudad } = centre.city;
  return {
    codigoReserva: one.codigoReserva,
    estadoReserva: isOver(one) ? 'ATE' : 'ING',
    fechaReserva: writeDay(readDay(one.day)!),
    horaReserva: clock(one.from),
    idTeleconsulta: one.online ? `/outside/videoconsulta/${one.codigoReserva}` : null,
    codigoMedicoReserva: one.codigoMedico,
    nombreMedicoReserva: nombreMedico,
    habilitaBotonCambio: isOver(one) ? 'N' : 'S',
    nombreSucursal: one.online ? 'VIRTUAL' : centre.nombreSucursal,
    codigoSucursal: centre.codigoSucursal,
    esEmbarazada: one.esEmbarazada ?? 'N',
    secuenciaTransaccion: one.codigoReserva,
    idPais: codigoPais,
    idProvincia: codigoProvincia,
    idCiudad: codigoCiudad,
    idCiudadCompuesto: `${codigoPais}-${codigoProvincia}-${codigoCiudad}`,
  };
};

const itemRecord = (world: World, bought: Purchase, nombreDetalle: string, lineaDetalle: number) => {
  const numeroOrden = orderOf(bought);
  const booked = world.appointments.find(
    (one) => Number(one.numeroOrden) === numeroOrden && Number(one.lineaDetalle) === lineaDetalle,
  );
  const used = bought.used.includes(lineaDetalle) || (!!booked && isOver(booked));
  const unbooked = isExpired(bought) ? 'Caducado' : 'Disponible';
  return {
    nombreDetalle,
    cantidad: 1,
    estado: used ? 'Atendida' : booked ? 'Agendada' : unbooked,
    numeroOrden,
    lineaDetalleOrden: lineaDetalle,
    codigoEmpresaOrden: 1,
    itemPaquete: { numeroOrden, lineaDetalle },
    detalleReserva: booked ? reservationRecord(booked) : null,
  };
};

const kinds: Record<Service['kind'], [tipoServicio: string, tipoAgenda: string | null]> = {
  consulta: ['CONSULTA', 'CONSULTA_MEDICA'],
  videoconsulta: ['CONSULTA', 'CONSULTA_MEDICA'],
  terapia: ['TERAPIA', 'TERAPIA_FISICA'],
  imagenes: ['IMAGENES', 'IMAGENES'],
  laboratorio: ['LABORATORIO', null],
};

const groupsOf = (world: World, bought: Purchase) => {
  let line = 0;
  const groups = bought.offer.services.map(({ kind, name, items, specialty: code, preparation }) => {
    const detalles = items.map((item) => itemRecord(world, bought, item, ++line));
    const used = detalles.filter((one) => one.estado === 'Atendida').length;
    const online = kind === 'videoconsulta';
    const specialty = specialtyOf(code);
    const service = specialty?.modalidadPrestacionAgenda[online ? 'online' : 'presencial'];
    const [tipoServicio, tipoAgenda] = kinds[kind];
    return {
      nombreAgrupacion: name,
      codigoServicio: service?.codigoServicio ?? 30,
      nombreServicio: name,
      tipoServicio,
      tipoCard: tipoAgenda ? 'AGENDA' : 'LAB',
      tipoAgenda,
      codigoPrestacion: service?.codigoPrestacion ?? 3000,
      nombrePrestacion: service?.nombrePrestacion ?? name,
      nombreDetallePromocion: name,
      cantidad: `${used} de ${items.length}`,
      urlImagenTipoServicio: picture(`servicio-${kind}`),
      verResultados: !!preparation && used > 0,
      esAgendable: !!service && !isExpired(bought) && used < items.length,
      codigoEspecialidad: specialty?.codigoEspecialidad ?? null,
      nombreEspecialidad: specialty?.nombreEspecialidad ?? null,
      esOnline: online ? 'S' : 'N',
      cantidadMaximaAgenda: 1,
      preparacionPrevia: preparation?.map((valor) => ({ valor })) ?? null,
      detalles,
    };
  });
  const realizados = groups.filter((group) => group.detalles.every((one) => one.estado === 'Atendida'));
  return { pendientes: groups.filter((group) => !realizados.includes(group)), realizados };
};

const listOf = (world: World, bought: Purchase) => {
  if (bought.archived) return 'ARCHIVADAS';
  return groupsOf(world, bought).pendientes.length ? 'ASIGNADO' : 'REALIZADAS';
};

const categoryOf = (person: Person) => {
  const age = Number(ageOf(person));
  if (age < 18) return age < 12 ? 'N' : 'A';
  if (age >= 65) return 'AM';
  return person.genero === 'F' ? 'M' : 'H';
};

/** For patients the network has seen: what fits their age and isn't theirs yet. Each one's best offer comes first. */
const suggestions = (world: World, patients: Person[]) =>
  patients
    .filter((patient) => world.appointments.some((one) => one.patient === patient.numeroIdentificacion))
    .flatMap((patient) => {
      const owned = purchasesOf(world).filter((one) => one.patient === patient.numeroIdentificacion && !isExpired(one));
      return catalogue
        .filter((offer) => offer.categories.includes(categoryOf(patient)) && !owned.some((one) => one.offer === offer))
        .map((offer, rank) => ({ rank, record: packageRecord(offer, patient) }));
    })
    .sort((a, b) => a.rank - b.rank)
    .map(({ record }) => record);

const onSale = ({ categoria, buscarPorPromocion = '' }: Query) =>
  catalogue
    .filter((offer) => !categoria || categoria.split(',').some((code) => offer.categories.includes(code)))
    .filter((offer) => offer.name.includes(buscarPorPromocion.trim().toUpperCase()));

const matching = (world: World, query: Query, user: Person, patients: Person[]) => {
  if (query.tipoFiltro === 'POR_ASIGNAR') return onSale(query).map((offer) => packageRecord(offer, user));
  if (query.tipoFiltro === 'SUGERIDOS') {
    return suggestions(
      world,
      patients.filter((one) => manages(world, user.numeroIdentificacion, one.numeroIdentificacion)),
    );
  }
  return purchasesOf(world).flatMap((bought) => {
    const patient = patients.find((one) => one.numeroIdentificacion === bought.patient);
    return patient && listOf(world, bought) === query.tipoFiltro ? packageRecord(bought.offer, patient, bought) : [];
  });
};

const purchaseOf = (world: World, sequence: unknown) =>
  purchasesOf(world).find((one) => one.sequence === Number(sequence)) ?? refuse(404, 'No encontramos esta promoción.');

sells('PAQUETE', (world, body) => {
  const patient = (patientOf(world, body.idPaciente) ?? refuse(404, 'No encontramos al paciente.'))
    .numeroIdentificacion;
  const offer = packageOf(body.paquete?.codigoPaquete) ?? refuse(404, 'Esta promoción ya no está disponible.');
  return {
    patient,
    items: [{ name: offer.name, price: offer.price, discount: discountOf(offer) }],
    onPaid: () => purchasesOf(world).unshift(purchase(++world.issued, offer.code, patient, 180)),
  };
});

export const packages = {
  'GET comercial/paquetes': (world, { query }) => {
    const user = patientOf(world, query.idPaciente) ?? refuse(404, 'No encontramos al paciente.');
    const relatives = world.relations.filter((one) => one.usuario === user.numeroIdentificacion);
    const family = [user, ...relatives.flatMap((one) => personOf(world, one.persona) ?? [])];
    const filtered = patientOf(world, query.idPacienteFiltrar);
    const all = matching(world, query, user, filtered ? family.filter((one) => one === filtered) : family);
    const perPage = Number(query.perPage) || all.length;
    const first = ((Number(query.page) || 1) - 1) * perPage;
    return {
      tienePermisoAdmin: manages(world, user.numeroIdentificacion, (filtered ?? user).numeroIdentificacion),
      cantidadItems: all.length,
      items: all.slice(first, first + perPage),
    };
  },
  'GET comercial/detallePaquete': (world, { query }) => {
    const bought = query.secuenciaPaquetePaciente ? purchaseOf(world, query.secuenciaPaquetePaciente) : null;
    const offer =
      bought?.offer ?? packageOf(query.codigoPaquete) ?? refuse(404, 'Esta promoción ya no está disponible.');
    return {
      numeroContactCenter: Constant.contactCentre,
      ...(bought && groupsOf(world, bought)),
      detallePromocion: contentsOf(offer),
    };
  },
  'GET comercial/categoriasPaquete': () =>
    Object.entries(categories).map(([nemonicoCategoria, nombreCategoria]) => {
      const icon = picture(`categoria-${nemonicoCategoria.toLowerCase()}`);
      return { nombreCategoria, nemonicoCategoria, urlImagenCategoria: icon, urlImagenCategoriaSel: icon };
    }),
  'PUT comercial/paqueteArchivar/:sequence': (world, { path }) => {
    const bought = purchaseOf(world, path.sequence);
    // The commercial service tells this refusal with status 200.
    if (!isExpired(bought)) {
      return Response.json({ code: 200, success: false, message: 'Solo puedes archivar promociones caducadas.' });
    }
    bought.archived = !bought.archived;
    return done(bought.archived ? 'Promoción archivada.' : 'Promoción desarchivada.');
  },
} satisfies Endpoints;
