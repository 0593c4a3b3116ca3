export type LocationsParams = { cercanos: string; longitudUbicacion: number; latitudUbicacion: number };
export type MedicalCenter = { nombreSucursal: string | null; latitud: string | null; longitud: string | null };
