import { useEffect } from 'react';
import { Platform } from 'react-native';
import { followIncomingLinks } from '@/platform/systemLinks';
import { openAppLink } from './linkTo';

/** On phones the container follows links by itself; in browsers it reads nothing but the address. */
export const useIncomingLinks = () =>
  useEffect(() => (Platform.OS === 'web' ? followIncomingLinks(openAppLink) : undefined), []);
