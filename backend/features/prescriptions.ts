import { type Endpoints, refuse } from '../server/api';
import { medicinesOf } from '../world/medicines';
import { lineOfOrder } from '../world/treatments';

export const prescriptions = {
  'GET recetas/detallereceta': (world, { query }) => {
    const line = lineOfOrder(world, query.codigoReceta, 1)?.line;
    return line?.kind === 'prescription' ? medicinesOf(line) : refuse(404, 'No encontramos esta receta.');
  },
} satisfies Endpoints;
