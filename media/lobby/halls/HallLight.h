// Effects of light and shade that make tiles and buttons stand out from a lobby's background.
#pragma once

#include "media/lobby/BrandLook.h"
#include "media/lobby/heroes/heroes.h"

namespace art::hall {

inline bool beforeLobby(Scene scene) { return scene == Scene::login || scene == Scene::loading; }

Drawing dimmed(Drawing filter);  // makes the picture darker, as if seen through the coloured glass of `filter`

// A soft cone of light, strongest at its lamp.
void beam(Layer& picture, Point lamp, double width, Point end, double endWidth, Colour light, double soft = 7);

// The light of the bulbs around the jackpot, which falls on the cards below. The picture's edges are darkened.
void jackpotLight(Layer& picture, Colour dark, double strength = 1);

// Blurs and darkens the water below `horizon`, so that tiles stand out from it.
void blurWater(Layer& picture, double horizon, double soft, Colour deep);

// Darkens only the picture's edges.
void shadeEdges(Layer& picture, Colour dark, double strength, Point middle = {480, 320});

// Draws one of the brand's figures beside a list of games, below the arrow that turns its pages.
void lowHost(Layer& picture, greeter::DrawHero& who, double zoom, Colour line, Colour light);

}  // namespace art::hall
