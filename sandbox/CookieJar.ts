/** The cookies of one device, for a bank that is called without a network. */
export class CookieJar {
  private readonly cookies = new Map<string, string>();

  getAll(): Record<string, string> {
    return Object.fromEntries(this.cookies);
  }

  set(name: string, value: string) {
    this.cookies.set(name, value);
  }

  clear(name?: string) {
    if (name === undefined) {
      this.cookies.clear();
    } else {
      this.cookies.delete(name);
    }
  }

  /** Value of the request header. */
  toHeader(): string {
    return [...this.cookies].map(([name, value]) => `${name}=${value}`).join('; ');
  }

  keep(response: Response) {
    response.headers.getSetCookie().forEach((line) => {
      const [pair = '', ...attributes] = line.split(';');
      const [name = '', value = ''] = pair.split('=', 2);
      if (attributes.some((attribute) => attribute.trim().toLowerCase() === 'max-age=0')) {
        this.clear(name.trim());
      } else {
        this.set(name.trim(), value.trim());
      }
    });
  }
}
