// A show in which a hero rides through the ring of lamps, and sometimes meets a foe. Each move of their battle is a
// list of cues, which say what happens when.
#pragma once

#include <string>
#include <variant>
#include <vector>

#include "records/Assets.h"
#include "records/Name.h"

namespace boards {

// Adds the description and the picture of a particle effect. Both are called `name`.
void addSpray(AssetList&, Name name);

enum class Who { hero, boss };
inline constexpr Spot heroAt{700, 320}, bossAt{260, 320};

// The name of a fighter's picture is the fighter's code, "_" and a pose. The two fighters look at each other.
inline constexpr Extent fighterSize{280, 280};
inline constexpr Name   poses[] = {"idle", "dash", "strike", "cast", "hit", "lose", "win"};
std::string fighterPicture(Name code, Name pose);

namespace cue {

struct Pose  { Who who; Name pose; };
struct Go    { Who who; double x, seconds, y = 320; };
struct Hit   { Who who; };  // the fighter flinches
struct Sound { Name name; };
struct Shake { bool on; };
struct Spray { Name name; Spot at; double seconds; double scatter = 0; };

struct Glide {
    enum What { x, y, scale, alpha, turn } what;  // `turn` counts whole turns
    double to, seconds, after = 0;
};

// A picture or a clip that is shown for a while. Such pictures are blurred, so packs contain them at half their size.
struct Piece {
    Name               name;
    Extent             size;
    Spot               at;
    double             lasts;
    double             rate = 0;            // pictures per second; 0: a single picture. A clip plays once.
    // The point of the picture that lies on `at`; negative: the picture's middle.
    Spot               pivot = {-1, -1};
    double             scale = 1, alpha = 1;
    std::vector<Glide> glides = {};
    double             playsAfter = 0;
    bool               upsideDown = false;
};

}  // namespace cue

struct Cue {
    double second;
    std::variant<cue::Pose, cue::Go, cue::Hit, cue::Sound, cue::Shake, cue::Spray, cue::Piece> act;
};

struct Move {
    double           seconds;
    std::vector<Cue> cues;
};

struct Fighter {
    Name              code, banner;
    std::vector<Name> openings;  // the fighter's calls at the start of a battle
    std::vector<Move> attacks, ultimates;
    Name              hurt;
    Name              music = {}, ground = {};  // only bosses have their own music and battleground
};

// Two pictures of the landscape that follow each other in an endless loop. They are far away, so packs contain them at
// half their size.
struct Scenery {
    struct Strip { Name name; double x; } strips[2];
    double wrap;

    double width() const { return strips[0].x - strips[1].x + 1; }
};

// How a special round is announced.
struct Announcement {
    Name kind, caption, voice;
};

struct JourneySpec {
    std::vector<Scenery>      sceneries;
    Fighter                   hero;
    // In the order of their symbols on the small reels that choose the foe; symbol 1 is the first boss.
    std::vector<Fighter>      bosses;
    std::vector<Move>         idling;
    std::vector<Announcement> announcements;
};

namespace journey {
inline constexpr int    tunes = 5, slotReels = 3;
inline constexpr Area   ground = {-32, -32, 1024, 704};  // larger than the stage, since the picture may shake
inline constexpr Extent banner = {520, 300}, caption = {480, 130};
inline constexpr Art    logo = {"logo_", 480, 260}, versus = {"vs", 220, 180}, bonusGround = {"bgAni_", 320, 214};
inline constexpr Art    slotFrame = {"slotFrame", 210, 82}, slotSymbol = {"slot_#", 60, 60}, jackpot = {"jackpot", 200, 92};
inline constexpr Art    ball = {"shine_ball", 160, 160}, shine = {"shine_", 240, 240}, ray = {"yellowLight", 40, 130};
inline constexpr Name   sideVoices[] = {"result_banker", "result_player", "result_tie"};
}  // namespace journey

void addAssets(AssetList&, const JourneySpec&);

}  // namespace boards
