import type { ComponentType } from 'react';

const Nothing = () => null;
let UsableQRCodeView: ComponentType = Nothing;

/** The start of the app hands in the loyalty card's code: customers in a store need it whatever is closed. */
export function provideUsableQRCodeView(View: ComponentType): void {
  UsableQRCodeView = View;
}

export const UsableQRCode = () => <UsableQRCodeView />;
