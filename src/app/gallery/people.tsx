/*
 * Shows the avatar and the type label once for each entry of TYPES, so a user type added to the
 * store's constant appears here by itself. The avatars come in two rows, with different props for
 * shadow and size.
 */
import { USER_TYPES } from '../../store/userTypes';
import { TrivonaUserAvatar, TrivonaUserType } from '../../widgets/people';
import { Row, Section } from './Section';

/**
 * Entries are also the React keys, so they must stay distinct.
 */
const TYPES = [...Object.values(USER_TYPES), ''];
/**
 * Gives the first row a press handler without effect, while the second row passes none.
 */
const nothing = () => undefined;

export const PeoplePart = () => (
  <>
    <Section title="TrivonaUserAvatar">
      <Row>
        {TYPES.map((type) => (
          <TrivonaUserAvatar key={type} shadow type={type} onPress={nothing} />
        ))}
      </Row>
      <Row>
        {TYPES.map((type) => (
          <TrivonaUserAvatar key={type} type={type} size={60} shadowWidth={6} shadowColor="#ffe1cd" />
        ))}
        <TrivonaUserAvatar type={USER_TYPES.premium} borderColor="#ff6d38" />
      </Row>
    </Section>
    <Section title="TrivonaUserType">
      <Row>
        {TYPES.map((type) => (
          <TrivonaUserType key={type} type={type} />
        ))}
      </Row>
    </Section>
  </>
);
