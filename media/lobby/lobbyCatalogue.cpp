// The lobby's own pictures, and those that games borrow from it.
#include "media/lobby/Bars.h"
#include "media/lobby/Buttons.h"
#include "media/lobby/Catalogue.h"
#include "media/lobby/Frames.h"
#include "media/parts/Coins.h"

namespace art {

namespace {

// Holds pointers to drawings and hues that live elsewhere. Only their addresses are taken here, so
// the tables below do not depend on when those objects are constructed.
struct Pressable {
    const char* key;  // its pressed twin ends in "_down"
    const Drawing* glyph;
    const Hue* hue;
};

// Several names may stand for one picture, as "btn_setting" and "settingBtn" do. A further name
// needs only a further row.
const Pressable roundOnes[] = {
    {"closeBtn", &glyph::cross, &hue::red},     {"Setting/closeBtn", &glyph::cross, &hue::red},
    {"btn_setting", &glyph::gear, &hue::blue},  {"settingBtn", &glyph::gear, &hue::blue},
    {"btn_setting2", &glyph::gear, &hue::blue}, {"btn_help", &glyph::info, &hue::blue},
    {"btn_back", &glyph::goBack, &hue::blue},   {"backBtn", &glyph::goBack, &hue::blue},
};

const Pressable wideOnes[] = {
    {"resetpwBtn", &glyph::key, &hue::blue},   {"btn_changepassword", &glyph::key, &hue::blue},
    {"logoutBtn", &glyph::door, &hue::red},    {"btn_logout", &glyph::door, &hue::red},
    {"btn_back2", &glyph::goBack, &hue::blue},
};

// Stores two drawings, each with its own copy of draw: "arrow" gives "arrow" and "arrow_down". A
// key that is already there gets the new drawing in place of the old one.
template <class Draw>
void addPressed(Catalogue& all, const std::string& key, Draw draw) {
    all.pictures[key] = [draw](cairo_t* c, const Order& o) { draw(c, o, State::up); };
    all.pictures[key + "_down"] = [draw](cairo_t* c, const Order& o) { draw(c, o, State::down); };
}

// The drawings keep references to rows of the tables above, which is sound because those last as
// long as the program. The brand comes with each order and is not stored, so one catalogue can
// serve several brands.
void addButtons(Catalogue& all) {
    for (const Pressable& one : roundOnes)
        addPressed(all, one.key, [&one](cairo_t* c, const Order& o, State state) {
            roundButton(c, o.brand, *one.glyph, *one.hue, state, o.size);
        });
    for (const Pressable& one : wideOnes)
        addPressed(all, one.key, [&one](cairo_t* c, const Order& o, State state) {
            wideButton(c, o.brand, *one.glyph, *one.hue, state, o.size);
        });
    // The arrows have no row in a table, since pageArrow takes neither a glyph nor a hue.
    for (const char* key : {"arrow", "buttonRight"})
        addPressed(all, key, [](cairo_t* c, const Order& o, State state) { pageArrow(c, o.brand, state, o.size); });
}

void addBars(Catalogue& all) {
    auto& p = all.pictures;
    // The two names differ only in the case of one letter, and keys are told apart by case, so
    // both are needed. The inner assignment runs first and its drawing is then copied to the other
    // name.
    p["headerBg"] = p["headerbg"] = [](cairo_t* c, const Order& o) { headerBar(c, o.brand, o.size); };
    p["bottomBg"] = [](cairo_t* c, const Order& o) { footerBar(c, o.brand, o.size); };
    p["topheader/topBar"] = p["gameHeaderBg"] = [](cairo_t* c, const Order& o) { gameBar(c, o.brand, o.size); };
    p["line"] = [](cairo_t* c, const Order& o) { separator(c, o.brand, o.size); };
    // The second number is the corner handed to valueBox. It is captured by value below, because
    // this table is gone once the function returns.
    constexpr std::pair<const char*, double> boxes[] = {
        {"coinBg", 14.5}, {"coinBox", 22}, {"chipsBg", 13}, {"topheader/coinFrame", 18}};
    for (const auto& [key, corner] : boxes)
        p[key] = [corner](cairo_t* c, const Order& o) { valueBox(c, o.brand, corner, o.size); };
}

void addIcons(Catalogue& all) {
    auto& p = all.pictures;
    // Shows the coin at step 0 of 12, the same picture as frame 0 of the clip "icon_loading_" in
    // addLobby.
    p["icon_chips"] = p["coinIcon"] = [](cairo_t* c, const Order& o) { turningCoin(c, 0, 12, o.size); };
    p["icons/mainCoin"] = [](cairo_t* c, const Order& o) { walletCoin(c, o.size); };
    p["icons/UserIcon"] = [](cairo_t* c, const Order& o) { playerFigure(c, hue::green, o.size); };
    // The gear sits in the middle and its measure follows the width alone: a picture 50 wide and
    // 60 high puts it at 25, 30 with 21.
    p["icon_setting"] = [](cairo_t* c, const Order& o) {
        sign(c, glyph::gear, {o.size.w / 2, o.size.h / 2}, o.size.w * .42);
    };
    p["user_pic"] = p["userPic"] = [](cairo_t* c, const Order& o) { portrait(c, o.brand, o.size); };
    p["icon_user2"] = [](cairo_t* c, const Order& o) { playerFigure(c, hue::blue, o.size); };
    p["cup_gold"] = [](cairo_t* c, const Order& o) { prizeCup(c, metal::gold, o.size); };
    p["cup_silver"] = [](cairo_t* c, const Order& o) { prizeCup(c, metal::seaSilver, o.size); };
    p["cup_bronze"] = [](cairo_t* c, const Order& o) { prizeCup(c, metal::oldBronze, o.size); };
}

}  // namespace

// The helpers and the lines below use different keys, so their order is free. A key added twice
// would keep only the later drawing.
void addLobby(Catalogue& all) {
    auto& p = all.pictures;
    addButtons(all);
    addBars(all);
    addIcons(all);
    // Frame 0 of the clip below, for places that show the meter at rest. Both call jackpotMeter,
    // so a change there reaches the two alike.
    p["jackpotBg"] = [](cairo_t* c, const Order& o) { jackpotMeter(c, o.size, 0); };
    all.clips["jackpot_"] = {bulbSteps, [](cairo_t* c, const Order& o, int frame) { jackpotMeter(c, o.size, frame); }};
    // The first 12 is the number of frames, the second the number of steps that turningCoin
    // divides its turn into. Change both together, or the coin jumps when the clip starts again.
    all.clips["icon_loading_"] = {12, [](cairo_t* c, const Order& o, int frame) { turningCoin(c, frame, 12, o.size); }};
    p["Setting/adjustBg"] = p["soundLine"] = [](cairo_t* c, const Order& o) { volumeTrack(c, o.brand, o.size); };
    p["Setting/adjustBtn"] = p["soundDrag"] = [](cairo_t* c, const Order& o) { volumeKnob(c, o.size); };
    p["creditBg"] = [](cairo_t* c, const Order& o) { amountBox(c, o.brand, o.size); };
    p["roomselect/frame"] = [](cairo_t* c, const Order& o) { roomCard(c, o.brand, o.size); };
    // The frame number is no moment in time here but the rank of the chip, so these six are
    // separate pictures and not a motion.
    all.clips["roomselect/chip/"] = {6, [](cairo_t* c, const Order& o, int rank) { roomChip(c, rank, o.size); }};
}

}  // namespace art
