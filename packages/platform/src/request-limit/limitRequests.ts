const LIMIT_MS = 60_000;
const READERS = ['arrayBuffer', 'blob', 'json', 'text'] as const;

/**
 * Ends each request a minute after it was sent, including the body of its answer, or when the caller aborts
 * it. Without this, a phone can wait forever. Android doesn't even report a body that was interrupted or
 * aborted.
 */
export const limitRequests = (): void => {
  const send = globalThis.fetch;
  globalThis.fetch = async (request, options = {}) => {
    const { signal, ending, answered } = startExchange(
      options.signal ?? (request as Partial<Request>).signal,
    );
    try {
      const response = await Promise.race([send(request, { ...options, signal }), ending]);
      for (const name of READERS) {
        const read = response[name].bind(response) as () => Promise<never>;
        response[name] = () => Promise.race([read(), ending]).finally(answered);
      }
      return response;
    } catch (error) {
      answered();
      throw error;
    }
  };
};

const startExchange = (callersSignal?: AbortSignal | null) => {
  const controller = new AbortController();
  let end: (reason: Error) => void = () => {};
  const ending = new Promise<never>((_resolve, reject) => {
    end = (reason) => {
      reject(reason);
      controller.abort();
    };
  });
  // If nobody is listening any more, this must not count as an unhandled rejection.
  ending.catch(() => {});

  const limit = setTimeout(() => end(new Error(`No answer after ${LIMIT_MS} ms`)), LIMIT_MS);
  const giveUp = () => end(Object.assign(new Error('The request was given up'), { name: 'AbortError' }));
  const answered = () => {
    clearTimeout(limit);
    callersSignal?.removeEventListener('abort', giveUp);
  };
  callersSignal?.addEventListener('abort', giveUp);
  if (callersSignal?.aborted) {
    giveUp();
  }
  return { signal: controller.signal, ending, answered };
};
