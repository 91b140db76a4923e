import { getLiveClassesState } from './access';

export const getLiveClasses = () => getLiveClassesState().classes;
export const getClassesStatus = () => getLiveClassesState().classesStatus || [];
export const getClassesReminders = () => getLiveClassesState().classesReminders || [];
export const getEndedClasses = () => getLiveClassesState().endedClasses || [];
