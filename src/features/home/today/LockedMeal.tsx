import { useNavigation } from '@react-navigation/native';
import { shallowEqual, useSelector } from 'react-redux';
import { services } from '../../../runtime/services';
import { MealTask, wordsOf } from './MealTask';
import { isPlanPrepared, mealOfNow } from './mealOfDay';
import { useToday } from './useToday';

function readNow() {
  const meal = mealOfNow();
  return meal && wordsOf(meal);
}

/** Shows a sample of the meal plan to users without a membership. */
export function LockedMeal() {
  const navigation = useNavigation();
  const meal = useToday(readNow, shallowEqual);
  const isPrepared = useSelector(isPlanPrepared);
  if (isPrepared && !meal) return null;
  const open = () => {
    services.FacebookManager.event('viewmeal', { type: 'checklistsample' });
    navigation.navigate('Nutrations');
  };
  return <MealTask isLocked meal={isPrepared ? meal : undefined} onPress={open} />;
}
