/*
 * Derives a roulette's colours, picture keys and assets from its record, and places the panels in
 * the row of latest numbers. A pocket's colour comes from its place on the wheel, not from the
 * number itself, so the order of `pockets` matters.
 */
#include "records/tables/WheelSpec.h"

#include <algorithm>

namespace tables {

Colour colourOf(const WheelSpec& wheel, int number) {
    const auto place = std::ranges::find(wheel.pockets, number) - wheel.pockets.begin();
    return place == 0 ? Colour::green : place % 2 == 1 ? Colour::red : Colour::black;
}

std::string shieldOf(const WheelSpec& wheel, Colour colour) {
    // In the order of `Colour`, whose value is the index: the key `winner_` and red give
    // `winner_red`.
    constexpr std::string_view names[] = {"green", "red", "black"};
    return std::string(wheel.shield.key) += names[int(colour)];
}

void addAssets(AssetList& assets, const WheelSpec& wheel, const TableSpec&) {
    for (const auto& art : {wheel.marker, wheel.ring, wheel.bowl, wheel.ball, wheel.rim, wheel.ray, wheel.glow}) assets.add(art);
    // `shield.key` is only the beginning of a key, so the full key for each colour is added
    // instead.
    for (const Colour colour : {Colour::green, Colour::red, Colour::black})
        assets.add(Art{shieldOf(wheel, colour), wheel.shield.width, wheel.shield.height});
    for (const int number : wheel.pockets) assets.add(Asset::sound, "sound " + std::to_string(number));
    for (const auto* sound : {"sound red", "sound black", "sound odd", "sound even", "sound hit 2", "sound hit 3",
                              "sound hit 4", "roulette push", "roulette start", "roulette mid"}) {
        assets.add(Asset::sound, sound);
    }
}

void addAssets(AssetList& assets, const StripSpec& strip, const TableSpec&) {
    assets.add(strip.background);
    assets.add(strip.newest);
}

Area boxOf(const PocketRowSpec& row, int slot) {
    // With panels 60 wide, slot 0 gets the box {5, 2, 60, 60} and slot 1 gets {89, 7, 50, 50}.
    // Each further slot lies 57 to the right, which leaves gaps of 7.
    const double side = row.panels[0].width * (slot == 0 ? 1 : 5. / 6);
    const Spot   middle{20. + (slot == 0 ? 15 : 94 + (slot - 1) * 57), 32};
    return {middle.x - side / 2, middle.y - side / 2, side, side};
}

void addAssets(AssetList& assets, const PocketRowSpec& row, const TableSpec&) {
    assets.add(row.background);
    for (const Art& panel : row.panels) assets.add(panel);
}

}  // namespace tables
