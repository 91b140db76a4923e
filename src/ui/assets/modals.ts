export const MODALS_TYPES = { POPUP: 'popup', PAGE_SHEET: 'pageSheet' } as const;
export const MODALS_HEADER_TYPES = { REGULAR: 'regular', SWIPEDOWN: 'swipeDown' } as const;

export type ModalType = (typeof MODALS_TYPES)[keyof typeof MODALS_TYPES];
export type ModalHeaderType = (typeof MODALS_HEADER_TYPES)[keyof typeof MODALS_HEADER_TYPES];
