/*
 * Holds the records of the table games and answers questions about them: lookup by id, the split
 * into tables with and without a clock, the places of bet areas and the assets a table needs. The
 * records are built once, at the first call of `all`, and the lookups return pointers into that
 * one list. `assetsOf` walks through a record and hands its parts to the `addAssets` overloads for
 * their types.
 */
#include "records/tables/TableSpec.h"

#include "records/tables/prizeScenery.h"

#include <algorithm>

namespace tables {

// Declares `spec` for each listed game. `all` includes the same list again to call them, so a
// listed game must define `spec` in its own namespace.
#define EACH(game) namespace game { TableSpec spec(); }
#include "records/tables/games.list"
#undef EACH

Money amountOn(const Bets& bets, Name area) {
    const auto found = bets.find(area);
    return found == bets.end() ? 0 : found->second;
}

Money sumOf(const Bets& bets) {
    Money sum = 0;
    for (const auto& [area, amount] : bets) sum += amount;
    return sum;
}

const Family& all() {
    static const std::vector<TableSpec> specs{
#define EACH(game) game::spec(),
#include "records/tables/games.list"
#undef EACH
    };
    // These pointers stay valid because `specs` is constant and never grows. It must be declared
    // first, since this initializer reads it.
    static const Family pointers = [] {
        Family list;
        for (const TableSpec& spec : specs) list.push_back(&spec);
        return list;
    }();
    return pointers;
}

const TableSpec* find(Name id) {
    const auto found = std::ranges::find(all(), id, &TableSpec::id);
    return found == all().end() ? nullptr : *found;
}

Family allShared() {
    // Works on a copy, so the list of all tables stays whole; the records themselves are not
    // copied.
    Family some = all();
    std::erase_if(some, [](const TableSpec* spec) { return !spec->clock; });
    return some;
}

Family allAlone() {
    Family some = all();
    std::erase_if(some, [](const TableSpec* spec) { return spec->clock.has_value(); });
    return some;
}

const TableSpec* findAlone(Name id) {
    const TableSpec* spec = find(id);
    return spec && !spec->clock ? spec : nullptr;
}

std::vector<std::string> ids(Name prefix, int first, int last, int step) {
    std::vector<std::string> list;
    // `last` is included only if the steps meet it: from 1 to 6 by 2 gives 1, 3, 5. `step` must be
    // positive, or the loop has no proper end.
    for (int n = first; n <= last; n += step) list.push_back(std::string(prefix) + std::to_string(n));
    return list;
}

namespace {

Area placed(const Area& first, const AreaRow& row, std::size_t place) {
    // The offset is counted from the row's box, so a field moves exactly as its box does. A pitch
    // of 80 puts place 2 at 160 to the right; a box at x = 100 with a place at x = 250 gives 150.
    // If `places` is used, it needs an entry for each place asked for.
    const Spot by = row.places.empty() ? Spot{row.pitch * static_cast<double>(place), 0}
                                       : Spot{row.places[place].x - row.box.x, row.places[place].y - row.box.y};
    return {first.x + by.x, first.y + by.y, first.width, first.height};
}

}  // namespace

Area boxOf(const AreaRow& row, std::size_t place) { return placed(row.box, row, place); }
Area fieldOf(const AreaRow& row, std::size_t place) {
    // A field without a width means that the box serves as the field too.
    return placed(row.field.width > 0 ? row.field : row.box, row, place);
}

std::string keyOf(const Panel& panel, Name area) {
    std::string key(panel.art.key);
    // Only the first `#` is replaced. A key without one gives every area the same picture.
    if (const auto at = key.find('#'); at != key.npos) key.replace(at, 1, area);
    return key;
}

std::vector<std::string> areasOf(const TableSpec& spec) {
    std::vector<std::string> list;
    for (const auto& row : spec.areas) list.insert(list.end(), row.ids.begin(), row.ids.end());
    return list;
}

void addAssets(AssetList& assets, const TouchPictures& button) {
    for (const auto key : {button.up.key, button.down}) assets.add(Asset::picture, key, button.up.size);
}

void addChipAssets(AssetList& assets) {
    for (const Chip& chip : chips) assets.add(chip.art);
    for (const Picture& gold : {wonPlate, wonRim, wonHalo}) assets.add(gold);
}

void addAssets(AssetList& assets, const GuideSpec& guide) {
    assets.addNumbered(Asset::picture, guide.page, guide.pages, {guide.sheet.width, guide.sheet.height});
    for (const auto& button : {guide.previous, guide.back, guide.next}) addAssets(assets, button);
}

namespace {

void addAssets(AssetList& assets, const Picture& picture) {
    // Bars and lights may use pictures from other packs, which don't go on this list.
    if (picture.pack == Media::Game) assets.add(picture);
}

void addAssets(AssetList& assets, const BarSpec& bar) {
    for (const Picture& picture : {bar.ground.picture, bar.inlay.picture, bar.total.frame, bar.win.frame}) addAssets(assets, picture);
    for (const TableButton& button : bar.buttons) {
        if (!button.picture.key.empty()) assets.addButton(button.picture);
        for (const Picture& skin : {button.off, button.on}) addAssets(assets, skin);
    }
}

void addAssets(AssetList& assets, const AreaRow& row) {
    if (row.style.lights) addAssets(assets, areaLight);
    for (const auto& id : row.ids)
        for (const Panel& panel : {row.dark, row.light, row.ground, row.label})
            assets.add(Asset::picture, keyOf(panel, id), pictureOf(panel.art).size);
}

void addAssets(AssetList& assets, const ClockSpec& clock) {
    for (const Art& notice : {clock.noMoreBet, clock.waiting}) assets.add(notice);
    assets.addNumbered(Asset::sound, secondSound, countedAloud);
    assets.add(Asset::sound, closeSound);
}

}  // namespace

std::vector<Asset> assetsOf(const TableSpec& spec) {
    AssetList assets;
    assets.add(spec.background);
    for (const Picture& light : {prizeScenery.backdrop, prizeScenery.rays.picture}) assets.add(light);
    addAssets(assets, spec.bar);
    for (const auto& row : spec.areas) addAssets(assets, row);
    addChipAssets(assets);
    addAssets(assets, spec.guide);
    // The whole record goes along because one part may need another: the dice histories read
    // `show`, and some shakers name their voices after the bet areas.
    std::visit([&](const auto& show) { addAssets(assets, show, spec); }, spec.show);
    std::visit([&](const auto& history) { addAssets(assets, history, spec); }, spec.history);
    for (const auto sound : spec.chipSounds) assets.add(Asset::sound, sound);
    for (const auto& step : spec.settlement) assets.add(Asset::sound, step.sound);
    const ChipSounds& flights = spec.chipStyle.sounds;
    for (const Name sound : {spec.betSound, flights.lost, flights.won, flights.collected, Name("click")})
        assets.add(Asset::sound, sound);
    for (const Name sound : flights.others) assets.add(Asset::sound, sound);
    assets.add(spec.inscriptions);
    if (spec.clock) addAssets(assets, *spec.clock);
    return assets.list;
}

}  // namespace tables
