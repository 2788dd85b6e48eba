export { LastOperations } from './LastOperations';
export { LastOperationsLoading } from './LastOperationsLoading';
export { LastOperationsSuccess } from './LastOperationsSuccess';
