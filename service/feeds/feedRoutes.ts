/*
 * Connects the feed's paths to the functions that build posts, challenges, workouts and classes in
 * the language of the request. Two routes change something: one removes a challenge from the
 * account's program, the other books a class. Bookings belong to the world and not to an account,
 * so the count that one user sees includes everybody's.
 */
import type { Account } from '../accounts/account';
import { localDay } from '../accounts/days';
import { bodyOf, type Call, keeper, languageOf, type Routes, refuse } from '../app';
import { createClasses } from './classes';
import { createHomePosts } from './posts';
import { createChallengeDays, createQuickChallenges, createQuickWorkouts } from './quickWorkouts';

/** The accounts that have booked each class, by the class's id. */
const keptBookings = keeper('bookings', (_: object) => new Map<string, Set<Account>>());

/**
 * Stores the empty set that it makes for a new id; otherwise an account added to the returned set
 * would be lost. As it is a set, booking a class twice counts once.
 */
const bookingsOf = (world: object) => (id: string) => {
  const bookings = keptBookings(world);
  const booked = bookings.get(id) ?? new Set();
  bookings.set(id, booked);
  return booked;
};

/** The home tab's posts, the quick workouts and the classes. */
export const feedRoutes: Routes = (app, context) => {
  const { signedIn } = context;

  app.get('/api/posts/home', signedIn, (c) => c.json(createHomePosts(languageOf(c))));

  app.get('/api/program/challenges', signedIn, (c) => c.json(createQuickChallenges(languageOf(c))));
  app.get('/api/program/fws', signedIn, (c) => c.json(createQuickWorkouts(languageOf(c))));

  // An id that isn't a number becomes NaN, which equals no challenge's id, and so ends in the 404
  // as well.
  app.get('/api/program/challenge/:id', signedIn, (c) => {
    const challenge = createChallengeDays(Number(c.req.param('id')), languageOf(c));
    return challenge ? c.json(challenge) : refuse(c, 404, 'not_found');
  });
  // Answers with `status: true` even if the program doesn't have the challenge; the list then
  // keeps its entries.
  app.delete('/api/program/challenge/:id', signedIn, (c) => {
    const { program } = c.var.account;
    program.challenges = program.challenges.filter(
      ({ challenge_id }) => challenge_id !== Number(c.req.param('id')),
    );
    return c.json({ status: true });
  });

  const classesFor = (c: Call) =>
    createClasses(languageOf(c), localDay(c.var.account.user.info), bookingsOf(context.world));

  app.get('/api/sessions/', signedIn, (c) => c.json({ sessions: classesFor(c) }));
  app.post('/api/sessions/subscribe', signedIn, (c) => {
    // For an all-day class, the app appends "#" and the day to the id.
    const id = String(bodyOf<{ session_id: string }>(c).session_id ?? '').split('#')[0];
    // Comes before `bookingsOf`, which would make a set for an unknown id. A missing `session_id`
    // has become an empty string here and matches no class.
    if (!classesFor(c).some((one) => one.id === id)) return refuse(c, 404, 'not_found');
    bookingsOf(context.world)(id).add(c.var.account);
    return c.json({ status: true });
  });
};
