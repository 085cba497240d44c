// The parts of a record that only dice tables have: what is thrown, what shows the throw, and what lists the latest
// throws. If each face has a picture or a sound of its own, the face's name is added to the key.
#pragma once

#include <optional>
#include <variant>
#include <vector>

#include "records/Assets.h"
#include "records/tables/Onlooker.h"

namespace tables {

// ---- Parts that show a throw

// A plate on which dice or coins lie in a ring, and a cover. The places are those of their middles.
struct ShakerSpec {
    struct Pose {
        Spot   plate;
        double cover;  // the `y` of the cover's middle while it lies on the plate
        double scale = 1;
    };
    // The voices after the cover has been lifted.
    enum Calls { facesAndSize, faces, twoWinners };

    Art                     plate, cover;
    Art                     piece;  // `#` stands for the die's number
    Pose                    rest, inUse;
    Spot                    coverAtFirst;
    double                  coverDropsFrom = -400, coverLifted = -360;
    Spot                    ring = {};  // the ring's middle, counted from the plate's middle
    double                  radius = 55;
    int                     baseAngles = 360;  // a throw turns the ring by a random angle below this one
    double                  firstAngle = 30;   // the angle of the first piece before the first throw
    std::string_view        firstFace = "6";
    bool                    alikeAtFirst = false;  // before the first throw, all pieces have the first one's picture
    std::vector<double>     shakes = {0};          // the times of the shakes, in seconds
    Calls                   calls = faces;
    double                  callGap = 0.5;
    // The pose of the open plate after a throw, if `rest` would hide the throw.
    std::optional<Pose>     settling = {};
    std::optional<Onlooker> host = {};
};

// A heap of buttons under a cup, which are counted in groups of four. The cloth with all bets slides down to show them.
struct FanTanSpec {
    Art    cloth = {"table", 960, 490};
    double raised = 145, lowered = 600;  // when the cloth is lowered, its roller is still visible above the bar
    Art    button = {"button", 38, 38}, cup = {"cup", 250, 250}, wand = {"wand", 60, 420};
    Art    result = {"result_", 130, 130};
    Spot   heap = {300, 330};
    Area   counted = {560, 205, 300, 250};  // the groups of four are laid out here
};

// A top with four sides that spins on a dish.
struct TopSpec {
    Art  dish = {"dish", 560, 250}, crown = {"top_crown", 190, 150}, side = {"top_side_", 120, 120};
    Art  foot = {"top_foot", 190, 100}, result = {"result_", 190, 190};
    Spot tip = {480, 470};
};

// Where two bets share one place, the player chooses with two buttons which of the two takes the touches.
struct CrossingSpec {
    struct Crossing {
        // The two bets' ids, named after their diagonals from left to right; the rising one lies on top.
        std::string_view falling, rising;
    };
    std::vector<Crossing> crossings;
    TouchPictures         left, right;
    Art                   arrow = {"diagonal", 60, 24};  // turned by 45 or 315 degrees
};

struct DiceSpec {
    std::string_view                               resultKey;  // the field of a draw's reply that holds the faces
    int                                            pieces = 3;
    std::vector<std::string_view>                  faces = {"1", "2", "3", "4", "5", "6"};
    // Whether faces are always shown in the order of `sortDice`.
    bool                                           sorted = false;
    std::variant<ShakerSpec, FanTanSpec, TopSpec>  view = {};
    std::optional<CrossingSpec>                    crossings = {};
};

inline constexpr std::string_view faceCall = "endSound_";
inline constexpr int              shakeSounds = 4;  // named "shake_01" and so on

// The picture of a shaker's piece that shows this face. Pieces count from 1.
std::string pictureOf(const ShakerSpec&, int piece, std::string_view face);

// Sorts the faces in ascending order, but puts a pair first.
void sortDice(std::vector<std::string>& faces);

// ---- Lists of the latest throws

// A tray that slides over the table at a touch on the tray or on its button.
struct HistoryTraySpec {
    Art           background;
    Spot          closed, open;
    double        opening = 1.5, closing = 1;  // durations in seconds
    Art           entry;                       // the picture of a face
    int           most;                        // the number of throws on the tray
    Spot          first, second;               // the places of the newest throw and of the one before
    Spot          nextThrow, nextFace;
    TouchPictures button = {};
};

// A road on a tray, with `most` columns. Its marks are named after the number of red coins.
struct ParityRoadSpec {
    HistoryTraySpec tray;
    int             rows = 5;
};

// A column beside the table. The newest throw stands at the bottom.
struct ColumnSpec {
    Art    entry = {"history_", 150, 58}, frame = {"latest_history", 150, 78};
    int    most = 7;
    Spot   newest = {774, 478}, frameAt = {774, 468};
    double olderFrom = 440, gap = 2.5;  // the older throws stand above this height, one above the other
};

struct TableSpec;
void addAssets(AssetList&, const DiceSpec&, const TableSpec&);
void addAssets(AssetList&, const HistoryTraySpec&, const TableSpec&);
void addAssets(AssetList&, const ParityRoadSpec&, const TableSpec&);
void addAssets(AssetList&, const ColumnSpec&, const TableSpec&);

}  // namespace tables
