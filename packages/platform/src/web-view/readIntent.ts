type Intent = {
  /** Address that another application opens. */
  link?: string;
  /**
   * Page to show if no application opens the address: the one that is named, or the application's page in the
   * store.
   */
  page?: string;
};

/**
 * Parses an address with which pages for Android name another application. Only browsers understand it:
 * "intent://sign/4#Intent;scheme=partner;package=com.partner;end" means "partner://sign/4".
 */
export const readIntent = (url: string): Intent | undefined => {
  const [, place, text] = /^intent:([^#]*)#Intent;(.*)$/is.exec(url) ?? [];
  if (text === undefined) {
    return undefined;
  }
  const { scheme, package: id, 'S.browser_fallback_url': page } = readFields(text);
  return {
    link: scheme && `${scheme}:${place}`,
    page: /^https?:/i.test(page ?? '') ? page : id && `market://details?id=${id}`,
  };
};

const readFields = (text: string): Partial<Record<string, string>> =>
  Object.fromEntries(
    text.split(';').map((field) => {
      const [name, ...value] = field.split('=');
      return [name, decode(value.join('='))];
    }),
  );

const decode = (text: string): string => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};
