export type { Picture } from '../../platform/drawPicture';
export { ImagePermissionModal, type ImagePermissionModalHandle } from './ImagePermissionModal';
export * from './pictureOptions';
