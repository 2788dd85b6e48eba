/**
 * Script that shows the answer to a form in the page if the form asks for a new window. Android would show this
 * answer nowhere, and an iPhone would request it without the fields of the form. The page's own listeners run
 * first, because they can still change the form.
 */
export const SHOW_ANSWERS_IN_PAGE = `{
  const stay = (element, attribute) => {
    if (element && /^_blank$/i.test(element.getAttribute(attribute))) element.setAttribute(attribute, '_self');
  };
  addEventListener('submit', ({ target, submitter }) => {
    stay(target, 'target');
    stay(submitter, 'formtarget');
  });
}
`;
