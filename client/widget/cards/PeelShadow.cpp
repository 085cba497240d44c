#include "client/widget/cards/PeelShadow.h"

#include <algorithm>
#include <cmath>

namespace {

constexpr int bendStrips = 26, edgeStrips = 10, coats = 5;
constexpr double stripHigh = 1, bendDark = 0.6, edgeDark = 0.3;
// The shadow of a corner consists of several layers, since a single one would have a jagged edge. Each layer is
// narrower than the one before, by this much at both sides.
constexpr double narrower = 4;

}  // namespace

PeelShadow::PeelShadow() {
    for (int i = 0; i < (bendStrips + edgeStrips) * coats; ++i) strips.push_back(&make<Quad>(1, stripHigh, 0x140c08));
    show({});
}

void PeelShadow::show(const Bend& bend) {
    visible(bend.height > 0);
    if (!visible()) return;
    const double bendsUpTo = std::min(bendStrips * stripHigh, bend.height);  // a flap as small as this bends as a whole
    for (int n = 0; Quad * strip : strips) {
        const int i = n / coats, coat = n++ % coats;
        const bool bends = i < bendStrips;
        const double share = bends ? i * stripHigh / bendsUpTo : double(i - bendStrips) / edgeStrips;
        const double above = bends ? i * stripHigh : bend.height + (i - bendStrips) * stripHigh;
        const double width = bend.pointed ? bend.width * (1 - above / bend.height) - 2 * narrower * coat : bend.width;
        strip->visible(width > 0 && (bends ? above + stripHigh <= bend.height : !bend.pointed));
        const double dark = (bends ? bendDark : edgeDark) * std::pow(std::max(1 - share, 0.), 1.6);
        strip->alpha(1 - std::pow(1 - dark, 1. / coats));
        strip->width(std::max(width, 0.));
        strip->at(bend.x - width / 2, bend.y - above - stripHigh);
    }
}
