/*
 * Derives a figure's three pictures from one key and lists them, all in one size.
 */
#include "records/tables/Onlooker.h"

namespace tables {

std::string Onlooker::keyOf(Mood mood) const {
    // Indexed by `Mood`, so the order must follow the enum.
    constexpr std::string_view endings[] = {"", "_glad", "_sorry"};
    return std::string(place.picture.key) += endings[mood];
}

void addAssets(AssetList& assets, const Onlooker& who) {
    for (const auto mood : Onlooker::moods) assets.add(Asset::picture, who.keyOf(mood), who.place.picture.size);
}

}  // namespace tables
