import { MODALS_TYPES, type ModalType } from '../assets/modals';
import { PageSheetModal, type PageSheetModalProps } from './PageSheetModal';
import { PopupContainer, type PopupContainerProps } from './PopupContainer';

type TypedModalProps = { type?: ModalType } & PopupContainerProps & PageSheetModalProps;

/** The popup or the sheet, with the inputs of either. `withBackIcon` means something else in each. */
export const TypedModal = ({ type, ...props }: TypedModalProps) =>
  type === MODALS_TYPES.PAGE_SHEET ? <PageSheetModal {...props} /> : <PopupContainer {...props} />;
