import { MODALS_TYPES, type ModalType } from '../assets/modals';
import { PageSheetModal, type PageSheetModalProps } from './PageSheetModal';
import { PopupContainer, type PopupContainerProps } from './PopupContainer';

type TypedModalProps = { type?: ModalType } & PopupContainerProps & PageSheetModalProps;

/** A popup or a page sheet, with the properties of both. `withBackIcon` means something different in each. */
export const TypedModal = ({ type, ...props }: TypedModalProps) =>
  type === MODALS_TYPES.PAGE_SHEET ? <PageSheetModal {...props} /> : <PopupContainer {...props} />;
