/*
 * Keeps a point count and a language for each player id, in a record that belongs to the world.
 * Registering reports the balance, events raise it and the page shows it. No route here asks for a
 * sign-in.
 */
import type { LoyaltyPlayer } from '../../src/services/loyalty/player';
import { bodyOf, keeper, type Routes } from '../app';
import { writePage } from '../content/pages';
import type { Language } from '../words';

const playersOf = keeper(
  'loyaltyPlayers',
  (): Record<string, { points: number; language?: Language }> => ({}),
);

/** Takes the place of the external loyalty service in builds without its kit. Every event earns one point. */
export const loyaltyRoutes: Routes = (app, context) => {
  const playerOf = (id: string) => {
    const players = playersOf(context.world);
    // An id not met before starts at 0 points, so the routes can be called in any order.
    players[id] ??= { points: 0 };
    return players[id];
  };

  app.post('/loyalty/:player', (c) => {
    const player = playerOf(c.req.param('player'));
    // Registering without the attribute clears the language, and the page then falls back to
    // Arabic.
    player.language = bodyOf<LoyaltyPlayer>(c).playerAttributes?.preferredLanguage;
    return c.json({ balance: { pointsBalance: player.points } });
  });

  app.post('/loyalty/:player/events', (c) => {
    playerOf(c.req.param('player')).points += 1;
    return c.json({});
  });

  app.get('/loyalty/:player', (c) => {
    const { points, language = 'ar' } = playerOf(c.req.param('player'));
    const text = [[`Points: ${points}`, `النقاط: ${points}`]] as const;
    return c.html(writePage({ title: ['Your rewards', 'مكافآتك'], text }, language));
  });
};
