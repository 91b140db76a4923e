/** The exercises of the day. */
export const WorkoutsListModal = () => null;
