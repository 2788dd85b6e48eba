export { ENV } from './ENV';
