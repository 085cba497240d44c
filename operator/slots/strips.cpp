/*
 * Builds the reel strips of a record. For each set and column, a Copies function says how often
 * each symbol occurs, the extra cheap symbols are added, and the ring is shuffled until equal
 * symbols lie far enough apart. One generator, seeded from the record's id, serves all strips in
 * turn, so a change to an early strip can also reorder the later ones.
 */
#include "operator/slots/strips.h"

#include "operator/Random.h"
#include "records/slots/payTable.h"

#include <algorithm>

namespace standin {
namespace {
// The cheaper half of the plain symbols.
std::vector<Name> cheapOf(const slots::SlotSpec& spec) {
    // This relies on the dearer symbols coming first. Of seven symbols, the last four count as
    // cheap.
    const auto plain = slots::plainSymbols(spec);
    return {plain.begin() + std::ssize(plain) / 2, plain.end()};
}

// How many of the record's extra cheap symbols are of this kind on this strip. First each strip gets one of the
// cheapest symbol, then each gets one of the next, and so on.
int addedCopies(const slots::SlotSpec& spec, Name code, int column) {
    const auto cheap = cheapOf(spec);
    const int columns = spec.grid.columns;
    int copies = 0;
    // With 5 columns and 12 added symbols, column 1 meets i = 1, 6 and 11, and gets one each of
    // the last, second last and third last cheap symbol. Column 2 meets only 2 and 7. After the
    // dearest cheap symbol the count starts again at the cheapest.
    for (int i = column; i < spec.payback.added; i += columns)
        copies += cheap[cheap.size() - 1 - i / columns % cheap.size()] == code;
    return copies;
}

bool isTooClose(const slots::SlotSpec& spec, const std::vector<int>& strip, std::size_t at) {
    const Name code = spec.symbols[strip[at]].code;
    // With three rows, a wild or scatter must differ from the next two places, so a window of
    // three cannot show it twice. Looking ahead is enough, because shuffle visits each place of
    // the ring.
    const int room = slots::isWild(code) || slots::liesAnywhere(spec, code) ? std::max(2, spec.grid.rows) : 2;
    for (int further = 1; further < room; ++further)
        if (strip[(at + further) % strip.size()] == strip[at]) return true;
    return false;
}

void shuffle(const slots::SlotSpec& spec, std::vector<int>& strip, Random& random) {
    const int size = static_cast<int>(strip.size());
    random.shuffle(strip);
    // `calm` counts the places passed since the last swap. A swap can spoil places that were
    // already checked, so the loop ends after a full circle without one. The limit on swaps ends
    // it where a strip has too many equal symbols to separate them.
    for (int at = 0, calm = 0, swaps = 0; calm < size && swaps < 10'000; at = (at + 1) % size, ++calm) {
        if (!isTooClose(spec, strip, at)) continue;
        std::swap(strip[at], strip[random.below(size)]);
        calm = -1;
        ++swaps;
    }
}
}  // namespace

int usualCopies(const slots::SlotSpec& spec, Name code, StripPlace place) {
    if (slots::liesAnywhere(spec, code)) return place.column == spec.grid.columns / 2 ? 2 : 1;
    if (slots::isWild(code)) return code == slots::wild ? 2 : 1;
    return std::ranges::count(cheapOf(spec), code) > 0 ? 4 : 3;
}

int moreCopies(const slots::SlotSpec& spec, Name code, StripPlace place) {
    return usualCopies(spec, code, place) + (slots::isWild(code) || slots::liesAnywhere(spec, code) ? 0 : 2);
}

int moreWildsInFree(const slots::SlotSpec& spec, Name code, StripPlace place) {
    // Set 0 keeps the usual two wilds, and later sets get five. Other kinds of wild keep their
    // number.
    return usualCopies(spec, code, place) + (place.set > 0 && code == slots::wild ? 3 : 0);
}

std::vector<Strips> stripsOf(const slots::SlotSpec& spec, const Copies& copies) {
    unsigned seed = 1;
    // The unsigned type makes the seed independent of whether plain char has a sign, and lets the
    // product wrap around without harm.
    for (const unsigned char letter : spec.id) seed = seed * 31 + letter;
    Random random(seed);
    // A record that names no sets still gets one.
    std::vector<Strips> sets(std::max<std::size_t>(1, spec.grid.sets.size()));
    for (std::size_t set = 0; set < sets.size(); ++set) {
        for (int column = 0; column < spec.grid.columns; ++column) {
            std::vector<int>& strip = sets[set].emplace_back();
            for (int symbol = 0; symbol < std::ssize(spec.symbols); ++symbol) {
                const Name code = spec.symbols[symbol].code;
                const int own = copies(spec, code, {set, column});
                // A count of 0 keeps a symbol off the strip altogether, even if it is among the
                // added ones.
                if (own > 0) strip.insert(strip.end(), own + addedCopies(spec, code, column), symbol);
            }
            shuffle(spec, strip, random);
        }
    }
    return sets;
}
}  // namespace standin
