import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { getParam } from '../../helpers/routeParams';
import { Dict } from '../../i18n';
import { AppColors, type PictureSource, TrivonaImage, TrivonaView } from '../../ui';
import { BackButton } from '../screen/BackButton';
import type { PageScreenProps } from './Browser';

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: AppColors.black },
  picture: { flex: 1 },
});

export interface DetailViewParams {
  /** An address, a path on the content host or a built-in picture. */
  data?: PictureSource | string;
  /** Only an "image" is shown, which is the usual type. */
  type?: string;
}

/** Shows one picture on the whole screen. */
export function DetailView(props: PageScreenProps<DetailViewParams>) {
  const [{ picture, type }] = useState(() => ({
    picture: Dict.Image(getParam<PictureSource | string>(props, 'data', '')),
    type: getParam(props, 'type', 'image'),
  }));
  return (
    <TrivonaView style={styles.root}>
      <BackButton navigation={props.navigation} color={AppColors.semiBlack} />
      {type === 'image' && (
        <TrivonaImage
          testID="picture"
          source={typeof picture === 'string' ? { uri: picture } : picture}
          resizeMode="contain"
          style={styles.picture}
        />
      )}
    </TrivonaView>
  );
}
