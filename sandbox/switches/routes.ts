import { Hono } from 'hono';
import type { Switches } from './switches';

/** Returns the addresses of the switches. A browser can open those that only read. */
export const switchRoutes = (switches: Switches) =>
  new Hono()
    .get('/log', (c) => c.json(switches.log(c.req.query('path'))))
    .get('/messages', (c) => c.json(switches.messages()))
    .get('/keypad', (c) => c.json(switches.keypad(c.req.query('cryptogramme') ?? '')))
    .post('/:name', async (c) => {
      const name = c.req.param('name');
      if (!Object.hasOwn(switches, name)) {
        return c.notFound();
      }
      const text = await c.req.text();
      const switchOver = switches[name as keyof Switches] as (...values: unknown[]) => unknown;
      const result = switchOver(...(text ? (JSON.parse(text) as unknown[]) : []));
      return c.json(typeof result === 'function' ? null : (result ?? null));
    });
