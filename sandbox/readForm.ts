import type { HonoRequest } from 'hono';

/** Returns the fields of a form that a request carries in its body. */
export const readForm = async (request: HonoRequest) => new URLSearchParams(await request.text());
