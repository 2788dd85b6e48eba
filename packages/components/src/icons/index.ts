export { Icon, type IconProps, type IconSource, type Picture } from './Icon';
export { type IconName } from './findIcon';
