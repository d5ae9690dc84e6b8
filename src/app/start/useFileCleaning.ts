import { useEffect } from 'react';
import { persistor, store } from '@/store/store';
import { cleanFiles } from './cleanFiles';

export const useFileCleaning = () => useEffect(() => cleanFiles({ store, persistor }), []);
