import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { getParam } from '../../helpers/routeParams';
import { Dict } from '../../i18n';
import type { ScreenProps } from '../../runtime/routes';
import { AppColors, TrivonaImage, TrivonaView } from '../../ui';
import { BackButton } from '../screen/BackButton';

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: AppColors.black },
  picture: { flex: 1 },
});

/** Shows one picture on the whole screen. */
export function DetailView(props: ScreenProps<'DetailView'>) {
  const [{ picture, type }] = useState(() => ({
    picture: Dict.Image(getParam(props, 'data', '')),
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
