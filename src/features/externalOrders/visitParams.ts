import type { VisitParams } from './data/records';

export const hasVisitParams = (params?: Partial<VisitParams>) =>
  !!params?.paramsUserSQL && !!params.dataLaboratory && !!params.dataPacient && (params.codeZone ?? '') !== '';
