// The background (the "hall") of each brand's lobby, on 960 x 640 units. Before the player has logged in, and for
// brands without a hall, the client shows the scenery from places/places.h instead.
#pragma once

#include "media/lobby/BrandLook.h"

namespace art::hall {

using Hall = void(Layer& picture, Scene scene);

// Halls for lobbies whose cards fill the middle.
Hall operaStage;        // a stage between balconies, over footlights
Hall marshSunrise;      // a heron flies up in front of the sun
Hall shieldRail;        // the view over the rail of a ship
Hall nightBeacon;       // a beacon's beam finds a ship
Hall pumpkinPath;       // a path lit from inside its pumpkins
Hall seaOfGold;
Hall lavaMountain;
Hall thousandLanterns;  // lanterns rise from a river
Hall frostyCourt;       // a snow queen blows snow over the cards
Hall jungleWindow;      // a waterfall, seen from under dark leaves
Hall featherCrown;      // a carnival's crown of feathers, around the jackpot

// Halls for lobbies with round buttons, and for lists of games with one large figure beside them.
Hall twoSpotlights;
Hall litShell;
Hall blueHourFair;
Hall rainbowHeath;
Hall mirrorTerraces;

// Halls for lobbies whose tiles have gaps between them.
Hall lapisTemple;
Hall iceFloe;
Hall midnightBall;
Hall peacockWheel;

// Halls for lobbies with two columns of buttons.
Hall sunKestrel;
Hall flamingWok;

// Pictures that cover a lobby's lower bar if the bar isn't of glass.
void wingedSun(cairo_t* c, Size bar);
void snowyEdge(cairo_t* c, Size bar);  // a seal pup lies on it

}  // namespace art::hall
