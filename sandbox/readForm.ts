import type { HonoRequest } from 'hono';

/** What a request carries in its body, form-encoded. */
export const readForm = async (request: HonoRequest) => new URLSearchParams(await request.text());
