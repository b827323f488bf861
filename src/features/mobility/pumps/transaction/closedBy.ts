/** An alert that is closed without any of its buttons has to lead on as well. */
export const closedBy = (leadOn: () => void) => ({
  onOverlayPress: leadOn,
  onBackButtonPress() {
    leadOn();
    return true;
  },
});
