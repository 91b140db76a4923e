import type { Notice } from '../../api/records';
import { NotificationCardParts } from '../../widgets/notices';

/** The notice's own picture or sign, or else the one of its kind. */
export const NoticePicture = ({ notice: { icon, type, count } }: { notice: Notice }) => (
  <NotificationCardParts.Image type={icon ? 'regular' : type} icon={icon} count={count} />
);
