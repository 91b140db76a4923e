/*
 * Draws the posts as a row of cards that scrolls sideways and snaps to each card. The row counts
 * how many cards the user has come near; the others are empty boxes of the same size, so the row
 * has its full length from the start.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { Post } from '../../../api/records';
import { translate } from '../../../i18n';
import { State } from '../../../store/state';
import { offsetFromStart, Responsive, TrivonaScrollView, TrivonaText, TrivonaView } from '../../../ui';
import type { HomeVideo } from '../home';
import { orderPosts } from './orderPosts';
import { PostCard } from './PostCard';
import { CARD_WIDTH, GAP, postStyles } from './postStyles';

export interface ArticlesSliderProps {
  articlesList: Post[];
  videosList: Post[];
  showVideo: (video: HomeVideo) => void;
}

/**
 * From the start of one card to the start of the next. It must match the card width and gap in
 * postStyles, or snapping and counting drift apart.
 */
const STEP = CARD_WIDTH + GAP;

/** How many cards are near the screen at this scroll position. The others need no picture yet. */
const cardsUntil = (offset: number): number => Math.ceil((offset + Responsive.scwidth) / STEP) + 1;

function Row({ articlesList, videosList, showVideo }: ArticlesSliderProps) {
  // With a step of 172 and a screen 375 wide, this starts at ceil(2.18) + 1 = 4 cards.
  const [near, setNear] = useState(() => cardsUntil(0));
  return (
    <TrivonaScrollView
      horizontal
      snapToInterval={STEP}
      contentContainerStyle={postStyles.row}
      onScroll={({ nativeEvent }) => {
        const reached = cardsUntil(offsetFromStart(nativeEvent));
        // Never goes down, so cards stay drawn when the user scrolls back.
        setNear((before) => Math.max(before, reached));
      }}
    >
      {orderPosts(videosList, articlesList).map((post, place) =>
        place < near ? (
          <PostCard key={`${post.type}${post.id}`} model={post} showVideo={showVideo} />
        ) : (
          <TrivonaView key={`${post.type}${post.id}`} style={postStyles.card} />
        ),
      )}
    </TrivonaScrollView>
  );
}

/** The service's videos and articles. They are in Arabic, so users with English see an empty area. */
export function ArticlesSlider(props: ArticlesSliderProps) {
  const readsArabic = useSelector(() => State.getUserInfo().lang !== 'en');
  return (
    <TrivonaView style={postStyles.band}>
      {readsArabic && (
        <>
          <TrivonaText accessibilityRole="header" style={postStyles.title}>
            {translate('Landing.ArticlesSlider.title')}
          </TrivonaText>
          <Row {...props} />
        </>
      )}
    </TrivonaView>
  );
}
