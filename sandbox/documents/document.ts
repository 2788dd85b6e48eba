import type { BankContext } from '../bankRoutes';

type Document = { name: string; type: string; content: Uint8Array<ArrayBuffer> | string };

/** Answers with a file. `name` is the name under which the customer's phone stores it. */
export const sendDocument = (c: Pick<BankContext, 'body'>, { name, type, content }: Document) =>
  c.body(content, 200, { 'content-type': type, 'content-disposition': `inline; filename="${name}"` });
