#include "media/lobby/Catalogue.h"

#include <stdexcept>

#include "media/lobby/marks/WordMark.h"
#include "media/lobby/Badges.h"
#include "media/lobby/Bars.h"
#include "media/lobby/Buttons.h"
#include "media/lobby/Frames.h"
#include "media/lobby/Languages.h"
#include "media/lobby/Coin.h"
#include "media/lobby/FestiveNight.h"
#include "media/lobby/tiles/Category.h"
#include "media/lobby/tiles/GameTile.h"

namespace lobby {

using namespace art;

namespace {

const Brand& ours = tileLobbies().front();

std::vector<Entry> single() {
    return {
        // ---- default media
        {"bg",                       {960, 640}, [](Size s) { return festiveNight(Scene::login, s); }},
        {"bg2",                      {960, 640}, [](Size s) { return festiveNight(Scene::lobby, s); }},
        {"loadingBG",                {960, 640}, [](Size s) { return festiveNight(Scene::loading, s); }},
        {"loginBox",                 {150, 150}, [](Size s) { return loginBoard(ours, s); }},
        {"login/uidPasswordFrame",   {332, 66},  [](Size s) { return textField(ours, false, s); }},
        {"login/uidPasswordFrame2",  {332, 66},  [](Size s) { return textField(ours, true, s); }},
        {"lang_english",             {46, 34},   [](Size s) { return languageFlag(Language::english, s); }},
        {"lang_chinese",             {46, 34},   [](Size s) { return languageFlag(Language::chinese, s); }},
        {"lang_vietnam",             {46, 34},   [](Size s) { return languageFlag(Language::vietnamese, s); }},
        {"lang_indonesia",           {46, 34},   [](Size s) { return languageFlag(Language::indonesian, s); }},
        {"lang_thailand",            {46, 34},   [](Size s) { return languageFlag(Language::thai, s); }},
        {"popupBg",                  {178, 178}, [](Size s) { return popupFrame(ours, s); }},
        {"LoadingPage/loadingBoard", {134, 110}, [](Size s) { return loadingBoard(ours, s); }},
        {"loadingBarBg",             {42, 18},   [](Size s) { return progressTrack(ours, s); }},
        {"loadingBar",               {42, 13},   [](Size s) { return progressFill(ours, s); }},
        {"loadingBarPattern",        {30, 18},   [](Size s) { return progressStripe(s); }},

        // ---- lobby
        {"headerBg",                 {960, 84},  [](Size s) { return headerBar(ours, s); }},
        {"bottomBg",                 {960, 92},  [](Size s) { return footerBar(ours, s); }},
        {"coinBg",                   {60, 33},   [](Size s) { return valueBox(ours, s); }},
        {"jackpotBg",                {490, 94},  [](Size s) { return jackpotMeter(s); }},
        {"icon_chips",               {44, 44},   [](Size s) { return turningCoin(0, 12, s); }},
        {"user_pic",                 {66, 66},   [](Size s) { return portrait(ours, s); }},
        {"userPic",                  {88, 88},   [](Size s) { return portrait(ours, s); }},
        {"icon_user2",               {60, 74},   [](Size s) { return playerFigure(BLUE, s); }},
        {"cup_gold",                 {44, 44},   [](Size s) { return prizeCup(metal::gold, s); }},
        {"cup_silver",               {44, 44},   [](Size s) { return prizeCup(metal::silver, s); }},
        {"cup_bronze",               {44, 44},   [](Size s) { return prizeCup(metal::bronze, s); }},
        {"Setting/adjustBg",         {26, 16},   [](Size s) { return volumeTrack(ours, s); }},
        {"Setting/adjustBtn",        {46, 46},   [](Size s) { return volumeKnob(s); }},
        {"roomselect/frame",         {176, 164}, [](Size s) { return roomCard(ours, s); }},
        {"roomselect/reconnect",     {120, 30},  [](Size s) { return reconnectTag(s); }},

        // ---- on game tiles
        {"icon_jackpotBg",           {140, 32},  [](Size s) { return jackpotPlate(s); }},
        {"icons/gameUserIcon",       {74, 28},   [](Size s) { return playersPill(s); }},
        {"icons/gameNewIcon",        {56, 56},   [](Size s) { return newSeal(s); }},
        {"icons/gameHotIcon",        {56, 56},   [](Size s) { return hotSeal(s); }},
        {"comingsoon",               {176, 56},  [](Size s) { return comingSoonRibbon("COMING SOON", s); }},
        {"maintenance",              {176, 56},  [](Size s) { return maintenancePlate("MAINTENANCE", s); }},
    };
}

struct Pressable {
    const char* key;
    const char* pressed;
    Size size;
    Layer (*draw)(St, Size);
};

const Pressable pressables[] = {
    {"login/Btn",        "login/Btn_Down",        {332, 66}, [](St state, Size s) { return textButton("", ours.go, state, s); }},
    {"closeBtn",         "closeBtn_down",         {54, 54}, [](St state, Size s) { return roundButton(crossGlyph, RED, state, s); }},
    {"btn_setting",      "btn_setting_down",      {52, 52}, [](St state, Size s) { return roundButton(gearGlyph, BLUE, state, s); }},
    {"btn_back",         "btn_back_down",         {58, 58}, [](St state, Size s) { return roundButton(backGlyph, BLUE, state, s); }},
    {"arrow",            "arrow_down",            {64, 92}, [](St state, Size s) { return pageArrow(ours, state, s); }},
    {"Setting/closeBtn", "Setting/closeBtn_down", {54, 54}, [](St state, Size s) { return roundButton(crossGlyph, RED, state, s); }},
    {"resetpwBtn",       "resetpwBtn_down",       {200, 60}, [](St state, Size s) { return wideButton(keyGlyph, BLUE, state, s); }},
    {"logoutBtn",        "logoutBtn_down",        {200, 61}, [](St state, Size s) { return wideButton(doorGlyph, RED, state, s); }},
};

void addButtons(std::vector<Entry>& all) {
    for (const Pressable& button : pressables) {
        all.push_back({button.key, button.size, [&](Size s) { return button.draw(St::Up, s); }});
        all.push_back({button.pressed, button.size, [&](Size s) { return button.draw(St::Down, s); }});
    }
}

void addTiles(std::vector<Entry>& all) {
    const char* keys[] = {"hot", "slot", "casino", "online", "p2p", "number", "comingSoon"};
    for (Category category : categories) {
        std::string key = keys[size_t(category)], words = englishName(category);
        all.push_back({"gameType_" + key, {190, 270}, [=](Size s) { return categoryTile(category, words, s); }});
        all.push_back({"title_" + key, {420, 72}, [=](Size s) { return categoryTitle(category, words, s); }});
    }
    for (const GameLook& game : gameLooks) all.push_back({game.id, {180, 180}, [&](Size s) { return gameTile(game, s); }});
}

// Clips and ranks: the key is a stem and a number from 1.
void addSeries(std::vector<Entry>& all, const std::string& stem, int count, Size size, Layer (*draw)(int, Size)) {
    for (int i = 1; i <= count; i++) {
        const char* zero = count > 9 && i < 10 ? "0" : "";
        all.push_back({stem + zero + std::to_string(i), size, [=](Size s) { return draw(i, s); }});
    }
}

const Entry& entry(const std::string& key) {
    for (const Entry& candidate : catalogue())
        if (candidate.key == key) return candidate;
    throw std::out_of_range("no picture is called " + key);
}

}  // namespace

const std::vector<Entry>& catalogue() {
    static const std::vector<Entry> all = [] {
        std::vector<Entry> entries = single();
        addButtons(entries);
        addTiles(entries);
        addSeries(entries, "logo_", shimmerFrames, {480, 170}, [](int i, Size s) { return wordMark(ours, s, i - 1); });
        addSeries(entries, "icon_loading_", 12, {64, 64}, [](int i, Size s) { return turningCoin(i - 1, 12, s); });
        addSeries(entries, "roomselect/chip/", 6, {84, 84}, [](int i, Size s) { return roomChip(i, s); });
        return entries;
    }();
    return all;
}

Layer picture(const std::string& key) {
    return picture(key, entry(key).size);
}

Layer picture(const std::string& key, Size size) {
    return entry(key).draw(size);
}

}  // namespace lobby
