// The show of a running light: a ring of lamps, how the light runs round it, and the scene in its middle.
#pragma once

#include <string>
#include <variant>
#include <vector>

#include "records/boards/JourneySpec.h"

namespace boards {

// A symbol is one of four figures in a colour: "R-1". The side bets are banker, player and tie.
inline constexpr int  figures = 4;
inline constexpr Name sides[] = {"B", "P", "T"};
std::string symbolOf(char colour, int figure);
bool isSide(Name box);

struct LampPlace {
    Spot   at;        // of its middle
    double turn = 0;  // degrees, clockwise
};

struct RunRule {
    enum Prelude { gathers, revsUp } prelude;  // the light sets out slowly; or first flares three times
    bool   eager;            // a phase acts in the tick in which it begins, and the light rests behind its last stop
    double unlit, fallOff;  // a lamp's light at rest, and what the trail loses from lamp to lamp
};
inline constexpr RunRule gathering{.prelude = RunRule::gathers, .eager = true, .unlit = 0, .fallOff = 0.1},
                         revving{.prelude = RunRule::revsUp, .eager = false, .unlit = 0.3, .fallOff = 0.05};

// A round that isn't "normal" or "jackpot", and how often the stand-in draws it beside the others.
struct Special {
    Name   kind;
    double share = 1;
};

struct MeterSpec {
    Name    seed = {};  // under "jackpot.random" of the init reply; empty: there is no meter
    Placed  plate = {};
    Caption amount = {};
};

// Something in the middle that turns after the light; at rest it points up. A figure before it looks the same way.
struct PointerSpec {
    Art  pointer;
    Spot at;
    Art  figure = {};  // looking to the right
    Spot figureAt = {};
    Art  marvel = {};  // appears behind the pointer when a light has stopped
    Spot marvelAt = {};
    bool flashes = false;  // the sky lights up with the marvel, and then the marvel fades
};

struct FurnaceSpec {};  // a turning disc in a frame, with sparks

struct LightSpec {
    Name                   colours;  // "RGY"
    std::vector<std::vector<int>> odds;  // a list for each figure; every round deals it anew to the colours
    std::vector<LampPlace> lamps;
    int                    lampSize = 82;
    RunRule                run = revving;
    enum Stops { list, normalAndBonus } stops = normalAndBonus;  // `list`: lamps count from 1; else from 0
    std::vector<Special>   specials;
    double                 openingSeconds = 0.5;
    Name                   background = "bg";
    MeterSpec              meter = {};
    std::variant<PointerSpec, FurnaceSpec, JourneySpec> scene;

    std::vector<std::string> symbols() const;  // each once
    std::vector<std::string> ring() const;     // lamp by lamp, as the stand-in lays them
    std::vector<Name>        kinds() const;    // all but "normal"
};

// What all rings show. In names, `#` stands for a symbol or a kind.
inline constexpr Name    lampPicture = "lamp/#", lampGlow = "lampGlow", lampWon = "lampWon_";
inline constexpr double  glowSize = 1.6;  // times the lamp's size
inline constexpr Art     kindTitle = {"title_#", 340, 90};
inline constexpr Art     sideMarks[] = {{"banker", 66, 66}, {"player", 66, 66}, {"tie", 66, 66}};
inline constexpr Picture resultPlate = {"resultPlate", Media::Game, {120, 120}, {40, 40, 40, 40}};

// What rings show whose specials burst out of the middle.
inline constexpr Art burst = {"fire_", 240, 240}, bonusDisc = {"bonusDisc", 170, 170};
inline constexpr Art glows[] = {{"glow1", 260, 260}, {"glow3", 200, 200}, {"glow4", 260, 260}};  // shown twice as large
inline constexpr Art fires[] = {{"fire1", 220, 220}, {"fire2", 220, 220}};
inline constexpr int ringTunes = 4, winCalls = 3;

namespace furnace {
inline constexpr Picture frame = {"frame", Media::Game, {50, 50}, {15, 15, 20, 20}};
inline constexpr Art     light = {"bg_light", 376, 185}, side = {"scircle", 80, 160}, disc = {"mid_circle", 300, 300},
                         discGlow = {"mid_circle_glow", 220, 220}, zoom = {"zoomEffect", 200, 200};
inline constexpr Name    sparks = "energy", sideSparks = "energy2";
}  // namespace furnace

}  // namespace boards
