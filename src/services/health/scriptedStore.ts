import { settings } from '../../api/settings';
import type { AndroidHealthAnswers, RawHealthStore } from '../../platform/healthStore.types';
import { HttpClient } from '../../platform/http';
import { services } from '../../runtime/services';

interface Script {
  steps: number;
  meters: number;
  isPermitted: boolean;
}

const ADDRESS = `${settings.service}/control/health`;
const client = new HttpClient();
const readScript = async (): Promise<Script> => (await client.get<Script>(ADDRESS)).data;

const isNow = (start: string, end: string): boolean => {
  const now = new Date().toISOString();
  return start <= now && now <= end;
};

/** A health store whose values are set at the stand-in service, over `/control/health`. */
export const scriptedStore: RawHealthStore<AndroidHealthAnswers> = {
  isAvailable: async () => true,
  hasAccess: async () => (await readScript()).isPermitted,

  askForAccess: () =>
    new Promise((resolve, reject) =>
      services.alert('Health store', 'May Trivona read your steps?', [
        {
          text: 'Allow',
          onPress: () => client.patch(ADDRESS, { json: { isPermitted: true } }).then(() => resolve(), reject),
        },
        { text: 'Refuse', style: 'cancel', onPress: () => reject(new Error('Access was refused')) },
      ]),
    ),

  async steps(start, end) {
    const { steps, isPermitted } = await readScript();
    if (!isPermitted) return [];
    return [{ source: 'script:gms:estimated_steps', steps: isNow(start, end) ? [{ value: steps }] : [] }];
  },
  async distance(start, end) {
    const { meters, isPermitted } = await readScript();
    return isPermitted && isNow(start, end) ? [{ distance: meters }] : [];
  },
  heartRate: async () => [],
  activeEnergy: async () => [],
  basalEnergy: async () => [],
  bodyMassIndex: async () => -1,
  bodyFat: async () => -1,
};
