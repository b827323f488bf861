/** How the customer changed a quantity; analytics wants to know. */
export type ChangeMethod =
  | 'click: button'
  | 'click: +/-'
  | 'input: typed'
  | 'click: promotion button';
