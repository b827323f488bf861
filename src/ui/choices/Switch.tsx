/*
 * Passes on React Native's own switch together with its props.
 */
import type { ComponentProps } from 'react';
import { Switch as NativeSwitch } from 'react-native';

export type SwitchProps = ComponentProps<typeof NativeSwitch>;

export const Switch = NativeSwitch;
