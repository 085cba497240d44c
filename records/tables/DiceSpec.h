// What only the dice tables have: what is thrown, what shows it, and what remembers the latest throws.
// Where a picture or a sound is one of a face, the face's name follows its key.
#pragma once

#include <optional>
#include <variant>
#include <vector>

#include "records/Assets.h"
#include "records/tables/Onlooker.h"

namespace tables {

// ---- What shows a throw

// A plate with dice or coins on a ring, and a cover. All stand by their middles.
struct ShakerSpec {
    struct Pose {
        Spot   plate;
        double cover;  // its height while it lies on the plate
        double scale = 1;
    };
    // What is called when the cover has been lifted.
    enum Calls { facesAndSize, faces, twoWinners };

    Art                 plate, cover;
    Art                 piece;                 // `#` is the die's number
    Pose                rest, inUse;
    Spot                coverAtFirst;
    double              coverDropsFrom = -400, coverLifted = -360;
    Spot                ring = {};             // its middle, from the plate's
    double              radius = 55;
    int                 baseAngles = 360;      // a throw turns the ring by fewer degrees than these
    double              firstAngle = 30;       // of the first piece, before the first throw
    std::string_view    firstFace = "6";
    bool                alikeAtFirst = false;  // all have the first die's picture
    std::vector<double> shakes = {0};          // seconds
    Calls               calls = faces;
    double              callGap = 0.5;
    std::optional<Pose> settling = {};         // of the open plate, if `rest` would hide the throw
    std::optional<Onlooker> host = {};
};

// A heap of buttons under a cup, counted off in fours. The cloth with all bets slides down to show it.
struct FanTanSpec {
    Art    cloth = {"table", 960, 490};
    double raised = 145, lowered = 600;  // when lowered, its roller looks out above the bar
    Art    button = {"button", 38, 38}, cup = {"cup", 250, 250}, wand = {"wand", 60, 420};
    Art    result = {"result_", 130, 130};
    Spot   heap = {300, 330};
    Area   counted = {560, 205, 300, 250};  // the fours are laid there
};

// A top with four sides, spun on a dish.
struct TopSpec {
    Art  dish = {"dish", 560, 250}, crown = {"top_crown", 190, 150}, side = {"top_side_", 120, 120};
    Art  foot = {"top_foot", 190, 100}, result = {"result_", 190, 190};
    Spot tip = {480, 470};
};

// Where two bets share one spot, two buttons say which of them takes the touches.
struct CrossingSpec {
    struct Crossing {
        std::string_view falling, rising;  // from left to right; the second lies above the first
    };
    std::vector<Crossing> crossings;
    TouchPictures         left, right;
    Art                   arrow = {"diagonal", 60, 24};  // turned by 45 or 315 degrees
};

struct DiceSpec {
    std::string_view                               resultKey;  // of the faces, in a draw's reply
    int                                            pieces = 3;
    std::vector<std::string_view>                  faces = {"1", "2", "3", "4", "5", "6"};
    bool                                           sorted = false;  // as `sortDice` does, wherever they are shown
    std::variant<ShakerSpec, FanTanSpec, TopSpec> view = {};
    std::optional<CrossingSpec>                    crossings = {};
};

inline constexpr std::string_view faceCall = "endSound_";
inline constexpr int              shakeSounds = 4;  // "shake_01" and so on

// The picture of a shaker's piece, counted from 1, with that face up.
std::string pictureOf(const ShakerSpec&, int piece, std::string_view face);

// Ascending, but a pair stands first.
void sortDice(std::vector<std::string>& faces);

// ---- The latest throws

// Slides over the table, at a touch on itself or on its button.
struct HistoryTraySpec {
    Art           background;
    Spot          closed, open;
    double        opening = 1.5, closing = 1;  // seconds
    Art           entry;                       // a face
    int           most;                        // throws
    Spot          first, second;               // where the newest stands, and the one before it
    Spot          nextThrow, nextFace;
    TouchPictures button = {};
};

// A road on such a tray, of `most` columns. Its marks are named for the number of red coins.
struct ParityRoadSpec {
    HistoryTraySpec tray;
    int             rows = 5;
};

// Stands beside the table, the newest at its foot.
struct ColumnSpec {
    Art    entry = {"history_", 150, 58}, frame = {"latest_history", 150, 78};
    int    most = 7;
    Spot   newest = {774, 478}, frameAt = {774, 468};
    double olderFrom = 440, gap = 2.5;  // upwards
};

struct TableSpec;
void addAssets(AssetList&, const DiceSpec&, const TableSpec&);
void addAssets(AssetList&, const HistoryTraySpec&, const TableSpec&);
void addAssets(AssetList&, const ParityRoadSpec&, const TableSpec&);
void addAssets(AssetList&, const ColumnSpec&, const TableSpec&);

}  // namespace tables
