#include "media/lobby/Catalogue.h"

#include "media/lobby/Badges.h"
#include "media/lobby/Bars.h"
#include "media/lobby/Buttons.h"
#include "media/lobby/FestiveNight.h"
#include "media/lobby/Frames.h"
#include "media/lobby/Languages.h"
#include "media/lobby/marks/WordMark.h"
#include "media/lobby/tiles/Category.h"
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Coins.h"

namespace art {

namespace {

const BrandLook& ours = tileLobbies().front();

std::vector<Artwork> single() {
    return {
        // ---- default media
        {"bg", {960, 640}, [](cairo_t* c, Size s) { festiveNight(c, Scene::login, s); }},
        {"bg2", {960, 640}, [](cairo_t* c, Size s) { festiveNight(c, Scene::lobby, s); }},
        {"loadingBG", {960, 640}, [](cairo_t* c, Size s) { festiveNight(c, Scene::loading, s); }},
        {"loginBox", {150, 150}, [](cairo_t* c, Size s) { loginBoard(c, ours, s); }},
        {"login/uidPasswordFrame", {332, 66}, [](cairo_t* c, Size s) { textField(c, ours, false, s); }},
        {"login/uidPasswordFrame2", {332, 66}, [](cairo_t* c, Size s) { textField(c, ours, true, s); }},
        {"lang_english", {46, 34}, [](cairo_t* c, Size s) { languageFlag(c, Language::english, s); }},
        {"lang_chinese", {46, 34}, [](cairo_t* c, Size s) { languageFlag(c, Language::chinese, s); }},
        {"lang_vietnam", {46, 34}, [](cairo_t* c, Size s) { languageFlag(c, Language::vietnamese, s); }},
        {"lang_indonesia", {46, 34}, [](cairo_t* c, Size s) { languageFlag(c, Language::indonesian, s); }},
        {"lang_thailand", {46, 34}, [](cairo_t* c, Size s) { languageFlag(c, Language::thai, s); }},
        {"popupBg", {178, 178}, [](cairo_t* c, Size s) { popupFrame(c, ours, s); }},
        {"LoadingPage/loadingBoard", {134, 110}, [](cairo_t* c, Size s) { loadingBoard(c, ours, s); }},
        {"loadingBarBg", {42, 18}, [](cairo_t* c, Size s) { progressTrack(c, ours, s); }},
        {"loadingBar", {42, 13}, [](cairo_t* c, Size s) { progressFill(c, ours, s); }},
        {"loadingBarPattern", {30, 18}, [](cairo_t* c, Size s) { progressStripe(c, s); }},

        // ---- lobby
        {"headerBg", {960, 84}, [](cairo_t* c, Size s) { headerBar(c, ours, s); }},
        {"bottomBg", {960, 92}, [](cairo_t* c, Size s) { footerBar(c, ours, s); }},
        {"coinBg", {60, 33}, [](cairo_t* c, Size s) { valueBox(c, ours, s); }},
        {"jackpotBg", {490, 94}, [](cairo_t* c, Size s) { jackpotMeter(c, s); }},
        {"icon_chips", {44, 44}, [](cairo_t* c, Size s) { turningCoin(c, 0, 12, s); }},
        {"user_pic", {66, 66}, [](cairo_t* c, Size s) { portrait(c, ours, s); }},
        {"userPic", {88, 88}, [](cairo_t* c, Size s) { portrait(c, ours, s); }},
        {"icon_user2", {60, 74}, [](cairo_t* c, Size s) { playerFigure(c, hue::blue, s); }},
        {"cup_gold", {44, 44}, [](cairo_t* c, Size s) { prizeCup(c, metal::gold, s); }},
        {"cup_silver", {44, 44}, [](cairo_t* c, Size s) { prizeCup(c, metal::seaSilver, s); }},
        {"cup_bronze", {44, 44}, [](cairo_t* c, Size s) { prizeCup(c, metal::oldBronze, s); }},
        {"Setting/adjustBg", {26, 16}, [](cairo_t* c, Size s) { volumeTrack(c, ours, s); }},
        {"Setting/adjustBtn", {46, 46}, [](cairo_t* c, Size s) { volumeKnob(c, s); }},
        {"roomselect/frame", {176, 164}, [](cairo_t* c, Size s) { roomCard(c, ours, s); }},
        {"roomselect/reconnect", {120, 30}, [](cairo_t* c, Size s) { reconnectTag(c, s); }},

        // ---- on game tiles
        {"icon_jackpotBg", {140, 32}, [](cairo_t* c, Size s) { jackpotPlate(c, s); }},
        {"icons/gameUserIcon", {74, 28}, [](cairo_t* c, Size s) { playersPill(c, s); }},
        {"icons/gameNewIcon", {56, 56}, [](cairo_t* c, Size s) { newSeal(c, s); }},
        {"icons/gameHotIcon", {56, 56}, [](cairo_t* c, Size s) { hotSeal(c, s); }},
        {"comingsoon", {176, 56}, [](cairo_t* c, Size s) { comingSoonRibbon(c, "COMING SOON", s); }},
        {"maintenance", {176, 56}, [](cairo_t* c, Size s) { maintenancePlate(c, "MAINTENANCE", s); }},
    };
}

struct Pressable {
    const char* key;
    const char* pressed;
    Size size;
    void (*draw)(cairo_t*, State, Size);
};

const Pressable pressables[] = {
    {"login/Btn",
     "login/Btn_Down",
     {332, 66},
     [](cairo_t* c, State state, Size s) { textButton(c, "", ours.go, state, s); }},
    {"closeBtn",
     "closeBtn_down",
     {54, 54},
     [](cairo_t* c, State state, Size s) { roundButton(c, glyph::cross, hue::red, state, s); }},
    {"btn_setting",
     "btn_setting_down",
     {52, 52},
     [](cairo_t* c, State state, Size s) { roundButton(c, glyph::gear, hue::blue, state, s); }},
    {"btn_back",
     "btn_back_down",
     {58, 58},
     [](cairo_t* c, State state, Size s) { roundButton(c, glyph::goBack, hue::blue, state, s); }},
    {"arrow", "arrow_down", {64, 92}, [](cairo_t* c, State state, Size s) { pageArrow(c, ours, state, s); }},
    {"Setting/closeBtn",
     "Setting/closeBtn_down",
     {54, 54},
     [](cairo_t* c, State state, Size s) { roundButton(c, glyph::cross, hue::red, state, s); }},
    {"resetpwBtn",
     "resetpwBtn_down",
     {200, 60},
     [](cairo_t* c, State state, Size s) { wideButton(c, glyph::key, hue::blue, state, s); }},
    {"logoutBtn",
     "logoutBtn_down",
     {200, 61},
     [](cairo_t* c, State state, Size s) { wideButton(c, glyph::door, hue::red, state, s); }},
};

void addButtons(std::vector<Artwork>& all) {
    for (const Pressable& button : pressables) {
        all.push_back({button.key, button.size, [&](cairo_t* c, Size s) { button.draw(c, State::up, s); }});
        all.push_back({button.pressed, button.size, [&](cairo_t* c, Size s) { button.draw(c, State::down, s); }});
    }
}

void addTiles(std::vector<Artwork>& all) {
    const char* keys[] = {"hot", "slot", "casino", "online", "p2p", "number", "comingSoon"};
    for (Category category : categories) {
        std::string key = keys[size_t(category)], words = englishName(category);
        all.push_back(
            {"gameType_" + key, {190, 270}, [=](cairo_t* c, Size s) { categoryTile(c, category, words, s); }});
        all.push_back({"title_" + key, {420, 72}, [=](cairo_t* c, Size s) { categoryTitle(c, category, words, s); }});
    }
    for (const GameLook& game : gameLooks)
        all.push_back({game.id, {180, 180}, [&](cairo_t* c, Size s) { gameTile(c, game, s); }});
}

// Clips and ranks: the key is a stem and a number from 1.
void addSeries(std::vector<Artwork>& all, const std::string& stem, int count, Size size,
               void (*draw)(cairo_t*, int, Size)) {
    for (int i = 1; i <= count; i++) {
        const char* zero = count > 9 && i < 10 ? "0" : "";
        all.push_back({stem + zero + std::to_string(i), size, [=](cairo_t* c, Size s) { draw(c, i, s); }});
    }
}

}  // namespace

const std::vector<Artwork>& lobbyCatalogue() {
    static const std::vector<Artwork> all = [] {
        std::vector<Artwork> entries = single();
        addButtons(entries);
        addTiles(entries);
        addSeries(entries, "logo_", shimmerFrames, {480, 170},
                  [](cairo_t* c, int i, Size s) { wordMark(c, ours, s, i - 1); });
        addSeries(entries, "icon_loading_", 12, {64, 64},
                  [](cairo_t* c, int i, Size s) { turningCoin(c, i - 1, 12, s); });
        addSeries(entries, "roomselect/chip/", 6, {84, 84}, [](cairo_t* c, int i, Size s) { roomChip(c, i, s); });
        return entries;
    }();
    return all;
}

}  // namespace art
