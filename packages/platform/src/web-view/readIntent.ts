type Intent = {
  /** What another application answers to. */
  link?: string;
  /** The page to show where nobody does: the one that is named, or that of the application in the store. */
  page?: string;
};

/**
 * Pages that are written for Android name another application by an address of their own kind, which only browsers can
 * read: "intent://sign/4#Intent;scheme=partner;package=com.partner;end" stands for "partner://sign/4".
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
