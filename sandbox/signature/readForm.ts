/*
 * Parses the request body as form fields, whatever its Content-Type says.
 */
import type { Context } from 'hono';

export const readForm = async (c: Context) => new URLSearchParams(await c.req.text());
