export const APP_TITLE = 'Rivazuru';
