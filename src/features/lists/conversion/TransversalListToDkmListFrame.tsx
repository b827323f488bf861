/*
 * Puts the conversion's screens in the brand's theme by wrapping their stack.
 */
import type { Frame } from '@/navigation/registry';
import { ThemeProvider } from '@/theme/ThemeProvider';

export const TransversalListToDkmListFrame: Frame = ({ Stack }) => (
  <ThemeProvider theme="dkm">
    <Stack />
  </ThemeProvider>
);
