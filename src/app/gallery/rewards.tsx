import { ShareProgress } from '../../features/challenges/people/ShareProgress';
import { IMAGES } from '../../ui/assets/IMAGES';
import { Achievement, PointLabel, RewardFigures } from '../../widgets/rewards';
import { SettingsCard } from '../../widgets/settings';
import { Celebrations } from './Celebrations';
import { Row, Section } from './Section';
import { sample } from './sample';

const nothing = () => undefined;
const BADGE = { text: sample('ثلاثون تمرين', 'Thirty workouts'), icon: 'badges/1.png', active: true };

export const RewardsPart = () => (
  <>
    <Section title="Achievement">
      <Row>
        <Achievement achievement={BADGE} />
        <Achievement fullname={false} achievement={BADGE} />
        <Achievement fullname={false} achievement={{ ...BADGE, text: '', active: false }} />
      </Row>
    </Section>
    <Section title="PointLabel">
      <Row>
        <PointLabel text={sample('+٢٣ نقطة', '+23 points')} />
      </Row>
    </Section>
    <Section title="Celebrations">
      <Celebrations />
    </Section>
    <Section title="RewardFigures">
      <RewardFigures level={4} badges={12} streaks={7} />
    </Section>
    <Section title="ShareProgress">
      <ShareProgress
        title={sample('أسبوعك كمل', 'Your week is done')}
        subTitle={sample('التزمتي بكل تمارينك', 'You did every workout')}
        workoutDuration={sample('٤٥ دقيقة', '45 min')}
        workoutCount={sample('٤', '4')}
        workoutLevel={sample('متوسطة', 'Medium')}
      />
    </Section>
    <Section title="SettingsCard">
      <SettingsCard
        headline={sample('إعدادات التمارين', 'Workout settings')}
        description={sample(
          'نظّم تمارينك على مواعيد الفطار والسحور',
          'Fit your workouts around iftar and suhoor',
        )}
        image={IMAGES.DumbbellImage as number}
        onPress={nothing}
      />
    </Section>
  </>
);
