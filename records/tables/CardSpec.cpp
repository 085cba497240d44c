/*
 * Lists the pictures and sounds that a card table and its roads need, each overload reading its
 * own part of the record. Both append to the caller's list. The unnamed table parameter gives them
 * the same form as the dice overloads, so `assetsOf` can call them through `std::visit`.
 */
#include "records/tables/CardSpec.h"

#include "records/Cards.h"
#include "records/tables/ClockSpec.h"

namespace tables {

void addAssets(AssetList& assets, const CardSpec& spec, const TableSpec&) {
    assets.add(backcover);
    assets.add(peelHint);
    for (const auto& code : allCards()) assets.add({code, backcover.width, backcover.height});
    if (spec.showsShoe)
        for (const Art& art : {blackCard, cutHint, burntSign}) assets.add(art);
    if (spec.showsPoints) {
        assets.add(pointsDisc);
        for (int points = 0; points <= 9; ++points)
            assets.add({numbered(pointsFigure.key, points), pointsFigure.width, pointsFigure.height});
    }
    for (const Placed& emblem : spec.emblems) assets.add(emblem.picture);
    assets.add(spec.beam);
    for (const Onlooker& onlooker : spec.onlookers) addAssets(assets, onlooker);
    for (const Winner& winner : spec.winners) {
        assets.add(winner.banner);
        assets.add(Asset::sound, winner.sound);
    }
    for (const auto sound : {spec.moveSound, spec.flipSound}) assets.add(Asset::sound, sound);
    // A squeeze of 10 seconds asks for 9 sounds, so the full time itself has none.
    assets.addNumbered(Asset::sound, secondSound, spec.squeeze.first - 1);
}

void addAssets(AssetList& assets, const RoadSpec& spec, const TableSpec&) {
    assets.add(spec.board);
    assets.add(spec.tieMark);
    for (const RoadSign& winner : spec.winners) {
        assets.add(winner.bead);
        assets.add(winner.ring);
    }
    // A pair may leave `ring` empty, so only its bead is added.
    for (const RoadSign& pair : spec.pairs) assets.add(pair.bead);
}

}  // namespace tables
