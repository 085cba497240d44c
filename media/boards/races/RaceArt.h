// The pictures that all races need, and those that the two races on a track share. Racers count from 1.
#pragma once

#include "media/boards/Award.h"
#include "media/lobby/tiles/GameTile.h"
#include "media/paint/Texts.h"

namespace art {

struct RaceLook {
    TableLook table;
    TileLook  tile;
    Drawing   scene;                // behind the rules, on 960 x 640 units
    Texts     bet;                  // explains what a box stands for, and when it pays
    std::array<Texts, 3> specials;  // explain what happens in a "multiplier", "multiwin" and "jokerwin" race
};

// The rules, the logo, and the words in the row of past races. The gallery keeps a reference to the look, so the look
// must outlive the gallery.
Gallery raceGallery(const boards::BoardSpec&, const RaceLook&);
void racePlaque(cairo_t* c, const boards::BoardSpec&, const RaceLook&, std::string_view kind, std::string_view language, const Area&);

void numberDisc(cairo_t* c, int number, const Hue&, Point middle, double radius);

// ---- Races on a track

enum class Gait { running, rushing, fallen, golden, joker, winged };

struct TrackLook {
    RaceLook race;
    // Draws a racer on 190 x 140 units; on 260 x 220 for `Gait::winged`.
    std::function<void(Figure&, int racer, Gait, double phase)> racer;
    Point head;                                   // the middle of a running racer's head, for its portrait
    std::function<void(Layer&)> ground, paddock;  // the ground repeats sideways
    Sketch rail, endpoint;
    std::function<void(Figure&, double open)> gate;
    std::function<void(cairo_t*, const TrackLook&, const boards::Box&)> box;
    // Draws dust or the like behind a racer, on 240 x 110 units. The ground lies at y = 88.
    std::function<void(Layer&, double phase)> trail;
    Drawing storm = {};  // drawn around a fallen racer, without an outline
    std::function<void(cairo_t*, double phase)> shadow = {};  // a racer's shadow on the ground; empty: no shadow
};

const Hue& silksOf(int racer);
Drawing outOfFocus(std::function<void(Layer&)> place);  // draws the place out of focus
void goldenSparks(Figure&, double phase);  // sparks on a racer who has turned to gold
void putRacer(cairo_t* c, const TrackLook&, int racer, Point middle, double width, double phase = 0);
void putPortrait(cairo_t* c, const TrackLook&, int racer, Point middle, double radius);
void numberCloth(cairo_t* c, int racer, const Area&);

Gallery trackGallery(const boards::BoardSpec&, const TrackLook&);
void addTrackAward(Gallery&, const TrackLook&, const JackpotOrnament&);

}  // namespace art
