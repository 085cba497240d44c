#include "records/tables/TableSpec.h"

#include <algorithm>

namespace tables {

extern const TableSpec roulette_36Screen, roulette_36aScreen, roulette_36bScreen, roulette_24Screen, roulette_12Screen;

const std::vector<const TableSpec*>& all() {
    static const std::vector<const TableSpec*> specs = {&roulette_36Screen, &roulette_36aScreen, &roulette_36bScreen,
                                                        &roulette_24Screen, &roulette_12Screen};
    return specs;
}

const TableSpec* find(Text id) {
    const auto found = std::ranges::find(all(), id, &TableSpec::id);
    return found == all().end() ? nullptr : *found;
}

std::vector<std::string> ids(Text prefix, int first, int last, int step) {
    std::vector<std::string> list;
    for (int n = first; n <= last; n += step) list.push_back(std::string(prefix) + std::to_string(n));
    return list;
}

namespace {

Area placed(const Area& first, const AreaRow& row, std::size_t place) {
    return {first.x + row.pitch * static_cast<double>(place), first.y, first.width, first.height};
}

}  // namespace

Area boxOf(const AreaRow& row, std::size_t place) { return placed(row.box, row, place); }
Area fieldOf(const AreaRow& row, std::size_t place) {
    return placed(row.field.width > 0 ? row.field : row.box, row, place);
}

Colour colourOf(const WheelSpec& wheel, int number) {
    const auto place = std::ranges::find(wheel.pockets, number) - wheel.pockets.begin();
    return place == 0 ? Colour::green : place % 2 == 1 ? Colour::red : Colour::black;
}

std::vector<std::string> areasOf(const TableSpec& spec) {
    std::vector<std::string> list;
    for (const auto& row : spec.areas) list.insert(list.end(), row.ids.begin(), row.ids.end());
    return list;
}

namespace {

void add(AssetList& assets, const Picture& picture) { assets.add(Asset::picture, picture.key, picture.size); }

void add(AssetList& assets, const GuideSpec& guide) {
    assets.addNumbered(Asset::picture, guide.page, guide.pages, {960, 570});
    for (const auto& button : {guide.previous, guide.back, guide.next}) {
        add(assets, button.up);
        assets.add(Asset::picture, button.down, button.up.size);
    }
}

void add(AssetList& assets, const WheelSpec& wheel) {
    for (const auto& art : {wheel.marker, wheel.ring, wheel.bowl, wheel.ball, wheel.rim}) assets.add(art);
    for (const int number : wheel.pockets) assets.add(Asset::sound, "sound " + std::to_string(number));
    for (const auto* sound : {"sound red", "sound black", "sound odd", "sound even", "sound hit 2", "sound hit 3",
                              "sound hit 4", "roulette start", "roulette mid"}) {
        assets.add(Asset::sound, sound);
    }
}

void add(AssetList& assets, const StripSpec& strip) {
    assets.add(strip.background);
    assets.add(strip.newest);
}

}  // namespace

std::vector<Asset> assetsOf(const TableSpec& spec) {
    AssetList assets;
    assets.add(spec.background);
    assets.add(border);
    add(assets, areaLight);
    for (const auto& chip : chips) assets.add(chip.art);
    add(assets, spec.guide);
    std::visit([&](const auto& stage) { add(assets, stage); }, spec.stage);
    std::visit([&](const auto& history) { add(assets, history); }, spec.history);
    for (const auto sound : spec.chipSounds) assets.add(Asset::sound, sound);
    for (const auto& step : spec.settlement) assets.add(Asset::sound, step.sound);
    for (const auto* sound : {"place_bet", "move_chip", "click"}) assets.add(Asset::sound, sound);
    return assets.list;
}

}  // namespace tables
