// First, so that the reports cover the start too.
import './src/platform/errorReports';
import { App } from './src/app/App';
import { registerApp } from './src/platform/registerApp';

registerApp(App);
