import type { BankContext } from '../bankRoutes';

type Document = { name: string; type: string; content: Uint8Array<ArrayBuffer> | string };

/** Answers with a file, under the name that the customer's phone gives it. */
export const sendDocument = (c: Pick<BankContext, 'body'>, { name, type, content }: Document) =>
  c.body(content, 200, { 'content-type': type, 'content-disposition': `inline; filename="${name}"` });
