export { HomeAppointments, useHomeAppointments } from './parts/HomeAppointments';
