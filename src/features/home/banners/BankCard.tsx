import { useSelector } from 'react-redux';
import { State } from '../../../store/state';
import { useLater } from '../../../widgets/useLater';

const loadCard = async () => (await import('../../challenges')).loadBankCard();

function Card() {
  const PalmoraBannerCard = useLater(loadCard);
  return PalmoraBannerCard ? <PalmoraBannerCard /> : null;
}

/** What the partner bank tells the people whom it sponsors. Nobody else loads its code. */
export const BankCard = () => useSelector(() => State.isPalmoraUser()) && <Card />;
