import { type SyntheticEvent, useRef } from 'react';
import { isServiceAddress } from '../../api/serviceAddress';
import { translate } from '../../i18n';
import { PageElsewhere } from './PageElsewhere';
import type { WebPageProps } from './WebPage';

const frame = { flex: 1, width: '100%', border: 'none', backgroundColor: 'white' } as const;

/** Undefined for pages on other hosts: the browser doesn't tell their address. */
function addressOf(page: HTMLIFrameElement): string | undefined {
  try {
    return page.contentWindow?.location.href;
  } catch {
    return undefined;
  }
}

function FramedPage({ address, onChange, onLoadEnd }: WebPageProps) {
  const isFirst = useRef(true);
  const report = ({ currentTarget }: SyntheticEvent<HTMLIFrameElement>) => {
    const current = addressOf(currentTarget) ?? (isFirst.current ? address : undefined);
    isFirst.current = false;
    onLoadEnd();
    if (current) onChange(current);
  };
  return <iframe title={translate('page.title')} src={address} style={frame} onLoad={report} />;
}

/** Most sites, also the help centre, can't be shown in a frame. They open in a new browser tab. */
export const WebPage = (props: WebPageProps) =>
  isServiceAddress(props.address) ? <FramedPage {...props} /> : <PageElsewhere {...props} />;
