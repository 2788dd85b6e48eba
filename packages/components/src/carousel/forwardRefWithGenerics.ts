import { forwardRef, type ReactNode, type Ref, type RefAttributes } from 'react';

/** `forwardRef` for components that are generic, such as a list in its items. */
export const forwardRefWithGenerics = forwardRef as <Handle, Props>(
  render: (props: Props, ref: Ref<Handle>) => ReactNode,
) => (props: Props & RefAttributes<Handle>) => ReactNode;
