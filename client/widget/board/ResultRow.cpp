#include "client/widget/board/ResultRow.h"

#include "client/assets.h"
#include "client/widget/board/parts.h"

#include <algorithm>

namespace boards {

namespace {

// Adds the picture whose name contains `part`, the server's name of a symbol or racer. Adds nothing if the pack lacks
// that picture.
Image* putIfKnown(Node& into, const Art& art, Spot middle, Name part) {
    return assets.gameAssetsManager.has(named(art.key, part)) ? &putCentred(into, art, middle, part) : nullptr;
}

void shrinkTo(Image* picture, double size) {
    if (picture && picture->width() > size) picture->scale(picture->scaleX() * size / picture->width());
}

}  // namespace

ResultRow::ResultRow(const RowSpec& spec) : spec(spec) { touchable(false); }

void ResultRow::show(const std::vector<PastRound>& history) {
    clear();
    int taken = 0;
    for (const PastRound& past : history) {
        const int places = std::ranges::count(spec.narrow, past.kind) > 0 ? 1 : 2;
        if (taken + places > spec.places) break;
        putEntry(groupAt(*this, {spec.first.x + spec.place.width * taken, spec.first.y}), past, places);
        taken += places;
    }
}

// Adds one result to the row. A special round has its name or its multiplier above the winners.
void ResultRow::putEntry(Node& into, const PastRound& past, int places) const {
    const double width = spec.place.width * places - 2, height = spec.place.height;
    put(into, spec.frame, {0, 0, width, height});
    const bool plain = past.kind == "normal";
    const int count = std::min(int(past.winners.size()), places == 1 ? 1 : 3);
    const double share = plain ? 1 : places == 1 ? 0.8 : 0.6;
    const double size = spec.winner.width * share, high = spec.winner.height * share;
    const double room = places == 1 ? width : width - spec.side.width;
    for (int i = 0; i < count; ++i) {
        const Spot middle{room / 2 + size * (i - (count - 1) / 2.), height - 5 - high / 2};
        shrinkTo(putIfKnown(into, spec.winner, middle, past.winners[std::size_t(i)]), size);
    }
    if (past.multiplier > 1)
        putDigits(into, oddsText(past.multiplier), {4, 0, width - 8, 26}, 21);
    else if (!plain)
        shrinkTo(putIfKnown(into, spec.kind, {width / 2, 14}, past.kind), width + 4);
    if (!past.side.empty())
        putIfKnown(into, spec.side, {width - spec.side.width / 2 - 1, height - spec.side.height / 2 - 1}, past.side);
}

}  // namespace boards
