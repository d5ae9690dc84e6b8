export { em } from '@/helpers/em';
export { colour } from './colour';
export { pallette } from './pallette';
export { Styles } from './Styles';
export { styleVariables } from './styleVariables';
