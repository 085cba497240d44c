// The record of a race, the show of some board games: the racers, the boxes that win, and the pictures and sounds of
// the course.
#pragma once

#include <string>
#include <variant>
#include <vector>

#include "records/boards/LightSpec.h"

namespace boards {

inline constexpr Name raceKinds[] = {"normal", "multiplier", "multiwin", "jokerwin", "jackpot"};
inline constexpr int  raceMultipliers[] = {2, 3, 5};

// The racers that have won. They count from 1; 0 means none.
struct Placing {
    int first = 0, second = 0;
    int extra = 0;  // the golden racer of a "multiwin" race, whose boxes win, too
};

struct PondSpec {
    int ticksAStep = 2;  // with one tick for each step, the frogs would cross the pond in little more than a second
};

// A course that scrolls past six racers. The names of its own pictures and sounds begin with the game's id.
struct TrackSpec {
    Name game;
    Spot number = {};    // the number's place on a racer's picture; empty: the picture shows no number
    bool hints = false;  // whether in each of the first three parts of the race one racer gets ahead of the others

    std::string own(Name name) const { return std::string(game) + "_" + std::string(name); }
};

struct RaceSpec {
    // The racers' chances in per cent. In every round they are changed a little, and given to the racers in a new
    // order.
    std::vector<int> form;
    bool             pairs = false;  // true: bets are on the first two racers, in either order; false: on the winner
    std::variant<PondSpec, TrackSpec> course;

    int  racers() const { return int(form.size()); }
    Name placingKey() const { return std::holds_alternative<PondSpec>(course) ? "winracer" : "winunit"; }

    std::vector<std::string> boxes() const;  // the boxes' ids: "1", "2" and so on, or "1-2" for pairs

    // The ids of all boxes that win, beginning with the box of the actual finish. A golden racer counts as if it had
    // also finished in front. A joker stands for any racer.
    std::vector<std::string> winningBoxes(Name kind, const Placing&) const;
};

// In these names, `#` stands for a racer, a colour or a number.
namespace pond {
inline constexpr int  racers = 5, backgrounds = 2, fishKinds = 4, leaves = 5;
inline constexpr Name colours[racers] = {"blue", "purple", "green", "yellow", "pink"};
inline constexpr Art  bed = {"race_zanterrow_water", 960, 640}, ripples = {"water", 1390, 640},
                      surface = {"race_zanterrow_waterbg#", 960, 640}, banks = {"race_zanterrow_bg#", 960, 640};
inline constexpr Art  swimming = {"frog_swim_#_", 155, 111}, standing = {"frog_standby_#_", 86, 76}, fish = {"fish#_", 70, 36},
                      fly = {"fly_", 70, 70}, number = {"no#_", 52, 52}, freeFrog = {"freeFrog_", 330, 76}, freeAll = {"freeAll_", 330, 76};
inline constexpr Art  leaf = {"leaf0#", 110, 84}, wave = {"wave", 340, 640}, whirlpool = {"whirlpool", 340, 340}, tongue = {"touge", 60, 14},
                      multiplied = {"win_multiplier", 290, 70}, times = {"x#", 120, 90}, jackpot = {"win_jackpot", 330, 76},
                      leap = {"leap_#", 380, 400};
inline constexpr Name rareFrogs[] = {"gold", "rainbow"};
inline constexpr Art  rareLight = {"#-light", 520, 520}, rareFrog = {"#-frog", 260, 240}, rareBadge = {"#", 200, 200};
inline constexpr Spot numberAt[backgrounds][racers] = {{{65, 110}, {71, 217}, {67, 317}, {65, 421}, {67, 523}},
                                                       {{58, 115}, {58, 214}, {58, 313}, {58, 415}, {58, 517}}};
inline constexpr Name music = "frog_bgmusic#";
}  // namespace pond

namespace track {
inline constexpr int  racers = 6, strides = 6;  // `strides`: the number of frames in a racer's clips
// The names in the pack begin with the game's id.
inline constexpr Art  ground = {"bg", 1664, 640}, rail = {"tiang", 1714, 60}, endpoint = {"endpoint", 300, 380};
inline constexpr Art  gate = {"gate_", 110, 200}, gateNumber = {"gate#", 50, 50}, tote = {"board", 380, 170}, count = {"count#", 220, 220};
// Racers face right. The nose touches the picture's right edge.
inline constexpr Art  running = {"racer#_run_", 212, 156}, rushing = {"racer#_rush_", 212, 156}, fallen = {"racer#_fall", 212, 156},
                      golden = {"gold_", 212, 156}, joker = {"joker_", 212, 156}, pegasus = {"pegasus_", 260, 220};
inline constexpr Art  shadow = {"shadow_", 290, 60}, trail = {"trail_", 240, 110}, tag = {"tag#", 34, 34}, finish = {"finish", 160, 440};
inline constexpr Art  panel = {"resultPanel", 600, 240}, portrait = {"portrait#", 150, 150}, place = {"place#", 56, 56};
// Racers nearer to the player are larger. The places of nose and feet stay the same.
constexpr double sizeOf(int racer) { return racer == 0 ? 1 : 0.84 + 0.16 * (racer - 1) / (racers - 1); }
constexpr Spot onPicture(int racer, Spot at) {
    const double size = sizeOf(racer), feet = running.height * 0.9;
    return {running.width - (running.width - at.x) * size, feet - (feet - at.y) * size};
}
// The names of these sounds in the pack begin with the game's id.
inline constexpr Name sounds[] = {"start", "race", "run", "featureTrigger", "fall", "flap", "end"};
}  // namespace track

}  // namespace boards
