export { iconLabel } from './iconLabel';
export { getIconDimensionForShapeSize, ICON_SHAPE, ICON_SIZE } from './iconSize';
export { ICON_TYPE } from './iconType';
export { SvgIcons, type SvgIconsProps } from './SvgIcons';
export { type StandaloneIconProps, standaloneIcon } from './standaloneIcon';
export { CalendarOutlineIcon, MedalIcon, PlusCircleIcon, SelectArrowIcon } from './standaloneIcons';
