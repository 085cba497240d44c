#include "records/slots/SlotSpec.h"

#include "records/Cards.h"
#include "records/slots/panels.h"
#include "records/slots/payLines.h"

namespace slots {

namespace {

constexpr double thickness = 12;  // of a line

// Lines without a stated place that run over the same rows lie apart.
double apart(const SlotSpec& spec, int line) { return spec.lines.y.empty() ? (line * 7 % 15 - 7) * 5 : 0; }

double middleOf(const SlotSpec& spec, int row) {
    return spec.reel.at.y + (row - 1) * spec.reel.pitch.y + spec.reel.cell.height / 2;
}

}  // namespace

FreeBar freeBar(Text font, bool showsMultiplier) {
    const Caption multiplier{.at = {330, 12, 100, 56}, .size = {45}, .font = font};
    return {.picture = {"bar_freegames", 960, 80},
            .games = {.at = {210, 12, 100, 56}, .size = {45}, .side = Side::Centre, .font = font},
            .multiplier = showsMultiplier ? multiplier : Caption{},
            .win = {.at = {560, 12, 240, 56}, .size = {45}, .side = Side::Right, .font = font}};
}

TotalWinSpec totalWin(Text font) {
    return {.frame = {"totalwin_frame", 640, 420},
            .button = {"btn_continue", 200, 70},
            .buttonAt = {220, 325},
            .game = {.at = {40, 120, 260, 60}, .size = {50}, .side = Side::Centre, .font = font},
            .feature = {.at = {340, 120, 260, 60}, .size = {50}, .side = Side::Centre, .font = font},
            .total = {.at = {70, 215, 500, 90}, .size = {80}, .side = Side::Centre, .font = font}};
}

Area linePlace(const SlotSpec& spec, int line) {
    const auto& lines = spec.lines;
    const auto& reel = spec.reel;
    const auto  ends = [&](std::size_t column) {
        return lines.wide || std::ranges::count(lines.boxes[column], line) > 0;
    };

    const double left = ends(0) ? lines.left : reel.at.x;
    const double right = ends(1) ? lines.right : reel.at.x + 4 * reel.pitch.x + reel.cell.width;
    const auto [highest, lowest] = std::ranges::minmax(payLines[line - 1]);
    const double top = lines.y.empty() ? middleOf(spec, highest) + apart(spec, line) - thickness / 2
                                       : lines.y[static_cast<std::size_t>(line - 1)];
    const double bottom = middleOf(spec, lowest) + apart(spec, line) + thickness / 2;
    return {left, top, right - left, std::max(thickness, bottom - top)};
}

namespace {

void addLines(AssetList& assets, const SlotSpec& spec) {
    for (int line = 1; line <= spec.lines.count; ++line) {
        const auto place = linePlace(spec, line);
        assets.add(Asset::picture, numbered(spec.lines.picture, line), {place.width, place.height});
        assets.add(Asset::clip, numbered(spec.lines.box, line), spec.lines.boxSize);
        assets.add(Asset::clip, spec.winFrame.lineOf(line),
                   {spec.reel.cell.width - 2 * spec.winFrame.lineX, spec.reel.cell.height});
    }
}

void addFreeGames(AssetList& assets, const SlotSpec& spec) {
    for (const auto& art : {spec.free.bar.picture, spec.free.cover, spec.free.banner, spec.total.frame}) {
        assets.add(art);
    }
    assets.addButton(spec.total.button);
    assets.add(Asset::clip, spec.free.intro, spec.free.introSize);
    for (const auto& caption : {spec.free.bar.win, spec.total.total}) assets.add(Asset::font, caption.font);
}

void add(AssetList& assets, const Picture& picture) { assets.add(Asset::picture, picture.key, picture.size); }

void add(AssetList& assets, const TouchPictures& button) {
    add(assets, button.up);
    assets.add(Asset::picture, button.down, button.up.size);
}

void addPanel(AssetList& assets, const CardTable& table) {
    for (const auto& choice : table.choices) add(assets, choice.button);
    for (const auto& suit : table.suits) add(assets, suit.card), add(assets, suit.icon);
    for (const auto& amount : {table.colour, table.suit, table.bank}) add(assets, amount.label.picture);
    for (const auto& placed : {table.cardBack, table.historyLabel, table.arrow}) add(assets, placed.picture);
    add(assets, table.historyBorder);
    add(assets, table.box);
    add(assets, table.take);
}

void addPanel(AssetList& assets, const HigherTable& table) {
    add(assets, table.cardBack);
    for (const auto& card : allCards()) assets.add(Asset::picture, card, table.cardSize);
    add(assets, table.collect);
    add(assets, table.again);
}

void addDoubleUp(AssetList& assets, const DoubleUpSpec& doubleUp) {
    assets.add(doubleUp.background);
    for (const auto sound : {doubleUp.music, doubleUp.won, doubleUp.lost}) assets.add(Asset::sound, sound);
    if (doubleUp.panel == Panel::cards) addPanel(assets, cardTable);
    if (doubleUp.panel == Panel::higher) addPanel(assets, higherTable);
}

void addSounds(AssetList& assets, const SlotSpec& spec) {
    assets.add(Asset::sound, "click");  // closes an item prize
    assets.addNumbered(Asset::sound, spec.reel.scatterSound, 5);
    assets.add(Asset::sound, spec.reel.landSound);
    assets.add(Asset::sound, spec.reel.lastSound);
    assets.add(Asset::sound, spec.guide.music);
    for (const auto& win : spec.winSounds) assets.add(Asset::sound, win.sound), assets.add(Asset::sound, win.also);
    for (const auto& cue : spec.cues) {
        if (cue.from != Media::Game) continue;
        assets.addNumbered(Asset::sound, cue.sound, spec.lines.count);
        assets.add(Asset::sound, cue.then);
    }
}

bool isButton(Role role) {
    switch (role) {
        case Role::lineMinus:
        case Role::linePlus:
        case Role::betMinus:
        case Role::betPlus:
        case Role::automatic:
        case Role::spin: return true;
        default: return false;
    }
}

}  // namespace

std::vector<Asset> assetsOf(const SlotSpec& spec) {
    AssetList assets;
    for (const auto& symbol : spec.symbols) {
        assets.add(Asset::picture, symbol.picture, spec.reel.cell);
        assets.add(Asset::clip, symbol.clip, spec.reel.cell);
    }
    assets.add(Asset::clip, spec.winFrame.tall, {spec.reel.cell.width, 3 * spec.reel.pitch.y});
    addLines(assets, spec);
    for (const auto& [role, art, at] : spec.scene) isButton(role) ? assets.addButton(art) : assets.add(art);
    for (const auto& art : {spec.reel.back, spec.reel.freeBack}) assets.add(art);
    for (const auto& meter : spec.meters) assets.add(meter.plate);
    for (const auto& art : {spec.gamble, spec.stop, spec.guide.back, spec.guide.backward, spec.guide.forward}) {
        assets.addButton(art);
    }
    assets.addNumbered(Asset::picture, spec.guide.page, spec.guide.pages, {960, 570});
    if (!spec.meters.empty()) assets.add(Asset::font, "bonusFont");
    addFreeGames(assets, spec);
    addDoubleUp(assets, spec.doubleUp);
    addSounds(assets, spec);
    return assets.list;
}

}  // namespace slots
