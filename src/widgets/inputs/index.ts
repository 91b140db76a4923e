export { AdvancedWorkoutTools } from './AdvancedWorkoutTools';
export { Bubble } from './Bubble';
export { bodyFatPictures } from './bodyFat';
export { ChoiceBadge } from './ChoiceBadge';
export { ChoicesList, type ChosenCard } from './ChoicesList';
export { DayCountPicker } from './DayCountPicker';
export { type BodyPicture, ImagesSlider } from './ImagesSlider';
export { LevelSlider, type LevelSliderProps, levelText } from './LevelSlider';
export { type MealProgram, MealsOptions } from './MealsOptions';
export { NumberWheel } from './NumberWheel';
export { Pill } from './Pill';
export { placeName, placeQuestion, QuizTrainingPlace } from './QuizTrainingPlace';
export { goalNames, goalQuestion, QuizUserTarget } from './QuizUserTarget';
export { QuizWeekDays } from './QuizWeekDays';
export { RamadanNutritionConfirmation } from './RamadanNutritionConfirmation';
export { SelectionCard } from './SelectionCard';
export { SendButton } from './SendButton';
export { trainingLevelText, UserActivityLevel } from './UserActivityLevel';
export { WeekDayPicker } from './WeekDayPicker';
export { WorkoutToolsCarousel } from './WorkoutToolsCarousel';
export {
  HIDDEN_TOOLS,
  isRequired,
  NO_EQUIPMENT,
  REQUIRED_TOOLS,
  TOOLS,
  type Tool,
  toolNames,
} from './workoutTools';
