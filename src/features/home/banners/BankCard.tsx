import { useSelector } from 'react-redux';
import { State } from '../../../store/state';
import { useLater } from '../../../widgets/useLater';

const loadCard = async () => (await import('../../challenges')).loadBankCard();

function Card() {
  const PalmoraBannerCard = useLater(loadCard);
  return PalmoraBannerCard ? <PalmoraBannerCard /> : null;
}

/** The card for users whom the partner bank sponsors. Its code is loaded only for them. */
export const BankCard = () => useSelector(() => State.isPalmoraUser()) && <Card />;
