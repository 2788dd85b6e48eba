/*
 * Large spinner without props, so its users can't vary its size.
 */
import { Spinner } from '@zq/components';

export const Loader = () => <Spinner size="large" />;
