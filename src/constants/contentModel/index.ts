export * from './contentSections';
