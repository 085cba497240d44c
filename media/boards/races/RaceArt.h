// What all races are made of, and what the two races on a track have alike. Racers count from 1.
#pragma once

#include "media/boards/Award.h"
#include "media/lobby/tiles/GameTile.h"
#include "media/paint/Texts.h"

namespace art {

struct RaceLook {
    TableLook table;
    GameLook  tile;
    Drawing   scene;  // behind the rules, on 960 x 640 units
    Texts     bet;    // what a box stands for, and when it pays
    std::array<Texts, 3> specials;  // what happens in a "multiplier", "multiwin" and "jokerwin" race
};

// The rules, the logo, and the words in the row of past races. The look must outlive the gallery.
Gallery raceGallery(const boards::BoardSpec&, const RaceLook&);
void racePlaque(cairo_t* c, const boards::BoardSpec&, const RaceLook&, std::string_view kind, std::string_view language, const Area&);

void numberDisc(cairo_t* c, int number, const Hue&, Point middle, double radius);

// ---- On a track

enum class Gait { running, rushing, fallen, golden, joker, winged };

struct TrackLook {
    RaceLook race;
    std::function<void(Figure&, int racer, Gait, double phase)> racer;  // on 190 x 140 units; winged on 260 x 220
    Point head;                                     // of a running racer, for its portrait
    std::function<void(Layer&)> ground, paddock;   // the first repeats sideways
    Sketch rail, endpoint;
    std::function<void(Figure&, double open)> gate;
    std::function<void(cairo_t*, const TrackLook&, const boards::Box&)> box;
    std::function<void(Layer&, double phase)> trail;  // behind a racer, on 240 x 110 units; the ground is at 88
    Drawing storm = {};  // around a racer who has fallen, without an outline
    std::function<void(cairo_t*, double phase)> shadow = {};  // of a racer on the ground; empty: he throws none
};

const Hue& silksOf(int racer);
Drawing softly(std::function<void(Layer&)> place);  // out of focus
void goldenSparks(Figure&, double phase);  // on a racer who has turned to gold
void putRacer(cairo_t* c, const TrackLook&, int racer, Point middle, double width, double phase = 0);
void putPortrait(cairo_t* c, const TrackLook&, int racer, Point middle, double radius);
void numberCloth(cairo_t* c, int racer, const Area&);

Gallery trackGallery(const boards::BoardSpec&, const TrackLook&);
void addTrackAward(Gallery&, const TrackLook&, const Glory&);

}  // namespace art
