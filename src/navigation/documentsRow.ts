import { Routes } from './routes';
import { sitePage } from './webPages';

/** The customer's documents open in the stack where they were asked for. */
export const documentsRow = sitePage(Routes.Documents, 'Documents', 'documents');
