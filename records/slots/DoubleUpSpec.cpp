#include "records/slots/DoubleUpSpec.h"

#include "records/Cards.h"
#include "records/slots/celebration.h"

#include <algorithm>
#include <vector>

namespace slots {

std::string CardPictures::of(std::string_view card) const {
    if (suits[0].empty()) return std::string(before) + std::string(card) + std::string(after);
    const auto suit = card.size() == 2 ? std::string_view("SHCD").find(card[1]) : suits.size();
    return suit < suits.size() ? std::string(suits[suit]) : "";
}

std::string_view GuessPanelSpec::pastOf(std::string_view side) const {
    for (const Choice& choice : choices)
        if (choice.response == side) return choice.past;
    return {};
}

ClipArt TossPanelSpec::coin(std::string_view side) const {
    return {side == "T" ? "coinT_" : side == "H" ? "coinH_" : "", Media::Game, 12_fps, back.size};
}

TouchPictures panelButton(std::string_view up, std::string_view down, Area at) {
    return {.up = {up, Media::Game, {at.width, at.height}}, .down = down, .at = {at.x, at.y}};
}

Sign panelSign(Sign::Shows shows, std::string_view key, Area at) {
    const Extent size{at.width, at.height};
    if (shows == Sign::box) return {shows, {{key, Media::Game, {30, 30}, {8, 8, 14, 14}}, {at.x, at.y}, size}};
    return {shows, {{key, Media::Game, size}, {at.x, at.y}}};
}

// ---- the usual panels

namespace {

// Adds an amount in a box, with its label above.
void addBoxedAmount(PanelParts& parts, Sign::Shows label, std::string_view key, Area box, int size, int factor) {
    parts.labels.signs.push_back(panelSign(label, key, {box.x, box.y - 32, box.width, 28}));
    parts.labels.signs.push_back(panelSign(Sign::box, "boxBg", box));
    parts.amounts.push_back({{.at = box, .size = {size}, .side = Side::Centre, .font = "chineseFont"}, factor, factor == 1});
}

}  // namespace

GuessPanelSpec colourOrSuit() {
    GuessPanelSpec t;
    t.choices = {
        {.response = "R", .factor = 2, .button = panelButton("btn_red", "btn_red_down", {90, 108, 200, 92})},
        {.response = "B", .factor = 2, .button = panelButton("btn_black", "btn_black_down", {90, 210, 200, 92})},
        {.response = "H", .factor = 4, .button = panelButton("btn_hearth", "btn_hearth_down", {665, 100, 100, 100})},
        {.response = "D", .factor = 4, .button = panelButton("btn_diamond", "btn_diamond_down", {775, 100, 100, 100})},
        {.response = "S", .factor = 4, .button = panelButton("btn_spade", "btn_spade_down", {665, 206, 100, 100})},
        {.response = "C", .factor = 4, .button = panelButton("btn_club", "btn_club_down", {775, 206, 100, 100})},
    };
    t.glowSteps = 6;
    t.take = panelButton("btn_takeWin", "btn_takeWin_down", {370, 434, 220, 70});
    t.card = {480, 217};
    t.back = {"cardBack", Media::Game, {148, 210}};
    t.faces = {.size = {148, 210}, .suits = {"cardSpade", "cardHearth", "cardClub", "cardDiamond"}};
    t.history = {.pictures = {.size = {26, 26}, .suits = {"icon_spade", "icon_hearth", "icon_club", "icon_diamond"}},
                 .first = {402, 61, 26, 26}, .pitch = 26, .border = {"icon_border", Media::Game, {26, 26}}};
    t.labels.signs = {panelSign(Sign::lastCards, "txt_cardHistory", {360, 20, 240, 26}),
                      panelSign(Sign::box, "boxBg", {392, 52, 176, 44}),
                      panelSign(Sign::arrow, "arrow", {368, 62, 20, 24})};
    addBoxedAmount(t, Sign::colourPays, "txt_colourWin", {80, 362, 220, 54}, 35, 2);
    addBoxedAmount(t, Sign::bank, "txt_bank", {370, 362, 220, 54}, 35, 1);
    addBoxedAmount(t, Sign::suitPays, "txt_suitWin", {660, 362, 220, 54}, 35, 4);
    return t;
}

GuessPanelSpec colourOnly() {
    GuessPanelSpec t;
    t.choices = {
        {.response = "R", .factor = 2, .button = panelButton("btnRed", "btnRed_down", {140, 175, 200, 190})},
        {.response = "B", .factor = 2, .button = panelButton("btnBlack", "btnBlack_down", {620, 175, 200, 190})},
    };
    t.take = panelButton("btnCollect", "btnCollect_down", {390, 480, 180, 62});
    t.card = {480, 270};
    t.back = {"card", Media::Game, {148, 210}};
    t.faces = {.size = {148, 210}};
    t.verdict.rise = 20;
    t.history = {.pictures = {.after = "_small", .size = {26, 36}}, .first = {397, 117, 26, 36}, .pitch = 28};
    t.labels.signs = {panelSign(Sign::lastCards, "txt_cardHistory", {360, 80, 240, 26}),
                      panelSign(Sign::box, "boxBg", {390, 111, 180, 48})};
    addBoxedAmount(t, Sign::bank, "txt_bank", {270, 420, 200, 50}, 35, 1);
    addBoxedAmount(t, Sign::twice, "txt_doubleTo", {490, 420, 200, 50}, 35, 2);
    return t;
}

HigherPanelSpec higherCard() {
    HigherPanelSpec t;
    t.firstCard = {200, 182};
    t.pitch = 140;
    t.back = {"cardback", Media::Game, {130, 182}};
    t.faces = {.size = {130, 182}};
    t.verdict = {.won = 0x005be3, .lost = 0x5f0000};
    t.greysChoices = false;  // the choices are cards
    t.click = "click";
    t.clickFrom = Media::Game;
    t.take = panelButton("btnCollect", "btnCollect_down", {210, 440, 200, 70});
    t.againButton = panelButton("btnDouble", "btnDouble_down", {550, 440, 200, 70});
    t.beforePick.captions = {{.key = "pickhigher", .at = {180, 282, 600, 50}, .size = fontSize(30), .side = Side::Centre}};
    t.afterWin.captions = {{.key = "choosedouble", .at = {180, 282, 600, 50}, .size = fontSize(30), .side = Side::Centre}};
    t.labels.signs = {panelSign(Sign::dealer, "txt_dealer", {135, 58, 130, 28})};
    addBoxedAmount(t, Sign::bank, "txt_bank", {190, 378, 240, 46}, 25, 1);
    addBoxedAmount(t, Sign::twice, "txt_doubleTo", {530, 378, 240, 46}, 25, 2);
    return t;
}

TossPanelSpec coinToss(std::string_view stage) {
    const auto figures = [](Area at, int size, std::uint32_t colour = 0xffea00) {
        return Caption{.at = at, .size = {size}, .colour = colour, .side = Side::Centre, .font = "chineseFont"};
    };
    TossPanelSpec t;
    t.choices = {{.response = "T", .button = panelButton("btn_star", "btn_star_down", {660, 473, 136, 84})},
                 {.response = "H", .button = panelButton("btn_circle", "btn_circle_down", {807, 473, 136, 84})}};
    t.factors = {2, 4, 6, 8, 10, 12};
    t.mostWins = int(t.factors.size());
    t.step = {"scoreBar_", Media::Game, 2_fps, {45, 42}};
    t.firstStep = {20, 118};
    t.stepPitch = 49;
    t.factor = figures({20, 116, 45, 45}, 18, 0xebebeb);
    t.next = figures({25, 168, 280, 40}, 30);
    t.next.key = "max";  // the text after the last toss
    t.before = figures({25, 338, 280, 45}, 35);
    t.amounts = {{.text = figures({25, 422, 280, 45}, 35), .counted = true}};
    t.take = panelButton("btn_takewin", "btn_takewin_down", {55, 510, 220, 58});
    t.progress = {"girl_", Media::Game, 6_fps, {304, 570}};
    t.progressAt = {328, 0};
    t.stage = {{stage, Media::Game, {328, 570}}, {632, 0}};
    t.back = {"coin_blank", Media::Game, {150, 150}};
    t.card = {810, 395};
    t.rise = 160;
    t.verdict.rise = 105;
    t.history = {.pictures = {.after = "_history", .size = {40, 40}}, .first = {25, 257, 40, 40}, .pitch = 47};
    t.labels.signs = {panelSign(Sign::nextWin, "txt_nextWin", {18, 92, 290, 26}),
                      panelSign(Sign::box, "scoreBar", {20, 165, 290, 48}),
                      panelSign(Sign::lastTosses, "txt_historyResult", {18, 227, 290, 26}),
                      panelSign(Sign::box, "historyBox", {18, 253, 290, 48}),
                      panelSign(Sign::lastWon, "txt_gambleWon", {18, 312, 290, 26}),
                      panelSign(Sign::box, "scoreBar", {20, 338, 290, 48}),
                      panelSign(Sign::total, "txt_totalWin", {18, 396, 290, 26}),
                      panelSign(Sign::box, "scoreBar", {20, 422, 290, 48})};
    return t;
}

LadderPanelSpec hiLoLadder() {
    constexpr Extent card{118, 158};
    const auto figures = [](double x) {
        return Caption{.at = {x, 529, 155, 35}, .size = {25}, .colour = 0xffea00, .side = Side::Centre, .font = "chineseFont"};
    };
    LadderPanelSpec t;
    t.choices = {{.response = "H", .button = panelButton("btn_big", "btn_big_down", {220, 466, 164, 64})},
                 {.response = "L", .button = panelButton("btn_small", "btn_small_down", {602, 466, 164, 64})}};
    t.take = panelButton("btn_take", "btn_take_down", {411, 466, 164, 64});
    t.factors = {2, 4, 6, 8, 10};
    t.mostWins = int(t.factors.size());
    t.upper = {180 + card.width / 2, 138 + card.height / 2};
    t.card = {t.upper.x, 301 + card.height / 2};
    t.pitch = 127;
    t.upperPlace = {"cardGamble", Media::Game, card};
    t.back = {"cardBet", Media::Game, card};
    t.faces = {.size = card};
    for (const std::string_view key : {"X4", "X6", "X8", "X10"}) t.steps.push_back({key, Media::Game, {96, 56}});
    t.verdict.size = fontSize(30);
    t.history.length = 0;
    t.amounts = {{.text = figures(318), .counted = true}};
    t.next = figures(640);
    t.labels.signs = {panelSign(Sign::bank, "txt_bank", {172, 533, 140, 26}), panelSign(Sign::box, "boxBg", t.amounts[0].text.at),
                      panelSign(Sign::nextWin, "txt_nextWin", {494, 533, 140, 26}), panelSign(Sign::box, "boxBg", t.next.at)};
    return t;
}

// ---- assets of the panels

namespace {

void addPanelPart(AssetList& assets, const Picture& picture) { assets.add(picture); }
void addPanelPart(AssetList& assets, const ClipArt& clip) { assets.add(Asset::clip, clip.prefix, clip.size); }

void addPanelPart(AssetList& assets, const TouchPictures& button) {
    addPanelPart(assets, button.up);
    assets.add(Asset::picture, button.down, button.up.size);
}

void addPanelPart(AssetList& assets, const Labels& labels) {
    for (const Sign& sign : labels.signs) addPanelPart(assets, sign.place.picture);
}

void addPanelPart(AssetList& assets, const CardPictures& pictures) {
    if (pictures.size.width == 0) return;
    for (const auto& card : allCards()) assets.add(Asset::picture, pictures.of(card), pictures.size);
}

void addPanelPart(AssetList& assets, const PanelParts& parts) {
    for (const auto& ornament : parts.ornaments) addPanelPart(assets, ornament.clip);
    addPanelPart(assets, parts.labels);
    addPanelPart(assets, parts.take);
    addPanelPart(assets, parts.back);
    addPanelPart(assets, parts.faces);
    if (parts.clickFrom == Media::Game) assets.add(Asset::sound, parts.click);
}

}  // namespace

Area freeCorner(const DoubleUpSpec& spec, Side side) {
    // The picture's size, including the ground at the figure's feet.
    const Extent& guest = celebration.hero.picture.size;
    // `body` and `feet`: how far the figure reaches towards the middle, above and below its knees. `knees`: how high
    // the knees are.
    constexpr double body = 180, knees = 120, feet = 250;
    constexpr double arms = 0.28;                          // the part of the figure's height that its raised arms take
    const PanelParts* parts = spec.guess();
    if (!parts) parts = spec.higher();
    if (!parts) return {};
    const double width = spec.background.width, foot = spec.background.height;

    std::vector<Area> taken;
    const auto take = [&](Spot at, const Extent& size) { taken.push_back({at.x, at.y, size.width, size.height}); };
    for (const PanelAmount& amount : parts->amounts) taken.push_back(amount.text.at);
    for (const auto& [shows, place] : parts->labels.signs) take(place.at, place.size.width > 0 ? place.size : place.picture.size);
    take(parts->take.at, parts->take.up.size);
    if (const GuessPanelSpec* table = spec.guess())
        for (const GuessPanelSpec::Choice& choice : table->choices) take(choice.button.at, choice.button.up.size);
    if (const HigherPanelSpec* table = spec.higher()) {
        take(table->againButton.at, table->againButton.up.size);
        const auto [wide, high] = table->back.size;
        taken.push_back({table->firstCard.x - wide / 2, table->firstCard.y - high / 2, width - 2 * table->firstCard.x + wide, high});
    }

    // Both corners need enough room, since the figures are always shown as a pair.
    const auto fits = [&](double zoom, double height) {
        return std::ranges::none_of(taken, [&](const Area& at) {
            const double inwards = std::min(at.x, width - at.x - at.width), end = at.y + at.height;
            const double reach = end <= foot - knees * zoom ? body : feet;
            return end > foot - height * zoom && inwards < reach * zoom;
        });
    };
    // If there isn't enough height, the figures stand so that their arms lie behind the amounts.
    for (const double height : {guest.height, (1 - arms) * guest.height})
        for (double zoom = .9; zoom >= .55; zoom -= .05)
            if (fits(zoom, height))
                return {side == Side::Left ? 0 : width - guest.width * zoom, foot - guest.height * zoom, guest.width * zoom, guest.height * zoom};
    return {};
}

void addAssets(AssetList& assets, const DoubleUpSpec& spec) {
    assets.add(spec.background);
    if (const GuessPanelSpec* table = spec.guess()) {
        addPanelPart(assets, *table);
        for (const auto& choice : table->choices) {
            addPanelPart(assets, choice.button);
            assets.add(Asset::picture, choice.past, table->history.pictures.size);
        }
        addPanelPart(assets, table->backClip);
        if (!table->guessesSide()) addPanelPart(assets, table->history.pictures);
        addPanelPart(assets, table->history.border);
    }
    if (const TossPanelSpec* table = spec.toss()) {
        addPanelPart(assets, *table);
        for (const auto& choice : table->choices) {
            addPanelPart(assets, choice.button);
            addPanelPart(assets, table->coin(choice.response));
            assets.add(Asset::picture, table->history.pictures.of(choice.response), table->history.pictures.size);
        }
        addPanelPart(assets, table->step);
        addPanelPart(assets, table->progress);
        addPanelPart(assets, table->stage.picture);
    }
    if (const LadderPanelSpec* table = spec.ladder()) {
        addPanelPart(assets, *table);
        for (const auto& choice : table->choices) addPanelPart(assets, choice.button);
        addPanelPart(assets, table->upperPlace);
        for (const Picture& step : table->steps) addPanelPart(assets, step);
    }
    if (const HigherPanelSpec* table = spec.higher()) {
        addPanelPart(assets, *table);
        addPanelPart(assets, table->beforePick);
        addPanelPart(assets, table->afterWin);
        addPanelPart(assets, table->againButton);
    }
    if (const MultiplierPanelSpec* table = spec.multiplier()) {
        addPanelPart(assets, *table);
        addPanelPart(assets, table->stop);
        addPanelPart(assets, table->againButton);
    }
}

}  // namespace slots
