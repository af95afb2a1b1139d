import { reloadAppAsync } from 'expo';

export const restartApp = () => reloadAppAsync('The language has changed');
