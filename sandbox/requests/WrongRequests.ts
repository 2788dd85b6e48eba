/** Reports what the application sends and the bank refuses. Otherwise, only the real bank would notice. */
export class WrongRequests {
  private expected: string[] = [];

  constructor(private readonly write: (sentence: string) => void) {}

  expect = (path: string) => {
    this.expected.push(path);
  };

  report({ method, path }: { method: string; path: string }, fault: string) {
    if (!this.expected.some((end) => path.endsWith(end))) {
      this.write(`The bank refuses ${method} ${path}: ${fault}.`);
    }
  }

  clear() {
    this.expected = [];
  }
}
