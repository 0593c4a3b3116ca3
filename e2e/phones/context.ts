import type { RouteName, Routes } from '@/session/routes';

/**
 * What a route needs before it can be drawn, with Ana signed in and her family read. A context dispatches what the screen
 * before it would, and gives the route's parameters. Each file of `contexts/` exports those of one feature.
 */
export type Contexts = { [Name in RouteName]?: () => Routes[Name] | undefined | Promise<Routes[Name] | undefined> };
