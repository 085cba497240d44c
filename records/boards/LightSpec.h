// The show of a running light: a light runs around a ring of lamps, and stops at the lamps that win. The record
// describes the ring, the light's run, and the scene in the middle.
#pragma once

#include <string>
#include <variant>
#include <vector>

#include "records/boards/JourneySpec.h"

namespace boards {

// A lamp shows a symbol, which is one of four figures in one colour, such as "R-1". Side bets are on banker, player and
// tie.
inline constexpr int  figures = 4;
inline constexpr Name sides[] = {"B", "P", "T"};
std::string symbolOf(char colour, int figure);
bool isSide(Name box);

struct LampPlace {
    Spot   at;        // the lamp's middle
    double turn = 0;  // degrees, clockwise
};

struct RunRule {
    // `gathers`: the light starts slowly; `revsUp`: the light flares three times before it starts.
    enum Prelude { gathers, revsUp } prelude;
    // True: each phase of the run begins in the tick in which the phase before ends, and after a slow stop the next run
    // starts one lamp further. False: each phase begins a tick later, and the next run starts at the lamp of the last
    // stop.
    bool   eager;
    // The brightness of a lamp at rest, and how much darker each further lamp in the light's trail is.
    double unlit, fallOff;
};
inline constexpr RunRule gathering{.prelude = RunRule::gathers, .eager = true, .unlit = 0, .fallOff = 0.1},
                         revving{.prelude = RunRule::revsUp, .eager = false, .unlit = 0.3, .fallOff = 0.05};

// A special round, and how often the stand-in draws it in comparison with the other special rounds.
struct Special {
    Name   kind;
    double share = 1;
};

struct MeterSpec {
    // The name of a jackpot's meter under "jackpot.random" in the reply to `init`; empty: there is no meter.
    Name    jackpotField = {};
    Placed  plate = {};
    Caption amount = {};
};

// A pointer in the middle that turns towards the light, and points up at rest. A figure may stand in front of the
// pointer and look in the same direction.
struct PointerSpec {
    Art  pointer;
    Spot at;
    Art  figure = {};  // drawn looking to the right
    Spot figureAt = {};
    Art  marvel = {};  // a picture that appears behind the pointer when a light has stopped
    Spot marvelAt = {};
    bool flashes = false;  // whether the sky lights up when the marvel appears; the marvel then fades
};

struct FurnaceSpec {};  // in this scene, a disc with sparks turns in a frame

struct LightSpec {
    Name                          colours;  // the colours' letters, such as "RGY"
    // A list of odds for each figure. In every round, the odds of each list are given to the colours in a new order.
    std::vector<std::vector<int>> odds;
    std::vector<LampPlace>        lamps;
    int                           lampSize = 82;
    RunRule                       run = revving;
    // How replies name the lamps at which the light stops: in one list of numbers from 1, or in the fields "normal" and
    // "bonus", which count from 0.
    enum Stops { list, normalAndBonus } stops = normalAndBonus;
    std::vector<Special>          specials;
    double                        openingSeconds = 0.5;
    Name                          background = "bg";
    MeterSpec                     meter = {};
    std::variant<PointerSpec, FurnaceSpec, JourneySpec> scene;

    std::vector<std::string> symbols() const;  // every symbol once
    std::vector<std::string> ring() const;     // the symbol of each lamp, as the stand-in arranges them
    std::vector<Name>        kinds() const;    // all kinds of rounds except "normal"
};

// Pictures that all rings show. In names, `#` stands for a symbol or a kind of round.
inline constexpr Name    lampPicture = "lamp/#", lampGlow = "lampGlow", lampWon = "lampWon_";
inline constexpr double  glowSize = 1.6;  // as a multiple of the lamp's size
inline constexpr Art     kindTitle = {"title_#", 340, 90};
inline constexpr Art     sideMarks[] = {{"banker", 66, 66}, {"player", 66, 66}, {"tie", 66, 66}};
inline constexpr Picture resultPlate = {"resultPlate", Media::Game, {120, 120}, {40, 40, 40, 40}};

// Pictures for running lights whose special rounds begin with a burst in the middle of the ring.
inline constexpr Art burst = {"fire_", 240, 240}, bonusDisc = {"bonusDisc", 170, 170};
// Lights and flames, which are shown at twice their size.
inline constexpr Art glows[] = {{"glow1", 260, 260}, {"glow3", 200, 200}, {"glow4", 260, 260}};
inline constexpr Art fires[] = {{"fire1", 220, 220}, {"fire2", 220, 220}};
inline constexpr int ringTunes = 4, winCalls = 3;

namespace furnace {
inline constexpr Picture frame = {"frame", Media::Game, {50, 50}, {15, 15, 20, 20}};
inline constexpr Art     light = {"bg_light", 376, 185}, side = {"scircle", 80, 160}, disc = {"mid_circle", 300, 300},
                         discGlow = {"mid_circle_glow", 220, 220}, zoom = {"zoomEffect", 200, 200};
inline constexpr Name    sparks = "energy", sideSparks = "energy2";
}  // namespace furnace

}  // namespace boards
