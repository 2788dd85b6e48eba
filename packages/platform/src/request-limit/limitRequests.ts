const LIMIT_MS = 60_000;
const READERS = ['arrayBuffer', 'blob', 'json', 'text'] as const;

/**
 * A phone's client waits for an answer without end, and Android's never tells who reads a body that it broke off or was
 * given up. Here each exchange ends a minute after its sending, its body included, or with the signal of its caller.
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
  // Nobody may be reading any more.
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
