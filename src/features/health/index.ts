export { uploadHealthData } from './upload';
