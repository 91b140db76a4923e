export { RefreshControl as TrivonaRefreshControl } from 'react-native';
